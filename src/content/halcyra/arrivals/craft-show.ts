import { type Arrivals, instanceDestroy } from '#content/common/stage';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { awaitGuest } from '../scenes/craft-show/show';

/** What stands in Vexalon's kitchen depends on whether the show is still to come, and on who would watch it. */
export const craftShow: Arrivals = {
  a_vexalon1() {
    const { plot } = SAVE.data.n;
    if (!world.genocide || plot >= at.craftShow) instanceDestroy(['whatthefuck']);
    if (world.genocide || plot > at.craftShow) instanceDestroy(['ingredient']);
    // Without the pads nobody gets across but by flying.
    if (!world.genocide && plot < at.operaEnd)
      for (const layer of ['below', 'above'] as const) instanceDestroy(['tempgate'], layer);
    return awaitGuest();
  },
};
