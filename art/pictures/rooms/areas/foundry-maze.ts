/*
 * Paints a dark maze in which each lamp lights up something to know it by, and a ferry that is
 * still being built. mazeLamps, from the game's content, gives place, color and the name of a
 * sight; sights holds the drawing for each name and where its foot belongs. furnishMaze first
 * tints the surroundings of all lamps and then sets things and lamps on top, while mazeLights
 * derives the light on the ground from the same two tables, so that picture and light agree.
 * litterMaze, crawl and ferry are separate calls that take nothing from it.
 */
import {
  blob,
  box,
  Canvas,
  type Color,
  ellipse,
  lightness,
  mix,
  pair,
  points,
  polygon,
  type Ramp,
  rope,
  solid,
  where,
} from '#art/kit';
import { ferryWindows, glowWorms, HONEY, mazeLamps } from '#content/foundry/stage/maze-lamps';
import { stuff } from '../../materials';
import type { Spot } from '../light';
import type { Room } from '../painter';
import type { Site } from '../site';
import { moonLamp } from './foundry-sights';
import { chain } from './foundry-works';

// The dark maze: what each lamp shows, so that one knows the place again, and the ferry in the middle.

type Sight = (typeof mazeLamps)[number][3];

/** Where the foot of a thing stands, seen from its lamp. */
type Placed = readonly [dx: number, dy: number, draw: () => Canvas];

/** Pixels from a lamp down to the foot of a high wall, and of a low one. */
const HIGH = 33;
const LOW = 32;
/** What reaches down further than this hangs in the air. */
const FREE = 45;

/**
 * Takes points written as 'x,y x,y' and gives each the same thickness. Like boot, it draws on c
 * itself and hands it back, so callers may chain it or ignore the result.
 */
const line = (c: Canvas, source: string, color: Color, thick = 0.5): Canvas =>
  c.fill(rope(points(source).map(([x, y]) => [x, y, thick])), color);

/**
 * y is the row below the sole and x the left side of the shaft; the toe sticks out two pixels
 * further left. With y equal to the canvas height, 28 in the raincoat, the boot stands on the last
 * row.
 */
const boot = (c: Canvas, x: number, y: number, ramp: Ramp): Canvas =>
  c.part(ramp, [box(x, y - 7, 5, 7), box(x - 2, y - 3, 7, 3)], { depth: 1, line: 'ink' });

/**
 * Draws one side of the wings and lets pair mirror it at x, so only the left half is written down.
 * The body comes last and covers the seam. size stretches the wings' offsets and radii alike: at
 * 1.1 around x = 14 they end 10.9 * 1.1, about 12 pixels to the left, which just fits the canvas.
 */
function moth(c: Canvas, x: number, y: number, size: number, ramp: Ramp): void {
  c.part(
    ramp,
    pair(
      x,
      ellipse(x - 5.5 * size, y - 2 * size, 5.4 * size, 4.4 * size),
      ellipse(x - 4 * size, y + 4 * size, 3.4 * size, 3.6 * size),
    ),
    { depth: 2, line: 'ink' },
  )
    .fill(pair(x, ellipse(x - 6 * size, y - 2 * size, 1.8 * size)), 'plum')
    .fill(pair(x, ellipse(x - 6 * size, y - 2 * size, 0.8 * size)), 'honey')
    .part(stuff.sand, ellipse(x, y + 1, 1.6 * size, 5 * size), { depth: 1, line: 'ink' });
}

/**
 * x is the middle of the stem, high the whole height and wide half the cap. The height is counted
 * from the bottom of the canvas, so a mushroom stands on the ground whatever its size: high 38 on
 * a canvas of 44 begins at row 6. The cap is an ellipse cut off at top + 9, which makes its
 * underside flat, and it hides the stem's upper end, which begins at top + 6.
 */
function mushroom(c: Canvas, x: number, high: number, wide: number): void {
  const top = c.height - high;
  c.part(stuff.cream, box(x - 2.5, top + 6, 5, high - 6), { depth: 2, line: 'ink' }).part(
    stuff.cherry,
    where((i, j) => j < top + 9 && ((i - x) / wide) ** 2 + ((j - top - 9) / 8) ** 2 < 1),
    { depth: 3, line: 'ink' },
  );
  for (const [i, j, size] of [
    [-0.5, 6, 1.6],
    [0.1, 3, 1.4],
    [0.55, 6.4, 1.2],
  ] as const)
    c.fill(ellipse(x + i * wide, top + j, size), 'cream');
}

/**
 * Each entry holds the foot's distance from the lamp, across and down, and a function that draws
 * the thing. Drawing waits for furnishMaze and makes a new canvas each time, so lamps with the
 * same sight don't share one. Sizes matter: a canvas is centered by its width and placed by its
 * height, so a changed height moves its top and not its foot.
 */
