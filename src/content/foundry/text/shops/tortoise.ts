/*
 * Supplies the words of Drogmel's shop, from the shelf labels to his talk, choosing them from the
 * save when they are asked for. The talk menu and its answers are two lists that match by
 * position: talk() names four topics before 'Exit', and talkText holds the four answers, so a
 * change of order in one needs the same change in the other. Telling a story, asking about Nereth
 * after the fight and shaking hands also write to the save. Those answers should therefore run
 * once per choice, while the labels can be built any number of times.
 */
import type { ShopWords } from '#content/common/stage';
import {
  haveAllDiedHere,
  haveAllFled,
  isKilled,
  isKillingRoute,
  isOver,
  isPlayerCruel,
  isVexalonOffAir,
  killCount,
} from '#content/common/story/run';
import { aboutEach, bagIsFull, shelf, shopBoards } from '#content/common/text/shop';
import { SAVE } from '#game/save';
import { at, evening, outcome } from '#game/story';
import { geno } from '../../story';
import { isUnwelcome, tortoiseWares } from '../../story/wares';
import { items } from '../items';
import { tell, think } from '../lines';
import { aside, drogmel, greeting, type Said } from './lines';

/**
 * The comparison includes the point itself and stays true for every later plot value, so this
 * means "at or past the captain", not "just now".
 */
const hasFought = () => SAVE.data.n.plot >= at.captain;
const diedHere = () => SAVE.data.s.state_foundry_deathroom === 'f_hub';
/**
 * Taking the name of an outcome instead of its number lets the compiler reject an outcome that
 * foundry_nereth doesn't have.
 */
const isCaptain = (end: keyof typeof outcome.foundry_nereth) =>
  SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth[end];
/** Whether the player has killed so many that Drogmel has only one kind of answer left. */
const isGrim = () => (geno() || haveAllDiedHere()) && !isOver();
/** Whether something has happened to Nereth. */
const isWorried = () => hasFought() && !isCaptain('alive');

/** A player who has learned the old handshake can show it to Drogmel, who taught it. */
const knowsHandshake = () => SAVE.data.b.c_state_secret2 && !SAVE.data.b.c_state_secret2_used;

/**
 * The colour code (#ff0 is yellow) goes in front and nothing switches it back, so this is meant
 * for a whole menu label and not for a word in the middle of a line.
 */
const fresh = (topic: string) => `§fill=#ff0§${topic}`;

interface Piece {
  topic: string;
  /**
   * A function and not a finished list, because some pieces look at the bag or at a flag and have
   * to do so when they are told, not when the module loads.
   */
  told: () => string[];
}
/** Something that Drogmel tells one piece at a time, always in the same order. The last piece he can tell any day. */
const story = (counter: 'shop_drogmel' | 'shop_homeworld', pieces: readonly Piece[]) => {
  // Index of the final piece. Both methods clamp to it, because the saved counter keeps growing
  // after the story has run out: with four pieces last is 3, and a counter of 7 still gives piece
  // 3.
  const last = pieces.length - 1;
  return {
    // The default is read from the save at each call. Passing a number shows the label for that
    // stage without touching the counter, which talk() uses to go back to the first label while
    // Drogmel is worried.
    topic(told = SAVE.data.n[counter]): string {
      const { topic } = pieces[Math.min(told, last)];
      // Yellow marks a story that has been started and has moved on to a new piece. With four
      // pieces, 0 is plain, 1 and 2 are yellow, and from 3 on the label is plain again, since the
      // last piece can be repeated for good.
      return told > 0 && told < last ? fresh(topic) : topic;
    },
    // The old count picks the piece and the raised count is saved. At 0 this tells piece 0 and
    // stores 1, so the next topic() already names piece 1. Menu and answer agree only because
    // topic() itself never counts.
    tell: (): string[] => pieces[Math.min(SAVE.data.n[counter]++, last)].told(),
  };
};

/**
 * This story has its own counter, apart from the one for the homeworld. While something is wrong
 * with Nereth, listening() answers in its place and leaves the counter alone, so the story can go
 * on later where it stopped.
 */
