import { areSleepersGone } from '../../story';
import { ask, bare, orvald, zimble } from '../lines';

/** What the flower says where it has no box: one row at a time, and it goes on by itself. */
const aloud = (...lines: string[]): string[] =>
  lines.map((line, index) => `<99>{*}${index ? '' : '{#p/zimble}{#v/1}'}${line}{^30}{%}`);

/** The flower has waited for the seventh to say yes. */
export const flower = {
  /** Vines hold the king. */
  seize1: orvald(['wat', 'Somebody has left a plant on the carpet.']),
  seize2: zimble(
    ['nice', 'Congratulations! You have chosen the seventh bed!'],
    ['plain', 'Step one: shut your eyes. Step two...'],
    ['side', 'No, sorry. That is his leaflet. This is mine.'],
  ),
  seize3: orvald(['pensive', 'Child. Go home. Do not look back.']),
  seize4: zimble(
    ['sassy', 'Head office! Six SOULs on the shelf, and you never took one down.'],
    ['grin', 'Seven sleepers. Seven SOULs. One owner.'],
  ),
  /** He says it to everybody, at every step. */
  seize5: orvald(['pensive', 'Mind the...']),
  seize6: bare(['side', '...'], ['plain', 'He always says that.'], ['evil', "Now yours. You won't need it in bed."]),

  /** On the way to the sun, page by page. */
  road: [
    aloud('Small print, page one. Keep walking.'),
    aloud('Left and right: earlier customers.'),
    aloud('Each of them said yes. Then nothing.'),
    aloud('I have played with everybody here.'),
    aloud('Thousands of rounds. I know them all.'),
    aloud('Page nine hundred. Nobody gets there.'),
    aloud('Nobody ever looked for me, either.'),
    aloud("Well! Look up. That's me."),
  ],
  roadAgain: [aloud('You know the way.'), aloud('...You really came back.'), aloud("Look up. That's me.")],

  /** Before each round. He counts them. */
  rounds: [
    aloud('Step one: burn.'),
    aloud('Step two. Hold it out again.'),
    aloud('Step three. Hold STILL.'),
    aloud('Step four. Fall.'),
    aloud('Step four. I said that.'),
    aloud('Step four. Why are you still here?'),
    aloud('Step...'),
  ],

  /** On the way to what is left. */
  count: [
    aloud('One.'),
    aloud('Two.'),
    aloud('Three.'),
    aloud('Four.'),
    aloud('...'),
    aloud('What comes after four?'),
    aloud('Is anybody there?'),
  ],

  /** It lies there. */
  found1: bare(
    ['lose1', "Don't look."],
    ['lose4', 'You came all the way. Nobody comes all the way.'],
    ['lose3', 'There are two buttons. You know them both.'],
  ),
  /** Mercy. */
  spared1: bare(
    ['lose1', "That's the wrong one."],
    ['lose2', 'I had a speech for the other one. It was a good speech.'],
    ['lose2', "Take them back. They're warm. I never knew what you do with warm."],
    ['lose3', 'Shut your eyes and count. When you look, it was yesterday.'],
  ),
  /** The other one. */
  struck1: bare(['lose1', 'There.'], ['lose4', 'Thank you for choosing...'], ['lose3', '...']),

  /** Time is where it was, and the king has just turned round. */
  back: orvald(
    ['contemplative', 'I thought I had dropped a cup.'],
    ['hopeful', 'I had not. I am so glad that I have to sit down.'],
  ),
  /** Some are shown to their bed then. */
  bed: orvald(['pensiveSmile', 'Where were we? The bed. Come.']),
  /** The others hear six people walk about, barefoot. */
  awake: () =>
    orvald(
      [
        'wat',
        areSleepersGone()
          ? 'I hear feet in the streets. Six people. Barefoot.'
          : 'I hear feet in the lab. Six people. Barefoot.',
      ],
      ['contemplative', 'They are awake. I do not know why I am so glad.'],
      ['pensive', 'I owe them the way home, and a question.'],
      ['pensiveSmile', 'You, too. There is a small ship that knows the way.'],
    ),

  /** The king is answered yes once more, when all of this has been. */
  again1: () =>
    ask(
      bare(
        ['side', 'You again.'],
        ['plain', "I haven't come to take anything. I know how that ends."],
        ['side', 'So. Are we playing?'],
      ),
      'Play with the flower?',
    ),
  again2: bare(['plain', 'No. All right.'], ['side', "It's just... you never stop halfway."]),
};
