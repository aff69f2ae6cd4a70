// The calls of those who never thought that they would sit in that chair.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { type Caller, click, gribb, guest, morvena, osbrick, plain, ring, tessop } from './lines';

/**
 * Builder for one speaker's lines; the results are spread into a call so that speeches can follow
 * each other in one flat list. The callers below take a flag of the same name from their argument
 * and rename it, as in vexalon: hasStar. Without the rename the flag would shadow this function
 * inside the caller, and vexalon(...) would try to call the flag. The same holds for the imported
 * morvena and osbrick.
 */
const vexalon = plain('vexalon');
/**
 * Speaks in both shapes of dark_aborted: alone on the throne when hasStar is false, and as the
 * audience when it is true. In light_tibbra he takes the place of the star and is heard only when
 * that flag is false, so his introduction there can't meet a line by vexalon.
 */
const sullimoop = plain('sullimoop');
/**
 * Puts the laugh sound on the first line only, so each call to this helper laughs once however
 * many lines follow. tibbra('A', 'B') gives two strings: A with the laugh tag and B with just the
 * voice tag. A new call after another speaker therefore laughs again, while joining two calls into
 * one loses a laugh. The first line is a parameter of its own, so a call without any text doesn't
 * compile.
 */
const tibbra = (first: string, ...lines: string[]): string[] => [
  `<32>{#p/basic}{#s/spiderLaugh}* ${first}`,
  ...lines.map(line => `<32>{#p/basic}* ${line}`),
];

/** Whoever came nearly without a story gets a show instead. */
export const dark_aborted: Caller = ({
  guards,
  kills,
  morvena: hasCaretaker,
  nereth: hasCaptain,
  vexalon: hasStar,
}) => {
  // Leaves early with a complete call, so everything after this block may count on hasStar being
  // true. The captain's flag swaps one argument for another and keeps the length of the speech,
  // while the caretaker's flag spreads either one line or an empty list, which adds nothing. The
  // speech thus has eight lines, or nine with the caretaker. The guards and kills counts play no
  // part in this branch.
  if (!hasStar)
    return {
      a: [
        ...ring,
        ...sullimoop("Hello. It's Sullimoop. You needn't answer.", "I'm calling because it's my turn to be king."),
      ],
      b: [
        ...sullimoop(
          'The king took the guests home. There was a chair. I only wanted to see if it squeaks.',
          'Then somebody bowed. It was an accident. So I stayed seated, not to be rude.',
          "My cousin would have been better at it. He'd have had a staircase.",
          'His door is still locked. I put his mail through the slot.',
          hasCaptain
            ? 'The captain guards me. I asked her to guard the door from further away.'
            : 'There is no captain anymore. I tell the guards to do what they feel like. They feel like crying.',
          ...(hasCaretaker ? ['A lady brings me pie. She leaves it outside, and knocks very softly.'] : []),
          'I made one law. It says: you may leave a party without saying goodbye.',
          'You did that. So it is legal now.',
          "That's all. I'll go and lie in a corner. It's a state visit.",
        ),
        ...click,
      ],
    };
  // The order of the tests for the first line after the greeting matters. The shortcut flag wins
  // over both counts, so those are looked at only when it is not set. After that, one of the two
  // limits is enough: three guards with no kills gives the lost viewers, and so do six guards with
  // twenty kills. Four guards with nineteen kills passes both and gives the tour. The captain's
  // flag picks one of two lines, so she is mentioned either way; the caretaker's part disappears
  // entirely when her flag is false.
  return {
    a: [
      ...ring,
      ...vexalon(
        'GOOD EVENING! This is His Majesty the King, live, with a new season!',
        'Pause for applause. End of pause.',
      ),
    ],
    b: [
      ...vexalon(
        SAVE.data.b.ubershortcut
          ? 'You skipped the road, the river and two studios! You missed EVERYTHING!'
          : guards < 4 || kills > 19
            ? 'I lost viewers this year. I counted them exactly. I always do.'
            : 'The old king went on tour with six guests. I had the chair reupholstered!',
        'Tonight: one crown, two crowns, a hat! You decide!',
      ),
      ...sullimoop("Hello. It's Sullimoop. I'm the audience."),
      ...vexalon('He is! He fills row one! He has asked for row nine!'),
      ...sullimoop('I like the hat.'),
      ...vexalon('The HAT it is! The people have spoken! Very quietly!'),
      ...(hasCaptain
        ? vexalon('The captain of the guard has resigned four times this week! Each time in a NEW dress!')
        : vexalon('The captain of the guard could not be with us tonight. This card only says: say something.')),
      ...(hasCaretaker
        ? sullimoop('The lady from the Outlands turned the television off.', 'Then on again. She said: he looks thin.')
        : []),
      ...vexalon(
        'We had a part for you. A big one. You came on, crossed the stage, and left by the window.',
        'It was the best entrance of the season. It was also the only exit.',
      ),
      ...sullimoop('We still talk about it. Well. I was there when he did.'),
      ...vexalon(
        'Come back for the second season! There is a road in it! People like a road!',
        'And... cut. Was I all right?',
      ),
      ...sullimoop('You were loud. It was nice.'),
      ...click,
    ],
  };
};

