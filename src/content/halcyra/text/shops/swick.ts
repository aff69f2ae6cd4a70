/*
 * Runs Snelliwick's burger shop: what is on the shelf, what he says over it, and what he tells
 * when asked. The state of the run picks the words: he is leaving once `isOver()` holds, afraid
 * while `isFeared()` does, and at work otherwise, with sadder lines if Vexalon or Zeffa is dead.
 * Each talk passes through `dread`, which lets fear answer first, and then goes on to a `story`
 * with a counter in the save or to a `pager` without one here. Once `haveAllFled()` holds, the
 * shelf and the till are those of an empty shop.
 */
import type { ShopWords } from '#content/common/stage';
import { handsFull } from '#content/common/story/bag';
import { haveAllFled, isOver, isPlayerCruel } from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { KintarUtils, type Provider } from '#engine/core';
import { nth, pager } from '#framework';
import { SAVE } from '#game/save';
import { isOperaOff, isShowOver } from '../../story';
import { burgerWares, isFeared } from '../../story/wares';
import { items } from '../items';
import { tell, think } from '../lines';

const poses = { smile: 0, grin: 1, side: 2, fear: 3, tired: 4, cry: 5, sigh: 6 } as const;
/**
 * Each line brings its own pose, so his face can change in the middle of a talk. A pose that isn't
 * in the table does not compile.
 */
type Said = readonly [pose: keyof typeof poses, line: string];

/**
 * Takes the width first and the lines later. Each line gets the width and a pose, but only the
 * first gets `{#p/basic}`, as index 0 counts as false. At width 30, `['fear', 'Hi']` and `['side',
 * 'Oh']` become `<30>{#p/basic}{#k/3}* Hi` and `<30>{#k/2}* Oh`.
 */
const boxed =
  (width: string) =>
  (...lines: Said[]): string[] =>
    lines.map(([pose, line], index) => `<${width}>${index ? '' : '{#p/basic}'}{#k/${poses[pose]}}* ${line}`);

/** Snelliwick, in his wide box, over his menu, and beside his lists. */
const swick = boxed('30');
/**
 * One line goes in and one comes out, so `[0]` is always there and turns the list into the plain
 * string a prompt needs.
 */
const greeting = (pose: Said[0], line: string): string => boxed('23')([pose, line])[0];
const aside = (pose: Said[0], line: string): string => boxed('09')([pose, line])[0];

const isHostDead = () => SAVE.data.b.killed_vexalon;

/**
 * The topic is for the menu and isn't spoken; `tell` cuts it off before the lines go into the box.
 */
type Piece = readonly [topic: string, ...lines: Said[]];
type Counter = 'shop_swick_advice' | 'shop_swick_hub' | 'shop_swick_vxo1' | 'shop_swick_vxo2';

/**
 * Snelliwick tells something one piece at a time, also to a player who comes back later. The last one bears repeating.
 */
const story = (counter: Counter, pieces: readonly Provider<Piece>[]) => {
  // Looks at the count without moving it, so the menu can ask for the topic as often as it likes.
  // A piece may be a function, and is then worked out anew at each look.
  const piece = () => KintarUtils.provide(nth(pieces, SAVE.data.n[counter]));
  return {
    // Yellow marks a further piece that hasn't been told. `in` asks whether the count is still an
    // index of the list: with the three pieces of `advice`, 0 is plain, 1 and 2 are yellow, and
    // from 3 on the last topic stays plain.
    topic: () => (SAVE.data.n[counter] in pieces && SAVE.data.n[counter] > 0 ? `§fill=#ff0§${piece()[0]}` : piece()[0]),
    tell(): string[] {
      const [, ...lines] = piece();
      // Must come after the piece has been read. The other way round, the first piece would be
      // skipped, and the lines wouldn't belong to the topic that was chosen in the menu.
      SAVE.data.n[counter]++;
      return swick(...lines);
    },
  };
};

const advice = story('shop_swick_advice', [
  [
    'Advice',
    ['smile', 'Advice is free! That is on the menu, in very small letters!'],
    ['side', "Never tell them you can juggle. I did, on my first day. Now I'm also the entertainment."],
  ],
  [
    'More Advice',
    ['grin', 'If you have to smile all day, think of something nice!'],
    ['tired', 'I think of the door.'],
  ],
  ['Last Advice', ['sigh', "Don't take advice from someone in a paper hat."]],
]);

