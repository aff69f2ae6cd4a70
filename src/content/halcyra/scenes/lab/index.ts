// The laboratory: its machines, and the scientist who means well.
import type { Scenes } from '#content/common/stage';
import type { ByRoom } from '#framework';

/** What can be used and talked to there. */
export const lab: Scenes = {};

/** What its rooms look after. */
export const labUpkeep: ByRoom<() => unknown> = {};
