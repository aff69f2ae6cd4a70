import { createMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** From the works up to the opera, in the order in which they are walked. */
const lower = [
  'a_start',
  'a_lab_entry',
  'a_lab_main',
  'a_lab_upstairs',
  'a_lab_downstairs',
  'a_lab_virt',
  'a_path1',
  'a_path2',
  'a_path3',
  'a_rg1',
  'a_path4',
  'a_barricade1',
  'a_puzzle1',
  'a_vexalon1',
  'a_elevator1',
  'a_lift',
  'a_elevator2',
  'a_gribb',
  'a_pacing',
  'a_prepuzzle',
  'a_puzzle2',
  'a_vexalon2',
  'a_rg2',
  'a_barricade2',
  'a_split',
  'a_offshoot1',
  'a_offshoot2',
  'a_elevator3',
] as const;

/** The hotel, and the core behind it. */
const upper = [
  'a_elevator4',
  'a_auditorium',
  'a_aftershow',
  'a_hub1',
  'a_dining',
  'a_hub2',
  'a_lookout',
  'a_hub3',
  'a_plaza',
  'a_elevator5',
  'a_hub4',
  'a_sleeping1',
  'a_sleeping2',
  'a_sleeping3',
  'a_hub5',
  'a_citadelevator',
  'a_core_entry1',
  'a_core_entry2',
  'a_core_main',
  'a_core_left1',
  'a_core_left2',
  'a_core_left3',
  'a_core_right1',
  'a_core_right2',
  'a_core_right3',
  'a_core_bridge',
  'a_core_checkpoint',
  'a_core_suspense',
  'a_core_battle',
  'a_core_exit1',
  'a_core_exit2',
] as const;

type HalcyraRoom = (typeof lower | typeof upper)[number];

declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<HalcyraRoom, unknown> {}
  /** Tags of objects that scenes add to the rooms, and look for later. */
  interface Tags extends Record<'audience' | 'dategribb' | 'hotelfood', unknown> {}
}

export const halcyraAMap = createMap('imHalcyraA');
/** What the player walks behind: near rails and lintels. */
export const halcyraAOverlayMap = createMap('imHalcyraAOverlay');
export const halcyraBMap = createMap('imHalcyraB');
/** The same places where nobody performs anymore. */
export const halcyraBDarkMap = createMap('imHalcyraBDark');

const files = import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' });

export const halcyraRooms = {
  ...easyRooms(halcyraAMap, lower, files),
  ...easyRooms(halcyraBMap, upper, files),
};
