/*
 * Checks the table of habits in outcomes.ts against one written out in plain numbers. Each row
 * becomes one case per state, and both endings are run from that state.
 */
import { expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { morvenaKillState, morvenaSpareState } from './outcomes';

/** What is remembered when she is killed, and when she is let go; "-" changes nothing. */
const memories: readonly (readonly [before: string, killed: number | '-', spared: number | '-'])[] = [
  ['0', 1, 3],
  ['1', 7, 2],
  ['2', 5, 12],
  ['3', 4, 8],
  ['4', 11, 6],
  ['5', 11, 15],
  ['6', 15, 12],
  ['7 7.1 7.2 7.3', '-', 9],
  ['8 8.1 8.2 8.3', 10, '-'],
  ['9', 5, 14],
  ['10', 13, 6],
  ['11 11.1 11.2 11.3', '-', 15],
  ['12 12.1 12.2 12.3', 15, '-'],
  ['13 13.1 13.2 13.3', '-', 15],
  ['14 14.1 14.2 14.3', 15, '-'],
  ['15 15.1 15.2', '-', '-'],
];

/**
 * "-" turns into the state itself, tenths included: 8.2 stays 8.2 when she is spared, but becomes
 * 10 when she is killed.
 */
const cases = memories.flatMap(([before, ...after]) =>
  before.split(' ').map(state => [Number(state), ...after.map(next => (next === '-' ? Number(state) : next))]),
);

test('every way to part from the caretaker is remembered by what went before', () => {
  SAVE.ready = true;
  const { n } = SAVE.flag;
  const remembered = cases.map(([before]) => [
    before,
    ...[morvenaKillState, morvenaSpareState].map(part => {
      // Set again for each ending, or sparing would build on the kill before it: from 0 it would
      // give 2, not 3.
      n.state_morvena = before;
      part();
      return n.state_morvena;
    }),
  ]);
  // Without this, an empty table would pass, too.
  expect(remembered).toHaveLength(36);
  expect(remembered).toEqual(cases);
});