/**
 * Gives one string, not a list, so the barks stand in the call without a spread; spreading one
 * would break it into single characters. All the barks share one text, each on its own line with
 * its own sound tag. bark(3) is the first Woof plus the repeated part twice, which makes three
 * lines, and bark(1) repeats it zero times and adds nothing. The count must be at least 1, because
 * repeat throws a RangeError on a negative number and bark(0) would ask for -1.
 */
const bark = (count: number): string => `<32>{#s/bark}{#p/event}* Woof!${'\n{#s/bark}* Woof!'.repeat(count - 1)}`;
/**
 * The voice that puts the barks into words. It returns a list and has to be spread, unlike bark
 * next to it. The guest who stayed to translate speaks through guest(3) instead, so his remarks
 * stay apart from the official translation even where the two follow each other directly.
 */
const explains = plain('basic');

/** A dog is king. Somebody has to translate. */
export const light_dog: Caller = ({ isFeared, osbrick: hasCook }) => {
  // Read inside the function, so each run of the caller sees the save as it is at that moment.
  // Moved out to the top of the module, the states below would be taken once at load and could be
  // out of date by the time the phone rings.
  const { n } = SAVE.data;
  // How the player parted from the dogs, as four state values. Only includes is asked of this
  // list, so the order doesn't matter and one match among the four is enough. The two dogs who
  // share an axe have one state between them, which is why there are four values and not five.
  const parted = [
    n.state_brumewick_vesto,
    n.state_brumewick_lesserdog,
    n.state_brumewick_dogs,
    n.state_brumewick_greatdog,
  ];
  // The codes come from the entry for vesto but are compared with all four states, so the choice
  // of line relies on the same code meaning the same thing for every dog. Bullied is tested before
  // fetched: if one dog was bullied and another played fetch, the guard hides under the table and
  // the spanner isn't mentioned. When neither code turns up, the line about scratching is used.
  const { bullied, fetched } = outcome.brumewick_vesto;
  // Barks and translations take turns, and each translation belongs to the bark before it, so they
  // have to be moved together. The choices inside are independent of each other: isFeared decides
  // the second law, hasCook decides whether there is a skeleton in the kitchen or a king who digs
  // by the road, and the states above decide what the guard says. Each choice swaps one line for
  // one other, so the call has the same length in every case.
  return {
    a: [
      ...ring,
      bark(2),
      ...explains('His Majesty says good evening.'),
      bark(1),
      ...explains('His Majesty has sat down on the phone.'),
    ],
    b: [
      ...explains(
        'The throne was empty, and a small white dog slept on it. So he is king.',
        'The old king is flying five guests home. Nobody has told him yet.',
      ),
      bark(3),
      ...explains('He thanks the guard for their votes. They all voted with their tails.'),
      ...explains(
        parted.includes(bullied)
          ? 'The guard can smell you through the phone. They are all under the table.'
          : parted.includes(fetched)
            ? 'Every dog in the guard asks after you. One is still looking for the spanner.'
            : 'Every dog in the guard asks after you. They say you scratch very well.',
      ),
      ...guest(3)("I'm the sixth. I stayed to translate. He didn't say good evening. He said: sausage."),
      ...explains('There is a first law. You may not pretend to throw a stick, and keep it.'),
      bark(1),
      ...explains(
        isFeared
          ? 'There is a second law. Nobody has to come when they are called.'
          : 'There is a second law. Naps count as work.',
      ),
      ...guest(3)('That law is good. I checked it for loopholes. I found a bone.'),
      ...explains(
        hasCook
          ? 'His cook is a skeleton. They have an agreement: he may be looked at, not carried off.'
          : 'He digs by the road some nights. Nobody stops him. Nobody asks what for.',
      ),
      bark(2),
      ...explains(
        'His Majesty forgives you. He has forgotten what.',
        'He would like to know when you come home. He will wait at the door.',
      ),
      ...click,
    ],
  };
};

