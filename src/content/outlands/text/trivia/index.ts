import { corridors } from './corridors';
import { house } from './house';

/** What there is to see in the Outlands. */
export const trivia = { ...corridors, ...house };
