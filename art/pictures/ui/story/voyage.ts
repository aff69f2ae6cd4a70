/*
 * Paints four scenes of a journey, each by a function that starts from a blank slide and works
 * from the sky forward, so moving a statement changes what covers what. The scenes share no
 * canvas, only helpers such as the banded sky and the drone. Scattered details come from
 * generators started with a fixed name or from chances looked up by position or index. The
 * exported list holds the functions themselves in story order, and nothing is painted until one is
 * called.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, random, rope, toneOf } from '#art/kit';
import { stuff } from '../../materials';
import { chanceAt, clouds, drawDust, drawFarLight, drawIsle, drawStars, halo } from '../../sky';
import { drawDrone } from './drone';
import { blankSlide, cut, drawRock, figure } from './slide';

// What happened to one child, as it was.

/** Flat bands of sky from top to bottom, each ragged with cloud. */
function drawSky(canvas: Canvas, bands: readonly Color[], horizon: number, seed: number): void {
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      // The position in the list of bands, counted in bands. With six bands and a horizon of 70,
      // one band is 14 rows high and row 35 gives 2.5 before the noise shifts it. The noise is
      // sampled far more finely in y than in x, which makes the ragged edges long and flat. Below
      // the horizon the position runs past the last band.
      const place = (y / horizon) * (bands.length - 1) + (clouds(x / 40, y / 7, seed) - 0.5) * 0.9;
      canvas.set(x, y, toneOf(bands, place, 1));
    }
  }
}

/** Tarn Harbor, early in the morning: everything works, nobody is about. */
function port(): Canvas {
  const canvas = blankSlide();
  // One generator serves houses, windows and reflections in turn. An extra draw, or one taken in
  // another order, changes everything that is drawn from it afterwards.
  const random1 = random('tarn harbor');
  drawSky(
    canvas,
    ['navy', mix('navy', 'violet', 0.5), 'violet', mix('violet', 'rose', 0.55), 'salmon', 'cream'],
    70,
    5,
  );
  canvas.fill(ellipse(134, 66, 13), 'white');
  // Three rows of houses, each darker and nearer.
  const rows = [
    { base: 74, tone: mix('violet', 'rose', 0.35), high: 26, light: mix('cream', 'salmon', 0.4) },
    { base: 80, tone: mix('violet', 'navy', 0.3), high: 20, light: 'honey' as Color },
    { base: 88, tone: mix('navy', 'ink', 0.35), high: 15, light: 'honey' as Color },
  ];
  for (const [depth, { base, tone, high, light }] of rows.entries()) {
    // The step is at the end of the body, since it depends on the width just drawn. Starting at -4
    // and running to 204 keeps both edges of the picture built up.
    for (let x = -4; x < 204; ) {
      const width = random1.int(7, 16);
      const height = random1.int(5, high);
      // The wall goes six rows below its base. The first row of houses thus ends at 80, while the
      // roofs of the next begin at 75 or higher, so no strip of sky opens between the rows. The
      // light at 134 is the sun's column: houses left of it get their rim on the right.
      cut(canvas, box(x, base - height, width, height + 6), tone, { rim: mix(tone, 'salmon', 0.35), light: 134 });
      if (random1.chance(0.25)) canvas.fill(box(x + width / 2, base - height - 7, 1, 7), tone);
      for (let wy = base - height + 3; wy < base - 2; wy += 4)
        for (let wx = x + 2; wx < x + width - 2; wx += 3)
          if (random1.chance(0.16 + depth * 0.1)) canvas.fill(box(wx, wy, 1, 2), light);
      x += width + random1.int(0, 3);
    }
  }
  canvas.fill(box(0, 88, 200, 43), mix('navy', 'ink', 0.5));
  // Reflections gather around the sun's column. Those that fall on row 100 or lower disappear
  // under the quay, which is painted later.
  for (let line = 0; line < 26; line++) {
    const width = random1.int(4, 22);
    canvas.fill(
      box(random1.int(90, 170) - width / 2, 89 + random1.int(0, 17), width, 1),
      random1.chance(0.5) ? 'salmon' : mix('violet', 'navy', 0.4),
    );
  }
  // Two cranes, one with a crate, and the drones' road through the air.
  for (const [x, y, side] of [
    [34, 24, 1],
    [72, 38, -1],
  ] as const) {
    const dark = mix('navy', 'ink', 0.65);
    cut(
      canvas,
      [
        box(x - 1, y, 3, 70),
        box(x - 8 * side - 10, y + 4, 34, 2),
        polygon([
          [x, y - 5],
          [x + 14 * side, y + 4],
          [x - 8 * side, y + 4],
        ]),
      ],
      dark,
      { rim: 'salmon', light: 134 },
    );
    canvas.fill(box(x + 14 * side, y + 6, 1, 16), dark).fill(box(x + 14 * side - 4, y + 22, 9, 6), 'copper');
    canvas.fill(box(x, y - 6, 1, 1), 'signalRed');
  }
  // The quay has to follow the cranes, because it hides the foot of the second one, whose mast
  // would reach down to row 108.
  canvas.fill(box(0, 100, 200, 31), mix('ink', 'navy', 0.2)).fill(box(0, 100, 200, 1), mix('violet', 'salmon', 0.3));
  for (let x = 8; x < 200; x += 24) canvas.fill([box(x, 95, 4, 6), box(x - 1, 94, 6, 2)], mix('ink', 'navy', 0.2));
  for (const [x, y] of [
    [96, 20],
    [122, 26],
    [148, 21],
    [172, 29],
    [190, 24],
  ]) {
    canvas
      .fill(box(x - 3, y, 7, 4), mix('navy', 'ink', 0.4))
      .fill(box(x - 2, y, 3, 1), 'salmon')
      .fill(box(x - 5, y + 1, 2, 2), 'fog')
      .fill(box(x + 4, y + 1, 2, 2), 'fog');
    canvas.set(x + 1, y + 2, 'honey');
  }
  return canvas;
}

