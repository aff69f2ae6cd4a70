import { launcher } from '#content/common';

/** The guards' bullets; four of them are too many for a child. */
export const launch = launcher(5);