const himself = story('shop_drogmel', [
  {
    topic: 'About You',
    told: () =>
      drogmel(
        ['smile', "Me? I've got a house full of things nobody wanted back."],
        ['smile', 'Before that I was something else. It came with a helmet.'],
        ['laugh', 'I kept the helmet. You can cook eggs in it!'],
        ['smile', "Ask me again. I tell one piece at a time. That's how I do everything."],
      ),
  },
  {
    topic: 'The Sword',
    told: () =>
      drogmel(
        ['smile', 'That sword on the wall was mine.'],
        ['smile', 'They sent for me when somebody had to stand in a doorway.'],
        ['laugh', "I'm the right shape. Nobody gets past a tortoise. They get bored first!"],
        ['grave', 'I was good at it. Right up to Harbor Night.'],
      ),
  },
  {
    topic: 'Harbor Night',
    told: () =>
      drogmel(
        ['grave', "We'd come a long way on human ships, and one night we landed. It was dark."],
        ['grave', 'Somebody shouted. Then everybody ran, their people and ours.'],
        ['grave', 'I did what I always did. I stood in the doorway with my sword.'],
        ['stare', 'I thought they wanted to come in.'],
        ['grave', 'They wanted to get out.'],
        ['grave', 'Forty-one.'],
      ),
  },
  {
    topic: 'The Agreement',
    told: () =>
      drogmel(
        ['grave', 'After that night both sides signed an agreement. They wanted a hero to witness it.'],
        ['grave', 'So I signed and hung up the sword.'],
        ['smile', "I've been selling kettles ever since. Nobody ever got hurt by a late kettle."],
      ),
  },
]);

const homeworld = story('shop_homeworld', [
  {
    topic: 'Your Homeworld',
    told: () =>
      drogmel(
        ['smile', 'Corrow. It had two seas, so shallow you could walk to lunch.'],
        ['smile', 'I had a house between them. Wet feet out front, wet feet out back.'],
        ['grave', 'Then the sun there got tired.'],
      ),
  },
  {
    topic: 'The Long Ferry',
    told: () =>
      drogmel(
        ['smile', 'Human ships came and got all of us. It took years. We called it the Long Ferry.'],
        ['smile', 'Everybody got to take one thing. My mother took the kettle.'],
        ['laugh', 'My father took my mother!'],
        ['smile', 'I went last. Somebody had to shut the door.'],
      ),
  },
  {
    topic: 'The Last Door',
    // The bag is checked at the moment of telling. This is the last piece but one, so it is told a
    // single time, and finding the artifact afterward doesn't bring the other line back.
    told: () =>
      drogmel(
        ['grave', 'So I shut the last door on Corrow. There was nobody left to leave it open for.'],
        ['smile', 'It had a fine old latch. I put that in my pocket.'],
        SAVE.storage.inventory.has('artifact')
          ? ['stare', "It looked just like... What's that in your bag?"]
          : ['grave', "I lost it in these works. I've looked under every kettle."],
        ['smile', "Well. It's still shut."],
      ),
  },
  {
    topic: 'An Old Word',
    // As the final piece this one repeats, so a player who heard it before the handshake gets the
    // other ending when asking again after it.
    told: () =>
      drogmel(
        ['smile', 'We had a word there. Zorvane. It means to keep somebody.'],
        ['smile', "You said it to guests. Stay, it's late, have another cup."],
        ['grave', "It's in the agreement, too. The field opens when seven guests have been zorvaned."],
        ['grave', 'So everybody thinks they have to be kept.'],
        SAVE.data.b.c_state_secret2_used
          ? ['smile', 'And then you took my hand, and I remembered the rest.']
          : ['smile', "My aunt used the word for something else. It'll come back to me."],
      ),
  },
]);

/**
 * Used both by captain() and by the grim answers in talkText, so the wording has to suit a player
 * of either kind.
 */