/** The yard at night. A drone leaves on time; somebody was still mending its door. */
function departure(): Canvas {
  const canvas = blankSlide();
  drawSky(
    canvas,
    ['ink', mix('ink', 'navy', 0.4), 'navy', mix('navy', 'violet', 0.5), mix('violet', 'rose', 0.3)],
    104,
    9,
  );
  drawStars(canvas, random('departure'), 70, 60);
  const wall = mix('navy', 'ink', 0.6);
  // The workshop, with a lamp over the bench and a cot behind it.
  cut(canvas, [polygon('0,40 58,48 58,107 0,107')], wall, { rim: 'slate' });
  canvas
    .fill(box(8, 62, 40, 34), 'bark')
    .fill(box(10, 64, 36, 32), 'clay')
    .fill(box(10, 64, 36, 8), 'sand');
  // The glow comes after the back wall and before lamp, bench and cot. It tints the wall only, and
  // the things in front keep their plain colors.
  halo(canvas, [28, 66], 30, 'amber', { strength: 0.35 });
  canvas
    .fill(box(27, 62, 2, 4), 'ink')
    .fill(polygon('22,70 34,70 31,66 25,66'), 'copper')
    .fill(box(25, 70, 6, 2), 'white');
  canvas
    .fill([box(10, 84, 24, 2), box(12, 86, 2, 10), box(30, 86, 2, 10)], 'bark')
    .fill([box(15, 81, 5, 3), box(23, 79, 2, 5)], 'iron');
  canvas
    .fill(box(36, 88, 10, 4), 'coral')
    .fill(box(36, 86, 4, 3), 'bone')
    .fill(box(36, 92, 10, 2), 'bark');
  canvas.fill(box(0, 96, 200, 35), 'pitch').fill(box(0, 96, 200, 1), 'iron');
  for (let x = 4; x < 200; x += 17) canvas.fill(box(x, 97, 1, 10), 'ink');
  // In each entry y + height is 96, the row where the floor begins. Keep that sum when changing a
  // crate, or it will float or sink.
  for (const [x, y, width, height] of [
    [150, 84, 16, 12],
    [167, 78, 14, 18],
    [182, 88, 14, 8],
  ] as const) {
    cut(canvas, box(x, y, width, height), mix('bark', 'ink', 0.5), { rim: 'clay', light: 100 });
    canvas.fill(box(x + 2, y + 3, width - 4, 1), 'ink');
  }
  // The pad, the light of the engines on it, and the drone that has just left it.
  canvas
    .fill(ellipse(112, 98, 38, 5), 'slate')
    .fill(ellipse(112, 98, 30, 3.5), 'honey')
    .fill(ellipse(112, 98, 18, 2.2), 'cream');
  // Both jets are 22 columns from the pad's center at 112. They are painted before the drone, so
  // that it covers their upper ends where they overlap.
  for (const x of [90, 134]) {
    canvas
      .fill(
        polygon([
          [x - 5, 54],
          [x + 5, 54],
          [x + 2, 86],
          [x - 2, 86],
        ]),
        'amber',
      )
      .fill(
        polygon([
          [x - 3, 54],
          [x + 3, 54],
          [x, 76],
        ]),
        'white',
      );
    halo(canvas, [x, 62], 16, 'amber', { strength: 0.4 });
  }
  // At x = 81 the drone's column 31, the one that the crash tilts it about, stands over the middle
  // of the pad: 81 + 31 = 112.
  canvas.put(drawDrone({ open: true }), 81, 16);
  const child = figure('iocTamselDown').crop(1, 0, 18, 21);
  // Of the figure only rows 1 to 13 are used, so it shows from the waist up in rows 32 to 44. It
  // must come after the drone, or the hull would cover it.
  canvas.put(child.crop(0, 1, 18, 13), 104, 32);
  canvas.fill(rope('118,46,1.4 124,41,1.2 128,36,1'), 'mist');
  canvas.fill([box(126, 33, 2, 4), box(130, 33, 2, 4), box(126, 36, 6, 2)], 'mist');
  return canvas;
}

