/*
 * Supplies the lines for examining the living room, with SAVE read anew on every call. The two
 * plants use the common pattern of thing. The chair, the bookshelf and the end table need more
 * than that pattern offers, namely the state of the family, a pager of books and the cup of water.
 * They test the same two flags by hand, and in the bleak home they return a single thought.
 */
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { books } from './books';
import { byFamily, remark, thing, thought } from './lines';

/**
 * Made once, outside x_bookshelf, so that all visits to the shelf draw on one pager. Made inside
 * the function, it would be a new pager at each press of the button.
 */
const nextBook = pager.create<string[], []>(1, ...books);

export const livingRoom = {
  x_chorvald: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    const lines: string[] = [];
    if (svr || ufokinwotm8) {
      // byFamily counts two things, the rescue and the reunion. If only one of them holds, the sum
      // is 1 and the chair has one dent; 2 gives two dents and 0 the old one. The wordings are
      // passed from whole to alone, although the list inside byFamily runs the other way.
      const dents = byFamily('Two dents. You fit between them.', 'One dent. It is still warm.', 'The dent is old.');
      lines.push(thought(dents));
    }
    // Skipped in the bleak home, where the dents are the whole answer. With neither flag set,
    // these two remarks are all there is.
    if (!ufokinwotm8) lines.push(remark('A reading chair.'), remark('A crown hangs on the back, out of the way.'));
    return lines;
  },
  x_bookshelf: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    if (ufokinwotm8) return [thought('You have read them.')];
    // Only the opening line depends on svr. The pager is called once per examination, and its page
    // is spread between pressing the button and putting the book back. The bleak home returns
    // earlier and so takes no page.
    return [
      svr ? thought('The shelf hums at you.') : remark('A bookshelf. It brings the books itself, if asked.'),
      thought('You press the next button.'),
      ...nextBook(),
      thought('The book goes back.'),
    ];
  },
  x_endtable: () => {
    const { svr, ufokinwotm8, water } = SAVE.data.b;
    if (ufokinwotm8) return [thought(water ? 'The cup is still full.' : 'A ring in the wood. No cup.')];
    // The list grows at both ends: unshift puts the player's thought before this remark, and push
    // puts the cup after it. With svr and water that makes three lines, with water alone two, and
    // with neither just this one.
    const lines = [remark('An end table, just wide enough for one cup.')];
    if (svr) lines.unshift(thought(water ? 'You refill the cup.' : 'You wipe it. It was clean.'));
    if (water) lines.push(remark('It holds yours. All that way, and not a drop spilled.', 33));
    return lines;
  },
  x_plant_left: thing({
    bleak: 'Dry.',
    rescue: 'You water this plant first.',
    remarks: [remark('This plant was here before the house.', 33)],
  }),
  x_plant_right: thing({
    bleak: 'Dry, too.',
    rescue: 'You water this plant second.',
    remarks: [remark('The second plant came in as company for the first.')],
  }),
};
