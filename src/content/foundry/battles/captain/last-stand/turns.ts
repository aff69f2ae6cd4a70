import { battler, nth } from '#framework';
import type { BattleEntry } from '#game/records';
import { helping } from '#game/story';
import { foundryText } from '../../../text';
import { type Notes, notesOn } from '../notes';

const text = foundryText.b_opponent_nereth;

/** After how many turns Nereth strikes a heart of that color. */
const LASTS = { red: 2, green: 6 };

/** Counts a turn, and tells whether Nereth strikes the heart at its end. */
export function chooseColor(notes: Notes): boolean {
  const isRed = battler.SOUL.metadata.color === 'red';
  if (++notes.lerp < LASTS[isRed ? 'red' : 'green']) return false;
  notes.lerp = 0;
  notes.idealcolor = isRed ? 'green' : 'red';
  return true;
}

const strained = [() => text.genoStatus2, () => text.genoStatus3, () => text.genoStatus4, () => text.genoStatus5];
const together = [
  () => text.trueGenoStatus1,
  () => text.trueGenoStatus2,
  () => text.trueGenoStatus3,
  () => text.trueGenoStatus4,
  () => text.trueGenoStatus5,
];

export function tellNextOfLastStand(entry: BattleEntry): void {
  const notes = notesOn(entry);
  if (notes.tavyAssist !== helping.given) {
    battler.status = nth(strained, notes.shockTurns++);
    // Soon Tavrin has had enough of it.
    if (notes.shockTurns >= strained.length - 1) notes.tavyAssist = helping.due;
  } else if (entry.hp < 1200) battler.status = () => text.trueGenoStatusLow2;
  else if (entry.hp < 2400) battler.status = () => text.trueGenoStatusLow1;
  else battler.tellNext(together);
}
