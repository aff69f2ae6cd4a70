/*
 * Paints a citadel's pictures from boxes, ellipses, ropes and per-pixel formulas, and gathers them
 * in one table keyed by picture name. Some entries pass a size and a painting callback to `prop`
 * or `moving`; others are functions that make their own `Canvas` when called and wrap it with
 * `still` or `animation`. Painting order does the work of depth: later fills cover earlier ones,
 * so moving a call can hide a part or uncover one. In several `moving` callbacks the frame number
 * picks a state or a different object rather than a moment in time, and the lists it indexes must
 * stay as long as the frame count given beside them. The groups share the ramps and small helpers
 * defined above their use, and are spread into `citadel` at the end.
 */
import {
  animation,
  archived,
  box,
  Canvas,
  type Color,
  ellipse,
  lathe,
  mix,
  polygon,
  type Ramp,
  rope,
  still,
  toneOf,
  where,
} from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { drawPerson } from '../people';
import { beds } from '../people/humans';
import { chanceAt } from '../sky';
import { lettering, wordIn } from '../ui/lettering';
import { couch } from './brumewick-rooms';
import { bin, plate } from './household';
import { drawHouse } from './houses';
import { skyline } from './skyline';

/**
 * These names are ramps of several tones, for `part`, `solid` and `post`. The same word in quotes
 * is one flat color, for `fill` and `set`, so `copper` and 'copper' can't be swapped.
 */
const { bark, cherry, clay, copper, coral, gold, ice, steel, white } = stuff;
const marble: Ramp = ['fog', 'mist', 'white'];

/**
 * Builds two entries for each layer, with the lit one taking the plain name: layer 3 gives
 * `iooCCity3` and `iooCCity3dark`, both 640 wide. The skyline itself is drawn only when an entry
 * is called.
 */
const city: Pictures = Object.fromEntries(
  (
    [
      [1, 400],
      [2, 480],
      [3, 640],
      [4, 960],
      [5, 1600],
    ] as const
  ).flatMap(([layer, width]) =>
    [true, false].map(lit => [`iooCCity${layer}${lit ? '' : 'dark'}`, () => still(skyline({ width, layer, lit }))]),
  ),
);

/** Twelve ships on their rounds: each is some household thing with a propeller. */
const ships: readonly ((c: Canvas) => unknown)[] = [
  c =>
    c
      .fill(ellipse(30, 14, 7, 3), 'mist')
      .set(37, 13, 'honey')
      .fill(box(20, 14, 5, 1), 'fog'),
  c =>
    c
      .fill(polygon('22,12 36,12 39,14 22,17'), 'mist')
      .fill(box(27, 9, 4, 3), 'fog')
      .set(38, 14, 'honey'),
  c => c.fill([ellipse(28, 11, 6, 4), box(25, 16, 7, 2)], 'mist').set(31, 16, 'honey'),
  c =>
    c
      .fill(box(21, 13, 18, 3), 'mist')
      .fill([box(23, 10, 2, 3), box(34, 10, 2, 3)], 'fog')
      .set(38, 14, 'honey'),
  c =>
    c
      .part(marble, ellipse(30, 14, 13, 6), { depth: 2 })
      .fill([box(26, 13, 2, 2), box(32, 13, 2, 2)], 'honey')
      .fill(polygon('17,14 10,9 10,19'), 'fog'),
  c =>
    c
      .part(copper, polygon('14,12 44,12 48,16 42,20 18,20'), { depth: 2 })
      .fill(box(22, 6, 2, 6), 'clay')
      .fill(polygon('24,5 36,8 24,11'), 'cream')
      .fill(box(40, 15, 3, 2), 'honey'),
  c =>
    c
      .part(stuff.teal, [ellipse(30, 15, 12, 8)], { depth: 3 })
      .fill(rope('18,13,1.4 10,8,1.4'), 'teal')
      .fill(ellipse(30, 6, 3, 1.6), 'copper')
      .fill([ellipse(34, 14, 2.4)], 'honey'),
  c =>
    c
      .part(stuff.cherry, [polygon('12,18 46,18 42,8 18,8')], { depth: 2 })
      .fill([box(20, 11, 4, 4), box(28, 11, 4, 4), box(36, 11, 4, 4)], 'honey')
      .fill(ellipse(30, 20, 14, 2), 'wine'),
  c =>
    c
      .part(marble, [polygon('6,17 40,10 56,15 40,22')], { depth: 3 })
      .fill(polygon('6,17 14,6 22,13'), 'fog')
      .fill(ellipse(44, 15, 4, 2.4), 'sky')
      .fill(box(20, 16, 12, 1), 'cherry'),
  c =>
    c
      .part(clay, [ellipse(30, 11, 21, 9)], { depth: 4 })
      .fill([rope('14,14,.6 24,22,.6'), rope('46,14,.6 36,22,.6')], 'sand')
      .part(copper, box(23, 21, 14, 6), { depth: 1 })
      .fill([box(26, 23, 2, 2), box(32, 23, 2, 2)], 'honey'),
  c =>
    c
      .part(stuff.cobalt, [box(10, 10, 34, 12), ellipse(44, 16, 8, 6)], { depth: 3 })
      .fill([box(14, 13, 5, 5), box(23, 13, 5, 5), box(32, 13, 5, 5)], 'honey')
      .fill(box(10, 20, 40, 1), 'white'),
  c =>
    c
      .part(stuff.violet, [polygon('8,16 22,8 46,9 56,16 44,22 20,22')], { depth: 3 })
      .part(['amber', 'honey', 'white'], ellipse(34, 9, 8, 5), { depth: 1 })
      .fill([ellipse(18, 17, 1.6), ellipse(26, 18, 1.6), ellipse(42, 18, 1.6)], 'mint'),
];

// The king's home, and what is left in it of four people.

