// Those who live between the machines, and what they say when they are spoken to.
import { hasCartStayed } from '#content/common/story/cart';
import { isKilled, isPacking } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { isFeared } from '../story';
import { flowers } from './flowers';
import { bimm, look, plain, resident, tell } from './lines';

const finalghost = plain('finalghost');
/**
 * The name carries a `}{` inside it, which counts on `plain` putting the name between braces: it
 * closes the first tag and opens a second one, `#n1`, for the last brace to close. If `plain`
 * wrote its tag in another way, this would break first.
 */
const vexalon = plain('vexalon}{#n1');

/**
 * A function and not a finished list, so that whoever speaks can look at the save at the moment of
 * being spoken to.
 */
type Words = () => string[];

/**
 * Only `usual` and `missing` have to be given. A missing `hunted` or `mourning` is passed over and
 * the next case is tried, while a missing `over` is filled in with `usual`.
 */
interface Chat {
  /**
   * What is left when no other case fits. Where it also stands in for `over`, it is the very same
   * function, so the pages are shared and don't start afresh when the packing begins.
   */
  usual: Words;
  /** Since there are people who don't come by anymore. */
  missing: Words;
  /** While Nereth is after the player. */
  hunted?: Words;
  /** Since Nereth has died. */
  mourning?: Words;
  /** While everybody packs, if that changes anything. */
  over?: Words;
}

/**
 * Works in two steps: the outer call takes the cases once, while the table is built, and the
 * function it returns picks among them at each talk. The cases are tried from top to bottom and
 * the first that fits speaks, so moving a line changes who says what when several are true at
 * once.
 */
const chat =
  ({ hunted, missing, mourning, usual, over = usual }: Chat): Words =>
  () => {
    // Holds for exactly this point of the plot, neither before nor after. It comes first, so a
    // hunt drowns out fear and mourning alike. Those without a `hunted` fall through to the checks
    // below and talk as if nobody were running.
    if (hunted && SAVE.data.n.plot === at.captainHunts) return hunted();
    // Packing goes before fear and mourning. If Nereth has died and everybody packs, Jellora talks
    // about the air and not about the captain, and somebody without an `over` goes back to the
    // usual pages.
    if (isPacking()) return over();
    // Stands before the mourning, so where the player is feared and Nereth is dead as well, people
    // speak of those who are missing.
    if (isFeared()) return missing();
    // Both halves are needed: somebody without words of mourning, like the one by the echo flower,
    // keeps to the usual ones after Nereth's death.
    return mourning && isKilled('foundry_nereth') ? mourning() : usual();
  };

/** Each time something else, and at last always the same. */
const pages = (...said: (string[] | Words)[]): Words => pager.create(0, ...said);
/**
 * The same lines at every talk, with no pages to turn. `resident` is called each time and not
 * while the table is built. It suits residents only; those with faces, like Bimm, need a function
 * of their own.
 */
const once =
  (...lines: string[]): Words =>
  () =>
    resident(...lines);

/** Yibbies talk faster than they think, and agree before anything has been said. */
const yibbie = resident;
/**
 * Four of the five arguments are plain strings, so the compiler can't tell if two of them are
 * swapped. Their order is missing, mourning, over, hunted, which is not the order in which `chat`
 * tries them: the hunted line comes last here and is looked at first. Each string in `usual`
 * becomes a page of its own, so two strings last for two talks before the second one repeats.
 */
const yibbies = (usual: string[], missing: string, mourning: string, over: string, hunted: string): Words =>
  chat({
    usual: pages(...usual.map(line => yibbie(line))),
    missing: () => yibbie(missing),
    mourning: () => yibbie(mourning),
    hunted: () => yibbie(hunted),
    over: () => yibbie(over),
  });

/** Longsy and Shortsy stand in line for ice cream, and later at the two ends of a new bridge. */
const beforeBridge =
  (line: Words, bridge: Words): Words =>
  () =>
    SAVE.data.n.plot < at.captain ? line() : bridge();

/**
 * Each entry is a function that gives the lines for one talk. Longsy and Shortsy have two chats
 * each, and the plot picks one at every talk: below `at.captain` it is the line for ice cream,
 * from that value on the bridge. Each chat has its own pages, so the bridge begins with its first
 * page however far the line had got. Fexa goes without `chat`: `spared` gives the counting, and
 * any other outcome gives the rolling over.
 */
