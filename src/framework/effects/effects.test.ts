/*
 * Checks the facing, wave and play-time helpers against fixed inputs; the waves are handed their
 * time, so the renderer's clock has no say.
 */
import { expect, test } from 'vitest';
import { player } from '../run/player';
import { displayTime } from './display-time';
import { ultimaFacer } from './objects';
import { sawWaver, sineWaver } from './waves';

test('things turn to the player, sideways only when they stand well beside them', () => {
  player.position.set(100, 100);
  const size = { x: 20, y: 10 };
  // Half the width plus 5 is 15: 97 is only 3 away, so height decides, while 80 and 120 are 20
  // away.
  const faces = [97, 80, 120].map(x => ultimaFacer({ position: { x, y: 120 }, size }));
  expect([...faces, ultimaFacer({ position: { x: 97, y: 120 }, size }, true)]).toEqual(['up', 'right', 'left', 'down']);
});

test('waves begin in the middle and at an end', () => {
  expect([0, 250, 750].map(time => sineWaver(0, 1000, 10, 20, 0, time))).toEqual([15, 20, 10]);
  expect([0, 250, 500, 750].map(time => sawWaver(0, 1000, 10, 20, 0, time))).toEqual([10, 15, 20, 15]);
});

test('the time played is told in minutes and seconds', () => {
  // Thirty units make a second: 1830 is 61 seconds, and 360029, one short of 12001 seconds, is
  // rounded down.
  expect([displayTime(1830), displayTime(360_029)]).toEqual(['1:01', '200:00']);
});
