// Six memories, in broken copies of the places that they come from.
import type { Scenes } from '#content/common/stage';
import { ringzone } from './gates';
import { exitarchive } from './way-out';

export { halls, hideGate } from './gates';
export { archiveBattle } from './return';
export { listenToNight } from './surface';

export const archive: Scenes = { exitarchive, ringzone };
