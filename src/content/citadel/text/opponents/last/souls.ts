// The friends whom Tavrin has swallowed. They still do what they always do, and have forgotten for whom.
import { SAVE } from '#game/save';
import { cup } from '#game/story';
import { voices } from './lines';

/**
 * The shared speakers exported by lines.ts are made for widths 17 and 15; here two bubbles are up
 * at once, so the same voices are built anew with 11, and 10 for Osbrick. Importing the ready-made
 * speakers instead would compile just as well and bring back the wide bubbles. For Morvena, Orvald
 * and Osbrick the width is only written in front of the line and the words are not measured, so a
 * new line has to be short enough by itself.
 */
const { gribb, morvena, nereth, orvald, osbrick, tessop } = voices(11, 10);

/** What the left one says, and what the right one says at the same time. */
export type SoulTalk = readonly [left: string[], right: string[]];
/** Something they know, and what they say when they see it. */
type Keepsakes = Readonly<Record<string, { text: string[]; talk: SoulTalk }>>;

/**
 * Each argument becomes a string of its own with the full prefix and a star. To keep two sentences
 * together in one string, a line break and a second star are written inside the argument, since
 * only the first star is added here: the captain's status2 is one string with two stars, while the
 * text for the doll is two strings with one star each.
 */
const told = (...lines: string[]): string[] => lines.map(line => `<32>{#p/story}* ${line}`);
/** What is done, then what comes of it: the last time, or before. */
const act = (deed: string, before: string, atLast: string) => (isDone: boolean) => told(deed, isDone ? atLast : before);
/** The voice that walks along knows what to say. */
const prompted = (hint: string, ...deeds: string[]): string[] => [
  `<32>{#p/basic}* ${hint}`,
  ...deeds.map(deed => `<32>{#p/human}* (${deed})`),
];

/**
 * Name and clue go to told as a single argument, so the result is an array of one string. The
 * first star comes from told and the second is written here, which is why both are passed in
 * without one. The question marks are fixed text, and no figures are looked up for them.
 */
const check = (name: string, clue: string): string[] => told(`${name} - ATK ? DEF ?\n* ${clue}`);

/**
 * The name brings its own star because it doesn't pass through told, whereas the checks get theirs
 * on the way. All six checks have the same heading, so a lost soul can be told from another only
 * by the clue, and the last part of the key says whose clue it is. The arrays are built once, when
 * the module loads, and shared from then on.
 */
export const lostSoul = {
  name: '* Lost Soul',
  act_check_nereth: check('LOST SOUL', 'She knows a song with one verse missing.'),
  act_check_tessop: check('LOST SOUL', 'She has an answer. She has lost the question.'),
  act_check_osbrick: check('LOST SOUL', 'He guards a road, and has forgotten for whom.'),
  act_check_gribb: check('LOST SOUL', 'He is on a break from nothing.'),
  act_check_morvena: check('LOST SOUL', 'She is setting the table for somebody.'),
  act_check_orvald: check('LOST SOUL', 'He keeps everybody away, to keep them safe.'),
};

/**
 * The question and the answer that comes too early are the same for each drink, so only the drink
 * and the last answer are passed in. What comes back still waits for isDone: for the glass of
 * water, false gives the question and "She almost knows who drank it.", and true gives the
 * question and the line about her song. The drink has to be a single thing, because that early
 * answer calls it "it". The key water has to stay, as nerethDrink falls back on that word.
 */
const drink = (what: string, atLast: string) =>
  act(`You ask if Nereth remembers ${what}.`, 'She almost knows who drank it.', atLast);

