import type { Arrivals } from '#content/common/stage';
import { instance, world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Gribb's booth on the walkway. */
export const guards: Arrivals = {
  a_gribb() {
    const isAway =
      SAVE.data.n.plot > at.craftShowEnd ||
      SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.killed ||
      world.edgy_xxx ||
      world.dead_skeleton;
    if (isAway) instance('main', 'sentryskeleton')?.destroy();
  },
};
