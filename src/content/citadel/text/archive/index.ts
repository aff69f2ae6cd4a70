/*
 * Gathers the texts of the archive's places into one object with three groups: overworld, story
 * and trivia. The place modules are spread in flat, so their keys share one namespace, and on a
 * clash the later spread would silently win. Entries come in several forms, ready lists as well as
 * functions, so a reader of this object has to tell them apart.
 */
import { ask, plain, tessop, think } from '../lines';
import { beams, colors } from './beams';
import { brumewick } from './brumewick';
import { justice } from './guests';
import { handouts } from './handouts';
import { lift } from './lift';
import { loop } from './loop';
import { outlands } from './outlands';
import { sleepers } from './sleepers';

/** The terminal at the way out has no voice. */
const screen = plain('event');
/**
 * Both terminals spread this one list into lists of their own, so neither changes it.
 */
const turnedOn = think('You turn the terminal on.');

/** Six memories, in broken copies of the places that they come from. */
export const archive = {
  overworld: {
    ...handouts,
    cf1_light: colors,
    ...loop.overworld,
    ...lift.overworld,
    ...brumewick.overworld,
    statusterminal1: [
      ...turnedOn,
      ...screen('ARCHIVE SIX. SOME OF IT IS STILL BEING REMEMBERED.', 'PLEASE LET GO FIRST.'),
    ],
    // Unlike statusterminal1 this has to be called, and it puts the lines and the question
    // together anew each time.
    statusterminal2: () => [
      ...turnedOn,
      ...ask(
        screen(
          'ARCHIVE SIX. ALL OF IT HAS BEEN REMEMBERED.',
          'NOTHING IS HELD. THANK YOU FOR YOUR HANDS.',
          'THE DOOR IS A LITTLE LATE. IT IS COMING.',
        ),
        'Exit Archive Six?',
      ),
    ],
  },
  story: {
    sleepers,
    clover1: justice('Stay a while, if you like. The grass is dry. Somebody thought of that.'),
    clover2: justice(
      "It's a dream. I've known for nine years.",
      'That train is always on time, and there is never anybody in it.',
      'The crickets start over after every song.',
    ),
    clover3: justice(
      'But somebody had gone to such trouble. They even got the smell right.',
      'It seemed rude to wake up.',
    ),
    // A function like its neighbor below, though it depends on no state: every call gives the same
    // lines.
    clover4: () =>
      justice(
        "But the other five are up by now. I keep the count, and one is missing. It's me.",
        "So. I'm standing up. Go on, I'm right behind you.",
      ),
    // The caller says whether there is a doll. With one, seven lines are spoken; without, the
    // empty list spreads to nothing and six remain. The const assertion keeps the extra line a
    // pair of face and text instead of a loose list of strings.
    smasher1: (hasDoll: boolean): string[] =>
      tessop(
        ['shocked', "You're b-back! You came out by yourself!"],
        ['smileSweat', 'The six have let go! No more dreams. Now they just sleep.'],
        ['theFactIs', "They'll get up tomorrow morning. Ninety percent."],
        ['theFactIs', 'But the field is still shut. I built something to hit it.'],
        ['neutralSweat', "It's called the Smasher. I was in a hurry."],
        ...(hasDoll ? ([['smileSweat', 'It needed a soft handle. I t-took your Purrla doll.']] as const) : []),
        ['yeahYouKnowWhatsUp', "Come to the field when you're ready."],
      ),
  },
  trivia: { ...outlands, ...brumewick.trivia, ...beams, ...loop.trivia, ...lift.trivia },
};
