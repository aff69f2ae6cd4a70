import sheet from './sheets/crypt-of-tomorrow.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

/** Tiny capitals for labels, footers and prompts. */
export const cryptOfTomorrow: Typeface = {
  size: 8,
  line: 6,
  middle: 4.5,
  shift: { y: -1 },
  letter: typesetter(sheet, { height: 8, top: 2, space: 3, capitals: true }),
};
