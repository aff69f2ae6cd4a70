/*
 * Stocks the shop of the two parrots and gives them their prompts and conversations. Small
 * builders turn a pair of pose names and some words into tagged lines, the talks are made of those
 * lines, and the table at the end ties the talks to menu topics by their position. Talks made with
 * `story` count in `SAVE.data.n`, while those made with `pager` touch no counter in the save here.
 * Wording that depends on the run sits in functions, so it is chosen when it is asked for.
 */
import type { ShopWords } from '#content/common/stage';
import { isKilled, isOver, isPlayerCruel } from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { nth, pager } from '#framework';
import { SAVE } from '#game/save';
import type { GossipLine } from '../../scenes/shops/gossiper';
import { adultEvac, isShowOver } from '../../story';
import { thriftWares } from '../../story/wares';
import { items } from '../items';
import { keys } from '../keys';
import { tell, think } from '../lines';

/** Pellox, on the left, knows the end of another story. */
const pellox = { waits: 0, agrees: 1, leans: 2, bursts: 3, doubts: 4, waves: 5, gasps: 6, tired: 7 } as const;
/** Yimmy, on the right, knows how it begins. */
const yimmy = {
  listens: 0,
  begins: 1,
  points: 2,
  checks: 3,
  remembers: 4,
  sighs: 5,
  gasps: 6,
  dances: 7,
  hops: 8,
  spins: 9,
} as const;
/**
 * The left parrot comes first, as in `posed`. Each name is checked against its own table, so a
 * pose that only the other parrot has does not compile.
 */
type Pose = readonly [pellox: keyof typeof pellox, yimmy: keyof typeof yimmy];

/**
 * Only the numbers reach the text: `['waves', 'dances']` becomes `{#k/5/7}`, and `['gasps',
 * 'gasps']` becomes `{#k/6/6}`. A pose can be renamed freely, but a new number changes what the
 * tag asks for.
 */
const posed = ([left, right]: Pose) => `{#k/${pellox[left]}/${yimmy[right]}}`;

/** First one says something, and then the other. */
const turns = (pose: Pose, left: string, right: string): GossipLine => ({
  b: `<16>${posed(pose)}${left}`,
  c: `<16>${right}`,
  s: false,
});
/** Yimmy and Pellox say it both at once. */
const both = (pose: Pose, left: string, right: string): GossipLine => ({ ...turns(pose, left, right), s: true });

/**
 * Makes a single string for both parrots. `aside(['tired', 'sighs'], 'That is not enough.')` gives
 * `<09>{#p/basic}{#k/7/5}* That is not enough.` The star is added once, so a text with a second
 * line has to bring its own, as `menuPrompt2` does.
 */
const short = (width: string, pose: Pose, line: string) => `<${width}>{#p/basic}${posed(pose)}* ${line}`;
const greeting = (pose: Pose, line: string) => short('23', pose, line);
const aside = (pose: Pose, line: string) => short('09', pose, line);

/**
 * The boards, the shelf and the selling texts all go by this one answer, so they turn into those
 * of an empty shop together.
 */
const isGone = () => adultEvac(true);

type Talk = readonly GossipLine[];

/** They tell something else each time, also to a player who comes back later. The last bears repeating. */
const story = (counter: 'shop_gossip_hub' | 'shop_gossip_tessop', pieces: readonly Talk[]) => (): GossipLine[] => [
  ...nth(pieces, SAVE.data.n[counter]++),
];

/**
 * `story` hands `nth` the count as it was before the increase: 0 tells the first piece, 1 the one
 * about room nine, 2 the last. The count isn't capped and grows past 2. Putting a new piece in the
 * middle shifts what a player with a saved count hears next. Within a turn, the end of the tale
 * stands before its beginning, because the arguments follow the seats, Pellox on the left.
 */
const hotel = story('shop_gossip_hub', [
  [
    both(['bursts', 'begins'], 'The HOTEL! Oh, the hotel!', 'The HOTEL! Oh, the hotel!'),
    turns(['leans', 'points'], '...and THAT is why it has no pool.', 'So there was this man with a bucket...'),
    turns(['agrees', 'checks'], '...and he still lives in the lift.', 'There were five slimes, once...'),
  ],
  [
    turns(['bursts', 'begins'], '...and it was his own FOOT!', 'Someone in room nine hears knocking...'),
    both(['gasps', 'gasps'], 'That was room nine?', "That's how it ended?"),
  ],
  [both(['tired', 'sighs'], "That's all we know.", "That's all we know.")],
]);

