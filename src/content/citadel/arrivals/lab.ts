import type { Arrivals } from '#content/common/stage';
import { enterLab } from '../scenes/lab';

/** The laboratory behind the throne. */
export const lab: Arrivals = { c_bastion: enterLab };
