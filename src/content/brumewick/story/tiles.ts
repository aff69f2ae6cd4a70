import { isBrumewickWarned, isKillingRoute } from '#content/common/story/run';

export const rows = ['r1', 'r2', 'r3', 'r4'] as const;
export const columns = ['c1', 'c2', 'c3', 'c4'] as const;

export type Tile = readonly [row: (typeof rows)[number], column: (typeof columns)[number]];
export type Line = Tile[number];

export const isRow = (line: Line): line is Tile[0] => line.startsWith('r');

export const tilesOf = (line: Line): Tile[] =>
  isRow(line) ? columns.map(column => [line, column]) : rows.map(row => [row, line as Tile[1]]);

/** How many tiles of a line stand side by side: "2 1" for two, a gap, and one. */
export const runs = (line: Line, isIn: (tile: Tile) => boolean): string =>
  tilesOf(line)
    .map(tile => (isIn(tile) ? '#' : ' '))
    .join('')
    .split(' ')
    .filter(Boolean)
    .map(run => run.length)
    .join(' ');

/** The tiles that have to be lit, as Osbrick has left the machine: on the way to a friend, to a stranger, or alone. */
export function set_gen(): readonly Tile[] {
  if (isKillingRoute()) return alone;
  return isBrumewickWarned() ? stranger : friend;
}

const friend: readonly Tile[] = [
  ['r1', 'c3'],
  ['r2', 'c4'],
  ['r3', 'c3'],
  ['r4', 'c2'],
  ['r2', 'c1'],
  ['r2', 'c2'],
];
const stranger: readonly Tile[] = [
  ['r3', 'c3'],
  ['r3', 'c4'],
  ['r1', 'c3'],
  ['r2', 'c2'],
  ['r3', 'c1'],
  ['r4', 'c2'],
];
const alone: readonly Tile[] = [
  ['r1', 'c1'],
  ['r1', 'c2'],
  ['r1', 'c3'],
  ['r1', 'c4'],
  ['r2', 'c3'],
  ['r3', 'c2'],
  ['r4', 'c1'],
  ['r4', 'c2'],
  ['r4', 'c3'],
  ['r4', 'c4'],
];
