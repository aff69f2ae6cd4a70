// Everything Tessop has, for as long as it takes.
import { type Timetable, until } from '#content/common';
import { gunSweep, pulse, wheel } from './figures';
import {
  A,
  count,
  diamond,
  fade,
  flash,
  grid,
  gunC,
  gunH,
  gunV,
  H,
  QUIET,
  ring,
  row,
  tall,
  V,
  width,
} from './notation';

/**
 * Two rounds of four columns and then three. The columns of each set are 30 apart, and the second
 * set strikes halfway between those of the first: 130 lies between 115 and 145. A heart that is
 * between two bolts therefore has to move 15 each time. The last 500 belongs to the figure, so
 * what follows it needs no wait of its own in front. It takes a box 100 wide, since 115 and 205
 * are 45 from the middle: the third attack starts with that width, and the last one waits for
 * `width(100)` first.
 */
const comb = [V(115, 145, 175, 205), 500, V(130, 160, 190), 500, V(115, 145, 175, 205), 500, V(130, 160, 190), 500];

// biome-ignore format: a row for each figure.
export const late: readonly Timetable[] = [
  [
    V(115, 125, 135, 185, 195, 205), 500, V(145, 155, 165, 175), 500, V(115, 125, 135, 185, 195, 205), 500,
    V(145, 155, 165, 175), 500, V(115, 125, 135, 185, 195, 205), 500, until(width(100)),
    gunC(0, 3500), gunC(1, 3500, QUIET), 500,
    fade([0], 600), 500, fade([2], 600), 500, fade([0], 600), 500, fade([2], 600), 500, fade([0], 600), 1500,
    until(tall(100)), flash(0.5, 0.5), 1800,
    until(tall(120)), grid(9000),
    gunH(0, 96, 8566), gunH(1, 144, 8566, QUIET), gunV(136, 8566, QUIET), gunV(184, 8566, QUIET),
    300, pulse(false, 66), 900,
    ring(0.9, 0.5), 700, ring(0.5, 0.9), 700, ring(0.1, 0.5), 700, ring(0.5, 0.1), 700,
    flash(0.9, 0.5), 1400, flash(0.1, 0.5),
  ],
  [
    fade([1], 600), 600, fade([3], 600), 1000, fade([1], 600), 600, fade([3], 600), 1000,
    fade([1], 600), 600, fade([3], 600), 1000,
    flash(0.1, 0.5), 1200, flash(0.9, 0.5), 1800, pulse(true, 66), 1000,
    width(65), V(160), 266, V(145, 175), 266, V(130, 190), 266, V(145, 175), 266,
    V(160), 266, V(145, 175), 266, V(130, 190), 266, V(145, 175), 500,
    gunSweep(1, 160),
  ],
  [
    comb,
    ring(0.1, 0.1), 500, ring(0.5, 0.1), 500, ring(0.9, 0.1), 500,
    ring(0.5, 0.5), 500, ring(0.1, 0.9), 500, ring(0.5, 0.9), 300, flash(0.9, 0.9), 2000, diamond(0.9, 0.9), 300,
    fade([1], 600), 600, gunH(0, 140, 800), 300, fade([3], 600), 300, gunH(1, 160, 800), 300,
    fade([1], 600), 300, gunH(0, 180, 800), 1400,
    pulse(true), 200, fade([2], 600), 600, fade([0], 600), 600, fade([2], 600), 800,
    until(width(65)), V(145, 175), 500, V(130, 160, 190), 500, V(145, 175), 500, V(130, 160, 190), 500,
    A(45, 135), 500, A(0, 90), 500, A(45, 135), 500, A(0, 90), 500, A(45, 135),
  ],
  [
    ring(0.9, 0.5), 800, flash(0.1, 0.5), 200, V(185, 195, 205), 1500, diamond(0.1, 0.5), 1000,
    ring(0.1, 0.5), 800, flash(0.9, 0.5), 200, V(115, 125, 135), 1500, diamond(0.9, 0.5), 500,
    until(width(65)), fade([0], 600), 800, ring(0.1, 0.5), 800, gunC(0, 3000), gunC(1, 3000, QUIET), 500,
    V(130, 140, 180, 190), 800, V(145, 155, 165, 175), 800, V(130, 140, 180, 190), 800, V(145, 155, 165, 175), 500,
    ring(0.5, 0.1), 500, ring(0.3, 0.3), 500, ring(0.7, 0.5), 500, ring(0.1, 0.7), 500, ring(0.9, 0.9), 1000,
    diamond(0.9, 0.9), 200, fade([2, 3], 600), 1000, fade([2, 3], 600), 1000, fade([2, 3], 600), 1000,
    fade([2, 3], 600), 1000, fade([2, 3], 600), 800, until(width(65)),
    wheel(-90, 270),
  ],
  [
    gunH(0, 140, 1200), gunV(130, 1200, QUIET), 500, fade([2, 3], 600), 500,
    gunH(1, 160, 1200), gunV(160, 1200, QUIET), 500, fade([0, 1], 600), 500,
    gunH(0, 180, 1200), gunV(190, 1200, QUIET), 1700,
    width(65), V(145, 175), 500, V(130, 160, 190), 500, wheel(270, -90), 200,
    width(100), 400, pulse(true), 1000,
    width(65), 200, row(...count(-90, 255, 15).map(angle => A(angle, angle + 90)), A(270)), 200,
    width(100), 400, pulse(true), 1000,
    ring(0.9, 0.5), 500, ring(0.5, 0.1), 500, ring(0.1, 0.5), 500, flash(0.5, 0.9), 2000,
    until(tall(100)), grid(10_000), 500, fade([3], 600), 1000, fade([1], 600), 1500, fade([3], 600), 1000,
    fade([1], 600), 800,
    // The last bolt strikes below the box, as a warning.
    row(...count(75, 155, 10).map(y => H(y)), H(190)), flash(0.5, 0.9), 1000,
    flash(0.5, 0.1), 1700, diamond(0.5, 0.1),
  ],
  [
    flash(0.5, 0.1, 6500), 500, flash(0.9, 0.5), 1500, flash(0.5, 0.9), 1500, flash(0.1, 0.5), 3500,
    width(65), 200, wheel(270, -90), 500,
    until(width(100)), comb,
    ring(0.1, 0.5), 500, ring(0.3, 0.6), 500, ring(0.5, 0.4), 450, ring(0.7, 0.7), 450, ring(0.9, 0.3), 450,
    ring(0.7, 0.8), 400, ring(0.5, 0.2), 400, ring(0.3, 0.9), 400, ring(0.1, 0.1), 1200,
    width(65), 200, wheel(-90, 255), 133, flash(0.5, 0.5, 4500),
    row(...count(270, 630, 15).map(angle => A(angle, angle + 90))),
  ],
];
