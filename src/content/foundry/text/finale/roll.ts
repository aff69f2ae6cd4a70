/*
 * Holds what Nereth says about the dead, as a flat table from key to finished dialogue lines.
 * Nearly all entries are built once, when the module loads, and stay the same for the whole game;
 * three are functions that build their lines on each call, and of these only the second remark
 * looks at the state of the run. The table doesn't decide which remark fits: the caller picks the
 * key, and the letters in it tell the variants apart. The finale index spreads the table into one
 * object with its other texts, so a key used here must not turn up in a table spread after it,
 * which would replace it without an error.
 */
import { killCount } from '#content/common/story/run';
import { nereth } from '../lines';

/**
 * Nereth, the captain, goes through her list. One remark is about whom she misses most, and one about how many they
 * are.
 */
export const roll = {
  nerethfinal2b1: nereth(
    ['pensive', 'I had a verse about how kind you are.'],
    ['sus', 'I went down your road to check the rhyme.'],
  ),
  nerethfinal2b1a: nereth(['youKilledHimSide', "It's quieter than it was. I know every voice that's gone."]),
  nerethfinal2b1b: nereth(['youKilledHimSide', "It's a long road. It only gets quiet at the far end."]),
  nerethfinal2b2: () =>
    killCount() === 1
      ? nereth(['pensive', "I'm the captain. If someone is missing, I write it down."])
      : nereth(['pensive', "I'm the captain. If people are missing, I write them down."]),

  // All the dogs, and more.
  nerethfinal2b2a: nereth(
    ['youKilledHim', 'Every dog. Fexa. Tibbra.'],
    ['youKilledHimPensive', 'Then people who just lived here. The page was full.'],
  ),
  nerethfinal2b2b: nereth(
    ['youKilledHim', 'Every dog on my list.'],
    ['youKilledHimPensive', 'And Fexa, who counted to five. And Tibbra, with the kettle on.'],
  ),
  nerethfinal2b2d: nereth(
    ['youKilledHim', 'All the dogs of Brumewick.'],
    ['youKilledHimPensive', 'I keep walking past their bowls. I had five bowls made.'],
  ),
  // All dogs but one. Here and below, the couple counts as one dog.
  nerethfinal2b2u1: nereth(['youKilledHimPensive', 'The Greatdog carries a stick to every post. No one throws it.']),
  nerethfinal2b2u2: nereth(['youKilledHimPensive', 'Tarrak and Tarrelina came in alone. They set six plates.']),
  nerethfinal2b2u3: nereth(['youKilledHimPensive', 'The Lesserdog sits by the door. He thinks they are late.']),
  nerethfinal2b2u4: nereth(['youKilledHimPensive', 'Vesto asked me where the others are. He only sees what moves.']),
  // Two dogs.
  nerethfinal2b2v1: nereth([
    'youKilledHimPensive',
    'The couple, and the Greatdog. That was the loud end of the table.',
  ]),
  nerethfinal2b2v2: nereth(['youKilledHimPensive', 'The Greatdog, and the Lesserdog. I had one leash for both.']),
  nerethfinal2b2v3: nereth(['youKilledHimPensive', 'The Greatdog, and Vesto. One of them never saw you coming.']),
  nerethfinal2b2v4: nereth(['youKilledHimPensive', 'The couple, and the Lesserdog. He used to sleep on their feet.']),
  nerethfinal2b2v5: nereth(['youKilledHimPensive', 'The couple, and Vesto. He was going to be their best man again.']),
  nerethfinal2b2v6: nereth(['youKilledHimPensive', 'Vesto, and the Lesserdog. My first post, and my second.']),
  // Fexa and Tibbra, or one of those whom everybody knows.
  nerethfinal2b2c: nereth(
    ['youKilledHimPensive', 'Fexa. She had just learned to sit.'],
    ['youKilledHimPensive', 'Tibbra. Her tea was still warm when I came.'],
  ),
  nerethfinal2b2e: nereth(
    ['pensive', 'The dummy by the ladder. He wrote me a complaint a day.'],
    ['pensive', 'Today there was no complaint.'],
  ),
  nerethfinal2b2f: nereth(['youKilledHimPensive', 'Tibbra. There are cups on every thread, and no one to fill them.']),
  nerethfinal2b2g: nereth(['youKilledHimPensive', 'Fexa. She could count to five. I taught her four of them.']),
  nerethfinal2b2h: nereth(['youKilledHimPensive', 'The Greatdog. He would have given you the stick.']),
  nerethfinal2b2i: nereth(['youKilledHimPensive', 'Tarrak and Tarrelina. I was asked to sing at the wedding. I did.']),
  nerethfinal2b2j: nereth(['youKilledHimPensive', 'The Lesserdog. He was new. He was always new.']),
  nerethfinal2b2k: nereth(['youKilledHimPensive', 'Vesto. All you had to do was stand still.']),
  nerethfinal2b2l: nereth(
    ['pensive', 'The lady in the Outlands. She used to be our queen.'],
    ['youKilledHimPensive', 'She sent me a scarf every winter. Armor has no neck.'],
  ),
  // Residents without a name: all of an area, several there, or as many in each area.
  nerethfinal2b2m: nereth(['youKilledHimPensive', 'I walked through my own works today. No one saluted.']),
  nerethfinal2b2n: nereth(['youKilledHimPensive', 'Brumewick sends no reports anymore. It was a whole town.']),
  nerethfinal2b2o: nereth(['pensive', 'People here wave behind my back. Today I counted fewer hands.']),
  nerethfinal2b2p: nereth(['pensive', "There are lamps in Brumewick that no one lit. I didn't ask why."]),
  nerethfinal2b2q1: nereth(['pensive', 'One in the Outlands. One in the town. One down here.']),
  nerethfinal2b2q2: nereth(['sus', 'Two in each place. As if you were keeping time.']),
  nerethfinal2b2q3: nereth(['sus', 'Three in each place. Are you keeping time?']),
  nerethfinal2b2q4: nereth(['sus', 'Four in each place. Someone has been counting.']),
  nerethfinal2b2q5: nereth(['youKilledHimStare', 'Five, five, and five. That was never an accident.']),

  // Reads no state, so each call gives the same two lines in a new array. It is still a function,
  // unlike its neighbors with s and t, and whoever looks up a key in this table has to be ready
  // for both kinds. The two pairs belong together: the first plays the Outlands down, the second
  // takes that back with a harder face.
  nerethfinal2b2r: () =>
    nereth(['pensive', 'The Outlands are far away. Some say it hardly counts.'], ['youKilledHimStare', 'I count it.']),
  nerethfinal2b2s: nereth(['pensive', "That's one line on my page."], ['youKilledHimStare', "It isn't short to me."]),
  nerethfinal2b2t: nereth(['youKilledHimStare', "I won't read you the whole page. I read it all the way up here."]),
  // Closes the list whichever remarks came before it: it names no victim and gives no number, so
  // it fits after one death as well as after a full page. The order of the three pairs matters,
  // since the last one sends the player on and announces that she is coming down. A line added
  // after it would follow her farewell.
  nerethfinal2b3: () =>
    nereth(
      ['grrSide', 'So I have another verse now. It has no tune.'],
      ['grr', 'You still get a SHIELD. That is my rule, and it stands.'],
      ['imOntoYouPunk', "Walk on when you're ready. I'm coming down."],
    ),
};