const works = {
  f_echodude: chat({
    usual: pages(
      resident(
        'Shh! That flower repeats the last thing anyone says to it.',
        "I've lived next to it for nine years. I've never said a word near it!",
      ),
      resident('...'),
    ),
    missing: once('...', "I'm not saying anything. Ask the flower."),
    over: pages(
      resident("I'm taking the flower with me.", 'I asked it if it wanted to come. It asked me the same thing.'),
      resident("We're both very excited."),
    ),
  }),
  /** Bimm waits for Nereth. */
  f_bimm: chat({
    usual: pages(
      bimm(
        ['starstruck', "You're here, too? Captain Nereth walks past here! In ARMOR!"],
        ['determined', "She's after a human and I'm after her and I saw her FOOT!"],
      ),
      bimm(
        ['huh', "Are you hiding? I'm hiding. Is this a good place?"],
        ['aww', "Don't tell her I'm here! You can tell her I'm brave."],
      ),
      bimm(['shocked', 'Shh! Was that a clank? Did you hear me hearing it?']),
    ),
    // Bimm's lines come in pairs of a face and a sentence, which `once` can't pass on, so the
    // function is written out. There is no `hunted` or `mourning` here: during the hunt, and after
    // Nereth's death as long as the player isn't feared, Bimm still says the usual things.
    missing: () =>
      bimm(
        ['neutral', "No one walks past here anymore. I've been counting."],
        ['side', 'The captain will know what to do. She always does.'],
      ),
    // Without this, the packing would fall back to the pages about hiding from the captain.
    over: () => bimm(['serene', 'I wanted to see the post once more. I think it saw me, too.']),
  }),
  f_longsy: beforeBridge(
    chat({
      usual: pages(
        () =>
          resident(
            hasCartStayed()
              ? "We're standing in line for ice cream. The cart is late. I'm first, because I'm..."
              : "We're standing in line for ice cream. I'm first, because I'm...",
          ),
        resident('...longer! I finish his sentences, too. I get them wrong.'),
        resident("What he means is: we've been here since Tuesday."),
      ),
      missing: once("The line has gotten very short. I'm at both ends of it."),
    }),
    chat({
      usual: pages(
        resident("I'm on this side, and Shortsy is on the other. We're measuring the bridge."),
        resident("It's as long as I am, and then some Shortsy."),
      ),
      missing: once('We measured the bridge. No one has asked how long it is.'),
    }),
  ),
  f_shortsy: beforeBridge(
    chat({
      usual: pages(
        resident("He's first, because he got here before me. By one..."),
        resident('...spoon! No. Day. He always says spoon.'),
        resident("I stretch if I'm asked nicely. Then I'm first, too."),
      ),
      missing: once("I could move up now. I don't want to."),
    }),
    chat({
      usual: pages(
        resident("Tell Longsy it's... no, he'll finish it himself."),
        resident("I can hear him finishing it. It's wrong. It's lovely."),
      ),
      missing: once('The bridge is longer with no one else on it.'),
    }),
  ),
  f_voidreaver: chat({
    usual: pages(
      resident("I'm Voidreaver, Eater of Suns.", 'My parents had hoped for more. I like bird watching.'),
      resident("There's one bird, a very small one. I named it Sun."),
      resident("I haven't eaten it. People always ask."),
    ),
    hunted: once("I'd help you. I'd say my name. It only ever works once."),
    mourning: once("No one is singing up there. I've been listening all day."),
    missing: once("I'm supposed to be the terrible one here.", "I'd like to go home now."),
    over: pages(
      resident('On the new world no one knows my name yet!', "I'm thinking of Keith."),
      resident('Keith, Eater of Toast. Still a little grand.'),
    ),
  }),
  /** If Fexa has been petted, or charmed, she looks after the room lying down. */
  f_fexanpc: () =>
    tell(
      'Guard Fexa smells your sleeve.',
      SAVE.data.n.state_foundry_fexa === outcome.foundry_fexa.spared
        ? 'She remembers. She counts to five, and then she lets you pass.'
        : 'She remembers. She rolls over and is still on duty.',
    ),
};

/**
 * All three have words for all five cases, so none of the fallbacks in `chat` is used here. The
 * cases are taken by name, so their order within an entry has no effect; only the order of the
 * checks in `chat` counts.
 */
