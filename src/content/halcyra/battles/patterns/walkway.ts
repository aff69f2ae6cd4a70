import { launcher } from '#content/common';

/** What a hit by a resident takes. */
export const DAMAGE = 4;

export const launch = launcher(DAMAGE);
