// The field at the end of the road, and the king before whoever comes there to fight.
import type { Scenes } from '#content/common/stage';

export { strikeKing } from './strike';
export { leaveAlone } from './walk-out';

export const barrier: Scenes = {};