/** Nereth and Tessop. */
export const captainAndScientist = {
  // This one is a function and has to be called, while status2 and status3 are finished arrays
  // that are used as they are. The brothers and the parents follow the same pattern and have the
  // same outer keys, so code that handles one pair can handle the others; a change of shape here
  // has to be made in all three. Inside act, only flirt is common to them.
  status1: () => told('Two lost souls. One of them has forgotten her spear.'),
  status2: told('The captain is thirsty.\n* She has forgotten who pours.'),
  /** Shown when one more reminder is enough. */
  status3: told('One of them hums a song. The other one counts along. They almost recognize you!'),
  idle: [nereth(['blank', 'Shield up. Whose?']), tessop(['blank', 'Zero percent. Of what?'])] as SoulTalk,
  stir: [nereth(['blank', 'I know this part.']), tessop(['blank', 'Forty percent. Of you.'])] as SoulTalk,
  act: {
    // This doesn't go through act, because act repeats the same deed both times, and here the deed
    // itself changes once isDone is true. The result is also one string with a line break in it,
    // where act gives two strings. The key flirt further down is something else: it holds what the
    // two of them say, and this holds what is told about it.
    flirt: (isDone: boolean) =>
      isDone
        ? told('You pay her the same compliment as before.\n* She thanks you before she knows why.')
        : told('You say something nice.\n* Nobody is home to hear it.'),
    water: drink('a glass of water', 'She knows that glass. Her song ends with one like it.'),
    punch: drink('a glass of punch', 'She coughs at the thought. Then she laughs.'),
    cocoa: drink('a cup of cocoa', 'She tells you to blow on it first.'),
    tea: drink('a cup of tea', 'She says it was for the one beside her.'),
    lesson: act(
      'You raise your shield, as Nereth taught you.',
      'She mutters something. Your elbow is too low.',
      'Then she says it: "Elbow in!"',
    ),
    trivia: act(
      'You ask Tessop a question from the first barricade.',
      'She counts something under her breath.',
      'She whispers the answer. She always did.',
    ),
    escort: act('You ask Tessop the way.', 'She says: "Left. Or right. Where am I?"', 'She says: "Left. Probably."'),
  },
  standard: [
    nereth(['startled', 'I know those shoes!'], ['joyful', 'From the top, human!']),
    tessop(['shocked', "It's y-you."], ['smilingTear', 'A hundred. No margin.']),
  ] as SoulTalk,
  flirt: [
    [
      nereth(['startled', 'You said THAT?'], ['pleased', "Say it again! No! DON'T!"]),
      tessop(['glad', 'I h-heard that.']),
    ],
    [
      nereth(['startled', 'Who dares... Oh!'], ['pleased', 'That was MY line!']),
      tessop(['glad', 'I kept it. In a jar.']),
    ],
  ] as readonly SoulTalk[],
  fight: [
    [nereth(['hurt', 'That arm. I know it.']), tessop(['hurt', 'Please st-stop.'])],
    [nereth(['hurt', 'Not HER!']), tessop(['hurt', 'Ow. Y-yes. I remember.'])],
  ] as readonly SoulTalk[],
  item: {
    qox_purrla: {
      text: told('You hold up the doll.', 'Both of them want it. Both of them say so.'),
      talk: [
        nereth(['startled', 'I saw it first!'], ['fond', 'You have it. Take it.']),
        tessop(['glad', 'We could sh-share.'], ['smilingTear', 'Wait. I know you.']),
      ],
    },
  } as Keepsakes,
  assist: {
    text: prompted('Ask her how her ballad ends.', 'You ask her.', 'It ends with a drink of water.'),
    talk: [
      nereth(['startled', 'It RHYMES?'], ['pleased', 'It rhymes with YOU!']),
      tessop(['shocked', "I'm in it?"], ['fond', 'In the l-last line?']),
    ],
  } as Keepsakes[string],
};

