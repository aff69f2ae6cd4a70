/*
 * Supplies the words of a shop whose keeper sells flakes, buys things and can be sent to college.
 * Two switches shape the speech: the saved flag colleg picks between breathless and punctuated
 * lines, and isFeared() picks between usual and timid ones until isOver(). The helpers learned and
 * wary wrap these choices in functions, so text built once at load still follows the save when it
 * is spoken. The labels from talk() match talkText by position, and both test for the ending
 * first.
 */
import type { ShopWords } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { SAVE } from '#game/save';
import { armorprice, isFeared, yibbgone } from '../../story';
import { COLLEGE, yibbWares } from '../../story/wares';
import { tell, think } from '../lines';

/**
 * The numbers go straight into the {#k/...} mark of a line, so they have to match the keeper's
 * pictures. Callers use only the names.
 */
const poses = { calm: 0, wide: 1, worried: 2, dreaming: 3, pleading: 4, dizzy: 5, screaming: 6 } as const;
type Said = readonly [pose: keyof typeof poses, line: string];

/**
 * Takes the width first and returns a function for the lines. Only the first line names the
 * speaker, because index 0 counts as false: with width 30, a 'wide' line A and a 'calm' line B
 * become "<30>{#p/yibb}{#k/1}* A" and "<30>{#k/0}* B". Widths are strings so that '09' keeps its
 * zero.
 */
const boxed =
  (width: string) =>
  (...lines: Said[]): string[] =>
    lines.map(([pose, line], index) => `<${width}>${index ? '' : '{#p/yibb}'}{#k/${poses[pose]}}* ${line}`);

const yibb = boxed('30');
/**
 * A prompt is a single string, so the one line is taken out of the list that boxed() returns. The
 * same goes for aside(), which differs only in width.
 */
const greeting = (pose: Said[0], line: string): string => boxed('23')([pose, line])[0];
const aside = (pose: Said[0], line: string): string => boxed('09')([pose, line])[0];

/** Words from before and after the keeper's year at college, where they learn to pause. */
const learned =
  <Words>(before: Words, after: Words) =>
  (): Words =>
    SAVE.data.b.colleg ? after : before;

/** The keeper's usual words, and those for a player whom the village fears. */
const wary =
  <Words>(usual: () => Words, afraid: () => Words) =>
  (): Words =>
    isFeared() && !isOver() ? afraid() : usual();

/**
 * Kept in a constant because the object below needs it three times: to spread it, and to reach
 * menuPrompt3 and itemPurchasePrompt, the second of which is hidden by a key of the same name.
 */
const boards = shopBoards(yibbgone);
/** What stands on the shelf. */
const labels = {
  flakes: 'Flakes',
  free: 'Free Flakes',
  sale: 'Flakes on Sale',
  dear: 'Expensive Flakes',
  yibbyarmor: 'Yibbie Armor',
  college: 'College',
};

