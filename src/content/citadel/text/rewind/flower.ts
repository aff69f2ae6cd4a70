import { areSleepersGone, hyper_pacifist } from '../../story';
import { ask, bare, orvald, zimble } from '../lines';

/** What Zimble says where he has no box: one row at a time, and it goes on by itself. */
const aloud = (...lines: string[]): string[] =>
  lines.map((line, index) => `<99>{*}${index ? '' : '{#p/zimble}{#v/1}'}${line}{^30}{%}`);

const counted = (line: string): string => `<99>{#p/human}(${line})`;
const whispered = (line: string): string[] => [`<99>{#p/zimble}{#v/1}${line}`];

/** Zimble has waited for the seventh to say yes. */
export const flower = {
  /** Vines hold Orvald. */
  seize1: orvald(['wat', 'Somebody left a plant in the way.']),
  seize2: zimble(
    ['nice', 'Congratulations! The seventh bed is yours!'],
    ['plain', 'Step one: shut your eyes. Step two...'],
    ['side', 'No, sorry. That is his leaflet. This is mine.'],
  ),
  seize3: orvald(['pensive', 'Child. Go home. Do not look back.']),
  seize4: zimble(
    ['sassy', 'Head office! Six SOULs on the shelf, and you never took one down.'],
    ['grin', 'Seven sleepers. Seven SOULs. One owner.'],
  ),
  /** Orvald says it to everybody, at every step. */
  seize5: orvald(['pensive', 'Mind the...']),
  seize6: bare(['side', '...'], ['plain', 'He always says that.'], ['evil', "Now yours. You won't need it in bed."]),

  /** On the way to the sun, page by page. */
  road: [
    aloud('Small print, page one. Keep walking.'),
    aloud('Left and right: earlier customers.'),
    aloud('Each of them said yes. Then nothing.'),
    aloud('I have played with everybody here.'),
    aloud('Thousands of rounds. I know them all.'),
    aloud('Page 900. Nobody gets this far.'),
    aloud('Nobody ever looked for me, either.'),
    aloud("Well! Look up. That's me."),
  ],
  roadAgain: [aloud('You know the way.'), aloud('...You really came back.'), aloud("Look up. That's me.")],

  /** Before each round. Zimble counts them. */
  rounds: [
    aloud('Step one: burn.'),
    aloud('Step two. Hold it out again.'),
    aloud('Step three. Hold STILL.'),
    aloud('Step four. Fall.'),
    aloud('Step four. I already said that.'),
    aloud('Step four. Why are you still here?'),
    aloud('Step...'),
  ],

  /** On the way to what is left of Zimble. */
  count: [
    aloud('One.'),
    aloud('Two.'),
    aloud('Three.'),
    aloud('Four.'),
    aloud('...'),
    aloud('What comes after four?'),
    aloud('Is anybody there?'),
  ],

  /** The player finds Zimble, who lies on the ground. */
  found1: bare(
    ['lose1', "Don't look."],
    ['lose4', 'You came all the way. Nobody comes all the way.'],
    ['lose3', 'There are two buttons. You know them both.'],
  ),
  /** The player has chosen MERCY, at once or after `stopped`. */
  spared1: bare(
    ['lose1', "That's the wrong one."],
    ['lose2', 'I had a speech for the other one. It was a good speech.'],
    ['lose2', "Take them back. They're warm. I never knew what to do with warm."],
    ['lose3', 'Count them, please. I only get to four.'],
  ),
  /** The player counts the hearts, one by one, and Zimble hears how it goes on. */
  spared2: [
    [counted('One.')],
    [counted('Two.')],
    [counted('Three.')],
    [counted('Four.'), ...whispered('And then?')],
    [counted('Five.'), ...whispered('Five.')],
    [counted('Six.')],
    [counted('Seven.'), ...whispered('There was more. All that time.')],
  ],
  /** The player chooses FIGHT. It has to be chosen again after each blow but the last. */
  blows: [
    bare(['lose1', 'Ow. Right. That one.'], ['lose4', "I'm still here. You'll have to do it again."]),
    bare(['lose2', "You don't have to look. I never did."]),
    bare(['lose4', 'Thank you for choosing...'], ['lose3', '...']),
  ],
  /** The player chooses MERCY, but not at once. */
  stopped: bare(['lose1', 'You stopped.'], ['lose2', 'Nobody stops in the middle. I never did.']),
  /** There are hearts left on the ground. */
  struck1: [
    [counted('One.')],
    [counted('Two.')],
    [counted('Three.')],
    [counted('Four.')],
    [counted('Nobody asks what comes next.')],
  ],

  /** Time is where it was, and Orvald has just turned round. */
  back: orvald(
    ['contemplative', 'I thought I had dropped a cup.'],
    ['hopeful', 'I had not. I am so glad. I should sit down.'],
  ),
  /** After a fight something has stayed broken. */
  backBroken: orvald(
    ['contemplative', 'I had brought two cups. One of them is broken.'],
    ['pensive', 'It was yours. I do not know why I am so sorry.'],
  ),
  /** Some are shown to their bed then. */
  bed: orvald(['pensiveSmile', 'Where were we? The bed. Come.']),
  bedBroken: orvald(['pensive', 'Mind the pieces. Where were we? The bed.']),
  /** The others hear six people walk about, barefoot. */
  awake: (isBroken: boolean) =>
    orvald(
      [
        'wat',
        areSleepersGone()
          ? 'I hear feet in the streets. Six people. Barefoot.'
          : 'I hear feet in the lab. Six people. Barefoot.',
      ],
      [
        'contemplative',
        isBroken ? 'They are awake. I thought I would be glad.' : 'They are awake. I do not know why I am so glad.',
      ],
      ['pensive', 'I owe them a way home, and an apology.'],
      ['pensiveSmile', 'You, too. There is a small ship that knows the way.'],
    ),

  /** Orvald is answered yes once more, when all of this has been. */
  again1: () =>
    ask(
      bare(
        ['side', 'You again.'],
        ['plain', "I haven't come to take anything. I know how that ends."],
        ['side', 'So. Are we playing?'],
      ),
      'Play with the flower?',
    ),
  again2: () => [
    ...bare(['plain', 'No. All right.'], ['side', "It's just... you never stop halfway."]),
    // Whoever is shown to the seventh bed wakes them.
    ...(hyper_pacifist()
      ? []
      : bare(['plain', "I'll wake the other six on my way down."], ['side', 'Nobody should wait that long.'])),
  ],
};
