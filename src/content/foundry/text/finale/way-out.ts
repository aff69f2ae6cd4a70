/*
 * Supplies the lines for the end of the chase, from a captain out of breath to the choice of
 * helping her or leaving. Most are fixed when the module loads; the functions put off their work
 * until the player gets there.
 */
import { isRescue } from '#content/common/story/run';
import { ask, nereth, tell, think } from '../lines';

/** In the last room it is hot, and there is a water cooler. */
export const wayOut = {
  finalfish1: nereth(
    ['sweating', 'Stop... there.'],
    ['grr', "I'm not out of breath. That was a REST. It's in the music."],
  ),
  finalfish2: nereth(['sweating', 'The last verse goes... it goes...'], ['wtfbro', 'Why is it so hot in here?']),
  // The same from a Nereth who has lost too much to sing.
  finalfish1x: nereth(
    ['sweating', 'Stop... there.'],
    ['youKilledHimStare', "I'm not out of breath. I'm only standing here."],
  ),
  finalfish2x: nereth(
    ['sweating', 'I had something to say to you. It was...'],
    ['youKilledHimPensive', 'Why is it so hot in here?'],
  ),
  // Only the sentence before the question depends on the rescue, and it is checked at each touch.
  // The question stays the same, so both cases can share one handler.
  watercooler1: () =>
    ask(
      isRescue()
        ? think('The water cooler is still cold.')
        : tell('A water cooler. It gurgles when somebody runs past.'),
      'Take a cup of water?',
    ),
  watercooler2a: think('You fill the cup to the rim.'),
  watercooler2b: think('You leave the water where it is.'),
  // Takes no second cup and asks nothing, so no answer needs handling.
  watercooler3: () => think('You have a cup already. You hold it steady.'),
  fallenfish: tell("Her armor is as hot as a stove. You can't get near her."),
  fallenfish2: tell('The captain lies here. Her spear lies beside her, within reach.'),
  fallenfish3: tell('It hisses. Then the steam is gone, too.'),
  // Asks before the player leaves, while she is still breathing.
  finalpre: () => ask(tell('Behind you somebody is still trying to breathe.'), 'Leave her there?'),
};
