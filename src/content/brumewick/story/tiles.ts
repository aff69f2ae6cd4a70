import { world } from '#framework';

export type Tile = readonly [row: 'r1' | 'r2' | 'r3' | 'r4', column: 'c1' | 'c2' | 'c3' | 'c4'];

/** The tiles that have to be lit, as Osbrick has left the machine: on the way to a friend, to a stranger, or alone. */
export function set_gen(): readonly Tile[] {
  if (world.genocide) return alone;
  return world.edgy ? stranger : friend;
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
