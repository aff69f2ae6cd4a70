// Tibbra is queen, and holds court over tea. The human is accused of a long shelf of cups.
import { iFancyYourVilliany } from '#framework';
import type { Facts } from './facts';
import { type Caller, click, plain, ring, tessop, vexalon } from './lines';

/**
 * Sullimoop's voice, made once when the module loads and called later with any number of text
 * lines. The lines go in as bare strings, not as the pairs of face and text that tessop takes, so
 * a pair copied over from a Tessop line doesn't fit here. He speaks in harp alone, and
 * light_tibbra picks harp when facts.vexalon is false. His talk of a cousin who used to broadcast
 * depends on that: with Vexalon still on the air, the cup with the star would make no sense.
 */
const sullimoop = plain('sullimoop');
/**
 * Tibbra's calm voice. The key 'basic' is also written out by hand in the laughing line that
 * amused puts first, so the two have to change together or she would switch speakers after her
 * first sentence. amused hands its remaining lines to this function and spreads the result. With a
 * single line, as in 'He did! We sold a dozen!', that means a call with no arguments at all, so
 * whatever this returns for no lines still has to be spreadable. Use this one where she shouldn't
 * laugh.
 */
const tibbra = plain('basic');
/** Tibbra laughs before she says it. */
const amused = (first: string, ...lines: string[]): string[] => [
  `<32>{#p/basic}{#s/spiderLaugh}* ${first}`,
  ...tibbra(...lines),
];

/** The first charge, which isn't the real one. */
const feet = ({ isFeared, kills }: Facts): string[] =>
  isFeared
    ? [
        ...tibbra(
          kills > 9
            ? 'The first charge is scaring people. The clerk read out the cases, then he fainted.'
            : 'The first charge is scaring people. I have so many witnesses, I sell tickets.',
          "They're all under my table, dearie. I sent down some cake.",
        ),
        ...tessop(['WTF', 'Objection! They only c-came for the cake!']),
        ...tibbra('The lizard is your lawyer. She works for cookies.', 'One cookie. That was a good one, dear.'),
      ]
    : [
        ...tibbra(
          'The first charge is a small one. You walked through my web in your boots.',
          'Do you know how long it takes to get a boot print out of a curtain?',
        ),
        ...tessop(['WTF', 'Objection! It was the only w-way through!']),
        ...tibbra('The lizard is your lawyer. She works for cookies.', 'One cookie. That charge is dropped.'),
      ];

/** Cups that nobody has come for. If a single guard is left, it may be Vesto, or the Greatdog. */
const shelf = ({ dead, guards }: Facts): string[] =>
  guards < 2
    ? [
        ...tessop(['shocked', 'How m-many are there?']),
        ...amused(
          "It's almost the whole guard, dearie.",
          dead.vesto
            ? 'One guest stood so still, I used to pour around him.'
            : 'One guest used to charge at her cup. I have glued it so many times.',
        ),
        ...tessop(['nervousLaugh', dead.vesto ? 'That was V-Vesto.' : 'That was F-Fexa.']),
        ...amused(
          'This one is made for a snout.',
          dead.greatdog ? 'And this one had to be a bucket.' : 'And this one had to be a vase.',
        ),
        ...tessop(['WTF2', '...']),
        ...amused(
          'I laughed when I bought it, too.',
          dead.greatdog
            ? 'He put his whole head in. He came up smiling.'
            : 'He put his whole neck in. He came up smiling.',
        ),
        ...tessop(['shocked', 'He always d-did.']),
      ]
    : [
        ...tessop(['inquisitive', 'Who had the one with the big handle?']),
        ...amused(
          'The captain! She tore off four smaller ones.',
          'She apologized to every one of them. The cups, I mean.',
        ),
        ...tessop(['garbo', 'She never told me she came here for t-tea.']),
        ...amused(
          'She came for advice, dearie. What do you get a lizard for her birthday?',
          'I said: flowers. She said: what if she SNEEZES?',
        ),
        ...tessop(['smarmy', "I don't sneeze."]),
        ...amused('Too late. She had already bought you a wrench.', "It's still in the cup. There's a ribbon on it."),
        ...tessop(['smarmyAggressive', 'The defense needs a minute.']),
      ];

