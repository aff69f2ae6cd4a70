// Tibbra is queen, and holds court over tea. The human is accused of a long shelf of cups.
import { iFancyYourVilliany } from '#framework';
import type { Facts } from './facts';
import { type Caller, click, plain, ring, tessop, vexalon } from './lines';

const sullimoop = plain('sullimoop');
const tibbra = plain('basic');
/** She laughs before she says it. */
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
            ? 'The first charge is fright. The clerk read out the cases. Then he fainted.'
            : 'The first charge is fright. There are so many witnesses that I sell tickets.',
          'They are all under my table, dearie. I have sent down cake.',
        ),
        ...tessop(['WTF', 'Objection! They only c-came for the cake!']),
        ...tibbra('The lizard is your lawyer. She works for cookies.', 'One cookie. That was a good one, dear.'),
      ]
    : [
        ...tibbra(
          'The first charge is a small one. You walked through my web in your boots.',
          'Do you know how long it takes to get a boot out of the curtains?',
        ),
        ...tessop(['WTF', 'Objection! It was the only w-way through!']),
        ...tibbra('The lizard is your lawyer. She works for cookies.', 'One cookie. That charge is dropped.'),
      ];

/** Cups that nobody has come for. */
const shelf = ({ guards }: Facts): string[] =>
  guards < 2
    ? [
        ...tessop(['shocked', 'How m-many are there?']),
        ...amused('Nearly all of them, dearie.', 'This guest stood so still that I poured around him.'),
        ...tessop(['nervousLaugh', 'That was V-Vesto.']),
        ...amused('This one is made for a snout.', 'And this one had to be a bucket.'),
        ...tessop(['WTF2', '...']),
        ...amused('I laughed when I bought it, too.', 'He put his whole head in. He came up smiling.'),
        ...tessop(['shocked', 'He always d-did.']),
      ]
    : [
        ...tessop(['inquisitive', 'Who had the one with the big handle?']),
        ...amused(
          'The captain! She tore off four smaller ones.',
          'She said sorry to each of them. To the cups, I mean.',
        ),
        ...tessop(['garbo', 'She never told me that she came here for t-tea.']),
        ...amused(
          'She came for advice, dearie. What do you give to a lizard?',
          'I said: flowers. She said: and if she SNEEZES?',
        ),
        ...tessop(['smarmy', "I don't sneeze."]),
        ...amused('Too late. She had bought you a wrench.', 'It is still in the cup. There is a ribbon on it.'),
        ...tessop(['smarmyAggressive', 'The defense needs a minute.']),
      ];

/** The court's musician had a cousin. */
const harp = ({ guards }: Facts): string[] => [
  ...sullimoop("Hello. It's Sullimoop. I'm the music.", "I play the harp. It's made of thread, so you can't hear it."),
  ...amused('He is the best musician I have never heard.'),
  ...sullimoop("One of those cups has a star on it. It was my cousin's."),
  ...tibbra('He broadcast from my web once. He got stuck.'),
  ...sullimoop('He told the viewers that it was his new costume.'),
  ...amused('He did! We sold nine of them!'),
  ...sullimoop(
    'In the evening I put his cup down in front of his door. The door is locked.',
    "In the morning I bring it back. I say that he's busy.",
  ),
  ...tibbra('And I fill it again.'),
  ...amused('It is the cleanest cup in the kingdom.'),
  ...sullimoop("I'm not cross with the human. I've only turned the harp around."),
  ...tibbra('The harp stays where it is, dear.'),
  ...sullimoop("Then I'll turn around."),
  ...amused('Play the sad one. No. The other sad one.'),
  ...(guards < 2
    ? [
        ...sullimoop('That one needs people who hum along.', "There aren't enough for the low part."),
        ...amused('I shall hum it. I have the legs for it.'),
      ]
    : sullimoop('That one needs a choir.', 'The guard hums it. They have to. They are all in one sweater.')),
];

/** The court's jester is on the air. */
const live = ({ guards, osbrick }: Facts): string[] => [
  ...vexalon('And we are BACK at the trial of the century! Nine viewers! They are stuck to the wall!'),
  ...amused('He is the jester. He asked for the job in writing.'),
  ...vexalon(
    "This card says: crown the weather. That is yesterday's card!",
    'Today: one human, no human, and a SHELF!',
  ),
  ...tibbra('He may make jokes about everything but the shelf.'),
  ...vexalon('I never joke about the props.'),
  ...amused('He dusts it, dearie. He thinks that nobody is watching.'),
  ...vexalon(
    iFancyYourVilliany()
      ? 'The viewers know the accused! They BOOED for weeks! They would like their boos back!'
      : 'The viewers know the accused! They CHEERED for weeks! They would like to know what for!',
    'What does the accused say to the court? Listen to that hush! I am SELLING that hush!',
  ),
  ...tibbra('The accused is a machine today.'),
  ...vexalon('A MACHINE! At last, somebody who understands me!'),
  ...amused('Sit down, dear. You are standing on the verdict.'),
  ...(osbrick
    ? [
        ...vexalon('And here comes the royal inspector! Six feet tall! All of it bones!'),
        ...amused('He inspects my teapot. It has a medal now.', 'He set a cup for the human. I said: this is a trial.'),
        ...vexalon('He said: THEN THEY WILL BE THIRSTY!'),
        ...amused(
          'I am the queen, and I had no answer to that.',
          'So there is one cup on the table. Not on the shelf.',
        ),
      ]
    : [
        ...vexalon('One cup has a label that I may not read out!'),
        ...tibbra('It says: for the tall one.'),
        ...amused('He inspected my teapot once, dearie. He gave it a medal.'),
      ]),
  ...(guards < 2
    ? [
        ...vexalon('That is all we have time for! The next program is... nothing!', 'I mean that. I have looked.'),
        ...amused('Then stay for supper, dear.'),
      ]
    : vexalon('After the break: the VERDICT!', 'There is no break! I only like the word!')),
];

