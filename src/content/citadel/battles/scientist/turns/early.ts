// Before Tessop knows how much it takes: lightning, rings, lines and guns, in a low box.
import { type Timetable, until } from '#content/common';
import { count, diamond, fade, gunC, gunH, gunV, H, QUIET, ring, row, V, width } from './notation';

/**
 * Five pairs of bolts that move in from the sides, mirrored around 160: the two columns of a pair
 * always add up to 320. The space between them shrinks by 20 each time, from 205 - 115 = 90 to 165
 * - 155 = 10, so each of the ten columns from 115 to 205 is struck once. `row` hands them on with
 * a gap of 133. They are meant for a box 100 wide; the outer pairs are 45 from the middle, more
 * than half of 65, so the first attack plays this before it calls `width(65)`.
 */
const closing = row(V(115, 205), V(125, 195), V(135, 185), V(145, 175), V(155, 165));
/**
 * The same five pairs in the opposite order, from 155 and 165 out to 115 and 205, so a change to
 * one list has to be made in the other to keep them mirrored. The first attack plays closing then
 * opening, and later opening then closing. Both lists can stand in it twice because `V` only makes
 * a function that sends the bolts when it is called; nothing strikes while this module loads.
 */
const opening = row(V(155, 165), V(145, 175), V(135, 185), V(125, 195), V(115, 205));

/** The attack that comes before Tessop is seen. */
// biome-ignore format: a row for each figure.
export const ambush: Timetable = [
  100, V(160), 500, V(145, 175), 500, V(130, 160, 190), 500,
  row(...count(130, 190, 10).map(y => H(y))), 500,
  row(...count(190, 130, 10).map(y => H(y))), 500,
  V(160), 266, V(145, 175), 266, V(130, 190), 266, V(145, 175), 266, V(160),
];

// biome-ignore format: a row for each figure.
export const early: readonly Timetable[] = [
  [
    closing, 600, opening, 600,
    ring(0.1, 0.5), 600, ring(0.5, 0.5), 600, ring(0.9, 0.5), 600, ring(0.5, 0.5), 400,
    fade([2]), 600, fade([0]), 1200,
    opening, 600, closing, 600,
    ring(0.5, 0.5), 600, ring(0.9, 0.5), 600, ring(0.5, 0.5), 600, ring(0.1, 0.5), 1200,
    width(65), V(145, 175), 500, V(130, 160, 190), 500, V(145, 175),
  ],
  [
    ring(0.1, 0.1), 800, ring(0.1, 0.9), 200, fade([0]), 1000,
    ring(0.9, 0.1), 800, ring(0.9, 0.9), 200, fade([2]), 600, fade([0]), 600, fade([2]), 1500,
    width(65), V(130, 160, 190), 500, V(145, 175), 500, V(130, 160, 190), 500, V(145, 175), until(width(100)), 500,
    ring(0.1, 0.3), 700, ring(0.3, 0.7), 600, ring(0.5, 0.3), 500, ring(0.7, 0.7), 400, ring(0.9, 0.3),
  ],
  [
    ring(0.9, 0.9), 400, fade([2, 3]), 1200, ring(0.9, 0.1), 400, fade([1, 2]), 1200,
    ring(0.1, 0.1), 400, fade([0, 1]), 1200, ring(0.1, 0.9), 400, fade([3, 0]), 800,
    fade([1, 2]), 800, fade([3, 0]), 800, fade([1, 2]), 800, fade([3, 0]), 1200,
    ring(0.1, 0.1), 700, ring(0.1, 0.9), 1100, V(115, 125), 500,
    ring(0.9, 0.9), 700, ring(0.9, 0.1), 1100, V(195, 205),
  ],
  [
    gunV(140, 2500), gunV(180, 2500, QUIET), 800,
    ring(0.1, 0.1), 600, ring(0.9, 0.1), 600, ring(0.1, 0.1), 400, fade([1]), 1200,
    H(135, 145, 175, 185), 500, H(145, 155, 165, 175), 500, H(135, 145, 175, 185), 1200,
    gunV(140, 2500), gunV(180, 2500, QUIET), 800,
    ring(0.9, 0.9), 600, ring(0.1, 0.9), 600, ring(0.9, 0.9), 400, fade([3]), 1200,
    H(135, 145, 175, 185), 500, H(145, 155, 165, 175), 500, H(135, 145, 175, 185),
  ],
  [
    gunH(0, 145, 4000), gunH(1, 175, 4000, QUIET), 1000,
    ring(0.1, 0.1), 800, ring(0.9, 0.5), 800, ring(0.5, 0.9), 200, fade([3]), 600, fade([1]), 1500,
    V(145, 175), 500, V(130, 160, 190), 500, V(145, 175), 500,
    gunC(0, 6000), gunC(1, 6000, QUIET), 500,
    ring(0.5, 0.1), 200, fade([1]), 1200, ring(0.9, 0.5), 200, fade([2]), 1200,
    ring(0.5, 0.9), 200, fade([3]), 1200, ring(0.1, 0.5), 200, fade([0]),
  ],
  [
    fade([0], 600), 800, ring(0.1, 0.5), 1000, diamond(0.1, 0.5), 200, ring(0.9, 0.5), 1000, diamond(0.9, 0.5), 400,
    fade([2], 600), 800, ring(0.9, 0.5), 1000, diamond(0.9, 0.5), 200, ring(0.1, 0.5), 1000, diamond(0.1, 0.5), 400,
    fade([0], 600), 1200,
    gunV(115, 500), 300, gunV(145, 500), 300, gunV(175, 500), 300, gunV(205, 500), 300,
    ring(0.5, 0.5), 1000, until(diamond(0.5, 0.5, { count: 12, gap: 2.5 })),
  ],
  [
    ring(0.1, 0.1), 1000, diamond(0.1, 0.1), 200, ring(0.1 + 0.8 / 3, 0.9), 1000, diamond(0.1 + 0.8 / 3, 0.9), 200,
    ring(0.9 - 0.8 / 3, 0.1), 1000, diamond(0.9 - 0.8 / 3, 0.1), 200, ring(0.9, 0.9), 1000, diamond(0.9, 0.9), 800,
    fade([2, 3], 600), 600, fade([0, 1], 600), 600, fade([2, 3], 600), 600, fade([0, 1], 600), 1200,
    gunV(160 - 50 / 3, 6000), gunV(160 + 50 / 3, 6000, QUIET), gunH(0, 160, 6000, QUIET), 600,
    fade([3], 600), 600, fade([2], 600), 600, fade([1], 600), 600, fade([0], 600), 600,
    fade([3], 600), 600, fade([2], 600), 600, fade([1], 600), 600, fade([0], 600), 600, fade([3], 600),
  ],
];
