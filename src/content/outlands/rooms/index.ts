import { createMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** In the order in which they are walked, from the crash to the way out. */
const keys = [
  'w_start',
  'w_zimble',
  'w_entrance',
  'w_lobby',
  'w_tutorial',
  'w_dummy',
  'w_coffin',
  'w_danger',
  'w_zigzag',
  'w_tadrook',
  'w_candy',
  'w_puzzle1',
  'w_puzzle2',
  'w_puzzle3',
  'w_puzzle4',
  'w_mouse',
  'w_moopy',
  'w_party',
  'w_pacing',
  'w_junction',
  'w_annex',
  'w_wonder',
  'w_courtyard',
  'w_morvena_front',
  'w_morvena_living',
  'w_morvena_kitchen',
  'w_morvena_hallway',
  'w_morvena_tavrin',
  'w_morvena_morvena',
  'w_alley1',
  'w_alley2',
  'w_alley3',
  'w_alley4',
  'w_bridge',
  'w_exit',
] as const;

type OutlandsRoom = (typeof keys)[number];

declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<OutlandsRoom, unknown> {}
  /** Tags that only scenes use, for things that they put into the rooms. */
  interface Tags
    extends Record<
      | 'aClassicVandrellBreakfast'
      | 'latemorvena'
      | 'latetavrin'
      | 'morvButNotGarb'
      | 'theOneAndOnlyButterscotchCinnamon',
      unknown
    > {}
}

export const outlandsMap = createMap('imOutlands');

export const outlandsRooms = easyRooms(
  outlandsMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
