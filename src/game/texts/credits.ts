/*
 * Puts the credits together as a flat list of pages, each a list of strings. A role in `crew`
 * yields one page for each of its lists and repeats its heading on each, so DEVELOPER with two
 * lists becomes two pages. An entry in `thanks` becomes one page of three strings: the shared
 * heading, the name and a grey block. The translators' pages are spread in as they come, so they
 * have to be lists of strings already, and the closing page follows them. The order of the spreads
 * is the order of the pages.
 */
import { translators } from './translators';

/**
 * Ends by setting white rather than the color from before, so it suits only text that is white
 * around it, as in the closing page, where 'A game by ' comes first. Inside `grey` it would turn
 * the rest of the block white.
 */
const yellow = (text: string) => `§fill=#ff0§${text}§fill=#fff§`;
/**
 * Joins the lines into one string, so a single pair of color marks covers them all. Four lines of
 * thanks become one entry with three line breaks, whereas the lines of a `crew` page stay separate
 * entries.
 */
const grey = (lines: string[]) => `§fill=#808080§${lines.join('\n')}§fill=#fff§`;

/** What was done on the game, a page for each list. */
const crew: readonly [role: string, ...pages: string[][]][] = [
  [
    'DEVELOPER',
    ['Counted the steps', 'Kept the time', 'Opened the doors', 'Closed most of them'],
    ['Built the wall', 'Walked into the wall', 'Moved the wall', 'Put it back'],
  ],
  [
    'WRITER',
    ['First words', 'Last words', 'Words for frogs', 'Signs', 'The small print'],
    ['Periods', 'Periods, in threes', 'Apologies', 'What the lamp would say'],
  ],
  [
    'ARTIST',
    ['Lamps', 'Lamps, from behind', 'Horns', 'Whiskers, left', 'Whiskers, right'],
    ['Stars, one by one', 'Dust', 'Steam over cups', 'The fourth chair'],
  ],
  ['TECHNICIAN', ['Drums', 'Rain on a roof', 'The hum under the floor', 'Footsteps, various', 'Silence']],
  [
    'TESTER',
    ['Fell', 'Got up', 'Fell, to be sure', 'Read every sign', 'Said no to everybody'],
    [
      'Petted the dog',
      'Petted the dog again',
      'Stayed to see what happens',
      'Turned off the lights',
      'Turned one back on',
    ],
  ],
];

/** Who helped without knowing it, and what they should know. */
const thanks: readonly [name: string, ...words: string[]][] = [
  [
    'Whoever left a lamp on',
    'We never saw your face.',
    'We saw the door, and the step,',
    'and where to put our feet.',
    'It was that sort of light.',
  ],
  [
    'Whoever cooked for two',
    'One of the plates went cold.',
    'You washed it, and dried it,',
    'and the next evening',
    'you put it back on the table.',
  ],
  [
    'Whoever fixed the stairs',
    'Nobody will ever thank you,',
    'because nobody will ever fall.',
    'So here it is in writing.',
    'Nobody fell.',
  ],
  [
    'Whoever said hello first',
    'It sounded like shouting.',
    'It often does, up close.',
    'You had practiced all morning.',
    'Hello.',
  ],
  [
    'Whoever let somebody go',
    'You stood in the door and waved',
    'until there was nobody to wave at.',
    'Then you went in and had supper.',
    'That was brave, too.',
  ],
  [
    'Whoever is still waiting',
    "We don't know how it ends.",
    'They may just be late.',
    'Eat something. Oil the hinge.',
    'You are allowed to sit down.',
  ],
  [
    'You',
    'Some doors in there are still shut.',
    "It doesn't matter how you left.",
    'Knock again, whenever you like.',
    'They are slow to lock up.',
  ],
];

/** The pages of the credits, line by line. */
export const credits: string[][] = [
  ...crew.flatMap(([role, ...pages]) => pages.map(lines => [yellow(`< ${role} >`), ...lines])),
  ...thanks.map(([name, ...words]) => [yellow('< SPECIAL THANKS >'), name, grey(words)]),
  ...translators,
  [`A game by ${yellow('the lamp keepers')}`],
];