const missing = () =>
  drogmel(
    ['grave', "The captain hasn't come home."],
    ['grave', "I fixed her kettle. It's been sitting there for a while now."],
    ['stare', "You came from up there. You didn't see her, did you?"],
    ['grave', '...No. Of course not.'],
  );

/**
 * The caller works out isFirst from a saved counter. The full memory is told once, and each later
 * question gets the single short line.
 */
const lost = (isFirst: boolean) =>
  isFirst
    ? drogmel(
        ['grave', 'I heard about the captain.'],
        ['grave', 'She stood in that door when she was this small. She wanted the sword.'],
        ['smile', 'I gave her a broom. She saluted with it.'],
        ['grave', 'I kept calling it a broom. She never did.'],
      )
    : drogmel(['grave', "It's still in the corner there. It isn't for sale."]);

/** On the hill Nereth is still waiting for the player. */
const wanted = () =>
  killCount() > 29
    ? drogmel(
        ['grave', 'The captain was here. She always asks about my knees.'],
        ['grave', "Today she didn't. She just looked at the sword for a while."],
      )
    : drogmel(
        ['smile', 'Nereth? I taught her how to hold a spear. She taught me how to duck.'],
        ['smile', 'She was in here, asking about a human. Small, she said, with a spanner.'],
        ['laugh', 'I said I only know customers!'],
        ['stare', '...So buy something. Quick.'],
      );

/**
 * Answers for a player who isn't grim, after the fight. The two bad outcomes are tested before the
 * date, because otherwise a later evening would bring the cheerful lines about her house even if
 * she never came home. The flag isFirst matters only for 'killed' and for the time before that
 * evening.
 */
function captain(isFirst: boolean): string[] {
  const { b, n } = SAVE.data;
  if (isCaptain('leftLying')) return missing();
  if (isCaptain('killed')) return lost(isFirst);
  if (n.plot_date >= evening.captain)
    return drogmel(
      ['smile', "She told me you came to her house, and now there's less of it."],
      ['laugh', "I've never seen her so happy!"],
      b.nereth_respecc
        ? ['smile', 'She calls you her rival. Before you, she only fought brooms.']
        : ['smile', 'Visit her again.'],
    );
  // The spread puts in one line or two, depending on nereth_respecc. The "as const" keeps each
  // pair a fixed tuple with a known pose, where a plain array would widen to string[] and no
  // longer fit what drogmel() takes.
  return isFirst
    ? drogmel(
        ['smile', 'She came by afterward. She drank my whole kettle, standing up.'],
        ...(b.nereth_respecc
          ? ([['smile', "She says she met somebody who hits like a verse. I didn't ask."]] as const)
          : ([
              ['smile', 'She said a human gave her water. She said it like a riddle.'],
              ['laugh', "I said: that's what you do with water!"],
            ] as const)),
      )
    : drogmel(['smile', "She's at home now. It's the house with the eyes."]);
}

/**
 * Picks the close of the handshake scene. isGrim() is false once isOver() is true, so the first
 * test can't swallow the ending.
 */
function lastWords(): Said[] {
  if (isGrim()) return [['grave', 'You know that handshake. And you go around putting the lights out.']];
  // Shared by two cases: it is the whole answer before the ending, and during the ending it takes
  // the place of the call to Bimm if f_state_bimm_betray is set.
  const read: Said = ['grave', 'A hundred years, and we only read the first half.'];
  if (!isOver()) return [read];
  return [
    ['smile', "Everybody's leaving today. So I'll leave my lamp on. That's what it's for!"],
    SAVE.data.b.f_state_bimm_betray
      ? read
      : ['laugh', "Bimm! Put down that kettle and come here! There's something I have to show you!"],
  ];
}

function shakeHands(): string[] {
  // Setting the flag makes knowsHandshake() false from here on. The scene can play only once, the
  // fourth topic goes back to its ordinary answer, and the last homeworld piece changes its final
  // line.
  SAVE.data.b.c_state_secret2_used = true;
  return [
    ...think('You grip his hand. Then you open yours.'),
    ...drogmel(
      ['stare', 'Who showed you that? My aunt used to do it. Nobody does anymore.'],
      ['smile', 'You hold on, and then you open your hand. She had a word for it. Zorvane.'],
      ['smile', 'We say it means to keep somebody. It means to keep a light on for them!'],
    ),
    ...drogmel(...lastWords()),
  ];
}

