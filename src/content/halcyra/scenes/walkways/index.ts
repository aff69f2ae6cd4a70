// The walkways in the sky: barricades, jet pads, corridors without end, and who stands about there.
import type { Scenes } from '#content/common/stage';
import type { ByRoom } from '#framework';

/** What can be used and talked to there. */
export const walkways: Scenes = {};

/** What they look after. */
export const walkwaysUpkeep: ByRoom<() => unknown> = {};
