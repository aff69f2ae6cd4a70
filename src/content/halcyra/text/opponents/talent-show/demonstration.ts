// Before the first round Vexalon has to find out what the guest can do.
import { status } from '#content/common/text/opponents/company';
import { isCaptainMissed } from '../../../story';
import { host, hostLive, tessop, tessopLive } from './lines';

/**
 * Supplies the lines in which the guest's heart turns blue and the rules are explained. Each
 * argument to a speaker function becomes a page of its own, so turn1 has two pages. From turn1c to
 * turn1g the live speakers are used, which add an ending to each page so that it goes on by
 * itself. The keys share the prefix turn1 because this object is spread into a larger one, where
 * an equal key in a later part would replace it.
 */
export const demonstration = {
  turn1: host('No one hits anyone before the rules! That IS a rule!', 'Welcome to "YOU CAN DO SOMETHING"!'),
  turn1a1: host('And what can our guest do? Let me look INSIDE!'),
  turn1a2: host("A heart! On the OUTSIDE! We'll teach it to jump!"),
  // The answer to turn1a2. It is a function so that isCaptainMissed() is asked when Tessop speaks,
  // not when the module loads.
  turn1b1: () =>
    isCaptainMissed()
      ? tessop("It doesn't jump. Leave it alone.")
      : tessop("H-hearts don't jump! Vexalon, what are you plugging in?"),
  // Follows turn1b1 and puts the same question again. The two must agree: "Then be quick." makes
  // sense only after "Leave it alone."
  turn1b2: () =>
    isCaptainMissed() ? tessop('...Then be quick.') : tessop("Oh, that's MY machine! It's eighty percent safe!"),
  turn1c: hostLive('It turned BLUE! Blue hearts jump!'),
  // Both versions have to teach the same controls, since a player gets to read just one of them.
  // Both also use tessopLive: with plain tessop the page would lack the ending that moves it on
  // while the player's hands are busy.
  turn1d: () =>
    isCaptainMissed()
      ? tessopLive('Arrows aim. [Z] jumps.')
      : tessopLive('The arrow keys aim! Then [Z] takes you there!'),
  turn1e: hostLive('In each round YELLOW things cross the box!'),
  turn1f: hostLive('Jump ONTO them! Miss three in ONE round, and you FAIL!'),
  turn1g: hostLive("What isn't yellow HURTS! That's called drama!"),
  turn1status: status({ alone: 'Nine viewers. Vexalon greets them by name.' }),
};
