// Royal guard 02, the right one, is slow, and says the second half of every order. His glove is loose.
import { isTavrinAlong } from '#content/common/story/run';
import { isPair, isWarned } from '../../../story';
import { done, either, first, says, second, seen, seenEither, shakes, tavrin } from './lines';

/**
 * The right guard's usual number, as second() gives it while isWarned() is false. The clue begins
 * a second line with its own star, since seen() puts one only before the header.
 */
const about = (clue: string) => seen(`ROYAL GUARD 04 - ATK 30 DEF 20\n* ${clue}`);
const aboutWarned = (clue: string) => seen(`ROYAL GUARD 02 - ATK 30 DEF 20\n* ${clue}`);
/**
 * Chooses the header and leaves the clue alone: aboutEither('Off duty.') is headed ROYAL GUARD 02
 * when isWarned() holds, and ROYAL GUARD 04 otherwise.
 */
const aboutEither = (clue: string) => (isWarned() ? aboutWarned : about)(clue);

export const rg02 = {
  name: () => (isWarned() ? '* Royal Guard 02' : '* Royal Guard 04'),
  epiphaNOPE: either('...Thinking is on Thursday.', '...I do not follow you.'),
  act_check: () => {
    // Tavrin's remark takes the place of the whole panel, header included, whichever number he
    // wears.
    if (isTavrinAlong()) return tavrin('The slow one. He will notice last.');
    return isWarned()
      ? aboutWarned('Was going to cook tonight.')
      : about('Slow. Polite. One glove is loose, and he never mends it.');
  },
  // The clues differ by number, so both helpers are called directly; from act_check3 on, a single
  // clue serves for both.
  act_check2: () => (isWarned() ? aboutWarned('Hurt. Will say so in a minute.') : about('Hurt. Says it is nothing.')),
  act_check3: () => aboutEither('Off duty. Holding hands.'),
  act_check4: () => aboutEither('Waits for somebody to hold his hand.'),
  act_check5: () => aboutEither('One hand is bare. He hopes nobody has noticed.'),
  act_check6: () => aboutEither('Finishes orders that nobody starts.'),

  act_flirt: done('You blow a kiss. It will reach him soon.'),
  act_flirt_happy: done('You say he looks happy. He says yes, a good while later.'),
  act_flirt_nada: done('You blow a kiss. He says it may pass.'),
  flirtTalk1: says('...Oh. For him? How kind.'),
  flirtTalk2: says('...I am spoken for. I hope.'),
  flirtTalkNervy1: says('...After duty, maybe.'),
  flirtTalkNervy2: says('...With your name on it.'),
  flirtTalkLone: says('...No, thank you.'),

  act_tug: [
    ...done('You tug at his loose glove.'),
    '<32>{#p/basic}* It flies around! Touch it in the box, as often as you can!',
  ],
  /** The glove has begun to come off. */
  act_tug_more(share: number): string[] {
    // Each result is two strings: the bracketed one from done(), then the one that sends the
    // player after the glove. done() returns an array, so without the spread a list would sit
    // inside the list of strings.
    if (share < 0.5) return [...done('You tug again. It gives a little.'), '<32>{#p/basic}* There it goes! Touch it!'];
    // The bounds belong to the step above them: 0.49 still "gives a little", 0.5 up to just under
    // 0.65 makes him hold his breath, and 0.65 itself makes him count. tugStatus turns at the same
    // two values, so change them together.
    return share < 0.65
      ? [...done('You tug again. He holds his breath, to help.'), '<32>{#p/basic}* There it goes! Go touch it!']
      : [...done('You tug again. He counts along. He gets to two.'), "<32>{#p/basic}* There! It's almost yours!"];
  },
  act_tug_happy: [...done('You tug at his hand.'), '<32>{#p/basic}* He introduces you to the other hand.'],
  act_tug_lone: [...done('You tug at his glove. It comes off.'), '<32>* His hand keeps holding nothing.'],
  act_tug_hold: done('You take his bare hand. It is cold. The other guard starts to breathe very loudly.'),
  act_tug_hold_lone: done('You take his bare hand. It was waiting for another one.'),
  tugTalk1: says('...Please. It is drafty.'),
  tugTalk2: says('...I need that. Mostly.'),
  tugTalk3: says("...He'll see. Oh dear."),
  tugTalk4: says('...A bit harder?'),
  // In spite of its name this allows for both guards standing: when isPair() holds, he asks about
  // the glove that was tugged instead of his, and only the other branch mourns.
  tugTalkLone: () => says(isPair() ? '...not mine, then?' : '...He should have seen that.'),
  holdTalk: says('...You have warm hands.', '...So does he. I think.'),
  holdTalkLone: says('...It was his turn.'),
  tugShock: says('...Oh.'),
  tugStatus(share: number): string[] {
    // The steps rise, and the first that fits wins. A share of 0.4 is also below 0.65 and 0.8, but
    // has already returned at 0.5 with half of the glove off. A larger bound placed earlier would
    // hide the smaller ones after it.
    if (share < 0.1) return seen('His glove is still on. Tug again, and touch it while it flies!');
    if (share < 0.3) return seen('Two fingers are out of the glove. He is ticklish. Tug again!');
    if (share < 0.5) return seen('Half of the glove is off. He giggles. Tug again!');
    // Takes first() because it is the left guard who looks away. His own words for this stretch
    // are in rg01.gloveTalk, which turns at 0.6.
    if (share < 0.65) return seen(`There is his wrist! Guard ${first()} tries very hard not to look. Tug again!`);
    // From 0.8 up there is no further bound, so a share of 1 gives the last-finger text too. The
    // bare hand has a text of its own in tugSuccessStatus.
    return share < 0.8
      ? seen('Two fingers hold on to the glove, out of politeness. Tug again!')
      : seen('The glove hangs by its last finger. One more tug!');
  },
  tugStatusLone: () => seen('His hand is bare, and nobody blushes.'),
  // The number has to be the left guard's: he is the jealous one, and says in rg01.holdTalk that
  // he saw that hand first.
  holdStatus: () => seen(`Guard ${first()} looks at your hand like you cut in line.`),
  holdStatusLone: () => seen('He gives you your hand back.'),
  // The hint leads away from the guard who was just tugged: "him" is the one that first() names,
  // and his act_whisper is the one that says "Tell him."
  tugSuccessStatus: () => seen(`Guard ${first()} has seen his friend's bare hand. He is shaking. WHISPER to him!`),

  act_whisper: done('You whisper: "Does he know?" "...Does WHO know what?" he whispers, a little too fast.'),
  // isPair() is asked at each whisper and picks the text before done() puts it in brackets, so
  // either way the result is one string. Unlike the version in rg01, it doesn't look at sparable.
  act_whisper_alt: () =>
    done(
      isPair()
        ? 'You whisper. He says he has heard enough for one day. All of it was good.'
        : 'You whisper: "Go home." "...To whom?" he asks. He stays, and so do you.',
    ),
  nervyTalk1: says('...the back is fine, too.'),
  nervyTalk2: says('...the usual number.'),
  nervyTalk3: says('...It was "please."'),
  nervyTalk4: says('...It is getting warmer.'),
  happyTalk1: says('...I have time.'),
  happyTalk2: says('...gladly.'),
  happyTalk3: says('...four. I am a bug.'),
  happyTalk4: says('...and a half.'),
  horrorTalk1: [...shakes('...if you...'), ...shakes("...if you'd had time.")],
  horrorTalk2: shakes('...He said it. You all heard him.'),
  horrorTalk3: shakes('...I had an answer.', '...I was saving it.'),
  horrorTalk4: shakes('...'),

  randTalk1: either('...if you have time.', '...He means it.'),
  randTalk2: either('...if they are comfy.', '...Near the top.'),
  randTalk3: either('...without a snack.', '...and for their mothers.'),
  randTalk4: either('...in a minute.', '...please.'),
  randTalkLone1: either('...if you have time. ...Three?', '...He ordered for two.', shakes),
  randTalkLone2: either('...Who says the first half?', '...I was going to cook.', shakes),
  randTalkLone3: either('...It is quiet on the left.', '...It is quiet now.', shakes),
  randTalkLone4: either('...Halt. He said it better.', '...Halt.', shakes),
  randStatusLone: seenEither(
    "One guard is left, and keeps to his side. He won't go, and he won't let you go.",
    'Guard 02 gives his own orders now. The first one is that nobody leaves.',
    'The quiet part is left. It cannot keep time alone.',
  ),
  randStatusLone2: seenEither(
    'He waits for somebody to say the first half. It takes him a while to remember.',
    'He says "please," out of habit. Nobody has given an order.',
    'He is waiting for his cue. There is nobody left to give it.',
  ),
  randStatusLone3: seenEither(
    'He says "excuse me" to the empty place beside him.',
    'He mumbles his shopping list. It is for two.',
    'He is slow, and he does not stop. Nor do we.',
  ),
  dangerStatus: seenEither(
    'Each breath squeaks. He apologizes for the noise.',
    'Each breath hurts. He takes small ones, so that nobody notices.',
    'He is dying. He has not noticed yet. We have.',
  ),

  /** By how badly the right guard is hurt, and by how badly the left one is. */
  hurtTalk: [
    says('...Ouch. I think.'),
    says('...There it is.'),
    says('...in a minute.'),
    says('...I have another one.'),
    says('...You are shaking.'),
    says('...if you do, too.'),
  ],
  watchTalk: [
    says('...He has two.'),
    says('...He never says ow.'),
    says('...Stop it. Please.'),
    says('...Very shiny. Sit down.'),
    says('...I am looking.'),
    says('...I can wait. I am good at it.'),
  ],
  hurtTalkLone: [
    says('...Ouch. No one asks.'),
    says('...He would be shouting now.'),
    says('...He used to duck for me.'),
    says('...It was never quiet with him.'),
    says('...I am coming. Slowly.'),
    says('...Hold the door.'),
  ],
  hurtStatus: [
    () => seen(`Guard ${second()} says "ouch," a little late. Guard ${first()} has already said it for him.`),
    () => seen(`Guard ${second()} says it is nothing. Guard ${first()} has never heard him lie before.`),
    () => seen(`Guard ${first()} shouts that you should hit him instead. Guard ${second()} asks you not to.`),
  ],
};
