// The fight with Morvena, which nobody wants to win. A child who holds back for long enough is let through.

import { resetBox } from '#content/common';
import { battler, oops } from '#framework';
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
import { type Notes, notesOn, OVER, SAD, TIRED } from './notes';
import { morvenaSpareState } from './outcomes';

const text = outlandsText.b_opponent_morvena;

/** From Morvena's fifth turn on, a player who has read the diary remembers a way to end it. */
const RECALL = 5;

/** Whether a blow would be too much for Morvena. Below a third of her HP, any is. */
function isFatal(entry: BattleEntry, score: number): boolean {
  const { strength, vulnerable } = notesOn(entry);
  return vulnerable || entry.hp <= Math.max(entry.opponent.hp / 3, battler.calculate(entry, score, strength));
}

async function strike(entry: BattleEntry, power: number): Promise<void> {
  const notes = notesOn(entry);
  await battler.attack(entry, { multiplier: notes.strength, noVaporize: true, noVictory: true, power });
  // It doesn't get harder to do.
  notes.strength /= 0.9;
}

const talks = () => [text.talk1, text.talk2, text.talk3, text.talk4, text.talk5, text.talk6, text.talk7];

/** What the child does in words or gestures. */
function listen(choice: BattleChoice, notes: Notes): { story: string[]; talk: string[] } {
  if (choice.type === 'item' && choice.item === 'spanner') {
    const talk = notes.spanner ? text.spannerTalkRepeat : text.spannerTalk;
    notes.spanner ||= !notes.vulnerable;
    return { story: text.spannerText, talk };
  }
  if (choice.type !== 'act' || choice.act !== 'talk') return { story: [], talk: [] };
  const story = notes.vulnerable ? text.talk8 : talks()[Math.min(notes.talk, 6)];
  if (!notes.vulnerable) notes.talk++;
  return { story, talk: [] };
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

/** One more moment of patience, and what Morvena says to it. */
function wait(notes: Notes, isAssisted: boolean): string[] {
  notes.mercy = isAssisted ? OVER : notes.mercy + 1;
  if (notes.mercy === SAD) {
    notes.mood = 'sad';
    notes.strength = Math.max(notes.strength, 2);
  }
  if (notes.mercy === TIRED) notes.vulnerable = true;
  // Each blow has made the next one stronger.
  if (notes.mercy === 1 && notes.strength > 1) return text.spareTalk1x;
  if (notes.mercy < OVER) return text[`spareTalk${notes.mercy}` as 'spareTalk1'];
  return isAssisted ? text.spareTalk28c : text.spareTalk28b;
}

/** What there is to see above the menu, by how far Morvena is. No two turns in a row show the same. */
function tale(notes: Notes): string {
  const { mercy, vulnerable } = notes;
  if (vulnerable) return text.status5[mercy - TIRED];
  const lines = [text.status2, text.status3, text.status4][Math.floor(Math.max(mercy - 1, 0) / 5)];
  return lines[notes.told++ % lines.length];
}

/** Morvena's turn: each of her fires once, then any of them. On a child who can hardly stand she takes pity. */
async function lightFire(notes: Notes): Promise<void> {
  const turn = notes.turns++;
  if (isFaint()) await outlandsPatterns.morvena(0);
  else if (turn < 4) await outlandsPatterns.morvena((turn + 1) as Fire);
  else await outlandsPatterns.morvena(battler.pattern('morvena', [1, 2, 3, 4] as const));
  await resetBox(true);
  if (SAVE.data.b.oops) {
    if (battler.assist) battler.status = () => text.assistLost;
    battler.assist = false;
    return;
  }
  if (!SAVE.data.b.w_state_diary || notes.turns < RECALL) return;
  battler.assist = true;
  const memory = text.assistStatus[(notes.turns - RECALL) % text.assistStatus.length];
  battler.status = () => [memory];
}

export async function answer(choice: BattleChoice, _: number, entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  if (choice.type === 'flee') {
    const { fledFight, fledMercy } = outcome.wastelands_morvena;
    SAVE.data.n.state_wastelands_morvena = notes.vulnerable ? fledMercy : fledFight;
    events.fire('escape');
    battler.music?.stop();
    return;
  }
  if (choice.type === 'fight') {
    if (isFatal(entry, choice.score)) return strikeDown(entry);
    await strike(entry, choice.score);
  }

  const isAssisted = choice.type === 'assist';
  const wasFighting = !notes.vulnerable;
  const { story, talk } = listen(choice, notes);
  const words = isPatient(choice, notes) ? wait(notes, isAssisted) : talk;
  if (story.length) await battler.human(...story);
  if (isAssisted) {
    battler.music?.stop();
  } else if (notes.vulnerable && wasFighting) {
    battler.music?.stop();
    oops();
    await renderer.pause(850);
  }
  const { head } = entry.figureAs(Caretaker);
  if (words.length) await head.say({ x: 192.5, y: 17.5 }, 'sullimoop', words);
  if (isAssisted) notes.mood = 'listening';

  if (notes.mercy === OVER) {
    if (!isAssisted) SAVE.data.n.state_wastelands_morvena = outcome.wastelands_morvena.spared;
    morvenaSpareState();
    if (isAssisted) await callHome();
    events.fire('exit');
    return;
  }
  const told = tale(notes);
  battler.status = () => [told];
  await battler.resume(notes.vulnerable ? undefined : () => lightFire(notes));
}
