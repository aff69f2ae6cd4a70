/*
 * Checks how `heal` changes the HP within their limits, and when it calls for defeat, which is
 * mocked here.
 */
import { expect, test, vi } from 'vitest';
import { SAVE } from '#game/save';
import { world } from '../../run/world';
import { battle } from '../state';
import { heal } from './heal';

// Healing never lowers HP above the maximum: 25 + 10 is cut to 20, yet 25 stays.
test.for<[before: number, amount: number | undefined, archive: boolean, after: number, defeats: number]>([
  [5, undefined, false, 20, 0],
  [5, undefined, true, 5, 0],
  [25, 10, false, 25, 0],
  [3, -2, false, 1, 0],
  [3, -5, false, 0, 1],
])('with %d HP, healing by %s (archive: %s) makes %d', ([before, amount, archive, after, defeats]) => {
  const defeat = vi.spyOn(battle, 'defeat').mockClear().mockResolvedValue();
  SAVE.ready = true;
  SAVE.state = { n: { hp: before } };
  world.archive = archive;
  heal(amount, false);
  world.archive = false;
  expect([SAVE.data.n.hp, defeat.mock.calls.length]).toEqual([after, defeats]);
});
