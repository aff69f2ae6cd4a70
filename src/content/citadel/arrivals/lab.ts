import type { Arrivals } from '#content/common/stage';

/** The laboratory behind the throne. */
export const lab: Arrivals = {};
