import type { Arrivals } from '#content/common/stage';

export const brothers: Arrivals = {};
