import { KintarMath } from '#engine/core';
import { Pen } from './pen';

const cursor = new Pen();

/** The working state of the text being laid out, one for all so that laying out allocates nothing; and shared constants. */
export const comp = {
  cursor,
  subspacing: cursor.subspacing,
  fill: 0xffffff,
  /** -1 for none. */
  stroke: -1,
  /** How far glyphs are shaken about. */
  shake: { x: 0, y: 0 },
  /** How glyphs circle: `h` whether their hue turns, `p` the period, `r` the radius, `s` the speed. */
  swirl: { h: false, p: 0, r: 0, s: 0 },
  /** The word being spelled, the index of its next letter (-1 for no word), and how much wider the widest word is. */
  wordify: { index: -1, room: 0, word: '' },
  /** The characters that may show in place of the written ones. */
  mystify: [] as string[],
  /** The characters of `mystify` that have been shown already. */
  mystify_bucket: [] as string[],

  /** Stands for a list that isn't given. */
  ear: Object.freeze<never[]>([]),
  x0y0: KintarMath.ORIGIN,
  xy: ['x', 'y'] as const,
};
