/*
 * Sets the letters of dotumche's sheet by other measures and leans them.
 */
import { slant } from './brushes';
import sheet from './sheets/dotumche.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

const upright = typesetter(sheet, { height: 12, top: 3, gap: 2, space: 5 });

/** Headings in a thin hand that leans forward. */
export const diaryOfAn8BitMage: Typeface = {
  size: 10,
  line: 11,
  middle: 6.5,
  shift: { y: -1 },
  loose: 0.5,
  brush: slant,
  letter: sign => {
    // Beside an Asian script, `brush` only reaches the letters from `readHan`, so Latin ones are
    // slanted here.
    const letter = upright(sign);
    return letter && { ...letter, dots: slant(letter.dots) };
  },
};
