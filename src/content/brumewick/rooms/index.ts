/*
 * Lists the rooms of Brumewick once and derives the rest from that list: the type of their names,
 * the keys known to the whole game, and the room records loaded from the JSON files beside it.
 */
import { createMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** In the order in which they are walked. */
const keys = [
  's_start',
  's_gribb',
  's_crossroads',
  's_human',
  's_osbrick',
  's_vesto',
  's_robot',
  's_maze',
  's_dogs',
  's_lesser',
  's_spaghetti',
  's_bros',
  's_puzzle1',
  's_puzzle2',
  's_jenga',
  's_pacing',
  's_puzzle3',
  's_greater',
  's_math',
  's_secret',
  's_bridge',
  's_town1',
  's_innterior',
  's_beddinng',
  's_torvashs',
  's_backrooms',
  's_taxi',
  's_town2',
  's_tomery',
  's_bonehouse',
  's_osbrickroom',
  's_gribbroom',
  's_gribbcloset',
  's_capture',
  's_battle',
  's_exit',
] as const;

/**
 * Depends on `as const` above; without it this would be plain `string`, and misspelled room names
 * would compile.
 */
type BrumewickRoom = (typeof keys)[number];

declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<BrumewickRoom, unknown> {}
  /** What scenes bring into them, and look for later. */
  interface Tags extends Record<'gribby' | 'normalgribb' | 's_pacikid', unknown> {}
}

export const brumewickMap = createMap('imBrumewick');

export const brumewickRooms = easyRooms(
  brumewickMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
