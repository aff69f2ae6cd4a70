import { launcher } from '#content/common';

/** What a hit by a guard takes. */
export const DAMAGE = 5;

export const launch = launcher(DAMAGE);
