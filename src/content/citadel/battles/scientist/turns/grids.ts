// The box grows, and is cut into cells. A heart that wants from one to the next has to leap.
import { type Timetable, until } from '#content/common';
import { gunSweep } from './figures';
import { count, diamond, fade, grid, gunC, gunH, gunV, H, QUIET, ring, row, tall, V, width } from './notation';

/** The middles of the five rows. */
const rows = [72, 96, 120, 144, 168];

// biome-ignore format: a row for each figure.
export const grids: readonly Timetable[] = [
  [
    grid(17_500),
    ring(0.5, 0.1), 800, ring(0.5, 0.9), 800, ring(0.1, 0.5), 800, ring(0.5, 0.5), 800, ring(0.9, 0.5), 1200,
    gunH(0, rows[0], 500), gunH(1, rows[2], 500, QUIET), gunH(0, rows[4], 500, QUIET), 500, fade([2], 600), 1600,
    gunH(0, rows[1], 500), gunH(1, rows[3], 500, QUIET), 500, fade([0], 600), 1000,
    ring(0.1, 0.9), 600, ring(0.3, 0.7), 600, ring(0.5, 0.5), 600, ring(0.7, 0.3), 600, ring(0.9, 0.1), 1200,
    diamond(0.9, 0.1), 1000,
    ring(0.9, 0.9), 600, ring(0.7, 0.7), 600, ring(0.5, 0.5), 600, ring(0.3, 0.3), 600, ring(0.1, 0.1), 1200,
    diamond(0.1, 0.1),
  ],
  [
    grid(8500, true),
    ring(0.1, 0.1), 1000, diamond(0.1, 0.1), 500, ring(0.9, 0.3), 1000, diamond(0.9, 0.3), 500,
    ring(0.1, 0.5), 1000, diamond(0.1, 0.5), 500, ring(0.9, 0.7), 1000, diamond(0.9, 0.7), 500,
    ring(0.1, 0.9), 1000, diamond(0.1, 0.9), 500, ring(0.5, 0.5), 1000,
    until(tall(100)), grid(7500),
    ring(0.1, 0.1), 600, ring(0.5, 0.1), 600, ring(0.9, 0.1), 600, ring(0.9, 0.5), 600, ring(0.9, 0.9), 600,
    ring(0.5, 0.9), 600, ring(0.1, 0.9), 600, ring(0.1, 0.5), 600, ring(0.5, 0.5), 1200, diamond(0.5, 0.5),
  ],
  [
    V(160), 500, V(145, 175), 500, V(130, 160, 190), 500, V(115, 145, 175, 205), 800, until(width(65)),
    row(...[...count(130, 190, 10), ...count(180, 130, 10), ...count(140, 190, 10)].map(y => H(y))), 800,
    until(width(100)),
    ring(0.1, 0.1), 500, ring(0.5, 0.5), 500, ring(0.9, 0.9), 1000, diamond(0.9, 0.9), 200, fade([2, 3], 600), 600,
    ring(0.9, 0.9), 500, ring(0.5, 0.5), 500, ring(0.1, 0.1), 1000, diamond(0.1, 0.1), 200, fade([0, 1], 600), 1200,
    until(tall(100)),
    gunH(0, 105, 8000), gunH(1, 135, 8000, QUIET), gunV(145, 8000, QUIET), gunV(175, 8000, QUIET), 500,
    fade([3], 600), 800, fade([2], 600), 800, fade([1], 600), 800, fade([0], 600), 800,
    fade([3], 600), 800, fade([2], 600), 800, fade([1], 600), 800, fade([0], 600), 1600,
    ring(0.5, 0.5), 1000, diamond(0.5, 0.5), 1200,
    until(tall(120)), grid(9200), gunC(0, 8766), gunC(1, 8766, QUIET), 500,
    ring(0.5, 0.1), 1200, diamond(0.5, 0.1, { step: 133 }), 800,
    ring(0.9, 0.5), 1200, diamond(0.9, 0.5, { step: 133 }), 800,
    ring(0.5, 0.9), 1200, diamond(0.5, 0.9, { step: 133 }), 800,
    ring(0.1, 0.5), 1200, diamond(0.1, 0.5, { step: 133 }), 1500,
    until(tall(100)), 500, gunSweep(0, 120),
  ],
];
