// Gyrolla, Squelbin and the mad dummy, whom more than one area puts in the player's way.
import { gyrolla } from './gyrolla';
import { maddummy } from './mad-dummy';
import { space } from './space';
import { squelbin } from './squelbin';

export const commonOpponents = { gyrolla, maddummy, space, squelbin };

export { maddummyFaceHeader } from './mad-dummy/speech';
