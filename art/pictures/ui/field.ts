/*
 * Paints the scenery of a fight and the words at its end, mostly by arithmetic on pixels instead
 * of stored pictures. The exported table maps each key to a function that starts from new
 * canvases, so no drawing shares state with another. Brightness and hue follow from the distance
 * to a chosen point: the net glows around a spot low in its middle, the bar warms or cools by
 * column, and the last words take their light from the lamp above them. Only those words depend on
 * the variant.
 */
import { animation, box, Canvas, type Color, ellipse, mix, pixel, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { lettering, wordIn } from './lettering';

// What surrounds a fight: the backdrop, the bar across which attacks run, and its figures.

interface Backdrop {
  line: Color;
  lamp: Color;
  heart: Color;
  /** How far lines sag between two posts. */
  sag: number;
  shape: 'lamp' | 'bell' | 'spark';
}

/** A net of lamp strings, brightest behind the opponents. */
function drawNet({ line, lamp, heart, sag, shape }: Backdrop): Drawing {
  const canvas = new Canvas(610, 246);
  // Colors are mixed with black and not with what lies beneath, so a later part replaces an
  // earlier one. That is why a lamp's heart has to follow its body.
  const put = (x: number, y: number, width: number, height: number, color: Color) => {
    for (let j = y; j < y + height; j++) {
      for (let i = x; i < x + width; i++) {
        // Nearness is 1 at (305, 150) and 0 from 330 pixels aside or 190 above or below. Rounding
        // it down to quarters gives visible bands: 0.6 becomes 0.5, and the color's share 0.3 +
        // 0.225 = 0.525.
        const near = Math.max(0, 1 - Math.hypot((i - 305) / 330, (j - 150) / 190));
        canvas.set(i, j, mix('black', color, 0.3 + 0.45 * (Math.floor(near * 4) / 4)));
      }
    }
  };
  for (let post = 0; post <= 6; post++) put(4 + post * 100, 0, 2, 246, line);
  for (let row = 0; row < 3; row++) {
    for (let x = 4; x < 606; x++) {
      // The way from one post to the next runs from 0 to 0.99. The parabola 4 · way · (1 - way) is
      // 0 at a post and 1 halfway, so a sag of 16 lowers the line by 12 at a quarter of the way.
      const way = ((x - 4) % 100) / 100;
      put(x, Math.round(18 + row * 80 + 4 * sag * way * (1 - way)), 1, 2, line);
    }
    // Lamps hang halfway between posts, where the line is lowest, so y needs no parabola.
    for (let x = 54; x < 604; x += 100) {
      const y = 18 + row * 80 + sag;
      put(x - 1, y, 2, 5, line);
      if (shape === 'lamp') {
        put(x - 3, y + 4, 7, 2, line);
        put(x - 4, y + 6, 9, 6, lamp);
        put(x - 2, y + 7, 4, 5, heart);
        put(x - 3, y + 12, 7, 2, line);
      } else if (shape === 'bell') {
        put(x - 2, y + 4, 5, 3, lamp);
        put(x - 4, y + 7, 9, 6, lamp);
        put(x - 6, y + 13, 13, 2, line);
        put(x - 1, y + 15, 3, 3, heart);
      } else {
        // Half widths of 0, 1, 2, 3, 3, 2, 1, 0 make a diamond 16 pixels high and at most 9 wide.
        for (let k = 0; k < 8; k++) put(x - Math.min(k, 7 - k) - 1, y + 5 + k * 2, Math.min(k, 7 - k) * 2 + 3, 2, lamp);
        put(x - 1, y + 9, 3, 7, heart);
      }
    }
  }
  return still(canvas);
}

/** The bar that attacks cross: the nearer to its middle, the warmer. */
function drawDeadeye(): Drawing {
  const canvas = new Canvas(194, 47);
  const tones: readonly Color[] = ['cherry', 'coral', 'amber', 'honey', 'lime', 'leaf'];
  const frame = (inset: number, color: Color) => canvas.fill(ellipse(97, 23.5, 97 - inset, 23.5 - inset), color);
  frame(0, 'bone');
  frame(2, 'ink');
  for (let x = 4; x < 190; x++) {
    // Measured from the middle of a pixel column, so both sides mirror each other and the value
    // always ends in .5.
    const away = Math.abs(x + 0.5 - 97);
    // Half the height of an ellipse lying 4 pixels inside the outer edge. At x 142, away is 45.5,
    // half about 17 and reach 15, so a long stroke there is 30 high.
    const half = 19.5 * Math.sqrt(Math.max(0, 1 - (away / 93) ** 2));
    // Zone 0 is the outer end and 5 the middle; 45.5 away gives 3.27, so zone 3, honey.
    const zone = Math.min(5, Math.floor((1 - away / 93) * 6.4));
    // Two neighboring columns in fifteen form a thick stroke. This is asked before the short
    // ticks, since 15 and 30 are multiples of three as well.
    const long = Math.round(away) % 15 < 2;
    const reach = Math.max(0, half - 2);
    if (away < 6) continue;
    if (long) canvas.fill(box(x, 23.5 - reach, 1, reach * 2), mix('ink', tones[zone], 0.75));
    else if (Math.round(away) % 3 === 0) {
      canvas.fill([box(x, 23.5 - reach, 1, 5), box(x, 23.5 + reach - 5, 1, 5)], mix('ink', tones[zone], 0.9));
    }
  }
  // These posts stand on either side of the middle columns, which the loop has left dark.
  canvas.fill([box(90, 2, 2, 43), box(102, 2, 2, 43)], 'bone');
  return still(canvas);
}

/** Digits of damage, white for the game to color. */
/** Heavy digits, from 0 to 9, and a point: what a blow has cost is read in passing. */
const digits = [
  '.www. ww.ww ww.ww ww.ww ww.ww ww.ww .www.',
  '..ww. .www. wwww. ..ww. ..ww. ..ww. .wwww',
  'wwww. ...ww ...ww .www. ww... ww... wwwww',
  'wwww. ...ww ...ww .www. ...ww ...ww wwww.',
  'ww.ww ww.ww ww.ww wwwww ...ww ...ww ...ww',
  'wwwww ww... wwww. ...ww ...ww ww.ww .www.',
  '.www. ww... ww... wwww. ww.ww ww.ww .www.',
  'wwwww ...ww ...ww ..ww. ..ww. .ww.. .ww..',
  '.www. ww.ww ww.ww .www. ww.ww ww.ww .www.',
  '.www. ww.ww ww.ww .wwww ...ww ...ww .www.',
  '..... ..... ..... ..... ..... .ww.. .ww..',
];

function drawIndicator(): Drawing {
  // A digit's place in the list is its frame number, and the point is frame 10, so the order must
  // stay. Glyphs of 5 by 7 start at (1, 1) to leave a pixel all round for the outline.
  const frames = digits.map(digit => new Canvas(7, 9).rows(1, 1, digit.split(' ')).outline('ink'));
  return animation(frames, 3);
}

/** The last words of a run, in light that goes out from left to right. */
function drawDefeat(variant: Variant): Drawing {
  const canvas = new Canvas(412, 288);
  // A slash parts the lines. Their lower edges lie at 162 and 228; a third would end at 294, below
  // the canvas.
  const lines = wordIn(pictureWords.ibuDefeat, variant).split('/');
  // Words in signs fit one line, and are too fine for a deep edge.
  const [bottom, depths] = lines.length > 1 ? [162, [8, 4]] : [214, [2]];
  const scale = lines[0].length < 4 ? 6 : 4;
  for (const [row, line] of lines.entries()) {
    const words = lettering(line, 'white', { font: 'fOsbrick', scale, variant });
    const [left, top] = [Math.round((412 - words.width) / 2), bottom + row * 66 - words.height];
    const edge = words.copy().each(() => pixel('wine'));
    // The copy at 4 closes the gap that a copy at 8 alone would leave under a stroke one dot high.
    for (const depth of depths) canvas.put(edge, left, top + depth);
    words.each((value, x, y) => {
      // Light falls off alike on all sides of (206, 70). At (86, 165) it is 1 - 0.71 = 0.29, which
      // gives amber.
      const lit = 1 - Math.hypot((left + x - 206) / 240, (top + y - 70) / 190);
      const tone = lit > 0.55 ? 'cream' : lit > 0.4 ? 'honey' : lit > 0.25 ? 'amber' : lit > 0.1 ? 'copper' : 'rust';
      // A pixel with nothing one dot above it belongs to a top edge and is lightened. The colors
      // go to the canvas and the words get their own value back, so these lookups keep seeing the
      // plain letters.
      const isUpper = !words.get(x, y - scale);
      canvas.set(left + x, top + y, isUpper ? mix(tone, 'white', 0.35) : tone);
      return value;
    });
  }
  // A lamp above them, cracked, with a thread of smoke instead of a flame.
  canvas.fill([box(204, 0, 4, 22), box(194, 22, 24, 8)], 'rust').fill(box(194, 22, 8, 8), 'copper');
  canvas.fill(ellipse(206, 62, 34, 36), 'iron').fill(ellipse(206, 62, 30, 32), 'pitch');
  canvas.fill([ellipse(192, 46, 6, 8), box(186, 58, 4, 10)], 'fog');
  for (const [x, y, width, height] of [
    [214, 34, 4, 12],
    [218, 44, 4, 10],
    [212, 52, 8, 4],
    [208, 56, 4, 14],
    [212, 68, 12, 4],
    [224, 72, 4, 12],
  ] as const)
    canvas.fill(box(x, y, width, height), 'iron');
  canvas.fill([box(204, 78, 4, 10), box(200, 86, 12, 4)], 'bark').fill(box(204, 72, 4, 6), 'coral');
  canvas.fill(box(190, 94, 32, 8), 'rust').fill(box(190, 94, 10, 8), 'copper');
  return still(canvas);
}

export const field: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ibuGrid1: () => drawNet({ line: 'petrol', lamp: 'teal', heart: 'aqua', sag: 16, shape: 'lamp' }),
  ibuGrid2: () => drawNet({ line: 'violet', lamp: 'orchid', heart: 'lilac', sag: 24, shape: 'bell' }),
  ibuGrid3: () => drawNet({ line: 'navy', lamp: 'cobalt', heart: 'ice', sag: 8, shape: 'spark' }),
  ibuDeadeye: drawDeadeye,
  ibuDefeat: drawDefeat,
  ibuIndicator: drawIndicator,
  // Built of boxes, so it needs no font: the first three make the H, the other four the P.
  ibuHP: () =>
    still(
      new Canvas(30, 11).fill(
        [
          box(1, 0, 4, 11),
          box(9, 0, 4, 11),
          box(5, 4, 4, 3),
          box(16, 0, 4, 11),
          box(20, 0, 5, 3),
          box(24, 1, 4, 6),
          box(20, 5, 5, 3),
        ],
        'white',
      ),
    ),
};
