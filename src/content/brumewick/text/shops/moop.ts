/*
 * Supplies what Sullimoop says and shows as a shopkeeper, most of it chosen from the save at the
 * moment the shop asks. The order of the branches decides which fact about the player he mentions
 * when several are true. Once moopGone holds, the shelf, the selling lines and the answer about an
 * unavailable item switch to wordings without him. The menu label for his latest news and the talk
 * behind it come from one ordered list of topics, so the two agree as long as the save stays the
 * same between both calls.
 */
import type { ShopWords } from '#content/common/stage';
import { haveAllFled, isOver, isPlayerCruel } from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { moopGone } from '../../story';
import { moopWares } from '../../story/wares';
import { items } from '../items';
import { sullimoop, tell, think } from '../lines';
import { moop } from './lines';

/** What Sullimoop has left in writing is heard in his voice. */
const written = (...lines: string[]) => [...tell('There is a note.'), ...sullimoop(...lines)];

/**
 * parting() is compared with these, and four of them are also computed keys in latestPiece. They
 * have to be distinct, or one piece would overwrite another there. Nothing is keyed for cheered
 * and unmet, which get the sentence after the ??.
 */
const { cheered, charmed, struckSulking, awkward, struck, unmet } = outcome.wastelands_sullimoop;
/**
 * madDummy holds the outcomes of an encounter, while at.madDummy further down is a point in the
 * plot. The first is compared with a state field and the second with SAVE.data.n.plot, so they
 * can't stand in for each other.
 */
const { foundry_maddummy: madDummy, wastelands_morvena } = outcome;

/** How Sullimoop and the player have parted in the Outlands. */
const parting = () => SAVE.data.n.state_wastelands_sullimoop;

/** What comes after his first words to somebody who was good to him. */
const wonder = () =>
  isPlayerCruel()
    ? "You look as if something happened. It wasn't me. I usually say that first."
    : "What have you been up to? You needn't say. I'd only worry.";

/**
 * Gives the first hello only; talkText follows it with a different page. The end of the run
 * outranks the refusal on television, and that outranks how the two parted. Somebody who cheered
 * him up and also turned him down on television hears about the television.
 */
function sayHello(): string[] {
  if (isOver())
    return moop(1, "Hello. I'm coming along. I told everybody.", 'Nobody said no. I waited a while, to be sure.');
  if (SAVE.data.b.a_state_sullidecline)
    return moop(
      7,
      'Hello. You said no on television. I was standing next to you.',
      "It's all right. I've heard it since.",
    );
  // In both warm partings wonder() adds the last sentence. Cruelty changes that sentence alone,
  // and he still remembers the kindness.
  if (parting() === cheered) return moop(1, "Hello. You cheered me up once. There's still some left.", wonder());
  if (parting() === charmed) return moop(6, 'Hello. You said something nice to me once. I wrote it down.', wonder());
  // Later on they know each other from the Foundry, where he lives.
  if (parting() === unmet && SAVE.data.n.plot < at.madDummy)
    return moop(
      0,
      "Hello. You're new here. You looked at the shelf first.",
      "I'm Sullimoop. It's all right to forget that.",
      "The way out is where you came in. I'd want to know that.",
    );
  // What is left for struck, struckSulking and awkward, and for unmet once the plot has reached
  // at.madDummy.
  return moop(0, 'This is the part where we say hello.', 'Hello.', 'That took me all morning.');
}

/** What Sullimoop's youngest cousin has told him of the player, who has met that dummy in the Foundry. */
function gossip(): string[] {
  // Asked before the dummy's outcome: with Morvena unhurt and the dummy killed, he tells of the
  // speech and not of the empty dummy. The sentences are returned bare, because the Travels topic
  // spreads them into the middle of its own moop call.
  if (SAVE.data.n.state_wastelands_morvena === wastelands_morvena.unhurt)
    return ['My youngest cousin had a speech for you. He read it to a wall. It was moved.'];
  // Any other outcome gives an empty list, and spreading that adds nothing. The Travels page then
  // has four strings; it has five after madDummy.spared and six after madDummy.bored.
  switch (SAVE.data.n.state_foundry_maddummy) {
    case madDummy.spared:
      return ['My youngest cousin says you put up with him. He was furious about it.'];
    case madDummy.killed:
      return ["My youngest cousin moved out of his dummy. He won't say why. He always says why."];
    case madDummy.bored:
      return ['My youngest cousin says you just stood there.', "He's still shouting. We put a blanket over him."];
    default:
      return [];
  }
}