const home: Pictures = {
  iooCChair: prop([18, 36], c => {
    c.part(cherry, [box(2, 2, 14, 20), ellipse(9, 3, 7, 2.4)], { depth: 2 }).part(coral, box(2, 20, 14, 7), {
      depth: 1,
    });
    // The legs begin at row 27, just under the seat, which fills rows 20 to 26, and stand flush
    // with its two sides.
    for (const x of [2, 13]) post(c, x, 27, 3, 8, gold);
  }),
  iooCFicus: prop([26, 44], c => {
    // The stem goes first and the pot last, so that the leaves hide its top and the rim hides its
    // foot at row 34.
    c.fill(rope('13,34,1.2 12,20,1 14,10,.8'), 'clay');
    for (const [x, y, r] of [
      [13, 9, 6],
      [7, 15, 5],
      [19, 16, 5.4],
      [11, 22, 5],
      [18, 24, 4],
    ] as const)
      c.part(stuff.leaf, ellipse(x, y, r, r * 0.8), { depth: 2 });
    c.part(copper, polygon('5,33 21,33 19,43 7,43'), { depth: 2 }).fill(box(4, 32, 18, 3), 'amber');
  }),
  iooCFireplace: () => {
    const c = new Canvas(42, 42);
    // A round top on straight sides. Below row 19 the vertical term is held at 0, so only the
    // distance from column 21 counts; above it the curve rises 0.9 of the size. Size 18 thus spans
    // columns 3 to 39 and peaks near row 3.
    const arch = (size: number) =>
      where((x, y) => Math.hypot((x - 21) / size, Math.min(0, y - 19) / (size * 0.9)) < 1 && y < 41);
    // Each smaller arch covers the middle of the one before, which leaves two thin rims. The 0
    // then empties the opening, and only its upper part is painted again, so from row 22 down to
    // the hearth at row 38 whatever lies behind the picture shows through.
    return still(
      c
        .fill(arch(21), 'copper')
        .fill(arch(19.6), 'rust')
        .fill(arch(18), 0)
        .fill(
          where((x, y) => Math.hypot((x - 21) / 18, Math.min(0, y - 19) / 16) < 1 && y < 22),
          'ink',
        )
        .fill(
          where((x, y) => Math.hypot((x - 21) / 18, Math.min(0, y - 19) / 16) < 1 && y >= 16 && y < 22),
          'wine',
        )
        .fill(box(1, 38, 40, 3), 'fog')
        .fill(box(1, 38, 40, 1), 'mist'),
    );
  },
  iooCMirror: () => {
    const c = new Canvas(48, 38);
    // Reflections run along diagonals where x + y is constant and repeat every 34: a band of five
    // (sums 0 to 4) and a thin one of two (sums 25 and 26). The rest gets only 0.1, so the glass
    // stays a faint film over what it covers.
    for (let y = 0; y < 38; y++)
      for (let x = 0; x < 48; x++) c.blend(x, y, 'ice', (x + y) % 34 < 5 || (x + y + 9) % 34 < 2 ? 0.34 : 0.1);
    return still(c);
  },
  iooCOrvaldTavrinOver: prop([42, 32], c => {
    c.part(cherry, polygon('1,3 41,3 41,31 1,31'), { depth: 2 }).fill(box(1, 3, 40, 3), 'cream');
    // Each star is a cross of two bars, three pixels long, that share their middle pixel; they
    // stand in four columns and three rows.
    for (let x = 6; x < 38; x += 9)
      for (let y = 11; y < 28; y += 8) c.fill([box(x, y, 3, 1), box(x + 1, y - 1, 1, 3)], 'honey');
  }),
  iooCTable: prop([112, 40], c => {
    // The back always ends at row 23, whatever its height, and the padding keeps three pixels
    // clear on every side. With `high` 20 the back fills rows 4 to 23 and the padding rows 7 to
    // 20.
    const chair = (x: number, seat: Color, high: number) =>
      c
        .fill(box(x, 24 - high, 20, high), 'clay')
        .fill(box(x, 24 - high, 20, 1), 'sand')
        .fill(box(x + 3, 27 - high, 14, high - 6), seat);
    chair(26, 'moss', 20);
    chair(64, 'wine', 23);
    for (const [x, seat] of [
      [1, 'salmon'],
      [97, 'aqua'],
    ] as const)
      c.fill(box(x, 14, 14, 14), 'clay')
        .fill(box(x, 14, 14, 1), 'sand')
        .fill(box(x + 2, 17, 10, 5), seat)
        .fill([box(x, 28, 3, 10), box(x + 11, 28, 3, 10)], 'clay');
    // The table is finished on a layer of its own, plates included, and then laid over the chairs
    // in one piece. Its top starts at row 15, so only the upper part of the two chairs behind it
    // stays visible.
    const table = c.blank();
    for (const x of [18, 90]) post(table, x, 30, 4, 9, bark);
    table
      .fill(box(14, 15, 84, 16), mix('copper', 'sand', 0.45))
      .fill(box(14, 15, 84, 1), 'sand')
      .fill(box(14, 31, 84, 3), 'clay');
    for (const x of [28, 46, 66, 84]) plate(table, x, 22, 5, 2.6);
    c.put(table, 0, 0, 'ink');
  }),
  iooCTeacup: prop([24, 20], c =>
    c
      .fill(ellipse(11, 17, 10, 2.4), 'white')
      .part(white, polygon('4,6 18,6 16,16 6,16'), { depth: 2 })
      .fill(box(5, 9, 12, 2), 'wine')
      .fill(ellipse(11, 6, 7, 1.6), 'amber')
      .fill(rope('18,8,.9 22,9,.9 19,13,.9'), 'white')
      .fill(rope('10,4,.5 12,2,.5 10,0,.5'), 'mist'),
  ),
  iooCDrinkTeapot: moving([26, 26], 4, 7, (c, frame) => {
    c.part(cherry, [ellipse(12, 18, 9, 7), rope('19,19,1.8 24,13,1.2')], { depth: 3 })
      .fill(rope('4,15,.9 0,18,.9 4,22,.9'), 'cherry')
      .part(gold, ellipse(12, 11, 4, 2), { depth: 1 });
    // The two upper points of the steam swing to opposite sides while its foot stays over the
    // spout. Only odd or even matters, so the four frames show two shapes in turn.
    const sway = frame % 2 ? 1 : -1;
    c.fill(
      rope([
        [22, 9, 0.6],
        [22 + sway, 5, 0.7],
        [22 - sway, 1, 0.5],
      ]),
      'mist',
    );
  }),
  iooCTopcouch: prop([72, 36], c => couch(c, 72, 36, ['coral', 'cherry', 'wine'], 2)),
  iooCTopcouchLight: prop([28, 60], c => {
    c.part(cherry, [box(2, 3, 9, 54), ellipse(6.5, 4, 4.5, 3)], { depth: 2 }).part(coral, box(10, 14, 16, 34), {
      depth: 2,
    });
    // The arms must be there before the light is laid on. They end at column 25, as the seat does,
    // and the light touches only rows where that column already holds paint, so the empty rows
    // above and below stay empty.
    for (const y of [8, 47]) c.part(cherry, box(8, y, 18, 9), { depth: 1 });
    // Lit from the side by a screen.
    for (let y = 8; y < 56; y++) if (c.get(25, y)) c.set(25, y, 'blush').set(24, y, 'salmon');
  }),
  iooCTvBack: prop([54, 38], c => {
    c.fill([rope('24,8,.7 16,1,.7'), rope('24,8,.7 36,1,.7')], 'fog');
    // The case comes after the aerials and covers the point at row 8 where both begin.
    solid(c, { x: 1, y: 7, width: 52, height: 26, top: 4 }, clay);
    for (let x = 10; x < 44; x += 4) c.fill(box(x, 16, 2, 11), 'bark');
    c.fill([box(5, 33, 4, 4), box(45, 33, 4, 4)], 'bark').fill(rope('30,30,.7 36,36,.7 52,36,.7'), 'ink');
  }),
  iooCTvLite: () => {
    const c = new Canvas(220, 120);
    for (let y = 0; y < 120; y++)
      for (let x = 0; x < 220; x++) {
        // Distance from the middle as a share of the beam's half width, where 1 is its edge. The
        // half width is 26 in the bottom row and about 114 in the top one, wider than the picture.
        // The inner 55 percent is twice as strong as the rest, and everything fades upwards: the
        // middle has about 0.34 at the bottom and 0.085 at the top.
        const out = Math.abs(x + 0.5 - 110) / (26 + (119 - y) * 0.74);
        if (out < 1) c.blend(x, y, 'sky', (out < 0.55 ? 0.34 : 0.17) * (0.25 + (y / 120) * 0.75));
      }
    return still(c);
  },
  iooCTrash: prop([15, 20], c => bin(c, 15, 20)),
  iooCPresent: moving([22, 24], 2, 6, (c, frame) => {
    solid(c, { x: 2, y: 10, width: 18, height: 13, top: frame ? 0 : 1 }, cherry);
    c.fill(box(9, 10, 4, 13), 'honey');
    // Frame 1 is the opened box: a dark inside, and the lid tipped up at the right. In frame 0 the
    // closed lid covers the top of the ribbon, so that piece of ribbon is painted again on it.
    if (frame) c.fill(box(3, 9, 16, 4), 'ink').part(cherry, polygon('14,8 21,2 22,5 16,10'), { depth: 1 });
    else
      c.part(cherry, box(1, 7, 20, 4), { depth: 1 })
        .fill(box(9, 7, 4, 4), 'honey')
        .part(gold, [ellipse(7, 5, 3.4, 2), ellipse(15, 5, 3.4, 2)], { depth: 1 });
  }),
  iooCCake: prop([30, 16], c => {
    // The plate goes under the cake; the stripe and the cherries must follow the cake, or it would
    // cover them.
    plate(c, 15, 12, 13, 3.2);
    c.part(['sand', 'cream', 'white'], lathe(15, '4,8.6 12,9'), { depth: 1 }).part(white, ellipse(15, 4.4, 8.6, 2.6));
    c.fill(box(7, 8, 17, 1), 'coral');
    for (const x of [10, 15, 20]) c.fill(box(x - 1, 2, 2, 2), 'cherry');
  }),
  iooCPicnictable: prop([122, 42], c => {
    // Both benches come before the table. The legs of the far one fall on rows 10 to 13, where the
    // table then hides them; those of the near one, at rows 37 to 40, stay in sight.
    for (const y of [3, 30]) {
      c.fill(box(14, y, 94, 6), 'clay')
        .fill(box(14, y, 94, 1), 'sand')
        .fill(box(14, y + 6, 94, 1), 'bark');
      for (const x of [22, 96]) c.fill(box(x, y + 7, 4, 4), 'bark');
    }
    solid(c, { x: 6, y: 10, width: 110, height: 19, top: 15 }, clay);
    // Each row of checks starts four pixels further right than the one above, half of the step of
    // eight. The rows at 11, 17 and 23 are shifted by 0, 4 and 8, so the third lines up with the
    // first again.
    for (let x = 8; x < 112; x += 8)
      for (let y = 11; y < 24; y += 6) c.fill(box(x + ((y - 11) / 6) * 4, y, 4, 3), 'coral');
    for (const x of [28, 52, 92]) plate(c, x, 18, 6, 2.8);
    // Everything on the table has to follow the cloth, which would otherwise be painted over it.
    c.part(copper, ellipse(72, 17, 7, 4), { depth: 1 }).fill(ellipse(72, 16, 6, 2.6), 'honey');
    // For the smallest guest the bench has a cushion.
    c.fill(box(87, 1, 12, 2), 'cherry').fill(box(87, 1, 12, 1), 'coral');
    // The guards' soup, and the flower that one of them has picked.
    c.part(copper, ellipse(107, 16, 6, 4), { depth: 1 }).fill(ellipse(107, 15, 5, 2.4), 'cherry');
    c.fill(box(39, 13, 3, 5), 'white').fill(box(40, 8, 1, 5), 'leaf');
    c.fill([box(39, 5, 3, 3), box(38, 6, 5, 1)], 'honey').set(40, 6, 'amber');
  }),
  iooCQuiethouse: () => {
    // `drawHouse` hands back a canvas that can still be painted on. The panes leave a wide gap
    // between 58 and 130, and the double door goes there afterwards.
    const c = drawHouse({
      size: [206, 130],
      wall: 52,
      roof: 50,
      ridge: 110,
      rime: false,
      boards: ['ink', 'slate', 'iron', 'fog', 'mist', 'bone'],
      tiles: ['ink', 'pitch', 'slate', mix('slate', 'iron', 0.6), 'iron', 'fog'],
      patches: ['iron', 'fog', 'mist', 'bone'],
      panes: [{ x: 30 }, { x: 58 }, { x: 130 }, { x: 158 }],
    });
    // Frames within frames, each two or three pixels smaller. They start lower down but all end at
    // row 129, the last of the picture, so the door stands on the ground. The two handles face
    // each other across the gap between the leaves.
    c.fill(box(82, 84, 42, 46), 'ink')
      .fill(box(84, 86, 38, 44), 'mist')
      .fill(box(84, 86, 38, 1), 'white')
      .fill(box(86, 89, 34, 41), 'slate')
      .fill([box(88, 92, 14, 34), box(104, 92, 14, 34)], 'iron')
      .fill([box(100, 108, 2, 3), box(104, 108, 2, 3)], 'honey');
    return still(c);
  },
};

