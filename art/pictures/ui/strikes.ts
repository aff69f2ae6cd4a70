/*
 * Draws the marks that blows, shots and falls leave, as short animations or single pictures. The
 * table at the end maps each picture's name to a function, so a drawing is made only when that
 * function is called. Most animations derive their frames from a list of sizes, spans or steps,
 * and a frame is always a canvas of its own. The star shape and the burst made of two stars are
 * shared; boots and gloves differ only in the stamp, size and landing frame they hand to the same
 * routine.
 */
import { animation, box, Canvas, type Color, ellipse, pixel, polygon, rope, still, without } from '#art/kit';
import type { Drawing } from '#art/types';
import { chanceAt } from '../sky';
import { stamp } from './stamp';

// What hits leave in the air. Most of it is white, since the game gives it a color.

/** A star with so many points, every second corner on the inner radius. */
function star(x: number, y: number, outer: number, inner: number, points = 8, turn = 0) {
  // Corners alternate between the two radii, half a point apart: eight points give 16 corners at
  // 22.5 degrees. The first one lies to the right when turn, in radians, is 0.
  return polygon(
    Array.from({ length: points * 2 }, (_, index) => {
      const angle = (index / points) * Math.PI + turn;
      const radius = index % 2 ? inner : outer;
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
    }),
  );
}

/**
 * Paints on the canvas it is given and returns that same one; the blow relies on this and drops
 * the result. The center is taken from the width alone, so the canvas has to be square.
 */
const burst = (canvas: Canvas, size: number, turn = 0): Canvas => {
  const middle = canvas.width / 2;
  return canvas
    .fill(star(middle, middle, size, size * 0.42, 8, turn), 'mist')
    .fill(star(middle, middle, size * 0.8, size * 0.34, 8, turn), 'white');
};

function drawStar(): Drawing {
  return animation(
    [0, 1, 2, 3].map(step => {
      const canvas = burst(new Canvas(48, 48), [12, 20, 23, 18][step], step * 0.2);
      // Returning 0 clears a pixel, so the last frame has a hole of radius 9. The center is 23.5
      // because the middle of 48 pixels lies between columns 23 and 24.
      return step < 3 ? canvas : canvas.each((value, x, y) => (Math.hypot(x - 23.5, y - 23.5) < 9 ? 0 : value));
    }),
    2,
  );
}

/** A blade of light that falls from the upper right and thins out behind itself. */
function drawSwing(): Drawing {
  // Maps 0 to 1 onto the stroke, from about (67, 8) to (35, 164). The reach of the arc halves on
  // the way, which pulls the end inwards.
  const path = (way: number) => {
    const angle = -0.55 + way * 1.9;
    return [60 + Math.cos(angle) * 44 * (1 - way * 0.5) - 30, 8 + way * 156] as const;
  };
  // Start and end of the visible piece in each frame. First the head runs ahead, then it rests at
  // 1 while the tail catches up.
  const spans = [
    [0, 0.22],
    [0.02, 0.5],
    [0.12, 0.8],
    [0.35, 1],
    [0.65, 1],
    [0.9, 1],
  ] as const;
  const frames = spans.map(([from, to]) => {
    const canvas = new Canvas(80, 176);
    const points = Array.from({ length: 9 }, (_, index) => {
      const part = index / 8;
      const [x, y] = path(from + (to - from) * part);
      // Both ends are 0.6 thick. The power of 1.6 moves the thickest place to about 0.65 of the
      // piece, nearer the head, and longer pieces are thicker: the longest, 0.68, reaches about
      // 7.6.
      return [x, y, 0.6 + Math.sin(Math.PI * part ** 1.6) * 8 * (to - from + 0.2)];
    });
    return canvas.fill(rope(points), 'mist').fill(rope(points.map(([x, y, r]) => [x + 1, y, r * 0.6])), 'white');
  });
  return animation(frames, 2);
}

