import { battler, nth, type OpponentAnswer, type StatusLines } from '#framework';
import { helping } from '#game/story';
import { foundryText } from '../../../text';
import type { Notes } from '../notes';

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

export function lookAtLastStand({ vars, volatile: entry }: OpponentAnswer<Notes>): StatusLines | StatusLines[] {
  if (vars.tavyAssist !== helping.given) {
    const status = nth(strained, vars.shockTurns++);
    // Near the end of these lines, Tavrin is ready to help with the next blow.
    if (vars.shockTurns >= strained.length - 1) vars.tavyAssist = helping.due;
    return status;
  }
  if (entry.hp < 1200) return () => text.trueGenoStatusLow2;
  return entry.hp < 2400 ? () => text.trueGenoStatusLow1 : together;
}
