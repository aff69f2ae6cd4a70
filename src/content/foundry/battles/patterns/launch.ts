import { launcher } from '#content/common';

/** What the bullets of those take who live here. */
export const DAMAGE = 4;

export const launch = launcher(DAMAGE);
