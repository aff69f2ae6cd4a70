import { corridors } from './corridors';
import { house } from './house';
import { landmarks } from './landmarks';

/** What there is to see in the Outlands. */
export const trivia = { ...corridors, ...house, ...landmarks };
