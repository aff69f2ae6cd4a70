/*
 * Paints the title picture on one canvas of 320 by 240, from the back forward: veil, stars, rafts,
 * ledge, letters, and at last the two lights. The positions of those lights are worked out once
 * from the letter grid and shared: the letters take their tones from them, the glow is centered on
 * them, and the lamp is drawn there. The word is first gathered as a mask, from which its
 * thickness, face and outline are then derived.
 */
import { box, Canvas, type Color, ellipse, mix, pixel, polygon, random, still, toneOf, without } from '#art/kit';
import type { Drawing } from '#art/types';
import { posed } from '../people/pose';
import { tamsel } from '../people/tamsel';
import { lantern } from '../props/household';
import { drawFarLight, drawIsle, drawLampLine, drawStars, dustAt, halo } from '../sky';

// The name of the game hangs in the dark like a sign, and its O is the lamp that lights it. Below, somebody sits on a
// ledge and looks at the other rafts. The middle of the lower half stays free for the lines that screens write there.

const [left, top, width, height, gap] = [21, 34, 34, 54, 6.6];

/** Outlines of the letters, and the holes in them. */
const letters: Readonly<Record<string, readonly [mass: string, hole?: string]>> = {
  Z: ['0,0 29,0 34,5 34,13 13,43 34,43 34,54 0,54 0,42 21,11 0,11'],
  R: ['0,0 28,0 34,6 34,24 27,32 34,54 23,54 17,33 10,33 10,54 0,54', '10,10 23,10 24,11 24,21 22,23 10,23'],
  V: ['0,0 11,0 17,35 23,0 34,0 22,54 12,54'],
  A: ['11,0 18,0 23,5 34,54 23,54 21.4,47 12.6,47 11,54 0,54', '17,11 22,37 12,37'],
  N: ['0,0 10,0 24,32 24,0 34,0 34,54 24,54 10,22 10,54 0,54'],
  E: ['0,0 29,0 34,5 34,10 10,10 10,21 27,21 27,31 10,31 10,43 34,43 34,54 0,54'],
};
/**
 * Letters are 40.6 apart. Rounding each position on its own keeps the error from adding up: 21,
 * 62, 102 and so on to 265, where the last letter ends at 299 and leaves the same margin of 21 as
 * on the left.
 */
const place = (index: number) => Math.round(left + index * (width + gap));

/** What shines on the letters: the lamp in place of the O, and a small one that hangs in the A. */
const lamps = [
  { x: place(1) + 17, y: top + 31, reach: 135, strength: 1.05 },
  { x: place(4) + 17, y: top + 31, reach: 74, strength: 0.86 },
];
/**
 * The stronger lamp counts, not the sum, and beyond their reach the result is 0. Height weighs 1.2
 * times as much as width. A point 54 to the right of the large lamp gets 1.05 * (1 - 54 / 135) =
 * 0.63.
 */
const light = (x: number, y: number) =>
  Math.max(0, ...lamps.map(lamp => lamp.strength * (1 - Math.hypot(x - lamp.x, (y - lamp.y) * 1.2) / lamp.reach)));
const metal: readonly Color[] = ['plum', mix('plum', 'rust', 0.55), 'rust', 'copper', 'amber', 'honey', 'cream'];

export function drawTitle(): Drawing {
  const canvas = new Canvas(320, 240);
  drawVeil(canvas);
  drawStars(canvas, random('title'), 130, 200);
  drawRafts(canvas);
  drawLedge(canvas);
  drawName(canvas);
  drawLamp(canvas, lamps[0].x, lamps[0].y);
  drawBulb(canvas, lamps[1].x, top);
  return still(canvas);
}

/** The sky is see-through, but dims whatever texture lies behind it, less and less towards the upper and lower edge. */
function drawVeil(canvas: Canvas): void {
  for (let y = 0; y < canvas.height; y++) {
    // Grows in steps of six rows from either edge: 0 in the outermost rows, 5 / 8 at 30 rows, and
    // the limit of 0.9 from 48 rows inwards. The dust is multiplied by it too, so that it fades
    // out along with the dark.
    const veil = Math.min(0.9, Math.floor(Math.min(y, canvas.height - y) / 6) / 8);
    for (let x = 0; x < canvas.width; x++) {
      canvas.blend(x, y, 'ink', veil);
      canvas.blend(x, y, mix('pitch', 'navy', 0.06), veil * dustAt(x, y) * 0.3);
    }
  }
}

