/*
 * Tells the scene on the bridge in which Osbrick begs for a reason, gets a name, and makes a wager
 * with Tavrin. The parts osbrickSolo4a to osbrickSolo4f are meant to be heard in that order: the
 * first ends on the promise of an answer, the second gives it, and the later ones draw the
 * conclusion from it. They are fixed arrays, since nothing in them depends on the save. The terms
 * set in osbrickSolo4f are what tavrin29 in picture looks back on, down to the word "aloud", so
 * the two have to be changed together.
 */
import { heardBefore } from '#content/common/text/heard';
import { dark, osbrick } from '../lines';

/**
 * Colors a name red within a sentence and then sets the fill to white, because the color would
 * otherwise run on into the words behind it. In the line about the heart, "NO" comes out red and
 * the full stop after it is white again. The function doesn't remember which color was in use
 * before, so it suits white text only; inside a line of another color, the rest of the sentence
 * would turn white. It returns a bare piece of text without voice or face, which is why each use
 * sits inside a pair given to osbrick.
 */
const red = (name: string): string => `{@fill=#f00}${name}{@fill=#fff}`;

/** Osbrick still wants to know why, and Orvald sends his picture. */
export const wager = {
  // On the bridge. Tavrin has Osbrick beg for the answer.
  osbrickSolo4a: [
    ...osbrick(['isThatSo', 'YOU OWE ME AN ANSWER.']),
    ...dark(['focus', 'Was there a question?']),
    ...osbrick(['isThatSo', 'WHY?']),
    ...dark(['evilClosed', 'You could say please.']),
    ...osbrick(['disbeef', 'PLEASE?']),
    ...dark(['evil', 'Louder. The town wants to hear it, too.']),
    ...osbrick(['sad', 'THE TOWN IS EMPTY. I KNOCKED ON EVERY DOOR.']),
    ...dark(['huh', 'Every door? In one night?']),
    ...osbrick(['nervousLaugh', 'IT IS A SMALL TOWN. I KNOW THE HEAVY SLEEPERS.']),
    ...dark(['plain', 'Then nobody can hear you beg. Go on.']),
    ...osbrick(['sad', 'PLEASE. I THOUGHT OF THREE ANSWERS MYSELF.']),
    ...dark(['focus', 'Read them out.']),
    ...osbrick(['isThatSo', 'ONE. IT WAS AN ACCIDENT. VERY OFTEN.']),
    ...dark(['evil', 'No.']),
    ...osbrick(['isThatSo', 'TWO. WE DID SOMETHING TO YOU AND FORGOT IT.']),
    ...dark(['furrow', '...No.']),
    ...osbrick(['nyeh', 'THREE! YOU ARE JUST HUNGRY! I CAN COOK!']),
    ...dark(['furrow', 'No. Stop that.']),
    ...osbrick(['sad', 'THEN I HAVE NONE LEFT. THERE ARE NO OTHERS.']),
    ...dark(['evilClosed', 'There is one. It is short.']),
    ...osbrick(['disbeef', 'THEN SAY IT!']),
    ...dark(['evil', 'What was the word?']),
    ...osbrick(['sad', 'PLEASE.']),
    ...dark(['plain', 'And what will you do with it?']),
    ...osbrick(['sad', 'WRITE IT DOWN. SO IT WAS FOR SOMETHING.']),
    ...dark(['evil', 'Very well. Here is your answer. All of it.']),
  ],
  osbrickSolo4b: [
    '<25>{#p/tavrin2}{*}{#f/14}* {@random=1.1/1.1}{@fill=#f00}$(name).{%100}',
    ...osbrick(['sadSweat', 'THAT IS ONLY A NAME.']),
    ...dark(['smirk', 'Ha! Look at his face!']),
  ],
  osbrickSolo4c: osbrick(['sad', 'YOU LAUGHED.'], ['disbeef', 'SOMEBODY IS CRYING, AND YOU LAUGHED.']),
  osbrickSolo4d: [
    ...osbrick(
      ['nyeh', 'THE KING TOLD ME ABOUT HIS SON. FOR AN HOUR!'],
      ['nyeh', 'HIS SON ONCE HELD UP A PARADE FOR A BEETLE.'],
    ),
    ...dark(['ohReally', 'Touching.']),
    ...osbrick(
      ['nyeh', 'SO I MADE A LIST! HORNS: YES! EARS: YES!'],
      ['whatchaGonnaDo', 'FOUR SONGS: YES.'],
      ['whatchaGonnaDo', `HEART: ${red('NO')}.`],
    ),
  ],
  osbrickSolo4e: osbrick(['disbeefTurnaround', `YOU ARE NOT ${red('TAVRIN')}.`]),
  osbrickSolo4f: [
    ...osbrick(
      ['sad', `${red('TAVRIN')} WOULD HAVE STOPPED YOU.`],
      ['nervousLaugh', `I WOULD HAVE LIKED ${red('TAVRIN')}.`],
      ['nervousLaugh', 'HE WOULD HAVE DONE ALL MY PUZZLES.'],
      ['sad', 'SO I AM DONE ASKING YOU.'],
      ['isThatSo', 'I WILL ASK THE OTHER ONE. THE ONE IN THE HELMET.'],
      ['nyeh', 'MEET ME ON THE ROAD PAST THE TOWN, TRAVELER.'],
      ['isThatSo', 'I SHALL NOT FIGHT. I SHALL JUST STAND THERE.'],
      ['whatchaGonnaDo', 'AND COME WITHOUT HIM.'],
    ),
    ...dark(
      ['focusSide', 'Without me.'],
      ['focusClosed', 'You think that you would be spared.'],
      ['plain', 'Very well, keeper. A wager.'],
      ['plain', 'I shall stay away until it is done.'],
      ['plainClosed', 'If you are still alive then, I was wrong.'],
      ['evil', 'And I shall say so. Aloud.'],
      ['evil', 'If not, nobody will ask why again.'],
    ),
    ...osbrick(['whatchaGonnaDo', 'AGREED. REGULATION 99: A WAGER IS A WAGER.']),
    ...dark(
      ['plain', '{#x1}He believes that we will keep our word.'],
      ['plainClosed', 'How does one become like that?'],
    ),
  ],
  tavrin28: heardBefore(
    'ga_tavrin28',
    [
      ['focus', 'The town is yours, $(name).'],
      ['focusClosed', 'I do not care to watch him wait.'],
      ['evil', 'We shall meet at the far end of it.'],
    ],
    [['evil', 'You know the way. At the far end.']],
  ),
};