// Halls and machines.

/** Umbrellas, folded and stood up. */
const umbrellas = (c: Canvas) => {
  // However high an umbrella stands, its shaft ends at row 39, on its foot: it starts at `y - 4`
  // and is `44 - y` long. For 10 that is rows 6 to 39, for 18 rows 14 to 39.
  for (const [x, y, color] of [
    [10, 16, 'cherry'],
    [20, 13, 'honey'],
    [15, 18, 'signalCyan'],
  ] as const)
    c.fill([box(x, y - 4, 1, 44 - y), box(x, 39, 3, 1)], 'bone')
      .fill(polygon(`${x},${y - 2} ${x + 1},${y - 2} ${x + 4},${y + 14} ${x - 3},${y + 14}`), color)
      .fill(box(x - 2, y + 9, 5, 1), mix(color, 'ink', 0.4));
};

/** A sleeping pod: a round lid of glass, and one of six children behind it, or nobody. The last one has found other use. */
const bastion = (c: Canvas, frame: number) => {
  // The frame number chooses a pod and is no step of a movement: 8 is switched off, 6 stands open,
  // 11 holds the umbrellas, and the others show a sleeper.
  const dark = frame === 8;
  const shell: Ramp = dark ? stuff.dark : steel;
  solid(c, { x: 1, y: 44, width: 28, height: 19, top: 4 }, shell);
  c.part(shell, [ellipse(15, 22, 13.4, 20), box(2, 22, 26, 24)], { depth: 3 });
  // One color for each of the twelve frames that `iooCBastion` asks for, found by position. Adding
  // or moving a pod means changing this list, the special frame numbers and that count together.
  // Frames 9 and 10 share a color and so look alike.
  const glows: readonly Color[] = [
    'signalCyan',
    'signalOrange',
    'signalBlue',
    'signalPurple',
    'signalGreen',
    'signalYellow',
    'fog',
    'signalRed',
    'pitch',
    'aqua',
    'aqua',
    'copper',
  ];
  const glow = glows[frame];
  const open = frame === 6;
  // Both shapes shrink around the point 15, 22. Filled at full size in ink and again at 0.9, they
  // leave a dark rim, one pixel wide at the sides.
  const glass = (size: number) => [
    ellipse(15, 22, 10 * size, 16 * size),
    box(15 - 10 * size, 22, 20 * size, 19 * size),
  ];
  c.fill(glass(1), 'ink').fill(glass(0.9), open ? 'pitch' : dark ? 'ink' : mix(glow, 'ink', 0.72));
  if (frame === 11) umbrellas(c);
  else if (!open && !dark) {
    // Head and shoulders, hands folded, in the color of the heart.
    c.fill(ellipse(15, 20, 4.6, 4.4), mix(glow, 'white', 0.35))
      .fill([ellipse(15, 32, 7, 7), box(8, 32, 14, 8)], glow)
      .fill(ellipse(15, 32, 2, 1.6), 'white')
      .fill([box(12, 20, 2, 1), box(16, 20, 2, 1)], 'ink');
    // The gleam follows the sleeper, so it lies across the figure and puts the glass in front.
    c.fill(polygon('7,17 10,10 12,10 8,22'), mix(glow, 'white', 0.75));
  }
  if (open) c.part(ice, polygon('24,8 29,4 29,42 25,40'), { depth: 1 });
  // The bar on the panel fills its slot, 8 pixels, when the pod is closed and running, and shrinks
  // to 2 when it is open or dark.
  c.fill(box(6, 52, 10, 4), 'ink')
    .fill(box(7, 53, open || dark ? 2 : 8, 2), glow)
    .fill(ellipse(22, 54, 2), glow);
};