/** Whether Snelliwick has thrown his yarn at Zeffa before an audience. */
const wasOnStage = () => !(SAVE.data.b.ubershortcut || SAVE.data.b.killed_zeffa || isOperaOff());

/**
 * The second piece is a function, because whether he was on stage isn't settled when the module
 * loads. Its topic is the same either way. The last two pieces share a topic, too, so there the
 * menu changes only in colour: yellow at counts 2 and 3, plain from 4.
 */
const job = story('shop_swick_hub', [
  [
    'Your Job',
    ['smile', "I'm Snelliwick! It says SWICK on the badge. They pay by the letter!"],
    ['side', 'Every Swick comes with a smile. I signed for it. I thought it was for a package.'],
  ],
  () =>
    wasOnStage()
      ? [
          'Your Dream',
          ['smile', "I wanted to be an actor! I've been in one thing!"],
          ['side', 'I ran on, threw a ball of yarn, and ran off again. I was looking for the kitchen.'],
          ['grin', 'They CLAPPED!'],
        ]
      : [
          'Your Dream',
          ['smile', 'I wanted to be an actor! I know a part by heart! It has one line!'],
          ['side', 'The waiter comes in and says: "Dinner is served."'],
          ['grin', 'I say it to the buns!'],
        ],
  [
    'Your Smile',
    ['tired', "Can I show you something? This is my face when I don't smile."],
    ['sigh', '...'],
    ['smile', "That was nice. Please don't tell anyone."],
  ],
  ['Your Smile', ['sigh', '...'], ['smile', 'Thank you.']],
]);

/**
 * Gives way to `after` once the last show is over. That one has its own counter, so it starts with
 * its first piece, however much of this has been heard.
 */
const host = story('shop_swick_vxo1', [
  [
    'Vexalon',
    ['smile', 'He owns the shop! And the sign! And, on paper, my eyebrows!'],
    ['side', 'He comes by on Fridays to taste one fry. He has no mouth. The fry goes in a drawer.'],
  ],
  [
    'The Drawer',
    ['side', 'I looked inside. There are nine years of fries in it, one for each Friday.'],
    ['tired', 'Each has a little label. "GOOD." "VERY GOOD." "SWICK WAS SAD."'],
  ],
  ['The Drawer', ['smile', "I try to smile on Fridays. Not because it's in the contract."]],
]);

/** Since Vexalon isn't on anymore. */
const after = story('shop_swick_vxo2', [
  () => [
    'The Last Show',
    ['side', 'He called me after the show. Himself! Not the voice that calls for him.'],
    // He is alone, unless his cousins have fetched him.
    [
      'grin',
      SAVE.data.b.a_state_wendimoop
        ? 'He asked for two burgers to take home! TWO!'
        : 'He asked for ONE fry! He usually waits until Friday!',
    ],
    ['sigh', 'I asked: with a smile? He said: only if you have one to spare.'],
  ],
  ['The Last Show', ['smile', 'I had one to spare.']],
]);

/**
 * Nothing in these pages depends on the run, so they are put together once, at loading. While they
 * are told, the counters of `host` and `after` stand still.
 */
const mourning = pager.create(
  0,
  swick(
    ['smile', "He's not coming on Friday."],
    ['cry', "I'm still smiling. It's in the contract. No one told me I could stop."],
  ),
  swick(['cry', 'I put a fry in the drawer.']),
);

/**
 * One talk for each title in the menu he has once `isOver()` holds: hello, plans, lamps and
 * burgers, in the order of that list.
 */
const packing = {
  hello: pager.create(
    0,
    swick(
      ['grin', 'Everything must go! Me, too! I GAVE NOTICE!'],
      ['side', 'I gave it to myself. There was no one else here. I took it very well.'],
    ),
    swick(['smile', "This is a real one. Look! It's a little crooked."]),
  ),
  plans: pager.create(
    0,
    swick(
      ['smile', "I'm going to open a restaurant where no one has to smile."],
      ['grin', 'People will come in, and FROWN, and have seconds!'],
    ),
    swick(['smile', 'You can be the first. Bring your worst face.']),
  ),
  lamps: pager.create(
    0,
    swick(['side', 'I gave one of the heat lamps to a moth. They looked so happy together.']),
    swick(['smile', "I'm invited to dinner. I'm not cooking."]),
  ),
  burgers: pager.create(
    0,
    swick(
      ['smile', "They get cheaper every hour. By tonight I'll be paying YOU."],
      ['side', "Please don't wait until tonight."],
    ),
    swick(['smile', "Have a napkin. I've got nine thousand."]),
  ),
};

