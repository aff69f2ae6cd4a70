import { launcher } from '#content/common';

/** What a hit by somebody takes who is only met on the way. */
export const DAMAGE = 4;

export const launch = launcher(DAMAGE);
