import { kindness } from '#content/common';
import { ask, tell } from './lines';

/** The book is opened at an opponent: what they are to understand, and what the player points at. */
const answers = { bully: 'Bully', flirt: 'Flirt', befriend: 'Befriend', hug: 'Hug' };
const pages = {
  bully: 'You point at the page on running away.',
  flirt: 'You point at the page on compliments.',
  befriend: 'You point at the page on friends.',
  hug: 'You point at the page on hugs. It has pictures.',
};

const line = (words: string) => tell(words)[0];

export const tome = {
  tome4: () =>
    ask(
      tell('You open the book at the right page.'),
      'What is it about?',
      'Mercy',
      answers[kindness()],
      'The end',
      'Gold',
    ),
  tome5a: line('You point at the page on mercy.'),
  tome5b: () => line(pages[kindness()]),
  tome5c: line('You point at the last page.'),
  tome5d: line('You point at the page on gold.'),
  tome5e: line('Somebody reads and understands.'),
  tome5f: "\n* It's held upside down.",
};
