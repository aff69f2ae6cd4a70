/**
 * What the host throws in the last show. Each call sends one thing and completes when it is gone. `at` is a column, told
 * as a part of the box's width: 0.5 falls on its middle, and nothing said on any place. Speeds are pixels a tick, times
 * milliseconds. The box has to have its size before.
 *
 * How things meet: a shot stops at the first thing that is `shootable`, and tells it. The orange heart's ring tells all
 * of them, and from how far. The blast of a bomb goes through them one by one.
 */
import { bomb } from './bomb';
import { crate } from './crate';
import { fodder } from './fodder';
import { hopbox } from './hopbox';
import { parasol } from './parasol';

export { kitAssets } from './assets';

/** What others are made of. */
export const vxa = { fodder: crate };

export const vxb = { bomb, fodder, hopbox, parasol };
