/*
 * Holds the words for the food, gear and oddities of Brumewick: their names, their descriptions,
 * and what is said when they are used or dropped. Plain items go straight to a helper such as food
 * or armor; the others spread a helper's result and replace use, drop or info after it. For the
 * spaghetti, react() picks who speaks by room, company and story, and the tables eaten and dropped
 * hold the lines. Two functions write to the save while they choose words, seeEaten() and
 * biteSword(), so they must run once per use and not just to look at the text.
 */
import { hasTooMuchGoneWrong, haveAllFled, isKillingRoute, isOver, isRescue } from '#content/common/story/run';
import { armor, eat, edible, food, isBleak, isNear, item, slowing, weapon } from '#content/common/text/items';
import { battler, calcHP, instance, pager } from '#framework';
import { items as carried, game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { dateready } from '../story';
import { gribb, nereth, osbrick, type Said, tavrin, tell, think } from './lines';

/** What Frostello has written on the wrapper, to himself. */
const wrapper = (message: string) => () => [
  ...think('You unwrap the Ice Dream.'),
  ...(isRescue() ? think(`The wrapper says: ${message}`) : tell(`"${message}"`)),
];

/** Tavrin has kept the chip company since its owner went ahead. */
const remember = () =>
  isRescue() && !SAVE.data.b.freedom ? tavrin(['grateful', 'It wanted to see the sky. I held it up.']) : [];

/**
 * One set of answers to what becomes of the spaghetti. Each answer is a function so that react()
 * runs only the one it picks. That matters because the Osbrick answer in the table for eating
 * changes the save.
 */
interface Reactions {
  /**
   * Used in the room f_kitchen alone. Elsewhere Nereth speaks through withCaptain, as company for
   * Osbrick.
   */
  nereth: () => string[];
  /** What Osbrick and Gribb say in Orvald's kitchen, once everybody packs. */
  party: () => string[];
  osbrick: () => string[];
  /**
   * Also given when a sentryskeleton stands in the room and isNear('gribb') doesn't hold.
   */
  gribb: () => string[];
}

/** Osbrick has cooked it, and minds what becomes of it. Before he has offered it, nobody knows that it is his. */
function react(answers: Reactions): string[] {
  const { plot, state_osbrick_spaghet } = SAVE.data.n;
  // In this room nobody says a word until the plot has reached at.machine, whoever stands nearby.
  if (game.room === 's_jenga' && plot < at.machine) return [];
  // Silences everybody before a speaker is chosen. An unset state_osbrick_spaghet counts as not
  // offered yet, and s_bros is the one room where it still gets an answer.
  if (isKillingRoute() || haveAllFled() || (!state_osbrick_spaghet && game.room !== 's_bros')) return [];
  // The room decides before company does: in this kitchen Nereth answers even if Osbrick is near.
  if (game.room === 'f_kitchen') return answers.nereth();
  // All three conditions are needed. In the same kitchen with Osbrick near, but before it is over,
  // this falls through to his ordinary answer on the next line.
  if (game.room === 'c_orvald_kitchen' && isOver() && isNear('osbrick')) return answers.party();
  // In s_bonehouse a date that is ready counts as his being there, without asking isNear. Since
  // this comes before Gribb's turn, Osbrick speaks when both brothers are near.
  if (isNear('osbrick') || (game.room === 's_bonehouse' && dateready())) return answers.osbrick();
  return isNear('gribb') || instance('main', 'sentryskeleton') ? answers.gribb() : [];
}

/** What Osbrick says, line by line. Nereth has something to add to most, if she is there. */
const withCaptain = (...lines: readonly [his: Said<'osbrick'>, hers?: Said<'nereth'>][]): string[] =>
  isNear('nereth')
    ? lines.flatMap(([his, hers]) => [...osbrick(his), ...(hers ? nereth(hers) : [])])
    : osbrick(...lines.map(([his]) => his));

/** What Osbrick says when the spaghetti is eaten: unoffered, as promised, or after a no. */
function seeEaten(): string[] {
  // Keeps a reference to the record instead of copying the state out of it, because the state is
  // changed below.
  const { n } = SAVE.data;
  if (n.state_osbrick_spaghet === outcome.osbrick_spaghet.unasked) {
    // Set before the words are returned. If he sees another plate eaten and nothing else has
    // changed the state, he no longer acts surprised but takes the last branch, about never having
    // said yes.
    n.state_osbrick_spaghet = outcome.osbrick_spaghet.refused;
    return osbrick(
      ['battleShock', 'WAIT. THAT IS SPAGHETTI!'],
      ['isThatSo', 'IT LOOKS LIKE MINE. IT IS BENT LIKE MINE.'],
      ['battleSweat', 'YOU FINISHED IT? ALL OF IT?'],
      ['battleHapp', 'REGULATION TWELVE: SECONDS ARE AVAILABLE!'],
    );
  }
  // Only a promise to share gets the first set. Refused, and any other value apart from unasked,
  // ends in the second.
  return n.state_osbrick_spaghet === outcome.osbrick_spaghet.shared
    ? withCaptain(
        [
          ['battleSide', 'WE SAID WE WOULD SHARE IT.'],
          ['dafuq', 'Half of that was HIS!'],
        ],
        [['isThatSo', 'NOT ONE NOODLE IS LEFT. I LOOKED UNDER THE PLATE.']],
        [
          ['ayoo', 'WAIT. YOU WANTED TO STOP, AND YOU COULD NOT!'],
          ['imOntoYouPunk', 'Because it was GOOD? Is THAT your story?'],
        ],
        [['nyeh', 'MY COOKING BROKE YOUR PROMISE. IT IS THAT STRONG!']],
        [
          ['cutscene1', 'SO THE PROMISE IS VOID. I SHALL STAMP IT.'],
          ['laughcrazy', 'STAMP it! Stamp it HARDER!'],
        ],
        [
          ['battleHapp', 'BUT I SHALL COUNT WATCHING AS A SMALL PORTION!'],
          ['laughcrazy', "Then I had some, too! I'm STUFFED!"],
        ],
      )
    : withCaptain(
        [
          ['battleShock', 'YOU NEVER SAID YES TO THAT PLATE!'],
          ['imOntoYouPunk', 'Changed your MIND, huh?'],
        ],
        [
          ['isThatSo', 'WE NEVER AGREED TO SHARE IT, EITHER.'],
          ['dafuq', "So what's the PROBLEM?"],
        ],
        [['nervousLaugh', 'THERE IS NONE. I LOOKED FOR ONE.']],
        [
          ['battleBlush', 'AND NOW YOU ATE IT. I SHALL FRAME THE FORK.'],
          ['beingAwesomeForTenMinutesStraight', "I've got a hammer! Show me the WALL!"],
        ],
      );
}

/** The first face shows how Nereth and the player have parted after the fight. */
const captainOfKitchen = (first: string, second: string) => () =>
  nereth([SAVE.data.b.nereth_respecc ? 'cutscene1' : 'dafuq', first], ['laughcrazy', second]);

const eaten: Reactions = {
  nereth: captainOfKitchen(
    "You're eating Osbrick's spaghetti? In MY kitchen?",
    'Good! Swallow on THREE! It always takes me until four!',
  ),
  // Eating it here leaves state_osbrick_spaghet as it was, since seeEaten() isn't called.
  party: () => [
    ...osbrick(['ayoo', 'IS THAT THE SPAGHETTI FROM MY ROAD?'], ['isThatSo', 'I COOKED IT BEFORE I KNEW YOU.']),
    ...gribb(['wink', "it's got seniority."]),
    ...osbrick(['nervousSweat', 'HOW IS IT? PLEASE BE HONEST.']),
    ...gribb(['normal', 'still chewing.'], ['blink', 'give it a minute. or a week.']),
    ...osbrick(
      ['nervousLaugh', 'I HAVE LEARNED ABOUT SALT SINCE THEN.'],
      ['AYAYA', 'YOU ARE THE FIRST TO FINISH THE PLATE.'],
    ),
  ],
  osbrick: seeEaten,
  gribb: () => gribb(['laugh1', 'you ate the display model.'], ['wink', 'no refunds. he never took money.']),
};

/**
 * The same four speakers for a dropped plate. None of these answers writes to the save, so
 * dropping it doesn't settle the question of sharing.
 */
const dropped: Reactions = {
  nereth: captainOfKitchen(
    "That's OSBRICK'S spaghetti! Pick it up and salute!",
    "On second thought, leave it. It's the TOUGHEST thing in here.",
  ),
  party: () => [
    ...osbrick(
      ['disbeef', 'FRIEND! YOU DROPPED SOMETHING!'],
      ['isThatSo', 'WAIT. THAT SPAGHETTI IS FROM MY ROAD.'],
      ['ayoo', 'YOU CARRIED IT ALL THE WAY UP HERE?'],
    ),
    ...gribb(['normal', 'and let go at the finish line.']),
    ...osbrick(['whatchaGonnaDo', 'IT IS NOT ON THE FLOOR. IT IS ON DISPLAY.']),
    ...gribb(['wink', "i'll sell tickets."]),
    ...osbrick(['nyeh', 'THE FIRST ONE IS FREE. MY FRIEND GETS IT.']),
  ],
  // Nereth's presence is asked for twice: in withCaptain for her replies, and again for the
  // closing exchange. With her there are twelve lines, eight from the pairs and four at the end;
  // without her Osbrick says his five.
  osbrick: () => [
    ...withCaptain(
      [
        ['battleNooo', 'MY SPAGHETTI. ON THE GROUND!'],
        ['grr', 'Who did that? I want a NAME!'],
      ],
      [
        ['battleSweat', 'IT IS ALL RIGHT. IT HAS BEEN COLDER.'],
        ['pensive', "Look at him. He's being BRAVE about it."],
      ],
      [['isThatSo', 'PERHAPS IT WANTS TO TELL ME SOMETHING.']],
      [
        ['ayoo', 'IT SAYS: COOK A BETTER ONE!'],
        ['beingAwesomeForTenMinutesStraight', "That's the SPIRIT! Use more FIRE!"],
      ],
      [['nyeh', 'THE NEXT ONE WILL BE SO GOOD, THE FLOOR GETS NONE!']],
    ),
    ...(isNear('nereth')
      ? [
          ...nereth(['laughcrazy', 'NOT ONE NOODLE!']),
          ...osbrick(['AYAYA', 'NOT ONE NOODLE!']),
          ...nereth(['laughcrazy', 'NOT ONE!']),
          ...osbrick(['nervousSweat', 'WELL. ONE. IT LOOKS HUNGRY.']),
        ]
      : []),
  ],
  gribb: () => gribb(['normal', 'cleanup on aisle one.'], ['blink', "i'll tell him a bird took it."]),
};

/**
 * Builds the words for a full stomach from the usual ones, so that they can't drift apart: "You
 * eat one of the three." becomes "You eat one of the three. You weren't hungry." The type leaves
 * out spare, so a caller can't pass one that would be overwritten.
 */
const burger = (words: Omit<Parameters<typeof food>[0], 'spare'>) =>
  food({ ...words, spare: `${words.use} You weren't hungry.` });

const pop = edible({
  name: 'Vortex Pop',
  note: 'Slows a fight down. Then it goes flat.',
  use: slowing({
    drink: 'You drink the pop. It goes down in a spiral.',
    idle: 'Time stays as it was. There was nothing to run from.',
    begins: 'Time begins to go in circles, too. It is in no hurry.',
    effect: '<32>{#p/story}* FOCUS up for two turns!',
    slowed: 'Time is as slow as it gets.',
  }),
  drop: 'You put it down. It keeps turning.',
});

/** How much is left of the corn dog after each bite. */
const bites = [
  'The tip is gone.',
  'Half of the blade is gone.',
  "It's a dagger now.",
  "It's a knife now, for butter.",
  "It's a stick.",
];

function biteSword(): string[] {
  // Only the first opponent still alive counts. If there is none, the empty object leaves the flag
  // undefined, and the sword stays a corn dog instead of the lookup failing. This flag belongs to
  // the opponent and is not the bite counter of the same name in the save.
  const { corndogger } = battler.alive[0]?.opponent.metadata ?? {};
  // Returns before the counter is touched, so a try outside a fight, or against an opponent
  // without the flag, costs no bite.
  if (!battler.active || !corndogger)
    return think('You draw the sword.', 'It stays a corn dog. Nothing here is dangerous enough.');
  // The old count is the index, and the save then goes up by one. The first bite finds 0 and the
  // tip is gone; the fifth finds 4 and it's a stick; the sixth finds 5 and is held at 4. The
  // counter itself goes on rising, and only the index is capped.
  const stage = Math.min(SAVE.data.n.corndogger++, bites.length - 1);
  return [
    ...think('You raise the sword.', 'The sword smells danger. You smell corn.', bites[stage]),
    ...tell('You feel whole again.'),
  ];
}

/**
 * Kept apart from i_chip, which replaces info and drop but still calls the info made here.
 */
const chip = edible({
  name: 'Computer Chip',
  short: 'Chip',
  note: 'It would like to see something.',
  // Tavrin's memory comes first, then the cases in which nothing more is said, and only then the
  // line that depends on health.
  use() {
    const eaten = think('You eat the chip. Crispy.');
    const { freedom, ufokinwotm8 } = SAVE.data.b;
    // The same condition as in remember(), so that call always has a line to give here. In a
    // rescue with freedom set, the checks below decide instead.
    if (isRescue() && !freedom) return [...eaten, ...remember()];
    if (hasTooMuchGoneWrong() || ufokinwotm8) return eaten;
    // True only if more health is missing than the chip is worth. If it were worth 20 and calcHP()
    // gave 40, the road would be remembered at 19 HP, but not at 20, where the gap is exactly 20.
    const helps = calcHP() - SAVE.data.n.hp > carried.of('chip').value;
    return [...eaten, ...tell(helps ? 'You remember a road you never walked.' : 'You know what 98 times 86 is.')];
  },
  drop: '',
});

/**
 * These keys are spread into the top level of brumewickText beside calls, keys, opponents and
 * shops. A name used in two of those tables would be taken from the one spread later.
 */
export const items = {
  i_berry: food({
    name: 'Brumeberry',
    note: "It grew in fog. It's still looking for the sun.",
    use: 'You eat the berry. It pops politely.',
    spare: 'You eat the berry. You were both just being polite.',
    drop: 'You roll the berry home, into the fog.',
  }),
  i_mooppie: {
    ...food({
      name: 'Brumeberry Pie',
      short: 'Berry Pie',
      note: 'Every berry in it has been introduced.',
      use: 'You eat the pie. Your teeth turn blue.',
      spare: 'You eat the pie. Now you are full, and blue.',
      drop: 'You put the pie down. Your fingers stay blue.',
    }),
    // Replaces the use that food made, so that Sullimoop can add to it. eat() gives back a
    // function, which is called at once for its lines. The two sentences are the same as those
    // passed to food above, and a change to one has to be made in both.
    use: () => [
      ...eat({
        use: 'You eat the pie. Your teeth turn blue.',
        spare: 'You eat the pie. Now you are full, and blue.',
      })(),
      ...watch(
        "It's Sullimoop. I watched you eat the pie. You needn't say how it was.",
        "It's Sullimoop. You ate the pie here. So it got to see the new place, too.",
      ),
    ],
    // Takes the place of the drop passed to food, because whether Sullimoop is watching can only
    // be known when the pie is put down.
    drop: () => [
      ...think('You put the pie down. Your fingers stay blue.'),
      ...watch(
        "It's Sullimoop. You put the pie down. I'd have put it down, too.",
        "It's Sullimoop. The pie can stay on the floor. It's the first thing we own here.",
      ),
    ],
  },
  i_chip: {
    ...chip,
    // Falls back on the description edible made for the chip. Spelled as this.info(), it would
    // call itself.
    info: () => (isBleak() ? think('$(hp) HP. You would rather look after it.') : chip.info()),
    drop: () => [...think('You put the chip down, with a view.'), ...remember()],
  },
  i_eye: armor({
    name: 'Field Emitter',
    short: 'Emitter',
    note: 'It hums when something comes too near.',
    use: think('You clip the emitter on. Your hair stands up.'),
    drop: 'You switch it off. Your hair lies down.',
  }),
  i_eye_x: armor({
    name: 'Field Emitter?',
    short: 'Emitter?',
    note: 'It hums along with the other one.',
    use: think('You clip it on. Half of your hair stands up.'),
    drop: 'You switch it off. It was off.',
  }),
  i_fruit: food({
    name: 'Ghost Fruit',
    note: 'You can see your hand through it.',
    use: 'You bite into the fruit, you think.',
    spare: 'You eat the fruit. You feel no fuller, and no less full.',
    drop: 'You let the fruit go, and up it goes.',
  }),
  i_glove: weapon({
    name: 'Power Glove',
    note: 'Press again for another punch. And again.',
    use: think('You put the glove on. It makes the fist for you.'),
    drop: 'You take the glove off. It waves.',
  }),
  i_glove_x: weapon({
    name: 'Power Glove?',
    short: 'Glove?',
    note: 'In more of a hurry than the other one.',
    use: think('You put the glove on. The thumb is on the wrong side.'),
    drop: 'You take the glove off. Your thumb is relieved.',
  }),
  i_milkshake: edible({
    name: 'Milkshake',
    note: 'It shakes by itself.',
    // The second line is left out when too much has gone wrong or the mood is bleak; the drink
    // itself is mentioned either way.
    use: () => [
      ...think('You drink the milkshake.'),
      ...(hasTooMuchGoneWrong() || isBleak() ? [] : tell('It takes a while to stop shaking. So do you.')),
    ],
    drop: 'You put the cup down. It shuffles off.',
  }),
  i_frostello: edible({
    name: 'Ice Dream',
    note: 'The vendor has written on the wrapper.',
    use: pager.create(
      2,
      wrapper('Somebody will come today.'),
      wrapper('You look nice in fog.'),
      wrapper("It's ice-cream weather somewhere."),
      wrapper('Smile! They can hear it.'),
      wrapper('Yesterday was slow. Today is resting, too.'),
      wrapper('If you can read this, I sold one!'),
      wrapper('Remember to buy milk.'),
      think('You unwrap the Ice Dream. Inside is a drawing of you.'),
    ),
    drop: "You put the Ice Dream down. It's in no hurry to melt.",
  }),
  i_pop: pop,
  i_spaghetti: {
    ...edible({
      name: 'Spaghetti',
      note: 'It keeps the shape of the plate.',
      // In a fight nobody comments. As react() isn't called then, the state of the promise stays
      // as it is, too.
      use: () => [...think('You eat the spaghetti. All in one piece.'), ...(battler.active ? [] : react(eaten))],
      drop: '',
    }),
    // Stands after the spread so that it wins over the drop given to edible. It is a function
    // because the speaker depends on where the plate is put down.
    drop: () => [...think('You put the spaghetti down. It stands.'), ...react(dropped)],
  },
  i_swirl: food({
    name: 'Radiant Swirl',
    short: 'Swirl',
    note: "It's still warm from being looked at.",
    use: 'You eat the swirl from the outside in.',
    spare: 'You eat the swirl. You meant to eat only half.',
    drop: 'You put the swirl down, and a little of it unrolls.',
  }),
  i_voidy: item({
    name: 'Sanctuary',
    effect: 'A small room',
    note: 'Open it anywhere but in a fight.',
    bleak: 'A room. It fits in a pocket.',
    // This only chooses the words. Nothing in it opens the room, so a change to when the door
    // works has to be made where that happens as well.
    use: () =>
      battler.active
        ? think('You look for the door.', "It stays shut. There's a fight on this side.")
        : think('You open the door.'),
    drop: 'You close the door behind you, from the outside.',
  }),
  i_corndog_sword: {
    ...item({
      name: 'Corn Dog Sword',
      short: 'Dog Sword',
      effect: 'A sword',
      note: 'For one great danger, and for lunch.',
      bleak: 'A sword. It smells like lunch.',
      use: biteSword,
      drop: '',
    }),
    drop: think('You throw the sword away.', "It comes back. It's half dog."),
  },
  i_fryz: food({
    name: "Flamin' Torvash",
    short: 'Torvash',
    note: 'He has never said what is in it.',
    use: 'You eat the fries. Your ears get warm.',
    spare: 'You eat the fries. You only wanted one.',
    drop: 'You put the fries down. The floor gets warm.',
  }),
  i_burgerz: burger({
    name: 'Slider Trio',
    note: 'Three left. They came together.',
    bleak: '$(hp) HP. Three left.',
    use: 'You eat one of the three.',
    drop: 'You let all three go.',
  }),
  i_burgerz_use1: burger({
    name: 'Slider Duo',
    note: 'Two left. They have moved closer.',
    bleak: '$(hp) HP. Two left.',
    use: 'You eat one of the two.',
    drop: 'You let both go.',
  }),
  i_burgerz_use2: burger({
    name: 'Slider',
    note: 'One left. It has the box to itself.',
    bleak: '$(hp) HP. One left.',
    use: 'You eat the last one.',
    drop: 'You let it go.',
  }),
};

/** Sullimoop sees what becomes of his pie, if he is there. In the new home he looks at it differently. */
function watch(words: string, atHome: string): string[] {
  // With no moopishly in the room the list is empty, and the callers can spread it without a check
  // of their own.
  if (!instance('main', 'moopishly')) return [];
  return [`<32>{#p/sullimoop}* ${game.room === '_frontier4' ? atHome : words}`];
}
