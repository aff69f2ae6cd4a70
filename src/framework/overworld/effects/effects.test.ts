/*
 * Checks healing, facing, the two waves and the display of time against worked figures. The
 * healing and facing tests write straight to the shared save, world and player.
 */
import { expect, test, vi } from 'vitest';
import { SAVE } from '#game/save';
import { battle } from '../../battle/state';
import { player } from '../player/player';
import { world } from '../story/world';
import { displayTime } from './display-time';
import { heal } from './heal';
import { ultimaFacer } from './objects';
import { sawWaver, sineWaver } from './waves';

test.for<[before: number, amount: number | undefined, archive: boolean, after: number, defeats: number]>([
  [5, undefined, false, 20, 0],
  [5, undefined, true, 5, 0],
  [25, 10, false, 25, 0],
  [3, -2, false, 1, 0],
  [3, -5, false, 0, 1],
])('with %d HP, healing by %s (archive: %s) makes %d', ([before, amount, archive, after, defeats]) => {
  // Spying again on the same method keeps its earlier calls, so they are cleared for each row. The
  // stub also keeps the real defeat from running.
  const defeat = vi.spyOn(battle, 'defeat').mockClear().mockResolvedValue();
  SAVE.ready = true;
  SAVE.state = { n: { hp: before } };
  world.archive = archive;
  heal(amount, false);
  // Reset before the expectation, so that a failing row can't leave the archive on for the next.
  world.archive = false;
  expect([SAVE.data.n.hp, defeat.mock.calls.length]).toEqual([after, defeats]);
});

test('things turn to the player, sideways only when they stand well beside them', () => {
  player.position.set(100, 100);
  const size = { x: 20, y: 10 };
  // The player is above all three things: 3 to the side still gives "up", while 20 gives a
  // sideways look. The extra true turns "up" into "down".
  const faces = [97, 80, 120].map(x => ultimaFacer({ position: { x, y: 120 }, size }));
  expect([...faces, ultimaFacer({ position: { x: 97, y: 120 }, size }, true)]).toEqual(['up', 'right', 'left', 'down']);
});

test('waves begin in the middle and at an end', () => {
  expect([0, 250, 750].map(time => sineWaver(0, 1000, 10, 20, 0, time))).toEqual([15, 20, 10]);
  expect([0, 250, 500, 750].map(time => sawWaver(0, 1000, 10, 20, 0, time))).toEqual([10, 15, 20, 15]);
});

test('the time played is told in minutes and seconds', () => {
  // At 30 to the second, 1830 makes 61 seconds. 360,029 falls just short of 12,001 seconds, and
  // the fraction is dropped.
  expect([displayTime(1830), displayTime(360_029)]).toEqual(['1:01', '200:00']);
});
