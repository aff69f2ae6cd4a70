import type { Arrivals } from '#content/common/stage';
import { instance, world } from '#framework';
import { enterFirstHall, enterSecondHall } from '../scenes/core/ambush';
import { enterBridge, enterCheckpoint } from '../scenes/core/bridge';
import { sideRooms } from '../scenes/core/guidance';
import { enterHall } from '../scenes/core/hall';

/** What was written on the last day of work is only found by a player who has emptied the place. */
export const clearNote =
  (enter: () => unknown = () => {}) =>
  () => {
    if (!world.genocide) instance('main', 'deathnote')?.destroy();
    return enter();
  };

/** The power core, up to the stage. */
export const core: Arrivals = {
  a_core_entry1: enterFirstHall,
  a_core_entry2: clearNote(enterSecondHall),
  a_core_main: enterHall,
  ...sideRooms,
  a_core_left3: clearNote(sideRooms.a_core_left3),
  a_core_right3: clearNote(sideRooms.a_core_right3),
  a_core_bridge: clearNote(enterBridge),
  a_core_checkpoint: enterCheckpoint,
};
