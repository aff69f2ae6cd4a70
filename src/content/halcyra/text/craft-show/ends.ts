// How Vexalon's craft show ends: too late, in the first half of the way, in the second, at the last moment, and with time
// to spare.
import { isCaptainMissed, isTessopGlad } from '../../story';
import { call, type Said, tell, vexalon } from '../lines';
import { host } from './lines';

/**
 * Readonly, because these lists are only spread into call and never changed. They may differ in
 * length: in cooker19c the one for a missed captain has a single line, the others two.
 */
type Lines = readonly Said<'tessop'>[];

/** Tessop phones when it is over. She is glad, or misses others, or Nereth. */
const farewell =
  ({ glad, missed, sober }: Record<'glad' | 'missed' | 'sober', Lines>) =>
  () => {
    // This is asked first and settles the matter. If the captain is missed, even a glad Tessop
    // uses the missed lines, and her mood isn't looked at.
    if (isCaptainMissed()) return call(...missed);
    // The choice is made inside the returned function, at the moment of the call. The three lists
    // are fixed at load, but what she says follows the state after the show. The Record type makes
    // all three compulsory, so an ending that lacks one won't compile.
    return call(...(isTessopGlad() ? glad : sober));
  };

/**
 * The numbers group the endings by their texts. In 16 the player never left, and the show goes on
 * without a bang. In 17 the time ran out on the way: 17a is for the first half, 17b for the
 * second, and 17c fits both. In 18 the switch was reached, with time left in 18a or at the last
 * moment in 18b, and 18c closes either. The calls in 19 follow the same split: 19a after the
 * switch, 19b after the bang, 19c after standing still.
 */
export const ends = {
  cooker16a: vexalon("You're still HERE! The danger is over THERE!"),
  cooker16b: vexalon('...'),
  cooker16c: vexalon("The bomb isn't going off, either."),
  cooker16d: vexalon('Then we do NOTHING! COMMERCIALS!'),
  cooker16e: host(
    [
      'Welcome back! During the break, we carried our guest across.',
      "The bomb got tired of waiting. It's a cake now. A HARD one!",
    ],
    [
      'Welcome back! During the break, $(moniker1u) looked at the bomb.',
      'And the bomb looked AWAY! It asked for a smaller part!',
    ],
  ),
  cooker16f: tell('Far behind you the bomb ticks once more, out of habit.'),

  cooker17a: vexalon('TIME! Everyone DUCK! Except the ducks!'),
  cooker17b: vexalon('TIME! You came more than HALFWAY! The switch is at the END!'),
  cooker17c: host(
    [
      'It went off next door! That was the QUIZ SHOW!',
      'It was EMPTY! Everyone was watching US!',
      'The last answer was C. Good night!',
    ],
    [
      'It went off next door! That was the QUIZ SHOW! My RIVALS!',
      'It was EMPTY! They were all in here, afraid of YOU!',
      'I can never thank you. Not in public, I mean. Good night!',
    ],
  ),
  cooker17d: tell('The jetpack comes off. Most of it was glue.'),
  cooker17e: tell('For a while it rains question marks.'),

  cooker18a: vexalon("CLICK! It's OFF! And there's time LEFT! What do I do with TIME?"),
  cooker18b: vexalon('CLICK! At the very last moment! Can you do that every week?'),
  cooker18c: host(
    [
      'So it WAS just a cake! A HARD one!',
      'Twenty-two viewers! Half of them under the table!',
      'Good night, and eat NOTHING!',
    ],
    [
      'Builds the bomb! STOPS the bomb! Leaves NOTHING for anyone else!',
      'Twenty-two viewers! Ten of them want to be YOU!',
      'Good night, $(moniker1u)! Keep the spoon!',
    ],
  ),

  cooker19a: farewell({
    glad: [
      ['soAwesome', 'You DID it! I held my breath! N-ninety percent of the way!'],
      ['haveSomeCompassion', "I'm lying on the floor now. It's nice here."],
    ],
    sober: [
      ['neutralSweat', "It's off. You turned it off."],
      ['haveSomeCompassion', 'More of that. Please.'],
    ],
    missed: [
      ['theFactIs', "It's off. Good. Nereth slept through it."],
      ['sideSad', "I'll tell her it was you. If she asks."],
    ],
  }),
  cooker19b: farewell({
    glad: [
      ['shocked', 'Are y-you in one piece? Count yourself! Out loud!'],
      ['haveSomeCompassion', 'One. Good. One is the right number.'],
    ],
    sober: [
      ['neutralSweat', 'Are you hurt?'],
      ['side', 'No? Good. I have enough calls to make.'],
    ],
    missed: [
      ['cutscene3', 'Are you hurt? Say no.'],
      ['sideSad', "Good. I've run out of cold cloths."],
    ],
  }),
  cooker19c: farewell({
    glad: [
      ['WTF2', 'You just STOOD there!'],
      ['inquisitive', 'Was that c-courage? I say sixty percent. The rest was feet.'],
    ],
    sober: [
      ['neutralSweat', 'You just stood there. And no one got hurt.'],
      ['haveSomeCompassion', "That's all I wanted from today."],
    ],
    missed: [['garboCenter', "You stood there and waited. That's what you do."]],
  }),
};
