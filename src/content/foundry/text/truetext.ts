import { tell } from './lines';

/** What is said last, by the voice that walks along, to those who have hurt nobody. */
export const truetext = {
  /** The guard dog goes back to her post. */
  fexa1: tell('She walks away backwards, so that she can guard you a little longer.'),
};
