// The fight with Morvena, which nobody wants to win. A child who holds back for long enough is let through.

import { endMusic, type LoneOptions, resetBox } from '#content/common';
import { battler, nth, type OpponentAnswer, oops, type StatusLines } from '#framework';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { outlandsText } from '../../text';
import { outlandsPatterns } from '../patterns';
import { type Fire, isFaint } from '../patterns/morvena';
import { callHome } from './assist';
import { Caretaker } from './figure';
import { strikeDown } from './kill';
import { type Notes, notesOn, OVER, SAD, start, TIRED } from './notes';
import { morvenaSpareState } from './outcomes';

const text = outlandsText.b_opponent_morvena;

type Answer = OpponentAnswer<Notes>;

/** From Morvena's fifth turn on, the menu reminds a player who has read the diary of the call that ends the fight. */
const RECALL = 5;

/** Whether a blow would be too much for Morvena. Below a third of her HP, any is. */
function isFatal(entry: BattleEntry, score: number): boolean {
  const { strength, vulnerable } = notesOn(entry);
  return vulnerable || entry.hp <= Math.max(entry.opponent.hp / 3, battler.calculate(entry, score, strength));
}

async function strike({ vars, volatile: entry }: Answer, power: number): Promise<boolean> {
  if (isFatal(entry, power)) {
    await strikeDown(entry);
    return true;
  }
  await battler.attack(entry, { multiplier: vars.strength, noVaporize: true, noVictory: true, power });
  // Each blow makes the next one stronger.
  vars.strength /= 0.9;
  return false;
}

const talks = () => [text.talk1, text.talk2, text.talk3, text.talk4, text.talk5, text.talk6, text.talk7];

function talk({ vars }: Answer): Promise<void> {
  if (vars.vulnerable) return battler.human(...text.talk8);
  return battler.human(...nth(talks(), vars.talk++));
}

function showSpanner(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (!vars.vulnerable) {
    answer.talk = vars.spanner ? text.spannerTalkRepeat : text.spannerTalk;
    vars.spanner = true;
  }
  return battler.human(...text.spannerText);
}

/** Whether the choice holds back. Once Morvena has given up, so does everything but a blow. */
function isPatient(choice: BattleChoice, { vulnerable }: Notes): boolean {
  switch (choice.type) {
    case 'assist':
    case 'fake':
    case 'spare':
      return true;
    case 'act':
      return vulnerable;
    case 'item':
      return vulnerable && choice.item === 'spanner';
    default:
      return false;
  }
}

/** Counts that the player has held back once more, and gives Morvena's answer. */
function wait({ vars: notes, volatile: entry }: Answer, isAssisted: boolean): string[] {
  notes.mercy = isAssisted ? OVER : notes.mercy + 1;
  if (notes.mercy === SAD) {
    notes.mood = 'sad';
    notes.strength = Math.max(notes.strength, 2);
  }
  if (notes.mercy === TIRED) notes.vulnerable = true;
  // So early, `strength` is only above 1 if the player has struck her.
  if (notes.mercy === 1 && notes.strength > 1) return text.spareTalk1x;
  if (notes.mercy < OVER) return text[`spareTalk${notes.mercy}` as 'spareTalk1'];
  if (isAssisted) return text.spareTalk28c;
  return entry.hp < entry.opponent.hp ? text.spareTalk28bx : text.spareTalk28b;
}

/**
 * The line above the menu: it shows how far Morvena has given in, or how badly she is hurt, unless the player has just
 * held back. It changes every turn.
 */
function look({ choice, vars, volatile: entry }: Answer): StatusLines[] {
  const { mercy, turns, vulnerable } = vars;
  if (vulnerable) return [() => [text.status5[mercy - TIRED]]];
  const isHurt = entry.hp < entry.opponent.hp / 2 && !isPatient(choice, vars);
  const lines = isHurt
    ? text.hurtStatus
    : [text.status2, text.status3, text.status4][Math.floor(Math.max(mercy - 1, 0) / 5)];
  return [() => [lines[(turns - 1) % lines.length]]];
}

/** Morvena's attack: first each kind of fire once, then any. The flames are harmless to a child with hardly any HP. */
async function lightFire(answer: Answer): Promise<void> {
  const { vars } = answer;
  if (vars.vulnerable) return;
  const count = vars.turns++;
  if (isFaint()) await outlandsPatterns.morvena(0);
  else if (count < 4) await outlandsPatterns.morvena((count + 1) as Fire);
  else await outlandsPatterns.morvena(battler.pattern('morvena', [1, 2, 3, 4] as const));
  await resetBox(true);
  if (SAVE.data.b.oops) {
    if (battler.assist) answer.status = () => [() => text.assistLost];
    battler.assist = false;
  } else if (SAVE.data.b.w_state_diary && vars.turns >= RECALL) {
    battler.assist = true;
    // The first reminder always names the call.
    const [call] = text.assistStatus;
    const fires = isPatient(answer.choice, vars) ? text.assistFires[TIRED - vars.mercy] : undefined;
    const memories = vars.turns === RECALL ? [call] : (fires ?? text.assistStatus);
    answer.status = () => memories.map(memory => () => [memory]);
  }
}

/** Morvena gives up fighting. */
async function giveUp(): Promise<void> {
  endMusic();
  oops();
  await renderer.pause(850);
}

/** The way out is free. */
async function letThrough(isAssisted: boolean): Promise<void> {
  if (!isAssisted) SAVE.data.n.state_wastelands_morvena = outcome.wastelands_morvena.spared;
  morvenaSpareState();
  if (isAssisted) await callHome();
  events.fire('exit');
}

export const answers = {
  vars: start,
  say: (entry, lines) => entry.figureAs(Caretaker).head.say({ x: 192.5, y: 17.5 }, 'sullimoop', lines),
  prechoice(answer) {
    const { choice, vars } = answer;
    vars.wasFighting = !vars.vulnerable;
    if (isPatient(choice, vars)) answer.talk = wait(answer, choice.type === 'assist');
  },
  fight: strike,
  act: { talk },
  item: { spanner: showSpanner },
  // MERCY doesn't end this fight by itself: `wait` counts how often it is chosen.
  spare() {},
  flee({ vars }) {
    const { fledFight, fledMercy } = outcome.wastelands_morvena;
    SAVE.data.n.state_wastelands_morvena = vars.vulnerable ? fledMercy : fledFight;
    events.fire('escape');
    return true;
  },
  assist: endMusic,
  async postchoice({ choice, vars }) {
    if (vars.vulnerable && vars.wasFighting && choice.type !== 'assist') await giveUp();
  },
  async posttalk({ choice, vars }) {
    const isAssisted = choice.type === 'assist';
    if (isAssisted) vars.mood = 'listening';
    if (vars.mercy === OVER) await letThrough(isAssisted);
  },
  attack: lightFire,
  defaultStatus: look,
} satisfies LoneOptions<Notes, 'talk'>;