const sights: Readonly<Record<Sight, Placed>> = {
  /** The one who lives in the gauge, and sees everybody twice. */
  fish: [
    0,
    HIGH - 1,
    () => {
      // Rim, black, dark water, light water, each inside the last. The light part repeats the
      // ellipse of the petrol one with y < 9 added: change the two together, or the water spills
      // over the rim.
      const c = new Canvas(52, 27)
        .part(stuff.copper, [ellipse(26, 13.5, 24, 13)], { depth: 3, line: 'ink' })
        .fill(ellipse(26, 13.5, 21, 10.5), 'ink')
        .fill(ellipse(26, 13.5, 20, 9.5), 'petrol')
        .fill(
          where((x, y) => y < 9 && ((x - 26) / 20) ** 2 + ((y - 13.5) / 9.5) ** 2 < 1),
          'teal',
        );
      line(c, '13,21 12,16 14,12', 'leaf', 0.9);
      line(c, '37,22 39,17 37,13 38,10', 'leaf', 0.9);
      return c
        .part(stuff.coral, [ellipse(25, 14, 7, 4.6), polygon('30,14 37,9 35,14 37,19')], { depth: 2, line: 'ink' })
        .fill(box(20, 12, 2, 2), 'white')
        .fill(box(20, 13, 1, 1), 'ink')
        .fill([box(15, 10, 2, 2), box(13, 7, 1, 1)], 'ice');
    },
  ],
  roses: [
    0,
    HIGH,
    () => {
      const c = new Canvas(62, 30);
      for (const way of ['4,30 10,20 22,16 30,20 44,13 58,17', '30,30 31,20 36,10 50,6', '24,30 18,18 12,8'])
        line(c, way, 'moss', 1.1);
      for (const [x, y] of [
        [5, 23],
        [19, 12],
        [27, 22],
        [39, 20],
        [45, 5],
        [57, 21],
        [33, 9],
        [15, 24],
      ])
        c.part(stuff.leaf, ellipse(x, y, 3.6, 2.2), { depth: 1, line: 'ink' });
      for (const [x, y, size] of [
        [11, 9, 5.4],
        [24, 17, 4.6],
        [37, 12, 5.6],
        [52, 10, 5],
        [47, 21, 4],
        [8, 23, 3.6],
      ])
        c.part(stuff.rose, ellipse(x, y, size), { depth: 2, line: 'ink' })
          .fill(ellipse(x, y, size * 0.5), 'magenta')
          .fill(box(x - 1, y - 1, 2, 2), 'blush');
      return c.outline('ink');
    },
  ],
  /** Hung up to dry, nine years ago. */
  raincoat: [
    0,
    HIGH + 1,
    () => {
      const c = new Canvas(48, 28)
        .part(stuff.copper, box(2, 2, 44, 3), { depth: 1, line: 'ink' })
        .part(stuff.orchid, [polygon('10,8 3,19 7,22 12,13'), polygon('20,8 27,19 23,22 18,13')], {
          depth: 1,
          line: 'ink',
        })
        .part(stuff.orchid, polygon('10,7 20,7 23,25 7,25'), { depth: 2, line: 'ink' })
        .part(stuff.orchid, ellipse(15, 6.5, 4.6, 3.6), { depth: 1, line: 'ink' })
        .fill(box(15, 10, 1, 13), 'violet')
        .fill([box(16, 12, 1, 2), box(16, 16, 1, 2), box(16, 20, 1, 2)], 'honey')
        .fill(box(36, 5, 1, 4), 'ink');
      boot(c, 33, 28, stuff.honey);
      return boot(c, 41, 28, stuff.honey).outline('ink');
    },
  ],
  moths: [
    0,
    HIGH + 5,
    () => {
      const c = new Canvas(72, 36);
      moth(c, 14, 15, 1.1, stuff.lilac);
      moth(c, 55, 12, 1.25, stuff.bone);
      moth(c, 35, 28, 0.8, stuff.lilac);
      return c.outline('ink');
    },
  ],
  /** For whoever comes by: the pot has been refilled. */
  tea: [
    0,
    HIGH - 1,
    () => {
      const c = new Canvas(56, 25)
        .part(stuff.clay, box(4, 2, 48, 21), { depth: 2, line: 'ink' })
        .fill(box(7, 4, 42, 15), 'bark')
        .part(stuff.mint, [ellipse(22, 13, 7, 6), polygon('28,12 35,7 34,10 29,16')], { depth: 2, line: 'ink' })
        .part(stuff.mint, ellipse(22, 7, 2.6, 1.6), { depth: 1, line: 'ink' })
        .fill([box(18, 12, 2, 2), box(22, 14, 2, 2), box(24, 10, 2, 2)], 'cherry')
        .part(stuff.cream, box(40, 13, 6, 6), { depth: 1, line: 'ink' })
        .fill(box(46, 14, 2, 3), 'sand')
        .part(stuff.sand, box(1, 19, 54, 4), { depth: 1, line: 'ink' });
      line(c, '42,11 44,9 42,6 44,4', 'mist');
      return c.outline('ink');
    },
  ],
  anchor: [
    14,
    60,
    () => {
      const c = new Canvas(44, 66)
        .part(stuff.copper, rope('8,42,2 12,55,2.6 22,60,3 32,55,2.6 36,42,2'), { depth: 2, line: 'ink' })
        .part(stuff.copper, [polygon('2,46 8,34 14,46'), polygon('30,46 36,34 42,46')], { depth: 2, line: 'ink' })
        .part(stuff.copper, [box(20, 20, 5, 40), box(11, 25, 23, 4)], { depth: 2, line: 'ink' })
        .part(stuff.copper, ellipse(22.5, 16, 5), { depth: 2, line: 'ink' })
        .fill(ellipse(22.5, 16, 2.2), 'ink');
      // Links at rows 0, 5 and 10, four high. The last ends at row 13 and overlaps the ring, whose
      // top is at 11.
      for (let y = 0; y < 11; y += 5) c.part(stuff.steel, box(21, y, 3, 4), { depth: 1, line: 'ink' });
      return c.outline('ink');
    },
  ],
  /** Somebody sits there and waits to be pushed. */
  swing: [
    1,
    58,
    () => {
      const c = new Canvas(40, 64)
        .fill([box(7, 0, 1, 56), box(32, 0, 1, 56)], 'sand')
        .part(stuff.clay, box(3, 56, 34, 4), { depth: 1, line: 'ink' })
        .part(stuff.sand, [ellipse(15, 30, 3), ellipse(25, 30, 3)], { depth: 1, line: 'ink' })
        .part(stuff.sand, [ellipse(20, 48, 7, 8)], { depth: 2, line: 'ink' })
        .part(stuff.sand, [ellipse(20, 35, 7.4, 6.4)], { depth: 2, line: 'ink' })
        .part(stuff.sand, [ellipse(14, 58, 3, 4), ellipse(26, 58, 3, 4)], { depth: 1, line: 'ink' })
        .fill(ellipse(20, 37.5, 3, 2.2), 'cream')
        .fill([box(17, 33, 2, 2), box(22, 33, 2, 2), box(19, 36, 2, 1)], 'ink')
        .fill([polygon('20,42 15,39 15,45'), polygon('20,42 25,39 25,45')], 'cobalt');
      return c.outline('ink');
    },
  ],
  /** A bed for whoever gives up for today. */
  bunk: [
    0,
    LOW - 2,
    () => {
      const c = new Canvas(58, 20)
        .part(stuff.clay, [box(1, 1, 4, 19), box(53, 5, 4, 15), box(1, 14, 56, 4)], { depth: 1, line: 'ink' })
        .part(stuff.cream, ellipse(11, 9, 6, 4), { depth: 1, line: 'ink' })
        .part(stuff.rose, [box(17, 7, 36, 8), ellipse(22, 8, 6, 3)], { depth: 1, line: 'ink' });
      const patches = ['honey', 'teal', 'blush', 'cobalt'] as const;
      // Nine by two squares of 4 fill the blanket's 36 by 8 exactly. Only every other square is
      // colored, and the index picks a pair for each row: teal and cobalt above, blush and honey
      // below.
      for (let i = 0; i < 9; i++)
        for (let j = 0; j < 2; j++) if ((i + j) % 2) c.fill(box(17 + i * 4, 7 + j * 4, 4, 4), patches[(i + j * 2) % 4]);
      return c.outline('ink');
    },
  ],
  kite: [
    8,
    71,
    () => {
      const c = new Canvas(48, 62);
      line(c, '24,36 20,44 27,50 22,60', 'bone');
      for (const [x, y, color] of [
        [20, 44, 'coral'],
        [27, 50, 'aqua'],
        [22, 58, 'coral'],
      ] as const)
        c.fill(
          [
            polygon([
              [x, y],
              [x - 4, y - 3],
              [x - 4, y + 3],
            ]),
            polygon([
              [x, y],
              [x + 4, y - 3],
              [x + 4, y + 3],
            ]),
          ],
          color,
        );
      return c
        .part(stuff.coral, polygon('24,2 40,17 24,37 8,17'), { depth: 2, line: 'ink' })
        .fill([polygon('24,3 39,17 24,17'), polygon('24,36 9,17 24,17')], 'cream')
        .fill([box(23, 3, 1, 33), box(9, 17, 30, 1)], 'bark')
        .fill(polygon('30,24 36,21 31,28'), 'ink')
        .outline('ink');
    },
  ],
  /** Whoever called has stopped to wait for an answer. */
  telephone: [
    0,
    HIGH + 4,
    () => {
      const c = new Canvas(32, 29)
        .part(stuff.cherry, box(5, 2, 17, 19), { depth: 2, line: 'ink' })
        .part(stuff.cream, ellipse(13.5, 13, 5.4), { depth: 1, line: 'ink' })
        .fill(ellipse(13.5, 13, 1.6), 'cherry')
        .fill([box(7, 1, 3, 3), box(17, 1, 3, 3)], 'fog');
      line(c, '21,18 25,20 23,15 27,17 26,11 28,14', 'ink', 0.8);
      return c.part(stuff.cherry, rope('26,15,2.4 28,20,1.4 26,26,2.4'), { depth: 1, line: 'ink' }).outline('ink');
    },
  ],
  cage: [
    -8,
    57,
    () => {
      const c = new Canvas(42, 62)
        .fill(box(20, 0, 2, 18), 'fog')
        .part(stuff.honey, box(5, 53, 32, 5), { depth: 1, line: 'ink' });
      // The bars' tops follow a flattened circle with radius 16: the one at 20 begins at row 19,
      // the one at 5 at row 27, and all end at row 53, on the cage's floor. 30 is left out, which
      // leaves the doorway between 27 and 34. An x more than 16 away from 20.5 would put a
      // negative number under the root.
      for (const x of [5, 10, 15, 20, 25, 35])
        c.fill(
          box(
            x,
            30 - Math.round(Math.sqrt(256 - (x - 20.5) ** 2) * 0.7),
            2,
            24 + Math.round(Math.sqrt(256 - (x - 20.5) ** 2) * 0.7),
          ),
          'amber',
        );
      line(c, '5,30 7,23 13,19 21,17 29,19 35,23 37,30', 'honey', 1.1);
      // The door is open, and the perch still moves.
      return c
        .fill(box(5, 36, 32, 1), 'copper')
        .fill(box(27, 38, 8, 15), 0)
        .part(stuff.honey, polygon('36,38 41,41 41,56 36,53'), { depth: 1, line: 'ink' })
        .fill(box(10, 44, 14, 2), 'clay')
        .part(stuff.ice, polygon('14,52 20,47 22,52'), { depth: 1, line: 'ink' })
        .outline('ink');
    },
  ],
  /** Two children, one of them with horns, and where the third one hides. */
  drawing: [
    0,
    HIGH - 2,
    () => {
      const c = new Canvas(62, 27)
        .part(stuff.clay, box(1, 1, 60, 25), { depth: 2, line: 'ink' })
        .fill(box(4, 4, 54, 19), 'pitch');
      for (const x of [14, 28]) {
        c.fill(ellipse(x, 10, 3.4), 'bone').fill(ellipse(x, 10, 2.2), 'pitch');
        line(c, `${x},13 ${x},18`, 'bone');
        line(c, `${x},18 ${x - 2},22`, 'bone');
        line(c, `${x},18 ${x + 2},22`, 'bone');
      }
      line(c, '9,17 14,15 21,17 28,15 33,12', 'bone');
      line(c, '26,7 24,4', 'salmon');
      line(c, '30,7 32,4', 'salmon');
      line(c, '40,22 40,13 46,8 52,13 52,22', 'sky');
      c.fill([box(44, 14, 2, 2), box(48, 14, 2, 2)], 'honey').fill(ellipse(53, 7, 2), 'honey');
      return c.fill(box(6, 23, 5, 2), 'bone').outline('ink');
    },
  ],
  /** Those who live behind it are out, but they have left the milk. */
  smallDoor: [
    0,
    HIGH,
    () =>
      new Canvas(48, 24)
        .part(stuff.cherry, [ellipse(20, 9, 8), box(12, 9, 16, 15)], { depth: 2, line: 'ink' })
        .fill([ellipse(20, 9.5, 6), box(14, 9, 12, 15)], 'jade')
        .fill(box(20, 5, 1, 19), 'moss')
        .fill(ellipse(20, 9, 2.4), 'honey')
        .fill(box(23, 16, 2, 2), 'honey')
        .part(stuff.cherry, box(9, 21, 22, 3), { depth: 1, line: 'ink' })
        .part(stuff.white, [box(36, 15, 4, 9), box(37, 12, 2, 3)], { depth: 1, line: 'ink' })
        .part(stuff.clay, box(3, 17, 5, 7), { depth: 1, line: 'ink' })
        .fill([ellipse(4, 14, 2), ellipse(7, 15, 2)], 'rose')
        .outline('ink'),
  ],
  bench: [
    -2,
    HIGH,
    () =>
      new Canvas(50, 21)
        .part(stuff.clay, [box(3, 1, 44, 4), box(3, 7, 44, 3), box(6, 1, 3, 19), box(41, 1, 3, 19)], {
          depth: 1,
          line: 'ink',
        })
        .part(stuff.sand, box(1, 12, 48, 4), { depth: 1, line: 'ink' })
        .part(stuff.cherry, box(11, 8, 13, 5), { depth: 1, line: 'ink' })
        .part(stuff.cherry, box(11, 5, 13, 4), { depth: 1, line: 'ink' })
        .fill([box(14, 5, 2, 8), box(19, 5, 2, 8)], 'cream')
        .outline('ink'),
  ],
  /** Somebody has counted the days here, and one day had better things to do. */
  days: [
    0,
    LOW - 4,
    () => {
      const c = new Canvas(66, 19).part(stuff.iron, box(1, 1, 64, 17), { depth: 1, line: 'ink' });
      // Five groups above and four below. A whole group is four strokes and one across; the last
      // group below stops at two. That makes eight whole groups and two strokes, 42 in all.
      for (let row = 0; row < 2; row++)
        for (let five = 0; five < 5 - row; five++) {
          const [x, y] = [5 + five * 12, 3 + row * 7];
          const whole = row === 0 || five < 3;
          for (let i = 0; i < (whole ? 4 : 2); i++) c.fill(box(x + i * 2, y, 1, 5), 'bone');
          if (whole) line(c, `${x - 1},${y + 4} ${x + 8},${y + 1}`, 'bone');
        }
      return c.outline('ink');
    },
  ],
  /** Somebody patient has got this far. The wool would do for the rest of the way. */
  scarf: [
    4,
    58,
    () => {
      const c = new Canvas(50, 50).part(stuff.aqua, box(6, 6, 24, 18), { depth: 2, line: 'ink' });
      // Each row of knitting is six pixels high. The coral band must be filled before the stitches
      // of its row, or it would hide them.
      for (let row = 0; row < 3; row++) {
        if (row === 1) c.fill(box(6, 12, 24, 6), 'coral');
        // Stitches, each a small v.
        for (let x = 7; x < 29; x += 4)
          c.fill(
            [box(x, 7 + row * 6, 1, 2), box(x + 1, 9 + row * 6, 1, 2), box(x + 2, 7 + row * 6, 1, 2)],
            row === 1 ? 'wine' : 'petrol',
          );
      }
      // The thread runs from the last row to the ball, in which the other needle waits.
      line(c, '7,24 5,32 10,39 20,42', 'aqua', 0.9);
      // The ball comes after the thread and hides its end at 20,42. The needle in the ball has to
      // wait until the ball is wound.
      c.part(stuff.sand, rope('3,5,1.1 36,5,1.1'), { depth: 0, line: 'ink' })
        .part(stuff.cherry, ellipse(36, 5, 2.6), { depth: 1, line: 'ink' })
        .part(stuff.aqua, ellipse(27, 36, 12), { depth: 4, line: 'ink' });
      for (const way of [
        '17,31 26,27 36,30',
        '15,36 26,31 38,35',
        '17,43 27,36 38,40',
        '20,27 18,36 23,47',
        '24,25 23,36 29,47',
      ])
        line(c, way, 'petrol', 0.6);
      return c
        .part(stuff.sand, rope('29,35,1.1 44,19,1.1'), { depth: 0, line: 'ink' })
        .part(stuff.cherry, ellipse(44, 18, 2.6), { depth: 1, line: 'ink' })
        .outline('ink');
    },
  ],
  /** It has grown out of a chimney, towards the only light it knows. */
  tree: [
    -6,
    96,
    () => {
      const c = new Canvas(78, 94)
        .part(stuff.rust, [box(22, 78, 24, 16), box(19, 75, 30, 5)], { depth: 4, line: 'ink' })
        .part(stuff.clay, [rope('34,80,4.4 32,62,3.4 38,46,3 46,32,2'), rope('33,64,2.4 22,50,2 16,40,1.4')], {
          depth: 2,
          line: 'ink',
        });
      // Each tuft is a flat ellipse with a smaller circle low on either side, and later tufts lie
      // in front. A pine edge keeps them apart without the hard ink that outline puts around the
      // whole tree.
      for (const [x, y, size] of [
        [16, 38, 12],
        [58, 40, 13],
        [30, 24, 14],
        [52, 20, 14],
        [41, 37, 13],
      ])
        c.part(
          stuff.leaf,
          [
            ellipse(x, y, size, size * 0.78),
            ellipse(x - size * 0.5, y + 3, size * 0.6),
            ellipse(x + size * 0.5, y + 3, size * 0.6),
          ],
          { depth: 4, line: 'pine' },
        );
      for (const [x, y] of [
        [14, 42],
        [27, 27],
        [40, 42],
        [50, 16],
        [60, 44],
        [66, 34],
        [44, 29],
      ])
        c.part(stuff.coral, ellipse(x, y, 3), { depth: 1, line: 'pine', raw: true });
      return c.outline('ink');
    },
  ],
  /** It has seen many go by, and is surprised each time. */
  face: [
    0,
    HIGH + 3,
    () => {
      const c = new Canvas(58, 28).part(stuff.copper, [box(3, 4, 52, 22), ellipse(29, 6, 20, 5)], {
        depth: 3,
        line: 'ink',
      });
      for (const [x, look] of [
        [17, 2],
        [41, 1],
      ])
        c.fill(ellipse(x, 12, 7), 'ink')
          .fill(ellipse(x, 12, 6), 'cream')
          .fill(ellipse(x + look, 13, 2.2), 'ink')
          .fill(box(x + look - 1, 12, 1, 1), 'white');
      c.fill(ellipse(29, 21, 5, 3.6), 'ink').fill(ellipse(29, 22, 3, 2), 'wine');
      for (const x of [5, 51]) for (const y of [7, 22]) c.fill(box(x, y, 2, 2), 'honey');
      line(c, '11,4 16,2 21,3', 'bark', 0.9);
      line(c, '36,2 41,1 47,3', 'bark', 0.9);
      return c.outline('ink');
    },
  ],
  /** The ferry's. */
  propeller: [
    8,
    67,
    () => {
      const c = new Canvas(60, 60);
      for (let blade = 0; blade < 4; blade++) {
        const turn = (blade * Math.PI) / 2 + 0.5;
        // away is the distance from the hub and aside an angle off the blade's middle line. For
        // the first blade at(28, 0) is about 54.6, 43.4. No point goes further out than 28, so the
        // blades fit a canvas of 60 with its center at 30.
        const at = (away: number, aside: number) => [
          30 + Math.cos(turn + aside) * away,
          30 + Math.sin(turn + aside) * away,
        ];
        // The two edges differ, which gives the blade its curve. Its root, at 4, disappears under
        // the hub, whose radius is 6.
        c.part(stuff.copper, blob([at(4, -0.6), at(17, -0.44), at(28, 0), at(26, 0.46), at(14, 0.4), at(4, 0.6)]), {
          depth: 3,
          line: 'ink',
        });
      }
      return c.part(stuff.honey, ellipse(30, 30, 6), { depth: 2, line: 'ink' }).outline('ink');
    },
  ],
  /** Nobody has told them that the game is over. */
  curtain: [
    0,
    HIGH + 3,
    () => {
      const c = new Canvas(50, 28).part(stuff.honey, box(2, 1, 46, 3), { depth: 1, line: 'ink' });
      // The boots must be there before the curtain, which falls over their upper rows. The two
      // middle folds are one pixel shorter, right where the boots look out.
      boot(c, 21, 28, stuff.aqua);
      boot(c, 29, 28, stuff.aqua);
      for (let fold = 0; fold < 7; fold++)
        c.part(stuff.cherry, box(4 + fold * 6, 4, 6, fold === 3 || fold === 4 ? 20 : 21), { depth: 2, line: 'wine' });
      return c.fill(box(4, 21, 42, 1), 'honey').outline('ink');
    },
  ],
  /** One ferry, one window, and nobody before you. */
  booth: [
    26,
    LOW + 7,
    () => {
      const c = new Canvas(44, 52)
        .part(stuff.clay, box(5, 14, 34, 38), { depth: 3, line: 'ink' })
        .fill(box(10, 20, 24, 15), 'ink')
        .fill(box(11, 21, 22, 14), 'aqua')
        .fill(box(11, 21, 22, 4), 'ice')
        .part(stuff.violet, box(17, 26, 10, 9), { depth: 1, line: 'ink' })
        .fill(ellipse(22, 25, 3), 'sand')
        .part(stuff.sand, box(7, 34, 30, 4), { depth: 1, line: 'ink' })
        .part(stuff.honey, ellipse(31, 33, 2.4, 1.8), { depth: 1, line: 'ink' })
        .fill(box(13, 42, 18, 6), 'cream')
        .fill([box(15, 44, 6, 2), box(23, 44, 5, 2)], 'cherry');
      for (let stripe = 0; stripe < 6; stripe++)
        c.part(
          stripe % 2 ? stuff.white : stuff.violet,
          [box(2 + stripe * 7, 6, 7, 8), ellipse(5.5 + stripe * 7, 14, 3.5, 3)],
          {
            depth: 1,
            line: false,
          },
        );
      return c.outline('ink');
    },
  ],
  mushrooms: [
    0,
    LOW - 1,
    () => {
      const c = new Canvas(62, 44);
      mushroom(c, 13, 38, 12);
      mushroom(c, 49, 30, 12);
      mushroom(c, 31, 15, 8);
      return c.outline('ink');
    },
  ],
  /** Somebody has come down here, and gone on by foot. */
  parachute: [
    4,
    78,
    () => {
      const c = new Canvas(64, 74);
      for (const x of [5, 20, 44, 59]) line(c, `${x},30 32,58`, 'mist');
      c.part(
        stuff.white,
        where((x, y) => y < 30 + Math.sin(x / 3.2) * 1.6 && ((x - 32) / 30) ** 2 + ((y - 31) / 26) ** 2 < 1),
        { depth: 3, line: 'ink' },
      );
      for (const [from, to] of [
        [9, 17],
        [27, 37],
        [47, 55],
      ])
        c.each((value, x, y) => {
          // Undoes the curve of the canopy, so that stripes narrow towards its top. On row 31
          // nothing changes, and the stripe from 9 to 17 covers x = 9 to 16. On row 11 the canopy
          // has 0.64 of its width, and x = 21 counts as 32 - 10.5 / 0.64, about 15.6, which is
          // inside the same stripe. The 0.3 keeps the divisor from reaching zero at the crown.
          const bend = 32 + (x + 0.5 - 32) / Math.max(0.3, Math.sqrt(Math.max(0, 1 - ((y - 31) / 26) ** 2)));
          return value && y < 32 && bend > from && bend < to ? mix(value, 'violet', 0.75) : value;
        });
      return c
        .part(stuff.clay, box(25, 58, 15, 13), { depth: 3, line: 'ink' })
        .fill([box(25, 63, 15, 2), box(31, 58, 3, 13)], 'honey')
        .outline('ink');
    },
  ],
  valve: [
    0,
    HIGH + 5,
    () => {
      const c = new Canvas(36, 30)
        .part(stuff.coral, ellipse(18, 15, 14), { depth: 2, line: 'ink' })
        .fill(ellipse(18, 15, 10), 'ink');
      for (let spoke = 0; spoke < 5; spoke++) {
        // Minus a quarter turn, so the first spoke points up, to 18,4. Each ends 11 from the hub,
        // inside the rim that goes from 10 to 14.
        const turn = (spoke * Math.PI * 2) / 5 - Math.PI / 2;
        c.part(
          stuff.coral,
          rope([
            [18, 15, 1.4],
            [18 + Math.cos(turn) * 11, 15 + Math.sin(turn) * 11, 1.4],
          ]),
          { depth: 1, line: 'ink' },
        );
      }
      return c.part(stuff.honey, ellipse(18, 15, 3.6), { depth: 1, line: 'ink' }).outline('ink');
    },
  ],
  mirror: [
    0,
    HIGH + 3,
    () => {
      const c = new Canvas(26, 28)
        .part(stuff.honey, [ellipse(13, 12, 10, 12), box(6, 22, 14, 6)], { depth: 2, line: 'ink' })
        .fill(ellipse(13, 12, 7.4, 9.4), 'ink')
        .fill(ellipse(13, 12, 6.6, 8.6), 'sky');
      // A slanting gleam: the pixels whose x + y is near 20, kept inside the glass by repeating
      // its ellipse.
      c.fill(
        where((x, y) => Math.abs(x + y - 20) < 2 && ((x - 13) / 6.6) ** 2 + ((y - 12) / 8.6) ** 2 < 1),
        'white',
      );
      line(c, '18,6 14,12 17,15 13,20', 'navy');
      return c.outline('ink');
    },
  ],
  /** Packed for a ferry. */
  suitcases: [
    0,
    LOW,
    () =>
      new Canvas(62, 30)
        .part(stuff.cherry, [box(2, 12, 28, 18)], { depth: 3, line: 'ink' })
        .fill([box(7, 12, 3, 18), box(22, 12, 3, 18)], 'honey')
        .part(stuff.clay, [box(12, 9, 8, 3)], { depth: 1, line: 'ink' })
        .part(stuff.jade, box(33, 16, 24, 14), { depth: 3, line: 'ink' })
        .fill([box(38, 20, 5, 4), box(45, 23, 6, 4)], 'cream')
        .part(stuff.sand, box(36, 8, 18, 8), { depth: 2, line: 'ink' })
        .part(stuff.violet, [ellipse(45, 7, 8, 2), box(41, 1, 8, 6)], { depth: 1, line: 'ink' })
        .outline('ink'),
  ],
  /** The roundabout is gone. It hasn't noticed. */
  horse: [
    -11,
    60,
    () =>
      new Canvas(56, 68)
        .fill(box(27, 0, 3, 68), 'ink')
        .fill(box(28, 0, 1, 68), 'honey')
        .part(stuff.white, [rope('18,44,2.4 12,50,1.6 15,57,1.6'), rope('22,44,2.4 20,53,1.6 14,55,1.4')], {
          depth: 1,
          line: 'ink',
        })
        .part(stuff.white, [rope('40,44,2.4 46,49,1.6 43,56,1.6'), rope('36,44,2.4 38,52,1.6 34,57,1.4')], {
          depth: 1,
          line: 'ink',
        })
        .part(stuff.rose, rope('42,37,2 49,36,2.6 52,46,1'), { depth: 1, line: 'ink' })
        .part(stuff.white, [ellipse(29, 39, 15, 7.6), rope('18,38,6 13,28,4.4 12,22,4'), rope('12,22,4 5,27,2.6')], {
          depth: 3,
          line: 'ink',
        })
        .part(stuff.rose, rope('14,15,2 19,22,2.6 21,32,2'), { depth: 1, line: 'ink' })
        .part(stuff.cobalt, [ellipse(29, 35, 6, 4)], { depth: 1, line: 'ink' })
        .fill(box(9, 21, 2, 2), 'ink')
        .fill(box(28, 0, 1, 33), 'honey')
        .outline('ink'),
  ],
};

