/*
 * Draws a burger counter, its clerk in seven moods, and two extras: a pair of arms with a stack of
 * boxes, and a drifting cloud. burger() is the shared part: the menu board shows it with one, two
 * and three layers, the warmers with one and two. The clerk's frames follow `faces`, and two of
 * them differ in pose: `pleads` leaves out the arms, which arms() draws as a picture of its own,
 * and `sighs` leans the head to the left.
 */
import { animation, box, Canvas, ellipse, lathe, mix, pair, polygon, rope, still } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { halo } from '../sky';
import { type Lamp, wall } from './scene';

// Burgers under hot lamps, and a clerk who must smile at them.

const { bark, cherry, copper, cream, gold, iron, leaf, sand, steel, white } = stuff;

/**
 * These only light the wall; the lamps one sees are drawn by warmer().
 */
const lamps: readonly Lamp[] = [
  { x: 60, y: 74, reach: 90, strength: 0.7 },
  { x: 262, y: 74, reach: 90, strength: 0.7 },
  { x: 160, y: 30, reach: 120, strength: 0.5 },
];

/** So many layers, so much money. */
function burger(layers = 1): Canvas {
  // Each layer adds 6 rows: one layer makes a canvas 19 high, three make one of 31.
  const high = 11 + layers * 6;
  const c = new Canvas(26, high + 2);
  c.part(copper, box(3, high - 4, 20, 5), { depth: 1 });
  // From the lowest layer up, so that each may cover the top of the one beneath it. With two
  // layers y is 14, then 8.
  for (let layer = 0; layer < layers; layer++) {
    const y = high - 9 - layer * 6;
    c.part(bark, box(2, y + 2, 22, 4), { depth: 1 });
    c.fill(polygon(`3,${y + 1} 23,${y + 1} 17,${y + 5} 13,${y + 1}`), 'honey');
    c.part(leaf, rope(`2,${y + 1},1 8,${y},1.3 14,${y + 1},1 19,${y},1.3 24,${y + 1},1`), { depth: 0 });
  }
  // The terms in `layers` cancel out, so this is 2 however many there are.
  const top = high - 6 * layers - 9;
  c.part(['rust', 'copper', 'amber'], lathe(13, `${top},4 ${top + 3},9 ${top + 6},10.6`), { depth: 2 });
  return c.rows(9, top + 1, ['k..k..k', '..k..k.']).outline('ink');
}

/** Pictures of what one gets, larger than what one gets. */
function board(c: Canvas): void {
  const menu = new Canvas(150, 40).part(iron, box(1, 1, 148, 38), { depth: 1 }).fill(box(4, 4, 142, 32), 'ink');
  // Burgers are set by their lower edge: heights of 19, 25 and 31 start at rows 14, 8 and 2, and
  // all end at row 32. The cast below only contents the type checker; the color may as well be
  // amber or teal.
  for (const [index, layers] of [1, 2, 3].entries()) {
    const picture = burger(layers);
    const x = 10 + index * 47;
    menu.fill(box(x - 3, 6, 42, 28), ['cherry', 'amber', 'teal'][index] as 'cherry');
    menu.put(picture, x, 33 - picture.height);
    for (let line = 0; line < 3; line++) menu.fill(box(x + 28, 12 + line * 6, line === 2 ? 6 : 9, 2), 'cream');
  }
  c.put(menu.outline('ink'), 85, 2);
}

/** Two red lamps over a row of paper boxes. */
function warmer(c: Canvas, left: number): void {
  const bar = new Canvas(84, 46).part(steel, box(1, 1, 82, 6), { depth: 1 });
  for (const x of [22, 62])
    bar.part(cherry, lathe(x, '6,3 10,5 17,10'), { depth: 2 }).fill(box(x - 8, 17, 16, 2), 'honey');
  c.put(bar.outline('ink'), left, 40);
  // The halos repeat the 22 and 62 of the lamps and must move with them. They go on `c`, not on
  // the bar, so that the light can spread past it, and come before the food, which then stands in
  // front.
  for (const x of [22, 62]) halo(c, [left + x, 64], 26, 'amber', { strength: 0.3, flat: 0.8 });
  const tray = new Canvas(88, 8).part(steel, box(1, 1, 86, 6), { depth: 1 });
  c.put(tray.outline('ink'), left - 2, 98);
  // The food ends at row 99 whatever its height, two rows into the tray that begins at 98.
  for (let index = 0; index < 3; index++) {
    const food = burger(index === 1 ? 2 : 1);
    c.put(food, left + 2 + index * 28, 100 - food.height);
  }
}

function background(): Canvas {
  // The 16 and the half shift of 8 in the loop below must match `piece`, or the tint would cut
  // across the tiles. The remainder by 3 picks one tile in three: in the first row those that
  // start at x 0, 48, 96 and so on.
  const c = wall({
    ramp: ['ink', 'plum', 'wine', mix('wine', 'cherry', 0.6), 'cherry'],
    lamps,
    piece: [16, 16],
    least: 0.6,
  });
  // Tiles, red and white by turns.
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 320; x++)
      if ((Math.floor((x + (Math.floor(y / 16) % 2) * 8) / 16) + Math.floor(y / 16)) % 3 === 0)
        c.blend(x, y, 'salmon', 0.22);
  // Comes after the tint, which would otherwise color the board and the warmers too.
  board(c);
  warmer(c, 8);
  warmer(c, 230);
  return c;
}

// ---- Snelliwick

