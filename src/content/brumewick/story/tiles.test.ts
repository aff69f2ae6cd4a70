/*
 * Checks by brute force that the puzzle set_gen gives to each of three kinds of player can be
 * worked out from the numbers at its rows and columns alone.
 */
import { expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { set_gen } from '.';
import { columns, type Line, rows, runs, type Tile, tilesOf } from './tiles';

const lines: readonly Line[] = [...rows, ...columns];
const all = rows.flatMap(tilesOf).map(String);
const numbers = (isLit: (tile: Tile) => boolean) => lines.map(line => runs(line, isLit)).join();

test.for<[who: string, state: typeof SAVE.state]>([
  ['a friend', {}],
  ['a stranger', { n: { kills: 16, kills_wastelands: 16 } }],
  ['a killer', { b: { genocide: true } }],
])('for %s, the numbers at the tiles have a single answer', ([, state]) => {
  SAVE.ready = true;
  SAVE.state = { ...state, s: { room: 's_puzzle3' } };
  const wanted = set_gen().map(String);
  const asked = numbers(tile => wanted.includes(String(tile)));
  // Each number below 65536 is one way to light the 16 tiles: 5 lights r1,c1 and r1,c3.
  const answers = Array.from({ length: 2 ** all.length }, (_, lit) => lit).filter(
    lit => numbers(tile => ((lit >> all.indexOf(String(tile))) & 1) === 1) === asked,
  );
  expect(answers).toHaveLength(1);
});
