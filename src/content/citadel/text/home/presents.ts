// What Orvald gives away, and what was never given.

import { tavrininter } from '#content/common';
import { hasTooMuchGoneWrong, haveAllFled, isRescue, isTavrinAlong } from '#content/common/story/run';
import { nth } from '#framework';
import { SAVE } from '#game/save';
import { isAlone } from '../../story';
import { ask, dark, tavrin, tell, think } from '../lines';

/** Each time one looks there is as much as before, and less to say about it. */
const bars = [
  ['Forty chocolate bars, and one lettuce.', 'A note says: FOR ANYBODY.'],
  ['The gap has closed. The lettuce has moved up.', 'The note says: FOR ANYBODY. It means it.'],
  ['Behind each bar there is another bar.', 'He must have prepared for a siege by children.'],
  ['The bars come forward by themselves now. They are being helpful.'],
  ['The lettuce looks worried.'],
  ['You could stop. It is just a thought.'],
  ['FOR ANYBODY, says the note. It has begun to look at you.'],
  ['The lettuce is gone. Nobody took it.'],
  ['The fridge sighs and opens.'],
  ['Somewhere a king writes "chocolate" on a list and underlines it.'],
  ['You know each of them by now.'],
  ['Chocolate.'],
];

/** Once everybody is rescued, nobody has to be told what it is. */
function offer(words: string[], question: string): string[] {
  // Builds the whole exchange even if most of it is dropped on the next line, so that the question
  // is put together in one place for both cases.
  const lines = ask(words, question);
  // Counts on `ask` putting the question, with its answers, into the last line alone. In a rescue
  // only that line is kept, so a present goes straight to 'Open the box?' without a word about its
  // bow.
  return isRescue() ? lines.slice(-1) : lines;
}
/**
 * Whether Tavrin is along is checked at each look, so the same box can be described differently
 * later in a run. In a rescue the choice makes no difference, since `offer` drops the description.
 */
const present = (shape: string, bare: string) => () => offer(tell(isTavrinAlong() ? bare : shape), 'Open the box?');

/** Tavrin has asked the player not to open them, and stands beside it. He says nothing. */
const found = (words: string, beside: string) => () => think(isTavrinAlong() ? beside : words);
/**
 * A function, not finished lines: `giftbox2a` has to call it, so that Tavrin's glance at the wall
 * depends on who is there when the box is opened.
 */
const dipper = found('You got the Big Dipper.', 'You got the Big Dipper. Tavrin looks at the wall.');
const locket = found(
  'You got the Heart Locket.',
  'You got the Heart Locket. Tavrin holds out a hand and takes it back.',
);

/**
 * `noequip` stands outside `overworld` because `home` passes it on by itself. The `overworld`
 * entries are merged with those of the visitors, which are spread later and would win over an
 * equal name.
 */
export const presents = {
  noequip: think('You put it in your bag.'),
  overworld: {
    giftbox1a: present(
      'A birthday present, a hundred years late. It is heavy at one end, like a very large ladle.',
      'A heavy present. The bow has never been untied.',
    ),
    giftbox1b: present(
      'A birthday present, a hundred years late. It is light, and something in it rattles.',
      'A very light present. The bow has never been untied.',
    ),
    // Uses `ask` and not `offer`, so what was found is still told in a rescue before the question
    // comes.
    giftbox2a: () => ask(dipper(), 'Equip the Big Dipper?'),
    giftbox2b: () => ask(locket(), 'Equip the Heart Locket?'),
    giftbox3: () => (isRescue() ? think('There is nothing left to take.') : tell('The box is empty.')),
    giftbox4: think('You leave the bow as it is.'),

    // The rescue is tested first and replaces both lines. Otherwise the note stays the same, and
    // only the second line depends on whether all have fled.
    tea0: () =>
      isRescue()
        ? think('The note says: ENJOY IT.')
        : tell(
            'A cup of tea, and a note: FOR WHOEVER COMES IN FIRST.',
            haveAllFled() ? 'It has gone cold.' : 'It is hot. He must make a new one every hour.',
          ),
    tea1: think('You got the Lumivet Tea.'),
    tea2: () => (isRescue() ? think('A ring, where a cup was.') : tell('The counter is clear.')),

    fridgetrap1() {
      if (isRescue()) {
        // Takes the old count and then raises it. The first look in a rescue gets 0 and the long
        // answer, the second gets 1 and only 'Take two.' Asking for these lines therefore changes
        // state: one extra call would use up the long answer unseen.
        const times = tavrininter.fridgetrap1++;
        return times === 0
          ? tavrin(
              ['huh', 'Chocolate.'],
              ['plain', 'He stopped buying it when we were gone. I looked.'],
              ['furrow', 'And then he s-started again. For whoever came next.'],
              ['smirk', 'Take two.'],
            )
          : tavrin(['smirk', 'Take two.']);
      }
      return tell(hasTooMuchGoneWrong() ? 'The fridge is humming.' : "The king's fridge.");
    },
    // A row of `bars` holds one or two sentences, and the spread hands them to `tell` one by one.
    // The count of chocolates is read here but not raised. In a rescue `offer` leaves nothing but
    // the question.
    fridgetrap2: () => offer(tell(...nth(bars, SAVE.data.n.chocolates)), 'Take a Chocolate Bar?'),
    fridgetrap3: think('You shut the fridge.'),
    fridgetrap4: think('You got the Chocolate Bar.'),

    fireplace1() {
      if (isRescue()) return ask(think('The fire is still burning. There is room behind it.'), 'Crawl inside?');
      const hearth = tell(
        isAlone() ? 'Just another fireplace.' : "The king's fireplace. He built it from memory, a little too wide.",
      );
      // When too much has gone wrong the lines come without a question, so this text offers no way
      // to crawl inside.
      return hasTooMuchGoneWrong() ? hearth : ask(hearth, 'Crawl inside?');
    },
    fireplace2a: think('You stay out here.'),
    fireplace2b() {
      // Put together first because each way out of this method begins with these two sentences;
      // only what follows them differs.
      const inside = think(
        'You crawl inside. It is as warm as the one in the Outlands.',
        'One step, and you are out again.',
      );
      if (isRescue()) {
        // Counts only in a rescue, and apart from the count for Tavrin's other remark below. The
        // first crawl reads 0 and adds his line; from the second on the bare text is returned.
        const times = tavrininter.fireplace2b++;
        return times < 1 ? [...inside, ...tavrin(['smirk', 'I looked in there first. Always.'])] : inside;
      }
      // The order of the two tests matters. The count goes up only if Tavrin is along, so crawling
      // in without him doesn't use up his remark. It lives in `SAVE.flag`, not in `tavrininter` as
      // the count above does. A rescue has returned before this and leaves it alone.
      if (isTavrinAlong() && SAVE.flag.n.ga_tavrinFireplace++ < 1)
        return [...inside, ...dark(['furrow', 'Come out. We do n-not hide anymore.'])];
      return inside;
    },
    // Somebody reports from in there, and gets every name wrong.
    fireplace2c: tell(
      "We're LIVE from the chimney of King Oswald, who is packing his last fork!",
      'With him: the skeleton brothers, Grob and Ostrich! Everyone here is very moved!',
      "Careful, you're standing on the cable. ...And we're off the air. Thank you, Gary.",
    ),
    toomuch1: think('Your bag is full. Use something, or drop it.'),
  },
};