/** How far a lamp colors what is round it. */
const REACH = 52;

/** The ground and the walls near a lamp take its color, and what is black stays black. */
function bathe({ site }: Room, x: number, y: number, color: Color): void {
  // Goes through a square around the lamp and leaves out what is further away than REACH. Each
  // pixel is read and written in place, so where two lamps are close, the second colors what the
  // first has colored.
  for (let j = -REACH; j < REACH; j++)
    for (let i = -REACH; i < REACH; i++) {
      const near = 1 - Math.hypot(i + 0.5, j + 0.5) / REACH;
      const under = near > 0 ? solid(site.get(x + i, y + j)) : 0;
      // The pixel's own lightness decides how much of the lamp's color goes into the target, so
      // dark ones are pulled towards black and the drawing stays readable: 0.1 gives 0.23 of the
      // color, and from 0.37 on it stays at 0.85. Nearness then decides how far to go: 0.66 up to
      // 29 pixels from the lamp, about 0.35 at 40.
      if (under)
        site.set(
          x + i,
          y + j,
          mix(under, mix('black', color, Math.min(0.85, lightness(under) * 2.3)), Math.min(0.66, near * 1.5)),
        );
    }
}

/** Pixels that an arm with a lamp reaches out from the way. */
const ARM = 40;

/**
 * A lamp may be almost 12 pixels above the top of a wall and still count as being on it, but the
 * sides are strict. With base 100 and height 40, y from 49 to 99 will do.
 */
