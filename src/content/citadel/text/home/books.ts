/*
 * Builds the texts of a bookshelf with three books. Each book is a plain record, and each record
 * becomes a function that puts its parts in reading order when called. Those functions go to one
 * pager, in the order of the list. The rescue is checked inside them, so the choice follows the
 * state of the story at the moment of reading.
 */
import { isRescue } from '#content/common/story/run';
import { pager } from '#framework';
import { tell, think } from '../lines';

/**
 * Every field is required, so a new book can't lack its short rescue wording.
 */
interface Book {
  /** All that is said of it when everybody has gone ahead. */
  rescued: string;
  /**
   * Told first, before any book is in hand.
   */
  shelf: string;
  taken: string;
  /**
   * Passed on in one call with the pages, as the line before them.
   */
  title: string;
  /**
   * Each entry is a separate line, in reading order.
   */
  pages: string[];
  putBack: string;
}

/**
 * The order here is the order in which the pager receives them.
 */
const books: readonly Book[] = [
  {
    rescued: 'A brochure. The library has closed.',
    shelf: 'A bookshelf. The lowest row is the most worn.',
    taken: 'You take out a thin brochure.',
    title: 'It is from the library in Brumewick.',
    pages: [
      '"WELCOME! We have nine books, and a chair for each of them."',
      '"Book of the month: GUESTS, AND HOW TO KEEP THEM."',
      '"Chapter one. Warm the cup first."',
      '"Chapter two. Ask what they would like. Then listen."',
      '"The king checked it out. He has read chapter one many times."',
      '"It is ninety years overdue. Nobody likes to ask."',
    ],
    putBack: 'You put the brochure back.',
  },
  {
    rescued: 'A book about snails. You leave it to her.',
    shelf: 'A bookshelf. This row smells like butter.',
    taken: 'You take out a cookbook. It opens by itself.',
    title: 'SNAIL PIE FOR FOUR, in a round, tidy hand.',
    pages: [
      '"Step one. Call everybody to the table. Nobody will come. Good."',
      '"Step two. Wash the snails. If a child has given one a name, put that one back."',
      '"Step three. Butter. Now ask yourself if that was enough. It was not."',
      '"Step four. Bake it for a chapter and a half. If the book is good, set a clock."',
      '"Step five. Cut it into four. The largest piece is for whoever comes last."',
      '"You need less salt than Orvald thinks. M."',
    ],
    putBack: 'You put the cookbook back. Your thumb is shiny.',
  },
  {
    rescued: 'A list of names. You close it.',
    shelf: 'A bookshelf. The top row is for tall people.',
    taken: 'You take out a gray folder.',
    title: 'HARBOR NIGHT. A REPORT.',
    pages: [
      '"Somebody shouted. We could not find out who, or what."',
      '"Everybody ran for the same door."',
      '"Forty-one people died. They are listed by name, and not by kind."',
      '"Beside each name it says who was waiting for them at home."',
      '"A sister. A wife. Two boys. A dog."',
      '"One line was left empty. Somebody has filled it in later: I WAS."',
    ],
    putBack: 'You put the folder back. You wipe your hands.',
  },
];

/** Orvald's shelf in the living room. */
export const bookshelf = pager.create(
  1,
  ...books.map(({ pages, putBack, rescued, shelf, taken, title }) => () => {
    // In a rescue this one line replaces the whole visit, shelf and pages included.
    if (isRescue()) return think(rescued);
    // Telling and thinking alternate: the shelf, the taking out, the reading, the putting back.
    // For the cookbook, the third part is its title and six steps, seven lines in one call.
    return [...tell(shelf), ...think(taken), ...tell(title, ...pages), ...think(putBack)];
  }),
);
