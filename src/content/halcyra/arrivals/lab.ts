import type { Arrivals } from '#content/common/stage';

/** The laboratory. */
export const lab: Arrivals = {};