/** The brothers. */
export const brothers = {
  // In each talk of this pair Osbrick comes first and Gribb second, because SoulTalk takes the
  // left one before the right one. Both halves are plain string arrays, so the compiler won't
  // notice if they are swapped, and each would then speak from the other's side. The halves may
  // differ in length: in the first flirt Osbrick has two bubbles and Gribb has one.
  status1: () => told('Two lost souls.\n* One guards a road. One has never left it.'),
  status2: told('It smells like spaghetti. The tall one has cooked for two.'),
  status3: told('The tall one wonders if you are hungry. They almost recognize you!'),
  idle: [osbrick(['battleBlank', 'HALT. NOBODY.']), gribb(['empty', 'we are closed.'])] as SoulTalk,
  stir: [osbrick(['battleBlank', 'HALT. SOMEBODY?']), gribb(['empty', 'we might open late.'])] as SoulTalk,
  act: {
    // What they say to this stands in the flirt list below, which has two entries in the order of
    // the pair. In entry 0 the left one is meant, and in entry 1 the right one, as "TO MY
    // BROTHER?" shows. The fight list is ordered the same way: "NOT HIM. ME!" belongs to a blow
    // that lands on Gribb. Turning the entries round would make them answer for each other.
    flirt: (isDone: boolean) =>
      isDone
        ? told('You mean every word.\n* A regulation is made up on the spot.')
        : told('You say something nice.\n* It falls on the road, and nobody picks it up.'),
    puzzle: act(
      'You ask Osbrick for the last piece of his puzzle.',
      'He thinks about that for a long time.',
      'He knows where it is. It is in his glove.',
    ),
    hangout: act(
      'You sit down beside Osbrick, as friends do.',
      'He asks if there is a form for this.',
      'He says there is room for two. He checked.',
    ),
    judgement: act(
      'You ask Gribb how you did today.',
      'He would have to look that up. He forgot where.',
      "He says you don't owe anybody anything.",
    ),
    dinner: act(
      'You ask Gribb when the kitchen closes.',
      'He would look at his watch, but he sold it.',
      'There is one table, he says. It was always reserved for you.',
    ),
  },
  standard: [
    osbrick(['battleShock', 'SOMEBODY CAME!'], ['battleHapp', 'APPROVED!']),
    gribb(['usual', 'huh. a customer.'], ['shut', 'took you a while.']),
  ] as SoulTalk,
  flirt: [
    [
      osbrick(['battleBlush', 'AGAIN? HERE?'], ['battleHapp', 'I WORE THE CAPE!']),
      gribb(['winking', "don't mind me."]),
    ],
    [osbrick(['battleShock', 'TO MY BROTHER?']), gribb(['usual', 'me?'], ['shut', "that's off the menu."])],
  ] as readonly SoulTalk[],
  fight: [
    [osbrick(['battleOwwie', 'OW. FRIEND?']), gribb(['struck', "hey. that's enough."])],
    [osbrick(['battleOwwie', 'NOT HIM. ME!']), gribb(['struck', 'right. that was you.'])],
  ] as readonly SoulTalk[],
  item: {
    spaghetti: {
      text: told('The tall one knows that slurp.', 'It was cold by now. He cooked it for two.'),
      talk: [
        osbrick(['battleShock', 'YOU KEPT IT!'], ['battleHapp', 'NOBODY EVER KEPT IT!']),
        gribb(['usual', 'he cooks for three now.'], ['shut', 'i can count.']),
      ],
    },
    corndog: {
      text: told('You hold up the stick.', "He begins to name a price. For once there isn't one."),
      talk: [
        osbrick(['battleShock', 'GRIBB! IS THAT YOURS?']),
        gribb(['usual', 'on the house.'], ['shut', "first time i've said it."]),
      ],
    },
  } as Keepsakes,
  assist: {
    text: prompted('They left a lamp on for nine years. Say you saw it.', 'You say it.'),
    talk: [
      osbrick(['battleShock', 'YOU SAW IT?'], ['battleHapp', 'IT WAS FOR YOU!']),
      gribb(['usual', 'he trims it.'], ['shut', 'i pay for the oil.']),
    ],
  } as Keepsakes[string],
};

