/*
 * Plays one long series of scores against `react`. The order of the rows matters, since the flags
 * in the save and the best score carry over from each to the next.
 */
import { expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { react } from './reaction';

test('the ice-cream vendor compares each score with the best one before it, and says most things once', () => {
  SAVE.ready = true;
  SAVE.state = {};
  const said: [score: number, reaction: number | undefined][] = [
    [900, 1],
    [1500, 7],
    [5000, undefined],
    [50_000, 8],
    [60_000, 5],
    [50_000, 4],
    [1900, 2],
    [1900, undefined],
    // Back where it was before, after a setback.
    [55_000, 8],
    [55_000, undefined],
    [500_000, 6],
    [600_000, 11],
    [650_000, undefined],
    [2_000_000, 3],
  ];
  // Raised only after the comparison, so `react` sees the best score before the current one.
  let best = 0;
  for (const [score, reaction] of said) {
    expect([score, react(score, best)]).toEqual([score, reaction]);
    best = Math.max(best, score);
  }
});
