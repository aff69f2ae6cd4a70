import { launcher } from '#content/common';

/** What the guards' bullets take. */
export const DAMAGE = 5;

export const launch = launcher(DAMAGE);
