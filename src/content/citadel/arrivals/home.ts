import type { Arrivals } from '#content/common/stage';

/** The king's home, in which four chairs stand. */
export const home: Arrivals = {};
