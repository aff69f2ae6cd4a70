/*
 * Runs the battle with a ghost whose mood hangs on a few counters. Cheering and flirting climb in
 * steps of their own; a first threat, or a blow after enough kindness, throws both back to zero
 * and makes him sulk until he is comforted. The endings noted here go through `part`, which stores
 * the outcome and sets `sparable`. That flag ends the music in `postchoice` and fires the exit in
 * `posttalk`, so that his last words can still be said in between.
 */
import { content } from '#assets';
import { commonPatterns, createOpponent, endMusic, float, playInBox } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, type KintarObject } from '#engine/scene';
import { battler, header, type OpponentAnswer, reached } from '#framework';
import { events, renderer, rng, typer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_sullimoop;

/** How they parted, which Sullimoop will remember. */
const outcomes = outcome.wastelands_sullimoop;

interface Notes {
  cheer: number;
  flirt: number;
  /** How often Sullimoop has wept. */
  turns: number;
  /** Whether Sullimoop sulks, for how many turns, and how often he has to be comforted until he doesn't. */
  sour: boolean;
  sourTurns: number;
  restoreMercy: number;
  /**
   * Null until the third cheer makes one, and again once it is lost. While it is set, he doesn't
   * attack, and a flirt ends the battle.
   */
  hat: KintarAnimation | null;
}

type Answer = OpponentAnswer<Notes>;

/**
 * Widens the shared type, so that `sprite` below can read `quickhat` with its type checked.
 */
declare module '#game/records/battle' {
  interface BattleVars {
    /** A hat that Sullimoop wears from the beginning of the battle, if he is given one. */
    quickhat?: KintarObject;
  }
}

function sniff(): void {
  commonPatterns.sullimoop.sniff();
}

function part({ volatile: entry }: Answer, way: keyof typeof outcomes): void {
  SAVE.data.n.state_wastelands_sullimoop = outcomes[way];
  entry.sparable = true;
}

/** All that was won with Sullimoop is lost. */
function sulk(answer: Answer): void {
  // With `restoreMercy` at 1, the first cheer finds 1 and is refused, and the second finds 0 and
  // ends the sulking.
  Object.assign(answer.vars, { cheer: 0, flirt: 0, restoreMercy: 1, sour: true });
  answer.talk = text.insultTalk1;
}

function loseHat({ vars, volatile: entry }: Answer): void {
  if (vars.hat) entry.figure.detach(vars.hat);
  vars.hat = null;
}

async function threaten(answer: Answer): Promise<void> {
  const { vars } = answer;
  // Mood and story are read first, because `sulk` and `loseHat` change what they depend on.
  const wasSour = vars.sour;
  const story = vars.hat ? text.suck : text.threat;
  if (wasSour) {
    vars.restoreMercy = 2;
    answer.talk = [text.insultTalk2, text.insultTalk3, text.insultTalk4];
  } else sulk(answer);
  await battler.human(...story);
  loseHat(answer);
  if (!wasSour) sniff();
}

async function cheer(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.sour) {
    answer.talk = [text.consoleTalk1, text.consoleTalk2, text.consoleTalk3];
    // Compared before it is lowered. After a blow or a repeated threat has set it to 2, two cheers
    // are refused and the third is accepted.
    if (vars.restoreMercy-- > 0) return battler.human(...text.cheer0);
    Object.assign(vars, { sour: false, sourTurns: 0 });
    return battler.human(...text.cheer0b);
  }
  // The step is the count before this cheer, so 0 to 3 pick the four talks. Step 2 makes the hat
  // and step 3 parts from him.
  const step = vars.cheer++;
  answer.talk = [text.cheerTalk1, text.cheerTalk2, text.cheerTalk3, text.cheerTalk4][step];
  if (step === 3) {
    part(answer, 'cheered');
    await battler.human(...text.cheer3);
    return sniff();
  }
  answer.status = () => [[() => text.status2, () => text.status3, () => text.status3a][step]];
  // Not awaited, so that the turn goes on while the hat is being made.
  if (step === 2) void makeHat(answer);
  else await battler.human(...[text.cheer1, text.cheer2][step]);
}

async function flirt(answer: Answer): Promise<void> {
  const { vars } = answer;
  // Held at 3, the last of the four lines, as the count can go on rising while he sulks.
  const step = Math.min(vars.flirt++, 3);
  if (vars.hat) {
    part(answer, step > 2 ? 'charmed' : 'cheered');
    answer.talk = text.sincereTalk;
    await battler.human(...text.sincere);
    return sniff();
  }
  if (vars.sour) {
    // Flirting right after an insult is so awkward that Sullimoop leaves.
    const isSudden = vars.sourTurns < 2;
    answer.talk = isSudden ? text.awkwardTalk : text.silentTalk;
    if (isSudden) part(answer, 'awkward');
  } else {
    answer.talk = [text.flirtTalk1, text.flirtTalk2, text.flirtTalk3, text.flirtTalk4][step];
    if (step === 3) part(answer, 'charmed');
    else answer.status = () => [[() => text.status4, () => text.status5, () => text.status5a][step]];
  }
  await battler.human(...[text.flirt1, text.flirt2, text.flirt3, text.flirt4][step]);
}