/** The court's musician had a cousin. */
const harp = ({ guards }: Facts): string[] => [
  ...sullimoop("Hello. It's Sullimoop. I'm the music.", "I play the harp. It's made of thread, so you can't hear it."),
  ...amused('He is the best musician I have never heard.'),
  ...sullimoop("One of those cups has a star on it. It was my cousin's."),
  ...tibbra('He broadcast from my web once. He got stuck.'),
  ...sullimoop('He told the viewers it was his new costume.'),
  ...amused('He did! We sold a dozen!'),
  ...sullimoop(
    'At night I leave his cup outside his door. The door is locked.',
    "In the morning I bring it back. I say he's busy.",
  ),
  ...tibbra('And I fill it up again.'),
  ...amused("It's the fullest cup in the kingdom, dearie."),
  ...sullimoop("I'm not cross with the human. I just turned the harp around."),
  ...tibbra('The harp stays where it is, dear.'),
  ...sullimoop("Then I'll turn around."),
  ...amused('Play the sad one. No. The other sad one.'),
  ...(guards < 2
    ? [
        ...sullimoop('That one needs people humming along.', "There aren't enough for the low part."),
        ...amused("I'll hum it. I have the legs for it."),
      ]
    : sullimoop('That one needs a choir.', "The guard hums it. They have to. They're all in one sweater.")),
];

/** The court's jester is on the air. */
const live = ({ guards, osbrick }: Facts): string[] => [
  ...vexalon('And we are BACK at the trial of the century! Nine viewers! They are stuck to the wall!'),
  ...amused("That's Vexalon, my jester. He applied in writing."),
  ...vexalon(
    "This card says: and now, the weather. That is yesterday's card!",
    'Today: one trial, no human, and a SHELF!',
  ),
  ...tibbra('He may joke about anything but the shelf.'),
  ...vexalon('I never joke about the props.'),
  ...amused('He dusts it, dearie. When he thinks nobody is looking.'),
  ...vexalon(
    iFancyYourVilliany()
      ? 'The viewers know the accused! They BOOED for weeks! They want their boos back!'
      : 'The viewers know the accused! They CHEERED for weeks! They wonder what for!',
    'What does the accused say to the court? Listen to that hush! I am SELLING that hush!',
  ),
  ...tibbra('The accused is an answering machine today.'),
  ...vexalon('A MACHINE! At last, someone who understands me!'),
  ...amused("Sit down, dear. You're standing on the verdict."),
  ...(osbrick
    ? [
        ...vexalon('And here comes the royal inspector! Six feet tall! All of it bones!'),
        ...amused(
          'He inspects my teapot, dearie. It has a medal now.',
          'He set a cup for the human. I said: this is a trial.',
        ),
        ...vexalon('He said: THEN THEY WILL BE THIRSTY!'),
        ...amused(
          'I am the queen, and I had no answer to that.',
          'So there is one cup on the table. Not on the shelf.',
        ),
      ]
    : [
        ...vexalon('One cup has a label! I am not allowed to read it out loud!'),
        ...tibbra('It says: for the tall one.'),
        ...amused('He inspected my teapot once, dearie. He gave it a medal.'),
      ]),
  ...(guards < 2
    ? [
        ...vexalon('That is all we have time for! Up next... nothing!', 'I mean it. I checked.'),
        ...amused('Then stay for supper, dear.'),
      ]
    : vexalon('After the break: the VERDICT!', 'There is no break! I just like the word!')),
];

/**
 * The sentence, in two moods. With 0 or 1 guards left Tibbra speaks alone, through tibbra and not
 * amused, so there's no laugh in it. From 2 guards up Tessop argues back and the two of them trade
 * lines. The cutoff has to stay the same as in shelf, because the long version mentions the cup
 * with the wrench, and shelf tells that story only from 2 guards up. If shelf alone moved its
 * cutoff to 3, a game with 2 guards would hear of a wrench that nobody had explained.
 */
