// What the rooms set up when the player comes in.
import type { Arrivals } from '#content/common/stage';
import { alleys } from './alleys';
import { calls } from './calls';
import { homeRooms } from './home';
import { landing } from './landing';
import { rooms } from './rooms';

export { dressRoom } from './dressing';

export const arrivals: Arrivals = { ...rooms, ...calls, ...homeRooms, ...alleys, ...landing };
