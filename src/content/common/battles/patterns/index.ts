// How Zimble, Sullimoop, Quavra, Squelbin, Gyrolla and the mad dummy attack, whom more than one area meets.
import { gyrolla } from './gyrolla';
import { maddummy } from './mad-dummy';
import { quavra, singer } from './quavra';
import { squelbin } from './squelbin';
import { sullimoop } from './sullimoop';
import { zimble } from './zimble';

export { songAssets } from './quavra';
export type { RingOptions } from './zimble';

export const commonPatterns = { gyrolla, maddummy, quavra, singer, squelbin, sullimoop, zimble };
