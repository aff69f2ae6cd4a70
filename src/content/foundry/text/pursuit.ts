/*
 * Supplies the spoken lines of a chase, from a talk overheard on the gallery to the flight below
 * and the remarks about spears. Lines that are the same in each run are mostly built while the
 * module loads; those that depend on the run are functions, which the scene has to call when it
 * reaches them. `reported` makes such a function out of one set of lines per report and looks up
 * `osbricksReport()` on each call. The talk therefore fits together only if the report stays the
 * same from `nereth1c` through `nereth1h`. Its `Record<Report, …>` type makes the compiler ask for
 * lines in each set when a new report is added.
 */
import { isAfterRewind } from '#content/common/story/run';
import { pager } from '#framework';
import { osbricksReport, type Report } from '../story/report';
import { bimm, dark, osbrick, type Said } from './lines';

/** What Osbrick has to say about the player, who is what he has called them. */
const reported = (lines: Record<Report, Said<'osbrick'>[]>) => () => osbrick(...lines[osbricksReport()]);

/** Nereth, the captain, hunts the player. She doesn't say a word; the others do. */
export const pursuit = {
  // Up on the gallery. One side of the conversation can be heard, Osbrick's, and he is the worst liar of the kingdom.
  nereth1a: osbrick(['cutscene1', 'CAPTAIN! OSBRICK, WITH A REPORT!']),
  nereth1b: osbrick(['nervousSweat', 'YOU ARE NOT SINGING. YOU ALWAYS SING.']),
  nereth1c: reported({
    stopped: [
      ['isThatSo', 'ONE HUMAN. I ASKED THEM TO STOP, AND THEY DID.'],
      ['sad', 'BEFORE THAT, NOBODY HAD ASKED.'],
    ],
    alone: [
      ['isThatSo', 'ONE HUMAN. THEY LET ME GO HOME.'],
      ['sad', 'NOT ALL OF US CAME HOME.'],
    ],
    young: [
      ['nervousLaugh', 'ONE HUMAN! THEY GOT AWAY! THEY ARE VERY STRONG!'],
      ['nervousSweat', 'I SAW IT UP CLOSE.'],
    ],
    polite: [
      ['AYAYA', 'ONE HUMAN! THEY GOT AWAY!'],
      ['AYAYA', 'THEY DID IT VERY WELL.'],
    ],
  }),
  nereth1d: osbrick(['isThatSo', 'WHERE ARE THEY NOW? OH, THEY CANNOT BE...']),
  // Osbrick has looked down.
  nereth1e: osbrick(['disbeef', '...FAR.']),
  nereth1f: reported({
    stopped: [
      ['nervousSweat', 'NOBODY. THERE IS NOBODY UNDER US.'],
      ['isThatSo', 'LET THAT BE ENOUGH FOR TODAY.'],
    ],
    alone: [
      ['nervousSweat', 'FAR. THERE IS NOBODY UNDER US.'],
      ['isThatSo', 'ENOUGH PEOPLE ARE MISSING TODAY.'],
    ],
    young: [
      ['nervousLaugh', 'FAR! VERY FAR! THERE IS NOBODY UNDER US!'],
      ['nervousSweat', 'THEY HURT ME A LITTLE. I STILL SAY: FAR.'],
    ],
    polite: [
      ['nervousLaugh', 'FAR! VERY FAR! THERE IS NOBODY UNDER US!'],
      ['nervousSweat', 'PLEASE KEEP LOOKING AT ME, CAPTAIN.'],
    ],
  }),
  // The words don't depend on the run, yet this is a function: it has to be called, like
  // `nereth1f` before it, and can't be read as a ready value like `nereth1e`.
  nereth1g: () => osbrick(['isThatSo', 'THE KING ASKED FOR A SEVENTH GUEST.'], ['sad', 'HE DID NOT ASK FOR A SPEAR.']),
  // Joins a fixed opening to the one word that depends on the report. `reported` returns a
  // function, so the `()` at the end is needed: spreading the function itself would throw. As this
  // happens inside the outer function, the report is looked up when the scene gets here and not at
  // load. With the report `young`, the opening is followed by "YOUNG." The quoted word is the key
  // in capitals, typed by hand, so a renamed key needs a new word here.
  nereth1h: () => [
    ...osbrick(['nervousSweat', 'HERE IS MY REPORT. IT IS ONE WORD LONG.']),
    ...reported({
      stopped: [['isThatSo', '"STOPPED."']],
      alone: [['isThatSo', '"ALONE."']],
      young: [['isThatSo', '"YOUNG."']],
      polite: [['isThatSo', '"POLITE."']],
    })(),
  ],
  // Two parts in one list. The first depends on `isAfterRewind()`: two lines after a rewind, one
  // line otherwise. The second part is the same for both, and makes the noise that lets the others
  // get away unheard. So Osbrick is given four lines after a rewind and three without one; code
  // that steps through this talk should go by the length of the list.
  nereth1i: () => [
    ...(isAfterRewind()
      ? osbrick(
          ['ayoo', 'CAPTAIN? I WAS AFRAID OF YOU. NOW I AM NOT.'],
          ['isThatSo', 'WHO TOOK IT AWAY? I DID NOT SIGN FOR THAT.'],
        )
      : osbrick(['sad', 'YOU ALWAYS FRAME MY REPORTS. NOT THIS ONE?'])),
    ...osbrick(
      ['isThatSo', 'THEN I SHALL GO HOME NOW. VERY LOUDLY.'],
      ['nervousLaugh', 'SO NOBODY HEARS ANYBODY ELSE!'],
    ),
  ],

  // Down in the dark, Bimm has been listening, too.
  nereth1j: bimm(
    ['starstruck', "That's the CAPTAIN! First time I saw her without a frame!"],
    ['huh', "She can't hear us, right? Because I'm whispering?"],
  ),
  nereth1k: bimm(['shocked', '...How do other people whisper?']),
  nereth1l: bimm(
    ['shocked', "She can FLY? That isn't on the poster!"],
    ['determined', "There's a raft! I'm good at rafts! Run!"],
  ),
  nereth1m: bimm(['starstruck', "First time I ran away with someone! And I didn't fall off!"]),
  nereth1n: bimm(['side', "It was her raft. I thought I'd tell you after."]),
  nereth1o: bimm(['determined', "The raft went home without me! Then I'm coming with you!"]),
  nereth1p: bimm(['huh', "Listen! No steps! Isn't that good? I can't hear her at all!"]),
  nereth1q: bimm(
    ['shocked', "That's because she isn't WALKING!"],
    ['determined', "Down there! Go! I'll watch behind us!"],
  ),
  nereth1r: bimm(
    ['side', 'The floor clicks in here, before the spears come.'],
    ['determined', 'So take TINY steps! If it clicks, take the last one BACK!'],
  ),
  nereth1s: bimm(['shocked', "She's behind us! Into the grass! Breathe in, and then don't!"]),

  // Nereth had hold of the wrong one.
  nereth2a: bimm(['starstruck', 'She had me! By the hood! And I just slipped away!']),
  nereth2b: bimm(
    ['side', 'She was reaching for you. You were looking at the grass.'],
    ['neutral', 'So I stood up. I was closer.'],
  ),
  nereth2c: bimm(['aww', "She's been on my wall since I was four. She didn't know that."]),
  nereth2d: bimm(
    ['determined', "So there's a free nail now! Do you have a picture of yourself?"],
    ['starstruck', "You go first, and I'll go first right after!"],
  ),

  /** After a spear has come out of the floor. */
  epicreaction: pager.create(
    0,
    bimm(['shocked', 'It clicked, and you stayed! BACK is where you came from!']),
    bimm(['huh', 'Was that one on purpose? Are you letting them win?']),
    bimm(['determined', "I'll walk on tiptoe. I'll do it for both of us."]),
    bimm(['starstruck', 'FOUR spears! First time I saw someone find so many!']),
    bimm(['huh', 'Click?']),
  ),
  goatreaction: pager.create(
    0,
    dark(['focus', 'She throws from under the floor. How shy of her.']),
    dark(['furrow', 'When the floor clicks, step back. Must I hold your sleeve?']),
    dark(['plainClosed', 'Lift your feet, $(name).']),
  ),
};