const verdict = ({ guards }: Facts): string[] =>
  guards < 2
    ? tibbra(
        'The verdict, dearie.',
        'You will come here and take the cups down, one by one.',
        'You will wash each of them and say whose it was.',
        "If you don't know the name, ask me. I know how they took their tea.",
        "It isn't a hard sentence. It's just long.",
        "There are so many, you'll be grown up by the time you're done.",
        "I put a stool by the sink. You're short.",
        'And when the shelf is empty, the two of us will sit down and have some tea.',
        'The court is closed. Watch the thread.',
      )
    : [
        ...amused('The verdict, dearies!', 'The human will wash all of my cups and say whose is whose.'),
        ...tessop(['inquisitive', 'All of them?']),
        ...tibbra('All of them. By hand.'),
        ...tessop(['welp', "But that'll take w-weeks!"]),
        ...amused("Then they'll just have to stay for weeks. What a shame!"),
        ...tessop(['yeahYouKnowWhatsUp', 'Oh! I s-see!'], ['smarmy', 'The defense accepts.']),
        ...tibbra('The defense dries.'),
        ...tessop(['inquisitive', 'The defense does WHAT?']),
        ...amused('Four hands are faster than two. I should know.'),
        ...tessop(
          ['smarmyAggressive', 'Then the defense wants the good towel.'],
          ['smarmy', 'The one with the d-ducks.'],
          ['inquisitive', "And if they don't know someone's name?"],
        ),
        ...tibbra('Then you tell them, dear.'),
        ...tessop(
          ['dontGetAllDreamyEyedOnMeNow', 'I could bring p-pictures.'],
          ['yeahYouKnowWhatsUp', 'I have a good one of every single one of them!'],
        ),
        ...tibbra("And I'll bring cake. We start on the left."),
        ...tessop(['welp', 'The one with the wrench is on the left.']),
        ...tibbra('Then we start with you.'),
        ...tessop(['hellYeah', 'The court is c-closed!']),
        ...amused('That was MY line, dearie!'),
      ];

/**
 * Builds both parts of the call from one set of facts. The ring opens a and the click closes b, so
 * they make one call when played in that order. In b the charges come before the shelf, the shelf
 * before the entertainment and the verdict last, since each leans on what was told earlier.
 * facts.vexalon is asked twice, for the remark about television and for live or harp, and both
 * answers must agree. With 1 guard, 12 kills, a feared human and no Vexalon, the clerk faints, the
 * shelf holds almost the whole guard, Sullimoop lacks hummers and Tibbra passes sentence without a
 * laugh.
 */
export const light_tibbra: Caller = facts => ({
  a: [
    ...ring,
    ...amused(
      'All rise, dearies! If you have more than two legs, take your time.',
      'The court calls the human.',
      'The human is absent.',
      'The fine is one cup of tea.',
    ),
  ],
  b: [
    ...amused(
      'I am Queen Tibbra now. It came with a chair that has room for all my elbows.',
      'The old king took six guests home and left his cupboards unlocked.',
      'I found cups, dearie. Hundreds of cups! He must have been expecting people.',
    ),
    ...tibbra(
      facts.vexalon
        ? "You're on television, by the way. My jester sold the ads."
        : "There's no television anymore. So everybody comes to my trials.",
    ),
    ...(facts.guards < 2
      ? tibbra(
          "There's hardly any guard left. My little ones hold the doors.",
          "They hold the walls, too. Please don't lean on anything.",
          'If it gets loud, I put my cup down very slowly.',
          'Then you can hear all of them swallow.',
        )
      : tibbra(
          'The guard keeps order. I knitted them a sweater.',
          'One sweater. They have to walk in step now.',
          'It has done wonders for their friendship.',
          'If it still gets loud, I put my cup down very slowly.',
        )),
    ...feet(facts),
    ...amused(
      'Now for the second charge.',
      "There's a shelf in my kitchen. It's as long as the wall.",
      "That's where I keep the cups of those who don't come anymore.",
    ),
    ...shelf(facts),
    ...tibbra(
      'The court will wait. The court has a handkerchief.',
      'One of the cups is for a lady from the Outlands. I never met her.',
      'She wrote to me about jam. For years. I keep her letters on a string.',
      "I had a cup ready, in case she ever came by. It's the blue one.",
      "That's how a shelf gets long.",
      "I'm a businesswoman. I know what an empty cup costs.",
      "It isn't about the tea. Somebody was going to sit there and tell me things.",
      'A little entertainment, please.',
    ),
    ...(facts.vexalon ? live(facts) : harp(facts)),
    ...verdict(facts),
    ...click,
  ],
});