const sole = [
  '...####...',
  '..######..',
  '.#......#.',
  '.########.',
  '.#......#.',
  '.########.',
  '..#....#..',
  '..######..',
  '...####...',
  '...####...',
  '..######..',
  '..#....#..',
  '..######..',
  '...####...',
];

const fist = [
  '..kkkkkkkkkk..',
  '.kwwkwwkwwkwwk',
  'kwwwkwwkwwkwwk',
  'kwwwkwwkwwkwwk',
  'kwwwkwwkwwkwwk',
  'kwwwwwwwwwwwmk',
  'kmwwkkkkkkwwmk',
  'kmwwwwwwwwkwmk',
  '.kmwwwwwwwkmk.',
  '..kmmmmmmmmk..',
  '..kbbbbbbbbk..',
  '..kbbbbbbbbk..',
  '...kkkkkkkk...',
];

/** Something comes close, lands on its frame in a burst, and is gone. */
function drawBlow(thing: Canvas, size: number, lands: number): Drawing {
  const frames = Array.from({ length: 5 }, (_, step) => {
    const canvas = new Canvas(size, size);
    const middle = size / 2;
    // The divisor shrinks as the thing comes near. For size 60 landing on frame 2 the scales are
    // 1.43, 1.88, 3 and then 2.86, so a boot of 12 by 16 grows from 17 by 23 to 36 by 48.
    const scale = size / 20 / (step < lands ? 1.1 + (lands - step) * 0.5 : step === lands ? 1 : 1.05);
    const [width, height] = [thing.width * scale, thing.height * scale].map(Math.round) as [number, number];
    if (step >= lands) burst(canvas, middle * (step === lands ? 0.98 : 0.7), step * 0.3);
    // The last frame shows the burst alone, with a hole in it. The landing frame must therefore be
    // 3 or less, or the thing would never be seen at full size.
    if (step === 4) {
      canvas.each((value, x, y) => (Math.hypot(x - middle, y - middle) < middle * 0.35 ? 0 : value));
      return canvas;
    }
    return canvas.put(thing.scaled(width, height), Math.round(middle - width / 2), Math.round(middle - height / 2));
  });
  return animation(frames, 2);
}

const glove = () => stamp(fist, { k: 'ink', w: 'white', m: 'mist', b: 'teal' });
/**
 * The sole is 10 by 14 and is put one pixel in, which leaves room for the outline on all sides.
 */
const boot = () => new Canvas(12, 16).put(stamp(sole, { '#': pixel('white') }), 1, 1).outline('ink');

/** The pan turns by a quarter from frame to frame, while the game spins the whole. */
function drawPan(): Drawing {
  const pan = new Canvas(72, 72)
    .fill(polygon('44,40 50,34 70,58 64,64'), 'ink')
    .fill(polygon('46,41 50,37 67,58 64,61'), 'clay')
    .fill(ellipse(29, 27, 27, 27), 'ink')
    .fill(ellipse(29, 27, 25, 25), 'fog')
    .fill(ellipse(29, 27, 21, 21), 'iron')
    .fill(ellipse(30, 28, 19, 19), 'slate')
    .fill([ellipse(20, 18, 7, 4), ellipse(14, 26, 2, 4)], 'mist')
    .fill(ellipse(36, 32, 8, 7), 'white')
    .fill(ellipse(37, 32, 4, 4), 'honey');
  // Filling changes a canvas in place, so the glint goes on a copy; otherwise both frames would
  // show it.
  const glint = pan.copy().fill(star(14, 12, 8, 2, 4), 'white');
  return animation([pan, glint], 2);
}

function drawFlash(): Drawing {
  const frames = [9, 24, 30, 20].map((size, step) => {
    const canvas = new Canvas(64, 64)
      .fill(star(32, 32, size, size * 0.3, 6, step * 0.26), 'white')
      .fill(star(32, 32, size * 0.7, size * 0.35, 6, step * 0.26 + 0.5), 'honey')
      .fill(ellipse(32, 32, size * 0.3), 'white');
    // In the last frame ink is only a marker: a disc is painted with it and every ink pixel is
    // then cleared. This works because nothing else in the flash is ink.
    return step < 3
      ? canvas
      : canvas.fill(ellipse(32, 32, 9), 'ink').each(value => (value === pixel('ink') ? 0 : value));
  });
  return animation(frames, 1);
}

