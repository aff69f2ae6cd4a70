// Fexa, the guard dog, goes by a list: guard, guard, bath, walk, guard, guard, pat. A player who helps her with it gets
// to the end.
import { content, music } from '#assets';
import { endMusic, enemyTurn, idleTurn, strike, takeNotes } from '#content/common';
import { fadeIn } from '#content/common/stage';
import { flirtCount, isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarUtils } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { type BattleChoice, type BattleEntry, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { numbered } from '#game/texts';
import { foundryText } from '../../text';
import { foundryPatterns } from '../patterns';
import { isInEarnest } from '../patterns/fexa';

const text = foundryText.b_opponent_fexa;
const outcomes = outcome.foundry_fexa;

interface Notes {
  /** The line of Fexa's list that she has come to. */
  turns: number;
  attackturns: number;
  /** What has been done with Fexa. */
  bathe?: boolean;
  walk?: boolean;
  pet?: boolean;
  /** How many of the things that soften Fexa's blows. */
  astat: number;
  /** How often Fexa was petted after that. */
  pets: number;
  flirtcounter: number;
}

const start: Notes = { turns: 0, attackturns: 0, astat: 0, pets: 0, flirtcounter: 0 };

/** The lines of Fexa's list, counted from 0. The walk can wait for one turn, the pat for two. */
const list = { bath: 2, walk: 3, walkEnd: 4, pat: 7, end: 9 };

interface Turn {
  entry: BattleEntry;
  notes: Notes;
  /** The line of Fexa's list that this turn is about. */
  line: number;
  /** Whether Fexa does nothing else in this turn. */
  rests: boolean;
  /** Whether the menu has something special to tell. */
  told: boolean;
  talk?: string[];
}

/** Takes Fexa to a later line of the list. */
function skipTo(turn: Turn, line: number): void {
  turn.notes.turns += line - turn.line;
  turn.line = line;
}

function tell(turn: Turn, status: () => string[]): void {
  battler.status = status;
  turn.told = true;
}

function bathe(turn: Turn): string[] {
  const { line, notes } = turn;
  if (isInEarnest()) return text.batheTextGeno;
  if (line < list.bath) return text.batheTextEarly;
  if (line > list.bath) return notes.bathe ? text.batheTextPost : text.batheTextLate;
  notes.bathe = turn.rests = true;
  notes.astat++;
  return text.batheText;
}

function walk(turn: Turn): string[] {
  const { line, notes } = turn;
  if (isInEarnest()) return text.walkTextGeno;
  if (line < list.walk) return text.walkTextEarly;
  if (notes.walk) return text.walkTextPost;
  if (line > list.walkEnd) return notes.bathe ? text.walkTextLate1 : text.walkTextLate2;
  if (!notes.bathe) return text.walkTextSus;
  notes.walk = turn.rests = true;
  notes.astat++;
  skipTo(turn, list.walkEnd);
  return text.walkText;
}

function pet(turn: Turn): string[] {
  const { entry, line, notes } = turn;
  if (isInEarnest()) return text.petTextGeno;
  if (line < list.pat) return text.petTextEarly;
  if (notes.pet) {
    turn.talk = text.petTalkPost;
    return numbered(text, 'petTextPost', ++notes.pets);
  }
  if (line > list.end) return text.petTextLate;
  if (!notes.walk) return text.petTextSus;
  notes.pet = turn.rests = entry.sparable = true;
  skipTo(turn, list.end);
  return text.petText;
}

/** The music of a day on which everything has been done. */
function relax(): void {
  battler.music = fadeIn(music.fexarelax, 1000, music.fexarelax.gain / 16);
}

/** Tells whether that has won Fexa over for good. */
function flirt(turn: Turn): boolean {
  const { entry, notes } = turn;
  if (isInEarnest() || !(entry.sparable || flirtCount() >= 10)) return false;
  if (entry.sparable && notes.flirtcounter < 2) {
    if (notes.pet) SAVE.data.b.flirt_fexa = entry.flirted = true;
    tell(turn, () => (notes.pet ? text.flirtStatusAccept : text.flirtStatusReject));
    return false;
  }
  if (++notes.flirtcounter < 3) {
    tell(turn, () => text.flirtStatus);
    return false;
  }
  SAVE.data.b.flirt_fexa = entry.flirted = entry.sparable = true;
  SAVE.data.n.state_foundry_fexa = outcomes.charmed;
  return true;
}

async function fetch(turn: Turn): Promise<void> {
  const { entry, notes } = turn;
  if (entry.sparable) {
    await battler.human(...(notes.pet ? text.fetchTextEpic : text.fetchTextGarb));
    return;
  }
  await battler.human(...text.fetchText());
  battler.stat.speed.modifiers.push(['multiply', 0.75, 1]);
  tell(turn, () => text.fetchStatus);
}

/** Fexa goes back to her post. */
function leave(): void {
  endMusic();
  battler.spare();
}

const deeds = { bathe, pet, walk };

/** What follows from the choice before Fexa has her say. Tells whether the fight is over. */
async function take(choice: BattleChoice, turn: Turn): Promise<boolean> {
  const { entry, notes } = turn;
  switch (choice.type) {
    case 'fight':
      if (!(await strike(entry, choice.score))) return false;
      SAVE.data.n.state_foundry_fexa = outcomes.killed;
      endMusic();
      return true;
    case 'item':
      if (choice.item === 'spanner') await fetch(turn);
      return false;
    case 'act': {
      if (choice.act === 'flirt') {
        if (!flirt(turn)) return false;
        leave();
        return true;
      }
      const deed = deeds[choice.act as keyof typeof deeds];
      if (!deed) return false;
      const before = notes.pet;
      const story = deed(turn);
      const isDone = notes.pet !== before;
      if (isDone) endMusic();
      await battler.human(...story);
      if (isDone) relax();
      return false;
    }
    case 'spare':
      if (!entry.sparable) return false;
      if (notes.pet) SAVE.data.n.state_foundry_fexa = outcomes.wonOver;
      leave();
      return true;
    default:
      return false;
  }
}

/**
 * After these turns, a player who has never hurt anybody is told what comes next on Fexa's list, whatever else there is
 * to tell.
 */
const hints = [1, 3, 8];

/** What a spear takes, before Fexa has been washed. */
const DAMAGE = 5;

async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = takeNotes(entry, start);
  const turn: Turn = { entry, line: notes.turns++, notes, rests: false, told: false };
  if (await take(choice, turn)) return;
  if (!turn.told && battler.hurt.includes(entry)) tell(turn, text.hurtStatus);
  if (turn.line === list.end && !isInEarnest()) {
    entry.sparable = true;
    if (!notes.pet) endMusic();
  }

  const { x, y } = entry.container.position;
  const talk = turn.talk ?? numbered(text, 'turnTalk', turn.line + 1)();
  await battler.monster(false, { x: x + 31, y: y - 105 }, battler.bubbles.sullimoop, ...talk);
  if (!turn.told || (SAVE.data.n.exp === 0 && hints.includes(turn.line)))
    battler.status = isKillingRoute()
      ? text.status1
      : () => KintarUtils.provide(numbered(text, 'turnStatus', turn.line + 1));

  await enemyTurn({ x: 80, y: 80 }, true, () =>
    turn.rests || entry.sparable ? idleTurn() : foundryPatterns.fexa(DAMAGE - notes.astat, notes.attackturns++),
  );
}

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

export const fexa = new ZorvaneOpponent({
  acts: [
    ['check', () => text.act_check],
    [
      'flirt',
      ({ sparable, vars }) => {
        const times = Number(vars.flirtcounter ?? 0);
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
  handler: answer,
  hp: 450,
  metadata: { reactSpanner: true },
  name: () => text.name,
  sprite: figure,
});
