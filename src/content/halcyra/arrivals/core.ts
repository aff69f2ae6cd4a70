import type { Arrivals } from '#content/common/stage';
import { enterFirstHall, enterSecondHall } from '../scenes/core/ambush';
import { enterBridge, enterCheckpoint } from '../scenes/core/bridge';
import { sideRooms } from '../scenes/core/guidance';
import { enterHall } from '../scenes/core/hall';

/** The power core, up to the stage. */
export const core: Arrivals = {
  a_core_entry1: enterFirstHall,
  a_core_entry2: enterSecondHall,
  a_core_main: enterHall,
  ...sideRooms,
  a_core_bridge: enterBridge,
  a_core_checkpoint: enterCheckpoint,
};
