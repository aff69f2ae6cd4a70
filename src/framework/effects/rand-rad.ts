import { KintarValueRandom } from '#engine/core';
import { hashes } from '#game/hashes';

/** A random stream of its own, always the same for the same seed. */
export const rand_rad = (seed: number | string = Math.random()): KintarValueRandom =>
  new KintarValueRandom(hashes.of(String(seed)));