const halls: Pictures = {
  iooCBastion: moving([30, 64], 12, 8, bastion),
  iooCBastionCable: moving([90, 34], 2, 8, (c, frame) => {
    // Frame 0 is the cable with current: colored strands and white sparks. Frame 1 is the same two
    // paths in dull tones, without sparks.
    for (const [path, color] of [
      // From the desk below to the two beds behind it.
      ['16,33,1.6 14,24,1.6 4,18,1.6 5,3,1.6', frame ? 'slate' : 'teal'],
      ['24,33,1.6 27,22,1.6 50,24,1.6 56,14,1.6 40,10,1.6 35,3,1.6', frame ? 'pitch' : 'copper'],
    ] as const)
      c.part(['ink', color, mix(color, 'white', 0.3)], rope(path), { depth: 1, raw: true });
    // The plugs go on after the cables and cover their upper ends at row 3.
    for (const x of [1, 31]) c.part(steel, box(x, 0, 9, 5), { depth: 1 });
    if (!frame) c.fill([box(6, 19, 3, 2), box(38, 22, 4, 2), box(51, 12, 3, 2)], 'white');
  }),
  iooCPillar: () => {
    // So close that it stands in the dark; the light of the hall runs down one edge. Beside it the picture stays clear:
    // whoever talks in the hall stands there.
    const c = new Canvas(115, 200);
    // Half the width of the widest block, so that one starts at column 0 and ends at 61. Nothing
    // is painted to the right of it.
    const middle = 31;
    const lit = (x: number, y: number, height: number) =>
      c.fill(box(x, y, 1, height), 'honey').fill(box(x + 1, y, 1, height), 'copper');
    for (let x = middle - 23; x < middle + 23; x++) {
      // Runs from about -0.98 to 0.98. The half pixel keeps it inside -1 to 1, beyond which
      // `Math.asin` below would give NaN.
      const across = (x + 0.5 - middle) / 23;
      // Grooves stand closer towards the sides, as they do round a pillar.
      const groove = Math.cos(Math.asin(across) * 9);
      // The tone falls from left to right, from about 2.8 to 0.6 before grooves. A groove takes
      // 1.3 off and the ridge between two grooves adds 0.5. Just right of the middle, `across` is
      // 0.02 and `groove` 0.98, which gives about 0.38, a dark line.
      const tone = 1.7 - across * 1.1 + (groove > 0.6 ? -1.3 : groove < -0.7 ? 0.5 : 0);
      c.fill(box(x, 0, 1, 176), toneOf(['ink', 'pitch', 'slate', 'iron'], tone, 1));
    }
    lit(middle - 23, 0, 176);
    // The blocks of head and foot, as top row, height and half width. The three at the foot join
    // without a gap (166 + 7 = 173, 173 + 9 = 182, 182 + 18 = 200) and cover the lower end of the
    // shaft, which stops at row 175.
    for (const [y, height, half] of [
      [0, 10, 30],
      [10, 6, 26],
      [166, 7, 26],
      [173, 9, 28],
      [182, 18, 31],
    ] as const) {
      const x = middle - half;
      c.fill(box(x, y, half * 2, height), 'slate')
        .fill(box(x, y, half * 2, 1), 'iron')
        .fill(box(x, y + height - 2, half * 2, 2), 'ink')
        .fill(box(x + half * 1.5, y + 1, half * 0.5, height - 1), 'pitch');
      // Each block is wider than the shaft and has its own left edge, so the strip of light is
      // painted anew there, after the block's own fills.
      lit(x, y, height);
    }
    return still(c);
  },
  iooCThrone: moving([78, 84], 4, 12, (c, frame) => {
    c.part(gold, [polygon('10,80 14,18 64,18 68,80'), ellipse(39, 18, 25, 12)], { depth: 4 }).part(
      cherry,
      [box(20, 24, 38, 40), ellipse(39, 25, 19, 8)],
      { depth: 3 },
    );
    // One horn drawn twice, mirrored around column 39: its root lies at column 25 or 53. Seat and
    // arms come later and stay in front.
    for (const side of [-1, 1])
      c.part(
        copper,
        rope([
          [39 + side * 14, 10, 4],
          [39 + side * 28, 9, 4.4],
          [39 + side * 34, 20, 3],
          [39 + side * 31, 27, 1.4],
        ]),
        { depth: 1 },
      );
    c.part(coral, box(16, 56, 46, 14), { depth: 2 })
      .part(gold, [box(6, 48, 12, 30), box(60, 48, 12, 30)], { depth: 2 })
      .fill(box(6, 78, 66, 5), 'rust')
      .fill(box(6, 78, 66, 1), 'honey');
    for (const [x, y] of [
      [28, 34],
      [50, 34],
      [39, 44],
      [28, 50],
      [50, 50],
    ] as const)
      c.fill(box(x, y, 2, 2), 'honey');
    // A cup stands on one arm. It steams.
    c.fill(box(63, 43, 6, 5), 'white').fill(
      rope([
        [66, 41, 0.5],
        [65 + (frame % 2) * 2, 38, 0.5],
        [66, 35, 0.5],
      ]),
      'mist',
    );
  }),
  iooCTerminal: variant =>
    animation(
      [0, 1, 2]
        .map(frame => {
          const c = new Canvas(44, 46);
          c.part(steel, polygon('8,26 36,26 41,45 3,45'), { depth: 3 })
            .part(steel, box(2, 2, 40, 26), { depth: 2 })
            .fill(box(5, 5, 34, 19), frame === 2 ? 'ink' : 'abyss');
          // Frame 0 shows the words in the middle of the screen, frame 1 lifts them by three rows
          // to make room for a progress bar, and frame 2 is switched off, with its lamp out.
          if (frame < 2) {
            const text = wordIn(pictureWords.iooCTerminal, variant);
            // The first font that keeps the words under 33 pixels wins, since the screen is 34
            // wide. If both are too wide, a plain OK takes their place.
            const letters =
              [
                lettering(text, 'mint', { variant }),
                lettering(text, 'mint', { variant, font: 'fCryptOfTomorrow' }),
              ].find(({ width }) => width < 33) ?? lettering('OK', 'mint');
            // Centers on column 22 and row 14 in whole pixels. Letters 31 wide start at 22 - 15 =
            // 7 and end at column 37, inside the screen.
            c.put(letters, 22 - (letters.width >> 1), 14 - (letters.height >> 1) - (frame ? 3 : 0));
            if (frame) c.fill(box(8, 20, 28, 2), 'petrol').fill(box(8, 20, 17, 2), 'signalGreen');
          }
          return still(
            c
              .fill([box(10, 32, 4, 3), box(17, 32, 4, 3), box(24, 32, 4, 3)], 'mist')
              .fill(box(31, 32, 4, 3), frame === 2 ? 'slate' : 'signalGreen')
              .outline('ink'),
          ).frames[0];
        })
        .map(frame => {
          // `still` gives a finished frame, while `animation` is handed canvases here, so the
          // pixels are copied into a new one of the frame's own size. The view reads the whole
          // buffer as 32-bit pixels, so the frame's data must fill that buffer exactly.
          const c = new Canvas(frame.width, frame.height);
          c.pixels.set(new Uint32Array(frame.pixels.buffer));
          return c;
        }),
      8,
    ),
  iooCVirtexit: () => {
    // A room that is nothing but its own plan, and the light at its end.
    const c = new Canvas(320, 440);
    for (let y = 0; y < 440; y++)
      for (let x = 0; x < 320; x++) {
        // Full light at 160, 60, behind the door, falling to 0 on an ellipse 140 to the side and
        // 240 up or down. At 160, 180 it is 0.5, and as a grid line passes there, the tone is 2.
        // Grid lines are painted even where no light reaches; the squares between them turn black
        // at 0.05.
        const light = Math.max(0, 1 - Math.hypot((x - 160) / 140, (y - 60) / 240));
        const line = x % 20 === 0 || y % 20 === 0;
        if (line) c.set(x, y, toneOf(['petrol', 'teal'], light * 4, 2));
        else if (light > 0.05) c.set(x, y, toneOf(['black', 'abyss', 'petrol'], light * 5, 2));
        else c.set(x, y, 'black');
      }
    return still(
      c
        // It is so high up, and the light so dim, that neither looks out above a box of words.
        .fill(box(136, 10, 48, 80), 'white')
        .fill([box(132, 6, 56, 4), box(132, 6, 4, 84), box(184, 6, 4, 84)], 'aqua'),
    );
  },
};

