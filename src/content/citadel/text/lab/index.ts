import { world } from '#framework';
import { gribb, tessop } from '../lines';

/** What she can't tell on the phone. */
const choice0 = () =>
  world.bad_lizard > 0
    ? tessop(
        ['theFactIs', 'Before you talk to the king, look at the wall.'],
        ['theFactIs', 'Six guests said yes to the king. This is what he meant.'],
        ['garboCenter', 'They sleep. They dream of home. They never wake up.'],
        ['theFactIs', 'The empty one is for you. Take it, and the field opens.'],
      )
    : tessop(
        ['neutralSweat', 'B-before you talk to the king, look at the wall. Please.'],
        ['worried', "The six guests. They've been asleep since they said yes."],
        ['thatSucks', "They're safe. They dream of home. They just never w-wake up."],
        ['theFactIs', 'The empty one is yours. If you say yes, the field opens.'],
        ['sideSad', 'I closed the last lid myself. I got full marks for it.'],
      );

export const lab = {
  story: {
    choice0,
    choice0x: tessop(
      ['theFactIs', "I've changed something in yours. You would go in awake."],
      ['worried', 'M-maybe somebody awake could bring the others out. Forty percent.'],
      ['neutralSweat', "So whatever you tell him: it's your answer. N-not mine. Not his."],
    ),
    /** The king is still standing out there, with his question. */
    choice0y: tessop(
      ['shocked', 'You said n-no? To him?'],
      ['smileSweat', "Nobody ever has. He'll be out there looking for the next line."],
      ['theFactIs', 'Take your time. He has the whole evening. So have they.'],
    ),
    /** Six lids stand open. */
    epilogue1: () =>
      gribb(['normal', 'they all got up this morning. one asked me what year it is.'], ['wink', 'i said tuesday.']),
  },
  trivia: {},
};
