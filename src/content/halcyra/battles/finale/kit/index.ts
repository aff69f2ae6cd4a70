/**
 * What the host throws in the last show. Each call sends one thing and completes when it is gone. `at` is a column, told
 * as a part of the box's width: 0.5 falls on its middle, and nothing said on any place. Speeds are pixels a tick, times
 * milliseconds. The box has to have its size before.
 *
 * How things meet: a shot stops at the first thing that is `shootable`, and tells it. The orange heart's ring tells all
 * of them, and from how far. The blast of a bomb goes through them one by one.
 */
import { beam } from './beam';
import { blaster } from './blaster';
import { bomb } from './bomb';
import { buzzgate } from './buzzgate';
import { crate } from './crate';
import { fodder } from './fodder';
import { gunarm } from './gunarm';
import { hopbox } from './hopbox';
import { laser } from './laser';
import { meteor } from './meteor';
import { parasol } from './parasol';
import { paratrooper } from './paratrooper';
import { rocket } from './rocket';
import { sidearm } from './sidearm';
import { sideleg } from './sideleg';

export { kitAssets } from './assets';
export { vxaLaserXA } from './beam';
export { sounder } from './crate';

/** Parts from which other attacks are made. */
export const vxa = { fodder: crate, laser: beam };

export const vxb = {
  blaster,
  bomb,
  buzzgate,
  fodder,
  gunarm,
  hopbox,
  laser,
  meteor,
  parasol,
  paratrooper,
  rocket,
  sidearm,
  sideleg,
};
