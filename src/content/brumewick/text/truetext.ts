import { afterDate } from './house/date';
import { tell } from './lines';

/** What is said last, by the double, who walks along, to those who have hurt nobody. */
export const truetext = {
  // The guards: trusted by Tarrak and Tarrelina, after a throw of the spanner, and when all of them have fetched it.
  dogs1: tell("Two noses have discussed you. They agree: you're from around here."),
  fetch: () => tell('That spanner is wet. It has never had a day like this.'),
  dogs2: tell('Four dogs, one spanner. Nobody has guarded this road since noon.'),
  // The maze of fire: touched a flame, or came through without.
  gribb3: tell("It doesn't hurt for long. Osbrick had set the fire to SOUP."),
  gribb4: tell('Behind the trees is a bucket for every flame. Osbrick filled them this morning.'),
  // The crossword: walked around it, or read it.
  gribb5: tell('That paper was ironed. Gribb has never ironed anything else.'),
  gribb6: tell('That word with eight letters can only be APPROVED.'),
  // The machine has counted how dangerous the child is, or was not allowed to.
  gribb7: tell('Zero. Now Osbrick has no reason to catch you, and he knows it.'),
  gribb8: tell('Osbrick asked twice, and he took no for an answer.'),

  // Osbrick has asked about his spaghetti, and gone on.
  osbrick1: tell('Osbrick had two forks in his belt. One of them still had its price tag.'),

  // Osbrick has run off to the library.
  osbrdate: afterDate,

  // In the fog behind the town, with every few steps.
  osbrick3: tell('The fog ahead crackles. Osbrick turned it up until it was only static.'),
  osbrick4: tell('There are steps in there. Nine this way, nine that way.'),
  osbrick5: tell('Somebody in there is saying one word, over and over. It\'s "halt."'),
};
