import { beforeEach, expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { outlandsText } from '.';

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = {};
});

const { a_outlands, ...others } = outlandsText;

test.each<[when: string, run: { b?: object; n: object }]>([
  ['at first', { n: { plot: 3 } }],
  ['after three insults', { n: { cell_insult: 3, plot: 9 } }],
  ['in the run of the rescue', { b: { svr: true }, n: { plot: 72 } }],
  ...[15, 17, 40, 48, 59, 64, 67, 70, 71.1].map(
    plot => [`when the story is at ${plot}`, { n: { plot } }] as [string, { n: object }],
  ),
])('what is said in battles and calls, and about things, fits its box %s', (_, { b = {}, n }) => {
  Object.assign(SAVE.data.b, b);
  Object.assign(SAVE.data.n, n);
  expect(misfits(others)).toEqual([]);
});
