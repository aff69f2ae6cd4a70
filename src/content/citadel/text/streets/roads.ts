// What is seen and said under way.
import { player } from '#framework';
import { SAVE } from '#game/save';
import { orvald, sight, tell, tessop, think } from '../lines';
import { confession } from './confession';

/** Where the flower beds by Orvald's door end, and those by the gate begin. */
const BEDS = 280;

const beds = {
  upper: sight('garden_upper', {
    rescued: 'These are the ones he talks to. You say something, too.',
    empty: 'Lumivets. Nobody asked them how they slept.',
    moving: ['Each flower is getting a pot, and a ticket.', 'The king reads them the rules for the trip.'],
    usual: ['Lumivets.', 'The king waters them one by one and asks each how it slept.'],
  }),
  lower: sight('garden_lower', {
    rescued: 'The beds are dry. You water the third one first.',
    empty: 'Rows of lumivets. The third one is crooked.',
    moving: ['The flowers go into pots last.', 'The crooked bed is coming along, still crooked.'],
    usual: ['Rows of lumivets.', 'The third bed is crooked. Nobody has ever wanted it straight.'],
  }),
};

export const roads = {
  overworld: {
    /** Tessop doesn't want to be met. */
    approachescape: think("Footsteps, ahead of you. Now they're running."),
  },
  story: {
    /** Everybody has come, and the cake is heavy. At x1 Orvald treads on his robe. */
    epilogue3: orvald(
      ['hopeful', 'You are up. Good. There is cake.'],
      ['pensiveSmile', 'I am carrying it very carefully. Because of my {#x1}robe.'],
      ['whatHaveYouDone', 'The cake is fine. Sit down. I shall get one more plate.'],
      ['hopeful', 'The ship is behind the throne room. It leaves when you go on board.'],
      ['pensiveSmile', 'There is no hurry. Say goodbye to everybody first.'],
    ),
    /** A player who wakes up after all has still not said it. */
    oof: think('You must have fallen asleep. It is not morning.', 'You get up. There are doors to knock on.'),
    tessopApproach1: tessop(
      ['whyOhWhy', 'Stay there.'],
      ['thatSucks', 'I just came to make sure everyone got out.'],
      ['theFactIs', 'They did. You can stop.'],
    ),
    tessopApproach2: tessop(
      ['thatSucks', 'You kept coming.'],
      ['garbo', 'I used to have a number for how likely people are to turn back.'],
    ),
    tessopApproach3: tessop(
      ['garboCenter', "I've seen your face now. There is no number."],
      ['theFactIs', 'The king will ask you something. Let him finish.'],
    ),
  },
  trivia: { garden: () => (player.y < BEDS ? beds.upper() : beds.lower()) },
  truetext: {
    // A player who goes on has forgotten an evening with a friend.
    monologue1: () =>
      tell(
        'Wait.',
        SAVE.data.b.flirt_osbrick
          ? 'You forgot your date with Osbrick. He is wearing his good cape.'
          : 'You never spent an evening with Osbrick. He cooked for two again.',
        'The lift goes both ways.',
      ),
    monologue2: tell(
      'Wait.',
      "Osbrick is waiting at the captain's door. He won't go in alone.",
      'The lift goes both ways.',
    ),
    monologue3: tell('One more thing.', "Osbrick is waiting at the captain's door. He won't go in alone."),
    epilogue: confession,
  },
  /** The last road, for a player who has gained a lot on the way here. */
  youvedoneitnow: [
    think('The road has been swept.', 'You leave footprints.'),
    think('It is quiet.', 'You brought that with you.'),
    think('Somebody is humming, far ahead.', 'The humming stops when he hears your boots.'),
    think('Your hands are clean.', 'You wash them often.'),
    think('He has seen you by now.', 'He is staying where he is.'),
  ],
};
