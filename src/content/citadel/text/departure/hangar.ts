// Everybody comes to the window once more, and then they go on board.
import { isRescue } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { bimm, gribb, morvena, nereth, orvald, osbrick, sullimoop, tavrin, tessop, vexalon } from '../lines';

/**
 * The object is fetched once, when the module loads, but its flags are read inside the functions
 * below, so a flag set later in the game still counts. This holds as long as SAVE.data.b stays the
 * same object.
 */
const { b } = SAVE.data;

/** Orvald, alone with the child. He has a word for what he did. */
const king = {
  // No flag is read here, yet this has to stay a function: the exported hangar1 calls it with
  // parentheses, and a ready-made array would fail there.
  hangar1: () =>
    orvald(
      ['hopeful', 'There you are, Tamsel. Come and look.'],
      ['funni', 'I locked the house. Then I unlocked it. Somebody might come.'],
    ),
  // Four lines are fixed and the flag picks the fifth, so the talk is five lines long either way.
  hangar2: () =>
    orvald(
      ['pensive', 'The six have gone ahead. They thanked me for the blankets.'],
      ['bouttacry', 'I had hoped they would be angry.'],
      ['contemplative', 'We have an old word. Zorvane. It means to keep somebody.'],
      ['pensive', 'I have kept everybody I ever met.'],
      b.c_state_secret2_used
        ? ['pensiveSmile', 'Drogmel says I only read the first half of it.']
        : ['pensiveSmile', 'I do not think I have been saying it right.'],
    ),
};

/** Morvena left Orvald years ago, for the flour. */
const queen = {
  // c_state_secret1_used decides here, in hangar6 and in hangar7. With it set, the greeting is a
  // single shy line; without it, there are two, and she hides behind the ship.
  hangar3: () =>
    b.c_state_secret1_used
      ? morvena(['blush', 'Hello.'])
      : morvena(['lowConcern', 'Now then.'], ['straightUp', "I've come about the ship."]),
  hangar4: orvald(
    ['pensive', 'There were so many people at the field. I did not ask.'],
    ['itsHim', 'You said you would be right back. That was years ago.'],
  ),
  hangar5: morvena(['sad', 'I know. It was a long chapter.']),
  // hangar7 answers this line, so both must test the same flag. With it set, he speaks of the lamp
  // and she has waved at it; without it, he regrets not asking and she tells him what she'd have
  // said. Changing the test in one place would make her answer something he never said.
  hangar6: () =>
    b.c_state_secret1_used
      ? orvald(['hopeful', 'Your lamp is still on. The one on the stairs. I only filled it.'])
      : orvald(['pensive', 'I asked so many people to stay. I never asked you.']),
  // The reply to hangar6, chosen by the same flag. Keep the two branches in the same order as
  // there.
  hangar7: () =>
    b.c_state_secret1_used
      ? morvena(['cryLaugh', 'I saw it from the lift. I waved at it.'])
      : morvena(['compassionFrown', "I'd have said no. But I'd have liked to be asked."]),
  // This ending hangs on c_state_secret5_used, apart from the flag used above, so either ending
  // can follow either version of hangar6 and hangar7. Each speaker yields an array, and the
  // spreads join them into one flat list in speaking order: three turns with the flag, two
  // without.
  hangar8: () =>
    b.c_state_secret5_used
      ? [
          ...orvald(['hopeful', 'I would give my crown for a breakfast with you.']),
          ...morvena(['smallXD', "It's evening, Orvald."]),
          ...orvald(['loverboy', 'I can wait.']),
        ]
      : [
          ...orvald(['hopefulSide', 'There is a seat beside mine. It does not have to be yours.']),
          ...morvena(['compassionSmile', 'Ask me again when we land.']),
        ],
};

/**
 * These read no flag, so they are plain arrays built at load, not functions.
 */
const brothers = {
  hangar9: osbrick(['AYAYA', 'HALT! NO! NOBODY HALTS TODAY!']),
  hangar10: osbrick(['isThatSo', 'THAT IS A VERY LONG ROAD.'], ['nervousSweat', 'NOBODY IS ON IT.'], ['ayoo', 'YET!']),
  hangar11: gribb(['normal', 'hey. is this the line?']),
  hangar12: osbrick(['disbeef', 'IT IS NOT A LINE. IT IS A VIEW.']),
  hangar13: gribb(['blink', 'how much?']),
  /** Gribb has looked at it for a while. */
  hangar14: gribb(['normal', "...i would've charged too little."]),
};

/**
 * hangar19 is the one function in this group, because it looks at a flag. The others are finished
 * when the module loads.
 */
