/*
 * Holds the messages for files and reboots, the calls of six sleepers held inside the flower, and
 * the words heard after a death. One table gives each sleeper a voice number and a color, and
 * `speakers` turns it into a set of functions, once for the calls and once for the broken heart.
 * In the calls, justice announces each of the other five, who then names a lost tool, and comes
 * last itself in `yellow`. The colored keys and `death2` to `death7` follow the order of the
 * table. The text is put together on loading, so later changes in the game don't reach it.
 */
import { unclear } from '../lines';

/** The six who sleep, by their voices and colors. */
const guests = [
  ['patience', 1, '#42fcff'],
  ['bravery', 2, '#ff993d'],
  // The blue of the heart itself can't be read on black.
  ['integrity', 3, '#3c6cff'],
  ['perseverance', 4, '#d535d9'],
  ['kindness', 5, '#00c000'],
  ['justice', 6, '#faff29'],
] as const;

/**
 * The union of the six names, read from the table, so a new row extends it by itself. That works
 * only while `guests` is `as const`; otherwise the names would widen to `string`. The cast in
 * `speakers` relies on it too: it holds because each row makes one entry.
 */
type Guest = (typeof guests)[number][0];
type Voice = (...lines: string[]) => string[];

/** Makes the lines of a guest, one row for each. */
const speakers = (open: string) =>
  Object.fromEntries(
    guests.map(([name, voice, color]): [Guest, Voice] => [
      name,
      (...lines) =>
        lines.map((line, index) => `${open}${index ? '' : `{#p/human}{#v/${voice}}`}{@fill=${color}}${line}`),
    ]),
  ) as Record<Guest, Voice>;

const { bravery, integrity, justice, kindness, patience, perseverance } = speakers('<99>{*}');
/** In a heart that has broken. */
const inPieces = speakers('');
/** What the player finds out. */
const note = (line: string): string => `<99>{*}{#p/human}(${line})`;

/** What is done with time, and what those say who are held in it. */
export const hypertext = {
  count: 'REBOOT IN $(x)',
  boot: 'REBOOTING...',
  init: 'READY',
  warn: 'WARNING...',
  file1saved: 'FILE 1 SAVED',
  file2saved: 'FILE 2 SAVED',
  file3saved: 'FILE 3 SAVED',
  file4saved: 'FILE 4 SAVED',
  file5saved: 'FILE 5 SAVED',
  file6saved: 'FILE 6 SAVED',
  file1loaded: 'FILE 1 LOADED',
  file2loaded: 'FILE 2 LOADED',
  file3loaded: 'FILE 3 LOADED',
  file4loaded: 'FILE 4 LOADED',
  file5loaded: 'FILE 5 LOADED',
  file6loaded: 'FILE 6 LOADED',

  cyan1: [
    ...justice('Wait. Somebody is calling.', `It sounds like ${unclear('PATIENCE')}.`),
    ...patience('My plumb line. At the far end.'),
    note('Press [Z] to leap to where you aim.'),
  ],
  cyan2: patience('It is in a hurry. Nobody ever came.', 'So have PATIENCE with it.'),
  orange1: [
    ...justice('There is another one.', `Loud, as ever: ${unclear('BRAVERY')}.`),
    ...bravery('My flare! Behind all that junk!'),
    note('Press [Z] to blow things up.'),
  ],
  orange2: bravery('It makes itself big. So did I!', 'BRAVERY is when you go anyway.'),
  blue1: [
    ...justice('Next on my list.', `It stands up straight. ${unclear('INTEGRITY')}.`),
    ...integrity('My level. The one with the bubble.'),
  ],
  blue2: integrity('It says it is having fun. It is not.', 'INTEGRITY is saying so.'),
  purple1: [
    ...justice('One more. Not for the first time.', `Still calling: ${unclear('PERSEVERANCE')}.`),
    ...perseverance('...and my twine. As I said, my twine.'),
  ],
  purple2: perseverance('...so it begins again. So do you.', 'That is all PERSEVERANCE is.'),
  green1: [
    ...justice('Next to last.', `It asks how you are. ${unclear('KINDNESS')}.`),
    ...kindness('Have you eaten? My umbrella, then.'),
  ],
  green2: kindness('It has been out there for so long.', 'KINDNESS leaves the door open.'),
  yellow: [
    ...justice(
      'That makes five. I am the sixth.',
      'We said yes to the king, one by one.',
      'Inside the flower we heard this.',
    ),
    ...patience('I heard somebody wait.'),
    ...bravery('I heard somebody shout at a wall!'),
    ...integrity('Crying. It was crying.'),
    ...perseverance('...counting. To four, and again.'),
    ...kindness('It asked if anybody was there.'),
    ...justice(
      'All of that is in my accounts.',
      'What it did, and what was done to it.',
      "I can't add it up. Nobody can.",
      'Take my slingshot. Aim at the stars.',
      'Spare the flower. It will tire.',
    ),
    note('Press [Z] to shoot.'),
  ],

  death1: ['{#p/human}(It is dark. You know this part.)', '(You count the pieces. None are missing.)'],
  death2: inPieces.patience('Take your time.', "It can't begin without you."),
  death3: inPieces.bravery('Ow! Good one!', 'Again! Before it thinks!'),
  death4: inPieces.integrity("That hurt. I won't say it didn't.", 'It gets better. That is true, too.'),
  death5: inPieces.perseverance('...where were we.', 'Ah. Here.'),
  death6: inPieces.kindness('Sit down for a moment.', 'There. Now go on.'),
  death7: inPieces.justice("That one doesn't count."),
};
