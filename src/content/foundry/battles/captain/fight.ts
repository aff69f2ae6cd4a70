// The answer of Nereth, the captain, to each choice, and her turn.
import { endMusic, helmetneth } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { isGrieving, respecc } from '../../story';
import { foundryText } from '../../text';
import type { Verse } from '../../text/opponents/nereth/statuses';
import { foundryPatterns } from '../patterns';
import { takeItem, takeWord } from './deeds';
import { dissolve, partAsRivals, refuse } from './endings';
import { assist, chooseColor, strikeTogether, tellNextOfLastStand } from './last-stand';
import { type Notes, notesOn } from './notes';
import { countTurn, firstPhase, raiseMemory } from './phases';
import { linesFor } from './speeches';

const text = foundryText.b_opponent_nereth;

/** In this phase Nereth has been struck down already. */
const UNDYING = 5;
/** How many turns Nereth has left then. */
const LAST_TURNS = 8;
/** Phase and turn after which Nereth gives way to a rival. */
const RESPECT = [3, 7];

/** What Nereth's fight begins with, on the first choice. */
function begin(notes: Notes): void {
  if (notes.phase !== undefined) return;
  const { nereth_hardmode } = SAVE.data.b;
  Object.assign(notes, {
    attackRunoff: 0,
    hardmode: nereth_hardmode,
    hitmult: 1,
    lerp: 0,
    mercyStreak: 0,
    patience: 0,
    phase: firstPhase(),
    // Nereth goes on from where she was when the player ran.
    pleas: firstPhase(),
    shockTurns: 0,
    speed: notes.speed ?? (SAVE.data.n.nereth_speed || (helmetneth() ? 1.23 : 1)),
    turns: 0,
  } satisfies Partial<Notes>);
}

/** Tells whether that would have been the end of Nereth. */
async function strike(entry: BattleEntry, score: number): Promise<boolean> {
  const notes = notesOn(entry);
  const isUndying = notes.phase === UNDYING;
  notes.attackRunoff += 3;
  const damage = battler.calculate(entry, score, isUndying ? 2 : notes.hitmult);
  if (respecc() || notes.phase === 4) notes.hitmult /= 0.9;
  const { figure } = entry;
  const isFatal = entry.hp <= damage;
  if (isFatal && !isUndying) {
    await refuse(entry, damage);
    return true;
  }
  await battler.attack(entry, { noVaporize: true, noVictory: true, operation: 'add', power: -damage });
  if (isFatal) {
    entry.figure = figure;
    entry.alive = true;
  }
  return false;
}

function flee(entry: BattleEntry): void {
  const { armholder, hardmode, speed } = notesOn(entry);
  SAVE.data.b.nereth_hardmode = hardmode;
  Object.assign(SAVE.data.n, { nereth_hp: entry.hp, nereth_speed: speed });
  renderer.detach('menu', armholder);
  events.fire('escape');
  endMusic();
  battler.music = null;
  raiseMemory();
}

const usual = (verse: Verse) =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map(number => () => text[`randStatus${number}`](verse));
const five = (key: 'deterStatus' | 'helmetStatus' | 'lowStatus' | 'osbrStatus') =>
  ([1, 2, 3, 4, 5] as const).map(number => () => text[`${key}${number}`]);
const armored = five('helmetStatus');
const undying = five('deterStatus');
const weak = five('lowStatus');
const grieving = five('osbrStatus');

/** What Nereth says to a player who has outlasted her last verse and doesn't strike. */
const farewells = [text.turnTalkE1, text.turnTalkE2, text.turnTalkE3, text.turnTalkE4, text.turnTalkE5];

function speak(phase: number, turns: number, isMerciful: boolean, notes: Notes): Promise<void> {
  if (phase !== 4 || notes.patience === 0 || isGrieving())
    return notes.wt(linesFor(phase, turns, isMerciful, notes.mercyStreak));
  return notes.wt(farewells[Math.min(notes.patience, farewells.length) - 1]);
}

/** What Nereth is singing when the menu opens. A heart that she has struck red is out of the cage, in any verse. */
const verseOf = ({ idealcolor, phase }: Notes): Verse =>
  phase === 4 || idealcolor === 'red' ? 'red' : (['first', 'first', 'second', 'third'] as const)[phase];

function chooseStatus(entry: BattleEntry, isEarly: boolean): void {
  if (helmetneth()) battler.tellNext(armored);
  else if (isEarly) battler.status = () => text.earlyChallengeStatus;
  else if (notesOn(entry).phase === UNDYING) battler.tellNext(undying);
  else if (isGrieving()) battler.tellNext(grieving);
  else battler.tellNext(entry.hp < entry.opponent.hp / 4 ? weak : usual(verseOf(notesOn(entry))));
}

export async function answer(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  begin(notes);
  let isEarly = false;
  let hasExplained = false;
  switch (choice.type) {
    case 'item':
      await takeItem(choice.item, target, entry);
      break;
    case 'fight':
      if (isKillingRoute()) {
        hasExplained = await assist(entry);
        if (await strikeTogether(entry, choice.score)) return;
      } else if (await strike(entry, choice.score)) return;
      break;
    case 'act':
      isEarly = await takeWord(choice.act, notes);
      break;
    case 'flee':
      return flee(entry);
  }

  if (isKillingRoute()) {
    const { phase, turns } = notes;
    await foundryPatterns.nereth(phase, turns, chooseColor(notes), entry.opponent.hp);
    if (!hasExplained) tellNextOfLastStand(entry);
    return battler.resume();
  }

  const isMerciful = choice.type === 'spare' || choice.type === 'fake';
  notes.mercyStreak = isMerciful ? notes.mercyStreak + 1 : 0;
  if (choice.type !== 'fight' && notes.attackRunoff > 0) notes.attackRunoff--;
  const { phase, turns } = notes;
  if (phase === 4) notes.patience = choice.type === 'fight' ? 0 : notes.patience + 1;
  let swing = false;
  if (!helmetneth()) {
    const color = countTurn(notes);
    if (color) notes.idealcolor = color;
    swing = color !== undefined;
    if (!isEarly) await speak(phase, turns, isMerciful, notes);
  }

  const isRival = respecc() && phase === RESPECT[0] && turns === RESPECT[1];
  await foundryPatterns.nereth(phase, turns, swing && !isRival, entry.opponent.hp);
  if (isRival) return partAsRivals(entry);
  if (phase === UNDYING && (await dissolve(entry, notes.turns === LAST_TURNS))) return;
  chooseStatus(entry, isEarly);
  await battler.resume();
}
