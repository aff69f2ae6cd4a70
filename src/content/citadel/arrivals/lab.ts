import type { Arrivals } from '#content/common/stage';
import { enterLab } from '../scenes/lab';

/** The laboratory behind the throne, with the six sleepers and Tessop. */
export const lab: Arrivals = { c_bastion: enterLab };
