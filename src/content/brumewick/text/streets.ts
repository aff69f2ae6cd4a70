/*
 * Puts together what is seen and heard in Brumewick's streets, with the wording chosen by how the
 * run stands. Things to look at are tables of wordings by situation, handed to shared helpers. The
 * townsfolk go through one function that ranks the situations and calls the talk for the first
 * that applies. The conditions are asked at the time of the talk, so nothing has to be updated
 * here when the run changes. The pagers are built once, as the module loads, so a conversation can
 * go on from one talk to the next.
 */
import { areFew } from '#content/common/story/population';
import {
  areAllRoadDogsDead,
  isAreaEmpty,
  isBrumewickWarned,
  isCaptainMissed,
  isOsbrickDoomed,
  isOver,
  isRescue,
} from '#content/common/story/run';
import { bimm } from '#content/common/text/lines';
import { lookTwice } from '#content/common/text/sights';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, look, resident, sight, sights, tell, think, without } from './lines';

// There is something to look at in every street.

const town = sights({
  s_town_sign: {
    rescued: 'WE ARE ALL OUT, says the sign. You leave it as it is.',
    remark: ['smirkHappy', 'They voted on that sentence. It took three evenings, and cake.'],
    beside: ['evil', 'It says that they are all in. Good.'],
    empty: 'WE ARE ALL IN, says the sign. Nobody is.',
    moving: ["The sign says: BRUMEWICK. WE'RE ALL OUT.", 'The paint is wet.'],
    usual: ['The sign says: BRUMEWICK. WE ARE ALL IN.', 'Below, smaller: KNOCK LOUDER.'],
  },
  s_town_sign2: {
    rescued: 'The sign says STRAIGHT AHEAD. You have had supper.',
    beside: ['focus', 'Straight ahead. At last somebody agrees with me.'],
    empty: 'The sign says: TO THE FOUNDRY. STRAIGHT AHEAD.',
    dead: 'TO THE FOUNDRY, says the sign. Nobody has added anything.',
    moving: ['The sign says: TO THE FOUNDRY. STRAIGHT AHEAD.', 'Below: WE WENT THE OTHER WAY!'],
    usual: ['The sign says: TO THE FOUNDRY. STRAIGHT AHEAD.', 'Below: OR STAY FOR SUPPER?'],
  },
  s_town_tree: {
    rescued: 'You hang up a button.',
    remark: ['grateful', 'The blue glove is mine. They had left a hook free for me.'],
    beside: ['plainClosed', 'Things that they did not need. And they lit them up.'],
    empty: "The lights on the town's tree are still on.",
    moving: ["The town's tree is staying.", 'It gets to keep everything they hung up.'],
    usual: ["The town's tree. Everybody hangs up something they can spare.", 'One is a doorbell.'],
    again: 'You look for something you can spare. You hang up a button.',
  },
  s_bimmhouse: {
    rescued: 'The last mark on the doorframe is from this week.',
    beside: ['plainClosed', 'Somebody small lives here.'],
    empty: 'There are marks on the doorframe. They stop at your shoulder.',
    moving: ['There are marks on the doorframe.', 'A ribbon with the same marks is coming along.'],
    usual: ['The marks on the doorframe show how tall BIMM is.', 'Far above them, one says: DANGER!'],
    again: 'You stand against the doorframe. You come up to about next winter.',
  },
  s_shed: {
    rescued: 'You knock on the WAITING ROOM. Nobody is waiting.',
    remark: ['kawaii', 'He locked me up once. I got soup, and a receipt.'],
    beside: ['ohReally', 'He built a prison and calls it a waiting room.'],
    dead: 'WAITING ROOM, says the door. There is nobody left to wait for.',
    moving: ['The WAITING ROOM is full of suitcases.', 'They are waiting.'],
    usual: ['The door of this shed says: WAITING ROOM.', 'PLEASE WAIT TO BE CAPTURED.'],
  },
});