// The archive: broken copies. Rings to walk through, towers tuned by hand, everything a little late.

/** Between these rows the floor of a passage hides what goes round it. */
const [floorTop, floorEnd] = [41, 81] as const;

/**
 * Half a hoop that goes round a passage, seen from the front and above: its far side behind whoever walks through, its
 * near side before them. It leans the way in which one comes.
 */
const hoop = (c: Canvas, x: number, far: boolean, lean: 1 | -1) => {
  // The hoop is traced as a full circle in half-degree steps, and a small disc is stamped at each
  // step that belongs to the wanted half.
  const [radius, thick] = [34, 3.2];
  // Collects the pixels of all stamps before anything is painted. Neighboring discs overlap
  // heavily, and the set keeps each pixel once, so the band is shaded as a single shape.
  const band = new Set<string>();
  for (let turn = 0; turn < 720; turn++) {
    const angle = (turn / 360) * Math.PI;
    // How near it is to the viewer, and how high above the ground.
    const [near, high] = [Math.cos(angle) * radius * 0.9, Math.sin(angle) * radius];
    // Behind the way it rises from under the floor, before it both ends are seen.
    const isUnder = near <= 0 && high < 0;
    // The far half keeps what lies behind the walker. The near half keeps what lies in front, and
    // also the piece behind that is below the ground.
    if (far ? near > 0 : near <= 0 && !isUnder) continue;
    // Nearness moves a point down and sideways by the lean, height moves it up. The top of the
    // hoop lands near row 33, the nearest point at row 79 and the lowest near row 87. The far half
    // is then cut off at `floorTop`, and the piece under the ground shows only from `floorEnd`
    // down.
    const [px, py] = [x + lean * near * 0.5, 60 + near * 0.62 - high * 0.78];
    for (let j = -thick; j <= thick; j++)
      for (let i = -thick; i <= thick; i++)
        if (Math.hypot(i, j) < thick && (far ? py + j < floorTop : !isUnder || py + j >= floorEnd))
          band.add(`${Math.round(px + i)},${Math.round(py + j)}`);
  }
  // The keys are whole pixels, so the lookup rounds down before it asks; a fractional position
  // would never match.
  return c.part(
    ['fog', 'mist', 'white'],
    where((px, py) => band.has(`${Math.floor(px)},${Math.floor(py)}`)),
    { depth: 1, raw: true, line: false },
  );
};

