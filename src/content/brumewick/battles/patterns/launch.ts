import { launcher } from '#content/common';

/** What the guards' bullets take: whoever stands still through a whole turn lives to learn from it. */
export const DAMAGE = 3;

export const launch = launcher(DAMAGE);
