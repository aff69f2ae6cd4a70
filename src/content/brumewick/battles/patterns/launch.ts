import { launcher } from '#content/common';

/** What the guards' bullets take: whoever stands still through two turns lives to learn from them. */
export const DAMAGE = 2;

export const launch = launcher(DAMAGE);
