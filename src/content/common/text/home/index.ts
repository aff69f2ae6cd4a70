/*
 * Gathers the ghost, the computer, the doors and the double into one flat object, whose keys are
 * spread again among the words all areas share. A key used twice would therefore silently replace
 * the earlier one. Plain arrays are fixed when the module loads, while functions look at the save
 * or create a choice when they are called.
 */
import { choicer, pager } from '#framework';
import { SAVE } from '#game/save';
import { tell, think } from '../lines';
import { veyratrigger } from './double';
import { ghost } from './ghost';

/**
 * Wraps the choice in an array, so that it can stand wherever a list of lines is expected. The
 * words passed on carry no speaker cue.
 */
const question = (words: string) => [choicer.create(`* (${words})`, 'Yes', 'No')];

/** Vop, the robot from Brumewick, gave its chip away so that somebody would keep it. */
const computer = {
  // The mark is read at each call, so the same computer can go from told to thought within one
  // game.
  computer1: () =>
    SAVE.data.b.ufokinwotm8
      ? think("It would take all evening. You don't sit down.")
      : tell('A computer, offline. It has a slot for a chip, and nobody in it.'),
  // Being a function, it creates a new choice each time the question is asked, not one at loading.
  computer2: () => question('Put the chip in?'),
  computer3: think('You carry it a little longer.'),
  computer4: tell(
    'Starting up.\n* Counting self.\n* One.',
    'Hello! This is Vop.\n* Number 98, if there is a list.',
    'My last entry says: Gave chip to a stranger. Stranger had a nice pocket.',
    'The log goes on from there. Dark. Dark. Lint. Dark.',
    'I am worth 45 HP, and you were hungry several times. That is in the log, too.',
    'I only asked you to keep me. I thought that was the most I could ask.',
    'I did not know I could be put down next to a window.',
    'Thank you. I am starting a new log. So far it says: Bird.',
  ),
  computer5: tell('Vop here. Thank you again.\n* Latest entry: Same bird!'),
};

/** The double and Sullimoop, who can be spoken to in the new home, and its two doors to the outside. */
export const home = {
  ...ghost,
  ...computer,
  view: () => question('The evening is out there. Are you ready to go outside?'),
  frontstop: pager.create<string[], []>(
    0,
    tell(
      'The front door.\n* So far it is mostly front.',
      'It has a frame, a sill, and a place for the knock.',
      'They just poured the step. One paw print so far.',
      'For now, people use the kitchen window. It has a mat.',
    ),
    tell('The step is still wet. Two paw prints.', 'Nobody has seen the dog.'),
    tell('Not finished. It is going to open from both sides.'),
  ),
  veyratrigger,
};
