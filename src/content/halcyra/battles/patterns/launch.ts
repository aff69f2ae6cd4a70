import { launcher } from '#content/common';

/** What a hit by somebody takes who has been told to guard something. */
export const DAMAGE = 5;

export const launch = launcher(DAMAGE);
