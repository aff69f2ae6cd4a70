import { tell } from './lines';

/** What is said last, by the voice that walks along, to those who have hurt nobody. */
export const truetext = {
  // The maze of fire: touched a flame, or came through without.
  gribb3: tell("It doesn't hurt. The dial beside the fire is set to SOUP."),
  gribb4: tell("There's a bucket of water for every flame. He filled them this morning."),
  // The crossword: walked around it, or read it.
  gribb5: tell('That paper was ironed. Somebody made an effort.'),
  gribb6: tell('Eight letters. It can only be APPROVED.'),
};