const hub = {
  f_clamgirl: chat({
    usual: pages(
      resident("I'm Jellora. I open up by appointment.", "You don't have one. ...Is now good?"),
      resident("I've never told anyone this: I'm a little shut in."),
      resident("That's all for today. It was a lot. Thank you."),
    ),
    missing: once("I'm closed."),
    hunted: once("I'm CLOSED! There's only room for one!"),
    mourning: once('The captain knocked on my shell every morning.', "I'd open right away now. No appointment."),
    over: pages(
      resident("I've been open all day! There's so much air!", 'Someone said good morning right into it!'),
      resident("I told eleven people my favorite color. It's inside."),
    ),
  }),
  f_snail1: chat({
    usual: pages(
      resident('And they have been OFF for three hours, ladies and gentlemen! What a start!'),
      resident("I'm told I'm in this race. That's news to me, ladies and gentlemen!"),
      resident('And the crowd goes mild!'),
    ),
    hunted: once('She is GAINING, ladies and gentlemen! Now THAT is a race!'),
    mourning: once(
      'A minute of silence for the captain, ladies and gentlemen.',
      "We started this morning. It isn't over yet.",
    ),
    missing: once('And there is no one in the stands, ladies and... There is no one in the stands.'),
    over: pages(
      resident('And the snails are on their way to the ship! They have set aside two weeks!'),
      resident('Someone picked up the favorite! Is that legal? He is being CARRIED!'),
    ),
  }),
  f_snail2: chat({
    usual: pages(
      resident('I lost by a length. My own length. I measured.'),
      resident("He talks about me the whole way. I'd run, but I'm already running."),
    ),
    hunted: once("So that's what fast looks like. Tiring."),
    mourning: once("I heard about the captain. I'm on my way to tell the others."),
    missing: once("I'm going as fast as I can."),
    over: pages(resident('I have a window seat. I left for it on Monday.')),
  }),
};

/**
 * To read an entry: two usual lines in brackets, then missing, mourning, over and hunted. For
 * `f_yibbie1`, "Hello no yes no please" is said in fear, and the statue speaks during the hunt.
 * Both usual lines belong in the one list; a string outside it would push every later one into the
 * wrong case.
 */
const village = {
  f_yibbie1: yibbies(
    ["Hello yes I agree what was it you're right!", "I said it first but you thought it so it's yours!"],
    'Hello no yes no please',
    "Hello they say the captain is dead I don't agree",
    "We're going we're gone hello from there!",
    "I'm a statue I mean there is no I!",
  ),
  f_yibbie2: yibbies(
    ['Is it true that yes it is!', "I've forgotten the question but the answer was wonderful!"],
    "It isn't true it isn't true it isn't",
    'Is it true about the captain yes it is I asked everyone',
    'Is it far no matter yes!',
    'Statues say nothing so you never heard this run!',
  ),
  f_yibbie3: yibbies(
    ["I dig holes where there's room and where there isn't that's how there is!", 'Watch the hole what hole exactly!'],
    "I've dug a hole don't look at it",
    "I dug a hole for the captain now I don't want her in it",
    'I dug a hole for the ship and now it fits!',
    "There's a hole you can hide in it's full of me!",
  ),
  f_yibbie4: yibbies(
    ["The egg is no one's so it's everyone's so it's mine and yours hold it don't hold it!", 'It moved no I moved!'],
    'Please not the egg',
    'The egg misses the captain it knew her steps',
    'The egg has a ticket I have a lap!',
    'The egg is a statue too it was its idea!',
  ),
  f_yibbie5: yibbies(
    ['We voted six to none and there are seven of us I was both!', 'I demand a recount I accept!'],
    'We voted to hide',
    'We voted for the captain to come back it was seven to none',
    'We voted for everything and it passed!',
    'We voted and no one has seen you seven to none!',
  ),
  f_yibbie6: yibbies(
    ['I can hold my breath for see that was it!', 'Again again that was the second one!'],
    '...',
    'I held my breath for the captain that was the longest one',
    'Is there air there too I brought some!',
    '...',
  ),
};

/** The cousins at Sullimoop's place, after the end. */
const party = {
  f_ghastrel: pages(finalghost('Stay.'), finalghost('Good.')),
  // A thing to look at and not somebody to talk to, so it has no pages and gives the same two
  // lines each time. Like the rest of the party it doesn't go through `chat`, so neither the hunt
  // nor the mourning changes it.
  f_doll: () => look('A Purrla doll.', 'It got the best place on the rug. Nobody says why.'),
  f_vexalon: pages(
    vexalon('Tonight: one sofa, four cousins, no cameras! Pause for applause!', '...No one paused. I kind of like it.'),
    vexalon('I used to run out through that door. It was never locked. I checked.'),
  ),
  f_maddummy: pages(
    resident("Who do I SPEAK to? I'm having a LOVELY time!", 'I want it in WRITING!'),
    resident('This is the SOFT end of the sofa! Someone LEFT it for me!'),
  ),
};

/**
 * The groups are poured into one flat table, so a key has to be unique across all of them: the
 * later spread would silently replace the earlier. The same goes one level up, where the index
 * spreads this object without merging what is inside, so a second `npcinter` spread after it would
 * take the place of this whole table.
 */
export const neighbors = {
  npcinter: {
    ...party,
    ...flowers,
    ...works,
    ...hub,
    ...village,
    /** The spider is on duty until the last of them has left. */
    grandtibbdarkened: () =>
      resident("I'm leaving the web up, dear. Somebody tired may come by.", 'There is tea in the third knot.'),
  },
};
