/*
 * Paints furniture, decorations and two shingled roofs as small pixel pictures, and gathers them
 * in one table keyed by picture name. Some painters make their own Canvas and return it through
 * still; the others are given a canvas of a declared size by prop or moving and only draw on it.
 * Both roofs take their pixels from one shingle function, which works from coordinates alone.
 * Paint goes on from back to front, so a later fill covers an earlier one and the order of the
 * calls is part of each picture.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, rope, still } from '#art/kit';
import type { Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, post, prop } from '../forms';
import { stuff } from '../materials';
import { chanceAt, halo } from '../sky';
import { lettering, wordIn } from '../ui/lettering';
import { computer } from './brumewick-rooms';
import { cactus, lantern, plate } from './household';

const { clay, copper } = stuff;

// The new home. Everything in it has been carried here by somebody.

/** Stitched by somebody with large paws. */
const sampler = (variant: Variant) => {
  // No taller than this, or it would hide the souvenirs under it.
  const c = new Canvas(86, 35);
  c.fill(box(1, 1, 84, 33), 'clay')
    .fill(box(1, 1, 84, 1), 'sand')
    .fill(box(3, 3, 80, 29), 'cream');
  // The first lettering narrower than 68 pixels wins, so the second font is used only when the
  // first runs too wide. At least one of them must fit, for any word the catalog gives. A width of
  // 67 starts at 43 - 33 = 10 and ends at 76, clear of the stitches at 5 and 80.
  const text = wordIn(pictureWords.iooFrontierDrusk, variant);
  const letters = [
    lettering(text, 'cherry', { variant }),
    lettering(text, 'cherry', { variant, font: 'fCryptOfTomorrow' }),
  ].find(({ width }) => width < 68)!;
  c.put(letters, 43 - (letters.width >> 1), 5);
  for (let y = 5; y < 30; y += 5) c.fill([box(5, y, 1, 3), box(80, y, 1, 3)], 'leaf');
  // Four chairs in cross stitch.
  for (const [i, color] of (['moss', 'wine', 'salmon', 'aqua'] as const).entries())
    c.fill([box(17 + i * 14, 21, 2, 9), box(19 + i * 14, 25, 7, 2), box(24 + i * 14, 27, 2, 3)], color);
  return still(c.outline('ink'));
};

/** A field of grass that sees the mirror. */
const mirrorBackdrop = () => {
  const c = new Canvas(44, 40);
  for (let y = 0; y < 40; y++)
    for (let x = 0; x < 44; x++)
      c.set(x, y, y > 33 ? mix('cream', 'jade', 0.35) : y > 24 ? mix('jade', 'moss', 0.5) : mix('jade', 'mint', 0.35));
  // These two lines replace the last row of the band above each, so they have to come after the
  // loop.
  c.fill(box(0, 33, 44, 1), 'white').fill(box(0, 24, 44, 1), 'mint');
  for (let k = 0; k < 10; k++) c.set(5 + k, 16 - k, 'ice').set(9 + k, 17 - k, 'ice');
  return still(c);
};

/**
 * Courses are six rows high and begin where y % 6 is 3, with a light edge, and end where it is 2,
 * with a dark one. Odd courses shift by half a shingle: at y = 10 the row is 1, so x = 4 gives
 * along = 8, a joint. Math.abs keeps that shift for row -1, which y below 3 gives. The chance is
 * asked per shingle, not per pixel, so that a shingle has one tone.
 */
const shingleAt = (x: number, y: number): Color => {
  const row = Math.floor((y - 3) / 6);
  const along = x + Math.abs(row % 2) * 4;
  if (y % 6 === 2 || along % 8 === 0) return 'pine';
  return y % 6 === 3 ? 'leaf' : chanceAt(along >> 3, row, 6) < 0.2 ? 'jade' : 'moss';
};

/** A part of the house that nobody has moved into is seen from outside: shingles, within the white tops of its walls. */
const roofed = (c: Canvas, left: number, top: number, width: number, height: number) => {
  // Each box is smaller than the last, which leaves ink at the sides and foot and a sand edge
  // inside it at the right and bottom. The top row has no ink.
  c.fill(box(left, top, width, height), 'ink')
    .fill(box(left + 1, top, width - 2, height - 1), 'sand')
    .fill(box(left + 1, top, width - 3, height - 2), 'cream');
  for (let y = 3; y < height - 4; y++) for (let x = 4; x < width - 4; x++) c.set(left + x, top + y, shingleAt(x, y));
  return c;
};

