import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isKillingRoute, killCount } from './run';

/** Set while Nereth fights without her helmet, whatever she has heard. */
export const helmetoverride = { state: false };

/** Whether Nereth has heard of so many deaths that she comes in full armor. */
export function helmetnethAttack(): boolean {
  const { plot, state_halcyra_basekill } = SAVE.data.n;
  return !isKillingRoute() && (plot < at.tessop ? killCount() : state_halcyra_basekill) > 29;
}

export const helmetneth = (): boolean => !helmetoverride.state && helmetnethAttack();
