/*
 * Paints the outpost as a stack of separate canvases, from the sky at the back to the yard in
 * front. Each function fills a new canvas as wide as the slide and returns it, and none reads what
 * another drew, so they can be called in whatever order. The heights grow by 30 rows from sky to
 * near rafts, 124 to 214, while the yard has just the 107 rows of the final view. Within a
 * function the order of calls is the order of depth: later shapes cover earlier ones.
 */
import { box, Canvas, ellipse, mix, polygon, random } from '#art/kit';
import { drawDust, drawFarLight, drawIsle, drawLampLine, drawStars, halo } from '../../sky';
import { drawDrone } from './drone';
import { cut, drawRock, figure, slideWidth } from './slide';

// The last picture: the view rises from below the rafts until the whole outpost lies there. Each layer begins lower than
// the one behind it, and all of them end with their upper 107 rows in the window.

/** The sky, and the field like the inside of a lamp glass. */
export function drawOuterSky(): Canvas {
  const canvas = new Canvas(slideWidth, 124);
  drawDust(canvas, { axis: 70, spread: 130, seed: 31 });
  drawStars(canvas, random('outpost'), 120, 110);
  for (let x = 0; x < slideWidth; x++) {
    // A parabola with its top in the middle: y is 3 at x = 100 and 29 at x = 0. The six rows below
    // it fade from 0.5 over 0.17 to 0.05, and every twelfth column is blended once more, three
    // rows deeper, as a rib.
    const y = 3 + ((x - 100) / 100) ** 2 * 26;
    for (let k = 0; k < 6; k++) canvas.blend(x, y + k, 'aqua', k ? 0.2 - k * 0.03 : 0.5);
    if (x % 12 === 0) for (let k = 0; k < 9; k++) canvas.blend(x, y + k, 'aqua', 0.22);
  }
  return canvas;
}

export function drawFarRafts(): Canvas {
  const canvas = new Canvas(slideWidth, 154);
  // Pairs of x and y, split at spaces and commas, so a stray space would give a spot without
  // numbers. The last six lie below row 106 and are out of the final view.
  const spots =
    '8,40 22,30 37,44 51,33 66,40 81,29 120,30 134,42 149,32 163,43 178,31 192,41 14,118 40,128 77,120 118,131 150,117 183,126';
  for (const spot of spots.split(' ')) {
    const [x, y] = spot.split(',').map(Number);
    drawFarLight(canvas, x, y);
  }
  return canvas;
}

/** The Citadel in the middle, towers and windows on the largest rock. */
export function drawCitadel(): Canvas {
  const canvas = new Canvas(slideWidth, 184);
  halo(canvas, [100, 44], 46, 'amber', { strength: 0.2, rings: 4, flat: 0.8 });
  const stone = mix('slate', 'navy', 0.35);
  const rim = mix('fog', 'lilac', 0.3);
  drawRock(canvas, polygon('62,62 138,62 130,72 120,78 112,92 100,104 92,92 82,80 70,72'));
  const towers = [
    [68, 44, 9],
    [80, 34, 10],
    [93, 16, 14],
    [110, 30, 11],
    [123, 42, 9],
  ] as const;
  for (const [x, top, width] of towers) {
    // Wall and roof are cut in one call, because the rim follows the outline of the joined shape.
    // Cut one by one, each would get its own bright edge where they meet.
    cut(
      canvas,
      [
        box(x, top, width, 62 - top),
        polygon([
          [x - 2, top],
          [x + width + 2, top],
          [x + width / 2, top - width * 0.9],
        ]),
      ],
      stone,
      { rim, light: 100 },
    );
    // Within a tower y grows by 5, so the remainder depends on the column alone and a column of
    // windows has one color. In the tower at 93 the first row is 20, and 20 + 95 = 115 makes
    // column 95 cream, while 99 and 103 are honey.
    for (let y = top + 4; y < 60; y += 5)
      for (let window = x + 2; window < x + width - 1; window += 4)
        canvas.fill(box(window, y, 2, 3), (y + window) % 5 ? 'honey' : 'cream');
  }
  cut(canvas, box(74, 54, 52, 8), stone, { rim, light: 100 });
  canvas.fill([box(97, 52, 6, 10)], 'cream').fill(box(62, 62, 76, 1), 'fog');
  drawIsle(canvas, 16, 58, ['dome', 'tree'], 0.6);
  drawIsle(canvas, 152, 56, ['kettle', 'tree'], 0.6);
  drawLampLine(canvas, [41, 59], [63, 63], { sag: 3 });
  drawLampLine(canvas, [137, 63], [153, 57], { sag: 3 });
  drawIsle(canvas, 20, 134, ['gable'], 0.5);
  drawIsle(canvas, 140, 148, ['tower', 'dome'], 0.5);
  return canvas;
}

export function drawNearRafts(): Canvas {
  const canvas = new Canvas(slideWidth, 214);
  drawIsle(canvas, -14, 90, ['tree', 'tower', 'gable'], 0.95);
  drawIsle(canvas, 158, 88, ['gable', 'dome', 'tree'], 0.95);
  drawIsle(canvas, 66, 158, ['dome', 'kettle'], 0.9);
  drawLampLine(canvas, [0, 172], [66, 159], { sag: 7, color: 'iron', every: 9 });
  drawLampLine(canvas, [106, 159], [199, 176], { sag: 9, color: 'iron', every: 9 });
  return canvas;
}

/** The yard where the drone came down. Somebody has climbed out and sees it all. */
export function drawYard(): Canvas {
  const canvas = new Canvas(slideWidth, 107);
  const ground = 38;
  drawRock(canvas, polygon('18,38 182,38 176,50 150,62 132,84 104,104 78,86 58,64 26,50'));
  for (let x = 18; x < 182; x++) {
    // Lamplight on the ground: 1 at the post in column 141, 0.5 at 121 and nothing from 40 columns
    // away.
    const near = Math.max(0, 1 - Math.abs(x - 141) / 40);
    canvas
      .set(x, ground, mix('fog', 'cream', near))
      .set(x, ground + 1, mix('iron', 'amber', near))
      .set(x, ground + 2, x % 14 ? mix('slate', 'clay', near) : 'ink');
  }
  const wreck = drawDrone({ open: true });
  const leaning = new Canvas(62, 60);
  wreck.each((value, x, y) => {
    // A shear, not a rotation: column 0 sinks by 2 rows and column 61 by 12. The crop to 38 rows
    // then ends the wreck at row 38, the ground line, as if the rest were buried.
    leaning.set(x, y + 2 + Math.round(x * 0.16), value);
    return value;
  });
  canvas.put(leaning.crop(0, 0, 62, 38), 26, 1);
  for (const [x, y, size] of [
    [52, 2, 4],
    [58, -3, 5],
  ])
    canvas.fill(ellipse(x, y, size), 'iron');
  canvas
    .fill([box(141, 12, 2, 26), box(135, 12, 12, 1)], 'iron')
    .fill(box(133, 14, 7, 7), 'honey')
    .fill(box(135, 15, 3, 5), 'white');
  halo(canvas, [136.5, 18], 16, 'amber', { strength: 0.4 });
  const child = figure('iocTamselUp');
  return canvas.put(child, 99, ground - 28);
}
