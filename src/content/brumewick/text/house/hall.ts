/*
 * Holds the downstairs texts: the television, the couch, Gribb's joke book and the sink with the
 * dog in it. The functions choose their wording from the saved story at the moment of the call,
 * and the fixed lists are steps that a caller plays in order. The joke book is a loop, with a page
 * count from outside picking the pleas and the thanks.
 */
import { isBrumewickWarned, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, gribb, osbrick, tell, think } from '../lines';

const vexalon = (...lines: string[]): string[] =>
  lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}* ${line}`);

// Gribb's book of jokes: what is said behind a door to the next customer, and to one who still waits.
const pleas = [
  '"One moment, please."',
  '"One more moment, please."',
  '"That was a short moment. Have another."',
  '"We are out of moments. Please hold."',
  '"You can let go now. Please hold again."',
  '"Your knock is important to us."',
];
const thanks = [
  '"Thank you for waiting."',
  '"You are number two in line."',
  '"You are number three in line."',
  '"Somebody said it was urgent. That was me. It was lunch."',
  '"Here is some music: hm, hm, hm."',
];

/** Downstairs, where everybody may sit. */
export const hall = {
  // Vexalon on the television never stops talking, until he does.
  osbrtv(): string[] {
    const { plot } = SAVE.data.n;
    // Asked first, so the tape that runs down wins if Vexalon also counts as off the air. The two
    // cases after it have a living host in mind.
    if (SAVE.data.b.killed_vexalon)
      return [...vexalon('Good evening to all... nine... of...'), ...tell('It is a tape. It is running down.')];
    if (isVexalonOffAir())
      return [...vexalon('Good evening to all nine of you!'), ...tell('It is a tape. Nobody is counting anymore.')];
    // Before this point of the plot the child is only a viewer behind the couch. From it onward
    // the last text takes for granted that the child has been on the show.
    if (plot < at.craftShow)
      return vexalon(
        'Good evening to all nine of you! And to the child behind the green couch: ten!',
        "Don't touch that dial! Tonight someone opens a DOOR!",
      );
    return vexalon("And we're back! One of you has BEEN on this show, and is watching it standing up!");
  },
  notv: tell('The television has been turned to the wall.'),

  // Neither this nor osbrcouch1 checks whether the gold is still there; the caller has to know
  // which one fits.
  osbrcouch0: () => (isRescue() ? think('You sit down for a moment.') : tell('The couch has nothing left to give.')),
  osbrcouch1: () =>
    ask(
      isRescue() ? think('Something glitters between the cushions.') : tell('Something glitters in the couch.'),
      'Reach in?',
    ),
  osbrcouch2: think('You leave it in there.'),
  osbrcouch3: think('You find 10G, and a crumb.'),
  osbrcouch3a: osbrick(
    ['ayoo', 'THE COUCH GAVE YOU GOLD?'],
    ['nervousLaugh', 'IT ONLY EVER GIVES ME FORKS. IT LIKES YOU!'],
  ),

  // A joke that takes forty pages. A reader who turns them all is next.
  gribbbook0: think('A book of jokes. You know how it ends.'),
  gribbbook1: tell('ONE JOKE, BY GRIBB. It is a very thick book.'),
  gribbbook2: () => [choicer.create('* (Turn the page?)', 'Yes', 'No')],
  gribbbook3: think('{!}You turn the page.'),
  gribbbook4: tell('"Knock, knock."'),
  gribbbook5: tell('"Who\'s there?"'),
  gribbbook6: tell('"The next customer."'),
  // The count wraps around: 0 to 5 give the six pleas in order, and 6 starts over. It must be a
  // whole number, not below zero, since -1 would find no line.
  gribbbook7: (time = 0) => tell(pleas[time % pleas.length]),
  // There are five of these against six pleas. Given the same count, the pairs shift: 6 brings the
  // first plea again, but with the second thanks. It takes 30 turns for a pair to return.
  gribbbook8: (time = 0) => tell(thanks[time % thanks.length]),
  gribbbook9: think('You put it back. You were almost next.'),
  // The joke always ends the same way, but either of the two conditions is enough to drop the
  // stamp.
  gribbbook10: (): string[] => [
    ...tell('"The next customer who?"'),
    ...tell('"You. You stayed to the end. I never planned for that."'),
    ...(SAVE.data.b.oops || isBrumewickWarned() ? [] : tell('The last page has a stamp on it: WORTH IT.')),
  ],

  // Quenby, the small dog, lives under the sink.
  osbrsink0(): string[] {
    if (isRescue()) return think('You look under the sink. Hair, mostly.');
    // Reached only outside a rescue, where the hair has already been the answer. The saved sink
    // state then decides between a smell of dog and a snoring one.
    if (SAVE.data.b.s_state_osbrsink) return tell('The cabinet under the sink is shut. It smells like happy dog.');
    return tell('The cabinet under the sink is shut, and snoring.');
  },
  osbrsink1: osbrick(
    ['ayoo', 'MY SINK! GO ON, OPEN IT.'],
    ['isThatSo', 'MY BEST BONES ARE DOWN THERE. FEWER EACH DAY.'],
  ),
  osbrsink2: osbrick(['disbeef', 'THERE IS A DOG IN MY SINK!'], ['isThatSo', 'IT IS LYING ON A VERY SMALL PILE.']),
  osbrsink3: osbrick(
    ['whatchaGonnaDo', 'DOG! I HAVE ONE BONE LEFT. IT IS FOR EMERGENCIES.'],
    ['nyeh', 'IT IS TOO STRONG FOR ANYBODY. HERE IT COMES!'],
  ),
  osbrsink4: osbrick(['nervousSweat', 'IT ATE THE EMERGENCY.'], ['disbeef', 'AND NOW IT IS DANCING!']),
  osbrsink5: [
    ...osbrick(['whatchaGonnaDo', 'GRIBB! HOW LONG HAS THERE BEEN A DOG IN THE SINK?']),
    ...gribb(['normal', "since the plumber. that's the plumber."], ['wink', 'great with leeks.']),
    ...osbrick(['sad', 'THE DOG IS GONE. I WAS GOING TO GIVE IT A PLATE.']),
  ],
};