/** Zeffa works here, when she isn't on her break. */
const colleague = pager.create(
  0,
  swick(
    ['smile', "She's back at the grill! Her break was over in SPRING!"],
    ['side', 'She flips the burgers into the shop next door. They send them back with a card.'],
    ['grin', 'And she SINGS! People order slowly now, to hear the end!'],
  ),
  swick(['smile', "She asked if she could stay late. I'd been waiting to ask HER."]),
);
/**
 * Takes the place of `colleague` once Zeffa is dead. The title in the menu is her name in both
 * cases.
 */
const missed = pager.create(
  0,
  swick(
    ['side', 'Her break was over in spring. I never wrote it down.'],
    ['sigh', 'She used to sing at the grill. I told her to keep it down.'],
    ['cry', 'Her apron is still on the hook. I hang mine next to it.'],
  ),
  swick(['cry', "I turned the radio on. It's not the same. It's in tune."]),
);

/** A player whom Snelliwick is afraid of gets an answer to everything, and it is always the same one. */
const fear = pager.create(
  0,
  swick(
    ['fear', "Yes! Of course! Whatever you say! I've got boxes! Look, so many boxes!"],
    ['fear', 'Would you like to make that a large mistake? I mean MEAL!'],
  ),
  swick(['fear', 'Ha ha! I have a smile here for you! Where do you want me to put it?']),
  swick(['fear', '...']),
);

/**
 * While he is afraid, the real talk isn't called at all, so its counter doesn't move and nothing
 * is lost for later. All four topics share the one `fear` pager, so its pages carry on from one
 * topic to the next. `isOver()` ends this even if `isFeared()` still holds.
 */
const dread = (tells: () => string[]) => (): string[] => (isFeared() && !isOver() ? fear() : tells());

const itemPrompt = () => (isFeared() ? aside('fear', 'T-take your pick!') : aside('smile', 'All of it is hot!'));

