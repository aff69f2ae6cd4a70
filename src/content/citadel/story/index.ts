// What the Citadel's texts, fights and scenes ask about the run.
import {
  hasGoneOnKilling,
  haveAllFled,
  haveAllGone,
  isKilled,
  isKillingRoute,
  killCount,
} from '#content/common/story/run';
import { calcLV } from '#framework';
import { SAVE } from '#game/save';
import { evening } from '#game/story';

export { ca_state, cf1_state, cf2_state, cw_state } from './archive';

/** Whether everybody will be there at the end: nobody has been killed, and both evenings with friends have been spent. */
export function hyper_pacifist(): boolean {
  return !hasKilled() && SAVE.data.n.plot_date >= evening.captainEnd;
}

/** Whether anybody has been killed on the way: the first one already leaves experience behind. */
export const hasKilled = (): boolean => SAVE.data.n.exp > 0;

/** Whether people stay in the street when the player comes by. */
export const arePeopleOut = (): boolean => !(hasKilled() || isKillingRoute() || hasGoneOnKilling() || haveAllGone());

/** Whether Tessop has carried the six away, before a player who has done so much can come near them. */
export const areSleepersGone = (): boolean => isKillingRoute() || hasGoneOnKilling() || killCount() > 29;

/** Whether all six have woken from their memories in the archive. */
export const haveAllWoken = (): boolean => SAVE.data.n.state_citadel_archive >= 6;

/** A player who has killed so many isn't asked anymore: neither what was done, nor whether they would like to stay. */
export const isPastAsking = (): boolean => calcLV() > 14;

/** Whether Morvena won't come back to her chair. */
export const isAlone = (): boolean => isKilled('wastelands_morvena') || haveAllFled();