/**
 * Two far halves, with their middles at 40 and 120. An arch of the same lean has its middle at 40
 * of 80 columns, so laid at column 0 or 80 of this picture it completes a hoop. Changing one of
 * these positions breaks that fit.
 */
const ring = (lean: 1 | -1) => prop([160, 120], c => [40, 120].map(x => hoop(c, x, true, lean)));
const arch = (lean: 1 | -1) => prop([80, 120], c => hoop(c, 40, false, lean));

/**
 * For drawings that are already finished: one frame, the first by default, becomes a canvas again
 * so that `archived` can work on it.
 */
const copyOf = ({ frames }: Drawing, index = 0): Canvas => archived(Canvas.of(frames[index]));

/** One half of a pillar that hums: a mast, and at its end a loudspeaker with a lamp. */
const soundPillar = (height: number, hanging: boolean) => () => {
  const c = new Canvas(44, height);
  // Painted as it stands, from its lamp down to its foot.
  c.part(['petrol', 'teal', 'aqua'], box(17, 30, 10, height - 30), { depth: 2, line: 'black' });
  // The bands start below the head and stop 14 rows before the end, clear of the foot: two on a
  // mast of 90 (rows 46 and 66), five on one of 150.
  for (let y = 46; y < height - 14; y += 20) c.fill(box(14, y, 16, 5), 'black').fill(box(15, y + 1, 14, 3), 'aqua');
  c.part(['petrol', 'teal', 'aqua'], [box(7, 7, 30, 29), box(13, 35, 18, 4)], { depth: 2, line: 'black' });
  for (const [y, radius] of [
    [12, 3],
    [25, 9],
  ] as const)
    c.fill(ellipse(22, y, radius + 0.6, radius + 0.6), 'black')
      .fill(ellipse(22, y, radius - 0.4, radius - 0.4), 'white')
      .fill(ellipse(22, y, radius - 1.6, radius - 1.6), 'petrol')
      .fill(ellipse(22, y, radius / 3, radius / 3), 'aqua');
  c.fill(box(16, 1, 12, 6), 'black')
    .fill(box(17, 2, 10, 4), 'honey')
    .fill(box(18, 2, 8, 2), 'white');
  if (!hanging)
    c.part(['petrol', 'teal', 'aqua'], [box(12, height - 12, 20, 6), box(6, height - 7, 32, 7)], { depth: 1 });
  if (!hanging) return still(c);
  // A hanging pillar is the standing one upside down, without a foot, so row 0 with the lamp
  // becomes the last row. It needs a second canvas: turned in place, the upper rows would be
  // overwritten before they were read.
  const turned = c.blank();
  for (let y = 0; y < height; y++) for (let x = 0; x < c.width; x++) turned.set(x, height - 1 - y, c.get(x, y));
  return still(turned);
};