/** Morvena and Orvald, who have waited for a child, each on their own. */
export const parents = {
  // The item list of this pair, like that of the others, is typed by plain strings, so the
  // compiler doesn't check whether pie or lumivet_tea is spelled as the item is elsewhere. Looking
  // up an item that isn't listed gives undefined, although the type promises an entry, so the
  // caller has to test for it first.
  status1: () => told('Two lost souls.\n* There is just enough room for a child between them.'),
  status2: told('She counts plates. He counts steps.'),
  status3: told('Both of them have stopped counting. They almost recognize you!'),
  idle: [morvena(['blank', 'One plate. For whom?']), orvald(['blank', 'Nobody may fall.'])] as SoulTalk,
  stir: [morvena(['blank', 'A small plate. Yes.']), orvald(['blank', 'Somebody is awake.'])] as SoulTalk,
  act: {
    // Only two states are known here, so each repeat after the first success tells the same thing
    // again; nothing counts the attempts. The deeds beside it are not sorted by person in any way
    // the code can see. Only the words show that home and call are meant for Morvena, and hug and
    // agreement for Orvald.
    flirt: (isDone: boolean) =>
      isDone
        ? told('You tell her what you told her on the phone.\n* "My goodness," says the dark.')
        : told('You say something nice.\n* "Thank you," says the dark. It doesn\'t know what for.'),
    home: act(
      'You say: "I want to go home."',
      'She begins to answer. She has forgotten the next line.',
      'She says it with you: "Light\'s on."',
    ),
    call: act(
      'You hold your phone to your ear and wait.',
      'She listens. Something ought to ring.',
      'Somewhere in the dark, a phone rings. She has never let it ring twice.',
    ),
    hug: act(
      "You hug him. Your arms don't reach.",
      'He stands very still, so as not to break you.',
      'You can hear his heart. It is in a hurry.',
    ),
    agreement: act(
      'You ask him what was agreed.',
      'He says: "Seven." He no longer knows seven what.',
      'He says: "I never asked what they heard." He looks at you. "What do you hear?"',
    ),
  },
  standard: [
    morvena(['shock', 'My child!'], ['cryLaugh', 'Have you eaten?']),
    orvald(['itsHim', 'You are awake.'], ['cry1', 'Good. Stay awake.']),
  ] as SoulTalk,
  flirt: [
    [morvena(['blush', 'Oh! That call!'], ['cryLaugh', 'I was making pie.']), orvald(['itsHim', 'What call?'])],
    [morvena(['shock', 'To HIM?']), orvald(['hopeful', 'That was kind.'])],
  ] as readonly SoulTalk[],
  fight: [
    [morvena(['cry', 'That is enough now.']), orvald(['bouttacry', 'Put it down.'])],
    [morvena(['cry', 'Leave him be!']), orvald(['bouttacry', 'I had that coming.'])],
  ] as readonly SoulTalk[],
  item: {
    pie: {
      text: told('There are some crumbs left.', 'They smell like a kitchen with four chairs.'),
      talk: [
        morvena(['shock', 'That is my pie!'], ['cryLaugh', 'You saved it.']),
        orvald(['itsHim', 'I know that smell.'], ['cry1', 'I missed it.']),
      ],
    },
    lumivet_tea: {
      text: told('You pour the rest into two cups.', 'It mends nothing. It is warm.'),
      talk: [
        morvena(['shock', 'He makes it so weak.'], ['compassionSmile', 'He always did.']),
        orvald(['itsHim', 'Two cups?'], ['cry1', 'I only ever take one.']),
      ],
    },
  } as Keepsakes,
  assist: {
    text: prompted('Tell them the pie was good. I never did.', 'You tell them. You say who it is from.'),
    talk: [
      morvena(['shock', 'Who says so?'], ['cryLaugh', 'There is more.']),
      orvald(['itsHim', 'I know who.'], ['cry1', 'Thank you.']),
    ],
  } as Keepsakes[string],
};

/** What Nereth is offered is what the player drank at her table. */
export const nerethDrink = (): keyof typeof cup =>
  (Object.keys(cup) as (keyof typeof cup)[])[SAVE.data.n.nereth_drink] ?? 'water';
