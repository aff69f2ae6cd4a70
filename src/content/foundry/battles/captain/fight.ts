// The answer of Nereth, the captain, to each choice, and her turn.

import { endMusic, helmetneth, type LoneOptions } from '#content/common';
import { isKillingRoute } from '#content/common/story/run';
import { battler, type OpponentAnswer, type StatusLines } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice } from '#game/records';
import { SAVE } from '#game/save';
import { isGrieving, respecc } from '../../story';
import { foundryText } from '../../text';
import type { Verse } from '../../text/opponents/nereth/statuses';
import { foundryPatterns } from '../patterns';
import { gifts, words } from './deeds';
import { dissolve, partAsRivals, refuse } from './endings';
import { assist, chooseColor, lookAtLastStand, strikeTogether } from './last-stand';
import { type Notes, notesOn } from './notes';
import { countTurn, firstPhase, raiseMemory } from './phases';
import { linesFor } from './speeches';
import { besideCage } from './stage';

const text = foundryText.b_opponent_nereth;

/** In this phase Nereth has been struck down already. */
const UNDYING = 5;
/** How many turns Nereth has left then. */
const LAST_TURNS = 8;
/** Phase and turn after which Nereth gives way to a rival. */
const RESPECT = [3, 7];

type Answer = OpponentAnswer<Notes>;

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

/** Plays the player's blow. Tells whether it has ended the fight, or made Nereth refuse to fall. */
async function strike({ vars: notes, volatile: entry }: Answer, score: number): Promise<boolean> {
  if (isKillingRoute()) {
    notes.hasExplained = await assist(entry);
    return strikeTogether(entry, score);
  }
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

function flee({ vars, volatile: entry }: Answer): boolean {
  const { armholder, hardmode, speed } = vars;
  SAVE.data.b.nereth_hardmode = hardmode;
  Object.assign(SAVE.data.n, { nereth_hp: entry.hp, nereth_speed: speed });
  renderer.detach('menu', armholder);
  events.fire('escape');
  endMusic();
  battler.music = null;
  raiseMemory();
  return true;
}

const usual = (verse: Verse) =>
  ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map(number => () => text[`randStatus${number}`](verse));
const five = (key: 'deterStatus' | 'helmetStatus' | 'lowStatus' | 'osbrStatus') =>
  ([1, 2, 3, 4, 5] as const).map(number => () => text[`${key}${number}`]);
const armored = five('helmetStatus');
const undying = five('deterStatus');
const weak = five('lowStatus');
const grieving = five('osbrStatus');

/** What Nereth says to a player who has outlasted her last verse and doesn't strike. The last two take turns. */
const farewells = [
  ...[text.turnTalkE1, text.turnTalkE2, text.turnTalkE3, text.turnTalkE4],
  ...[text.turnTalkE5, text.turnTalkE6, text.turnTalkE7, text.turnTalkE8],
];

/** Notes whether the player strikes or shows mercy. */
function count({ choice, vars }: Answer): void {
  const isBlow = choice.type === 'fight';
  vars.mercyStreak = isMerciful(choice) ? vars.mercyStreak + 1 : 0;
  if (!isBlow && vars.attackRunoff > 0) vars.attackRunoff--;
  if (vars.phase === 4) vars.patience = isBlow ? 0 : vars.patience + 1;
}

const isMerciful = ({ type }: BattleChoice) => type === 'spare' || type === 'fake';

function speak({ choice, vars }: Answer): readonly string[] | string[][] {
  const { isEarly, mercyStreak, patience, phase, turns } = vars;
  if (isKillingRoute() || helmetneth() || isEarly) return [];
  if (phase === 4 && patience > 0 && !isGrieving())
    return (farewells[patience - 1] ?? farewells[6 + ((patience - 1) % 2)])();
  return linesFor(phase, turns, isMerciful(choice), mercyStreak);
}

async function attack({ vars, volatile: entry }: Answer): Promise<void> {
  // A caged heart can't move. Attacks on a red one turn this on again.
  battler.dodging = false;
  const { phase, turns } = vars;
  const { hp } = entry.opponent;
  if (isKillingRoute()) return foundryPatterns.nereth(phase, turns, chooseColor(vars), hp);
  const color = helmetneth() ? undefined : countTurn(vars);
  if (color) vars.idealcolor = color;
  const isRival = respecc() && phase === RESPECT[0] && turns === RESPECT[1];
  await foundryPatterns.nereth(phase, turns, color !== undefined && !isRival, hp);
  if (isRival) await partAsRivals(entry);
  else if (phase === UNDYING) await dissolve(entry, vars.turns === LAST_TURNS);
}

/** What Nereth is singing when the menu opens. A heart that she has struck red is out of the cage, in any verse. */
const verseOf = ({ idealcolor, phase }: Notes): Verse =>
  phase === 4 || idealcolor === 'red' ? 'red' : (['first', 'first', 'second', 'third'] as const)[phase];

function look(answer: Answer): StatusLines | readonly StatusLines[] {
  const { vars, volatile: entry } = answer;
  if (isKillingRoute()) return vars.hasExplained ? [] : lookAtLastStand(answer);
  if (helmetneth()) return armored;
  if (vars.isEarly) return () => text.earlyChallengeStatus;
  if (vars.phase === UNDYING) return undying;
  if (isGrieving()) return grieving;
  return entry.hp < entry.opponent.hp / 4 ? weak : usual(verseOf(vars));
}

export const answers = {
  say: (entry, lines) => besideCage(() => notesOn(entry).wt(lines)),
  prechoice({ vars }) {
    begin(vars);
    vars.isEarly = vars.hasExplained = false;
  },
  act: words,
  item: gifts,
  fight: strike,
  // Mercy has no effect of its own, but `count` notes it.
  spare() {},
  flee,
  postchoice: count,
  defaultTalk: speak,
  attack,
  defaultStatus: look,
} satisfies LoneOptions<Notes>;
