import type { Arrivals } from '#content/common/stage';
import { awaitCollapse } from '../scenes/finale/collapse';
import { awaitPlank } from '../scenes/finale/plank';

/** From the plank to the way out. */
export const finale: Arrivals = { f_plank: awaitPlank, f_exit: awaitCollapse };
