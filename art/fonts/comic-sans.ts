import { slant } from './brushes';
import sheet from './sheets/comic-sans.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

/** Gribb writes as he talks: round, without capitals, and leaning on whatever comes next. */
export const comicSans: Typeface = {
  size: 16,
  line: 14,
  middle: 8.5,
  shift: { y: -2 },
  brush: slant,
  letter: typesetter(sheet, { height: 18, top: 3, space: 8 }),
};
