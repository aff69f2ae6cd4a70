import { createMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** Roughly in the order in which they are walked. */
const keys = [
  'f_start',
  'f_gribb',
  'f_corridor',
  'f_fexa',
  'f_puzzle1',
  'f_quiche',
  'f_bird',
  'f_puzzle2',
  'f_story1',
  'f_prechase',
  'f_chase',
  'f_entrance',
  'f_lobby',
  'f_error',
  'f_telescope',
  'f_stand',
  'f_abyss',
  'f_tibbra',
  'f_quavra',
  'f_statue',
  'f_piano',
  'f_artifact',
  'f_truth',
  'f_path',
  'f_view',
  'f_prespear',
  'f_spear',
  'f_plank',
  'f_tunnel',
  'f_chute',
  'f_dummy',
  'f_village',
  'f_hub',
  'f_nereth',
  'f_kitchen',
  'f_moopy',
  'f_snail',
  'f_sullimoop',
  'f_wendimoop',
  'f_prepuzzle',
  'f_puzzle3',
  'f_taxi',
  'f_corner',
  'f_story2',
  'f_pacing',
  'f_battle',
  'f_exit',
] as const;

type FoundryRoom = (typeof keys)[number];

declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<FoundryRoom, unknown> {}
  /** Tags of objects that scenes add to the rooms, and look for later. */
  interface Tags
    extends Record<
      | 'ayoooooo'
      | 'darkmorvena'
      | 'f_doll'
      | 'f_dummy'
      | 'f_ghastrel'
      | 'f_maddummy'
      | 'f_vexalon'
      | 'feesh'
      | 'gribber'
      | 'pianobarrier'
      | 'snacc'
      | 'telescoper'
      | 'truthbarrier',
      unknown
    > {}
}

export const foundryMap = createMap('imFoundry');
/** What hangs before the player, like pipes and the edges of the dark. */
export const foundryOverlayMap = createMap('imFoundryOverlay');

export const foundryRooms = easyRooms(
  foundryMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
