import type { Arrivals } from '#content/common/stage';
import { enterStage, walkOut } from '../scenes/finale';
import { clearNote } from './core';

/** The stage at the end of the core, and the way out behind it. */
export const finale: Arrivals = {
  a_core_battle: clearNote(enterStage),
  a_core_exit1: walkOut,
  a_core_exit2: clearNote(),
};
