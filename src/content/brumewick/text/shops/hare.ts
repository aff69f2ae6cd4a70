/*
 * Gives the general store everything it says: shelf, prompts, selling, the note and four topics of
 * talk. Whether the hare is still behind the counter is asked first when selling, since an empty
 * shop answers in a different voice. Her own lines go through hare, where the number is a pose
 * that holds for the lines of that call, so a change of pose takes a new call and the parts are
 * spread together. The menu in talk and the pagers in talkText are matched by position. Most of
 * what she says is chosen anew on each call from the state of the run.
 */
import type { ShopWords } from '#content/common/stage';
import { hasTooMuchGoneWrong, haveAllFled, isOsbrickDoomed, isOver, isPlayerCruel } from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { pager } from '#framework';
import { hareGone, hareWares } from '../../story/wares';
import { items } from '../items';
import { tell, think } from '../lines';
import { hare } from './lines';

/** The hare runs the general store, and misses everything that she has sold. */
export const n_shop_hare: ShopWords = {
  ...shopBoards(hareGone),
  // The wares and her absence are read each time the shelf is drawn up. A ware's name gets the
  // prefix i_ to find its item, so eye looks up i_eye. The as const keeps that text a precise
  // type, and without it the key would be any string and the lookup would not be checked.
  item: () => shelf(hareWares(), hareGone(), name => items[`i_${name}` as const].name),
  // The keys are the bare ware names, without the i_ that the shelf adds. $(x) and $(hp) stand in
  // ordinary quotes, so they stay as they are until something else fills in the numbers.
  itemInfo: () =>
    aboutEach(hareWares(), {
      glove_x: 'WEAPON\n($(x) AT)\nPunches,\nin a hurry.',
      eye_x: 'ARMOR\n($(x) DF)\nMisses the\nother one.',
      eye: 'ARMOR\n($(x) DF)\nHums at\ndanger.',
      pop: 'Heals $(hp) HP\nSlows a\nfight down.',
      swirl: 'Heals $(hp) HP\nStill warm.',
    }),
  menuPrompt1: "<23>{#p/basic}{#k/0}* Hello! Have a look. Please don't like anything too much.",
  menuPrompt2: '<23>{#p/basic}{#k/0}* Is that all? Oh, good.\n* I mean, take your time.',
  itemPrompt: '<09>{#p/basic}{#k/0}* Which one has to go?',
  talkPrompt: '<09>{#p/basic}{#k/0}* Talk is free. I keep it.',
  itemPurchase: [
    '<09>{#p/basic}{#k/4}* Be good out there, you.',
    '<09>{#p/basic}{#k/7}* It can stay!',
    "<09>{#p/basic}{#k/5}* That's not enough. Phew!",
    bagIsFull,
  ],
  // Her first answer to somebody who wants to sell. She never buys, and only the deserted shop has
  // any gold to give.
  sell1() {
    // Comes before the question of cruelty, as there is nobody left to refuse. The amount is not
    // known here: $(x) is a mark for the caller to fill.
    if (hareGone()) return think('You take $(x)G from behind the counter.');
    return isPlayerCruel()
      ? [
          ...hare(1, "You want what's in the register."),
          ...hare(2, 'No. Nothing leaves here without a price and a goodbye.'),
          ...hare(12, "And please don't shout. It's shy."),
        ]
      : [
          ...hare(6, "Oh, I couldn't buy it. I'd only have to sell it again."),
          ...hare(3, 'But you may show it to me.', '...All right. Now take it away, quickly!'),
        ];
  },
  // For asking a second time. The cases are tested in the same order as in sell1, so the two
  // answers belong together as long as nothing changes in between.
  sell2() {
    // Follows the gold taken in sell1. There is no amount in this text, so it must not go with
    // another payment.
    if (hareGone()) return tell('The till is empty.');
    return isPlayerCruel()
      ? hare(8, "I'm sitting on the register.")
      : [...hare(8, "You'd GIVE it away?"), ...hare(2, "No, keep it. It's used to you.")];
  },
  // Three notes for a shop without its keeper. The last is what remains when neither test holds,
  // and it greets somebody who was heard coming. This function does not ask whether she is gone,
  // so the caller has to.
  note() {
    // Ahead of the ending, so if both hold, the frightened note is the one that is read.
    if (haveAllFled()) return tell('"I TOOK WHAT I COULD CARRY."', '"PLEASE DON\'T SHOUT AT THE REST OF IT."');
    if (isOver()) return tell('"GONE TO THE SHIPS. TAKE WHAT YOU NEED."', '"IT NEEDS SOMEBODY, TOO."');
    return tell('"WE HEARD YOU COMING. THE DOOR IS OPEN."', '"SO YOU WON\'T HAVE TO BREAK IT."');
  },
  // The first four entries go with the four pagers of talkText by position, and Exit has none.
  // Place 2, for example, is Outlands or Town History, and the third pager tells of the caretaker
  // or the bus stop. A topic that is moved or added must be moved or added in both lists here and
  // in talkText.
  talk: () =>
    isOver()
      ? ['Say Hello', 'What Happened', 'Outlands', 'The Future', 'Exit']
      : ['Say Hello', 'What To Do Here', 'Town History', 'Your Life', 'Exit'],
  talkText: [
    pager.create(
      0,
      () => {
        // The ending is asked about first, here and on the page after it. So the talk of Osbrick's
        // chair belongs only to the time before, even if he is doomed.
        if (isOver())
          return hare(
            10,
            'Everything must go! It says so on the sign.',
            'I said goodbye to each shelf. That took a day.',
            "You opened the field! I'd write you a card, but I sold them all.",
          );
        // Two calls, because she changes from pose 6 to pose 2 between the lines. The second page
        // tests the same things in the same order, so that the nice chair is recalled by somebody
        // who has just heard of it.
        if (isOsbrickDoomed())
          return [
            ...hare(6, 'Osbrick bought a second chair from me. On Monday.'),
            ...hare(2, 'I never asked who it was for.'),
          ];
        return hare(
          1,
          'Hello! I sell things, and then I think about them.',
          'Last year I sold an umbrella. It never rains here.',
          'I do hope it found something to do.',
        );
      },
      () =>
        isOver()
          ? hare(7, 'The sofa is still here. Nobody wants it. Oh, good!')
          : isOsbrickDoomed()
            ? hare(2, 'It was a nice chair.')
            : hare(12, 'Did you see an umbrella on your way?'),
    ),
    pager.create(
      0,
      () =>
        isOver()
          ? hare(
              10,
              'For a moment somebody held all our hearts at once. It was bright, and a little crowded.',
              "I could feel everything I ever sold. They've KEPT it! All of it!",
              'The field went out, and there were STARS!',
              'I tried to count them. I ran out of beads.',
            )
          : [
              ...hare(
                1,
                "The bar has a jukebox. It only plays what you've heard before, somewhere.",
                "There's the library, and the inn. At the inn you only pay for the dream.",
              ),
              ...hare(4, 'And a telescope, down at the dock. I sold it to the dock.'),
            ],
      () => (isOver() ? hare(4, 'I was one short.') : hare(11, 'Say hello to the telescope.')),
    ),
    pager.create(
      0,
      () => {
        // Turned around here: the time before the ending is dealt with first, and what has gone
        // wrong is asked about only afterwards.
        if (!isOver())
          return hare(
            0,
            'Nobody ever meant to live here. This was a bus stop.',
            'Then the fog came, and somebody had just put the kettle on.',
            'That was a hundred years ago.',
          );
        // Decides whether the suitcase was fetched. The page after this repeats the test, and the
        // two must agree: the red one makes sense only if two were sold, and carrying it to the
        // ship only if one is still waiting.
        return hasTooMuchGoneWrong()
          ? hare(2, 'I set a big suitcase aside for the caretaker.', 'Nobody has come for it.')
          : hare(
              7,
              'The caretaker came by! She bought one suitcase, and then another.',
              'She said the second one was for surprises.',
            );
      },
      () => {
        if (!isOver()) return hare(3, "We're still only changing buses.");
        return hasTooMuchGoneWrong() ? hare(6, "I'll carry it to the ship myself.") : hare(7, 'It was the red one.');
      },
    ),
    pager.create(
      0,
      () =>
        isOver()
          ? hare(
              10,
              "I'm going to open a shop where people bring things in.",
              'I look after them for a while, and then they take them home again!',
              "It won't make any money at all!",
            )
          : hare(
              4,
              'I once stopped selling and kept everything.',
              'After a week there was no room for the customers.',
              'Then I missed them.',
            ),
      () => (isOver() ? hare(1, "You'll be my first. Bring something small.") : hare(11, 'So I sell. But I wave.')),
    ),
  ],
  exit: hare(11, 'Goodbye! And bring them back for a visit!'),
};
