/*
 * Draws food as bullets, from a single donut to a cupcake that fills most of a large picture as a
 * monster. Plain entries are drawn within the table; shapes needed more than once are functions
 * above it. Donut and croissant return their canvas because the outline pictures pass it on to
 * contour, while bullet ignores the result. The cupcake is measured in units of its own size, so
 * the small bullet and the monster share one drawing. Where the frame number picks from a list,
 * the list must cover each frame that reaches it.
 */
import { blob, box, Canvas, type ColorName, ellipse, hex, polygon, rope, still, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { bullet, contour, flying } from './forms';

const { white, bone, gold, rose } = stuff;
const plain = { depth: 1, line: false } as const;
const sprinkles: readonly ColorName[] = ['rose', 'aqua', 'lime', 'amber'];

const donut = (c: Canvas) => {
  // The hole is painted in ink, not left open, so the outline version follows the outer edge
  // alone.
  c.part(['copper', 'honey', 'cream'], ellipse(10, 10, 8.4), { depth: 2, line: false })
    .part(['rose', 'blush', 'white'], blob('3,9 6,3.6 12,2.6 16.6,7 16,12 12,15 9,13.6 5,14'), plain)
    .fill(ellipse(10, 9.5, 2.6), 'ink');
  for (const [index, [x, y]] of [
    [6, 6],
    [12, 5],
    [14, 10],
    [5, 11],
    [11, 14],
  ].entries())
    c.fill(box(x, y, 2, 1), sprinkles[index % 4]);
  return c;
};

const croissant = (c: Canvas) => {
  // A crescent open to the left: the second ellipse bites out of the first as far as x 4.2.
  c.part(gold, [ellipse(6, 12, 7, 10.4), without(ellipse(-0.4, 12, 4.6, 6.4))], { depth: 2, line: false });
  for (const line of ['3,8,.5 8,3,.5', '4,9,.5 12,8,.5', '5,12,.5 14,12.6,.5', '4,15,.5 12,17,.5', '3,17,.5 8,21,.5'])
    c.fill(rope(line), 'copper');
  return c;
};

/** A bun in a pleated cup under a swirl of cream. */
function cupcake(c: Canvas, x: number, foot: number, size: number): void {
  // Turns units of the cupcake into pixels, counted from the middle of its base, with negative j
  // going up. The corner -7, -8 lands on 3, 14 for the small one at 10, 22 and on 55.6, 122.4 for
  // the monster.
  const at = (list: readonly (readonly [number, number])[]) =>
    polygon(list.map(([i, j]) => [x + i * size, foot + j * size]));
  c.part(
    ['magenta', 'rose', 'blush'],
    at([
      [-7, -8],
      [7, -8],
      [5, 0],
      [-5, 0],
    ]),
    { depth: 2, line: false },
  );
  // Gives four pleats, at -4, -1.4, 1.2 and 3.8. Each is narrower at the base, as the cup is.
  for (let pleat = -4; pleat <= 4; pleat += 2.6)
    c.fill(
      at([
        [pleat, -8],
        [pleat + 0.9, -8],
        [pleat + 0.6, 0],
        [pleat, 0],
      ]),
      'blush',
    );
  // Height and half width of the three tiers, from the bottom up, so that each one overlaps the
  // tier below. A line round them appears only at large sizes; at size 1 a tier is about five
  // pixels high and gets none.
  for (const [up, half] of [
    [8.6, 8],
    [12, 6],
    [15, 3.6],
  ] as const)
    c.part(white, ellipse(x, foot - up * size, half * size, 2.6 * size), {
      depth: Math.ceil(size),
      line: size > 1.5 ? 'fog' : false,
    });
  c.part(['cherry', 'coral', 'white'], ellipse(x, foot - 17.6 * size, 2 * size), plain);
}

/** The cake as a monster: arms of icing, a mouth in its cup, and it climbs. */
const monster = (c: Canvas, frame: number) => {
  // The arms climb in turn: on frame 1 the left hand is at 106 and the right at 86, on frame 3 the
  // other way round. They are drawn before the cupcake, which then covers part of their shoulders.
  const reach = [0, 10, 0, -10][frame];
  for (const side of [-1, 1]) {
    const x = 120 + side * 84;
    const y = 96 - side * reach;
    c.part(
      white,
      [
        rope([
          [120 + side * 60, 120, 14],
          [x + side * 8, 130, 12],
          [x, y, 11],
        ]),
        ellipse(x, y - 6, 17, 14),
      ],
      {
        depth: 5,
        line: 'fog',
      },
    );
    for (const claw of [-10, 0, 10])
      c.fill(
        polygon([
          [x + claw - 4, y - 16],
          [x + claw, y - 28],
          [x + claw + 4, y - 16],
        ]),
        'white',
      );
  }
  // At this size the cherry ends near row 16 and the base stands on 196, which fits the height of
  // 200.
  cupcake(c, 120, 196, 9.2);
  // The mouth opens on the odd frames, when an arm reaches out. Frames 0 and 2 are the same
  // picture.
  const bite = frame % 2 ? 7 : 0;
  for (const side of [-1, 1]) {
    c.fill(ellipse(120 + side * 26, 98, 13, 15), 'ink').fill(ellipse(120 + side * 24, 101, 5, 6), 'signalRed');
    // The brow runs down towards the middle and covers the top of the eye, which makes the scowl.
    // It has to come after the eye.
    c.fill(
      polygon([
        [120 + side * 6, 86],
        [120 + side * 44, 70],
        [120 + side * 46, 80],
        [120 + side * 8, 96],
      ]),
      'fog',
    );
  }
  // The box cuts the ellipse off above 128, which gives the upper teeth a straight edge to hang
  // from. Only the lower edge moves with the bite, from 158 to 165.
  c.fill([ellipse(120, 142, 44, 16 + bite), without(box(0, 0, 240, 128)), box(76, 128, 88, 14)], 'ink');
  for (let tooth = -38; tooth < 38; tooth += 13) {
    c.fill(
      polygon([
        [120 + tooth, 128],
        [132 + tooth, 128],
        [126 + tooth, 140],
      ]),
      'white',
    );
    // Six teeth hang above, but the outer two, centred at -32 and 33, have no partner below, as
    // the mouth curves up in its corners. The lower teeth sink with the bite: the gap between the
    // tips grows from 7 to 14.
    if (Math.abs(tooth + 6) < 30)
      c.fill(
        polygon([
          [120 + tooth, 158 + bite],
          [132 + tooth, 158 + bite],
          [126 + tooth, 147 + bite],
        ]),
        'white',
      );
  }
};

/** Fresh from the pan: the air round it glows. */
const hot = (c: Canvas, x: number, y: number, rows: string[]): Canvas => c.rows(x, y, rows).outline(hex('ff9a1f78'));

/** Popped corn: one lobe has burst out of the hull further than the others. */
const burst = [
  ['.www....', 'wwwww...', 'wwwww.ww', 'wwwwwwww', '.wwwywww', 'wwwyaww.', 'www.a...'],
  [
    '..wwww......',
    '.wwwwww.....',
    '.wwwwwww.ww.',
    '.wwwwwwwwwww',
    'wwwwwwwyywww',
    'wwwywwywwwww',
    '.wwwyyywwwww',
    'wwwwwyaywwww',
    'wwwwwyaayww.',
    '.www.yaaa...',
    '......ap....',
  ],
  ['ww.www.', 'wwwwwww', 'wwwwwww', '.ywwwww', 'aaywww.', '.ywww..', '.wwwww.', '..www..'],
];

export const food: Pictures = {
  ibbCrossiant: bullet([16, 24], croissant, 1),
  ibbCrossiantOutline: () => still(contour(croissant(new Canvas(16, 24)))),
  ibbDonut: bullet([20, 20], donut, 1),
  ibbDonutOutline: () => still(contour(donut(new Canvas(20, 20)))),
  ibbCupcake: bullet([20, 24], c => cupcake(c, 10, 22, 1), 1),
  ibbCupcakeAttack: flying([240, 200], 4, 4, monster),
  ibbSoda: bullet([12, 18], c =>
    c
      .part(['cherry', 'coral', 'salmon'], box(1, 3, 10, 12), { depth: 2, line: false })
      .fill([box(2, 1, 8, 2), box(2, 15, 8, 2)], 'mist')
      .fill(box(4, 1, 3, 1), 'white')
      .fill(polygon('1,11 11,6 11,9 1,14'), 'white'),
  ),
  // Raspberry, as those who lose it.
  ibbGelatin: bullet(
    [23, 13],
    c =>
      c
        .part(rose, [ellipse(11.5, 9, 11.5, 9), without(box(0, 13, 23, 9))], {
          depth: 3,
          line: false,
        })
        .fill([box(5, 3, 5, 2), box(4, 5, 2, 2)], 'white')
        .fill([box(15, 7, 2, 2), box(11, 10, 2, 1)], 'blush'),
    0,
  ),
  // A tier of Squelgor with its fruit. White prevails: green is for what does good.
  ibbGelatslab: bullet([30, 9], c =>
    c
      .part(['leaf', 'white', 'white'], [box(2, 1, 26, 7), box(1, 2, 28, 5)], { depth: 2, line: false })
      .fill([box(2, 1, 26, 1), box(1, 2, 1, 5), box(28, 2, 1, 5)], 'lime')
      .fill([box(7, 4, 2, 2), box(21, 3, 2, 2)], 'coral')
      .fill(box(14, 4, 2, 2), 'amber'),
  ),
  ibbOctagon: bullet(
    [10, 10],
    c =>
      c
        .part(['rose', 'blush', 'white'], polygon('3,0 7,0 10,3 10,7 7,10 3,10 0,7 0,3'), { ...plain, raw: true })
        .fill([box(3, 2, 2, 1), box(2, 3, 1, 2)], 'white'),
    0,
  ),
  // It opens and closes as it falls. What is white is hot and hurts; a dark grain doesn't.
  ibbPopcorn: flying(
    [18, 18],
    4,
    2,
    (c, frame) => {
      // The unpopped grain. It has to be caught here, since burst has just three entries.
      if (frame === 3) c.rows(6, 5, ['..rr..', '.rppr.', '.rprr.', 'rrrrrb', 'rrrrbb', '.rrbb.', '..bb..']);
      else {
        // The middle kernel is 12 by 11 pixels, the others about 8 by 8, so it starts nearer the
        // corner and all three sit around the centre of the 18 by 18 picture.
        const corner = frame === 1 ? 3 : 5;
        hot(c, corner, corner, burst[frame]);
      }
    },
    0,
  ),
  ibbTear: bullet([20, 26], c =>
    c
      .part(['sky', 'ice', 'white'], [ellipse(10, 17, 7), polygon('10,2 16,14 4,14')], { depth: 2, line: false })
      .fill([box(6, 15, 2, 5), box(7, 20, 2, 1)], 'white'),
  ),
  ibbWater: flying(
    [12, 11],
    2,
    3,
    (c, frame) =>
      c
        .part(
          frame ? ['leaf', 'signalGreen', 'white'] : ['sky', 'ice', 'white'],
          [ellipse(7, 5.5, 4.6), polygon('0,5.5 6,1 6,10')],
          {
            ...plain,
            raw: true,
          },
        )
        .fill(box(7, 3, 2, 1), 'white'),
    0,
  ),
  // Two round knobs with a rim in the shade: where an upper and a lower bone meet, they stay two.
  ibbBone: flying(
    [12, 5],
    2,
    3,
    (c, frame) => {
      // Drawn on a sheet of its own so that frame 1 can be the same bone upended.
      const cap = c
        .blank()
        .rows(0, 0, ['.FFF....FFF.', '.wwwf..wwff.', 'wwwwffwwwffF', 'wwwwwwwfffFF', '.wwwwwwffFF.']);
      c.put(frame ? cap.upended() : cap);
    },
    0,
  ),
  ibbBonesection: bullet([12, 1], c => c.rows(0, 0, ['..wwwwffFF..']), 0),
  ibbSpecatkBone: bullet([36, 18], c =>
    c.part(bone, [box(6, 6, 24, 6), ellipse(6, 5, 4), ellipse(6, 13, 4), ellipse(30, 5, 4), ellipse(30, 13, 4)], {
      depth: 2,
      line: false,
    }),
  ),
};
