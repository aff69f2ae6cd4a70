import { launcher } from '#content/common';

/** What the guards' bullets take: whoever stands still through a whole turn lives to learn from it. */
export const launch = launcher(3);
