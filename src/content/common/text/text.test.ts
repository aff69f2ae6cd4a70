import { beforeEach, expect, test } from 'vitest';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { misfits } from '#game/texts/misfits.fixture';
import { commonText } from '.';

const { trivia } = commonText.a_common;

beforeEach(() => {
  SAVE.ready = true;
  pager.reset();
});

test.for<[story: string, state: typeof SAVE.state]>([
  ['at first', {}],
  ['with a cup and cocoa', { b: { water: true }, n: { nereth_drink: 2 } }],
  ['with all at home', { b: { svr: true, c_state_secret1_used: true, c_state_secret5_used: true } }],
  ['in the bleak home', { b: { ufokinwotm8: true } }],
  ['with Bimm along', { n: { plot: 38 } }],
  ['with Tavrin along, and the Outlands emptied', { b: { genocide: true }, n: { plot: 20, kills_wastelands: 16 } }],
])('%s, every line fits its box', ([, state]) => {
  SAVE.state = state;
  expect(misfits(commonText)).toEqual([]);
});

const [alone, rescued, bleak] = [{}, { svr: true }, { ufokinwotm8: true }];
test.for<[key: keyof typeof trivia, marks: Record<string, boolean>, speakers: string]>([
  ['x_window', alone, 'basic'],
  ['x_window', rescued, 'human basic'],
  ['x_window', { ...rescued, ...bleak }, 'human'],
  ['x_chair2', { ...rescued, ...bleak }, 'human basic'],
  ['x_chair3', { ...rescued, ...bleak }, 'human'],
  ['x_endtable', { ...rescued, water: true }, 'human basic basic'],
  ['x_wash', alone, 'human basic'],
  ['x_bed_right', alone, ''],
  ['x_bed_right', rescued, 'human basic'],
  ['bed', rescued, 'tavrin1'],
  ['bed', bleak, 'human bimm'],
])('who speaks of %s with %o', ([key, marks, speakers]) => {
  SAVE.state = { b: marks };
  const lines = trivia[key](true);
  expect(lines.map(line => /#p\/(\w+)/.exec(line)?.[1]).join(' ')).toBe(speakers);
});

test('the shelf gives its six books in turn, and none to somebody who has left', () => {
  const read = (marks = {}) => {
    SAVE.state = { b: marks };
    return trivia.x_bookshelf()[2];
  };
  const first = read();
  expect(read(bleak)).toBeUndefined();
  const others = Array.from({ length: 5 }, () => read());
  expect(new Set([first, ...others]).size).toBe(6);
  expect(read()).toBe(first);
});
