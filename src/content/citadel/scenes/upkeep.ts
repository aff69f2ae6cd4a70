// What the rooms look after all the time.
import type { ByRoom } from '#framework';
import { streetsUpkeep } from './streets';

export const keepUp: ByRoom<() => unknown> = { ...streetsUpkeep };
