// What a killer hears from Vexalon in the empty kitchen.
import { dark, resident, vexalon } from '../lines';
import { ring } from './lines';

/**
 * Every entry is built by calling its helper once, when the module loads, instead of being wrapped
 * in a function like host in './lines', so the choice of words here can't follow the save. Where
 * the phone rings first, ring stands alone in front and Vexalon's lines are spread after it, which
 * keeps the list flat and the bell ahead of his voice.
 */
export const phoneCall = {
  robocaller3: [ring, ...vexalon('Hello. This is the kitchen. We would have baked something.')],
  robocaller4: vexalon(
    'This is the music for it. I thought you should hear it once.',
    'I barred the way back, out of habit. No one is behind you.',
  ),
  robocaller4x: dark(['plain', 'He plays a song for us, and calls it a threat.']),

  cookerX1: resident('Good evening. You have reached the audience.'),
  cookerX2: dark(['huh', 'That is a telephone.']),
  cookerX3: resident('Everyone else has hung up.'),
  cookerX4: resident("I would have, too. I'm screwed on."),
  cookerX5a: dark(['plainClosed', '...']),
  cookerX5b: dark(['furrow', 'Nobody asked it to stay, $(name). It stayed.']),
  cookerX6: resident('Shall I clap now, or after?'),
  cookerX7: dark(['plainClosed', 'Neither.']),
  cookerX8: dark(['plain', 'Leave it there. Let somebody have seen us go by.']),
  cookerX9: [
    ring,
    ...vexalon(
      'You left the phone alone. I was watching.',
      "I wanted to ask why. But then I'd have to hear the answer.",
    ),
  ],

  whatthefuck: resident('You have one message.', '"Run." It\'s not for you.'),
};