/** Smiles, smiles wider, looks round for the manager, begs for mercy, has a long day, cries inside, sighs. */
const faces: readonly Expression[] = [
  'smile',
  'laugh',
  'side',
  ['fear', { mouth: 'open' }],
  ['tired', { lids: [0.4, 0.6], brows: [-3, -1, 2] }],
  ['cry', { mouth: 'smile' }],
  ['shut', { mouth: 'o', look: -2 }],
];
/**
 * Indexes into `faces`; when that list is reordered, these must follow.
 */
const [pleads, sighs] = [3, 6];

function keeper(frame: number): Canvas {
  const c = new Canvas(104, 110);
  const lean = frame === sighs ? -4 : frame === pleads ? 4 : 0;
  const x = 52;
  // The body stays at `x` while the head moves with `at`, 48 for the sigh and 56 for the plea. The
  // neck runs from one to the other and keeps them joined.
  const at = x + lean;
  c.part(sand, rope('78,108,6 94,100,6 97,80,4.6'), { depth: 3 });
  c.part(cherry, lathe(x, '66,13 76,23 94,25 110,25'), { depth: 5, drop: 2, rim: 2 });
  c.part(white, lathe(x, '78,12 90,15 110,17'), { depth: 3, line: 'wine' });
  c.part(gold, box(58, 84, 10, 6), { depth: 1 }).fill(box(60, 86, 6, 1), 'rust');
  if (frame !== pleads)
    c.part(sand, [rope('30,80,6.4 20,94,6 34,104,5.6'), rope('74,80,6.4 84,94,6 70,104,5.6')], { depth: 3 });
  c.part(sand, rope(`${x},74,10 ${at},60,10`), { depth: 3 });
  // Ears first, so that the head covers their inner halves.
  c.part(bark, pair(at, ellipse(at + 19, 30, 6, 6.4)), { depth: 2 });
  c.part(sand, [ellipse(at, 44, 21, 18), ellipse(at, 55, 15, 11)], { depth: 5, drop: 2, rim: 2 });
  c.part(bark, [ellipse(at - 9, 42, 9.4, 7.4), ellipse(at + 9, 42, 9.4, 7.4)], { depth: 0, line: false });
  c.part(cream, ellipse(at, 56, 9, 6.4), { depth: 2, line: false });
  c.rows(at - 4, 49, ['mmmmmmmm', '.mmmmmm.', '...mm...']);
  const mood = moodOf(faces[frame]);
  // Shut eyes are dark lines, and would be lost in his mask.
  if (mood.eyes && mood.eyes !== 'wide') c.fill(pair(at, ellipse(at + 9, 42, 5.6, 4.6)), 'clay');
  face(
    c,
    {
      x: at,
      y: 42,
      gap: 8,
      rx: 5,
      ry: 5,
      skin: 'bark',
      ball: 'white',
      iris: 'ice',
      brows: { color: 'bark', thick: 1.1, rise: -1 },
      mouth: { y: 57 },
    },
    mood,
  );
  // The cap goes on after the face and hides the crown of the head, which reaches up to row 26.
  c.part(white, polygon(`${at - 22},27 ${at - 17},9 ${at + 17},9 ${at + 22},27`), { depth: 3, rim: 2 });
  c.fill(box(at - 21, 24, 42, 2), 'cherry');
  c.rows(at - 6, 13, ['..aaaaaaaa..', '.aayaaayaaa.', 'lLlLlLlLlLlL', 'rrrrrrrrrrrr', '.aaaaaaaaaa.']);
  return c.outline('ink');
}

/** All the boxes of the evening, held away from him; they shake. */
function arms(): Canvas {
  const c = new Canvas(74, 96);
  // Both arms come in from the right edge of the canvas. The hands are drawn after the boxes, to
  // lie over the lowest one.
  c.part(sand, [rope('73,62,6 52,76,6 36,60,5.4'), rope('73,74,6 42,90,6 20,62,5.4')], { depth: 3 });
  for (let box_ = 0; box_ < 5; box_++) {
    // Boxes 10 high in steps of 11, each pushed a little sideways: the fourth stands at x 16, y
    // 13.
    const [left, y] = [12 + [0, 3, -2, 4, -3][box_], 46 - box_ * 11];
    c.part(box_ % 2 ? cherry : gold, box(left, y, 32, 10), { depth: 2 }).fill(box(left + 1, y + 4, 30, 1), 'ink');
    c.fill(box(left + 13, y + 3, 6, 3), 'cream');
  }
  c.part(sand, [ellipse(16, 58, 5), ellipse(40, 58, 5)], { depth: 2 });
  return c.outline('ink');
}

/** What he says to himself has no words. */
function sigh(frame: number): Canvas {
  const c = new Canvas(36, 26);
  // One size for each of the six frames. The cloud swells and shrinks while it drifts up and to
  // the left, from 29, 17 to 12, 8, and is steel instead of white in the last two.
  const grown = [0.5, 0.8, 1, 1, 0.9, 0.6][frame];
  const [x, y] = [29 - frame * 3.4, 17 - frame * 1.8];
  const puffs = [
    ellipse(x, y, 6 * grown, 5 * grown),
    ellipse(x - 6 * grown, y + 1, 4.4 * grown, 3.6 * grown),
    ellipse(x + 5 * grown, y + 1.6, 3.8 * grown, 3 * grown),
  ];
  return c.part(frame < 4 ? white : steel, puffs, { depth: 2 }).outline('ink');
}

export const swick = {
  isSwickBackground: () => still(background()),
  isSwickKeeper: () =>
    animation(
      faces.map((_, frame) => keeper(frame)),
      4,
    ),
  isSwickArms: () => still(arms()),
  isSwickCloud: () => animation([0, 1, 2, 3, 4, 5].map(sigh), 5),
};
