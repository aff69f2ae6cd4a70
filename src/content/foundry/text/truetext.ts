import { tell } from './lines';

/** What is said last, by the voice that walks along, to those who have hurt nobody. */
export const truetext = {
  /** The guard dog goes back to her post. */
  fexa1: tell('She walks away backwards, so that she can guard you a little longer.'),
  /** The far city, seen for the first time. */
  view1: tell('The Citadel. There is a light in it that has never been out.'),
};
