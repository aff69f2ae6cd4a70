// Who is still at home in the town.
import { haveAllGone } from '#content/common/story/run';
import { world } from '#framework';

/** Whether somebody keeps the inn. */
export const isInnKept = (): boolean => world.population > 0 && !haveAllGone();
