import type { Arrivals } from '#content/common/stage';

/** The streets of the city, and the halls behind them. */
export const streets: Arrivals = {};