/** The burger clerk smiles by contract. */
export const n_shop_swick: ShopWords = {
  ...shopBoards(haveAllFled),
  item: () => shelf(burgerWares(), haveAllFled(), name => items[`i_${name}` as const].name),
  // The wares ending in `_x` have words of their own, so a new ware needs an entry under its exact
  // name. The healing is left open as `$(hp)`, and the short lines are broken by hand.
  itemInfo: () =>
    aboutEach(burgerWares(), {
      galaxelle_x: 'Heals $(hp)\nHP. It is\na cake.\nIs it?',
      legendary_hero_x: 'Heals $(hp)\nHP. Runs\nfrom a\nfight.',
      dazzlebun_x: 'Heals $(hp)\nHP. Has\nbeen\npolished.',
      face_steak_x: 'Heals $(hp)\nHP. Looks\nat you.',
      galaxelle: 'Heals $(hp)\nHP. A cake\nwith a sky\non top.',
      legendary_hero: 'Heals $(hp)\nHP. Brave,\nfor a bun.',
      dazzlebun: 'Heals $(hp)\nHP. Very\nshiny.',
      face_steak: 'Heals $(hp)\nHP. It is\nhis best\nside.',
    }),
  // The first match wins, so the order is part of the meaning. If he is afraid and Vexalon is
  // dead, fear speaks; if Vexalon and Zeffa are both dead, only the line about included smiles is
  // heard.
  menuPrompt1() {
    if (isOver()) return greeting('grin', "Hello! I'm happy! On my own time!");
    if (isFeared()) return greeting('fear', "W-welcome! You're the only one in line!");
    if (isHostDead()) return greeting('cry', "Welcome to Snelly's. Smiles are included.");
    if (SAVE.data.b.killed_zeffa) return greeting('sigh', "Welcome to Snelly's. We're one short today.");
    return greeting('smile', "Welcome to Snelly's! Would you like to make that a large mistake?");
  },
  menuPrompt2() {
    // `greeting` puts a star before the first line only, so the second one brings its own after
    // the line break.
    if (isOver()) return greeting('grin', 'Anything else?\n* It all has to go!');
    return isFeared()
      ? greeting('fear', 'Anything else? Anything!')
      : greeting('grin', 'Anything else?\n* I have until ten.');
  },
  itemPrompt,
  talkPrompt() {
    if (isOver()) return aside('grin', 'Talk? I have time.');
    if (isFeared()) return aside('fear', 'T-talk? To ME?');
    // With Vexalon dead there is no boss to look out for. The words are then the same as those for
    // `isOver()`, but the face is tired and not grinning.
    return isHostDead() ? aside('tired', 'Talk? I have time.') : aside('side', 'Quick! The boss is out.');
  },
  // These are told apart by position, in the same order as in the other shop: a sale comes first,
  // too little money third, and a full bag last. Keep all four places filled.
  itemPurchase: () => [
    isFeared() ? aside('fear', 'Enjoy! Or not!') : aside('grin', 'Enjoy! It likes you!'),
    aside('sigh', 'Phew. One less to wrap.'),
    aside('side', "You're a little short."),
    haveAllFled() ? bagIsFull : aside('smile', 'Your bag is full!'),
  ],
  itemUnavailable: () => (haveAllFled() ? '<09>{#p/basic}...' : aside('side', 'He only had one face.')),
  sell1() {
    // Asked before anything else, because he isn't there to be afraid or to joke.
    if (haveAllFled()) return think('You take $(x)G from behind the counter.');
    // What he offers is free, so only room in the bag matters: `handsFull()` changes the second
    // line, while the first stays the same.
    if (isFeared())
      return swick(
        ['fear', "The register? It's empty! They pay me in coupons!"],
        handsFull()
          ? ['fear', "Here! It's on the house! Your bag is FULL? I'll hold it! I can hold it ALL DAY!"]
          : ['fear', "Here! It's on the house! It's the last order! PLEASE let it be the last order!"],
      );
    // Reached only if he is there and not afraid, so even a cruel player can still get the joke
    // about the police.
    return isPlayerCruel()
      ? swick(['side', "That's the cash register. If it opens, I have to smile at the police."])
      : swick(
          ['smile', "You'd like to sell something to a burger place?"],
          ['side', 'We did that once. It was a shoe. It sold out.'],
        );
  },
  // Keeps the order of `sell1`: first the empty shop, then fear, then the joke, which picks up the
  // shoe from there.
  sell2() {
    if (haveAllFled()) return tell("There's nothing left to take.");
    return isFeared() ? swick(['fear', "That was all I had! I'm sorry!"]) : swick(['smile', 'No more shoes!']);
  },
  note: () => tell('"I LEFT THE LAMPS ON FOR THE BUNS."', '"THE SMILE IS IN THE LOST AND FOUND."'),
  // Titles and `talkText` are matched by position, and both ask `isOver()`; a change to one list
  // needs the same change in the other. The third title picks between `after` and `host` by the
  // same test as its talk, so that topic and lines come from one story.
  talk: () =>
    isOver()
      ? ['Say Hello', 'The Future', 'The Lamps', 'The Burgers', 'Exit']
      : [job.topic(), advice.topic(), (isShowOver() ? after : host).topic(), 'Zeffa', 'Exit'],
  talkText: [
    dread(() => (isOver() ? packing.hello() : job.tell())),
    dread(() => (isOver() ? packing.plans() : advice.tell())),
    dread(() => {
      // Comes before the question about Vexalon, because the third title is then about the lamps.
      if (isOver()) return packing.lamps();
      // Has to come before `isShowOver()`, since `after` has Vexalon calling him and asking for
      // food.
      if (isHostDead()) return mourning();
      return (isShowOver() ? after : host).tell();
    }),
    dread(() => (isOver() ? packing.burgers() : SAVE.data.b.killed_zeffa ? missed() : colleague())),
  ],
  // Asks in the same order as the welcome, but leaves out the sad cases: the deaths of Vexalon and
  // Zeffa don't change the goodbye.
  exit() {
    if (isOver()) return swick(['grin', "Goodbye! I'm smiling because I WANT to!"]);
    return isFeared()
      ? swick(['fear', "Goodbye! Come again! You don't HAVE to come again!"])
      : swick(['smile', 'Goodbye! Please rate my smile on the way out!']);
  },
};