function drawRafts(canvas: Canvas): void {
  const far = '26,113 49,108 78,116 101,106 121,110 150,115 171,108 205,112 226,117 262,109 289,114 308,108';
  for (const spot of far.split(' ')) {
    const [x, y] = spot.split(',').map(Number);
    drawFarLight(canvas, x, y);
  }
  drawIsle(canvas, 8, 141, ['gable'], 0.45);
  drawIsle(canvas, 52, 135, ['dome', 'tree'], 0.4);
  drawIsle(canvas, 108, 140, ['tower', 'dome'], 0.45);
  drawIsle(canvas, 176, 136, ['tree', 'gable'], 0.42);
  drawIsle(canvas, 228, 141, ['kettle'], 0.45);
  drawIsle(canvas, 276, 136, ['dome', 'tower'], 0.42);
  drawLampLine(canvas, [79, 136], [109, 141]);
  drawLampLine(canvas, [204, 137], [229, 142]);
  drawIsle(canvas, 240, 214, ['tree', 'kettle', 'tower', 'gable'], 0.95);
  drawLampLine(canvas, [298, 214], [320, 200], { sag: 5, color: 'iron', every: 9 });
}

/** Boards on top, blocks below: everything takes its tone from the lantern that stands there. */
function drawLedge(canvas: Canvas): void {
  const boards: readonly Color[] = ['pitch', 'plum', 'bark', 'clay', 'sand', 'honey'];
  for (let x = 0; x < 92; x++) {
    // The last columns of the ledge sink, down to 6 rows at x = 91, as a broken edge.
    const worn = x > 84 ? Math.round((x - 84) * 0.8) : 0;
    const near = Math.max(0, 1 - Math.abs(x - 66) / 46);
    for (let k = 0; k < 32; k++) {
      // Joints come every 15 columns and are offset by 7 from the fourth row below the top edge
      // on, so two layers of boards overlap. Rows 7, 16 and 25 and every 13th column are the ink
      // seams between the blocks.
      const joint = x % 15 === (k > 3 ? 7 : 0);
      const color =
        k === 0
          ? toneOf(['iron', 'clay', 'amber', 'cream'], near * 2.6)
          : k < 7
            ? toneOf(boards, 1 + near * 3.6 - (joint ? 0.8 : 0) - (k === 6 ? 0.7 : 0))
            : k === 7 || x % 13 === 0 || k === 16 || k === 25
              ? 'ink'
              : toneOf(['ink', 'pitch', 'plum', 'bark'], 0.9 + near * 1.2 - k * 0.02);
      canvas.set(x, 208 + worn + k, color);
    }
  }
  halo(canvas, [72, 198], 26, 'amber', { strength: 0.26 });
  canvas.put(lantern(), 64, 193);
  // Sitting: the boots hang over the edge, out of sight. The lantern lights the right side.
  const sitting = tamsel(posed({ facing: 'up' })).crop(0, 0, 20, 25);
  // In each row the search comes from the right, past empty pixels and the ink outline, and lights
  // the first colored pixel and its left neighbor. Then it stops, so the light is a narrow edge.
  // The lantern stands to the right of the figure.
  for (let y = 3; y < 25; y++) {
    for (let x = 19; x > 10; x--) {
      const color = sitting.get(x, y);
      if (!color || color === pixel('ink')) continue;
      sitting.set(x, y, mix(color, 'honey', 0.6)).set(x - 1, y, mix(sitting.get(x - 1, y) || color, 'amber', 0.3));
      break;
    }
  }
  canvas.put(sitting, 38, 186).fill(box(42, 210, 12, 1), 'ink');
}

function drawName(canvas: Canvas): void {
  const mass = canvas.blank();
  for (const [index, letter] of [...'ZORVANE'].entries()) {
    // The O has no outline here and is skipped, but it still uses up index 1. That keeps its place
    // free for the lamp, which is positioned with the same index.
    const [outline, hole] = letters[letter] ?? [];
    if (!outline) continue;
    const shape = new Canvas(width + 1, height + 2);
    shape.fill([polygon(outline), ...(hole ? [without(polygon(hole))] : [])], 'white');
    mass.put(shape, place(index), top);
  }
  // The glow has to come before the letters, so that it colors the sky behind them and not the
  // metal.
  halo(canvas, [lamps[0].x, lamps[0].y], 66, 'rust', { strength: 0.34, rings: 4 });
  halo(canvas, [lamps[1].x, lamps[1].y], 38, 'rust', { strength: 0.3 });
  drawDepth(canvas, mass);
  mass.each((value, x, y) => {
    // The tone is an index into the metals. With a light of 0.63 and no edge it is 2.3 + 2.52 =
    // 4.82, between amber and honey; an unlit edge turned away gets 1.5, near the dark end.
    canvas.set(x, y, toneOf(metal, 2.3 + light(x, y) * 4 + edge(mass, x, y), 2));
    return value;
  });
  // Ink goes on empty pixels above or beside a letter. Those directly under one are left out, as
  // their ink line belongs to the thickness. This pass comes last and so may cover parts of the
  // lower sides next to slanting strokes.
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      const beside = mass.get(x - 1, y) || mass.get(x + 1, y) || mass.get(x, y + 1);
      if (!mass.get(x, y) && beside && !mass.get(x, y - 1)) canvas.set(x, y, 'ink');
    }
  }
}

