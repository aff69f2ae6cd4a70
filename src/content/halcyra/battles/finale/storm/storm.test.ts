/*
 * Checks which piece a turn of the storm brings and which lanes are open to a shield. Chance is
 * replaced by fixed picks, so the tables can name exact results.
 */
import { expect, test, vi } from 'vitest';
import { battler } from '#framework';
import { rng } from '#game/core';
import { pieceOf } from '.';
import { pickLane } from './shields';

test.for<[turn: number, recent: number[], piece: number]>([
  [1, [], 1],
  [12, [], 12],
  [13, [8, 9, 10, 11, 12], 2],
  [14, [10, 11, 12, 4, 5], 2],
  [15, [], 3],
  [18, [], 6],
  [24, [], 12],
])('turn %d after %o is piece %d', ([turn, recent, piece]) => {
  // Takes the first encore left: on turn 13, without 8, 10 and 11, that is 2.
  vi.spyOn(rng.pattern, 'int').mockReturnValue(0);
  expect(pieceOf(turn, recent)).toBe(piece);
  vi.restoreAllMocks();
});

// The box is 100 wide, and its lanes 20. What is within a third of it is near.
test.for<[x: number, avoided: number[], lanes: number[]]>([
  [160, [], [1, 2, 3]],
  [160, [0, 2], [1, 3]],
  [124, [0], [1]],
  [160, [1, 2, 3], [0, 4]],
])('to a heart at %d, with lanes %o taken, shields come in %o', ([x, avoided, lanes]) => {
  battler.reset(100);
  battler.SOUL.position.x = x;
  // Three picks, capped at the last choice, reach up to three lanes; the set drops repeats.
  const picks = [0, 1, 2].map(index => pickLane(avoided, { int: size => Math.min(index, size - 1) }));
  expect([...new Set(picks)]).toEqual(lanes);
});
