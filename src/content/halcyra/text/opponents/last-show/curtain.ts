// How Vexalon's last show ends: with a full graph and a ringing phone, or with the grandest finale of all.

import { adultEvac, isOperaOff } from '../../../story';
import { byAudience, caller, host } from './lines';
import { isAlive } from './viewers';

/**
 * One shared voice for viewers without a speaker of their own.
 */
const somebody = caller('basic');

/**
 * All entries are functions except audienceRec2, which is a finished list. Where byAudience gets a
 * third answer, it is for a player who knows who is at home in Vexalon; audienceRec0 has none and
 * falls back to the usual one.
 */
export const curtain = {
  // The audience has seen enough.
  audienceRec0: byAudience(
    host('They STOOD UP! All of them!', 'I clapped my ARMS off!'),
    host("They're HOARSE! All of them!", 'I booed my ARMS off!'),
  ),
  audienceRec1: byAudience(
    caller('sullimoop')("Hello. It's Sullimoop.", 'I watched all of it. With the sound on.'),
    caller('sullimoop')("Hello. It's Sullimoop.", 'I watched it from behind the sofa.'),
    caller('sullimoop')("Hello. It's Sullimoop.", 'The big one is over. Supper is warm.'),
  ),
  audienceRec2: host('{#e/vexalon/25}...You WATCHED?'),
  audienceRec3a() {
    // Comes first, so adultEvac only matters once the opera is off.
    if (!isOperaOff()) return somebody('This is the burger place.', 'No one has ordered since act one.');
    // Only the first sentence changes with the place; the TV follows in both cases.
    return somebody(adultEvac() ? "We're on the boat." : "We're at the hotel.", 'We have a TV.');
  },
  audienceRec3b: () =>
    isAlive('osbrick')
      ? caller('osbrick')('I WATCHED IT STANDING!')
      : somebody('We put the kids to bed.', 'They got up again.'),
  // The viewer is looked up as bimm but speaks as bimming; the two names are not interchangeable.
  audienceRec3c: () =>
    isAlive('bimm')
      ? caller('bimming')('Is it over? Is the human all right?')
      : somebody('Is it over?', 'Can it start again?'),
  audienceRec4: byAudience(
    host('...They want me to come BACK.', 'Go on, human. The lift is yours.', "I'll wait here for my legs."),
    host('They hated every MINUTE!', 'Thank you, villain.', 'The lift is yours.'),
    host('I said: after the big one.', 'This was it.', 'I am going home for supper.', 'The lift is yours.'),
  ),

  // The blow that was too much.
  turnTalkX0a: byAudience(
    host('...That was a HIT.', 'It BROKE the graph!'),
    host('...Right through the box.', 'THAT is a villain!'),
    host('...Oh.'),
  ),
  turnTalkX0b: byAudience(
    host('It was quiet at home.', "It won't be quiet HERE."),
    host('No one go home yet!', 'Here comes the BEST part!'),
    host('Tell them...', 'Tell them not to save me any supper.'),
  ),
};