const verdict = ({ guards }: Facts): string[] =>
  guards < 2
    ? tibbra(
        'The verdict, dearie.',
        'You shall come here, and take the cups down, one by one.',
        'You shall wash each of them, and say whose it was.',
        "If you don't know the name, ask me. I know how they took their tea.",
        'It is not a hard sentence. It is only long.',
        'There are so many that you will be grown up when you are done.',
        'I have put a stool at the sink. You are short.',
        'And when the shelf is empty, we two shall sit down, and have some.',
        'The court is closed. Mind the thread.',
      )
    : [
        ...amused('The verdict, dearies!', 'The human shall wash each of these cups, and say whose it was.'),
        ...tessop(['inquisitive', 'All of them?']),
        ...tibbra('All of them. By hand.'),
        ...tessop(['welp', 'But that takes w-weeks!']),
        ...amused('Then they will have to stay for weeks. What a pity!'),
        ...tessop(['yeahYouKnowWhatsUp', 'Oh! I s-see!'], ['smarmy', 'The defense accepts.']),
        ...tibbra('The defense dries.'),
        ...tessop(['welp', 'The defense does WHAT?']),
        ...amused('Four hands are faster than two. Ask me about it.'),
        ...tessop(
          ['smarmyAggressive', 'Then the defense wants the good towel.'],
          ['inquisitive', "And if they don't know someone's name?"],
        ),
        ...tibbra('Then you tell them, dear. You have it all in that machine.'),
        ...tessop(
          ['dontGetAllDreamyEyedOnMeNow', 'I could bring p-pictures.'],
          ['yeahYouKnowWhatsUp', 'I know a good one of each of them!'],
        ),
        ...tibbra('And I bring cake. We start at the left end.'),
        ...tessop(['welp', 'The one with the wrench is at the left end.']),
        ...tibbra('Then we start with you.'),
        ...tessop(['hellYeah', 'The court is c-closed!']),
        ...amused('That was MY line, dearie!'),
      ];

export const light_tibbra: Caller = facts => ({
  a: [
    ...ring,
    ...amused(
      'All rise, dearies! If you have more than two legs, take your time.',
      'The court calls the human.',
      'The human is absent.',
      'That will be one cup of tea.',
    ),
  ],
  b: [
    ...amused(
      'I am the queen. It came with a chair, and the chair has room for all my elbows.',
      'The old king took six guests home, and left his cupboards unlocked.',
      'I found cups, dearie. Hundreds of cups! He must have expected somebody.',
    ),
    ...tibbra(
      facts.vexalon
        ? 'You are on television, by the way. My jester has sold the advertising.'
        : 'There is no television anymore. So everybody comes to my trials.',
    ),
    ...(facts.guards < 2
      ? tibbra(
          'There is hardly a guard left. My little ones hold the doors.',
          'They hold the walls, too. Please lean on nothing.',
          'If it gets loud, I put my cup down very slowly.',
          'Then you can hear all of them swallow.',
        )
      : tibbra(
          'The guard keeps order. I have knitted them a sweater.',
          'One sweater. They have to walk in step now.',
          'It has done wonders for their friendship.',
          'If it gets loud all the same, I put my cup down very slowly.',
        )),
    ...feet(facts),
    ...amused(
      'Now to the second charge.',
      'There is a shelf in my kitchen. It is as long as the wall.',
      'That is where I keep the cups that nobody comes for anymore.',
    ),
    ...shelf(facts),
    ...tibbra(
      'The court will wait. The court has a handkerchief.',
      'A lady in the Outlands has a cup here, too. I never met her.',
      'She wrote to me about jam. For years. I keep her letters on a string.',
      'So I washed a cup for her, in case she came by. It is the blue one.',
      'That is how a shelf gets long.',
      'I am a woman of business. I know what an unpaid cup is.',
      "The tea doesn't matter. Somebody was going to sit there, and tell me things.",
      'Now then, some music.',
    ),
    ...(facts.vexalon ? live(facts) : harp(facts)),
    ...verdict(facts),
    ...click,
  ],
});
