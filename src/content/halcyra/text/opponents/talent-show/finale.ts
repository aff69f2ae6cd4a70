// The last round, which Tessop ends. It's the first time that she has said no on television.
import { isCaptainMissed } from '../../../story';
import { host, tessop, tessopLive } from './lines';

/**
 * Carries the last round from the lightning to the goodbye. The plain speakers are used before and
 * after the ten seconds of waiting, and tessopLive during them, in turn9c to turn9e. The three
 * entries that begin with turn9end7 are different endings to one scene, not a sequence.
 */
export const finale = {
  // No condition here, but it still has to be called. It gives two pages, and the second sets up
  // Tessop's discovery in turn9b.
  turn9a: () => host("Catch the lightning! It's only a prop!", 'Why do I taste YELLOW?'),
  // Only Tessop's tone depends on isCaptainMissed().
  turn9b: () => (isCaptainMissed() ? tessop('You told me it was off.') : tessop("N-no! That's my POWER LINE!")),
  turn9bx: tessop('Turn it off. Now.'),
  turn9c: tessopLive('I can cut it off! I need ten seconds!'),
  turn9d: tessopLive('Th-that was the fridge! Hold on!'),
  turn9e: () => tessopLive('This one! P-please be this one!'),
  turn9end1: host('...Who turned off my finale?'),
  turn9end2: () => tessop('{#e/tessop/7}I d-did.', '{#e/tessop/15}No one gets hurt in my lab. Not for nine viewers.'),
  // The host reacts to the same answer in both versions; only the mention of the viewers drops out
  // when isCaptainMissed() holds.
  turn9end3: () => (isCaptainMissed() ? host('...Off. Of course. Off.') : host('FOURTEEN. We had fourteen.')),
  turn9end4: host("She's never said no before. And I have it on TAPE!"),
  turn9end5: () => host('The card says: "Leave. By rocket."'),
  turn9end6: host('Good night! Buy the rocket!'),
  turn9end7a: tessop("He's gone. Are y-you all right? Ninety percent?", "Or EIGHTY? Please don't say eighty!"),
  turn9end7b: tessop("You didn't miss ONE! I c-couldn't look, but I counted!"),
  turn9end7c: tessop("He's gone. Good."),
};
