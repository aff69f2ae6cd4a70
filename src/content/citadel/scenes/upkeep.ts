// What the rooms look after all the time.
import type { ByRoom } from '#framework';
import { lookBehindRings } from './archive/sight';
import { streetsUpkeep } from './streets';

export const keepUp: ByRoom<() => unknown> = { ...lookBehindRings, ...streetsUpkeep };