/**
 * Told while Nereth lives. After her death `talkText` calls `waiting` instead, and this counter
 * stays where it was.
 */
const scientist = story('shop_gossip_tessop', [
  [
    both(['leans', 'checks'], "She's in LOVE.", "She's in LOVE."),
    turns(['bursts', 'begins'], '...with a cape and a spear!', 'Someone tall comes to the lab door...'),
    turns(
      ['agrees', 'remembers'],
      '...and then she hides under the desk.',
      'Every Tuesday she puts on the good coat...',
    ),
  ],
  [
    turns(['doubts', 'points'], '...and the other seat had a coat on it.', 'She always buys two tickets...'),
    both(['waits', 'sighs'], '...', 'Oh.'),
    both(['agrees', 'hops'], "We'll sell the coat!", "We'll sell the coat!"),
  ],
  [both(['waves', 'dances'], 'We never said a word!', 'We never said a WORD!')],
]);

/** Nereth is dead, and Tessop still waits for her knock. */
const waiting = pager.create(
  0,
  (): GossipLine[] => [
    turns(['tired', 'sighs'], '...and no one knocks.', 'Every Tuesday she puts on the good coat...'),
    both(['waits', 'listens'], "That's how it ends?", "That's how it goes on?"),
  ],
  (): GossipLine[] => [both(['waits', 'listens'], '...', '...')],
);

/**
 * Both pages are functions, so each looks at the run when its turn comes. The second repeats the
 * tests for the two sad cases of the first; change them in both places, or a cheerful page may
 * follow a silent one.
 */
const show = pager.create(
  0,
  (): GossipLine[] => {
    // Tested first, so Vexalon's death outweighs the rest, whether or not the last show has been.
    if (SAVE.data.b.killed_vexalon)
      return [
        turns(
          ['tired', 'sighs'],
          '...and then it was just snow on the screen.',
          'He came on, as he does every night...',
        ),
        both(['waits', 'listens'], "That's the same story.", 'Oh. So it is.'),
      ];
    // Zeffa's death counts only until the last show. After it, this talk is about the show,
    // whether she lives or not.
    if (!isShowOver() && SAVE.data.b.killed_zeffa)
      return [
        turns(['tired', 'sighs'], '...and no one has asked for it since.', 'Zeffa comes on with a long list...'),
        both(['waits', 'listens'], "We don't tell that one.", "We don't tell that one."),
      ];
    // Vexalon is alive from here on. Without `a_state_wendimoop` he has only his cameras to say
    // good night to.
    if (isShowOver() && !SAVE.data.b.a_state_wendimoop)
      return [
        turns(['leans', 'begins'], '...and all of them blink back.', 'He says good night to his cameras...'),
        both(['agrees', 'hops'], 'They fit!', 'They FIT!'),
      ];
    // If the show is over, `a_state_wendimoop` must be set by now, since the case without it has
    // returned above; hence the soup at a table. The other half is left for a run before the last
    // show in which both Vexalon and Zeffa live.
    return isShowOver()
      ? [
          turns(['bursts', 'begins'], '...and he had SOUP! At a TABLE!', 'He leaves the stage in a wheelbarrow...'),
          both(['gasps', 'gasps'], 'They fit!', 'They FIT!'),
          both(['waves', 'dances'], 'After nine years!', 'After nine YEARS!'),
        ]
      : [
          turns(
            ['bursts', 'begins'],
            '...and the WIG stayed on!',
            'Someone stands there on the stage, and he sings...',
          ),
          turns(['leans', 'points'], '...so he married the piano.', 'And in the second verse he looks at someone...'),
          both(['doubts', 'checks'], 'Is that what happened?', 'Is that what happened?'),
        ];
  },
  (): GossipLine[] =>
    SAVE.data.b.killed_vexalon || (SAVE.data.b.killed_zeffa && !isShowOver())
      ? [both(['waits', 'listens'], '...', '...')]
      : [both(['agrees', 'hops'], "That's how WE'LL tell it.", "That's how WE'LL tell it.")],
);

/**
 * Only the first page depends on `isOver()`. In their introduction each names the other: the left
 * line is Pellox's, and it says who Yimmy is.
 */
