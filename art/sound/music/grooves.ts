// Drum beats that more than one piece is played to. One word is one bar.
import type { Section } from '../score/score';

type Groove = NonNullable<Section['drums']>;

export const grooves = {
  /** Somebody walks, nobody hurries. */
  stroll: { thud: 'x...x..o', brush: '..x...xo' },
  brushes: { brush: 'o.x.o.xo' },
  pop: { kick: 'x..xx...', snare: '..x...x.', hat: 'xoxoxoxo' },
  /** Straight ahead; the kick pushes into the second half. */
  drive: { kick: 'x.....x.x.x.....', snare: '....X.......X..o', hat: 'x.o.x.o.x.o.x.o.' },
  charge: { kick: 'x.x...x.x.x...x.', snare: '....X..o....X.oo', hat: 'x.x.x.x.x.x.x.x.' },
  march: { kick: 'x...x...', snare: 'x.xxx.xo', hat: '..x...x.' },
  disco: { kick: 'xxxx', open: '.x.x.x.x', clap: '.x.x' },
  /** Played to swung eighths. */
  swing: { thud: 'x...x...', hat: 'x.xox.xo', brush: '..x...x.' },
  waltz: { thud: 'x..', brush: '.xx' },
  gallop: { kick: 'x...x...x...x...', snare: 'x.xxx.xxx.xxX.xx', hat: '..x...x...x...x.' },
  /** Half as many blows: a fight that holds its breath. */
  half: { kick: 'x.....x...x.....', snare: '........X.......', hat: 'x...x...x...x...' },
  clock: { tick: 'x.x.x.x.', thud: 'x.......' },
} satisfies Record<string, Groove>;

/** What an opponent's drums and chords play: the rhythm of their theme, so that one knows them before the tune begins. */
interface Beat {
  drive: Groove;
  charge: Groove;
  /** The rhythm of the chords. */
  chords: string;
}

export const beats = {
  /** Osbrick marches, and his drum has learned the plan by heart. */
  osbrick: {
    drive: { kick: 'x...x...x...x...', snare: 'o.o.X...o.o.X... X...o.o.X.......', hat: '..x...x...x...x.' },
    charge: { kick: 'x.x.x...x.x.x...', snare: 'o.ooX..oo.ooX..o X..oo.ooX..o..oo', hat: '..x...x...x...x.' },
    chords: 'x.x...x. x..xx...',
  },
  /** Nereth takes two steps and throws. */
  nereth: {
    drive: {
      kick: 'x.......x.......',
      tom: '..x.......xx.... ..x.......x.....',
      snare: '....X.......X... ....X...X.......',
    },
    charge: {
      kick: 'x...x...x...x...',
      tom: '..x.......x...xx ..x.....x.x.....',
      snare: '....X..X....X... ....X..X....X..X',
    },
    chords: '..x...x. ..x.x...',
  },
  /** Vexalon runs up a flight of stairs and stands there. */
  vexalon: {
    drive: { kick: 'x.x.x.x.....x.x. x.......x.......', snare: '....X.......X..o', hat: 'x.x.x.x.x.x.x.x.' },
    charge: {
      kick: 'x.x.x.xx..x.x.x. x...x...x...x...',
      snare: '....X..o....X.oo ....X..oX..oX.XX',
      hat: 'x.x.x.x.x.x.x.x.',
    },
    chords: '...x..xx x...x...',
  },
  /** Tavrin's horns: long, short, and three that fall. */
  tavrin: {
    drive: { kick: 'x.....x.x...x.x. x.......x.....x.', snare: '....X.......X..o', hat: 'x.o.x.o.x.o.x.o.' },
    charge: { kick: 'x..x..x.x..xx.x. x..x..x.x.x...x.', snare: '....X..o....X.oo', hat: 'x.x.x.x.x.x.x.x.' },
    chords: 'x..xx... x...x...',
  },
  /** Tessop starts, starts again, and is a little late for her own second beat. */
  tessop: {
    drive: { kick: 'x...x.x...x...x. x...x.x...x.....', snare: '....X.......X..o', hat: 'xxx.xxx.xxx.xxx.' },
    charge: {
      kick: 'x..xx.x.x.x.x.x. x..xx.x.x.x.....',
      snare: '....X..o....X.oX ....X..o....XoXo',
      hat: 'x.x.x.x.x.x.x.x.',
    },
    chords: 'x.xx.x.x x.xx.x..',
  },
  /** Fexa: three steps, a bark. */
  fexa: {
    drive: { kick: 'x.x.x...x.x.x...', snare: '......X.......X.', hat: 'x.x.x...x.x.x...' },
    charge: { kick: 'x.x.x...x.x.x...', snare: '....o.X.....o.XX', hat: 'xxx.x...xxx.x...' },
    chords: 'xxx.xxx. xxx.....',
  },
  /** Whoever answers a machine strikes where it does. */
  works: {
    drive: { kick: 'x.xxx...x.xxx...', snare: '....X.......X...', hat: 'x...x...x...x...' },
    charge: { kick: 'x.xxx.x.x.xxx.x.', snare: '....X..X....X.oX', hat: 'x.x.x.x.x.x.x.x.' },
    chords: 'xxx.xx..',
  },
} satisfies Record<string, Beat>;

/** A cymbal on the first beat of a section of so many bars. */
export const crashFirst = (bars: number) => ['x...', ...Array(bars - 1).fill('....')].join(' ');
