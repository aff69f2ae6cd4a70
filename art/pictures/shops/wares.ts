/*
 * Turns a line of short words into a shelf of goods. Each word picks a small picture written as
 * rows of letters and, after a colon, a pair of colors to replace its own; shelf() draws them
 * through ware() and spreads them along a board. It paints straight onto the caller's canvas,
 * first the shadow, then the board, then the goods, so that each covers the one before.
 */
import { Canvas, type Color, type ColorName } from '#art/kit';

// What stands on the shelves of shops. Honey-colored things take other colors when asked.

const drawn = {
  jar: [
    '.aaaaaap.',
    '.ppppppr.',
    '..QQQQQ..',
    '.QyyyyaQ.',
    '.QwyyyaQ.',
    '.QwyyyaQ.',
    '.QyyyyaQ.',
    '.QyyyaaQ.',
    '..aaaaa..',
  ],
  bottle: [
    '..BB..',
    '..dB..',
    '..ya..',
    '..ya..',
    '.yyya.',
    'ywyyaa',
    'ykkkka',
    'ykkkka',
    'ywyyaa',
    'yyyyaa',
    '.aaaa.',
  ],
  tin: ['.fffff.', 'fwfffFi', 'yyyyyya', 'ykyyyya', 'ykkkkya', 'ykyyyya', 'yyyyyya', 'fwfffFi', '.FFFFi.'],
  yarn: [
    '..yyyy...',
    '.yykyya..',
    'yykyyaya.',
    'ykyyayya.',
    'yyyayyaa.',
    'yyayyaya.',
    '.yyyyaa.y',
    '..aaaa.y.',
    '......y..',
  ],
  book: ['.yyya.', '.ykya.', '.yyya.', '.ykya.', '.ykya.', '.ykya.', '.yyya.', '.ykya.', '.yyya.'],
  loaf: ['..kkyyya..', '.kyyayyaa.', 'kyyayyayaa', 'yyyyyyyaap', 'yyaaaaaapp', '.pppppppp.'],
  lamp: ['...FF...', '..F..F..', '.pappap.', '..aaaa..', '.ykwwyy.', 'ykwwwwyy', 'ykwwwwyy', '.ykwwyy.', '.pppppr.'],
  cup: ['fwwwwf...', 'wyyyyf.f.', 'wyyyyfffF', 'wyyyyf.F.', 'wyyyyfF..', '.fffff...'],
  parcel: [
    '..c.c.....',
    'ddcCcddddB',
    'dkkCkdddBB',
    'ddkCkdddBB',
    'CCCCCCCCWW',
    'dddCddddBB',
    'dddCddddBB',
    'dddCddddBB',
  ],
  clock: [
    '..aaaaaa..',
    '.akkkkkkp.',
    'akkkokkkkp',
    'akkkokkkkp',
    'akkkoookkp',
    'akkkkkkkkp',
    '.akkkkkkp.',
    '..pppppp..',
    '.pp....pp.',
  ],
  gear: ['...FF...', '.FffFFi.', '.fi..ii.', 'Ff....iF', 'FF....ii', '.Fi..ii.', '.FFiiii.', '...ii...'],
  teapot: ['....y.....', '..yyyya...', '.yykyyyaya', 'yykyyyyaa.', 'y.yyyyyaa.', 'yyyyyyya..', '..aaaaa...'],
  radio: ['.......f..', '......f...', 'yyyyyyyyya', 'yookoiiiia', 'yokkoixixa', 'yookoiiiia', 'yaaaaaaaaa'],
  doll: [
    '..bbbb..',
    '.bkkkkb.',
    '.kokkok.',
    '.kkcckk.',
    '..kkkk..',
    '.yyyyya.',
    'kyyyyyak',
    '.yyyyya.',
    'yyyyyyaa',
    '..k..k..',
  ],
  disc: ['..oooo..', '.oxsxxo.', 'oxsyyxxo', 'osyooyxo', 'oxyooyso', 'oxxyysxo', '.oxxsxo.', '..oooo..'],
  mitten: ['.yyya.', '.ykya.', '.ykya.', 'yykyya', 'yyyyya', '.wwwf.', '.wwwf.'],
} as const satisfies Record<string, readonly string[]>;

type Ware = keyof typeof drawn;

/**
 * The first color replaces amber, the second honey; the other colors of a picture stay as they
 * are.
 */
const tints: Readonly<Record<string, readonly [dark: ColorName, middle: ColorName]>> = {
  red: ['wine', 'cherry'],
  coral: ['cherry', 'coral'],
  green: ['moss', 'leaf'],
  jade: ['moss', 'jade'],
  blue: ['navy', 'cobalt'],
  teal: ['petrol', 'teal'],
  violet: ['plum', 'violet'],
  lilac: ['orchid', 'lilac'],
  rose: ['magenta', 'rose'],
  cream: ['sand', 'cream'],
  copper: ['rust', 'copper'],
  gray: ['iron', 'fog'],
};
export type Tint = keyof typeof tints;

/** "jar", or "jar:teal". */
export function ware(words: string): Canvas {
  // The cast checks nothing at run time: the first half must be a key of `drawn` and the second,
  // if there is one, a key of `tints`.
  const [name, tint] = words.split(':') as [Ware, Tint?];
  const rows = drawn[name];
  // One pixel stays free for the outline at the left, right and top, but none at the bottom, so
  // that things stand flush. A jar of 9 by 9 gets a canvas of 11 by 10.
  const c = new Canvas(Math.max(...rows.map(row => row.length)) + 2, rows.length + 1).rows(1, 1, rows);
  if (tint) c.swap({ amber: tints[tint][0], honey: tints[tint][1] });
  return c.outline('ink');
}

/** A board on brackets with things on it, and the shade that it throws on the wall. */
export function shelf(
  c: Canvas,
  [x, y]: readonly [number, number],
  width: number,
  things: string,
  [dark, middle, light]: readonly [Color, Color, Color] = ['bark', 'clay', 'sand'],
): void {
  const wares = things.split(' ').map(ware);
  // What the goods and a margin of 2 at either end leave free is shared among the gaps. Cup, loaf,
  // lamp and doll take 11 + 12 + 10 + 10 = 43, so on a width of 86 each gap is (86 - 4 - 43) / 3 =
  // 13. The bound of 1 avoids dividing by zero for a single thing; goods too wide for the board
  // get a negative gap and overlap.
  const room = (width - 4 - wares.reduce((sum, { width: wide }) => sum + wide, 0)) / Math.max(1, wares.length - 1);
  for (let j = 0; j < 5; j++) for (let i = 2; i < width; i++) c.blend(x + i, y + 5 + j, 'ink', j < 3 ? 0.45 : 0.2);
  const board = new Canvas(width + 2, 9);
  for (let i = 0; i < width; i++) {
    board
      .set(i + 1, 1, light)
      .set(i + 1, 2, middle)
      .set(i + 1, 3, middle)
      .set(i + 1, 4, dark);
    if (i % 19 === 7) board.set(i + 1, 3, dark);
  }
  for (const at of [7, width - 8]) for (let j = 0; j < 3; j++) board.set(at, 5 + j, dark).set(at + 1, 5 + j, middle);
  // The board has a margin of one pixel for its outline, hence the - 1: its light edge lands on
  // row `y`.
  c.put(board.outline('ink'), x - 1, y - 1);
  let at = x + 2;
  for (const thing of wares) {
    // The lowest row of each thing falls on `y`, over the edge of the board. Rounding only here
    // keeps the fraction in `at`, so that errors do not add up.
    c.put(thing, Math.round(at), y - thing.height + 1);
    at += thing.width + room;
  }
}
