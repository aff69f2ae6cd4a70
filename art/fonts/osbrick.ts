import { embolden } from './brushes';
import sheet from './sheets/osbrick.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

/** Osbrick builds what he says: capitals as heavy as bricks, whatever is written. */
export const osbrick: Typeface = {
  size: 16,
  line: 14,
  middle: 8,
  shift: { y: -1 },
  brush: embolden,
  letter: typesetter(sheet, { height: 16, top: 3, space: 8, gap: 2, capitals: true }),
};
