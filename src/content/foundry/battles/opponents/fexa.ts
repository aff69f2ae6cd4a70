// Fexa, the guard dog, goes by a list: guard, guard, bath, walk, guard, guard, pat. A player who helps her with it gets
// to the end.
import { content, music } from '#assets';
import { createOpponent, endMusic, idleTurn, playInBox } from '#content/common';
import { fadeIn } from '#content/common/stage';
import { flirtCount, isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { numbered } from '#game/texts';
import { foundryText } from '../../text';
import { foundryPatterns } from '../patterns';
import { isInEarnest } from '../patterns/fexa';

const text = foundryText.b_opponent_fexa;
const outcomes = outcome.foundry_fexa;

export interface Notes {
  /** The line of Fexa's list that she has come to. */
  turns: number;
  attackturns: number;
  /** What has been done with Fexa. */
  bathe?: boolean;
  walk?: boolean;
  pet?: boolean;
  /** How many of bath and walk are done. Each makes Fexa's blows weaker by 1 HP. */
  astat: number;
  /** How often Fexa was petted again after the first pat. */
  pets: number;
  flirtcounter: number;

  // Only for this turn.

  /** The line of Fexa's list that this turn is about. */
  line: number;
  /** Whether Fexa doesn't attack, since the player has just done something on her list. */
  rests: boolean;
}

type Answer = OpponentAnswer<Notes>;

/** The lines of Fexa's list, counted from 0. The walk can wait for one turn, the pat for two. */
const list = { bath: 2, walk: 3, walkEnd: 4, pat: 7, end: 9 };

/** Takes Fexa to a later line of the list. */
function skipTo(vars: Notes, line: number): void {
  vars.turns += line - vars.line;
  vars.line = line;
}

function bathe({ vars }: Answer): string[] {
  const { line } = vars;
  if (isInEarnest()) return text.batheTextGeno;
  if (line < list.bath) return text.batheTextEarly;
  if (line > list.bath) return vars.bathe ? text.batheTextPost : text.batheTextLate;
  vars.bathe = vars.rests = true;
  vars.astat++;
  return text.batheText;
}

function walk({ vars }: Answer): string[] {
  const { line } = vars;
  if (isInEarnest()) return text.walkTextGeno;
  if (line < list.walk) return text.walkTextEarly;
  if (vars.walk) return text.walkTextPost;
  if (line > list.walkEnd) return vars.bathe ? text.walkTextLate1 : text.walkTextLate2;
  if (!vars.bathe) return text.walkTextSus;
  vars.walk = vars.rests = true;
  vars.astat++;
  skipTo(vars, list.walkEnd);
  return text.walkText;
}

/** Pets Fexa. If it is time for that and she has had her walk, the music changes and she can be spared. */
async function pet(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (isInEarnest()) return battler.human(...text.petTextGeno);
  if (vars.line < list.pat) return battler.human(...text.petTextEarly);
  if (vars.pet) {
    answer.talk = text.petTalkPost;
    return battler.human(...numbered(text, 'petTextPost', ++vars.pets));
  }
  if (vars.line > list.end) return battler.human(...text.petTextLate);
  if (!vars.walk) return battler.human(...text.petTextSus);
  vars.pet = vars.rests = entry.sparable = true;
  skipTo(vars, list.end);
  endMusic();
  await battler.human(...text.petText);
  battler.music = fadeIn(music.fexarelax, 1000, music.fexarelax.gain / 16);
}

/** The third compliment wins Fexa over for good. */
function flirt(answer: Answer): void {
  const { vars, volatile: entry } = answer;
  if (isInEarnest() || !(entry.sparable || flirtCount() >= 10)) return;
  if (entry.sparable && vars.flirtcounter < 2) {
    if (vars.pet) SAVE.data.b.flirt_fexa = entry.flirted = true;
    answer.status = () => [() => (vars.pet ? text.flirtStatusAccept : text.flirtStatusReject)];
  } else if (++vars.flirtcounter < 3) {
    answer.status = () => [() => text.flirtStatus];
  } else {
    SAVE.data.b.flirt_fexa = entry.flirted = entry.sparable = true;
    SAVE.data.n.state_foundry_fexa = outcomes.charmed;
    battler.spare();
  }
}

function fetch(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (entry.sparable) return battler.human(...(vars.pet ? text.fetchTextEpic : text.fetchTextGarb));
  answer.status = () => [() => text.fetchStatus];
  battler.stat.speed.modifiers.push(['multiply', 0.75, 1]);
  return battler.human(...text.fetchText());
}

/**
 * After these turns, a player who has never hurt anybody is told what comes next on Fexa's list, whatever else there is
 * to tell.
 */
const hints = [1, 3, 8];

const nextLine = ({ vars: { line } }: Answer): StatusLines[] => [
  isKillingRoute() ? text.status1 : () => KintarUtils.provide(numbered(text, 'turnStatus', line + 1)),
];

/** What a spear takes, before Fexa has been washed. */
const DAMAGE = 5;

/** Fexa's tail and face tell how the list is going: how many ticks each of their pictures stays. */
function figure(entry: BattleEntry): KintarAnimation {
  const [tailPace, bodyPace] = isInEarnest() ? [20, 17] : [10, 7];
  const notes = () => (entry.vars ?? {}) as Partial<Notes>;
  const moving = { active: true, anchor: FEET, extrapolate: false };
  const body = new KintarAnimation({ ...moving, duration: bodyPace, position: { x: -2 }, resources: content.ibcFexa });
  const tail = new KintarAnimation({
    ...moving,
    duration: tailPace,
    objects: [body],
    resources: content.ibcFexaTail,
    scale: 0.5,
  });
  body.on('tick', () => {
    const { bathe, pet, walk } = notes();
    if (pet) body.duration = 22;
    else if (entry.sparable) body.reset();
    else if (walk) body.duration = 17;
    else if (bathe) body.duration = 12;
  });
  tail.on('tick', () => {
    if (notes().pet) tail.duration = 5;
    else if (entry.sparable) tail.reset();
  });
  return tail;
}

export const fexa = createOpponent({
  acts: [
    ['check', () => text.act_check],
    [
      'flirt',
      ({ sparable, vars }) => {
        const times = vars.flirtcounter ?? 0;
        return sparable && times < 2 ? text.act_flirt() : [text.act_flirt(), text.act_flirt2, text.act_flirt3][times];
      },
    ],
    ['bathe', []],
    ['walk', []],
    ['pet', []],
  ],
  assets: new KintarInventory(
    content.ibcFexa,
    content.ibcFexaHurt,
    content.ibcFexaTail,
    content.amFexarelax,
    content.ibbSpear,
    content.asLanding,
    content.ibbCrosshair,
    content.asStab,
  ),
  exp: 150,
  flirted: () => SAVE.data.b.flirt_fexa,
  g: 60,
  goodbye: () => new KintarSprite({ anchor: FEET, frames: [content.ibcFexaHurt], scale: 0.5 }),
  hp: 450,
  metadata: { reactSpanner: true },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars: { turns: 0, attackturns: 0, astat: 0, pets: 0, flirtcounter: 0, line: 0, rests: false } as Notes,
    bubble: ({ x, y }) => [{ x: x + 31, y: y - 105 }, battler.bubbles.sullimoop],
    prechoice({ vars }) {
      vars.line = vars.turns++;
      vars.rests = false;
    },
    act: {
      bathe: answer => battler.human(...bathe(answer)),
      flirt,
      pet,
      walk: answer => battler.human(...walk(answer)),
    },
    item: { spanner: fetch },
    kill() {
      SAVE.data.n.state_foundry_fexa = outcomes.killed;
    },
    spare({ vars }) {
      if (vars.pet) SAVE.data.n.state_foundry_fexa = outcomes.wonOver;
      battler.spare();
    },
    postchoice({ vars, volatile: entry }) {
      if (vars.line !== list.end || isInEarnest()) return;
      entry.sparable = true;
      if (!vars.pet) endMusic();
    },
    defaultTalk: ({ vars }) => numbered(text, 'turnTalk', vars.line + 1)(),
    attack: ({ vars, volatile: entry }) =>
      playInBox({ x: 80, y: 80 }, true, () =>
        vars.rests || entry.sparable ? idleTurn() : foundryPatterns.fexa(DAMAGE - vars.astat, vars.attackturns++),
      ),
    prestatus(answer) {
      if (SAVE.data.n.exp === 0 && hints.includes(answer.vars.line)) answer.status = nextLine;
    },
    defaultStatus: answer => (battler.hurt.includes(answer.volatile) ? [text.hurtStatus] : nextLine(answer)),
  },
});