const themselves = pager.create(
  0,
  (): GossipLine[] =>
    isOver()
      ? [
          both(['bursts', 'dances'], "We're LEAVING!", "We're LEAVING!"),
          turns(['agrees', 'begins'], '...and they never had to wait again.', 'Two parrots are waiting for a ship...'),
          both(['waves', 'hops'], 'They FIT!', 'They FIT!'),
        ]
      : [
          turns(['agrees', 'listens'], "She's Yimmy.", "She's Pellox."),
          turns(['leans', 'begins'], 'I know how it ends.', 'I know how it begins.'),
          both(['tired', 'sighs'], "It's never the same one.", "It's never the same one."),
          both(['doubts', 'remembers'], "We'd love to hear ONE whole story.", "We'd love to hear ONE whole story."),
        ],
  (): GossipLine[] => [
    turns(['leans', 'begins'], '...and that was us.', 'Two sisters open a shop...'),
    both(['gasps', 'gasps'], 'Wait.', 'WAIT.'),
  ],
);

/** Yimmy and Pellox sell what others have had, and what they have heard. */
export const n_shop_gossip: ShopWords<GossipLine | string> = {
  ...shopBoards(isGone),
  // The mystery ware is a key and has its name in `keys`; the others are looked up as items, so
  // `laser` becomes `i_laser`. The `as const` keeps the exact names in the type, which lets the
  // compiler notice a ware without an item.
  item: () =>
    shelf(thriftWares(), isGone(), name =>
      name === 'mystery' ? keys.k_mystery.name : items[`i_${name}` as const].name,
    ),
  // Keyed by ware and not by place, while `thriftWares()` says which wares count. It is the same
  // call that fills the shelf, so names and descriptions follow one list.
  itemInfo: () =>
    aboutEach(thriftWares(), {
      trash: 'Heals some.\nIt used to\nbe lunch.',
      laser_x: 'WEAPON\n($(x) AT)\nAn angry\nlamp.',
      laser: 'WEAPON\n($(x) AT)\nSix beams.\nCount them.',
      visor_x: 'ARMOR\n($(x) DF)\nOrange\nfoil.',
      visor: 'ARMOR\n($(x) DF)\nMore time\nto aim.',
      mystery: 'KEY\nIt opens\nsomething.\nSomewhere.',
    }),
  menuPrompt1: () =>
    greeting(
      ['agrees', 'begins'],
      isOver() ? "Come in! It's all free to a good home! Almost free!" : 'Come in! We were just talking about you!',
    ),
  menuPrompt2: greeting(['waits', 'checks'], "Don't mind us.\n* We're just whispering."),
  itemPrompt: aside(['waits', 'points'], 'All of it was new ONCE!'),
  talkPrompt: aside(['leans', 'checks'], 'You heard it HERE!'),
  itemPurchase: [
    aside(['waves', 'hops'], 'Sold! To YOU!'),
    aside(['doubts', 'sighs'], 'People will talk.'),
    aside(['tired', 'sighs'], 'That is not enough.'),
    bagIsFull,
  ],
  // The dots carry no pose tag, as there's no one left to strike a pose.
  itemUnavailable: () => (isGone() ? '<09>{#p/basic}...' : aside(['agrees', 'listens'], 'You have the key!')),
  sell1() {
    // This has to come first, or the absent sisters would answer. The amount stays open as `$(x)`,
    // here and in the talk about the teapot, and has to be filled in by whoever shows the text.
    if (isGone()) return think('You take $(x)G out of a teapot.');
    return isPlayerCruel()
      ? [
          both(['gasps', 'gasps'], 'Our TEAPOT?', 'Our TEAPOT?'),
          both(['tired', 'sighs'], "There's $(x)G in it.", "It's for tea."),
        ]
      : [
          turns(['doubts', 'points'], '...and it was still warm.', 'Someone brings us a thing...'),
          both(['agrees', 'sighs'], "We've got enough things.", "We've got enough things."),
        ];
  },
  sell2: () =>
    isGone() ? tell("There's nothing left to take.") : [both(['tired', 'sighs'], 'No more things!', 'No more things!')],
  note: () =>
    isOver()
      ? tell('"GONE. YIMMY KNOWS WHY. PELLOX KNOWS WHERE."')
      : tell('"SO SOMEONE CAME DOWN THE HALL"', 'Below it, in another hand: "AND WE GOT AWAY."'),
  // Titles and `talkText` belong together by position: four talks for the first four titles, while
  // the goodbye is kept apart in `exit`. The second title follows `isShowOver()`, which `show`
  // asks as well.
  talk: () => ['Who Are You?', isShowOver() ? 'The Last Show' : 'The Opera', 'The Hotel', 'Tessop', 'Exit'],
  talkText: [themselves, show, hotel, () => (isKilled('foundry_nereth') ? waiting() : scientist())],
  exit: () => [both(['waves', 'hops'], "Goodbye! We won't say a word!", "Goodbye! We won't say a WORD!")],
};
