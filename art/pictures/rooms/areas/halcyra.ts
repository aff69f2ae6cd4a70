import type { Dressing, Quarter } from '../painter';
import { labRooms } from './halcyra-lab';
import { skyRooms } from './halcyra-sky';
import { core, hotel, walkway } from './halcyra-styles';

const named = (keys: string, dressing: Dressing) =>
  Object.fromEntries(keys.split(' ').map(key => [`a_${key}`, dressing]));

export const halcyra: Quarter = {
  style: walkway,
  dressings: {
    ...labRooms,
    ...skyRooms,
    ...named(
      'aftershow auditorium dining elevator4 elevator5 hub1 hub2 hub3 hub4 hub5 plaza sleeping1 sleeping2 sleeping3 citadelevator',
      { style: hotel },
    ),
    ...named(
      'core_battle core_bridge core_checkpoint core_entry1 core_entry2 core_exit1 core_exit2 core_left1 core_left2 core_left3 core_main core_right1 core_right2 core_right3 core_suspense',
      { style: core },
    ),
  },
  doors: ['p1teleport', 'p2teleport'],
};