/** What Osbrick has put into his cell, so that nobody is bored in it. */
const cell = {
  // Nothing in the cell depends on the run, unlike the signs in town. These words are the same at
  // every stage.
  s_trapnote: () => look('"DEAR PRISONER, DO NOT WALK OUT BETWEEN THE BARS."', '"I RAN OUT OF BARS."'),
  s_chew: lookTwice(
    'A chewy candy, for the first hour.',
    "It's bigger than your mouth.",
    'You chew. You are still chewing.',
  ),
  // Has a single wording, so looking again repeats it. The candy and the mouse hole go through
  // lookTwice, which is given a further sentence for each.
  s_slew: () => look('A slew of buns, for the second hour.', 'A note says: IF YOU NEED MORE, SHOUT!'),
  mousehole: lookTwice(
    'A mouse hole. The mouse has hung out a sign: NO VACANCY.',
    'It does good business in here.',
    'The mouse turns the sign around: STILL NO VACANCY.',
  ),
};

/**
 * The sign has to come after the spread of town, because the later key replaces the earlier one.
 * The condition leaves out an empty area and the end of the run, for which the table has its own
 * wordings under empty and moving. With few people left but not none, the scarf applies; with
 * nobody left, "Nobody is" does.
 */
export const streetTrivia = {
  ...town,
  ...cell,
  /** Osbrick is dead, or many have left. */
  s_town_sign: without(
    () => (isOsbrickDoomed() || areFew()) && !isAreaEmpty() && !isOver(),
    town.s_town_sign,
    'WE ARE ALL IN, says the sign. Somebody hung a scarf over the ALL.',
  ),
};

/**
 * The states are functions and not finished lines. That lets a pager stand here, which moves on
 * with each talk, as well as a plain arrow where one page is enough. Only unanswered may be left
 * out.
 */
interface Chat {
  /**
   * Told until the plot reaches at.osbrick, unless chat finds a reason for missing, mourning or
   * over first.
   */
  usual: () => string[];
  /** Since Osbrick has a friend. */
  later: () => string[];
  /** The same for who has waited for Nereth since. */
  unanswered?: () => string[];
  /** Since there are people who don't come by anymore, from here or from the Outlands. */
  missing: () => string[];
  /** Since Osbrick is dead. */
  mourning: () => string[];
  /** While everybody packs. */
  over: () => string[];
}

/**
 * Takes all the talks of one person and returns the function that chooses among them at each
 * conversation. A person without unanswered gets later in its place, through the default in the
 * parameters. So a missed captain changes nothing for the rabbit, while the wolf, who had an order
 * from her, tells of knocking for an hour.
 */
const chat =
  ({ later, missing, mourning, over, unanswered = later, usual }: Chat) =>
  (): string[] => {
    const { kills_brumewick, plot } = SAVE.data.n;
    // From the third kill in town on, this outranks everything below. With three kills and Osbrick
    // dead, the wolf misses the good mornings; with two, the next check lets him mourn Osbrick.
    if (kills_brumewick > 2) return missing();
    // Stands before the end of the run, so that people who pack after Osbrick's death still mourn
    // him instead of being glad about the move.
    if (isOsbrickDoomed()) return mourning();
    // Has to come before the head count. Otherwise a town with fewer than six people left at this
    // stage would speak of the missing and not of the move.
    if (isOver()) return over();
    // Five people left in the area are too few, six are enough. A warned town says the same even
    // when it's still full. Both are asked before the plot, so nobody brings up Osbrick's new
    // friend in the meantime.
    if (world.population_area('s') < 6 || isBrumewickWarned()) return missing();
    if (plot < at.osbrick) return usual();
    // By now the plot has reached at.osbrick, Osbrick isn't doomed and nobody is missed in town.
    // Only the captain can still make a difference.
    return isCaptainMissed() ? unanswered() : later();
  };