/** He is king, and would rather have a visitor. */
export const light_osbrick: Caller = ({ guards, isBrumewickEmpty }) => ({
  a: [
    ...ring,
    ...osbrick(
      ['isThatSo', 'HALT! THIS IS THE KING.'],
      ['nervousLaugh', 'IT IS ONLY ME. I WANTED TO HEAR HOW IT SOUNDS.'],
    ),
  ],
  b: [
    ...osbrick(
      ['isThatSo', 'I FOUND A VERY LARGE CHAIR ON MY ROUNDS.'],
      ['nervousSweat', 'I SAT DOWN TO INSPECT IT. SOMEBODY BOWED.'],
      ['isThatSo', 'THE OLD KING IS TAKING SIX GUESTS HOME.'],
      ['nyeh', 'SO I MIND HIS CHAIR. I MIND IT VERY HARD.'],
      ['AYAYA', 'I HAVE MADE FOUR HUNDRED REGULATIONS!'],
      ['nervousSweat', 'NOBODY HAS BROKEN ONE YET. NOBODY IS HERE.'],
      [
        'isThatSo',
        guards < 2
          ? 'I LOOKED FOR THE GUARD. THEN I STOPPED LOOKING.'
          : 'THE GUARD HAS NO CAPTAIN. IT SALUTES THE DOOR.',
      ],
    ),
    ...gribb(
      ['normal', 'he holds court at the road. under the lamp.'],
      ['blink', 'he says a king should be where people arrive.'],
    ),
    ...osbrick(
      ['isThatSo', 'EACH EVENING I ASK: HAS SOMEBODY COME?'],
      ['nyeh', 'AND GRIBB SAYS: NOT YET. IT IS A CEREMONY.'],
      ['sad', 'THE CAPTAIN IS NOT HERE TO READ MY REPORTS.'],
      ['isThatSo', 'I WRITE THEM TO YOU. THIS IS NUMBER NINE.'],
      ['nervousSweat', 'YOU HURT PEOPLE WHO WERE MY FRIENDS.'],
      ['isThatSo', 'I LOOKED UP THE REGULATION.'],
      ['isThatSo', 'IT SAYS: TALK ABOUT IT.'],
      ['nyeh', 'SO COME, AND WE SHALL TALK. I COOKED.'],
    ),
    ...gribb([
      'wink',
      isBrumewickEmpty ? 'it would be good to have two at the table.' : "bring a fork. he's only got the two.",
    ]),
    ...osbrick(['AYAYA', 'END OF REPORT! APPROVED!']),
    ...click,
  ],
});

/** A court that was looking for a bigger table. */
export const light_tibbra: Caller = ({ guards, isFeared, vexalon: hasStar }) => ({
  a: [...ring, ...tibbra('The court calls the human. The human is absent.', 'That will be one cup.')],
  b: [
    ...tibbra(
      'Dearie, I am the queen. It came with a chair. It has room for four elbows.',
      'The old king took his guests home. He forgot to pay for their tea.',
      'So I opened his cupboards. Cups! Hundreds! He must have been expecting somebody.',
      guards < 2
        ? 'There is no guard to speak of. My little ones hold the doors. And the walls.'
        : 'The guard obeys me. I only have to put a cup down slowly.',
    ),
    ...tessop(['WTF', 'She has a web in my s-server room. It works better now.']),
    ...tibbra('She has been sentenced to cookies.'),
    ...(hasStar
      ? [
          ...vexalon('And now, live from the web: TEA WITH THE QUEEN! Nine viewers! They are stuck!'),
          ...tibbra('He is the jester. He asked for it in writing.'),
        ]
      : [
          ...sullimoop("Hello. It's Sullimoop. I play the spinet. It's made of thread, so you can't hear it."),
          ...tibbra('He is the best musician I have never heard.'),
        ]),
    ...tibbra(
      'Now to the charge. You have left a great many cups unused.',
      isFeared
        ? 'There are witnesses. They are all under my table, and will not come out.'
        : 'I had them counted. I do not want to say the number. I have put them on a shelf.',
      'The verdict: you shall come here, and wash each of them, and say whose it was.',
      'It is not a hard sentence, dearie. It is only long.',
    ),
    ...click,
  ],
});

