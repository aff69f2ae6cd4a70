import { launcher } from '#content/common';

/** What the bullets of the residents take. */
export const DAMAGE = 4;

export const launch = launcher(DAMAGE);
