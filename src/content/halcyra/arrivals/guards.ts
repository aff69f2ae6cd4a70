/*
 * Empties the booth as the player comes in if the stand is shut or Nereth has been killed, and
 * otherwise leaves its figure alone.
 */
import type { Arrivals } from '#content/common/stage';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { isStandShut } from '../story/bystanders';

/** Gribb's booth on the walkway. */
export const guards: Arrivals = {
  a_gribb() {
    const isAway = isStandShut() || SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.killed;
    if (isAway) instance('main', 'sentryskeleton')?.destroy();
  },
};
