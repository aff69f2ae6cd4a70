import type { Arrivals } from '#content/common/stage';
import { awaitCollapse } from '../scenes/finale/collapse';

/** The end of the road through the works. */
export const finale: Arrivals = { f_exit: awaitCollapse };