/** The same for a whole room: its roof, and under the eaves the wall in front, with a door that waits for somebody. */
const annex = () => {
  const [width, top, eave, foot] = [47, 15, 102, 169];
  const c = new Canvas(80, 240).fill(box(0, top, width, foot - top), 'ink');
  for (let y = top; y < eave; y++) for (let x = 2; x < width - 2; x++) c.set(x, y, shingleAt(x, y - top));
  // Its ridge goes on from the wall beside it. Boards close its sides.
  c.fill([box(0, top, width, 5), box(1, top, 2, eave - top), box(width - 3, top, 2, eave - top)], 'cream')
    .fill([box(0, top, width, 1), box(1, top, 1, eave - top)], 'white')
    .fill(box(0, top + 5, width, 1), 'pine')
    .fill(box(0, eave - 3, width, 3), 'cream')
    .fill(box(0, eave - 1, width, 1), 'sand');
  // The tone hangs on the board's number, so five columns share it; the column where x % 5 is 0
  // becomes the dark seam. The pine goes over the boards as shade under the eaves.
  for (let x = 1; x < width - 1; x++) {
    const board = Math.floor(x / 5);
    const tone = mix('jade', 'mint', 0.15 + chanceAt(board, 4, 2) * 0.25);
    c.fill(box(x, eave + 1, 1, 58), x % 5 ? tone : mix('jade', 'moss', 0.6)).fill(box(x, eave, 1, 5), 'pine');
  }
  // Row 162 and row 168 are left unpainted here, so the ink laid down at the start shows through
  // as lines.
  c.fill(box(1, 160, width - 2, 2), 'cream').fill(box(1, 163, width - 2, 5), 'moss');
  for (let x = 17; x < width; x += 18) c.fill(box(x, 163, 1, 5), 'ink');
  // Two boards are nailed across it.
  c.fill(box(11, 116, 26, 44), 'ink')
    .fill(box(12, 117, 24, 43), 'white')
    .fill(box(14, 119, 20, 41), 'ink')
    .fill(box(15, 120, 18, 40), mix('coral', 'cherry', 0.4));
  for (const x of [20, 26]) c.fill(box(x, 120, 1, 40), 'cherry');
  // Each pair is the top edge at the left and at the right. One board falls from 127 to 136 and
  // the other rises from 150 to 141, so they lean towards each other. They reach past the door
  // frame on both sides, and each has a nail near either end.
  for (const [from, to] of [
    [127, 136],
    [150, 141],
  ] as const)
    c.part(clay, polygon(`8,${from} 39,${to} 39,${to + 6} 8,${from + 6}`), { depth: 1, line: 'ink' })
      .set(11, from + 3, 'honey')
      .set(36, to + 2, 'honey');
  return still(c);
};

/** A bed that is wide enough for two, on a rug, with a lamp left on beside it. */
const bed = (c: Canvas) => {
  // Largest ring first, since each smaller one covers the middle of the last: from 64 by 23 down
  // to 48 by 15.
  for (const [ring, color] of (['wine', 'cherry', 'copper', 'wine', 'rust'] as const).entries())
    c.fill(ellipse(66, 44, 64 - ring * 4, 23 - ring * 2), color);
  c.part(clay, [box(39, 9, 54, 50), ellipse(66, 10, 26, 8)], { depth: 2, line: 'ink' });
  c.rows(63, 5, ['yy..yy', 'yyyyyy', '.yyyy.', '..yy..']).fill(box(41, 14, 50, 42), 'bone');
  for (const x of [54, 78]) c.part(stuff.white, ellipse(x, 21, 12, 7), { depth: 1, line: 'mist' });
  for (const x of [37, 91]) c.part(clay, [box(x, 7, 4, 54), ellipse(x + 2, 6, 3)], { depth: 1, line: 'ink' });
  c.part(clay, box(41, 55, 50, 5), { depth: 1, line: 'ink' });
  c.part(clay, [box(99, 24, 18, 4), box(101, 28, 3, 11), box(112, 28, 3, 11)], { depth: 1, line: 'ink' });
  // The glow comes before the lantern, or it would tint the lantern too.
  halo(c, [108, 17], 17, 'honey', { strength: 0.35 });
  c.put(lantern(), 100, 7);
};

/** Patchwork: everybody has given a square. */
const quilt = (c: Canvas) => {
  const patches = ['jade', 'honey', 'teal', 'coral', 'leaf', 'cream', 'sky'] as const;
  for (let row = 0; row < 3; row++)
    for (let column = 0; column < 6; column++) {
      // A step of 3 per row through seven colors keeps equal patches from touching, even at the
      // corners. Row 1 starts at coral and row 2 at sky. Changing the number of colors or the step
      // can break this.
      const color = patches[(column + row * 3) % patches.length];
      const [x, y] = [2 + column * 8, 5 + row * 7];
      // The darker square is one pixel larger to the right and below, and what is left of it makes
      // the seam.
      c.fill(box(x, y, 8, 7), mix(color, 'bark', 0.3)).fill(box(x, y, 7, 6), color);
    }
  c.fill(box(1, 1, 50, 4), 'white').fill(box(1, 4, 50, 1), 'mist');
};