/** Between the stars: one lit porthole, and home behind it. */
function passage(): Canvas {
  const canvas = blankSlide();
  drawDust(canvas, { axis: 40, spread: 120, seed: 4 });
  drawStars(canvas, random('passage'), 160, 107);
  // The center lies below the slide, which has 131 rows, so only the upper part of the disc is
  // seen. Its top is at row 176 - 122 = 54.
  const [cx, cy, radius] = [34, 176, 122];
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      // Distance from the center in radii. Up to 1.06 there is a haze that fades from 0.42 to 0,
      // then a bright rim less than two pixels wide down to 0.985, and inside it the surface.
      const away = Math.hypot(x - cx, y - cy) / radius;
      if (away > 1.06) continue;
      // Daylight grows to the right and upwards. At (125, 116) it is 0.5 + 0.2 = 0.7, at (8, 116)
      // it is -0.4 + 0.2 = -0.2, which is night.
      const day = (x - 60) / 130 + (cy - y) / 300;
      if (away > 1) canvas.blend(x, y, 'sky', (1.06 - away) * 7);
      else if (away > 0.985) canvas.set(x, y, toneOf(['cobalt', 'aqua', 'ice', 'white'], 1 + day * 3, 1));
      else {
        const land = clouds(x / 26, y / 12, 7) > 0.54;
        const cloud = clouds(x / 30, y / 5, 19) > 0.66;
        const tones: readonly Color[] = cloud
          ? ['slate', 'fog', 'mist', 'white']
          : land
            ? stuff.moss
            : ['abyss', 'navy', 'cobalt'];
        // The last term darkens the disc towards its center. At (125, 116) the distance is about
        // 0.89, so the tone is 0.4 + 1.82 - 0.21, about 2.
        canvas.set(x, y, toneOf(tones, 0.4 + day * 2.6 - (1 - away) * 2, 2));
        // Halving both coordinates gives a block of 2 by 2 pixels one common chance, so a town is
        // a small square and not a single dot.
        if (land && day < 0.25 && chanceAt(x >> 1, y >> 1, 3) > 0.93) canvas.set(x, y, 'honey');
      }
    }
  }
  // The trail is older than the light in the porthole.
  for (let step = 0; step < 74; step++) {
    // The trail starts under the spot where the drone is put later and bends down to about (37,
    // 92). Both strengths are just above zero at the last step, 73; from step 76 on they would be
    // negative.
    const [x, y] = [128 - step * 1.25, 48 + step * 0.52 + (step / 30) ** 2];
    canvas.blend(x, y, step < 14 ? 'cream' : 'aqua', 0.9 - step / 84).blend(x, y + 1, 'aqua', 0.5 - step / 150);
  }
  const drone = drawDrone();
  canvas.put(drone.scaled(31, 22), 124, 32);
  canvas.fill(box(138, 41, 3, 3), 'cream');
  halo(canvas, [139.5, 42.5], 12, 'honey', { strength: 0.35 });
  return canvas;
}

