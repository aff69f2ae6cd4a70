/*
 * Brings an evening to its end: four notes on a piano finish a verse, and some last words are said
 * outside. `nrtdate34` is a list of four separate speeches, one for each note, unlike its
 * neighbours, which return a single run of lines. The save flag `nereth_respecc` picks the ending
 * of the verse and, later, the remark about the cup, so that both agree with how the fight went.
 */
import { SAVE } from '#game/save';
import { nereth, osbrick, tell } from '../lines';

/** Among the flames it is quiet enough to hear how a song ends. */
export const song = {
  nrtdate32: () =>
    nereth(
      ['pensive', "That was the whole evening. It's not even eight."],
      ['youKilledHimSmile', "I'm not sad. It's the smoke."],
      ['pensive', 'The piano is still standing. Play me four notes. Any four.'],
    ),
  nrtdate33: tell('Verse forty-one is a coffee stain. Above it there is room for four lines.'),
  nrtdate33x: 'Each arrow is a note. Play four.',
  /** One for each note. */
  nrtdate34: () =>
    SAVE.data.b.nereth_respecc
      ? [
          nereth(['pensive', 'The seventh guest came up the hill...']),
          nereth(['pensive', '...and there was one who stood there still...']),
          nereth(['sus', '...and both fell down, and both got up...']),
          nereth(['uwu', '...and someone went to fill a cup.']),
        ]
      : [
          nereth(['pensive', 'The seventh guest came up the hill...']),
          nereth(['pensive', '...and there was one who stood there still...']),
          nereth(['sus', '...and she fell over, as she ought to...']),
          nereth(['uwu', '...and someone had brought her water.']),
        ],
  // No flag is needed here, because the verse rhymes either way: "hill" and "still" are shared,
  // then come "got up" and "cup", or "ought to" and "water". Anyone who changes an ending has to
  // keep the rhyme, or this first line is wrong.
  nrtdate35: () =>
    nereth(
      ['wtfbro', 'That RHYMES.'],
      ['uwu', "Nine years. And it's a small verse. You could say it to a CHILD."],
      ['pensive', '...'],
      ['sus', 'There is no fight in it.'],
      ['grr', "I've trained for TWENTY YEARS, and there is no FIGHT in it!"],
      ['laughcrazy', "So let's have one for FUN! Now, while there's a roof!"],
    ),

  /** Outside, afterwards. */
  nrtdate40: [
    ...osbrick(['ayoo', 'I AM BACK! I RAN ALL THE WAY!'], ['nervousLaugh', 'HERE IS THE WATER. IT IS ONE CUP.']),
  ],
  // "It was enough for me" speaks of the water she was brought, so it belongs to the branch
  // without the flag, like the verse that ends on it.
  nrtdate41: () =>
    SAVE.data.b.nereth_respecc
      ? nereth(['uwu', "One cup. For a HOUSE. That's the best thing I've seen all day."])
      : nereth(['pensive', 'One cup.'], ['uwu', 'It was enough for me.']),
  nrtdate42: [
    ...nereth(['imOntoYouPunk', "I'm going to live at Osbrick's for a while."], ['whatevs', "He doesn't know it yet."]),
    ...osbrick(['AYAYA', 'APPROVED! I COOKED FOR TWO FOR NINE YEARS!']),
    ...nereth(['beingAwesomeForTenMinutesStraight', 'Go on, second voice! The king is tall. Look UP when you talk!']),
  ],
  nrtdate43: tell('She pulled the door shut behind her. There was no door.'),
};
