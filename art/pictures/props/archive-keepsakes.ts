import { box, type Canvas, ellipse, mix, polygon, type Ramp, rope, where } from '#art/kit';
import { moving, type Pictures, prop } from '../forms';
import { stuff } from '../materials';

// What those who dream the archive's memories have left in them, where it changes while one is there.

const purple: Ramp = [mix('signalPurple', 'ink', 0.55), 'signalPurple', mix('signalPurple', 'white', 0.5)];

/** How high the plant is, each time the corridor has been walked round. */
const heights = [0, 6, 13, 21, 29, 35, 38];

/** Leaves at the end of the stem, until they are a crown. */
const crowns: readonly (readonly (readonly [x: number, y: number, rx: number, ry: number])[])[] = [
  [],
  [
    [-3, -1, 3, 1.6],
    [3, -2, 3, 1.6],
  ],
  [
    [-4, -1, 4, 2],
    [4, -3, 4, 2],
    [-1, -5, 2.4, 3],
  ],
  [
    [-6, 1, 5, 3],
    [6, -1, 5, 3],
    [0, -5, 4, 4],
    [-5, 8, 3, 1.6],
  ],
  [
    [-9, 1, 7, 5],
    [8, 0, 7, 5],
    [0, -5, 7, 5],
  ],
  [
    [-12, 3, 8, 6],
    [11, 2, 9, 6],
    [-4, -4, 9, 6],
    [7, -5, 7, 5],
  ],
  [
    [-14, 4, 9, 7],
    [14, 4, 9, 7],
    [-7, -5, 10, 7],
    [8, -6, 9, 7],
    [0, 3, 10, 6],
  ],
];

/** What it bears in the end: as many lanterns as it has seen years. */
const lanterns = [
  [0, 2],
  [-15, 7],
  [15, 8],
  [-8, 9],
  [8, 10],
  [-6, -6],
  [8, -5],
] as const;
const ripe = [0, 0, 0, 0, 1, 4, 7];

function boot(c: Canvas): void {
  c.part(purple, [box(23, 56, 11, 14), polygon('23,64 37,64 41,67 41,71 23,71')], { depth: 2 })
    .fill(box(22, 54, 13, 3), purple[2])
    .fill(box(24, 55, 9, 1), 'bark');
}

const guests = ['signalCyan', 'signalOrange', 'signalBlue', 'signalPurple', 'signalGreen', 'signalYellow'] as const;

/** A coat on a line, by its two shoulders. */
function coat(c: Canvas, x: number, y: number, size: number, [dark, middle, light]: Ramp): void {
  const [half, high] = [size / 2, size * 1.3];
  const outline = [
    [x - half * 0.6, y],
    [x + half * 0.6, y],
    [x + half, y + high * 0.55],
    [x + half * 0.7, y + high * 0.6],
    [x + half * 0.8, y + high],
    [x - half * 0.8, y + high],
    [x - half * 0.7, y + high * 0.6],
    [x - half, y + high * 0.55],
  ];
  c.part([dark, middle, light], polygon(outline), { depth: 2 });
  for (let button = 0.25; button < 0.95; button += 0.22) c.set(Math.round(x), Math.round(y + high * button), 'honey');
  for (const side of [-0.4, 0.4]) c.fill(box(Math.round(x + half * side), y - 1, 1, 3), 'sand');
}

