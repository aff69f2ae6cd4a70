import type { RoomKey } from '#framework';
import type { Facing } from '#game/records';

/** Where the player arrives, and which way they look. */
export type Door = readonly [room: RoomKey, face: Facing, x: number, y: number];

/**
 * Where a scene's door leads, by the script that the room calls at its threshold. Doors that always stand open are in
 * the room's own record.
 */
export const doors = {
  'outlands secret': ['w_coffin', 'left', 480, 180],
  'outlands beddoor': ['w_morvena_tavrin', 'up', 218.5, 230],
  'outlands morvena_tavrin_exit': ['w_morvena_hallway', 'down', 170.5, 122],
  'outlands exit': ['s_start', 'up', 60, 130],
  'outlands backtracker': ['w_alley4', 'down', 230, 165],
  'brumewick bonehouse': ['s_bonehouse', 'up', 240, 230],
  'brumewick exit': ['f_start', 'up', 160, 490],
  'brumewick gribbdoor': ['s_gribbroom', 'up', 140, 230],
  'brumewick osbrexit': ['s_bonehouse', 'down', 52, 65],
  'brumewick osbrroom': ['s_osbrickroom', 'up', 220, 230],
  'brumewick beddoor': ['s_beddinng', 'up', 150, 230],
  'brumewick innkeep leave': ['s_innterior', 'down', 90, 80],
  'foundry wendidoor': ['f_wendimoop', 'up', 170, 230],
  'foundry nerethfight truetp': ['f_exit', 'right', 20, 100],
  'foundry exit': ['a_start', 'right', 20, 280],
  'halcyra p2return': ['a_prepuzzle', 'right', 20, 60],
  'halcyra sleeping2': ['a_sleeping2', 'up', 190, 230],
  'halcyra sleeping3': ['a_sleeping3', 'up', 150, 230],
  'citadel ca_elevator': ['c_archive_halcyra4', 'down', 60, 130],
  'citadel cf2_moopdoor': ['c_archive_foundryB4', 'up', 90, 230],
} as const satisfies Record<string, Door>;
