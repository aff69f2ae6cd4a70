/*
 * Paints a snowbound general store and the hare behind its counter. The background is put together
 * from small canvases for window, parcels, jars and basket, each finished with its own contour
 * where it has one, and their order decides what stands in front. The keeper is drawn anew for
 * each entry of the list of faces: the entry gives the mood, the mood picks the ears, and the
 * entry's index decides what the paws do.
 */
import { animation, blob, box, Canvas, type Color, ellipse, lathe, mix, pair, random, rope, still } from '#art/kit';
import { solid } from '../forms';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, type Mood, moodOf } from '../portraits/moods';
import { lantern } from '../props/household';
import { drawDust, drawFarLight, drawIsle, drawStars } from '../sky';
import { hang, type Lamp, wall } from './scene';
import { shelf, ware } from './wares';

// The general store of a town in the snow: everything is warm that can be.

const { amber, blush, cherry, clay, copper, cream, gold, moss, sand, teal } = stuff;

/**
 * Used twice: wall() lights the boards by them, and a lantern hangs at each. The mitten line
 * leaves a gap for the first.
 */
const lamps: readonly Lamp[] = [
  { x: 112, y: 24, reach: 120, strength: 0.95 },
  { x: 226, y: 30, reach: 110, strength: 0.8 },
];

/** A round pane with frost in its corners, and the other rafts behind. */
function pane(c: Canvas, x: number, y: number, r: number): void {
  const view = new Canvas(r * 2, r * 2);
  drawDust(view, { axis: r, spread: 60, seed: 4 });
  drawStars(view, random('frost'), 12);
  drawFarLight(view, 8, 14);
  drawIsle(view, 10, r + 10, ['gable', 'tree'], 0.7);
  // Each disc covers all but the rim of the one before, so they must go from large to small. The
  // last one here is shifted up and left, which leaves a broader dark rim at the lower right.
  c.fill(ellipse(x, y, r + 4), 'ink')
    .fill(ellipse(x, y, r + 3), 'clay')
    .fill(ellipse(x - 0.6, y - 0.6, r + 2), 'sand');
  c.fill(ellipse(x, y, r + 1), 'bark');
  for (let j = 0; j < r * 2; j++)
    for (let i = 0; i < r * 2; i++) {
      // Distance from the middle of the pane to the middle of this pixel, 1 at the rim. What lies
      // beyond is skipped, or the square view would cover the frame.
      const out = Math.hypot(i + 0.5 - r, j + 0.5 - r) / r;
      if (out > 1) continue;
      // A small repeating pattern makes the edge ragged, and the lower half gets more frost. With
      // r = 20, the pixel 35,30 is 0.94 out, has 0 from the pattern and 0.1 for being low: 1.04,
      // so it is ice.
      const frost = out + ((i * 7 + j * 13) % 5) / 30 + (j > r ? 0.1 : 0);
      c.set(x - r + i, y - r + j, frost > 1.06 ? 'white' : frost > 0.98 ? 'ice' : view.get(i, j));
    }
  c.fill([box(x - 0.5, y - r, 1.5, r * 2), box(x - r, y - 0.5, r * 2, 1.5)], 'bark');
}

function background(): Canvas {
  const c = wall({
    ramp: ['pitch', 'bark', mix('bark', 'rust', 0.6), mix('rust', 'clay', 0.5), mix('clay', 'copper', 0.5)],
    lamps,
    piece: [13, 46],
    upright: true,
  });
  pane(c, 40, 34, 20);
  shelf(c, [6, 84], 88, 'jar yarn:red jar:coral tin:teal yarn:blue jar:green');
  shelf(c, [216, 44], 96, 'lamp book:teal book:red book:blue loaf cup:rose tin:red');
  shelf(c, [216, 84], 96, 'bottle:green bottle:teal bottle:red parcel jar:violet yarn:cream');
  // Lost mittens hang on a line until somebody knows them.
  for (let x = 70; x < 214; x++) {
    const way = (x - 70) / 144;
    // The line starts and ends at row 5 and sags to row 13 halfway.
    const y = Math.round(5 + 30 * way * (1 - way));
    c.set(x, y, 'ink');
    // One place in 24 columns, but none within 14 of the first lamp at column 112; move them
    // together. At 147 the index is 6 & 3 = 2, the plain mitten.
    if (x % 24 === 3 && Math.abs(x - 112) > 14)
      c.put(ware(['mitten:red', 'mitten:teal', 'mitten', 'mitten:green'][(x / 24) & 3]), x - 4, y + 1);
  }
  for (const lamp of lamps) hang(c, lantern(), lamp);
  // Parcels and basket overlap each other and the lower shelf, so they come after it, from left to
  // right.
  c.put(parcel(34, 24, 'teal'), 0, 98)
    .put(parcel(44, 34, 'cherry'), 28, 88)
    .put(basket(), 72, 94);
  return c
    .put(sweets('coral'), 222, 92)
    .put(sweets('lime'), 250, 92)
    .put(parcel(42, 28, 'moss'), 280, 94);
}