const isOnWall = ({ faces }: Room, x: number, y: number): boolean =>
  faces.some(({ base, from, height, to }) => x > from && x < to && y < base && y > base - height - 12);

/** Where there is no wall, an arm reaches out from the way. */
function hangOut({ floor, site }: Room, x: number, y: number): void {
  // Looks for ground 40 pixels to the left and otherwise goes right without looking. The arm grows
  // from the lamp outwards and stops at the first pixel of floor; if it meets none, it ends after
  // ARM pixels.
  const side = floor.has(x - ARM, y) ? -1 : 1;
  for (let away = 0; away < ARM && !floor.has(x + side * away, y); away++)
    site
      .box(x + side * away, y - 1, 1, 4, 'ink')
      .set(x + side * away, y, 'amber')
      .set(x + side * away, y + 1, 'copper');
}

/** Light falls on the ground before a wall, or beside the way. */
export const mazeLights = mazeLamps.map(([x, y, color, sight]): Spot => {
  // Worked out once on loading, which is why sights and FREE have to be defined further up. A
  // sight that hangs free, like the swing at 58, has its light 20 below the lamp; one at HIGH has
  // it at 33 + 12 = 45, in front of the wall's foot.
  const [, foot] = sights[sight];
  return { x, y: y + (foot > FREE ? 20 : foot + 12), rx: 84, ry: 62, strength: 0.85, warm: color === HONEY };
});