/** Bimm and others who stand about in the streets. */
export const townsfolk = {
  // A rabbit that lives next to everybody.
  t_rabbit: chat({
    usual: pager.create(
      0,
      resident(
        "I'm the neighbor. Everyone comes to me to borrow sugar.",
        'No one has ever brought any back. I have one cup left, and a lot of friends.',
      ),
      resident("Do you need sugar? You'd be the first human who owes me."),
    ),
    later: pager.create(
      0,
      resident(
        "Osbrick came for sugar. It was for a SPAGHETTI SAUCE. I didn't ask.",
        "He says you're his friend! Then you're my neighbor.",
      ),
      resident('I set the last cup aside for you. I hope you never need it.'),
    ),
    // A plain function and no pager, so asking again repeats these two sentences. The wolf and the
    // hedgehog do the same when people are missing.
    missing: () => resident('I have sugar left over this week.', "I'd rather not know why."),
    mourning: pager.create(
      0,
      resident(
        'Osbrick borrowed a cup of sugar on Tuesday. This morning it was on my doorstep, full.',
        "He's the only one who ever brought it back.",
      ),
      resident("I haven't put it away yet."),
    ),
    over: pager.create(
      0,
      resident(
        'They all brought the sugar back! On the last day! Every cup!',
        'So now I have eleven cups of sugar, and one suitcase.',
      ),
      resident("I'm moving in next to everyone again. I've asked."),
    ),
  }),
  // A wolf that sells ice, in a town of frozen fog.
  t_icewolf: chat({
    usual: pager.create(
      0,
      resident('Ice! Fresh ice! Only 5G a block!', "...People always say they've got some."),
      resident("I've sold one, in nine years. It was to myself. I wanted to see what it was like."),
    ),
    later: pager.create(
      0,
      resident(
        'An ORDER! Someone in the Foundry wants ice! She wants ALL of it!',
        'She says it gets hot in armor. I said: I know nothing about heat. I was so happy.',
      ),
      resident('I carry one block over every day. It arrives as a glass of water.'),
    ),
    unanswered: pager.create(
      0,
      resident(
        'I had an order from the Foundry. For ALL my ice!',
        'Today I knocked for an hour. No one came to the door.',
      ),
      resident("I left a block on the doorstep. It's a puddle by now."),
    ),
    // The tests look for "used to say good morning" in this answer, and for words from the first
    // pages of later and unanswered. Whoever rewords one of these has to change the test with it.
    missing: () => resident('No one buys ice.', 'No one bought any before. But they used to say good morning.'),
    mourning: pager.create(
      0,
      resident("I'm not shouting today.", 'Osbrick always shouted back. He thought I was saying hello.'),
      resident('Ice.', "...I can't say it any softer."),
    ),
    over: pager.create(
      0,
      resident('The new place has SUMMERS.', "I've had it explained to me twice. I cried both times."),
      resident("I'm taking the first block with me. It's for whoever says good morning."),
    ),
  }),
  // A hedgehog on a crate, who makes promises.
  t_politics: chat({
    usual: pager.create(
      0,
      resident('Citizens! Vote for me, and there will be LESS FOG!', '...Are you listening? To me?'),
      resident("No one has ever listened this far. I've only written the first half."),
      resident('Citizens! Thank you! That was the first half!'),
    ),
    later: pager.create(
      0,
      resident('Citizens! Osbrick met a human and made a FRIEND!', 'I take full responsibility!'),
      resident('I have also promised him a longer road.'),
    ),
    missing: () => resident('I had a speech. It begins: "My many friends."', "I'm changing the beginning."),
    mourning: pager.create(
      0,
      resident('No speech today.', 'Osbrick always saluted when he went by. I counted it as a vote.'),
      resident('Citizens...', "...no. I don't have anything to promise."),
    ),
    over: pager.create(
      0,
      resident(
        'Citizens! I promised you a whole new WORLD! Week three! I have it in writing!',
        'I only said it because no one was listening.',
      ),
      resident("They elected me. I'm allowed to carry the crate."),
    ),
  }),
};

/** Bimm, who runs, and writes down whatever he does for the first time. */
const runs = pager.create(
  0,
  bimm(['starstruck', 'Sorry! First time I ran into a human! Did it hurt?']),
  bimm(['determined', 'Sorry! Two whole laps and I only fell twice a lap!']),
  bimm(['side', "Sorry! Can't stop! I mean, I can, but then I'm late!"]),
);
/**
 * Like runs, this is created out here and only called from streetText. Inside bimm2 it would be a
 * new pager at each talk, and Bimm would never get past his first page.
 */
const rests = pager.create(
  0,
  bimm(
    ['starstruck', "You're the human! I'm Bimm! I wrote you down!"],
    ['determined', "I'm training! I'll see a hero up close one day and they walk FAST!"],
    ['huh', 'Do you know any heroes? Do they trip, too?'],
  ),
  bimm(['side', 'There are two bad stones in town. I know where they are.'], ['aww', 'They know where I am, too.']),
  bimm(['serene', 'I almost have my breath back. Do you want some?']),
);

/** Whether none of the guard dogs sits in the bar anymore. */
const isPatrolGone = () => (areAllRoadDogsDead() || world.population_area('s') < 2) && !isOver();

/**
 * Entries given as finished lines, such as capstation1 and evac, are built while the module loads
 * and can't follow the run. A wording that depends on the save needs a function, or a table given
 * to sight.
 */