/**
 * The canvas leaves seven rows above the box for the bow, and one pixel at the other sides for the
 * contour.
 */
function parcel(width: number, height: number, ribbon: Color): Canvas {
  const c = solid(new Canvas(width + 2, height + 8), { x: 1, y: 7, width, height, top: 5 }, sand);
  const x = Math.round(width * 0.4);
  c.fill([box(x, 7, 5, height), box(1, 7 + height * 0.5, width, 4)], ribbon);
  c.part(
    [mix(ribbon, 'ink', 0.4), ribbon, mix(ribbon, 'white', 0.4)],
    [ellipse(x - 2, 5, 4, 3), ellipse(x + 7, 5, 4, 3)],
    { depth: 1 },
  );
  return c.outline('ink');
}

/** Boiled sweets by the scoop. */
function sweets(color: Color): Canvas {
  const c = new Canvas(26, 32).part(['sky', 'ice', 'white'], lathe(13, '8,8 12,11 26,11 31,9'), { depth: 2 });
  c.part(copper, [box(4, 4, 18, 5), ellipse(13, 3, 3)], { depth: 1 });
  // Rows are staggered by 2, half the distance between sweets. Every third one in a row is honey:
  // in row 15 those at 6 and 18.
  for (let y = 15; y < 30; y += 4)
    for (let x = y % 8 === 3 ? 4 : 6; x < 21; x += 4)
      c.fill(ellipse(x + 2, y, 2, 2), (x + y) % 3 ? color : 'honey').set(x + 1, y - 1, 'white');
  return c.outline('ink');
}

/** More wool than anybody will knit. */
function basket(): Canvas {
  const c = new Canvas(44, 30);
  for (const [x, y, ball] of [
    [12, 10, cherry],
    [30, 10, teal],
    [21, 7, gold],
  ] as const) {
    c.part(ball, ellipse(x, y, 8), { depth: 3 });
    c.fill([rope(`${x - 5},${y - 3},.5 ${x + 5},${y + 2},.5`), rope(`${x - 4},${y},.5 ${x + 3},${y + 5},.5`)], ball[0]);
  }
  // Comes after the wool, so the balls sink into the basket.
  c.part(clay, lathe(22, '13,19 18,20 30,15'), { depth: 3 });
  // Every third row is a full line, and the upright strokes between shift by 3 from course to
  // course, like bricks.
  return c.weave('clay', 'bark', (x, y) => (x + (y % 6 < 3 ? 0 : 3)) % 6 === 0 || y % 3 === 0).outline('ink');
}

/** What the ears do says more than the face. */
const ears: Readonly<Record<Mood['air'], string>> = {
  calm: '58,34,6 62,20,6.4 64,6,3.4',
  glad: '59,34,6 66,20,6.4 73,8,3.4',
  low: '60,33,6 74,27,6 82,42,3.6',
  fierce: '60,32,6 74,20,5.6 88,18,2.6',
  startled: '57,34,6 59,18,6 60,4,3.6',
};

/** Greets, smiles, looks down, hints, lets go, is relieved, regrets, laughs, starts, refuses, beams, waves, whispers. */
const faces: readonly Expression[] = [
  ['neutral', { mouth: 'smile' }],
  'smile',
  ['relief', { mouth: 'line' }],
  'sly',
  'blush',
  ['strain', { mouth: 'smile' }],
  'sad',
  'laugh',
  'shock',
  'doubt',
  ['star', { mouth: 'smile' }],
  ['smile', { left: 'smiling', mouth: 'open' }],
  ['think', { mouth: 'o' }],
];
/**
 * Places in the list of faces. Whoever adds or moves a face before them must change these too.
 */
