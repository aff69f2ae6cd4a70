import { houses } from './houses';
import { works } from './works';
import { yards } from './yards';

/** What there is to say about the things of the Foundry. */
export const trivia = { ...works, ...yards, ...houses };
