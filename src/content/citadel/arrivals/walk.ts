import type { Arrivals } from '#content/common/stage';

/** The king goes ahead through the city, and tells. */
export const walk: Arrivals = {};
