import type { Arrivals } from '#content/common/stage';

/** The stage at the end of the core, and the way out behind it. */
export const finale: Arrivals = {};
