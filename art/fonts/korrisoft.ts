import { type Hand, handwrite } from './handwriting';
import { drawSign } from './signs';
import type { Typeface } from './typeface';

const hand: Hand = {
  pen: {
    width: 1,
    height: 1,
    columns: [1, 2, 3, 4, 5, 5, 6, 6],
    rows: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14],
  },
  lowered: [3, 4, 5, 6, 7, 7, 8, 9, 10, 11, 12, 13, 14],
  lift: 2,
  width: 7,
  height: 16,
  advance: 7,
  own: {
    A: '09 02 11 20 31 42 49,05 45',
    B: '00 09 39 48 45 34 43 41 30 00,04 34',
    E: '40 10 01 08 19 49,04 34',
    F: '40 10 01 09,04 34',
    L: '00 08 19 49',
    M: '09 00 11 23 24,31 40 49',
    N: '09 00 01 47 49,40 49',
    V: '00 05 17 28 29,40 45 37 28',
    W: '00 08 19 28 24,28 39 48 40',
    Z: '00 40 42 06 08 19 49',
    b: '00 09 39 48 44 33 13 04',
    d: '40 49 19 08 04 13 33 44',
    h: '00 09,04 13 33 44 49',
    m: '09 03,04 13 24 29,24 33 44 49',
    n: '09 03,04 13 33 44 49',
    p: '0c 03,04 13 33 44 48 39 09',
    q: '4c 43,44 33 13 04 08 19 49',
    r: '09 03,05 23 33 44',
    u: '03 08 19 39 48,43 49',
    v: '03 06 28 29,43 46 28',
    w: '03 08 19 28 25,28 39 48 43',
    0: '10 30 41 48 39 19 08 01 10',
    '&': '49 14 12 21 32 33 06 08 19 29 46',
    // The design's own accents count on a pen of two dots: in a single one its tilde would be a double acute.
    '\u0302': '11 20 31',
    '\u0303': '01 10 20 31 40',
    '\u030a': '11 20 31 22 11',
    '\u030c': '10 21 30',
  },
};

/** Menus: a lighter hand than that of dialogue, with rounder turns. All letters take 7 pixels. */
export const korrisoft: Typeface = {
  size: 16,
  line: 14,
  middle: 7,
  letter: sign => handwrite(sign, hand) ?? drawSign(sign),
};