/** What Drogmel says instead of his stories when something has happened to Nereth. */
const listening = () =>
  drogmel(
    ['grave', 'Not about me, kid. Not today.'],
    ['grave', "I've been listening for a pair of boots. She always kicked the door open."],
    ['smile', "I've been complaining about that door for years."],
  );

/**
 * Stands in for homeworld.tell() after a death at his door. It doesn't count, so no piece of that
 * story is used up by it.
 */
const bitter = () =>
  drogmel(['cross', 'You want to hear about a dead world?'], ['grave', "Look out my door. That's how quiet it was."]);

/** To a player who has emptied the place Drogmel sells whatever they want. It takes a while. */
const buyTime = () =>
  drogmel(
    ['grave', "No. I hung up that sword, and I won't fight you."],
    ['smile', 'But I sell things. You look at them. You count your gold.'],
    ['grave', 'Every minute of that is a minute for the children. They have short legs.'],
    ['smile', 'So take your time. Have you seen the kettles?'],
  );

/** Why Drogmel doesn't fight, when Nereth has. */
function holdStill(): string[] {
  // Reached from works() only for a grim player after the fight. The killing route counts as her
  // death here whatever outcome is saved, which is why it is joined to 'killed' and tested first.
  if (isKillingRoute() || isCaptain('killed'))
    return drogmel(
      ['grave', 'The captain fought you. She was better at it than I ever was.'],
      ['grave', "I'm just heavier."],
    );
  // What is left is a captain who was left lying or one who came home. The final branch also takes
  // any other outcome, so a new one added to the story would be described as spared.
  return isCaptain('leftLying')
    ? drogmel(
        ['grave', "The captain went out to fight you. She isn't back."],
        ['grave', 'If I go, too, who keeps her kettle warm?'],
      )
    : drogmel(
        ['grave', 'The captain fought you, and you let her come home.'],
        ['stare', "That's one more than I'd hoped for. I won't push my luck."],
      );
}

/**
 * Answers used while isGrim() holds, apart from atHisDoor, which a milder player can get as well.
 * They are functions, so nothing is built until talkText picks one.
 */
const grim = {
  companion: () =>
    drogmel(
      ['stare', 'You call that one the prince.'],
      ['grave', 'I knew the prince. He dropped his drum and told it he was sorry.'],
      ['grave', "I bought it back for him, twice. He never knew. That's what he was like."],
      ['grave', "I don't know who that is beside you. I don't think he does, either."],
    ),
  // The counterpart of companion() in the first slot: that one belongs to the killing route and
  // the label 'Tavrin', this one to other grim players and the label 'My Future'.
  fate: () =>
    drogmel(
      ['grave', "You want to know how it ends for you. People always think I know. It's the beard."],
      ['grave', "I've stood where you stand. Afterward they gave me a pen, and the old agreement."],
      ['grave', 'It says how many of you we have to keep. You would be the seventh.'],
    ),
  threat: () =>
    drogmel(
      ['smile', 'Put that down, kid. I weigh as much as this shop.'],
      ['grave', "I was frightened once. You weren't born yet."],
    ),
  captain: () =>
    drogmel(
      ['grave', 'The captain is waiting for you on the hill. I taught her.'],
      ['grave', 'I told her to go with the others. She laughed and asked if I was going.'],
      ['grave', '...So here we both are.'],
    ),
  /** Nereth has died, and Drogmel has heard it. */
  after: (isFirst: boolean) =>
    isFirst
      ? drogmel(
          ['grave', 'It got quiet on the hill.'],
          ['grave', "I always told her: when you can't win, stand in the doorway."],
          ['grave', 'She stood there for a long time.'],
        )
      : drogmel(['grave', '...']),
  // For a grim player off the killing route who hasn't met the captain yet and has at least 30
  // kills. With 29 or fewer, grim.captain() is used instead.
  counted: () =>
    drogmel(
      ['grave', "The captain was here. She'd counted your dead, and she told me the number."],
      ['grave', 'I have a number, too. I got mine in a doorway, in one night.'],
      ['grave', "Now she's gone to stand in one."],
    ),
  /** Nereth has come home, against all odds. */
  spared: () =>
    drogmel(
      ['grave', "She's home. She says you could have finished it, and you didn't."],
      ['stare', "I don't know what to do with that. Neither does she."],
    ),
  atHisDoor: () =>
    drogmel(
      ['grave', 'You did that in front of my door.'],
      ['grave', 'I saw it through the window. I was holding a kettle.'],
      ['grave', 'I was just holding it.'],
    ),
};

