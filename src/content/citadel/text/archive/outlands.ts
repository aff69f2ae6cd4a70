/*
 * Holds the texts of some gray corridors, nearly all of them built once on load. The frogs share a
 * helper that puts croaks first, then what the player sees, then the spoken hint with one last
 * croak behind it. Only the second talk with Patience depends on the switches.
 */
import { cw_state } from '../../story/archive';
import { tell, think, unclear } from '../lines';
import { patience } from './guests';

/** A frog that can't move. What it wants to say comes out between the croaks. */
const tadrook = (sight: string, ...words: string[]): string[] => [
  ...tell(`${unclear('GWARK')}. ${unclear('GWARK')}.`),
  ...think(sight),
  ...tell(...words, unclear('GWARK')),
];

/** Corridors that somebody has remembered without their colors. */
export const outlands = {
  cw_barrier: think('A security field, for your own good.', 'It wants three switches to be on.'),
  cw_dummy: think('A training dummy. Its name tag says "YOU."', 'It has been hugged out of shape.'),
  cw_f1: tadrook(
    "The Tadrook can't move. Its eyes follow you.",
    'There are three switches. I counted them twice.',
    'That makes six.',
  ),
  cw_f2: tadrook(
    "The Tadrook can't move. You wave for both of you.",
    "She's behind the field. She thinks she left it open for you.",
    "Don't tell her.",
  ),
  cw_patience: patience(
    'Supper is in ten minutes, she said. That was ninety years ago.',
    "I'd press the switches myself, but I don't like to rush her.",
    'Just follow my yarn. It goes to all of them. I had time.',
  ),
  // Goes through every value in cw_state instead of naming the switches. Any field added there
  // would therefore have to be truthy too before she says it is open, and a single falsy one keeps
  // her waiting.
  cw_patience2: () =>
    Object.values(cw_state).every(Boolean)
      ? patience("It's open! After you. ...Would you tell her I'm hungry?")
      : patience("That's her back. I know it very well.", 'There are still switches to press. No hurry. Really.'),
  cw_paintblaster: think('You try the paint blaster. It only has gray left.'),
  cw_scarf: think(
    'A ball of cyan yarn, and the end of a very long scarf.',
    'There is a tag on it: FOR MORVENA, WHEN SHE HAS A MINUTE.',
  ),
  cw_terminal: [
    ...think('You turn the terminal on.', 'ONE RECORDING, FOR THE KING. NOT PLAYED YET.'),
    ...patience(
      "Hello, King Orvald. It's me, the first one. I hope this isn't a bad time.",
      "You asked if I'd like to stay for a while. I said I would.",
      'How long did you have in mind?',
      "There's no hurry. I was just wondering.",
    ),
  ],
};
