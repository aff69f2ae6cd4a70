import { launcher } from '#content/common';

/** What the bullets of those take who live here: whoever stands still through a whole turn lives to learn from it. */
export const DAMAGE = 2;

export const launch = launcher(DAMAGE);
