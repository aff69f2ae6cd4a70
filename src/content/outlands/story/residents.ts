// Whether the people of the Outlands are still to be met.

import { areFew } from '#content/common';
import { haveAllGone, isKillingRoute } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at } from '#game/story';

/** Whether the Outlands lie behind a player who has killed their way out. */
export const hasKillerMovedOn = (): boolean => isKillingRoute() && SAVE.data.n.plot >= at.outlandsEnd;

/** Whether they have left for good: with everybody else, or because of how the child has gone. */
export function haveLeft(): boolean {
  return haveAllGone() || SAVE.data.b.w_state_lateleave || hasKillerMovedOn();
}

/** Whether the steak seller has left the bar: the story has gone on, or his customers have gone. */
export function isMarketOver(): boolean {
  const { b, n } = SAVE.data;
  return areFew() || n.plot > at.gribb || b.w_state_catnap || hasKillerMovedOn();
}

/** Whether a third of them have been scared away. Those who were brought to safety don't count. */
export function areScared(): boolean {
  const { bully_wastelands, evac_wastelands } = SAVE.data.n;
  return bully_wastelands - evac_wastelands > 16 / 3;
}
