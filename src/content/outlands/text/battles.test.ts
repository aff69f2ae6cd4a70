/*
 * Runs the texts of the Outlands through one check of their fit at several stages of the story,
 * since many of them change with the save.
 */
import { beforeEach, expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { misfits } from '#game/texts/misfits.fixture';
import { outlandsText } from '.';

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = {};
});

/**
 * Takes one group out, so that misfits gets everything else.
 */
const { a_outlands, ...others } = outlandsText;

/**
 * Literal names, so a misspelled point fails the type check.
 */
const points = [
  ...(['wayOut', 'gribb', 'quavra', 'captain', 'secondCorridorEnd'] as const),
  ...(['opera', 'core', 'kingWalks', 'offer'] as const),
];

test.each<[when: string, run: { b?: object; n: object }]>([
  ['at first', { n: { plot: at.longRoomCrossed } }],
  ['after three insults', { n: { cell_insult: 3, plot: at.cooking } }],
  ['in the run of the rescue', { b: { svr: true }, n: { plot: at.fieldOpen } }],
  ...points.map(point => [`when the story is at "${point}"`, { n: { plot: at[point] } }] as [string, { n: object }]),
])('what is said in battles and calls, and about things, fits its box %s', (_, { b = {}, n }) => {
  // Merges into the freshly reset save; flags a case doesn't name stay unset.
  Object.assign(SAVE.data.b, b);
  Object.assign(SAVE.data.n, n);
  expect(misfits(others)).toEqual([]);
});
