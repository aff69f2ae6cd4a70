/*
 * Supplies the words for a visit to Osbrick's house, from the street to his room, and for the
 * books and the computer. An entry is a ready list of lines where nothing can change it, and a
 * function where the words hang on the save or the state of the run, so that the choice is made
 * when it is called. The two tables are merged at the end and spread last into the house, so a key
 * repeated here would replace the one from another room. Nothing here writes to the save.
 */
import { isStreetEmpty } from '#content/common/story/population';
import { isBrumewickWarned, isOver, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import { roomready } from '../../story';
import { ask, osbrick, tell, think } from '../lines';

/** Why Osbrick doesn't go straight home. He still feels it if he has been beaten. */
function longWay(): string[] {
  const { bullied_osbrick, flirt_osbrick } = SAVE.data.b;
  // Being bullied is tested before flirting. With both flags set he creaks, and the line about a
  // topic isn't reached.
  if (bullied_osbrick) return osbrick(['nervousSweat', 'LET US TAKE THE LONG WAY. SLOWLY. I STILL CREAK.']);
  return flirt_osbrick
    ? osbrick(['nervousSweat', 'LET US TAKE THE LONG WAY. I MUST THINK OF A TOPIC.'])
    : osbrick(['nyeh', 'LET US TAKE THE LONG WAY! PEOPLE SHOULD SEE US.']);
}

/** Osbrick has a guest, from the street to the door of his room. */
const host = {
  // In the town, where Osbrick has waited.
  osbrdate0: () => osbrick(['nervousSweat', 'FRIEND! WAIT! I HAVE NOT INVITED YOU YET.']),
  // The walk home is added by a call, not stored, so the third line follows the flags as they are
  // when he speaks.
  osbrdate1: () => [
    ...osbrick(
      ['ayoo', 'FRIEND! I WAS JUST STANDING HERE. FOR TWO HOURS.'],
      ['nervousLaugh', 'COME AND VISIT ME! IT IS THE HOUSE RIGHT THERE.'],
    ),
    ...longWay(),
  ],
  osbrdate1x: () =>
    isBrumewickWarned()
      ? osbrick(['nervousSweat', 'I CANNOT ASK YOU IN TODAY. THE HOUSE IS SHY.'])
      : osbrick(['isThatSo', 'I KNOCKED ON EVERY DOOR TODAY.'], ['sad', 'IT IS A VERY QUIET STREET.']),
  // Only the first two lines depend on the street; the moment to tidy up follows either pair. The
  // "as const" keeps each pair a fixed tuple of face and words. Without it the pairs would widen
  // to plain string arrays, which no longer say which string is the face.
  osbrdate2: () =>
    osbrick(
      ...(isStreetEmpty()
        ? ([
            ['AYAYA', 'HERE WE ARE! A LAMP SAW US.'],
            ['nervousLaugh', 'THE OTHERS ARE ALL ON VACATION. SINCE TODAY.'],
          ] as const)
        : ([
            ['AYAYA', 'HERE WE ARE! EVERYBODY SAW US.'],
            ['nervousLaugh', 'ONE OF THEM WAS A LAMP. IT STILL COUNTS.'],
          ] as const)),
      ['nyeh', 'GIVE ME A MOMENT TO TIDY UP. THEN COME IN!'],
    ),

  // At home, where Osbrick runs after his guest, rested or not.
  osbrdate3: () =>
    SAVE.data.b.s_state_osbrsink
      ? osbrick(['isThatSo', 'THE SINK IS VACANT. I PUT A BLANKET IN IT. JUST IN CASE.'])
      : osbrick(['AYAYA', 'LOOK AT EVERYTHING!'], ['isThatSo', 'MY ROOM IS UP ON THE LEFT. I SAVED IT FOR LAST.']),
  osbrdate3a: osbrick(['nervousLaugh', 'KITCHEN. HALL. KITCHEN. WHAT A THOROUGH GUEST.']),
  osbrdate3b: osbrick(['thisIsSoSad', 'REGULATION 31. A GUEST... MAY... PICK A ROOM.']),
  osbrdate4: () =>
    ask(
      osbrick(
        ['ayoo', 'THIS IS MY ROOM! NO GUEST HAS EVER SEEN IT.'],
        ['nervousSweat', 'NO GUEST HAS EVER SEEN THE REST, EITHER.'],
      ),
      'Let him show you his room?',
    ),
  osbrdate4a: osbrick(['AYAYA', 'AFTER YOU! NO. AFTER ME. I MUST HIDE SOMETHING.']),
  osbrdate4b: osbrick(['nervousLaugh', 'TRUE. FIRST THE COUCH. THE COUCH IS FAMOUS.']),

  // After a look from the balcony.
  balcony0: () =>
    ask(osbrick(['isThatSo', 'YOU WERE ON THE BALCONY. THAT IS MY FAVORITE FOG.']), 'Did you like the view?'),
  balcony1: osbrick(
    ['AYAYA', 'YOU CAN SEE THE WHOLE ROAD FROM THERE!'],
    ['nervousLaugh', 'I CHECK IT EVERY MORNING. FOR GUESTS.'],
  ),
  balcony2: osbrick(['isThatSo', 'NO? I SEE. I SHALL SPEAK TO THE FOG.']),

  // Osbrick's guest has gone through a door that wasn't there, and comes back the same way.
  osbrroom1: osbrick(['disbeef', 'YOU WERE GONE! AND NOW YOU ARE NOT!']),
  osbrroom2: osbrick(['disbeef', 'AGAIN! WHERE DO YOU KEEP THAT DOOR?']),
  osbrroom3: osbrick(['nervousSweat', 'IS IT THE COUCH? YOU CAN TELL ME IF IT IS THE COUCH.']),
  osbrroom4: osbrick(['whatchaGonnaDo', 'REGULATION 32: GUESTS LEAVE BY THE DOORS WE HAVE.']),
  osbrroom5: osbrick(['isThatSo', 'WELCOME BACK. I KEPT YOUR PLACE WARM.']),
};

/** Osbrick's books, and his page on Tindralo. */
const study = {
  osbrbooks1: () =>
    isRescue()
      ? think('The regulations. You add one: the last one out turns off the lamp.')
      : tell('THE REGULATIONS, ONE TO NINETY-NINE. He wrote all of them.'),
  // Uses the same threshold as the newest post in osbrcomputer4, so the bookmark and the post
  // about the guest change at the same moment. It compares with >=, so later evenings keep the
  // last page marked.
  osbrbooks2: () =>
    SAVE.data.n.plot_date >= evening.osbrick
      ? tell('The book beside them is HOW TO HAVE A GUEST. It has a new bookmark: the last page.')
      : tell('The book beside them is HOW TO HAVE A GUEST. Every page has been underlined.'),

  osbrcomputer1(): string[] {
    // This has to come before the question. While Vexalon is off the air there is only the dark
    // screen, and nobody is asked to look at a page.
    if (isVexalonOffAir()) return tell('The screen is dark. TINDRALO IS RESTING, says a small light.');
    const words = isRescue()
      ? think('His computer. It is still logged in.')
      : tell("Osbrick's computer. He is logged in to Tindralo, where everybody writes to everybody.");
    return ask(words, 'Look at his page?');
  },
  osbrcomputer2: think('You leave it alone. It has a lot to do.'),
  osbrcomputer3: {
    a: 'OSBRICK',
    b: '@road_keeper',
    c: 'KEEPER OF THE\nROAD.\nCOOK.\nFRIENDS: 1\n(IT WAS 0 FOR\nA LONG TIME.)',
    d: 'Trending',
    // A function among plain strings: the place is looked up when the field is called, while the
    // rest of the record is fixed. Whoever shows this record has to handle both kinds.
    e: (): string => (isOver() ? 'in every town' : 'in Brumewick'),
  },
  /** Osbrick's latest news: who writes, when, and what. The last mark stands for small letters by hand. */
  osbrcomputer4: [
    () => {
      // The evening itself is tested first, so once it has passed, roomready() no longer matters.
      // Before that, a ready room gives the post about typing fast, and anything else the busy
      // visitor.
      const c =
        SAVE.data.n.plot_date >= evening.osbrick
          ? 'I HAD A GUEST.\nWE BOTH SURVIVED.'
          : roomready()
            ? 'I HAVE A GUEST.\nI AM TYPING VERY FAST.'
            : 'SOMEBODY CAME.\nTHEY WERE VERY BUSY.';
      return { a: 'OSBRICK', b: 'now', c, d: false };
    },
    { a: 'gribb', b: 'five minutes ago', c: 'still on my break.\nask me anything. later.', d: true },
    { a: 'OSBRICK', b: 'yesterday', c: 'NOBODY CAME TODAY.\nTHE ROAD IS VERY CLEAN.', d: false },
    { a: 'OSBRICK', b: 'the day before', c: 'NOBODY CAME TODAY.\nTHE ROAD IS VERY CLEAN.', d: false },
  ],
  // Both lists have four tags, so the page keeps its length when the town packs.
  osbrcomputer5: (): string[] =>
    isOver() ? ['#sky', '#packing', '#rain', '#whereismyhat'] : ['#fog', '#morefog', '#fogagain', '#wasitsun'],
};

export const osbrickAtHome = { ...host, ...study };
