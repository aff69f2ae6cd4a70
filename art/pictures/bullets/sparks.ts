/*
 * Paints beams, lightning, waves, stars and eyes, and gathers them under their asset keys in one
 * record. Most lightning takes the same path: bolt turns a seed and two ends into a list of
 * points, jagged turns these into straight pieces, and the painter fills them two or three times,
 * from wide and dark to thin and bright. Animated painters get a frame number and put it into
 * seeds, sizes or phases, so a frame can be drawn without the one before it. Later fills cover
 * earlier ones, which fixes the order of the layers throughout.
 */
import { blob, box, Canvas, type Color, ellipse, mix, polygon, random, rope, still, without } from '#art/kit';
import type { Pictures } from '../forms';
import { bullet, flying } from './forms';

/** A star with long and short beams. */
function star(x: number, y: number, far: number, points = 4, inner = 0.22, turn = 0) {
  // Corners alternate between the full radius and the inner one, starting straight up. For
  // star(12, 12, 8, 4, 0.34) the first corner is (12, 4), and the next lies 45 degrees on at
  // radius 2.72.
  return polygon(
    Array.from({ length: points * 2 }, (_, index) => {
      const angle = (index / points) * Math.PI - Math.PI / 2 + turn;
      const radius = index % 2 ? far * inner : far;
      return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
    }),
  );
}

/** A round eye under a violet lid. What it looks with is added by row. */
const snailEye = (c: Canvas, radius: number): Canvas =>
  c.part(['orchid', 'lilac', 'white'], ellipse(radius, radius, radius), { depth: 2, line: false });

/**
 * The white star is shorter but has a fuller waist, 0.7 * 0.34 = 0.238 of the radius against 0.22,
 * so the mist shows only towards the tips.
 */
const sparkle = (c: Canvas, x: number, y: number, far: number): Canvas =>
  c.fill(star(x, y, far), 'mist').fill(star(x, y, far * 0.7, 4, 0.34), 'white');

/** A crackling line: from side to side in steps, never the same twice. */
function bolt(
  seed: string,
  [x1, y1]: readonly [number, number],
  [x2, y2]: readonly [number, number],
  wild: number,
): number[][] {
  // The seed decides the whole shape, so callers put the frame into it to make the line jump. The
  // two ends must differ: a length of 0 would turn the direction into NaN.
  const chance = random(seed);
  // About one step for every 9 pixels, but at least 3, so that even a short fork has two bends. A
  // length of 100 gives 11 steps and 12 points.
  const steps = Math.max(3, Math.round(Math.hypot(x2 - x1, y2 - y1) / 9));
  // A vector of length 1 at right angles to the line; the points are pushed aside along it.
  const [dx, dy] = [(y1 - y2) / Math.hypot(x2 - x1, y2 - y1), (x2 - x1) / Math.hypot(x2 - x1, y2 - y1)];
  return Array.from({ length: steps + 1 }, (_, index) => {
    const way = index / steps;
    // Both ends stay exactly where the caller put them, which lets a fork start on its bolt.
    // Points between them stray by up to wild to either side.
    const aside = index === 0 || index === steps ? 0 : (chance() - 0.5) * 2 * wild;
    return [x1 + (x2 - x1) * way + dx * aside, y1 + (y2 - y1) * way + dy * aside];
  });
}

/** Straight pieces from point to point: lightning has no curves. */
const jagged = (line: readonly (readonly number[])[], radius: number) =>
  line.slice(1).map((point, index) =>
    rope([
      [...line[index], radius],
      [...point, radius],
    ]),
  );

const storm = (c: Canvas, frame: number) => {
  // Five bolts lie 12.5 apart, from y = 7 to y = 57, and alternate between two pairs of colors.
  for (let index = 0; index < 5; index++) {
    const y = 7 + index * 12.5;
    const line = bolt(`storm ${frame} ${index}`, [0, y], [100, y], 9);
    c.fill(jagged(line, 1.4), index % 2 ? 'signalBlue' : 'cobalt').fill(
      jagged(line, 0.6),
      index % 2 ? 'white' : 'signalCyan',
    );
    // Each bolt forks one point further along than the one above it. The last needs point 7, which
    // a line of 12 points has; a much shorter bolt would not reach that far.
    const from = line[3 + index];
    const fork = bolt(
      `fork ${frame} ${index}`,
      [from[0], from[1]],
      [from[0] + 14, from[1] + (index % 2 ? -11 : 11)],
      4,
    );
    c.fill(jagged(fork, 0.7), 'signalCyan');
  }
};