/** Through the field, and down. */
function crash(): Canvas {
  const canvas = blankSlide();
  drawDust(canvas, { axis: 90, spread: 150, seed: 12 });
  drawStars(canvas, random('crash'), 90, 80);
  for (const [x, y] of [
    [18, 70],
    [44, 78],
    [66, 68],
    [182, 62],
    [160, 74],
  ])
    drawFarLight(canvas, x, y);
  drawIsle(canvas, 2, 98, ['dome', 'tree'], 0.6);
  // The field, torn where the drone came in.
  for (let y = 0; y < 107; y++) {
    for (let x = 0; x < 200; x++) {
      // Distance from a slightly flattened circle around (96, 146), negative inside. Only a band
      // from 9 inside to 2 outside is painted, with its top near row 24, and the circle of radius
      // 17 around (132, 24) is left out as the hole.
      const edge = Math.hypot(x - 96, (y - 146) * 1.05) - 128;
      if (edge < -9 || edge > 2) continue;
      const torn = Math.hypot(x - 132, y - 24);
      if (torn < 17) continue;
      // Each course of four rows is shifted by three columns against the one above, which turns
      // the upright threads into a slanting net.
      const mesh = (x + Math.floor(y / 4) * 3) % 7 === 0 || y % 4 === 0;
      if (edge > -1) canvas.blend(x, y, torn < 28 ? 'white' : 'aqua', 0.8);
      else canvas.blend(x, y, 'aqua', mesh ? 0.4 : 0.12);
    }
  }
  for (let spark = 0; spark < 26; spark++) {
    const angle = chanceAt(spark, 1) * Math.PI * 2;
    const far = 15 + chanceAt(spark, 2) * 22;
    canvas.set(132 + Math.cos(angle) * far, 24 + Math.sin(angle) * far * 0.7, spark % 3 ? 'ice' : 'white');
  }
  // A tail of fire that thins out and breaks into embers.
  for (const [color, thick] of [
    ['cherry', 1],
    ['coral', 0.76],
    ['amber', 0.52],
    ['cream', 0.26],
  ] as const) {
    for (let step = 0; step < 60; step++) {
      const way = step / 60;
      // The flame narrows to nothing along the way, and its width is roughened by a factor around
      // 1. Two neighboring steps share one chance, which keeps the bumps coarse.
      const radius = 17 * thick * (1 - way) ** 0.7 * (0.75 + chanceAt(step >> 1, thick * 100) * 0.5);
      // The hotter the color, the sooner it stops: cherry at 0.95 of the way, cream at about 0.51.
      // The colors go from wide to narrow, so each leaves a border of the one before.
      if (way < 0.35 + thick * 0.6) canvas.fill(ellipse(104 + way * 42, 66 - way * 62, radius), color);
    }
  }
  for (let spark = 0; spark < 22; spark++) {
    const way = chanceAt(spark, 5);
    canvas.set(
      112 + way * 50 + chanceAt(spark, 6) * 22 - 6,
      62 - way * 52 + chanceAt(spark, 7) * 16,
      spark % 2 ? 'amber' : 'coral',
    );
  }
  halo(canvas, [102, 68], 44, 'coral', { strength: 0.4, rings: 4 });
  const drone = drawDrone({ burning: true });
  const tilted = new Canvas(62, 62);
  drone.each((value, x, y) => {
    // Sheared about column 31: column 0 sinks by 19 rows, column 61 rises by 1. That points the
    // nose down along the tail of fire. The copy is needed because the drone is still being read.
    tilted.set(x, y + 9 - Math.round((x - 31) * 0.32), value);
    return value;
  });
  canvas.put(tilted.scaled(46, 46), 78, 48);
  // Where it will come down: the last raft, an empty yard with one lamp.
  drawRock(canvas, polygon('54,100 176,98 160,131 74,131'));
  canvas
    .fill(box(56, 99, 118, 2), 'fog')
    .fill(box(160, 84, 1, 15), 'slate')
    .fill(box(157, 84, 7, 1), 'slate')
    .fill(box(158, 86, 5, 4), 'honey');
  halo(canvas, [160.5, 88], 14, 'amber', { strength: 0.4 });
  return canvas;
}

export const voyage: readonly (() => Canvas)[] = [port, departure, passage, crash];
