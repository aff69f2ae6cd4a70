import type { Arrivals } from '#content/common/stage';
import { meetKing } from '../scenes/walk';

/** Orvald goes ahead through the city, and tells. */
export const walk: Arrivals = { c_elevator1: meetKing };