const [waves, whispers] = [11, 12];

function abacus(): Canvas {
  const c = new Canvas(48, 24).part(clay, box(1, 1, 46, 22), { depth: 1 });
  c.fill(box(4, 4, 40, 16), 'ink');
  const beads = ['coral', 'honey', 'aqua'] as const;
  // How many beads stay at the left; the rest move 6 to the right. Of eight beads, 7 moves one, 4
  // moves four, and 9 moves none.
  for (const [row, slid] of [7, 4, 9].entries()) {
    const y = 5 + row * 5;
    c.fill(box(4, y + 1.5, 40, 1), 'fog');
    for (let bead = 0; bead < 8; bead++) {
      const x = 5 + bead * 4 + (bead >= slid ? 6 : 0);
      c.fill(box(x, y, 3, 4), beads[row]).set(x, y, 'white');
    }
  }
  return c.outline('ink');
}

function keeper(frame: number): Canvas {
  const c = new Canvas(100, 110);
  const mood = moodOf(faces[frame]);
  c.part(sand, pair(50, rope(ears[mood.air])), { depth: 3 });
  // The inner ear follows the same path as the outer one: only the last number of each triple, its
  // radius, becomes 2.2, so '58,34,6' turns into '58,34,2.2'.
  c.part(blush, pair(50, rope(ears[mood.air].replace(/,[\d.]+( |$)/g, ',2.2$1'))), { depth: 1, line: false });
  c.part(amber, lathe(50, '66,10 74,25 92,31 110,33'), { depth: 5, drop: 2, rim: 2 });
  // Knits the coat below row 70. The sleeves are painted later and stay plain.
  c.weave('amber', 'copper', (x, y) => y > 70 && (x + (y % 4 < 2 ? 0 : 2)) % 4 === 0);
  c.part(moss, lathe(50, '78,13 84,18 110,21'), { depth: 3 });
  c.part(moss, pair(50, rope('60,80,2 58,70,2')), { depth: 1 });
  c.part(sand, [ellipse(50, 49, 19, 18), ellipse(50, 57, 17, 11)], { depth: 4, drop: 2, rim: 2 });
  c.part(cream, pair(50, ellipse(54.6, 59, 7, 5.6)), { depth: 2, line: false });
  c.rows(47, 53, ['RRRRRR', '.RuRR.', '..RR..']);
  c.part(cream, blob('44,31 48,24 53,27 57,25 56,32 50,35'), { depth: 1, line: 'clay' });
  face(
    c,
    {
      x: 50,
      y: 47,
      gap: 10,
      rx: 4,
      skin: 'sand',
      iris: 'copper',
      brows: { color: 'clay', rise: 0 },
      mouth: { y: 60 },
    },
    mood,
  );
  // A pencil behind the ear, for those who doubt the abacus.
  c.fill(rope('66,36,1.2 74,44,1.2'), 'honey').fill(rope('74,44,.9 76,46,.7'), 'ink');
  const free = frame === waves || frame === whispers;
  // Over the body but under arms and paws, so that the hare seems to hold it.
  c.put(abacus(), 26, 86);
  const left = rope('24,82,7 18,94,6.4 27,101,5.4');
  const right = frame === waves ? rope('76,82,7 88,76,6 90,62,5.4') : rope('76,82,7 82,90,6 64,72,5');
  c.part(amber, free ? [left, right] : [left, rope('76,82,7 82,94,6.4 73,101,5.4')], { depth: 3 });
  c.part(cream, ellipse(28, 99, 5.6), { depth: 2 });
  // Each paw sits at the end of its sleeve, so the two must be changed together: raised at 90,56
  // to wave, near the mouth at 62,68 to whisper, else on the abacus.
  c.part(
    cream,
    frame === waves ? ellipse(90, 56, 6.4, 7) : frame === whispers ? ellipse(62, 68, 5.6) : ellipse(72, 99, 5.6),
    {
      depth: 2,
    },
  );
  return c.outline('ink');
}

export const hare = {
  isHareBackground: () => still(background()),
  isHareKeeper: () =>
    animation(
      faces.map((_, frame) => keeper(frame)),
      4,
    ),
};
