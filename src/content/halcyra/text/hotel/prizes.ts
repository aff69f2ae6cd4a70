// A table in the plaza with what has been won on television, and a telephone who hands it out.
import { isKillingRoute, isOver, isRescue } from '#content/common/story/run';
import { pager } from '#framework';
import { isPrizeWaiting } from '../../story/wares';
import { resident, tell, think } from '../lines';

/**
 * A list of lines, not a single string, so qox1 spreads it before the telephone's words. qox8 uses
 * the list as it is, with nobody congratulating.
 */
const radio = think('You got the VXO Radio.');
const fireworks = think('You got the VXO Fireworks.');

/**
 * The rescue is asked about first, then the killing route, and everything else gets the long story
 * of the big days. Each case returns a list, so moonpie1 can spread it behind the line about
 * getting the pie.
 */
function tellOfPie(): string[] {
  if (isRescue()) return think('It is still good.');
  if (isKillingRoute())
    return tell(
      'Somebody was saving it for a big day.',
      'They left in a hurry.',
      'They took the children, and nothing else.',
      'They left this.',
      'So this is the day.',
    );
  return tell(
    'It came on a drone once, from far away.',
    'Somebody saved it for a big day. They put it on the table at each one.',
    'The first king. The second lift. A birthday.',
    'Then they took it home again. No day was ever big enough.',
    'Today they left it here.',
  );
}

export const prizes = {
  qox1: [...radio, ...resident('Congratulations! It gets one channel.', "It's Vexalon's.")],
  qox2: [
    ...fireworks,
    ...resident('Congratulations! Please light them far away from people.', 'And from me. I have a cord.'),
  ],
  qox3: think('Your bag is full. The prize stays on the table.'),
  qox4: pager.create(0, resident('Your prizes are on the table. They have been asking for you.')),
  qox5: pager.create(
    0,
    () =>
      isOver()
        ? resident(
            'Hello? Who is this?',
            'No one has called all day. They come and SAY it.',
            "It's much nicer. I wish I had known.",
          )
        : resident(
            'Ring, ring! Who is calling, please?',
            'It\'s me. I\'m always the one who is calling. Then I say "hold the line."',
            "One day someone's going to answer ME.",
          ),
    () => (isOver() ? resident('Hello. ...I just like saying it.') : resident('Please hold the line. This one.')),
  ),
  // A function, because isPrizeWaiting() has to be answered at the moment of the call: the last
  // line either sends the player to the table or says goodbye. The 999G is plain text, written
  // twice, and no gold changes hands here. Whatever pays it out has to use the same number.
  qox6: () => [
    ...resident(
      'You have won a Purrla doll! We have none left!',
      'There was a line. I was in it.',
      "Here's 999G instead. That's what people pay for a photo of the box.",
    ),
    ...think('You got 999G.'),
    ...(isPrizeWaiting()
      ? resident('The rest of your prizes are on the table.')
      : resident('Please tell everyone that it was a doll.')),
  ],
  // The prize without anyone to hand it out. The rescue gets a single thought about the card, and
  // otherwise the narration adds the telephone, whose receiver is off the hook.
  qox7: () =>
    isRescue()
      ? think('A card with a drawing of a doll. It says SORRY.')
      : tell('A card. "SORRY, NO DOLL. I\'LL BE BACK WITH YOUR GOLD."', 'The receiver is off the hook.'),
  qox8: radio,
  qox9: fireworks,
  // Wrapped in a function so that tellOfPie() judges the story when the pie is taken. Called
  // directly in the table, it would be judged once, at loading.
  moonpie1: () => [...think('You got the Moon Pie.'), ...tellOfPie()],
  moonpie2: think('Your bag is full. The Moon Pie waits for a better day.'),
};