/** Dust curls up, breaks into crumbs and is gone with the last frame. */
function drawPoof(): Drawing {
  const frames = [0, 1, 2, 3].map(step => {
    const canvas = new Canvas(40, 40);
    const puffs = [
      [20, 20, 11],
      [12, 17, 7],
      [28, 16, 8],
      [15, 26, 7],
      [27, 27, 6],
    ] as const;
    for (const [index, [x, y, radius]] of puffs.entries()) {
      // Puffs drift away from the center (20, 20) and rise by a pixel per step. In the last frame
      // the factor is 1.66, which takes the puff at (12, 17) to about (6.7, 12).
      const spread = 1 + step * 0.22;
      const [px, py] = [20 + (x - 20) * spread, 20 + (y - 20) * spread - step];
      const size = radius * [0.8, 1, 0.62, 0.2][step];
      canvas.fill(ellipse(px, py, size), 'fog').fill(ellipse(px - 1, py - 1, size * 0.86), index % 2 ? 'mist' : 'bone');
      canvas.fill(ellipse(px - size * 0.25, py - size * 0.3, size * 0.45), 'white');
    }
    // Crumbs are blocks of 2 by 2 pixels. The share to be cleared is 0.4 in the third frame and
    // 0.6 in the fourth.
    return step < 2 ? canvas : canvas.each((value, x, y) => (chanceAt(x >> 1, y >> 1, step) < step * 0.2 ? 0 : value));
  });
  return animation(frames, 3);
}

/** A drop of light that stretches into a beam as it leaves the heart. */
function drawShot(): Drawing {
  const frames = [10, 20, 30, 40, 38, 40].map((length, step) => {
    const canvas = new Canvas(8, 40);
    // The lower end stays on the bottom row and only the top moves. The core is 12 shorter than
    // the beam, but at least 2, since the first length of 10 would make it negative.
    const top = 40 - length;
    const edge: Color = step % 2 ? 'signalYellow' : 'signalOrange';
    return canvas
      .fill([box(1, top + 2, 6, length - 2), box(2, top + 1, 4, 1), box(3, top, 2, 1)], edge)
      .fill(box(2, top + 3, 4, length - 6), 'signalYellow')
      .fill(box(3, top + 3, 2, Math.max(2, length - 12)), 'white');
  });
  return animation(frames, 1);
}

export const strikes: Readonly<Record<string, () => Drawing>> = {
  ibuBoot1: () => drawBlow(boot(), 60, 2),
  ibuBoot2: () => drawBlow(boot(), 100, 3),
  ibuFist1: () => drawBlow(glove(), 60, 2),
  ibuFist2: () => drawBlow(glove(), 100, 3),
  ibuFrypan1: drawPan,
  ibuFrypan2: () =>
    still(new Canvas(24, 24).fill(star(12, 12, 12, 4, 4), 'mist').fill(star(12, 12, 9, 3.5, 4), 'white')),
  ibuGunshot1: drawFlash,
  // Each ring leaves out its own inside, so the gaps between radii 23 and 25 and between 13 and 16
  // stay see-through.
  ibuGunshot2: () =>
    still(
      new Canvas(60, 60)
        .fill([ellipse(30, 30, 29), without(ellipse(30, 30, 25))], 'honey')
        .fill([ellipse(30, 30, 23), without(ellipse(30, 30, 16))], 'cream')
        .fill(ellipse(30, 30, 13), 'white'),
    ),
  ibuPoof: drawPoof,
  ibuStar: drawStar,
  ibuSwing: drawSwing,
  ibuYellowShot: drawShot,
};
