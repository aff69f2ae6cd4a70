/*
 * Holds the lines for things to look at in the hotel, keyed by object name and handed to sights as
 * one table. Most entries are records with a wording per situation, and a situation that has no
 * wording is simply left out of the record. The wishflower is a function instead, because in
 * ordinary play it draws on a pager with many pages, which a record of fixed lines has no place
 * for. It tests the state of the run itself, and falls through to the pager when nothing special
 * applies.
 */
import { isAreaEmpty, isOver, isRescue, isTavrinAlong } from '#content/common/story/run';
import { beside } from '#content/common/text/sights';
import { pager } from '#framework';
import { sights, tell, think } from '../lines';

/** What guests have wished for, all at the same flowers. */
const wishes = pager.create(
  2,
  tell('A wishflower. Somebody wished for a room with a view of the pool.', 'There is no pool.'),
  tell('A wishflower. Somebody told it a secret. It leans away from you.'),
  tell('A wishflower. "A bigger part," it whispers. It has heard that a lot.'),
  tell('A wishflower. There is a coin in the pot, and change.'),
  tell('A wishflower. One wish per guest, please. It looks tired.'),
  tell('A wishflower. "Let them clap," it whispers. Then: "Let them stop."'),
  tell('A wishflower. You wish for something. It nods, as far as it can.'),
  tell('A wishflower. Its last guest wished for rain. The pot is very wet.'),
);

/**
 * The tests run from the most particular situation to the least, and the first that holds decides.
 * If a rescue is under way and the area is empty as well, the player reads the line about having
 * no wishes left, not the whisper. Moving a test up or down changes which line wins wherever two
 * situations overlap.
 */
const wishflower = (): string[] => {
  // This one uses think where the lines further down use tell.
  if (isRescue()) return think('A wishflower. You have no wishes left for it to keep.');
  // As a function, this entry has to call beside itself and pass its own key. The key repeats the
  // name under which the flower stands in the table below, so renaming one means renaming the
  // other.
  if (isTavrinAlong()) return beside('a_wishflower', ['plain', 'It wants to know what we want. It does not.']);
  // An empty area is tested before a finished run, so the surprised flower of the next line is
  // seen only where the area is not empty.
  if (isAreaEmpty()) return tell('A wishflower. "Let it be over soon," it whispers.');
  if (isOver()) return tell('A wishflower. It has stopped whispering. It looks surprised.');
  // The pager is called only here. A look that ends in one of the returns above uses up no wish,
  // and the pages go on from where they were once the special situation has passed. There is one
  // pager for the whole module, so every flower that shares this entry also shares its progress.
  return wishes();
};

/** What there is to look at in the hotel. */
export const hotel = sights({
  a_wishflower: wishflower,
  a_bbox: {
    rescued: 'A pod, empty. The lid has been taken off.',
    moving: ['A sleeping pod, from the king.', 'You lift the lid. The umbrellas look rested.'],
    usual: ['A pod with an open lid.', 'You look in. Umbrellas look back.'],
  },
  chesstable: {
    rescued: 'A game of chess. It is your move. You let it wait.',
    beside: ['plain', 'White wins in four. White is not coming back.'],
    empty: 'A game of chess. White left in the middle of a move.',
    moving: ['The chess game comes along as it stands.', 'Nobody wants to say who was winning.'],
    usual: ['The pawns on the chessboard stand in a circle.', 'They seem to be holding a meeting.'],
    again: 'One more pawn has joined them. It came from the other side.',
  },
  pottedtable: {
    rescued: 'A table with a plant. You turn it, so the other side gets some light.',
    beside: ['plain', 'A plant, at a table. They have no standards.'],
    empty: 'A table for three. Only the plant has stayed.',
    moving: ['A table with a plant.', 'Its card has been changed from NOW to LATER.'],
    usual: ['The plant at this table has ordered.', "It's still waiting."],
    again: 'Somebody brought the plant some water. It asked for a window.',
  },
  potchair: {
    rescued: 'A chair. You sit on it for a moment.',
    beside: ['plain', 'We are not sitting down.'],
    empty: 'The chair is still warm. There is half a crossword on it.',
    usual: ['You sit down on the chair. Now you have to talk to the plant.', 'It asks how you have been.'],
    again: 'You say something nice to the plant.',
  },
  roomtable: {
    rescued: 'A desk, with a pen in its place.',
    beside: ['plain', 'Writing paper. To whom would we write?'],
    empty: 'A desk. DEAR MOM, IT IS VERY QUIET HERE TODAY.',
    usual: ['The hotel paper already says GREETINGS FROM HALCYRA.', 'All you have to do is sign.'],
    again: 'Six sheets have been signed already. All by the same guest.',
  },
  flowertable: {
    rescued: 'The lumivet on the small table was your night light.',
    beside: ['plain', 'Turn it around. It is looking at the bed.'],
    empty: 'A lumivet. It still watches over the bed.',
    usual: ['The night light in this room is a lumivet.', 'It has a very small curtain.'],
    again: 'You draw the curtain. The flower says thank you, in its way.',
  },
  cardboard1: {
    rescued: 'A window, drawn on a box. You look out.',
    usual: ['A box with a window drawn on it.', 'You look out. There is even a bird.'],
    again: 'The bird has a name tag: JOHN.',
  },
  cardboard2: {
    rescued: 'A door, drawn on a box. You knock.',
    usual: ['A box with a door drawn on it.', 'It is locked. The key is drawn on another box.'],
    again: 'You try the handle. Your glove gets a little blue.',
  },
  cardboard3: {
    rescued: 'A button, drawn on a box. You press it. Ding.',
    usual: ['A box with a red button drawn on it.', 'ROOM SERVICE.'],
    again: 'You press it. You wait, for as long as is polite.',
  },
});
