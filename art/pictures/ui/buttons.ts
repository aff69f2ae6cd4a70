/*
 * Paints the command buttons of a fight, each from a small sign and a word. The exported table
 * picks the button and its colors, pair has it painted at rest and chosen, and drawButton lays
 * rings, sign and word on a fresh canvas. Later fills cover earlier ones, so the order of drawing
 * is the order of depth. One entry is a single still picture instead of a pair.
 */
import { animation, box, Canvas, type Color, ellipse, mix, polygon, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords, type Words } from '#assets/catalog';
import { lettering, wordIn } from './lettering';

const [width, height, corner] = [110, 42, 12];
/** Between the sign and the cut corner. */
const [from, to] = [28, 100];

interface Button {
  /**
   * Each '#' becomes a dot of 2 by 2 pixels. Nine columns reach from 7 to 25, just short of the
   * words at 28.
   */
  sign: readonly string[];
  words: Words;
}

const buttons = {
  ibuFight: {
    words: pictureWords.ibuFight,
    sign: [
      '......##.',
      '.....##..',
      '.....##.#',
      '.....####',
      '....####.',
      '...###...',
      '####.....',
      '#.##.....',
      '..##.....',
    ],
  },
  ibuAct: {
    words: pictureWords.ibuAct,
    sign: [
      '.#####...',
      '#.....#..',
      '#.#.#.###',
      '#.....#.#',
      '.#####..#',
      '..#.#...#',
      '....#####',
      '......##.',
      '.......#.',
    ],
  },
  ibuItem: {
    words: pictureWords.ibuItem,
    sign: [
      '...###...',
      '..#...#..',
      '#########',
      '#########',
      '#.#####.#',
      '#..#.#..#',
      '#..###..#',
      '#.......#',
      '#########',
    ],
  },
  ibuMercy: {
    words: pictureWords.ibuMercy,
    sign: [
      '..#.#....',
      '#.#.#.#..',
      '#.#.#.#..',
      '#.#.#.#..',
      '#.#.#.#..',
      '#######.#',
      '#########',
      '########.',
      '#######..',
      '.#####...',
    ],
  },
  ibuSave: {
    words: pictureWords.ibuSave,
    sign: ['.##...##.', '####.####', '#########', '#########', '.#######.', '..#####..', '...###...', '....#....'],
  },
} satisfies Record<string, Button>;

/**
 * The lower color also rims the heart's socket, and the letters' color also paints the sign while
 * the button is at rest.
 */
interface Plate {
  edge: Color;
  ground: Color;
  upper: Color;
  lower: Color;
  letters: Color;
}

const calm: Plate = { edge: 'aqua', ground: 'petrol', upper: 'teal', lower: 'abyss', letters: 'bone' };
const lit: Plate = { edge: 'cream', ground: 'honey', upper: 'cream', lower: 'amber', letters: 'ink' };
const dead: Plate = { edge: 'iron', ground: 'pitch', upper: 'slate', lower: 'ink', letters: 'iron' };
/** The rescuing button changes its hue, so it has none of its own. */
const pale: Plate = { edge: 'mist', ground: 'iron', upper: 'fog', lower: 'slate', letters: 'white' };

/** Where the heart is on a lit plate. */
const heart = { x: 16, y: 22 };

/** A plate with a cut corner; the sign makes room for the heart, whose colors all show in a dark socket. */
function drawButton({ sign, words }: Button, variant: Variant, plate: Plate, chosen = false): Canvas {
  const canvas = new Canvas(width, height);
  // Growing the cut by 0.4 of the inset keeps the slanted border as thick as the straight ones: at
  // inset 4 the slant has moved inwards by 5.6 / √2, about 4 pixels.
  const ring = (inset: number, color: Color) => {
    const [cut, right, bottom] = [corner + inset * 0.4, width - inset, height - inset];
    const corners = [
      [inset, inset],
      [width - cut, inset],
      [right, cut],
      [right, bottom],
      [inset, bottom],
    ];
    canvas.fill(polygon(corners), color);
  };
  ring(0, plate.edge);
  ring(2, 'ink');
  ring(4, plate.ground);
  canvas.fill(box(4, 4, width - corner - 6, 2), plate.upper).fill(box(4, height - 6, width - 8, 2), plate.lower);
  if (chosen) canvas.fill(ellipse(heart.x, heart.y, 11.5), plate.lower).fill(ellipse(heart.x, heart.y, 10.5), 'ink');
  // Its sign glows faintly in the socket while the heart is elsewhere.
  const color = chosen ? mix('ink', plate.ground, 0.28) : plate.letters;
  // Doubled rows let the circle below clip a dot at half its height. Nine rows become 18 and start
  // at y 12.
  const rows = sign.flatMap(row => [row, row]);
  for (const [y, row] of rows.entries())
    for (const [x, dot] of [...row].entries()) {
      const [left, top] = [7 + x * 2, Math.round((height - rows.length) / 2) + y];
      // A chosen sign shows only inside the socket: 9.5 stays within the dark disc of 10.5, so no
      // dot touches the rim.
      const isSeen = !chosen || Math.hypot(left + 1 - heart.x, top - heart.y) < 9.5;
      if (dot === '#' && isSeen) canvas.fill(box(left, top, 2, 1), color);
    }
  const letters = label(wordIn(words, variant), variant, plate.letters);
  // A word 60 pixels wide starts at 28 + 6 = 34.
  const middle = from + Math.round((to - from - letters.width) / 2);
  return canvas.put(letters, middle, Math.round((height - letters.height) / 2));
}

/** As large as the plate allows: long words in the narrower font, thin Asian strokes in the heavier one. */
function label(text: string, variant: Variant, color: Color): Canvas {
  // One character beyond U+024F is enough, so Greek, Cyrillic and curly quotes count as heavy too.
  const heavy = [...text].some(sign => sign > 'ɏ');
  const options = { scale: 2, spacing: -1, variant, font: heavy ? 'fOsbrick' : 'fKorrimono' } as const;
  const wide = lettering(text, color, options);
  // The second try is not measured again, so new words must fit 72 pixels in the narrower font.
  return wide.width <= to - from ? wide : lettering(text, color, { ...options, font: 'fDotumChe', spacing: -2 });
}

/**
 * The resting picture comes first and the chosen one second; a given plate changes only the first,
 * as the second is lit in each pair.
 */
const pair = (button: Button, variant: Variant, plate = calm): Drawing =>
  animation([drawButton(button, variant, plate), drawButton(button, variant, lit, true)], 3);

export const battleButtons: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ibuFight: variant => pair(buttons.ibuFight, variant),
  ibuAct: variant => pair(buttons.ibuAct, variant),
  ibuItem: variant => pair(buttons.ibuItem, variant),
  ibuMercy: variant => pair(buttons.ibuMercy, variant),
  ibuMercydud: variant => still(drawButton(buttons.ibuMercy, variant, dead)),
  ibuSave: variant => pair(buttons.ibuSave, variant, pale),
};
