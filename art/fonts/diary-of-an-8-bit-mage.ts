import { Dots } from './dots';
import sheet from './sheets/dotumche.txt?raw';
import { typesetter } from './specimen';
import type { Typeface } from './typeface';

const upright = typesetter(sheet, { height: 12, top: 3, gap: 2, space: 5 });

/** Headings in a thin hand that leans forward. */
export const diaryOfAn8BitMage: Typeface = {
  size: 10,
  line: 11,
  shift: { y: -1 },
  letter: sign => {
    const letter = upright(sign);
    return letter && { ...letter, dots: slant(letter.dots) };
  },
};

/** The upper half of a letter stands a dot further to the right than the lower. */
function slant(letter: Dots): Dots {
  const leaning = new Dots(letter.width + 1, letter.height);
  for (let y = 0; y < letter.height; y++)
    for (let x = 0; x < letter.width; x++) if (letter.get(x, y)) leaning.set(x + (y < 7 ? 1 : 0), y);
  return leaning;
}
