/*
 * Pins the generator to fixed numbers, so that a change to its step or hash shows up. `compute`
 * reads the state without moving it, while `next` and `int` step first.
 */
import { expect, test } from 'vitest';
import { KintarValueRandom } from './random';

// Saved games hold these states: the numbers that follow them may never change.
test('a stream gives the same numbers from the same state', () => {
  const stream = new KintarValueRandom(0);
  expect(stream.compute()).toBe(0.016224016901105642);
  expect([stream.next(), stream.next(), stream.next()]).toEqual([
    0.6521344468928874, 0.01610258617438376, 0.4657481526955962,
  ]);
  expect(stream.value).toBe(-626627285);
  expect(new KintarValueRandom(0).int(10)).toBe(6);
});

test('a seed of 53 bits is kept until the first step', () => {
  const stream = new KintarValueRandom(2 ** 52 + 5);
  // `compute` keeps 32 bits, and 2 ** 52 is a multiple of 2 ** 32, so both seeds hash alike.
  expect(stream.compute()).toBe(new KintarValueRandom(5).compute());
  stream.next_void();
  expect(stream.value).toBe((5 + 0x9e3779b9) | 0);
});
