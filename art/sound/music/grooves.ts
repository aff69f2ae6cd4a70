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

/** A cymbal on the first beat of a section of so many bars. */
export const crashFirst = (bars: number) => ['x...', ...Array(bars - 1).fill('....')].join(' ');
