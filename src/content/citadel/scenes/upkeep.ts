// What the rooms look after all the time.
import type { ByRoom } from '#framework';

export const keepUp: ByRoom<() => unknown> = {};
