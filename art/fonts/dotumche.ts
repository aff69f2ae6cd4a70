import sheet from './sheets/dotumche.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

/** Small and narrow, for speech bubbles, which set it 6 pixels apart. */
export const dotumche: Typeface = {
  size: 9,
  line: 11,
  middle: 6.5,
  shift: { y: -1 },
  loose: 2,
  letter: typesetter(sheet, { height: 12, top: 3, fixed: { width: 8, left: 1 } }),
};