/**
 * Answers for the ending. Each slot of talkText tests isOver() before its other story states, so
 * these replace whatever would have been said about kills or Nereth. In the fourth slot an unused
 * handshake still goes ahead of hero().
 */
const packing = {
  king: () =>
    drogmel(
      ['smile', 'Orvald? I knew him before he had the beard.'],
      ['smile', 'They put the crown on him when he was four. He asked who had lost it.'],
      ...(SAVE.data.b.f_state_bimm_betray
        ? []
        : ([
            ['laugh', "And do you know who's in my back room? Bimm! He's packing the kettles!"],
            ['smile', "He writes down every one he drops. He says they're firsts."],
          ] as const)),
    ),
  world: () =>
    drogmel(
      ['smile', "Orenthe. That's what they call the new one. It has one sea, but a deep one."],
      ['smile', 'I asked if you can get wet feet there.'],
      ['laugh', 'They said: up to the neck!'],
    ),
  caretaker: () =>
    isKilled('wastelands_morvena')
      ? drogmel(
          ['grave', "They brought the caretaker's chair down here. It's coming on the ship."],
          ['grave', 'I gave it the place by the window.'],
        )
      : drogmel(
          ['smile', 'The caretaker came through here with her coat on. She was going to the Citadel.'],
          ['grave', 'But then she climbed the long ladder to the old tunnel. Without a lamp.'],
          ['smile', "I'd have sold her one. I'd have GIVEN her one."],
        ),
  hero: () =>
    drogmel(
      ['laugh', 'You? A hero? Ha!'],
      ['smile', 'They said that to me, too, for standing in a doorway.'],
      ['smile', "You opened one. That's much harder. You have to let go of it."],
    ),
};

/** The third thing that Drogmel can be asked about. */
function works(): string[] {
  // The order of these tests is a ranking. The ending comes first, then a grim player, then the
  // silent works, then Nereth's fate, and the cheerful description is left for when none of them
  // applies. Moving the Vexalon test down would have Drogmel talk of machines that keep running
  // after they were turned off.
  if (isOver()) return packing.caretaker();
  // The menu offers '(Fight him)' in this slot, so both answers are refusals: before the fight
  // with Nereth he plays for time, and afterward he explains himself by what became of her.
  if (isGrim()) return hasFought() ? holdStill() : buyTime();
  if (isVexalonOffAir())
    return drogmel(
      ['stare', 'Listen.'],
      ['grave', 'Right. Nothing. Somebody turned the works off. For years I begged them to.'],
      ['grave', "I can't sleep."],
    );
  // The outcome is trusted only together with hasFought(), so a value in the save can't bring up
  // the fight before the plot has reached it.
  if (hasFought() && isCaptain('leftLying'))
    return drogmel(
      ['grave', "It's too hot up at the works today. I told the captain so."],
      ['grave', 'She went out in full armor anyway. She always does.'],
      ['stare', 'She should be back by now.'],
    );
  if (hasFought() && isCaptain('killed'))
    return drogmel(
      ['grave', "The works keep running. They don't notice when somebody is missing."],
      ['grave', 'The whistle still blows for her shift. Nobody has told it.'],
    );
  return drogmel(
    ['smile', 'These works make parts for ferries. Nobody flies a ferry anymore.'],
    ['smile', "We told the machines. They didn't understand. So we moved in between them."],
    ['laugh', "It's warm, and the rent is a drop of oil!"],
    ['smile', "The captain's house is up there, the ghosts are down there. The way out is to the right."],
  );
}

