/*
 * Asks which page of a book to point at, and has a line for each choice. The second choice changes
 * with kindness(), so tome4 and tome5b both ask for it when they are read.
 */
import { kindness } from '#content/common';
import { ask, tell, think } from './lines';

/** The book is opened at an opponent: what they are to understand, and what the player points at. */
const answers = { bully: 'Bully', flirt: 'Flirt', befriend: 'Befriend', hug: 'Hug' };
const pages = {
  bully: 'You point at the page on running away.',
  flirt: 'You point at the page on compliments.',
  befriend: 'You point at the page on friends.',
  hug: 'You point at the page on hugs. It has pictures.',
};

const show = (words: string) => think(words)[0];

export const tome = {
  tome4: () =>
    ask(
      think('You open the book at the right page.'),
      'What is it about?',
      'Mercy',
      answers[kindness()],
      'The end',
      'Gold',
    ),
  tome5a: show('You point at the page on mercy.'),
  // If kindness() gives hug, the menu offers Hug and this shows the page on hugs.
  tome5b: () => show(pages[kindness()]),
  tome5c: show('You point at the last page.'),
  tome5d: show('You point at the page on gold.'),
  tome5e: tell('Somebody reads and understands.')[0],
  tome5f: "\n* It's held upside down.",
};
