import { embolden } from './brushes';
import { type Hand, handwrite } from './handwriting';
import type { Typeface } from './typeface';

const hand: Hand = {
  pen: {
    width: 2,
    height: 1,
    columns: [0, 1, 2, 3, 4, 5, 6, 7],
    rows: [2, 3, 4, 5, 6, 6, 7, 8, 9, 10, 11, 12, 13],
  },
  lowered: [3, 3, 4, 5, 6, 6, 7, 8, 9, 10, 11, 12, 13],
  lift: 2,
  width: 8,
  height: 14,
  advance: 7.5,
  own: {
    0: '10 30 41 48 39 19 08 01 10',
    3: '00 40 41 23 33 44 48 39 19 08',
    // With a waist, or an 8 would look like a 0.
    8: '10 30,01 03,41 43,14 34,06 08,46 48,19 39',
    '∞': '!13 04 07 18 28 37 34 43 53 64 67 58 48 37,!34 23 13',
  },
};

/** The instruments: levels, clocks and prices, in digits of equal width. */
export const instruments: Typeface = {
  size: 12,
  line: 11,
  middle: 6.5,
  shift: { y: -2 },
  brush: embolden,
  letter: sign => handwrite(sign, hand),
};