/** Sells flakes, buys everything, and would like to know more. */
export const n_shop_yibb = {
  ...boards,
  // Each name from yibbWares() has to have an entry in labels. The same flake is sold under four
  // names, so its price mood shows up here and in itemInfo as if it were four wares.
  item: (armor: number): string[] => shelf(yibbWares(armor), yibbgone(), name => labels[name]),
  itemInfo: (): string[] =>
    aboutEach(yibbWares(), {
      flakes: 'Heals $(hp) HP\nIt is a\nflake.',
      free: 'Heals $(hp) HP\nIt is a\nflake.',
      sale: 'Heals $(hp) HP\nThe same\nflake, but\nquick!',
      dear: 'Heals $(hp) HP\nThe same\nflake. It\nis proud.',
      yibbyarmor: 'ARMOR\n($(x) DF)\nFights get\ntoo easy.',
      college: 'One year\nof college\nfor the\nkeeper.',
    }),
  itemPrompt: learned(aside('calm', 'All of it is flakes!'), aside('calm', 'Flakes. And. Armor.')),
  itemPurchase: [
    aside('screaming', 'THANK YOU!'),
    aside('calm', 'Bnfl wibb gmpf.'),
    aside('worried', 'But that is not many G!'),
    bagIsFull,
  ],
  // Both conditions are needed: during the ending, a ware that still costs something gets the
  // ordinary question from boards.
  itemPurchasePrompt: (isFree: boolean): string =>
    isOver() && isFree ? 'Take it\nand run\nit is free?' : boards.itemPurchasePrompt(),
  itemSellPrompt: 'Sell it for\n$(x)G?',
  // With the keeper gone the line is written out by hand, since aside() would add the keeper's
  // voice and face.
  itemUnavailable: (): string => (yibbgone() ? '<09>{#p/basic}...' : aside('worried', 'You have the armor!')),
  itemRestricted: aside('worried', 'What is it no!'),
  menuPrompt1: wary(
    learned(
      greeting('calm', "Hello flakes are two or four or twenty it's the same flake!"),
      greeting('calm', 'Hello, comma, I have flakes. Period.'),
    ),
    learned(
      greeting('calm', "Hello we have flakes we have no one else here it's only flakes"),
      greeting('calm', 'Hello, comma, I am alone here. Period.'),
    ),
  ),
  menuPrompt2: boards.menuPrompt3,
  sell1: yibb(
    ['worried', "That's the register it's only resting!"],
    ['pleading', 'Please no it has a family of coins!'],
  ),
  sell2: yibb(['dreaming', "I'm sitting on it now and it's warm!"]),
  steal1: think('You take $(x)G from behind the counter.'),
  steal2: tell("There's nothing left to take."),
  note: (): string[] =>
    tell('"WE ARE NOT BEHIND THE WALL WHAT WALL"', '"THE FLAKES ARE FREE PLEASE WATER THE MUSHROOM"'),
  // Five labels, of which the first four have answers in talkText. The second label changes with
  // colleg exactly as its answer does, so the two tests must be kept alike.
  talk(): string[] {
    if (isOver()) return ['Good News', 'The Future', 'The Secret', 'The Shop', 'Exit'];
    return ['Say Hello', SAVE.data.b.colleg ? 'The Armor' : 'About You', 'Yibbie History', 'The Shop', 'Exit'];
  },
  talkPrompt: learned(aside('calm', 'Hello I am one!'), aside('calm', 'Ask me. A question.')),
  talkText: [
    (): string[] =>
      isOver()
        ? yibb(
            ['screaming', "We're going to the new world and it's NEW!"],
            ['calm', 'All seven of us and the egg and you that makes nine no eight no yes!'],
          )
        : wary(
            learned(
              yibb(['calm', 'Hello yes hello!'], ['wide', 'You said it first I was going to!']),
              yibb(['calm', 'Hello. I have learned that it comes at the beginning.']),
            ),
            learned(
              yibb(['pleading', 'Hello no yes hello was that all please']),
              yibb(['pleading', 'Hello. It comes at the beginning. I hope there is more after it.']),
            ),
          )(),
    (): string[] => {
      // The ending is tested before colleg, so the armor isn't discussed any more. The brackets at
      // the end call the function that learned() returns, and without them the slot would give
      // back a function instead of lines.
      if (isOver())
        return learned(
          yibb(['dreaming', "I'll go to college there'll be a college there's going to be sky!"]),
          yibb(['dreaming', 'I shall teach. The subject is commas.']),
        )();
      // From here on colleg is known to be set, which is why the armor speech below needs no
      // learned() around it.
      if (!SAVE.data.b.colleg)
        return yibb(
          ['calm', 'I sell flakes I live in the box I have a cup!'],
          ['dreaming', "I'd like to know what comes after a sentence but college is 1000G!"],
        );
      return [
        ...yibb(
          ['calm', 'I have made an armor. I wrote my paper on it.'],
          ['worried', 'It makes every fight very, very easy. That is not fair to the fights.'],
          ['calm', 'The professor threw a chair at it. The chair did not pass.'],
          ['wide', 'So it is {@fill=#ff0}cheaper for those who fall often{@fill=#fff}. I count.'],
          ['pleading', 'I do not LIKE that I count.'],
        ),
        ...(armorprice() <= COLLEGE
          ? yibb(['worried', 'You have fallen very often. It is really very cheap now.'], ['pleading', 'Are you well?'])
          : yibb(
              ['calm', 'You get up a lot. So it is expensive. Congratulations!'],
              ['pleading', 'But if you ever run out of ideas, it is here. I hope not.'],
            )),
      ];
    },
    (): string[] => {
      // The opening lines are the same for both states of colleg, and only the last remark is
      // chosen by learned(), then spread into the same list.
      if (isOver())
        return [
          ...yibb(
            ['calm', 'The statue has a button on its back no one knows that everyone knows!'],
            ['wide', 'You go behind it and press and it says a riddle!'],
          ),
          ...learned(
            yibb(['calm', "We don't know the answer we don't know the question!"]),
            yibb(['worried', 'I have a degree now. I still do not get it.']),
          )(),
        ];
      return learned(
        yibb(['calm', "First we were here then we stayed it's very long there's a wall of it!"]),
        yibb(['calm', 'We have a statue. It says that we won. I have looked it up. It was a raffle.']),
      )();
    },
    (): string[] =>
      isOver()
        ? yibb(['calm', "It's closing so everything is free so everyone's coming so it's open!"])
        : learned(
            yibb(['calm', "You should go to the shop it's here you're in it well done!"]),
            yibb(['calm', 'It is a box. I used to think it was a shop. It is both.']),
          )(),
  ],
  colleg1: yibb(
    ['wide', "That's a thousand that's a THOUSAND that's so many ones!"],
    ['worried', "I'll make you proud I'll learn everything I'll be right back!"],
    ['screaming', 'COLLEGE!'],
  ),
  colleg2: yibb(['wide', 'Good. Morning. That is two sentences.'], ['calm', 'I can sell new things now. I made one.']),
  sellExit: 'Exit',
  sellValue: '$(x)G',
  // A function, because the flag is read inside one of its lines. Written as a fixed list like
  // sellStory2, it would keep whatever colleg was when the module loaded. The $(x) marks are left
  // in for the name of the thing being sold.
  sellStory1: (): string[] =>
    yibb(
      ['wide', "That's a $(x) you have a $(x)!"],
      ['worried', 'I never had one not when I was small and not when I was smaller!'],
      [
        'pleading',
        SAVE.data.b.colleg ? "I'm saving. For more college. But still!" : "I'm saving for college but still!",
      ],
      ['dizzy', 'A $(x)!'],
    ),
  sellStory2: yibb(['worried', 'But but but...'], ['pleading', '...buuuuuuuut!']),
  sellStory3: learned(
    yibb(['dreaming', 'One day you will want one and it will be ME who has it!']),
    yibb(['dreaming', 'I see. This is called irony. We had that on Thursdays.']),
  ),
  exit: wary(
    learned(yibb(['calm', 'Goodbye hello!']), yibb(['calm', 'Goodbye. Period.'])),
    learned(yibb(['calm', 'Goodbye goodbye goodbye']), yibb(['calm', 'Goodbye. Please.'])),
  ),
} satisfies Omit<ShopWords, 'item' | 'sell1' | 'sell2'> & Record<string, unknown>;