/** A pair of compasses: two long legs on one hinge, one of which ends in a needle and the other in a pencil. */
const compasses = (c: Canvas) => {
  // The hinge is placed so that the needle ends in the middle of the picture: 114 - 26 = 88 across
  // and 20 + 68 = 88 down, on a canvas of 176. Moving the hinge or changing the slant moves the
  // needle off the point about which the whole turns.
  const [x, y, length] = [114, 20, 73];
  /** A piece of one leg, so far down from the hinge, and half as wide as told at both ends. */
  const piece = (side: -1 | 1, from: number, to: number, wide: number, end = wide, aside = 0) => {
    // The slant of 26 across and 68 down has a length of about 73, so these are steps of one pixel
    // along the leg.
    const [dx, dy] = [(side * 26) / length, 68 / length];
    // Goes down the leg by far and then across it by off, where a positive off leads to the right.
    // An aside of 3.4 with a width of 2 thus gives a strip from 1.4 to 5.4 right of the middle
    // line.
    const at = (far: number, off: number) => [x + dx * far + dy * off, y + dy * far - dx * off];
    return polygon([at(from, aside - wide), at(from, aside + wide), at(to, aside + end), at(to, aside - end)]);
  };
  // Pieces overlap by two where one part of a leg meets the next, so no gap opens between them.
  // The hinge comes last and hides the upper ends of both legs.
  c.fill([piece(-1, 0, 50, 5.6, 4.4), piece(-1, 48, length, 2.8, 1.2), piece(1, 0, 36, 5.6)], 'honey')
    .fill([piece(-1, 12, 48, 2, 1.6, 3.4), piece(1, 12, 34, 2, 2, 3.4)], 'copper')
    .fill(piece(1, 34, 58, 6.4), 'cherry')
    .fill(piece(1, 34, 58, 2.2, 2.2, -2), 'coral')
    .fill(piece(1, 58, length, 6.4, 0.8), 'cream')
    .fill([box(x - 4, 0, 8, 12), ellipse(x, y, 12)], 'honey')
    .fill(ellipse(x, y, 6), 'copper');
};

/**
 * The thickness goes inwards, so far remains the outer edge: radius 2.5 and thickness 1 leave a
 * hole of radius 1.5.
 */
const ring = (c: Canvas, x: number, y: number, far: number, thick: number, color: Color) =>
  c.fill([ellipse(x, y, far), without(ellipse(x, y, far - thick))], color);

const grid = () => {
  const c = new Canvas(320, 240);
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 320; x++) {
      // White where the lines below may shine, darker towards the middle, from where they come.
      const far = Math.max(Math.abs(x - 159.5) / 160, Math.abs(y - 119.5) / 120);
      // Eight steps up from the middle, in nested rectangles, because the larger of the two
      // distances counts. At far = 0.5 the product is 4.6, cut to 4, so step is 0.5; from about
      // 0.87 outwards it stays at 1.
      const step = Math.floor(Math.min(1, far * 1.15) * 8) / 8;
      c.set(x, y, mix('black', 'white', 0.08 + step * 0.92));
    }
  return c;
};

