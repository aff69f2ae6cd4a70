// Royal guard 01, the left one, is brisk. He has looked to the right for nine years, on duty.
import { isTavrinAlong } from '#content/common/story/run';
import { battler } from '#framework';
import { isPair, isWarned } from '../../../story';
import { done, either, first, says, second, seen, seenEither, shakes, tavrin } from './lines';

/**
 * The number is written out here although first() in lines.ts gives it too, so a change to the
 * collar numbers has to reach both places. seen() supplies the star of the first line only, which
 * is why the clue brings a star of its own after the line break.
 */
const about = (clue: string) => seen(`ROYAL GUARD 03 - ATK 30 DEF 20\n* ${clue}`);
/**
 * Differs from about() in the number alone and repeats ATK and DEF, so new stats have to go into
 * both headers, and into the two in rg02.
 */
const aboutWarned = (clue: string) => seen(`ROYAL GUARD 01 - ATK 30 DEF 20\n* ${clue}`);
/**
 * For a clue that suits either number. It asks isWarned() when it runs, so the entries call it
 * from inside an arrow; called straight in the object, it would settle the number once, while the
 * module loads.
 */
const aboutEither = (clue: string) => (isWarned() ? aboutWarned : about)(clue);

/**
 * Plain arrays are built once at load and suit lines that never change; a function can ask about
 * the state of the game at each call. The numbered talk lines are halves of a dialogue with rg02,
 * so equal numbers belong together: happyTalk2 "Halt! ...Hold my hand!" meets "...gladly." there.
 * hurtTalk is answered by rg02.watchTalk at the same index, and the other way round, so a line
 * inserted on one side shifts the later answers. The confess lines hold both voices; the even ones
 * are the slow guard's.
 */
