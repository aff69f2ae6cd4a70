import { deeds } from './deeds';
import { endings } from './endings';
import { lastStand } from './last-stand';
import { statuses } from './statuses';
import { talk } from './talk';

/** Nereth, the captain, who fights for a last verse. */
export const nereth = { ...deeds, ...talk, ...statuses, ...endings, ...lastStand };