/** As wide as the mattress, and tucked in at its foot. */
const cover = (colors: readonly [Color, Color, Color], height: number) =>
  prop([36, height], c => {
    const [dark, middle, light] = colors;
    c.fill(box(1, 1, 34, height - 2), middle)
      .fill(box(1, 1, 34, 5), light)
      .fill([box(33, 6, 2, height - 7), box(1, height - 3, 34, 2), box(1, 6, 34, 1)], dark);
    // The step of 9 is odd, so y changes between odd and even and the stars stagger: those at y =
    // 13 start at x = 11, those at y = 22 at x = 5. An even step would line them up.
    for (let y = 13; y < height - 4; y += 9)
      for (let x = 5 + (y % 2) * 6; x < 31; x += 12) c.fill([box(x, y, 3, 1), box(x + 1, y - 1, 1, 3)], 'honey');
  });

export const frontier: Pictures = {
  iooBed: prop([132, 70], bed, false),
  iooBedcover: cover(stuff.cobalt, 70),
  iooBedcoverFinal: prop([52, 30], quilt),
  iooFrontierCactus: prop([21, 32], c => cactus(c, 10, 31, 26)),
  iooFrontierComputer: moving([50, 42], 2, 10, (c, frame) => {
    computer(c, frame === 1, stuff.mint);
    c.fill(box(31, 25, 6, 2), frame ? 'honey' : 'ink');
  }),
  iooFrontierDrusk: sampler,
  iooFrontierMirrorBackdrop: mirrorBackdrop,
  iooFrontierOver: annex,
  iooFrontierUnder: () => still(roofed(new Canvas(320, 50), 17, 0, 46, 26)),
  iooFrontierPlant: prop([30, 50], c => {
    // Each entry is a leaf's tip and thickness. All leaves grow from (15, 36) and are thickest at
    // a middle point lifted by 4, which makes them arch. The tip (4, 12) has its middle at (10.5,
    // 20), 2.8 thick.
    for (const [x, y, size] of [
      [4, 12, 1.8],
      [12, 3, 2],
      [20, 5, 2],
      [27, 14, 1.8],
      [8, 24, 1.6],
      [24, 25, 1.6],
    ] as const)
      c.part(
        stuff.leaf,
        rope([
          [15, 36, 1.4],
          [(15 + x) / 2 + 1, (36 + y) / 2 - 4, size + 1],
          [x, y, 0.8],
        ]),
        { depth: 1 },
      );
    // The pot is painted last, so its rim hides the place where the leaves meet.
    c.part(copper, polygon('5,35 25,35 22,49 8,49'), { depth: 2 }).fill(box(4, 34, 22, 3), 'amber');
  }),
  iooFrontierTable: prop([112, 54], c => {
    const chairs: readonly (readonly [number, Color])[] = [
      [16, 'moss'],
      [45, 'wine'],
      [74, 'honey'],
    ];
    for (const [x, seat] of chairs)
      c.fill(box(x, 1, 22, 26), 'clay')
        .fill(box(x, 1, 22, 1), 'sand')
        .fill(box(x + 3, 5, 16, 14), seat);
    for (const [x, seat] of [
      [1, 'salmon'],
      [99, 'aqua'],
    ] as const) {
      c.fill(box(x, 18, 12, 18), 'clay')
        .fill(box(x, 18, 12, 1), 'sand')
        .fill(box(x + 2, 21, 8, 7), seat);
      for (const leg of [x, x + 9]) post(c, leg, 36, 3, 12, clay);
    }
    // The table is put together on a canvas of its own and laid over the chairs as one piece. It
    // hides the back chairs from row 21 down, while the end chairs stand two pixels clear of it.
    const table = c.blank();
    // The legs start at 42, behind the edge of the table that is painted next, so no gap shows
    // between them.
    for (const x of [20, 88]) post(table, x, 42, 5, 11, stuff.bark);
    table
      .fill(box(15, 21, 82, 22), mix('sand', 'cream', 0.4))
      .fill(box(15, 21, 82, 1), 'white')
      .fill(box(15, 43, 82, 4), 'clay');
    // Five plates, as many as there are chairs in the two lists above.
    for (const x of [26, 42, 56, 70, 86]) plate(table, x, 32, 5, 3);
    c.put(table, 0, 0, 'ink');
  }),
};