const strut = (variant: Variant) => {
  const c = new Canvas(84, 130);
  c.fill([box(8, 0, 6, 130), box(70, 0, 6, 130)], 'petrol').fill([box(8, 0, 2, 130), box(70, 0, 2, 130)], 'aqua');
  for (let y = 8; y < 120; y += 28)
    c.fill(
      polygon([
        [14, y],
        [18, y],
        [70, y + 22],
        [70, y + 26],
        [66, y + 26],
        [14, y + 4],
      ]),
      'petrol',
    );
  c.fill(box(0, 44, 84, 26), 'black').fill([box(0, 44, 84, 1), box(0, 69, 84, 1)], 'aqua');
  // Every seventh row has slipped; the words hold.
  const slipped = c.blank();
  // Rows 3, 10, 17 and so on read two columns to the left, which moves them two to the right. The
  // words are put on afterwards and so escape this.
  for (let y = 0; y < 130; y++) for (let x = 0; x < 84; x++) slipped.set(x, y, c.get(x - (y % 7 === 3 ? 2 : 0), y));
  // Below the words a number is shown.
  slipped.fill(box(27, 74, 32, 20), 'aqua').fill(box(28, 75, 30, 18), 'black');
  const text = wordIn(pictureWords.iooCArchiveStrut, variant);
  // The same choice of font as on the terminal, but with no third way out: every wording for this
  // sign must come out narrower than 80 in one of the two fonts.
  const letters = [
    lettering(text, 'white', { variant }),
    lettering(text, 'white', { variant, font: 'fCryptOfTomorrow' }),
  ].find(({ width }) => width < 80)!;
  slipped.put(letters, 42 - (letters.width >> 1), 57 - (letters.height >> 1));
  return still(slipped);
};

const archive: Pictures = {
  iooCRing1: ring(-1),
  iooCRing2: ring(1),
  iooCArch1: arch(-1),
  iooCArch2: arch(1),
  iooCArchiveKeystoneDiamond: moving([18, 36], 3, 6, (c, frame) => {
    // One ramp for each of the three frames. Only the diamond takes it; the base keeps its colors.
    const light = (
      [
        ['petrol', 'aqua', 'white'],
        ['wine', 'signalRed', 'blush'],
        ['teal', 'signalCyan', 'white'],
      ] as const
    )[frame];
    c.part(['black', 'petrol', 'aqua'], polygon('5,20 13,20 16,35 2,35'), { depth: 1 }).part(
      light,
      polygon('9,1 16,10 9,20 2,10'),
      { depth: 2 },
    );
  }),
  iooCArchiveLight: () => {
    const c = new Canvas(26, 26);
    // These are full discs and not rings, so they add up towards the middle: a pixel 10 away is
    // tinted once, one 7 away twice, one 4 away three times.
    for (const [r, thick] of [
      [12, 0.16],
      [8, 0.3],
      [5, 0.6],
    ] as const)
      for (let y = -r; y <= r; y++)
        for (let x = -r; x <= r; x++) if (Math.hypot(x, y) < r) c.blend(13 + x, 13 + y, 'aqua', thick);
    return still(c.fill(ellipse(13, 13, 3), 'white'));
  },
  iooCArchiveLightInverted: () => {
    const c = new Canvas(26, 26);
    // The same glow in red around a black core, a little denser in its two outer discs.
    for (const [r, thick] of [
      [12, 0.2],
      [8, 0.34],
      [5, 0.6],
    ] as const)
      for (let y = -r; y <= r; y++)
        for (let x = -r; x <= r; x++) if (Math.hypot(x, y) < r) c.blend(13 + x, 13 + y, 'cherry', thick);
    return still(c.fill(ellipse(13, 13, 3), 'black'));
  },
  iooCArchiveMoophouse: () => {
    const house = drawHouse({
      size: [69, 74],
      wall: 42,
      roof: 24,
      ridge: 20,
      shape: 'dome',
      rime: false,
      boards: ['ink', 'plum', mix('plum', 'violet', 0.5), 'violet', 'orchid', 'lilac'],
      portholes: [[34, 24, 4]],
    });
    // The 0 empties the lowest eight rows of the doorway. The crop takes eight columns off both
    // sides (8 + 53 + 8 = 69), and `archived` comes last so that it also works on the door.
    return still(
      archived(
        house
          .fill(box(25, 44, 25, 30), 'honey')
          .fill(box(25, 66, 25, 8), 0)
          .crop(8, 0, 53, 74),
      ),
    );
  },
  // Cropped to the same 53 columns as the house above, so the two pictures are equally wide.
  iooCArchiveMoophouseExtra: () =>
    still(
      archived(
        drawHouse({
          size: [69, 66],
          wall: 40,
          roof: 18,
          ridge: 30,
          rime: false,
          boards: ['ink', 'plum', mix('plum', 'violet', 0.5), 'violet', 'orchid', 'lilac'],
          panes: [{ x: 25 }],
        }).crop(8, 0, 53, 66),
      ),
    ),
  // As high as the works' own: light enters the head at two levels, behind its middle and before it.
  iooCArchivePuzzlepylon: moving([18, 58], 5, 3, (c, frame) => {
    // One ramp for each of the five frames: 0 is unlit, the others are colors of light. The head
    // takes the whole ramp, the band at the foot only its middle tone.
    const light = (
      [
        ['black', 'petrol', 'aqua'],
        ['navy', 'signalBlue', 'white'],
        ['aqua', 'white', 'white'],
        ['wine', 'signalRed', 'blush'],
        ['amber', 'signalYellow', 'white'],
      ] as const
    )[frame];
    const glass = ['black', 'petrol', 'aqua'] as const;
    c.part(glass, polygon('3,44 15,44 17,57 1,57'), { depth: 2 }).fill(box(2, 54, 14, 2), light[1]);
    c.part(glass, box(6, 16, 6, 30), { depth: 2 });
    // Every third ring of the post has slipped.
    for (const [ring, y] of [20, 26, 32, 38].entries()) c.fill(box(ring % 3 ? 6 : 8, y, 6, 2), 'aqua');
    c.part(light, ellipse(9, 9, 6.5, 7.5), { depth: 2 }).fill([box(3, 0, 12, 2), box(4, 16, 10, 2)], 'aqua');
    if (frame) c.fill(ellipse(8, 8, 2, 2.4), 'white');
  }),
  // Half of that head, which takes the color of the light.
  iooCArchivePuzzlepylonOverlay: prop(
    [8, 15],
    c =>
      c
        .fill(
          where((x, y) => Math.hypot((x - 8) / 6.5, (y - 7) / 7.5) < 1),
          'white',
        )
        .fill(
          where((x, y) => Math.hypot((x - 8) / 6.5, (y - 7) / 7.5) < 1 && y > 10),
          'mist',
        ),
    false,
  ),
  iooCArchiveSleeper: () => animation(beds(), 8),
  // Only the first frame of the person is used, so the sentry never moves.
  iooCArchiveSentry: () => still(copyOf(drawPerson('iocGribbDown')!)),
  iooCArchiveTerminal: moving([42, 44], 2, 8, (c, frame) => {
    c.part(['black', 'petrol', 'aqua'], polygon('8,26 34,26 39,43 3,43'), { depth: 2 })
      .part(['black', 'petrol', 'aqua'], box(2, 2, 38, 26), { depth: 2 })
      .fill(box(5, 5, 32, 19), 'black');
    // Lines of text of uneven length, from 6 to 25 pixels as long as the chance stays below 1: 0.5
    // gives 16. The longest ends at column 32, inside the screen.
    for (let row = 0; row < 5; row++)
      c.fill(box(8, 8 + row * 3, 6 + Math.floor(chanceAt(row, frame, 5) * 20), 1), frame ? 'white' : 'petrol');
    if (frame) c.fill(ellipse(31, 19, 3), 'signalPurple');
  }),
  iooCArchiveStrut: strut,
  // `archiveVoid` reads `WALL_END`, a constant set further down. That works because these arrows
  // run only when a picture is asked for; calling it directly here would fail while the module
  // loads.
  iooCCArchiveFoundryA3Over: () => still(archiveVoid(20, 128, 'left')),
  iooCCArchiveFoundryB2Over1: () => still(archiveVoid(40, 148, 'right')),
  iooCCArchiveFoundryB2Over2: () => still(archiveVoid(40, 148, 'left')),
  iooCFadestrip: () => {
    const c = new Canvas(4, 20);
    // Rounding up turns the fade into six visible steps and never gives 0: row 0 has 1/6, row 9
    // has 1/2, row 19 is fully white.
    for (let y = 0; y < 20; y++) for (let x = 0; x < 4; x++) c.blend(x, y, 'white', Math.ceil(((y + 1) / 20) * 6) / 6);
    return still(c);
  },
  iooCSmallscreen: moving(
    [22, 10],
    4,
    6,
    (c, frame) => {
      c.fill(box(0, 0, 22, 10), 'black');
      // The second sine holds the wave flat at both ends and lets it swing up to three rows in the
      // middle. Each frame moves it by five pixels; four frames make 20, close to one wave of
      // about 19, so the loop hardly jumps.
      for (let x = 1; x < 21; x++)
        c.set(x, 5 - Math.round(Math.sin((x + frame * 5) / 3) * 3 * Math.sin(x / 7)), 'signalCyan');
    },
    false,
  ),
  iooCSoundsuspender: soundPillar(90, true),
  iooCSoundtower: soundPillar(150, false),
};

