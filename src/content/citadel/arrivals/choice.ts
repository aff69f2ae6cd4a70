import type { Arrivals } from '#content/common/stage';

/** The question at the last door. */
export const choice: Arrivals = {};
