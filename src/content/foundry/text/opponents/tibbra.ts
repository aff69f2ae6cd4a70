// Tibbra, the spider lady, holds tea as others hold court: a charge is read, the judge is moved, and a fine is paid.
import { battler } from '#framework';
import type { Notes } from '../../battles/tibbra';
import { badSpider } from '../../story';

/**
 * Put in front of the first line of a speech and no other, so a speech of several lines has one
 * giggle instead of one for each line.
 */
const GIGGLE = '{#s/spiderLaugh}';

/**
 * The voice and the giggle go on the line with index 0, since 0 counts as false; later lines get
 * just the width and the `{~}`. So `says('A', 'B')` gives `<14>{#p/basic}{#s/spiderLaugh}{~}A` and
 * `<14>{~}B`. With no lines at all the result is an empty array.
 */
const says = (...lines: string[]) => lines.map((line, index) => `<14>${index ? '' : `{#p/basic}${GIGGLE}`}{~}${line}`);

/** A line for each stage of Tibbra's trial. */
interface Trial {
  /** The fine has been paid. */
  paid?: string;
  /** The judge is being appeased, or has been. */
  appeasing?: string;
  /**
   * Shown once `appease` is set, if `attack` is set too or the trial has no `appeasing` line. A
   * trial with this line alone, like the one in `turnStatus8`, therefore shows it whatever
   * `attack` says.
   */
  appeased?: string;
  /** The charge has been countered. */
  countered?: string;
  /** No plea has been heard, or the line is the same at all stages. */
  usual: string;
}

/**
 * Reads the notes afresh on each call, from the `vars` of the first entry in `battler.volatile`.
 * Without such an entry, or without `vars`, it gives an empty object, so each flag reads as
 * undefined and `progress` ends at the usual line. The cast checks nothing at run time; treat each
 * note as one that may be absent.
 */
const notes = (): Partial<Notes> => (battler.volatile[0]?.vars ?? {}) as Partial<Notes>;

/**
 * The latest stage wins: paid, then appeasing, appeased, countered and usual. A stage without a
 * line of its own falls through to the next test, so a trial needs to list just the stages where
 * its text changes. With `appease` and `counter` both set, `turnStatus9` gives its appeased line;
 * with `counter` alone it has no countered line and gives the usual one. In `turnStatus7`,
 * `appease` together with `attack` skips the humming judge and ends at the jam. The first three
 * tests skip an empty string, while `??` would keep an empty countered line.
 */
function progress({ appeased, appeasing, countered, paid, usual }: Trial): string {
  const { appease, attack, counter, pay } = notes();
  if (pay && paid) return paid;
  if (appease && !attack && appeasing) return appeasing;
  if (appease && appeased) return appeased;
  return (counter ? countered : undefined) ?? usual;
}

/** What Tibbra says in court, to those who have hit her often, and to those about whom she has heard too much. */
const rules = (usual: Trial, grim: string, struck?: string) => (isStruck: boolean) =>
  says(badSpider() ? grim : isStruck && struck ? struck : progress(usual));

/**
 * Returns a function, so that `badSpider` and the notes are read when the status is shown. Called
 * while the module loads, `progress` would fix the line before the trial had begun. The grim line
 * comes before any stage of the trial, even if the charge has been countered. The result is an
 * array of one string: `turnStatus3()` with `counter` set gives the line about the forty small
 * spiders who write down that you were right.
 */
const sees = (usual: Trial, grim: string) => (): string[] => [
  `<32>{#p/story}* ${badSpider() ? grim : progress(usual)}`,
];

/**
 * The deed goes in brackets in the human voice, and each answer follows as a story line of its
 * own. With no answers, as in `act_flirt2`, the deed stands alone. The array is built at once, so
 * a text that depends on the state of the game needs a function around the call, as `act_flirt`
 * has.
 */
const tells = (deed: string, ...answers: string[]) => [
  `<32>{#p/human}* (${deed})`,
  ...answers.map(answer => `<32>{#p/story}* ${answer}`),
];

/**
 * Entries have three shapes, and a caller must know which it has: ready arrays from `tells` and
 * `says`, functions without arguments from `sees`, and functions that take `isStruck` from
 * `rules`. In the last kind the grim line comes first, then the struck line, then the stage of the
 * trial. So `turnTalk5(true)` gives the line about counted blows unless `badSpider()` holds, while
 * `turnTalk2(true)` ignores the flag, because no struck line was given. Which of the Early, Late,
 * Post, Geno and Sus texts applies is not decided in this object; the code that uses them has to
 * choose.
 */
export const tibbra = {
  name: '* Tibbra',
  act_check: [
    '<32>{#p/story}* TIBBRA - ATK 14 DEF 0\n* Judge, jury and pastry chef.',
    "<32>{#p/story}* There's a card by your cup: Counter the charge, Appease the judge, Pay the fine.",
  ],

  status1: ['<32>{#p/story}* Tibbra holds two teapots. That leaves plenty of hands for you.'],
  turnStatus1: sees(
    { usual: 'Tibbra blinks, one eye after the other. The charge will be read any moment.' },
    'Nobody reads a charge. Everybody here knows it.',
  ),
  turnStatus2: sees(
    { usual: 'The charge has been read. This is the moment to counter it.' },
    'Some cups stay empty today. They have names on them.',
  ),
  turnStatus3: sees(
    {
      countered: 'Forty small spiders write down that you were right. The judge serves more slowly.',
      usual: 'Nobody has countered the charge. Forty small spiders write that down.',
    },
    "Tibbra doesn't ask what you would like. She only serves.",
  ),
  turnStatus4: sees(
    {
      countered: "The judge sighs. It wouldn't take much to appease her now.",
      usual: "The court has ten exhibits. That was the third. It won't take forever.",
    },
    'The small spiders hold hands, as many as they have.',
  ),
  turnStatus5: sees(
    {
      countered: 'Nobody has thanked the judge for the tea yet. That would appease her.',
      usual: 'The jury has eaten an exhibit. It tasted guilty.',
    },
    'The web hums. The small ones are all pulling the same way.',
  ),
  turnStatus6: sees(
    {
      countered: 'The judge looks at you, with all her eyes. You could still appease her.',
      usual: 'It smells like butter, and like justice.',
    },
    'Tibbra looks past you, for somebody who might come to help.',
  ),
  turnStatus7: sees(
    {
      appeasing: 'The judge is humming. She looks for her napkin, to write the fine on it.',
      usual: 'The jury has asked for more jam.',
    },
    'Something is burning in the oven. Nobody gets up for it.',
  ),
  turnStatus8: sees(
    {
      appeased: 'The fine is on the napkin: one cup of tea, to the last drop. You can pay it now.',
      usual: 'The judge looks at the clock. It is eight legs past four.',
    },
    'Tibbra has run out of sugar. She keeps going without it.',
  ),
  turnStatus9: sees(
    {
      appeased: 'Your tea is getting cold, and the fine with it. You can still pay.',
      usual: 'There is one exhibit left, and a few crumbs of the others.',
    },
    'Some of the small ones have sat down.',
  ),
  turnStatus10: sees(
    {
      appeased: 'One cup stands between you and the end of this. Pay while there is time.',
      usual: 'The judge is about to read the sentence. A very small doorbell rings.',
    },
    'Tibbra counts the small ones. She counts them again.',
  ),
  turnStatus11: sees(
    { usual: 'Court is adjourned. Tibbra would let you go, if you let her.' },
    "Tibbra's arms are shaking. It doesn't show in the web.",
  ),
  turnStatus12: sees(
    { usual: "There's a piece of cake for the road. Tibbra is waiting for a goodbye." },
    'There is nothing left to serve.',
  ),
  turnStatus13: sees({ usual: 'Tibbra is waiting for a goodbye.' }, 'There is nothing left to serve.'),

  turnTalk1: rules({ usual: 'The court is seated. One lump or two?' }, "It's so quiet out there. Was that you?"),
  turnTalk1a: says('Purple suits you.', 'Now run along. Up and down, line by line.'),
  turnTalk2: rules({ usual: 'The charge: one shoe on one web.' }, 'The charge: everybody who is missing.'),
  turnTalk3: rules(
    { countered: 'The web was on your SHOE? Sustained!', usual: 'No answer? Exhibits, please.' },
    'They came for tea on Tuesdays.',
  ),
  turnTalk4: rules({ usual: 'Exhibit A, my pet. Climb! It wants to play.' }, "My pet hasn't eaten since they left."),
  turnTalk5: rules(
    { usual: 'A croissant always comes back.' },
    'You could still sit down.',
    'Somebody is counting your blows, dear. In ink.',
  ),
  turnTalk6: rules({ usual: 'The jury has eaten exhibit C.' }, "I've kept all the chairs.", 'Ow. Write that down. Ow.'),
  turnTalk7: rules(
    { appeasing: 'You like the TEA? Nobody likes the tea!', usual: 'Order! Two croissants, one donut!' },
    'Who will eat all this now?',
  ),
  turnTalk8: rules({ usual: 'My pet wants to play again. Up you go!' }, 'Stay behind me, little ones.'),
  turnTalk9: rules(
    { usual: 'And now the sentence. With sprinkles.' },
    'Not one of them. Do you hear?',
    'I had fewer bruises this morning.',
  ),
  turnTalk10: rules(
    { appeased: 'The fine: one cup, to the last drop.', usual: 'The last exhibit. Do chew.' },
    'I can do this all night.',
  ),
  // Written out by hand because `rules` makes a single line, and this speech can run to five. The
  // order differs from `rules` as well: here payment is tested before `isStruck`, so somebody who
  // has paid hears about the fine whatever the flag says. Otherwise three lines about the telegram
  // are followed by two that depend on `isStruck`. All five go through one call of `says`, which
  // keeps the giggle on the first; a second call would add another in the middle.
  turnTalk11(isStruck: boolean): string[] {
    if (badSpider()) return says('I said all night.');
    if (notes().pay) return says('To the last drop! The fine is paid.');
    return says(
      'A telegram? Now?',
      '"Your web hangs across a public path."',
      '...Oh.',
      ...(isStruck
        ? ['So: one web for you, some bruises for me.', 'Shall we call it even?']
        : ['Then I owe YOU tea.', 'How very awkward.']),
    );
  },
  turnTalk12: rules({ usual: 'Case closed. Cake?' }, 'Is it morning?'),
  turnTalk13: rules({ usual: 'Do go, dear. Or do stay.' }, "That was all. Go. Don't look at them."),

  counterText: tells(
    'You say the web was on your shoe.',
    'Forty small spiders gasp. The judge says: hm. She serves more slowly now.',
  ),
  counterTextEarly: tells(
    'You counter the charge.',
    "It hasn't been read yet. Forty small spiders ask you to wait for it.",
  ),
  counterTextGeno: tells('You counter the charge.', 'She lets you finish. Then she pulls the web tight.'),
  counterTextLate: tells(
    'You counter the charge.',
    "You had to do that right after it was read. They've moved on to the jam.",
  ),
  counterTextPost: tells('You counter the charge.', "You've won that one already. The jury calls it a classic."),
  appeaseText: tells(
    'You thank her for the tea, the web, and the chair you are stuck to.',
    'Nobody has ever thanked her for the chair. She serves even more slowly now.',
  ),
  appeaseTextEarly: tells(
    'You say something nice about the tea.',
    'That comes too early. The judge wants to show an exhibit first.',
  ),
  appeaseTextGeno: tells('You say something nice about the tea.', 'It was their favorite. She tells you so.'),
  appeaseTextLate: tells('You thank her for the tea.', "The judge is thinking up the sentence. She doesn't hear you."),
  appeaseTextPost: tells('You thank her for the tea.', 'She asks you to say that again, for the jury.'),
  appeaseTextSus: tells(
    'You thank her for the tea.',
    "Kind words, from somebody who never countered the charge? She isn't listening.",
  ),
  payText: tells(
    'You drink your tea. You drink all of it.',
    'The court is silent. Not a drop is left.',
    'You hear forty very small pencils being put down.',
  ),
  payTextEarly: tells('You look for your gold.', "There's no fine yet. The judge hasn't found her napkin."),
  payTextGeno: tells('You reach for the cup.', "That one is somebody else's, she says."),
  payTextLate: tells('You reach for your cup.', 'It has been washed.'),
  payTextPost: tells('You reach for your cup.', "It's full again. That one is on the house."),
  payTextSus: tells('You look for your gold.', "The judge won't be paid by somebody who hasn't said thank you."),
  payTalkPost: says('Twice would be a tip, dear.'),

  // A function, unlike the two flirts after it, because `badSpider` has to be asked at the moment
  // of the flirt. The grim version has a line more than the other, so don't count on a fixed
  // length.
  act_flirt: () =>
    badSpider()
      ? tells('You tell her she has lovely eyes.', 'They have been crying, she says.')
      : tells('You tell her she has lovely eyes. You go through them one by one.'),
  act_flirt2: tells('You ask if the seat next to the judge is taken.'),
  act_flirt3: tells('You plead guilty, and wink.'),
  flirtReaction1: says('Is that a bribe? Go on.'),
  flirtReaction2: says('The judge is... Is it warm in here?'),
  flirtReaction3: says('Recess! RECESS!'),
};