/** What has become of Sullimoop's latest piece depends on how he was treated. */
const latestPiece = (): string =>
  ({
    [charmed]: "The new one is about a message that somebody left. So far it's only the beep.",
    [struckSulking]: 'The new one stops in the middle. Something went through it.',
    [awkward]: "The new one is for two people who look at the floor. It's a waltz.",
    [struck]: 'The new one is short. It has one word, and the word is "ow."',
  })[parting()] ?? "People say they can't wait. I think that's good.";

/** What Sullimoop can be asked about besides the usual. The latest thing comes first. */
const topics: readonly { isNew: () => boolean; name: string; talk: () => string[] }[] = [
  {
    // newest() stops at the first entry whose isNew holds, so an entry hides whatever else holds
    // below it. With the plot far enough but a_state_wendimoop unset, this one is passed over and
    // the search goes on.
    isNew: () => SAVE.data.n.plot >= at.lastShow && SAVE.data.b.a_state_wendimoop,
    name: 'Family',
    talk: pager.create(
      0,
      moop(2, 'We had supper, all four of us. Nobody said anything.', "It was the best evening I've ever had."),
      moop(1, "On Friday we're going to say nothing again."),
    ),
  },
  {
    // Shares its plot point with the next entry and has to stand above it, as that one asks for no
    // flag and would match first. At at.operaEnd he tells of the humming if a_state_wendimoop is
    // set, and of Tuesday if it isn't.
    isNew: () => SAVE.data.n.plot >= at.operaEnd && SAVE.data.b.a_state_wendimoop,
    name: 'Your Life',
    talk: pager.create(
      0,
      moop(
        1,
        "The evening at the opera didn't go the way he'd planned.",
        'But somebody next door has begun to hum. I hum back.',
        "We've never agreed on a song. It works.",
      ),
      moop(0, 'Once he stopped for a moment. I held the note.'),
    ),
  },
  {
    // From at.operaEnd on this matches whatever the flags say, so nothing below is reached
    // anymore, not even the talk about Vexalon. A topic that should still come up that late
    // belongs above this one.
    isNew: () => SAVE.data.n.plot >= at.operaEnd,
    name: 'Your Life',
    talk: pager.create(
      0,
      moop(7, 'I was nearly happy on Tuesday. It has been getting smaller ever since. I can still see it from here.'),
      moop(7, 'It waved.'),
    ),
  },
  {
    isNew: () => SAVE.data.n.plot >= at.cousins && SAVE.data.b.a_state_wendimoop,
    name: 'Vexalon',
    talk: pager.create(
      0,
      moop(3, 'Vexalon is my cousin. Now you know it, too. That makes three of us.', 'Two was a lonely number.'),
      moop(1, 'I watch his show with the sound off. He looks well.'),
    ),
  },
  {
    // Both pages are functions, since the refusal and the bag can change after the module has
    // loaded; the plain moop pages are built once at loading. They test the same flag, so that the
    // second fits the first: number sixty-one makes sense only after "one to ninety".
    isNew: () => SAVE.data.n.plot >= at.priceShowEnd,
    name: 'Purrla Doll',
    talk: pager.create(
      0,
      () =>
        SAVE.data.b.a_state_sullidecline
          ? moop(
              7,
              'You know the doll. You were there when I asked for her.',
              "It's all right. I only whispered.",
              ...(SAVE.storage.inventory.has('qox_purrla') ? ["Is that her in your bag? She's looking at me."] : []),
            )
          : moop(
              0,
              'Everybody wants that doll, and nobody says why.',
              'So I read the adventures of Purrla, one to ninety.',
              "It isn't in there.",
            ),
      () =>
        moop(
          3,
          SAVE.data.b.a_state_sullidecline
            ? "I've dusted a place for her."
            : 'I cried at number sixty-one. Maybe that was it.',
        ),
    ),
  },
  {
    isNew: () => SAVE.data.n.plot >= at.captain,
    name: 'Travels',
    talk: pager.create(
      0,
      () =>
        moop(
          0,
          'I live in the Foundry. I come up here every morning, through the walls.',
          'I say sorry to each of them.',
          ...gossip(),
          "Farther on, it gets loud. There's a city. I never know where to stand in it.",
          "I'd say take care. But it's your care.",
        ),
      moop(1, 'There are forty walls. One of them says sorry back.'),
    ),
  },
  {
    // From here on the plot isn't asked, only what the player has done. These entries get their
    // turn before at.captain, because after it one of the entries above matches.
    isNew: () => SAVE.data.b.sulli_performance,
    name: 'DJ Moopy?',
    talk: pager.create(
      0,
      moop(
        1,
        'You were at the concert. I saw you from the stage.',
        'I was under the table. The table was on the stage.',
      ),
      moop(2, "Somebody clapped. I've kept it."),
    ),
  },
  {
    isNew: () => parting() === cheered,
    name: 'Dapper Moop?',
    talk: pager.create(
      0,
      moop(
        3,
        'You mean the hat. I can only wear it when I cry.',
        'My oldest cousin taught me how. He said one word. The word was "up."',
        "I haven't had it on since. I thought you'd like to know.",
      ),
      moop(1, 'I do miss the hat.'),
    ),
  },
  {
    // This condition can't fail, and the non-null assertion in newest() relies on that. The entry
    // has to stay last, or it would hide those that follow it.
    isNew: () => true,
    name: 'Your Life',
    talk: pager.create(
      0,
      () => moop(0, 'I write music. Mostly the part before the music begins.', latestPiece()),
      moop(3, "I'm at minute nine. Nothing has happened yet."),
    ),
  },
];
/**
 * Searched anew at each call instead of being kept. talk() takes the label from here and the last
 * entry of talkText takes the conversation, so a label stored earlier could end up above the wrong
 * talk. Three topics are called "Your Life", but each has a pager of its own.
 */