/** Keeps what nobody wants, and tells one piece at a time. */
export const n_shop_tortoise = {
  ...shopBoards(haveAllFled),
  // The "as const" keeps the built key as a literal type such as i_tea, so a ware without an entry
  // in items fails to compile.
  item: () => shelf(tortoiseWares(), haveAllFled(), name => items[`i_${name}` as const].name),
  // The texts are found by ware name, so their order here doesn't matter. The $(hp) and $(x) marks
  // are ordinary characters at this point and have to stay as they are for the values to be filled
  // in later. The line breaks are set by hand.
  itemInfo: () =>
    aboutEach(tortoiseWares(), {
      padd: 'WEAPON\n($(x) AT)\nTakes notes\nas you hit.',
      padd_x: 'WEAPON\n($(x) AT)\nThe screen\nis cracked.',
      goggles: 'ARMOR\n($(x) DF)\nPlays the\nsea.',
      goggles_x: 'ARMOR\n($(x) DF)\nPlays half\nof the sea.',
      tea: 'Heals $(hp) HP\nYou run\nfaster in\na fight.',
      sap: 'Heals $(hp) HP\nFrom a real\ntree. It\nwas asked.',
    }),
  menuPrompt1: (): string =>
    isOver()
      ? greeting('smile', "There you are! I told them you'd be good for something!")
      : greeting('smile', 'Come in! All of this used to be something.'),
  menuPrompt2: (): string =>
    isOver() ? greeting('smile', 'Ha! Have a kettle!') : greeting('smile', 'Sit down on anything. It can take it.'),
  // This key stands after the spread and so replaces the menuPrompt3 from shopBoards(). The
  // replaced text is still wanted, which is why the next entry fetches it again under the name
  // menuPrompt4.
  menuPrompt3: (): string =>
    isKillingRoute()
      ? greeting('grave', "They're all running. I wonder where to. ...Don't tell me.")
      : greeting('laugh', "So that's you. I thought you'd be bigger."),
  menuPrompt4: shopBoards(haveAllFled).menuPrompt3,
  itemPrompt: (): string => (isUnwelcome() ? aside('grave', 'Full price.') : aside('stare', 'What can you carry?')),
  talkPrompt: (): string => (isUnwelcome() ? aside('laugh', 'You want to TALK?') : aside('smile', "Ask. I'm slow.")),
  // The position in the list is the meaning: sold, not bought, too little gold, bag full. Both
  // lists must keep that order and all four entries.
  itemPurchase: (): string[] =>
    isUnwelcome()
      ? [aside('cross', 'Done.'), aside('cross', '...'), aside('grave', "You can't even pay."), bagIsFull]
      : [
          aside('smile', isWorried() ? 'Sold.' : 'Sold! Ha!'),
          aside('laugh', 'Sleep on it.'),
          aside('stare', 'A few G short, kid.'),
          bagIsFull,
        ],
  // An empty shop is tested first, because nobody is left to answer and the line tells of taking
  // gold instead. Then the killing route goes before general cruelty, so that the more specific
  // reply wins where both are true.
  sell1(): string[] {
    if (haveAllFled()) return think('You take $(x)G from behind the counter.');
    if (isKillingRoute())
      return drogmel(
        ['stare', 'First the people, and now the teapots?'],
        ['grave', "Half of these belong to folks who said they'd be back."],
        ['stare', "Don't. I'm too old to be gentle."],
      );
    if (isPlayerCruel())
      return drogmel(
        ['laugh', 'Steal? From HERE?'],
        ['grave', 'Everything in here has been stolen once. They always bring it back!'],
      );
    return drogmel(
      ['laugh', "I don't buy things, kid. Look around you."],
      ['grave', "One more teapot, and I'd have to sleep outside."],
      ['smile', 'The Yibbies do. They buy anything. They bought my doorbell.'],
      ['stare', 'Now they ring, and I have to go over there!'],
      ['smile', 'Left, up, and left again. Follow the noise.'],
    );
  },
  sell2(): string[] {
    if (haveAllFled()) return tell("There's nothing left to take.");
    if (isPlayerCruel()) return drogmel(['cross', 'No. I once held a bridge. I can hold a kettle.']);
    return drogmel(['smile', "I don't... Is that a KETTLE? ...No. No!"]);
  },
  note: (): string[] => tell('"GONE. TAKE WHAT YOU CAN USE."', '"THE BROOM IN THE CORNER STAYS."'),
  talk(): string[] {
    // Stays undefined unless the handshake can be offered. A grim player gets no yellow hint,
    // though the handshake still works for them in the fourth slot.
    const hands = knowsHandshake() && !isGrim() ? fresh('(Shake Hands)') : undefined;
    // isGrim() is false during the ending, so an unused handshake always takes the place of the
    // hero question here.
    if (isOver()) return ['Orvald', 'The New World', 'The Caretaker', hands ?? 'Am I a Hero?', 'Exit'];
    if (isKillingRoute()) return ['Tavrin', '(Threaten him)', '(Fight him)', 'The Captain', 'Exit'];
    if (isGrim()) return ['My Future', '(Threaten him)', '(Fight him)', 'Their Hero', 'Exit'];
    // The argument 0 pins the label to 'About You'. Without it the menu could promise a piece such
    // as 'Harbor Night' while talkText answers with listening().
    const about = isWorried() ? himself.topic(0) : himself.topic();
    // The bracket can give false as well as undefined, and || turns both into 'The Captain'. With
    // ?? in its place, false would end up in the menu.
    return [about, homeworld.topic(), 'The Foundry', (!diedHere() && hands) || 'The Captain', 'Exit'];
  },
  talkText: [
    () => {
      if (isOver()) return packing.king();
      if (isGrim()) return isKillingRoute() ? grim.companion() : grim.fate();
      // tell() moves the story on, so it must stay behind both tests above and behind isWorried(),
      // or pieces would be lost unheard.
      return isWorried() ? listening() : himself.tell();
    },
    () => {
      if (isOver()) return packing.world();
      if (isGrim()) return grim.threat();
      return diedHere() ? bitter() : homeworld.tell();
    },
    works,
    () => {
      // Comes before every other state, even the ending and a grim player, for whom lastWords()
      // has a line of its own. Since shakeHands() clears the condition, the next choice of this
      // slot goes on to the tests below.
      if (knowsHandshake()) return shakeHands();
      if (isOver()) return packing.hero();
      if (!hasFought()) {
        if (!isGrim()) return wanted();
        // The limit is the same as in wanted(): 30 kills is the first number that counts as many.
        return !isKillingRoute() && killCount() > 29 ? grim.counted() : grim.captain();
      }
      // Compares the old value and then saves one more, so only the first question after the fight
      // gives true. Questions before the fight have already returned and aren't counted, but those
      // answered by lines that ignore isFirst are.
      const isFirst = SAVE.data.n.shop_deadfish++ === 0;
      // Tested before isGrim(), so a death at his door outweighs Nereth's fate for grim and milder
      // players alike. Only the killing route passes it by.
      if (!isKillingRoute() && diedHere()) return grim.atHisDoor();
      if (!isGrim()) return captain(isFirst);
      if (isKillingRoute() || isCaptain('killed')) return grim.after(isFirst);
      // Only grim players off the killing route whose captain wasn't killed get this far.
      return isCaptain('leftLying') ? missing() : grim.spared();
    },
  ],
  exit: (): string[] => {
    if (isUnwelcome()) return drogmel(['cross', 'Shut the door. Gently.']);
    return isOver()
      ? drogmel(['smile', "See you on the ship! You'll hear me. I rattle."])
      : drogmel(['smile', 'Be careful out there, kid.']);
  },
} satisfies ShopWords & Record<string, unknown>;