/** How high the end of a room's wall stands before its floor begins, in a picture that lies beside both. */
const WALL_END = 60;

/** The archive's noise, so that a way seems to lead nowhere. The room beside it keeps its rim and the end of its wall. */
function archiveVoid(width: number, height: number, room: 'left' | 'right'): Canvas {
  const c = new Canvas(width, height);
  // Halving x gives two neighboring columns the same chance, so the specks are two wide and one
  // high. The chance picks one of three strengths: 0.5 gives the middle one, 0.16.
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      c.set(x, y, mix('black', 'petrol', [0.06, 0.16, 0.24][Math.floor(chanceAt(x >> 1, y, 6) * 3)]));
  // The left column of a strip that lies against the room. In a picture 40 wide with the room on
  // the right, strips of 4, 2 and 1 start at 36, 38 and 39, so the aqua line is always the
  // outermost.
  const beside = (columns: number) => (room === 'left' ? 0 : width - columns);
  return c
    .fill(box(beside(4), 0, 4, WALL_END), 0)
    .fill(box(beside(2), WALL_END, 2, height), 'petrol')
    .fill(box(beside(1), WALL_END, 1, height), 'aqua');
}

/** The evening in the king's front room, without the light of the television. */
const evening = () => {
  const c = new Canvas(320, 240);
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 320; x++) {
      // Distance from 160, 150 in an ellipse. Up to 0.45 the navy is thinnest, up to 0.8 it is
      // denser, and beyond that ink takes over: 50 rows above the center is 0.56 and gets navy at
      // 0.44.
      const near = Math.hypot((x - 160) / 130, (y - 150) / 90);
      c.blend(x, y, near < 0.8 ? 'navy' : 'ink', near < 0.45 ? 0.3 : near < 0.8 ? 0.44 : 0.62);
    }
  return still(c);
};

/**
 * On equal names the later group would win without a warning, so names must differ between groups.
 * Each of the twelve frames of `iooCCityship` is another ship, so that count must match the length
 * of `ships`.
 */
export const citadel: Pictures = {
  ...city,
  ...home,
  ...halls,
  ...archive,
  iooCCityship: moving([60, 28], 12, 6, (c, frame) => ships[frame](c)),
  iooCCOrvaldFrontOver: evening,
};