const newest = () => topics.find(({ isNew }) => isNew())!;

/** Sullimoop keeps a shop, and would rather not be looked at while he does. */
export const n_shop_moop: ShopWords = {
  ...shopBoards(moopGone),
  // A ware called voidy gets its name from items.i_voidy. The const assertion keeps the key a
  // template literal type, so a ware without a matching entry in items is a type error.
  item: () => shelf(moopWares, moopGone(), name => items[`i_${name}` as const].name),
  itemInfo: aboutEach(moopWares, {
    voidy: 'A tiny room.\nOpen it to\ngo in. Open\nit to leave.',
    mooppie: 'Heals $(hp) HP\nThey have\nall been\nintroduced.',
    fruit: 'Heals $(hp) HP\nIt is there.\nLook again.',
    milkshake: 'Heals $(hp) HP\nShakes by\nitself.',
  }),
  itemUnavailable: () => (moopGone() ? '<09>{#p/basic}...' : '<09>{#p/sullimoop}{#k/0}* That was the only one.'),
  menuPrompt1: () =>
    [
      '<23>{#p/sullimoop}{#k/3}* Hello. I was fine for a whole day. That was you.',
      '<23>{#p/sullimoop}{#k/3}* Hello. I played your message on Sunday. I dusted first.',
      "<23>{#p/sullimoop}{#k/3}* Hello. I've moved the till. It's between us now.",
      "<23>{#p/sullimoop}{#k/3}* Hello. We've met. Neither of us knew where to look.",
      "<23>{#p/sullimoop}{#k/3}* Hello. You've reached a shop. I'm behind the counter. I like the counter.",
    ][Math.min(SAVE.data.n.state_wastelands_sullimoop, 4)],
  menuPrompt2: "<23>{#p/sullimoop}{#k/0}* You're still here. That's all right. So am I.",
  itemPrompt: "<09>{#p/sullimoop}{#k/3}* I'll look away.",
  talkPrompt: '<09>{#p/sullimoop}{#k/1}* Speak after the beep.',
  itemPurchase: [
    '<09>{#p/sullimoop}{#k/3}* Thank you. Sorry.',
    "<09>{#p/sullimoop}{#k/0}* It's used to me.",
    "<09>{#p/sullimoop}{#k/0}* That's not quite enough.",
    bagIsFull,
  ],
  // Whether he is gone is asked before cruelty, because the other two answers are spoken by him.
  // The amount stays in the sentence as $(x); it isn't worked out here.
  sell1() {
    if (moopGone()) return think('You take $(x)G from behind the counter.');
    if (!isPlayerCruel())
      return [
        ...moop(2, 'You thought of me. Nobody ever brings me anything.'),
        ...moop(0, "But I don't buy things. I'd have to tell them they can stay, and I'm never sure."),
      ];
    // Reached only by a cruel player while he is still there. The ending depends on item_voidy, as
    // he can't ask to keep a small room that has already been sold.
    return [
      ...moop(2, 'You want to rob me. I thought nobody ever would.'),
      ...moop(5, "I've just checked the till for you. It's empty."),
      ...(SAVE.data.b.item_voidy
        ? moop(0, 'You bought my small room, so I had nowhere to sit. The gold went into a chair.')
        : moop(0, 'Please leave me the small room. I sit in it when it gets loud.')),
    ];
  },
  // Keeps the order of sell1, first whether he is gone and then cruelty, so that both answers
  // always belong to the same situation.
  sell2() {
    if (moopGone()) return tell("There's nothing left to take. Not even an echo.");
    return isPlayerCruel()
      ? [...moop(5, "I'm not here. This is a recording."), ...moop(0, 'Beep.')]
      : [
          ...moop(5, "The shop's full. I know it doesn't look full."),
          ...moop(0, 'Try my youngest cousin, down in the Foundry. He keeps everything. Mostly receipts.'),
        ];
  },
  // The first reason that holds is the one on the note: with Vexalon killed and everybody fled, it
  // is about the accident. The first branch uses tell directly, since written() would begin with
  // "There is a note."
  note() {
    if (['f_moopy', 'f_sullimoop'].includes(SAVE.data.s.state_foundry_deathroom)) return tell('There is no note.');
    if (SAVE.data.b.killed_vexalon)
      return written('"CLOSED. MY COUSIN HAS HAD AN ACCIDENT AT WORK."', '"PLEASE DON\'T LEAVE A MESSAGE."');
    if (haveAllFled()) return written('"GONE. I WAS GOING TO SAY GOODBYE AFTER THE BEEP."', '"BEEP."');
    return written('"YOU HAVE REACHED AN EMPTY SHOP. THE LAMP GOES OUT BY ITSELF."', '"I HOPE SOMEBODY IS WITH YOU."');
  },
  // The first four labels stand in the order of the four entries in talkText, and Exit has its
  // words in exit. Both lists need the same length and order, because each entry of talkText
  // answers for both labels in its place.
  talk: name =>
    isOver()
      ? ['Say Hello', 'What Happened', name, 'The Future', 'Exit']
      : ['Say Hello', 'Ghosts', 'Sanctuary', newest().name, 'Exit'],
  talkText: [
    pager.create(0, sayHello, () => moop(2, 'Hello. That makes two today. I should sit down.')),
    pager.create(
      0,
      () =>
        isOver()
          ? [
              ...moop(5, "Everybody's heart went up into a light. Ghosts don't have one to take."),
              ...moop(
                0,
                "It got so quiet that I hummed. So they'd find the way back.",
                'Then the field stopped humming, too.',
                'All those years I thought that was me.',
              ),
            ]
          : moop(
              0,
              "Ghosts don't need a body. Some of us get one anyway.",
              'One of my cousins did. He wanted to be looked at.',
              "I have a till. It's enough for me.",
            ),
      () => (isOver() ? moop(1, "It's so quiet. I can hear the others.") : moop(1, 'The till is warm, too.')),
    ),
    pager.create(
      0,
      () => {
        // One pager serves this place under both of its labels, so isOver is asked inside each
        // page. The flag oops decides whether the one behind the player waves or turns around.
        if (isOver())
          return [
            ...moop(
              3,
              "There's somebody behind you. There was on the first day, too. I thought you knew.",
              'They are about your size. I think it is $(name).',
            ),
            ...(SAVE.data.b.oops
              ? moop(7, "They've turned around now. I shouldn't have pointed.", "I don't like it, either.")
              : moop(
                  1,
                  'They waved. I told them what the king told me: there was never a goodbye.',
                  "So I've written one. It's a single note.",
                  "It's a long one.",
                )),
          ];
        // Before the end, a bought small room makes him ask after it. Otherwise he explains the
        // ware that is still for sale.
        return SAVE.data.b.item_voidy
          ? moop(
              1,
              "You've got my small room now. Does it rain in there?",
              "It should rain. I like it when it's raining and I'm not in it.",
            )
          : moop(
              0,
              "It's a small room you can carry around. Open it, and you're in it. Open it again, and you're back.",
              'I made it so I could be alone.',
              'Then I noticed that I was.',
            );
      },
      () => {
        // Has to split the same way as the page before. "The end of it" means the long single
        // note, which he mentions only when oops is unset.
        if (!isOver()) return moop(0, 'It has a window. I painted it.');
        return moop(
          0,
          SAVE.data.b.oops ? 'They are reading the price tags.' : "I haven't gotten to the end of it yet.",
        );
      },
    ),
    () =>
      isOver()
        ? moop(
            6,
            SAVE.data.b.a_state_wendimoop
              ? 'There are four of us at the table again. So I bought a fifth chair. It seemed to be going well.'
              : 'I looked at my plans. There was nothing on them. There was a lot of room.',
            'One of the six guests would like it quiet. I said I knew a place.',
            "I'm going to play where people can see me.",
            "I've asked them to sit a bit further back.",
            'Further. There.',
          )
        : newest().talk(),
  ],
  exit: [...moop(0, 'Goodbye. You hang up first.'), ...moop(1, "You're still there. So am I.")],
};
