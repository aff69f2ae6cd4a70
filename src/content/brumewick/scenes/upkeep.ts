// What the rooms look after all the time.
import type { ByRoom } from '#framework';
import { watchDoghouse } from './guards/greatdog';

export const keepUp: ByRoom<() => void> = { s_greater: watchDoghouse };
