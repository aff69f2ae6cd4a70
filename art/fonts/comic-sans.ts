import sheet from './sheets/comic-sans.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

const letter = typesetter(sheet, { height: 18, top: 4, space: 8 });

/** Gribb writes as he talks: round, in no hurry, and never quite on the line. */
export const comicSans: Typeface = { size: 16, line: 14, shift: { y: -2 }, letter };