const captain = {
  hangar15: nereth(
    ['beingAwesomeForTenMinutesStraight', 'ALL ABOARD! You, too! What are you all LOOKING at?'],
    ['dafuq', '...Oh.'],
  ),
  hangar16: tessop(['smileSweat', 'Th-the ship is ready! Ninety percent. The rest is in my pocket.']),
  hangar17: nereth(['pensive', 'Shh. Come here. Look.']),
  hangar18: tessop(['sideSad', 'I built a telescope for this. I was always too busy fixing it.']),
  // The flag swaps only the text inside one pair. The first half, and the number of lines, stay
  // the same.
  hangar19: () =>
    nereth([
      'uwu',
      b.c_state_secret3_used ? "Then look UP. I've got your report." : "Then look UP. I've got your notes.",
    ]),
  hangar20: tessop(['shocked', "That's my tail."]),
  hangar21: nereth(['sweating', "...I KNOW what I've got."]),
  /** Nobody has said anything for a long time. */
  hangar22: tessop(['yeahYouKnowWhatsUp', 'It can s-stay there.']),
};

/** Sullimoop and Wendimoop, who have never looked at the same thing. */
const cousins = {
  hangar23: sullimoop("Hello. This is Sullimoop. I came in person. You needn't turn around."),
  hangar24: sullimoop("Everybody is looking at the stars. So nobody is looking at me. It's nice."),
  hangar25: sullimoop('I wrote a cheerful song. I usually leave those in the other room.'),
  hangar26: sullimoop('I brought this one along.'),
  hangar27: vexalon('Good evening, everyone! Good evening, galaxy! Pause for applause.'),
  hangar28: sullimoop("It doesn't clap."),
  hangar29: [
    ...vexalon('How long has it been on?'),
    ...tessop(['theFactIs', 'About thirteen billion years. Give or take.']),
  ],
  hangar30: vexalon('All this time? With no one watching?'),
  hangar31: vexalon("Would someone hold the microphone? I'd like to watch."),
};

/** They leave one by one, and somebody has to be the last. */
const leaving = {
  hangar32: osbrick(['nyeh', 'REGULATION 415: FRIENDS SIT BY THE WINDOW!']),
  hangar33: gribb(['wink', 'last one out gets the light.']),
  hangar34: nereth(['happyTomato', 'MARCH! ...Slowly. You may look over your shoulder.']),
  hangar35: tessop(['inquisitive', 'Everyone on my list is on board. So why do I k-keep counting?']),
  hangar36: vexalon('Good night, galaxy. Same time tomorrow.'),
  hangar37: sullimoop("Goodbye, view. You needn't answer."),
  hangar38: bimm(
    ['shocked', 'Is it gone? Did I miss it? Is that the SHIP?'],
    ['starstruck', "It's there! First time I was late and everyone waited!"],
  ),
  hangar39: morvena(['straightUp', 'The light. I was supposed to turn off the light.']),
  hangar40: morvena(['sincere', 'No. I think I shall leave it on.']),
};

/** Tavrin has never gone out by a door with somebody. */
const alone: Record<'hangar1' | 'hangar2' | 'hangar3', () => string[]> = {
  // Takes the place of Orvald's first talk when isRescue() is true.
  hangar1: () =>
    tavrin(['huh', 'So that is outside.'], ['smirkHappy', 'A hundred years, and I never thought of hiding out there.']),
  // Replaces Orvald's talk about the six, so c_state_secret2_used plays no part here.
  hangar2: () =>
    tavrin(
      ['sade1', 'They are on the ship. I can hear Father not singing.'],
      ['nervous', 'I always knew what everybody would say. Word for word.'],
      ['huh', 'I have no idea what they will say now.'],
    ),
  // Stands in for Morvena's greeting, which belongs to another group than the two before it.
  hangar3: () =>
    tavrin(
      ['nervous', 'If we run, it will be over quickly.'],
      ['ondiri', 'No. Let us walk.'],
      ['grateful', 'I have never seen anybody wait for me.'],
    ),
};

/**
 * The six groups use separate keys, from hangar1 to hangar40, so the order of the spreads doesn't
 * matter. A key used twice would silently keep the text of the later group.
 */
const withFriends = { ...king, ...queen, ...brothers, ...captain, ...cousins, ...leaving };

/**
 * The three overrides must come after the spread, or the versions from withFriends would win. From
 * hangar4 on, the texts are the same whether isRescue() holds or not. The result mixes arrays and
 * functions.
 */
export const hangar = {
  ...withFriends,
  // isRescue() is asked when the text is wanted, not at load.
  hangar1: () => (isRescue() ? alone : withFriends).hangar1(),
  // With a rescue this gives Tavrin's three lines, otherwise Orvald's five.
  hangar2: () => (isRescue() ? alone : withFriends).hangar2(),
  // Three outcomes are possible: Tavrin's lines in a rescue, or one of Morvena's two greetings.
  hangar3: () => (isRescue() ? alone : withFriends).hangar3(),
};
