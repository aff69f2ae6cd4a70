// Shalloto, a giant onion, rises behind the lookout to say something important.
import { areFew } from '#content/common/story/population';
import { adultEvac } from '../../story';
import { dark, plain } from '../lines';

/**
 * The argument 'basic' is fixed once here, and what comes back is a function that takes the lines.
 * Every speech of the onion goes through it, so a change here reaches them all.
 */
const shalloto = plain('basic');

/**
 * These keys are spread into hotel and from there into a_halcyra, without a level of their own. A
 * key that prizes or services also used would silently replace the one here, since both are spread
 * later. The long prefix keeps them apart.
 */
export const lookout = {
  shalloto1: shalloto('BEHOLD! I am SHALLOTO! I have risen from the river!', 'I have something important to tell you!'),
  shalloto1a: shalloto("Oh! You can see my ARMS! Don't look! They're just for saying goodbye!"),
  // Asked when the speech comes up, since the number of people can drop during play. Either
  // condition alone is enough for the quiet version.
  shalloto2: () =>
    areFew() || adultEvac()
      ? shalloto("It's gotten so quiet up here.", "I thought maybe I'd come on the wrong day.")
      : shalloto('I rise every evening. They all sit inside and watch the show.', 'The show has music. I have layers.'),
  shalloto2a: () => shalloto('But YOU came! Right up to the rail! So YOU get to hear it!'),
  shalloto3: shalloto('Now, how did it begin? I knew it by heart down there. It had three parts.'),
  shalloto3a: () =>
    shalloto("The first part is: don't cry! It's just me!", 'That was also the second part! I like that part!'),
  shalloto4: shalloto('The third part is the important one.'),
  /** It doesn't get to the end. */
  shalloto4a: shalloto('Oh no, the river is going down! Quick! Whatever happens, you must never, NEVER forget'),
  /** When Tavrin has seen it, too. */
  shalloto4x: dark(['huh', '...'], ['plainClosed', 'Nobody is to hear of this.']),
};
