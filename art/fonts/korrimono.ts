import { greet } from './greeting';
import { type Hand, handwrite } from './handwriting';
import { drawSign } from './signs';
import type { Typeface } from './typeface';

const hand: Hand = {
  pen: {
    width: 2,
    height: 1,
    columns: [1, 2, 3, 4, 5, 6, 7, 8],
    rows: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14],
  },
  lowered: [3, 4, 5, 6, 7, 7, 8, 9, 10, 11, 12, 13, 14],
  lift: 2,
  width: 8,
  height: 16,
  advance: 8,
};

/** The voice of the game: dialogue, battles and names. All letters take 8 pixels. */
export const korrimono: Typeface = {
  size: 16,
  line: 14,
  middle: 7,
  letter: sign => handwrite(sign, hand) ?? drawSign(sign) ?? greet(sign),
};
