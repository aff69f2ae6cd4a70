// How far the fight with Nereth has come: through lessons and verses, over several meetings.
import { SAVE } from '#game/save';
import { isGrieving } from '../../story';
import type { Notes } from './notes';

/** The phase in which a meeting begins, by `nereth_phase` in the save. */
const beginnings = [0, 2, 3, 4, 4];

/** After this turn of a phase Nereth strikes the heart red. */
const REDDENS = [-1, 4, 5, 7];
/** After this turn a phase is over. */
const ENDS = [4, 6, 7, 9];

export const firstPhase = (): number => beginnings[SAVE.data.n.nereth_phase];

/** The next meeting begins one step later, whether the player has outlasted a verse or run away. */
export function raiseMemory(): void {
  SAVE.data.n.nereth_phase = Math.min(SAVE.data.n.nereth_phase + 1, beginnings.length - 1);
}

/** Counts a turn. Tells what the heart becomes at its end, if Nereth strikes it. */
export function countTurn(notes: Notes): Notes['idealcolor'] | undefined {
  const { phase, turns } = notes;
  if (phase === 5) notes.turns++;
  if (phase > 3) return undefined;
  const reddens = turns === REDDENS[phase];
  // A player who has killed Osbrick needs no second lesson.
  const isOver = turns === (phase === 0 && isGrieving() ? 0 : ENDS[phase]);
  notes.turns++;
  if (!isOver) return reddens ? 'red' : undefined;
  if (phase === 0) Object.assign(notes, { hardmode: true, speed: 1.46 });
  else raiseMemory();
  notes.phase++;
  // Turn 0 of these phases is only for a meeting that begins with them.
  notes.turns = notes.phase === 2 || (notes.phase === 3 && isGrieving()) ? 1 : 0;
  return phase === 1 || phase === 2 ? 'green' : undefined;
}
