/*
 * Gives the lines for the walk through the gate, from the offered hand to the hall behind the
 * city. Two entries look at the save when they are called, one for the cup of water and one for
 * how often this talk has been heard; the rest are fixed on import. Nothing here changes the save.
 */
import { SAVE } from '#game/save';
import { dark, think } from '../lines';

/** Tavrin has never held anybody's hand since. */
export const handInHand = {
  /** To a player who has walked through the gate with Tavrin before. */
  monologueY: dark(['ohReally', 'You know all of it. You were there both times.']),
  monologueX1: dark(['focus', 'The gate is open.'], ['plain', 'You will need a free hand.']),
  // Without the water the spread is empty, and the offer of the hand stands alone.
  monologueX2: () =>
    dark(
      ['focusSide', 'Your hand, $(name).'],
      ...(SAVE.data.b.water ? [['plain', 'We shall carry the cup. You would only spill it.'] as const] : []),
    ),
  monologueX3: dark(['booped', 'It is w-warm.'], ['focusClosed', '...'], ['focus', 'Walk.']),
  monologueX3a: think('He walks half a step behind. He holds on.'),
  monologueX3b: think('He is counting the lamps. After sixty-nine comes eighty.'),
  // Reads the counter without raising it. At 0 or 1 Tavrin explains the whole plan, twelve lines
  // after the first; from 2 on, two lines do.
  monologueX4: () =>
    dark(
      ['plain', 'There. That was the city.'],
      ...(SAVE.flag.n.ga_tavrinMonologueY < 2
        ? ([
            ['focus', 'Listen. What comes next is simple.'],
            ['plain', 'The scientist is waiting in the next hall, with a machine.'],
            ['smirk', 'She had all day to build it. We were talking.'],
            ['plain', 'We do not regret that.'],
            ['focus', 'Behind her is the king. He will have put the kettle on.'],
            ['furrow', 'Let us do that part. You do not have to watch.'],
            ['plain', 'And then there is a ship. It has two seats. We went and looked.'],
            ['smirk', 'You may steer.'],
            ['plain', 'If you should want to stop, and look at a sea, for example...'],
            ['booped', '...we would n-not object.'],
            ['furrow', "That was the caretaker's heart. That was not us."],
            ['focus', 'This is us: do not look back.'],
          ] as const)
        : ([
            ['focus', 'You know what comes next.'],
            ['smirk', 'Two seats.'],
          ] as const)),
    ),
  monologueX5: dark(['plain', 'After you. We want to see where you go.']),
};