/** She was left standing on a bridge, and came after all. */
export const light_runaway: Caller = ({ guards, nerethLies, osbrick: hasBrother, vexalon: hasStar }) => ({
  a: [
    ...ring,
    ...morvena(
      ['concern', "It's only me. I found a phone in a drawer. It knew your number."],
      ['cutscene2', 'You left so quickly. I still had my apron on.'],
    ),
  ],
  b: [
    ...morvena(
      ['compassion', 'I stood on that bridge until it was dark.'],
      ['compassion', 'Then I thought: this is silly.'],
      ['straightUp', 'Now then. I went up. I had not been up there for a hundred years.'],
      ['concern', 'Is the kettle where I left it? It is not.'],
      ['concern', 'He has put it on the wrong shelf.'],
      ['compassionSmile', 'He has taken the children home. All but one.'],
      ['compassionSmile', 'He left me a list. It was in my own handwriting.'],
    ),
    ...tessop(['WTF2', "She's the queen now. She says she isn't."], ['WTF2', 'She only has all the k-keys.']),
    ...gribb(
      ['normal', 'hey. she and i met through a door.'],
      [
        'normal',
        nerethLies ? 'the captain was found in the heat. nobody had water.' : "the captain won't be coming to dinner.",
      ],
      [
        'blink',
        hasStar ? 'the television is on. nobody watches the news.' : 'the television is off. nobody misses the news.',
      ],
      ...(hasBrother
        ? [['normal', 'my brother keeps asking who saw her last. i say: ask me tomorrow.'] as const]
        : [['blink', 'and i cook for one now. i burn it for two.'] as const]),
    ),
    ...guest(guards < 2 ? 1 : 2)(
      guards < 2
        ? 'Let her finish. She has waited a long time to say this.'
        : "Say it! I'd say it! Somebody has to say it!",
    ),
    ...morvena(
      ['sincere', 'I know what you did. People tell me things while they eat.'],
      ['sad', 'I asked myself: should I have held on tighter?'],
      ['compassion', 'I have held on to six. I do not think it was that.'],
      ['straightUp', 'So this is what I have decided. You will have your plate.'],
      ['sincere', 'You will sit opposite the others, and look at them.'],
      ['sincere', 'And then you will eat.'],
      ['compassionSmile', 'It is still warm. It will be warm for as long as it takes.'],
    ),
    ...click,
  ],
});

/**
 * What Morvena says about the first one to die, looked up by firstDead in light_morvena. The
 * lookup happens only when the star is there, firstDead is set and guards is above five. With
 * 'dogs' and six guards she tells of the axe; with five guards she goes on to the test on kills
 * instead. The keys are plain strings, so a misspelled one still compiles, and a name without an
 * entry gives undefined where her line should be. Any further value that firstDead can take under
 * those conditions needs its own entry here.
 */
const missed: Readonly<Record<string, string>> = {
  vesto: 'There is a guard who stands very still now. He is made of stone. His friends leave him cookies.',
  lesserdog: 'There was a dog with a long neck. They have hung the lamps lower again.',
  dogs: 'Two of them shared one axe. Nobody wants to lift it.',
  greatdog: 'I found a suit of armor the size of a shed. It had a drawing of you in it.',
  fexa: 'There is a bathtub in the Foundry with nobody barking at it.',
  royalguards: 'Two suits of armor stand in the hall. Somebody has put their gloves together.',
  sorvak: 'A hat was handed in. There is still something in it.',
  somnard: 'A bed has become free at the hotel. Nobody makes it.',
};

/** She has come back to a house that she left angry. */
export const light_morvena: Caller = ({ firstDead, guards, kills, osbrick: hasCook, vexalon: hasStar }) => ({
  a: [
    ...ring,
    ...(SAVE.data.n.state_wastelands_morvena === 0
      ? morvena(['concern', "It's only me."], ['concern', 'I counted the days twice, and lost my place both times.'])
      : morvena(['concern', 'It is me. I have your mark on my arm, and your number in my apron.'])),
  ],
  b: [
    ...morvena(
      ['straightUp', 'Now then. Are you sitting down?'],
      ['straightUp', 'You are in a spaceship. I suppose you are.'],
      ['compassion', 'Orvald has taken six children home.'],
      ['compassion', 'He called me before he left. He had forgotten how.'],
      ['smallXD', 'He said hello four times.'],
      ['cutscene2', 'So I came up, and there was his house.'],
      ['cutscene2', 'He has dusted three chairs. I dusted the fourth.'],
      ['concern', 'They call me queen. I call them by their names.'],
      ['concern', 'It takes longer, and they stand up straighter.'],
    ),
    ...morvena([
      'compassion',
      !hasStar
        ? 'There is a black screen in each room. I have put a plant in front of mine.'
        : firstDead && guards > 5
          ? missed[firstDead]
          : kills > 0
            ? 'I read out the names at dinner. I do not leave any out.'
            : 'The captain of the guard has a place at my table. She is not sitting at it.',
    ]),
    ...(hasCook
      ? morvena(['smallXD', 'A tall young man cooks with me. He has a regulation for garlic.'])
      : morvena(['sad', 'There is a small one who sells me things. He used to have a brother. I buy all of it.'])),
    ...morvena(
      ['compassion', 'You will want to know if I am angry.'],
      ['straightUp', 'I was. I made eleven pies. Then I was only tired.'],
      ['sincere', 'I taught you how to open a door.'],
      ['sincere', 'I never told you that people live behind them.'],
      ['compassionSmile', 'If you come this way again: they do.'],
      ['concern', 'Wear the scarf. There is no scarf. I shall knit one.'],
      ['cutscene1', "Light's on."],
    ),
    ...click,
  ],
});
