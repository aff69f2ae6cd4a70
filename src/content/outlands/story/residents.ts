// Whether the people of the Outlands are still to be met.

import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** Whether the Outlands lie behind a player who has killed their way out. */
export const isDeserted = (): boolean => world.genocide && SAVE.data.n.plot >= at.outlandsEnd;

/** Whether they have left for good: with everybody else, or because of how the child has gone. */
export function haveLeft(): boolean {
  const { svr, w_state_lateleave } = SAVE.data.b;
  return svr || world.runaway || w_state_lateleave || isDeserted();
}

/** Whether a third of them have been scared away. Those who were brought to safety don't count. */
export function areScared(): boolean {
  const { bully_wastelands, evac_wastelands } = SAVE.data.n;
  return bully_wastelands - evac_wastelands > 16 / 3;
}