export const archiveKeepsakes: Pictures = {
  // It has gone cold under its cover, or somebody has only just put it down.
  iooCArchiveDinner: moving([28, 30], 2, 6, (c, frame) => {
    c.part(stuff.steel, ellipse(14, 25, 12, 3.4), { depth: 1 });
    if (frame)
      c.part(['clay', 'sand', 'cream'], ellipse(14, 22, 8, 4), { depth: 1 })
        .fill([ellipse(11, 20, 2), ellipse(17, 21, 2)], 'leaf')
        .fill(ellipse(14, 19, 2), 'coral')
        .fill([rope('10,15,.6 8,11,.6 11,7,.6'), rope('17,14,.6 19,9,.6 16,4,.6')], 'white');
    else
      c.part(
        ['iron', 'fog', 'mist'],
        where((x, y) => Math.hypot((x - 14) / 9, (y - 23) / 10) < 1 && y < 24),
        { depth: 2 },
      ).fill(ellipse(14, 12, 2), 'copper');
    c.fill(box(21, 24, 6, 4), 'white').fill(box(22, 25, 4, 1), 'fog');
  }),
  iooCArchiveLaundry: prop([112, 62], c => {
    for (const x of [2, 106]) c.part(stuff.clay, box(x, 4, 4, 57), { depth: 1 });
    c.fill(rope('4,8,.6 30,12,.6 56,14,.6 82,12,.6 108,8,.6'), 'bone');
    for (const [index, color] of guests.entries())
      coat(c, [14, 27, 40, 73, 86, 99][index], [10, 12, 13, 13, 12, 10][index], 12, [
        mix(color, 'ink', 0.5),
        mix(color, 'ink', 0.15),
        mix(color, 'white', 0.4),
      ]);
    coat(c, 56, 14, 21, ['ink', 'wine', 'cherry']);
  }),
  // They queue for ice cream, and in the end the first of them has got it.
  iooCArchiveQueue: moving([70, 40], 2, 6, (c, frame) => {
    for (const [x, y, size] of [
      [13, 38, 1],
      [35, 39, 0.86],
      [56, 38, 0.94],
    ] as const) {
      const [belly, head] = [8.5 * size, 5.6 * size];
      const [middle, top] = [y - belly, y - 2 * belly - head * 0.55];
      c.part(stuff.cherry, polygon(`${x},${top + 4} ${x + 11},${y - 3} ${x + 3},${y - 2}`), { depth: 1 })
        .part(['mist', 'white', 'white'], ellipse(x, middle, belly, belly * 0.95), { depth: 3 })
        .part(['mist', 'white', 'white'], ellipse(x, top, head, head), { depth: 2 })
        .fill(box(Math.round(x - head + 1), Math.round(top + head - 1), Math.round(head * 2 - 1), 2), 'signalOrange')
        .fill([box(Math.round(x - 3), Math.round(top - 1), 1, 2), box(Math.round(x), Math.round(top - 1), 1, 2)], 'ink')
        .fill(box(Math.round(x - head - 2), Math.round(top + 1), 4, 1), 'amber')
        // A saucepan each, for a helmet.
        .part(stuff.steel, box(Math.round(x - 5), Math.round(top - head - 2), 10, 4), { depth: 1 })
        .fill(box(Math.round(x + 5), Math.round(top - head), 4, 1), 'fog')
        .fill(rope(`${x - belly + 2},${middle - 2},.6 ${x - belly - 3},${middle - 6},.6`), 'clay');
    }
    if (frame) c.part(stuff.sand, polygon('0,17 5,17 2.5,24'), { depth: 1 }).fill(ellipse(2.6, 15, 2.6), 'blush');
  }),
  // Far away, and with nobody in it.
  iooCArchiveTrain: prop(
    [132, 9],
    c => {
      c.fill([box(0, 3, 24, 5), box(3, 1, 4, 3), box(16, 0, 8, 4)], 'ink')
        .set(0, 5, 'cream')
        .fill(box(18, 2, 3, 2), 'honey');
      for (let car = 0; car < 4; car++) {
        c.fill([box(26 + car * 27, 1, 25, 7), box(24 + car * 27, 6, 2, 1)], 'ink');
        for (let pane = 0; pane < 5; pane++) c.fill(box(28 + car * 27 + pane * 4.6, 3, 3, 2), 'honey');
      }
    },
    false,
  ),
  // One of a pair. The last picture is the other one, in which nothing grows.
  iooCArchiveBoot: moving(
    [58, 74],
    8,
    6,
    (c, frame) => {
      const thing = c.blank();
      const [x, y] = [28, 55 - (heights[frame] ?? 0)];
      if (heights[frame]) thing.fill(rope(`28,56,${0.6 + frame / 5} 30,${(56 + y) / 2},.9 ${x},${y},.7`), 'clay');
      boot(thing);
      for (const [i, j, rx, ry] of crowns[frame] ?? [])
        thing.part(frame < 4 ? stuff.leaf : ['pine', 'moss', 'leaf'], ellipse(x + i, y + j, rx, ry), { depth: 2 });
      thing.outline('ink');
      const lit = lanterns.slice(0, ripe[frame] ?? 0);
      for (const [i, j] of lit)
        for (const radius of [9, 6])
          for (let v = -radius; v <= radius; v++)
            for (let u = -radius; u <= radius; u++)
              if (Math.hypot(u, v) < radius) c.blend(x + i + u, y + j + v, 'honey', 0.16);
      c.put(thing, 0, 0);
      for (const [i, j] of lit) {
        c.fill(box(x + i - 3, y + j - 3, 7, 8), 'plum')
          .fill(box(x + i - 2, y + j - 2, 5, 6), 'amber')
          .fill(box(x + i - 1, y + j - 1, 3, 4), 'cream');
      }
    },
    false,
  ),
  // Somebody measures themselves each year, and the plant beside them.
  iooCArchiveMarks: moving(
    [38, 38],
    7,
    6,
    (c, frame) => {
      for (let year = 0; year <= frame; year++) {
        c.fill(box(1 + year * 5, 9, 4, 2), purple[2]);
        const high = 36 - Math.round((heights[year] / 38) * 34);
        c.fill(box(1 + year * 5, high, 4, 2), 'lime');
      }
    },
    false,
  ),
};
