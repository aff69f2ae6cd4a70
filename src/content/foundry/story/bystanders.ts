import { roomKills, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';

const areFew = () => world.population < 6;

/** Both wait for the ice cream, until something is the matter with the place. */
const waitsNoLonger = () =>
  SAVE.data.b.svr || SAVE.data.n.plot >= at.captain || world.genocide || areFew() || roomKills().f_stand > 0;

/** Whoever has moved out of a killer's way, or on with everybody else. */
export const hasFled = () => SAVE.data.b.svr || world.runaway || world.genocide || (areFew() && !world.bullied);

/** Those who stand about in the Foundry, and when they have had enough of it. */
const leaving = {
  f_longsy: waitsNoLonger,
  f_shortsy: waitsNoLonger,
  f_voidreaver: () => hasFled() || roomKills().f_telescope > 1,
  f_echodude: hasFled,
};

export type Bystander = keyof typeof leaving;

export const hasLeft = (who: Bystander): boolean => leaving[who]();
