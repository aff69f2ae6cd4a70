// Tavrin's song, as the sky hears it.
import { KintarMath } from '#engine/core';

const TEMPO = 165;
/** Seconds to a bar of four beats. */
const BAR = (4 * 60) / TEMPO;

export const beat = (count: number): number => (count * 60) / TEMPO;

/** How strong the song is, and for how many bars. */
const runs: readonly (readonly [strength: number, bars: number])[] = [
  [1, 14],
  [2, 2],
  [4, 8],
  [5, 8],
  [2, 8],
  [4, 7],
  [1, 1],
  [5, 8],
  [6, 8],
  [0.5, 8],
  [1, 6],
  [2, 2],
  [4, 8],
  [5, 8],
  [0.5, 1],
  [1, 1],
  [2, 1],
  [4, 1],
  [5, 8],
  [6, 16],
  [7, 9],
  [1, 1],
];
export const STRONGEST = 7;

const bars = runs.flatMap(([strength, count]) => Array<number>(count).fill(strength));

/** The strength at a second of the song, and how near the jolt is with which it changes: 0 is far, 1 is now. */
export function strengthAt(second: number): { strength: number; jolt: number } {
  const bar = second / BAR;
  const index = Math.floor(bar);
  const [now, next] = [index, index + 1].map(place => bars[place % bars.length]);
  const change = (bar - index) ** 2;
  return {
    jolt: now === next ? 0 : Math.max(2 * change - 1, 0),
    strength: KintarMath.linear(change, now, next),
  };
}