async function strike(answer: Answer, power: number): Promise<boolean> {
  const { vars, volatile: entry } = answer;
  // Must be read before `sulk` sets both counters to zero. Three cheers or three flirts are enough
  // to count as glad.
  const wasGlad = vars.cheer > 2 || vars.flirt > 2;
  const sulks = wasGlad && (!vars.sour || vars.restoreMercy === 0);
  if (sulks) sulk(answer);
  // This comes after `sulk` and replaces its 1, so that a blow takes one more cheer to mend than a
  // first threat.
  if (vars.sour) vars.restoreMercy = 2;
  const isOver = await battler.attack(entry, { noVaporize: true, noVictory: true, power });
  if (isOver) {
    part(answer, vars.sour ? 'struckSulking' : 'struck');
    // Replaces the insulted talk that `sulk` may have set just before.
    answer.talk = text.deadTalk;
  }
  loseHat(answer);
  if (sulks) sniff();
  return isOver;
}

/** Sullimoop's tears rise until there are enough of them for a hat. */
async function makeHat({ vars, volatile: entry }: Answer): Promise<void> {
  // The waits for `x3` and `x2` are set up before `x1` is awaited. The loop at the end runs until
  // `x3`, so a wait for `x2` placed after it would come too late to put the hat on during the
  // smiles.
  let smiling = true;
  void header('x3').then(() => {
    smiling = false;
  });
  void header('x2').then(() => {
    const hat = new KintarAnimation({
      active: true,
      anchor: FEET,
      position: { x: 3, y: -69 },
      resources: content.ibcSullimoopHat,
    });
    // The hat's animation plays up to index 5 and is then stopped, so that it doesn't start over.
    hat.on('tick', () => {
      if (reached(hat, 5)) hat.disable();
    });
    vars.hat = hat;
    entry.figure.attach(hat);
  });
  await header('x1');
  while (smiling) {
    commonPatterns.sullimoop.smile();
    await renderer.pause(500);
  }
}

/** Sullimoop weeps in his first turn and doesn't attack in the second. After that, chance decides. */
function chooseTears(count: number): () => Promise<void> {
  const { excuse, wander, weep } = commonPatterns.sullimoop;
  if (count < 2) return count === 0 ? weep : excuse;
  // With evenly spread draws, 0.3 of these turns are excuses. Of the other 0.7, three tenths are
  // `wander`, which makes 0.21, and 0.49 remain for `weep`.
  if (rng.pattern.next() < 0.3) return excuse;
  return rng.pattern.next() < 0.3 ? wander : weep;
}

/** He can't weep under a hat. */
async function attack({ vars }: Answer): Promise<void> {
  // `turns` rises only when he attacks without a hat, and the old value is passed on, so that the
  // first attack gets 0 and weeps.
  if (!vars.hat) await playInBox({ x: 120, y: 65 }, false, () => chooseTears(vars.turns++)());
}

/**
 * Sullimoop, a ghost who lies in the way. He can be cheered up or charmed, or struck until he thinks that he should
 * fall over.
 */
export const sullimoop = createOpponent({
  acts: [
    [
      'check',
      ({ vars }) => {
        // Sulking is asked first, as `flirt` can reach 3 during it and would otherwise choose the
        // charmed text.
        const { cheer, flirt, sour } = vars;
        if (sour) return text.act_check2;
        if (cheer === 3) return text.act_check3;
        return flirt === 3 ? text.act_check4 : text.act_check;
      },
    ],
    ['flirt', []],
    ['threaten', []],
    ['cheer', []],
  ],
  assets: new KintarInventory(
    content.ibcSullimoopBattle,
    content.ibcSullimoopHat,
    content.ibcSullimoopSad,
    content.ibbFrogstar,
    content.ibbTear,
    content.avSullimoop,
  ),
  df: 4,
  flirted: () => SAVE.data.n.state_wastelands_sullimoop === outcomes.charmed,
  ghost: true,
  hp: 88,
  metadata: { nootexempt: true },
  name: () => text.name,
  // `vars` falls back to an empty object, so that the figure can also be made without any battle
  // variables.
  sprite: ({ vars = {} }) =>
    float(
      new KintarAnimation({
        active: true,
        anchor: FEET,
        objects: vars.quickhat ? [vars.quickhat] : [],
        resources: content.ibcSullimoopBattle,
      }),
    ),
  answers: {
    vars: { cheer: 0, flirt: 0, turns: 0, sour: false, sourTurns: 0, restoreMercy: 0, hat: null } as Notes,
    bubble: [{ x: 192.5, y: 42.5 }, battler.bubbles.sullimoop],
    act: {
      check(answer) {
        answer.talk = answer.vars.sour ? text.silentTalk : text.checkTalk;
      },
      cheer,
      flirt,
      threaten,
    },
    fight: strike,
    // He goes by himself, once he has said what he has to say.
    spare() {},
    postchoice({ vars, volatile: entry }) {
      if (entry.sparable) endMusic();
      // The turn of the insult counts too: a flirt in the next one finds 1, which is below 2 and
      // makes him leave, while one turn later it finds 2 and he only stays silent.
      if (vars.sour) vars.sourTurns++;
    },
    pretalk() {
      typer.magic = battler.ghost_magic;
    },
    defaultTalk: () => [text.idleTalk1, text.idleTalk2, text.idleTalk3],
    posttalk({ volatile: entry }) {
      if (entry.sparable) events.fire('exit');
    },
    attack,
    defaultStatus: ({ vars }) =>
      vars.sour
        ? [() => text.status8, () => text.status9, () => text.status10]
        : [() => text.status6, () => text.status7, () => text.status8],
  },
});
