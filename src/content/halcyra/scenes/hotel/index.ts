// The hotel: its guests, what it does for them, and Gribb, who asks the player to dinner.
import type { Scenes } from '#content/common/stage';
import { counters } from './counters';
import { dinner } from './dinner';
import { friends } from './friends';
import { rooms } from './rooms';

export const hotel = { ...counters, ...dinner, ...friends, ...rooms } satisfies Scenes;
