import { content } from '#assets';
import { commonPatterns, float, resetBox, standardPos, standardSize, takeNotes } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { FEET, KintarAnimation, KintarObject } from '#engine/scene';
import { battler, header, reached, selectElement } from '#framework';
import { events, renderer, rng, typer } from '#game/core';
import { type BattleChoice, type BattleEntry, ZorvaneOpponent } from '#game/records';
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
  hat: KintarAnimation | null;
}

const start: Notes = { cheer: 0, flirt: 0, turns: 0, sour: false, sourTurns: 0, restoreMercy: 0, hat: null };

/** What follows from the player's choice. Of the talk and the status, one is picked. */
interface Turn {
  entry: BattleEntry;
  notes: Notes;
  story: string[];
  talk: string[][];
  status: (() => string[])[];
  /** Whether tears come at the end. */
  cries: boolean;
  /** Whether his tears become a hat. */
  makesHat: boolean;
}

function part(turn: Turn, way: keyof typeof outcomes): void {
  SAVE.data.n.state_wastelands_sullimoop = outcomes[way];
  turn.entry.sparable = true;
}

/** All that was won with Sullimoop is lost. */
function sulk(turn: Turn): void {
  Object.assign(turn.notes, { cheer: 0, flirt: 0, restoreMercy: 1, sour: true });
  turn.cries = true;
  turn.talk = [text.insultTalk1];
}

const acts: Readonly<Record<string, (turn: Turn) => void>> = {
  check(turn) {
    turn.talk = [turn.notes.sour ? text.silentTalk : text.checkTalk];
  },

  threaten(turn) {
    const { notes } = turn;
    turn.story = notes.hat ? text.suck : text.threat;
    if (!notes.sour) {
      sulk(turn);
      return;
    }
    notes.restoreMercy = 2;
    turn.talk = [text.insultTalk2, text.insultTalk3, text.insultTalk4];
  },

  cheer(turn) {
    const { notes } = turn;
    if (notes.sour) {
      turn.story = text.cheer0;
      turn.talk = [text.consoleTalk1, text.consoleTalk2, text.consoleTalk3];
      if (notes.restoreMercy-- === 0) Object.assign(notes, { sour: false, sourTurns: 0 });
      return;
    }
    const step = notes.cheer++;
    turn.talk = [[text.cheerTalk1, text.cheerTalk2, text.cheerTalk3, text.cheerTalk4][step]];
    if (step === 3) {
      part(turn, 'cheered');
      turn.cries = true;
      return;
    }
    turn.story = [text.cheer1, text.cheer2, []][step];
    turn.status = [[() => text.status2, () => text.status3, () => text.status3a][step]];
    turn.makesHat = step === 2;
  },

  flirt(turn) {
    const { notes } = turn;
    const step = Math.min(notes.flirt++, 3);
    if (notes.hat) {
      part(turn, step > 2 ? 'charmed' : 'cheered');
      turn.cries = true;
      turn.story = text.sincere;
      turn.talk = [text.sincereTalk];
      return;
    }
    turn.story = [text.flirt1, text.flirt2, text.flirt3, text.flirt4][step];
    if (notes.sour) {
      // Right after an insult Sullimoop doesn't know where to look.
      const isSudden = notes.sourTurns < 2;
      turn.talk = [isSudden ? text.awkwardTalk : text.silentTalk];
      if (isSudden) part(turn, 'awkward');
      return;
    }
    turn.talk = [[text.flirtTalk1, text.flirtTalk2, text.flirtTalk3, text.flirtTalk4][step]];
    if (step === 3) part(turn, 'charmed');
    else turn.status = [[() => text.status4, () => text.status5, () => text.status5a][step]];
  },
};

const idle = () => [text.idleTalk1, text.idleTalk2, text.idleTalk3];

async function strike(turn: Turn, power: number): Promise<void> {
  const { entry, notes } = turn;
  const wasGlad = notes.cheer > 2 || notes.flirt > 2;
  if (wasGlad && (!notes.sour || notes.restoreMercy === 0)) sulk(turn);
  else turn.talk = idle();
  if (notes.sour) notes.restoreMercy = 2;
  await battler.attack(entry, { noVaporize: true, noVictory: true, power });
  if (entry.hp > 0) return;
  part(turn, notes.sour ? 'struckSulking' : 'struck');
  turn.talk = [text.deadTalk];
}

/** Sullimoop's tears rise until there are enough of them for a hat. */
async function makeHat({ entry, notes }: Turn): Promise<void> {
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
    hat.on('tick', () => {
      if (reached(hat, 5)) hat.disable();
    });
    notes.hat = hat;
    entry.figure.attach(hat);
  });
  await header('x1');
  while (smiling) {
    commonPatterns.sullimoop.smile();
    await renderer.pause(500);
  }
}

/** Sullimoop weeps, then he is too sad for it, and from then on it depends. */
function chooseTears(turn: number): () => Promise<void> {
  const { excuse, wander, weep } = commonPatterns.sullimoop;
  if (turn < 2) return turn === 0 ? weep : excuse;
  if (rng.pattern.next() < 0.3) return excuse;
  return rng.pattern.next() < 0.3 ? wander : weep;
}

async function weep(notes: Notes): Promise<void> {
  await standardSize({ x: 120, y: 65 });
  standardPos();
  await chooseTears(notes.turns++)();
  await resetBox();
}

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = takeNotes(entry, start);
  const turn: Turn = { cries: false, entry, makesHat: false, notes, status: [], story: [], talk: [] };
  if (choice.type === 'act') acts[choice.act]?.(turn);
  else if (choice.type === 'fight') await strike(turn, choice.score);
  else turn.talk = idle();

  if (turn.story.length) await battler.human(...turn.story);
  if (entry.sparable) battler.music?.stop();
  if (notes.hat && (choice.type === 'fight' || (choice.type === 'act' && choice.act === 'threaten'))) {
    entry.figure.detach(notes.hat);
    notes.hat = null;
  }
  if (turn.makesHat) void makeHat(turn);
  if (notes.sour) {
    notes.sourTurns++;
    turn.status = [() => text.status8, () => text.status9, () => text.status10];
  }
  if (turn.cries) commonPatterns.sullimoop.sniff();
  if (turn.talk.length) {
    typer.magic = battler.ghost_magic;
    await battler.monster(false, { x: 192.5, y: 42.5 }, battler.bubbles.sullimoop, ...selectElement(turn.talk));
  }
  if (entry.sparable) {
    events.fire('exit');
    return;
  }
  battler.tellNext(turn.status.length ? turn.status : [() => text.status6, () => text.status7, () => text.status8]);
  await battler.resume(notes.hat ? undefined : () => weep(notes));
}

/**
 * Sullimoop, a ghost who lies in the way. He can be cheered up or charmed, or struck until he thinks that he should
 * fall over.
 */
export const sullimoop = new ZorvaneOpponent({
  acts: [
    [
      'check',
      ({ vars }) => {
        if (vars.sour) return text.act_check2;
        if (vars.cheer === 3) return text.act_check3;
        return vars.flirt === 3 ? text.act_check4 : text.act_check;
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
  handler: answer,
  hp: 88,
  metadata: { nootexempt: true },
  name: () => text.name,
  sprite: ({ vars = {} }) =>
    float(
      new KintarAnimation({
        active: true,
        anchor: FEET,
        // Others may show Sullimoop with the hat on.
        objects: vars.quickhat instanceof KintarObject ? [vars.quickhat] : [],
        resources: content.ibcSullimoopBattle,
      }),
    ),
});
