/*
 * Paints the small signs around a fight, such as marks on opponents, keys to press, a reticle and
 * a notebook. Tiny ones are grids of letters that stamp colors through a table; larger ones are
 * built from boxes and ellipses, where each fill covers the one before. The exported table calls a
 * painter per key, and only the prompt with a word in it depends on the variant.
 */
import { animation, box, Canvas, type Color, ellipse, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { lettering, wordIn } from './lettering';
import { stamp } from './stamp';

/**
 * A letter has meaning only together with its table: the plaster below is stamped with b as sand
 * and m as clay.
 */
const ink: Record<string, Color> = { k: 'ink', w: 'white', b: 'bone', m: 'mist', f: 'fog' };

/** A rose behind the name: this opponent has been paid a compliment. */
const charm = [
  '...kkkk...',
  '..krrppk..',
  '.krpprrpk.',
  '.krrpprrk.',
  '.kprrrppk.',
  '..kppppk..',
  '...kkgk...',
  '.kkggkgkk.',
  '.kgggkggk.',
  '..kkkgkk..',
];

/** A plaster: this one was sent away. */
const harm = [
  '..kkk.....',
  '.kbbbk....',
  'kbbbbbk...',
  'kbbbmbmk..',
  'kbbmbmbbk.',
  '.kbbmbmbbk',
  '..kmbmbbbk',
  '...kbbbbbk',
  '....kbbbk.',
  '.....kkk..',
];

const exclamation = [
  '.kkkk.',
  'kyyyyk',
  'kyyyyk',
  'kyyyyk',
  'kyyyyk',
  'kyyyyk',
  '.kyyk.',
  '.kyyk.',
  '..kk..',
  '.kyyk.',
  '.kyyk.',
  '..kk..',
];

/** It jumps up, stretches, and stands. */
function drawNotify(): Drawing {
  const sign = stamp(exclamation, { ...ink, y: 'honey' });
  // Counted from the lower edge: without lift the sign stands on it. Height and lift together must
  // not exceed 20; the stretched pose uses 16 + 2 and starts at y 2.
  const pose = (width: number, height: number, lift: number) => {
    const canvas = new Canvas(16, 20);
    return canvas.put(sign.scaled(width, height), Math.floor((16 - width) / 2), 20 - height - lift);
  };
  return animation(
    [
      pose(8, 6, 0),
      pose(5, 16, 2),
      pose(6, 13, 5),
      pose(6, 12, 2),
      pose(7, 11, 0),
      pose(6, 12, 0),
      pose(6, 12, 0),
      pose(6, 12, 0),
    ],
    2,
  );
}

/**
 * Two crossed boxes leave the four corner pixels empty, which rounds the key. The face ends at y
 * 18, and the iron below it is the key's front.
 */
const key = (arrow: readonly string[]): Canvas =>
  new Canvas(22, 22)
    .fill(box(1, 0, 20, 22), 'iron')
    .fill(box(0, 1, 22, 20), 'iron')
    .fill(box(2, 1, 18, 17), 'mist')
    .fill(box(2, 2, 18, 16), 'bone')
    .put(stamp(arrow, { '#': 'ink' }, 2), 4, 3);

const up = ['...#...', '..###..', '.#####.', '#######', '..###..', '..###..'];

/** The four arrow keys as they lie on a keyboard. */
function drawArrows(): Drawing {
  const canvas = new Canvas(70, 46);
  // The arrow has only six rows but sits in a square of 7, so that turning it does not change its
  // size.
  const arrow = new Canvas(7, 7).put(stamp(up, { '#': 'ink' }));
  const place = (turns: number, x: number, y: number) => {
    let turned = arrow;
    for (let turn = 0; turn < turns; turn++) turned = turned.turned();
    canvas.put(key([]), x, y).put(turned.scaled(14, 14), x + 4, y + 3);
  };
  // Each turn is a quarter clockwise, so the right arrow needs one and the left one three. Keys of
  // 22 pixels at steps of 24 leave gaps of 2.
  place(0, 24, 0);
  place(3, 0, 24);
  place(2, 24, 24);
  place(1, 48, 24);
  return still(canvas);
}

/** A word and a key, four times as large as they are shown. */
function drawPress(variant: Variant): Drawing {
  const word = lettering(wordIn(pictureWords.ibuPressz, variant), 'white', { scale: 4, variant });
  const letter = lettering('Z', 'ink', { scale: 4 });
  const [wide, high] = [56, 64];
  // The width adds up from 4 before the word, 16 between it and the key, the key's 56 and 4 after
  // it.
  const canvas = new Canvas(word.width + 16 + wide + 8, Math.max(high + 8, word.height + 8));
  const top = Math.floor((canvas.height - high) / 2);
  const left = word.width + 20;
  // The outline has to come before the key is painted, or it would run around the key as well.
  canvas.put(word, 4, Math.floor((canvas.height - word.height) / 2)).outline('ink');
  canvas.fill(box(left, top, wide, high), 'iron').fill(box(left + 4, top, wide - 8, high - 10), 'honey');
  return still(canvas.put(letter, left + Math.floor((wide - letter.width) / 2), top + 7));
}

/** A ring whose four claws point inwards. */
function drawReticle(): Drawing {
  const canvas = new Canvas(32, 32).fill(ellipse(16, 16, 15, 15), 'signalCyan');
  const hole = new Canvas(32, 32).fill(ellipse(16, 16, 12, 12), 'white');
  // Returning 0 erases a pixel. This empties the inside and cuts slanted nicks one pixel wide into
  // the ring, for example at (6, 6), where x - y is 0. The claws follow later and stay uncut.
  canvas.each((value, x, y) => (hole.get(x, y) || (x + y) % 16 === 15 || (x - y + 32) % 16 === 0 ? 0 : value));
  return still(canvas.fill([box(15, 0, 2, 8), box(15, 24, 2, 8), box(0, 15, 8, 2), box(24, 15, 8, 2)], 'white'));
}

/** Two pages and a pencil: it turns over its middle. */
function drawNotebook(): Drawing {
  const canvas = new Canvas(64, 48)
    .fill(box(0, 4, 64, 42), 'ink')
    .fill([box(2, 6, 29, 38), box(33, 6, 29, 38)], 'mist');
  // The white pages lie 2 pixels above the gray ones, whose lower edge stays visible as thickness.
  // Both pages mirror each other about x 32.
  canvas.fill([box(2, 4, 29, 38), box(33, 4, 29, 38)], 'white').fill(box(30, 2, 4, 44), 'fog');
  for (let line = 0; line < 6; line++)
    canvas.fill(
      [box(6, 10 + line * 5, 20 - (line % 3) * 4, 2), box(37, 10 + line * 5, 18 - ((line + 1) % 3) * 5, 2)],
      'fog',
    );
  for (let ring = 0; ring < 6; ring++) canvas.fill(box(27, 7 + ring * 6, 10, 2), 'iron');
  return still(canvas);
}

export const marks: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ibuArrows: drawArrows,
  ibuCharm: () => still(stamp(charm, { k: 'ink', r: 'rose', p: 'blush', g: 'leaf' }, 2)),
  ibuHarm: () => still(stamp(harm, { k: 'ink', b: 'sand', m: 'clay' }, 2)),
  ibuCyanReticle: drawReticle,
  ibuNotebook: drawNotebook,
  ibuNotify: drawNotify,
  ibuPressz: drawPress,
};
