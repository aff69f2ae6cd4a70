import type { Arrivals } from '#content/common/stage';

/** Tavrin beside a killer: his life in fourteen parts, and the way out hand in hand. */
export const companion: Arrivals = {};