export function furnishMaze(room: Room): void {
  const { site } = room;
  // All the tinting comes first, in a pass of its own: a lamp that bathed its surroundings later
  // would also color the things and lamps its neighbors had already set down.
  for (const [x, y, color] of mazeLamps) bathe(room, x, y + 11, color);
  for (const [x, y, color, sight] of mazeLamps) {
    const [dx, dy, draw] = sights[sight];
    const thing = draw();
    if (!isOnWall(room, x, y)) hangOut(room, x, y);
    // Centered on the lamp but for dx, with y + dy as the row under its foot: the roses, 62 by 30
    // with dy 33, begin at x - 31, y + 3.
    site.put(thing, x + dx - (thing.width >> 1), y + dy - thing.height);
    moonLamp(site, x, y, color === HONEY ? 6 : 5, color);
  }
}

/** What has come to lie on the ground. */
export function litterMaze({ site }: Room): void {
  for (const [x, y] of points('392,47 401,58 409,44 415,66 424,52 431,61 438,46 447,55 454,49'))
    site.box(x, y, 3, 2, 'rose').set(x, y, 'blush');
  // A game for one, next to where two are drawn.
  for (const [x, y] of points('1022,54 1034,54 1046,48 1046,60 1058,54 1070,48 1070,60 1082,54'))
    for (let i = 0; i < 12; i++)
      for (let j = 0; j < 12; j++) if (i === 0 || j === 0 || i === 11 || j === 11) site.tint(x + i, y + j, 'bone', 0.5);
}

