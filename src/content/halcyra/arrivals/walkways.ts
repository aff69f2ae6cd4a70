import type { Arrivals } from '#content/common/stage';

/** The walkways in the sky. */
export const walkways: Arrivals = {};
