import { trivia } from './trivia';

/** The words of Brumewick. They are read at each use, since a change of language rewrites them in place. */
export const brumewickText = {
  a_brumewick: { trivia },
};