/** The letters are thick: their lower sides show. */
function drawDepth(canvas: Canvas, mass: Canvas): void {
  mass.each((value, x, y) => {
    // Runs down from each lowest pixel of a stroke for at most six rows and stops at the next part
    // of a letter, so the thickness inside a hole never covers the face below it.
    for (let k = 1; k <= 6 && !mass.get(x, y + k); k++) {
      const side = toneOf(metal, light(x, y) * 2.6 + 0.7 - (k === 5 ? 0.5 : 0), 2);
      canvas.set(x, y + k, k === 1 || k === 6 ? 'ink' : side);
    }
    return value;
  });
}

/** Edges towards the nearer lamp and upper ones are lighter, those turned away darker. */
function edge(mass: Canvas, x: number, y: number): number {
  const [first, second] = lamps.map(lamp => Math.hypot(lamp.x - x, lamp.y - y));
  // The side on which the nearer lamp lies. Straight above or below it the sign is 0, and the
  // right side is taken, since with 0 the pixel would be compared with itself.
  const towards = Math.sign(lamps[first < second ? 0 : 1].x - x) || 1;
  if (!mass.get(x + towards, y) || !mass.get(x, y - 1)) return 1;
  return mass.get(x - towards, y) ? 0 : -0.8;
}

function drawLamp(canvas: Canvas, x: number, y: number): void {
  for (let link = 0; link < y - 30; link += 4)
    canvas.fill(box(x - 2, link, 4, 3), 'ink').fill(box(x - 1, link, 2, 3), link % 8 ? 'copper' : 'amber');
  canvas.fill(ellipse(x, y, 20, 22), 'ink');
  const glass: readonly (readonly [radius: number, Color])[] = [
    [1, 'amber'],
    [0.9, 'honey'],
    [0.74, mix('cream', 'honey', 0.6)],
    [0.52, 'cream'],
    [0.3, 'white'],
  ];
  // From the largest disc to the smallest, each covering the middle of the one before. All but the
  // first sit 1.7 lower, which leaves a thicker dark border at the top.
  for (const [radius, color] of glass) {
    const inner = radius < 1;
    canvas.fill(
      ellipse(x, inner ? y + 1.7 : y, 19 * radius * (inner ? 0.98 : 1), 21 * radius * (inner ? 0.98 : 1)),
      color,
    );
  }
  canvas.fill([ellipse(x - 9, y - 9, 3, 4), box(x - 12, y - 3, 2, 5)], 'white');
  const cap = (from: number, to: number, wide: number, narrow: number) => {
    const ring = (inset: number) => [
      [x - wide + inset, y + from],
      [x + wide - inset, y + from],
      [x + narrow - inset, y + to],
      [x - narrow + inset, y + to],
    ];
    canvas.fill(polygon(ring(0)), 'ink');
    // A cap may run upwards or downwards, so the rows are put in order first; leaving out one at
    // each end keeps the ink border.
    const [upper, lower] = [Math.min(from, to) + 1, Math.max(from, to) - 1];
    for (let row = upper; row < lower; row++) {
      // The half width at the middle of the row, less one for the border. In the upper cap, row
      // -25 gives 9.86, rounded to 10, so 9. Then amber and rust take 4 columns each and copper
      // keeps the 10 between them.
      const half = Math.round(wide + ((narrow - wide) * (row + 0.5 - from)) / (to - from)) - 1;
      canvas.fill(box(x - half, y + row, half * 2, 1), 'copper');
      canvas.fill(box(x - half, y + row, half - 5, 1), 'amber').fill(box(x + 5, y + row, half - 5, 1), 'rust');
    }
  };
  cap(-19, -26, 13, 9);
  cap(17, 24, 12, 9);
  canvas.fill(box(x - 5, y - 30, 10, 5), 'ink').fill(box(x - 4, y - 29, 8, 4), 'copper');
  canvas.fill(box(x - 4, y - 29, 3, 4), 'amber');
}

function drawBulb(canvas: Canvas, x: number, y: number): void {
  // Cord, socket and bulb hang in the hole of the A, which spans rows 11 to 37 of the letter; the
  // bulb takes about 23 to 35. Drawn before the letters, it would be partly covered by them.
  canvas.fill(box(x - 1, y + 9, 1, 12), 'ink').fill(box(x - 3, y + 22, 6, 3), 'ink');
  canvas.fill(box(x - 2, y + 22, 4, 2), 'copper');
  canvas.fill(ellipse(x, y + 29, 4.5, 5.5), 'honey').fill(ellipse(x, y + 29, 3, 4), 'white');
}