export const rg01 = {
  // Has to agree with first(): 01 when isWarned() holds, 03 otherwise. A plain string would keep
  // whichever number was right at load.
  name: () => (isWarned() ? '* Royal Guard 01' : '* Royal Guard 03'),
  epiphaNOPE: either('Thinking? On DUTY?', 'Is that a THREAT?'),
  act_check: () => {
    // Asked before isWarned(), so Tavrin's remark wins for either number, and the header with the
    // stats is left out.
    if (isTavrinAlong()) return tavrin('Two suits of armor. One heart between them. Each thinks the other one has it.');
    return isWarned()
      ? aboutWarned('Has read the list. Has friends on it.')
      : about('Brisk. Irons his gloves. Keeps looking to his right.');
  },
  act_check2: () =>
    isWarned() ? aboutWarned('Only the armor is holding him up.') : about('Still looks to his right first.'),
  act_check3: () => aboutEither('Off duty. Holding hands.'),
  act_check4: () => aboutEither("Holds a glove that isn't his."),
  act_check5: () => aboutEither('Has seen a bare hand. Has forgotten the password.'),
  act_check6: () => aboutEither('Looks to his right. Nobody is there.'),

  act_flirt: done('You blow a kiss. He tells it to halt.'),
  act_flirt_happy: done('You say he looks happy. He asks you to put that in writing.'),
  act_flirt_nada: done('You blow a kiss. He has read about those.'),
  flirtTalk1: says("Sir! I'm taken! I think!"),
  flirtTalk2: says('Not here! HE can hear you!'),
  flirtTalkNervy1: says('Not on DUTY!'),
  flirtTalkNervy2: says('Kisses in WRITING!'),
  flirtTalkLone: says('Not now. Not ever.'),
  flirtStatus: () => seen(`Guard ${first()} blushes so hard that his helmet whistles.`),
  flirtStatusNervy: () =>
    seen(`Guard ${first()} asks his colleague whether that was for him. They both hope it wasn't.`),

  act_tug: done("You tug at his glove. It's buttoned on, and sewn on, too."),
  act_tug_happy: [...done('You tug at his hand.'), "<32>{#p/basic}* There's another hand in it. It stays there."],
  act_tug_lone: [...done('You tug at his glove.'), "<32>* He doesn't even hold on to it."],
  tugTalk1: says('Hands OFF! I mean, MINE!'),
  tugTalk2: says("That's part of the UNIFORM!"),
  tugTalk3: says("Mine's tight! HIS is loose!"),
  tugTalk4: says('Rule one: gloves!'),
  // The line is fixed, yet wrapped in a function like its namesake in rg02, which has to ask
  // isPair(). Keep both callable, so that the two guards can be handled alike.
  tugTalkLone: () => says("What for? He can't see it."),
  /** The player holds the hand that he would like to hold. */
  holdTalk: says('I saw that hand FIRST!'),
  /** The left guard watches the other one's glove, by how far it has come off. */
  gloveTalk(share: number): string[] {
    if (share < 0.2) return says('Leave his glove alone!');
    // The middle step runs from 0.2 up to, but not including, 0.6. At 0.55 he says he isn't
    // looking, while rg02.tugStatus already shows the wrist and says that he tries not to look; at
    // 0.6 he has looked. Move the bounds of the two together, or they contradict each other.
    return share < 0.6 ? says("I'm not looking! Is it off?") : says('Is that his WRIST?');
  },
  // Sends the player from the glove that is sewn on to the one that comes off, so it needs both
  // numbers: 03 and 04, or 01 and 02.
  tugStatus: () =>
    seen(`Guard ${first()}'s glove won't come off. Guard ${second()}'s glove is loose. Tug at that one!`),
  tugStatusLone: () => seen("There's nobody left to take the glove off for."),
  tugShock: says('Your... hand.'),

  act_whisper: done('You whisper: "Tell him." He looks at the bare hand and takes a very deep breath.'),
  act_whisper_alt() {
    // Comes first because the lines below speak of a hand to hold and of somebody to tell. It also
    // keeps alive[0] from being read once isPair() is false.
    if (!isPair()) return done('You whisper: "Go home." "Not without HIM!" he shouts. He won\'t let you go, either.');
    // Only the first of the living is asked, and his answer stands for the pair. Were the list
    // empty, alive[0] would be undefined and reading sparable would throw.
    return battler.alive[0].sparable
      ? done('You whisper: "Well done." "WHAT?" he shouts. He doesn\'t let go of the hand.')
      : done('You whisper: "Tell him." "Tell who WHAT?" he shouts.');
  },
  nervyTalk1: says('Eyes front! Eyes FRONT!'),
  nervyTalk2: says('It has fingers!'),
  nervyTalk3: says('Password! What WAS it?'),
  nervyTalk4: says('Is it warm? Only me?'),
  // Carries the hint for the next step, as rg02.tugSuccessStatus does: it is this guard who needs
  // the whisper, not the other one.
  nervyStatus: () => seen(`Guard ${first()} wants to say something, but can't. Whisper to him!`),
  happyTalk1: says('Lunch?'),
  happyTalk2: says('Halt! ...Hold my hand!'),
  happyTalk3: says("He's got FINGERS, sir!"),
  happyTalk4: says('Nine years! Nine!'),
  happyStatus: () => seen('They hold hands, and guard only each other. You can go.'),
  horrorTalk1: shakes('We had a table for two.'),
  horrorTalk2: shakes('His hand was still cold.'),
  horrorTalk3: shakes('Nine years. One minute.'),
  horrorTalk4: shakes('...Halt.'),
  horrorStatus: () => seen('His hand is still held out. Nobody takes it.'),

  randTalk1: either('Halt!', 'Halt!'),
  randTalk2: either('Hands up!', "You're on the LIST!"),
  randTalk3: either('No entry!', 'For the others!'),
  randTalk4: either('By order!', 'Stand still! Please!'),
  randTalkLone1: either('Halt! ...Halt?', 'We had lunch plans.', shakes),
  randTalkLone2: either('Report, Four! ...Four!', 'He had tomorrow off.', shakes),
  randTalkLone3: either('I take both sides now.', 'Both sides are mine.', shakes),
  randTalkLone4: either("He'd have said please.", 'No more please.', shakes),
  randStatus1: seenEither(
    'The guards have agreed on a plan. One has agreed to lunch.',
    'The rules say how far apart the guards must stand. Neither of them likes that rule.',
  ),
  // A hint for the time before the first tug. It points at the right guard, so it takes second()
  // although it stands among the left one's lines.
  randStatus2: () => seen(`Guard ${second()}'s glove is loose. A few good tugs, and it would be off.`),
  /** In its place, once somebody has tugged at it. */
  slippedStatus: () => seen(`Guard ${second()}'s glove has slipped. He could pull it back up. He doesn't.`),
  randStatus3: seenEither(
    'Guard 03 has polished two breastplates today. One of them is his.',
    'Guard 01 carries a list of names under his breastplate. He knows most of them.',
  ),
  // Names no guard, so it needs neither a number nor a warned version. It explains how to dodge,
  // and has to be reworded if the attack changes.
  randStatus4: () => seen('If something blinks in the box, get away! A star is about to burst there.'),
  randStatus5: seenEither(
    'It smells like metal polish. One of them wears perfume, for the other.',
    'Something rattles. Each of them says that it is the other one.',
  ),
  randStatusLone: seenEither(
    "One guard stands where two used to stand. He won't go, and he won't let you go.",
    "Guard 01 shouts both halves of every order. He won't go, or let you go.",
    'There is one left. He sings both parts now.',
  ),
  randStatusLone2: seenEither(
    'He still leaves room for somebody beside him.',
    'He still leaves room for somebody beside him.',
    'He leaves a gap beside him. Strike from there.',
  ),
  randStatusLone3: seenEither(
    'He gives an order and waits for the other half of it.',
    'He knows the list of the dead by heart. He adds a name.',
    'He waits for an answer. He gets ours.',
  ),
  dangerStatus: seenEither(
    'One of his plates is loose. It rattles when he breathes.',
    'Something inside his armor is broken. He stands up straight around it.',
    'He is nearly done. He would like to finish his sentence. Do not wait for it.',
  ),

  /** By how badly the left guard is hurt, and by how badly the right one is. */
  hurtTalk: [
    says('I just POLISHED that!'),
    says('Is that ALL? ...Ow.'),
    says("I'm FINE! Is HE all right?"),
    says('Report! Am I still SHINY?'),
    says("Don't look! That's an ORDER!"),
    says("Cancel lunch! No! DON'T!"),
  ],
  watchTalk: [
    says("Hit ME! I'm the LOUD one!"),
    says("He'll FEEL that! In a minute!"),
    says('Sit down! By order!'),
    says('That was his GOOD side!'),
    says('Get BEHIND me! Please!'),
    says('New order! Stay ALIVE!'),
  ],
  hurtTalkLone: [
    says("I didn't feel that."),
    says('Dent it. No one will see.'),
    says("He'd have said ouch for me."),
    says('I kept his side clean.'),
    says('Wait for me, you slow thing.'),
    says("For once I'm the late one."),
  ],
  hurtStatus: [
    () => seen(`Guard ${first()}'s armor rings like a bell. Guard ${second()} can't get the note out of his head.`),
    () => seen(`Guard ${first()} orders himself not to fall over. Guard ${second()} adds: "Please."`),
    () => seen(`Guard ${first()} is out of breath. Guard ${second()} breathes louder, so that nobody hears it.`),
  ],

  confess1: says('Is that your HAND?'),
  confess2: says('...Sorry. It is a bit cold.'),
  confess3: says("Don't say sorry! Take MINE!"),
  confess4: says('...That is against the rules.'),
  confess5: says('I WROTE the rules!'),
  confess6: says('...You have PAWS.'),
  confess7: says('I like you.', 'Not as a guard. As a YOU.'),
  confess8: says('...Again, please. I am slow.'),
  confess9: says('I LIKE you!'),
  confess10: says('...I hate heights.', '...I came up for you.'),
  confess11: says('Then hold on to ME!'),
};