export const streetText = {
  // Whether few are left is asked before the pager is touched. While they are few, runs isn't
  // called and stays at the page it had reached.
  bimm1: () => (areFew() ? bimm(['neutral', 'Sorry. I was counting the lit windows.']) : runs()),
  bimm2: () =>
    areFew()
      ? bimm(
          ['side', 'I used to stop at the door with the best smell.'],
          ['neutral', 'Now I stop where a light is on.'],
        )
      : rests(),

  /** Nobody stands where the player expects somebody. */
  gonezo: sight('gonezo', {
    rescued: 'Nobody is here. They have all gone ahead.',
    beside: ['plainClosed', 'Gone. They learn.'],
    usual: ['Nobody is here.', 'The place is still warm.'],
    empty: 'Nobody is here.',
  }),

  /** At the door of the rabbit, who usually stands before it. */
  houz: sight('houz', {
    rescued: 'You knock. A note says: THE SUGAR HAS MOVED. COME BORROW SOME!',
    beside: ['plainClosed', 'Nobody answers. They have heard of us.'],
    empty: 'Nobody answers. Sugar has been spilled on the frost.',
    usual: ['Nobody answers.', "The curtain moves. Then it pretends it didn't."],
  }),

  police: without(
    isPatrolGone,
    sight('police', {
      rescued: 'You try the door. They left it open, in case of crime.',
      beside: ['smirk', 'The police are out. So are we.'],
      moving: ['POLICE, says the door. CASE CLOSED.', 'NOBODY DID IT.'],
      usual: ['The door says: POLICE. OUT ON PATROL.', 'The patrol is playing cards in the bar.'],
    }),
    'The door says: POLICE. OUT ON PATROL.',
  ),
  // Only tells of the key. Taking it is worded in capstation1, where "Nobody is watching" answers
  // the somebody at the window here, so the two should be changed together.
  policeKey: () =>
    isRescue()
      ? think('There is a nail in the wall. The key went with them.')
      : look('A key hangs on a nail behind the police station.', 'Somebody is watching from a window.'),
  capstation1: think(
    'A key hangs on a nail behind the station. Nobody is watching.',
    '{#s/equip}You put the Rusty Key on your keyring.',
    'Your phone shows all your keys.',
  ),
  capstation2: [...think('You feel for another key.'), ...tell('There is only the nail.')],

  /** The front door of the brothers' house, as long as neither is in. */
  housebloc: sight('housebloc', {
    rescued: 'The door is locked.',
    dead: 'The door is locked. Inside, the table is set for two.',
    usual: ['The door is locked. A note says: OUT CATCHING A HUMAN!', 'SUPPER IS AT SEVEN.'],
    again: 'You read the note again. There is a PS: FOR THREE!',
  }),
  objinter: {
    // The first of three steps: this one asks, osbrmail2 has what is found inside, and osbrmail3
    // is for leaving the mail alone.
    osbrmail1: () => {
      // Returns without asking anything, so no look inside is offered during a rescue. osbrmail2
      // has no wording for that case.
      if (isRescue()) return think('The mailbox is empty. Its flag is up.');
      return ask(
        tell(
          isOsbrickDoomed()
            ? 'The mailbox of Osbrick and Gribb. Its flag is up.'
            : "The brothers' mailbox. Gribb's half is stuffed. Osbrick's half is spotless.",
        ),
        'Look inside?',
      );
    },
    osbrmail2: () => {
      // Has to be asked before the plot. Past at.osbrick the plot alone would lead to the
      // much-read letter from upstairs, even with Osbrick dead.
      if (isOsbrickDoomed()) return tell('One letter, to Osbrick. He sent it to himself.');
      // Before at.osbrick there are only the cards he sent himself. Once the plot has reached that
      // point, the letter takes their place.
      if (SAVE.data.n.plot < at.osbrick)
        return look('Nine birthday cards to Osbrick.', 'They all come from OSBRICK, ROAD KEEPER.');
      return look('A letter to Osbrick, with no stamp: "hi. from upstairs."', "It's been read a lot.");
    },
    osbrmail3: think('You leave the mail alone.'),
  },

  noteleport: think("The pad has no power. For now it's a rug."),
  /** The town has emptied before a killer. */
  evac: think('The windows are lit. There is nobody behind them. They have fled.'),
};