/** They are about as bright as a star, and nobody has told them which of them belong together. */
export function crawl(site: Site): void {
  // Sizes above 0.06 get a round glow: the two aqua boxes form a cross over the teal, which shows
  // only at the corners. The rest are a dot of 2 by 2 with one light pixel.
  for (const [x, y, size] of glowWorms)
    if (size > 0.06)
      site
        .box(x - 2, y - 2, 4, 4, 'teal')
        .box(x - 1, y - 2, 2, 4, 'aqua')
        .box(x - 2, y - 1, 4, 2, 'aqua')
        .box(x - 1, y - 1, 2, 2, 'white');
    else site.box(x - 1, y - 1, 2, 2, 'aqua').set(x - 1, y - 1, 'ice');
}

/** It hangs where it was built. On its left the ribs still wait for their plates. */
export function ferry(site: Site): void {
  const tone = (color: Color, near: number) => mix('ink', color, near);
  const plate: Ramp = [tone('petrol', 0.4), tone('petrol', 0.75), tone('aqua', 0.5)];
  const deck: Ramp = [tone('rust', 0.5), tone('rust', 0.9), tone('copper', 0.9)];
  const rib: Ramp = [tone('bark', 0.6), tone('clay', 0.7), tone('sand', 0.6)];
  const hull = blob('14,76 60,74 180,74 290,72 334,56 326,92 304,128 262,152 160,160 70,156 34,140 18,110');
  const c = new Canvas(344, 176)
    .part(deck, [box(206, 6, 26, 40), box(240, 14, 20, 30)], { depth: 5, line: 'ink' })
    .fill([box(206, 14, 26, 5), box(240, 20, 20, 4)], tone('cream', 0.6))
    .part(plate, box(56, 40, 226, 40), { depth: 4, line: 'ink' })
    .part(plate, hull, { depth: 8, line: 'ink' });
  // Plates, row by row.
  for (let y = 84; y < 160; y += 13)
    for (let x = 0; x < 344; x++) {
      // A seam every 13 rows, only where the ferry already has pixels, so nothing is drawn outside
      // it.
      if (c.get(x, y)) c.set(x, y, 'ink');
      // Joints every 34 pixels. As 13 is odd, y is even and odd in turn, which shifts every second
      // row by 17, like bricks: row 84 has joints at 0, 34 and 68, row 97 at 17 and 51. An even
      // step would line them all up.
      if ((x + (y % 2) * 17) % 34 === 0) for (let j = 1; j < 13; j++) if (c.get(x, y + j)) c.set(x, y + j, 'ink');
    }
  // The open part is painted on a sheet of its own, so that the ribs can be cut to a ragged edge
  // before they go onto the hull.
  const open = c.blank().fill(hull, 'ink');
  for (let x = 20; x < 96; x += 13)
    open.part(
      rib,
      rope([
        [x + 6, 76, 1.6],
        [x, 112, 1.8],
        [x + 12, 156, 1.6],
      ]),
      { depth: 1, line: false },
    );
  for (const y of [92, 120]) open.part(rib, box(14, y, 96, 3), { depth: 1, line: 'ink' });
  // Copies the open part over the plates, up to an edge in steps: 78 for rows 78 to 90, 89 for the
  // next 13, then 100, then 78 again. This has to follow the seams, which would otherwise cross
  // the ribs.
  for (let y = 78; y < 160; y++)
    for (let x = 0; x < 78 + (Math.floor(y / 13) % 3) * 11; x++) if (open.get(x, y)) c.set(x, y, open.get(x, y));
  c.fill(box(12, 76, 316, 3), tone('cream', 0.55));
  for (let x = 16; x < 330; x += 16) c.fill(box(x, 66, 1, 10), tone('mist', 0.5));
  c.fill(box(14, 66, 318, 1), tone('mist', 0.6));
  // The chains come before the hull, which covers what hangs behind it.
  for (const x of [40, 150, 300]) chain(site, 450 + x, 190, 268, 0.7);
  site.put(c.outline('ink'), 450, 200);
  // Windows are given in coordinates of the room, not of the ferry's canvas, so they go onto the
  // site after the hull. Each canvas is 16 wide and is moved by 8 to center it.
  for (const [x, y] of ferryWindows)
    site
      .put(
        new Canvas(16, 16)
          .part(stuff.copper, ellipse(8, 8, 7), { depth: 2, line: 'ink' })
          .fill(ellipse(8, 8, 5), 'aqua')
          .fill(ellipse(7.5, 7.5, 3.4), 'ice'),
        x - 8,
        y - 8,
      )
      .halo([x, y], 14, 'aqua', { strength: 0.25, rings: 2 });
}