export const sparks: Pictures = {
  ibbBigblaster: bullet(
    [350, 40],
    c => {
      // Widest first, as each layer covers the middle of the last. The round end is centered at
      // 350 - half, so all four layers meet at the right edge.
      for (const [half, color] of [
        [20, 'signalBlue'],
        [16, 'signalCyan'],
        [11, 'ice'],
        [7, 'white'],
      ] as const)
        c.fill([box(0, 20 - half, 350 - half, half * 2), ellipse(350 - half, 20, half)], color);
    },
    0,
  ),
  ibbBigbolt: flying(
    [16, 200],
    3,
    2,
    (c, frame) => {
      // Straying by 4 and a radius of 4 on either side of x = 8 just fill the width of 16.
      // Widening one means narrowing the other.
      const line = bolt(`big ${frame}`, [8, 0], [8, 199], 4);
      c.fill(jagged(line, 4), 'fog').fill(jagged(line, 3), 'mist').fill(jagged(line, 1.8), 'white');
    },
    0,
  ),
  ibbBluelightning: flying([100, 65], 3, 2, storm, 0),
  ibbWhitelightning: flying(
    [100, 9],
    3,
    2,
    (c, frame) => {
      const line = bolt(`white ${frame}`, [0, 4.5], [98, 4.5], 3);
      c.fill(jagged(line, 1.2), 'signalCyan').fill(jagged(line, 0.7), 'white');
    },
    0,
  ),
  // A ball in which a bolt leaps to and fro.
  ibbLightning: flying(
    [10, 10],
    3,
    2,
    (c, frame) =>
      c
        .fill(ellipse(5, 5, 5), frame > 1 ? 'white' : 'mist')
        .fill(ellipse(5, 5, 4), 'slate')
        .rows(
          2,
          1,
          ['...ww.', '..ww..', '.ww...', 'wwwwww', '...ww.', '..ww..', '.ww...', '.w....'].map(row =>
            frame === 1 ? [...row].reverse().join('') : row,
          ),
        ),
    0,
  ),
  ibbBuzzlightning: flying(
    [14, 5],
    4,
    1,
    (c, frame) => {
      // Every row begins and ends at 2, so the two ends hold still while the middle jumps.
      const heights = [
        [2, 0, 4, 1, 2],
        [2, 4, 1, 3, 2],
        [2, 3, 0, 4, 2],
        [2, 1, 3, 0, 2],
      ][frame];
      // Five points 3.5 apart span the width of 14; the added half puts each on the middle of its
      // pixel row.
      const line = heights.map((y, index) => [index * 3.5, y + 0.5]);
      c.fill(jagged(line, 1), 'signalCyan').fill(jagged(line, 0.5), 'white');
    },
    0,
  ),
  ibbRadialshock: flying(
    [120, 120],
    6,
    2,
    (c, frame) => {
      // The ring grows from 10 to 60, which is half the canvas, in six frames.
      const far = 10 + frame * 10;
      const chance = random(`shock ${frame}`);
      // Point 30 repeats point 0 to close the ring. Both take the fixed radius far - 2, since two
      // random ones would differ and leave a gap.
      const line = Array.from({ length: 31 }, (_, index) => {
        const angle = ((index % 30) / 30) * Math.PI * 2;
        const radius = index % 30 ? far - 5 + chance() * 6 : far - 2;
        return [60 + Math.cos(angle) * radius, 60 + Math.sin(angle) * radius];
      });
      // The outer line thins from 2 to 1 as the ring grows, and still stays wider than the bright
      // one of 0.8. The last two frames are darker.
      c.fill(jagged(line, 2 - frame * 0.2), frame > 3 ? 'cobalt' : 'signalCyan').fill(
        jagged(line, 0.8),
        frame > 3 ? 'signalCyan' : 'white',
      );
    },
    0,
  ),
  ibbBeamcircle: bullet([40, 40], c => c.fill(ellipse(20, 20, 20), 'white'), 0),
  ibbBeamstrip: bullet(
    [64, 64],
    c => {
      // Bands along the beam; both ends meet, so it repeats without a seam.
      for (let y = 0; y < 64; y++)
        c.fill(box(0, y, 64, 1), mix('white', 'signalRed', 0.5 - 0.5 * Math.cos((Math.floor(y / 4) / 8) * Math.PI)));
    },
    0,
  ),
  ibbFadeline: bullet(
    [2, 100],
    c => {
      // Twenty steps of five rows, from 0 at the top to full strength at the bottom. The power
      // keeps the upper part faint: row 50 gets about 0.41 instead of 0.53.
      for (let y = 0; y < 100; y++) for (const x of [0, 1]) c.blend(x, y, 'white', (Math.floor(y / 5) / 19) ** 1.4);
    },
    0,
  ),
  ibbEyecone: bullet(
    [60, 50],
    c => {
      for (let y = 0; y < 50; y++)
        for (let x = 0; x < 60; x++) {
          // How far the pixel lies from the axis, as a share of half the cone's width there: 0 is
          // the axis, 1 the edge. The tip is at the left, and at the last column half the width is
          // about 24.6, just within the picture.
          const aside = Math.abs(y + 0.5 - 25) / ((x + 0.5) * Math.tan(Math.PI / 8));
          if (aside > 1) continue;
          // The rim and the last two columns are solid; inside, the strength drops every ten
          // columns, from 0.85 at the tip to 0.4.
          if (aside > 0.86 || x > 57) c.set(x, y, 'white');
          else c.blend(x, y, 'honey', 0.85 - Math.floor(x / 10) * 0.09);
        }
    },
    0,
  ),
  ibbArccircle: bullet(
    [24, 24],
    c => {
      // Both arcs have their center outside the picture, at (-5, 29), and pass through its middle
      // at radius 24. The long thin one comes first, so the short thick one covers its middle.
      // Steps of 0.01 and 0.5 stay below a pixel and leave no holes.
      for (const [half, thick] of [
        [0.62, 2],
        [0.34, 4],
      ] as const)
        for (let angle = -half; angle <= half; angle += 0.01)
          for (let far = 24; far < 24 + thick; far += 0.5)
            c.set(
              12 + Math.cos(angle - Math.PI / 4) * far - 17,
              12 + Math.sin(angle - Math.PI / 4) * far + 17,
              thick > 2 ? 'white' : 'mist',
            );
    },
    0,
  ),
  // Goes straight to still, as the grid fills a canvas of its own and wants no line round it.
  ibbHypergrid: () => still(grid()),
  ibbUltima: bullet(
    [36, 15],
    c =>
      c
        .fill([blob('0,7.5 10,2 24,0.5 33,4 36,7.5 33,11 24,14.5 10,13')], 'mist')
        .fill([blob('2,7.5 14,4 25,3 32,5.5 34,7.5 32,9.5 25,12 14,11')], 'white')
        .fill([box(0, 3, 8, 1), box(3, 11, 6, 1)], 'mist'),
    0,
  ),
  ibbWave: flying(
    [30, 20],
    4,
    3,
    (c, frame) => {
      // Exactly one wave fits the 30 pixels, and each frame moves it by a quarter, so the fourth
      // leads back into the first.
      const line = Array.from({ length: 16 }, (_, index) => [
        index * 2,
        10 + Math.sin((index / 15) * Math.PI * 2 + (frame / 4) * Math.PI * 2) * 6,
        2,
      ]);
      c.fill(rope(line), 'mist').fill(rope(line.map(([x, y]) => [x, y - 0.5, 1.1])), 'white');
    },
    1,
  ),
  ibbWaterwall: flying(
    [100, 77],
    4,
    4,
    (c, frame) => {
      // Bath water, pale enough for every light that falls on it: deeper below, and full of soap.
      const water = [mix('white', 'ice', 0.5), 'ice', mix('ice', 'sky', 0.3), mix('ice', 'sky', 0.55)] as const;
      for (let x = 0; x < 100; x++) {
        // A wave is 25 long and each frame shifts it by 6.25, so four frames close the loop, and
        // four waves fill the width without a seam at the sides. The crest lies between 0 and 6.
        const crest = Math.round(3 + Math.sin(((x + frame * 6.25) / 25) * Math.PI * 2) * 2.6);
        for (const [depth, tone] of water.entries()) {
          // Each tone fills down to the bottom and the next covers its lower part, so the borders
          // between them follow the crest.
          const top = crest + [0, 7, 22, 44][depth];
          c.fill(box(x, top, 1, Math.max(0, 77 - top)), tone);
        }
        c.fill(box(x, crest, 1, 3), 'white');
      }
      // The seed leaves out the frame on purpose: the bubbles must keep their places and sizes
      // from one frame to the next, and only bob.
      const chance = random('bath');
      for (let bubble = 0; bubble < 11; bubble++) {
        const [x, y, radius] = [chance.int(5, 95), chance.int(14, 72), chance.int(1, 3) + 0.5];
        // Adding the bubble's number puts neighbors out of step, so they don't all rise at once.
        const up = y - [0, 1, 2, 1][(frame + bubble) % 4];
        if (radius < 2) c.fill(box(x, up, 2, 2), 'white');
        else ring(c, x, up, radius, 1, 'white');
      }
    },
    0,
  ),
  // The badge on Blushwing's ships. Its white middle hurts; the points have blushed.
  ibbBlushstar: bullet(
    [12, 12],
    c =>
      c.rows(1, 1, [
        '....RR....',
        '....uu....',
        '...uuuu...',
        'RuuwwwwuuR',
        '.RuwwwwuR.',
        '..uwwwwu..',
        '..uwwwwu..',
        '.RuuRRuuR.',
        '.RR....RR.',
      ]),
    0,
  ),
  // It turns about its needle, in the middle. Whirling and half clear, only a few large shapes stay clean.
  ibbCirclestar: bullet([176, 176], compasses),
  ibbGalaxystar: bullet(
    [64, 64],
    c =>
      c
        .fill(star(32, 32, 32, 8, 0.3), 'fog')
        .fill(star(32, 32, 27, 8, 0.34, Math.PI / 8), 'mist')
        .fill(star(32, 32, 22, 8, 0.4), 'white'),
    0,
  ),
  ibbExShine: flying(
    [4, 4],
    5,
    2,
    (c, frame) => {
      const middle = box(1, 1, 2, 2);
      const cross = [box(0, 1, 4, 2), box(1, 0, 2, 4)];
      // Grows from a dot through a cross to a full square and back. Only the full square is white
      // all over; the first and last dots stay yellow.
      c.fill([[middle], cross, [box(0, 0, 4, 4)], cross, [middle]][frame], frame === 2 ? 'white' : 'signalYellow');
      // Whatever shines has a white heart, as all that hurts.
      if (frame % 2) c.fill(middle, 'white');
    },
    0,
  ),
  // The light that Tavrin's sword sheds: it twinkles as long as it hurts, and leaves dust, which doesn't.
  ibbGlint: flying(
    [24, 24],
    5,
    2,
    (c, frame) => {
      // The dust leaves before the outline is drawn, so it has no ink round it as the star has.
      if (frame === 4) {
        c.fill(box(11, 11, 2, 2), 'white');
        return;
      }
      const far = [8, 10, 12, 10][frame];
      c.fill(star(12, 12, far, 4, 0.34), 'honey')
        .fill(star(12, 12, far - 2.5, 4, 0.4), 'white')
        .outline('ink');
    },
    0,
  ),
  ibbExTiny3: flying([40, 40], 3, 3, (c, frame) => sparkle(c, 20, 20, [12, 20, 16][frame]), 0),
  ibbGlitter: flying([14, 14], 3, 2, (c, frame) => sparkle(c, 7, 7, [7, 5, 6][frame]), 0),
  // Its tips are as blue as Zeffa, from whose antenna it comes.
  ibbPlusSign: bullet(
    [8, 8],
    c => c.fill([box(3, 0, 2, 8), box(0, 3, 8, 2)], 'sky').fill([box(3, 1, 2, 6), box(1, 3, 6, 2)], 'white'),
    0,
  ),
  // Three of the eyes that a snail carries on stalks: asleep, half asleep, awake.
  ibbCircle1: bullet([8, 8], c => snailEye(c, 4).rows(1, 4, ['o....o', '.oooo.']), 0),
  ibbCircle2: bullet(
    [10, 10],
    c => snailEye(c, 5).rows(1, 4, ['PPPPPPPP', 'wwaooaff', 'wwaooaff', '.wwaaff.', '..wfff..']),
    0,
  ),
  ibbCircle3: bullet(
    [14, 14],
    c =>
      snailEye(c, 7).rows(1, 4, [
        '.PPPPPPPPPP.',
        'wwwaaaaaawff',
        'wwaawooppaff',
        'wwaaoooopaff',
        'wwaaoooopaff',
        'wwwapoopawff',
        '.wwwappaffF.',
        '..wwwwfffF..',
        '...wwffFF...',
      ]),
    0,
  ),
  ibbCircle4: bullet(
    [16, 16],
    c =>
      c
        .part(['blush', 'white', 'white'], ellipse(8, 8, 7), { depth: 2, line: false })
        .fill(ellipse(11, 8, 3), 'cherry')
        .fill(ellipse(11.5, 8, 1.6), 'ink')
        .fill([rope('2,5,.4 5,6,.4'), rope('2,11,.4 5,10,.4')], 'coral'),
    1,
  ),
};
