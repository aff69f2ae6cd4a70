import type { Arrivals } from '#content/common/stage';
import { enterStage, walkOut } from '../scenes/finale';

/** The stage at the end of the core, and the way out behind it. */
export const finale: Arrivals = {
  a_core_battle: enterStage,
  a_core_exit1: walkOut,
};
