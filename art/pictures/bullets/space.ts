/*
 * Paints rocks, a planet, trees and a few smaller things, and gathers them under their asset keys
 * in one record. Still pictures go through bullet with a painter that gets a canvas; animated ones
 * go through flying, whose painter also gets a frame number and picks a shape by it. The painters
 * share only constant tables, so no picture depends on another. Within a painter order counts,
 * because later fills cover earlier ones.
 */
import { box, type Canvas, type Color, ellipse, pair, polygon, random, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { clouds } from '../sky';
import { bullet, flying } from './forms';

const { white } = stuff;

const rocks = [
  '5,12 10,3 20,1 30,6 33,16 29,27 18,32 8,28 2,21',
  '3,9 12,4 17,7 26,2 32,12 31,24 22,29 14,32 6,27 1,18',
  '8,5 18,3 24,1 32,9 30,18 33,25 24,32 12,30 3,24 4,14',
  '2,15 6,6 16,2 27,5 31,13 28,20 31,28 20,31 9,31 5,24',
];
/**
 * Runs parallel to the outlines above: entry n holds x, y and radius for the craters of rock n. A
 * new outline needs an entry here too.
 */
const craters: readonly (readonly (readonly [number, number, number])[])[] = [
  [
    [12, 11, 3.4],
    [23, 18, 4.4],
    [12, 23, 2.4],
  ],
  [
    [22, 10, 3.6],
    [11, 17, 4],
    [23, 22, 2.6],
  ],
  [
    [14, 12, 4.6],
    [24, 12, 2.4],
    [20, 24, 3.6],
  ],
  [
    [19, 11, 4.2],
    [11, 20, 3],
    [23, 25, 2.8],
  ],
];

const asteroid = (c: Canvas, frame: number) => {
  c.part(['fog', 'mist', 'white'], polygon(rocks[frame]), { depth: 4, line: false });
  // The dark floor is smaller by 1 and shifted by 0.8, so the pale rim is thick on the upper left:
  // at radius 3.4 it is 1.8 wide on the left and 0.2 on the right.
  for (const [x, y, far] of craters[frame])
    c.fill(ellipse(x, y, far), 'fog').fill(ellipse(x + 0.8, y + 0.8, far - 1), 'iron');
};

/** Splinters keep the slant of the rock from which they broke. */
const splinters = ['0,2 5,0 7,4 3,7', '1,0 7,2 6,7 2,6', '0,4 3,0 7,3 5,7', '2,1 7,0 6,5 1,7'];

const world = (c: Canvas) => {
  const tones: readonly Color[] = ['abyss', 'petrol', 'teal', 'aqua'];
  for (let y = 0; y < 280; y++)
    for (let x = 0; x < 280; x++) {
      const far = Math.hypot(x - 139.5, y - 139.5);
      if (far > 140) continue;
      const land = clouds(x / 34, y / 16, 7);
      // Inside the rim the two steps add up: high land at distance 130 gives 1 + 1, teal. The sum
      // never passes 2, so aqua is left to the ring between 136 and 138.
      const tone = far > 136 ? 3 : (land > 0.56 ? 1 : 0) + (far > 120 ? 1 : 0);
      c.set(x, y, far > 138 ? 'ice' : tones[tone]);
    }
};

/** Snow lies on every tier of a tree. */
function fir(c: Canvas, tiers: readonly (readonly [y: number, half: number, high: number])[], x = 8.5): void {
  // Tiers come lowest first, since each one covers the top of the tier before it. A tier is its
  // bottom row, half its width and its height.
  for (const [y, half, high] of tiers)
    c.fill(
      polygon([
        [x - Math.min(1.5, half), y - high],
        [x + Math.min(1.5, half), y - high],
        [x + half, y],
        [x - half, y],
      ]),
      'mint',
    )
      .fill(
        polygon([
          [x, y - high],
          [x + 1.5, y - high],
          [x + half, y],
          [x + half / 3, y],
        ]),
        'jade',
      )
      .fill(box(x - half, y - 1, half * 2, 1), 'white');
}

const trees = (c: Canvas, frame: number) => {
  if (frame === 0) {
    fir(c, [
      [29, 8.5, 13],
      [21, 6.5, 11],
      [14, 4.5, 9],
      [8, 2.5, 7],
    ]);
    // Comes after the tree, because it cuts through the lowest line of snow.
    c.fill(box(7, 28, 3, 2), 'sand');
  } else if (frame === 1)
    fir(c, [
      [30, 4.5, 9],
      [23, 3, 8],
    ]);
  else if (frame === 2)
    fir(c, [
      [30, 5.5, 8],
      [24, 4, 8],
    ]);
  else if (frame === 3) {
    fir(c, [[30, 3, 14]], 6);
    fir(c, [[30, 3, 10]], 11);
  } else
    c.part(white, [ellipse(8.5, 19.5, 7, 7.6), ellipse(8.5, 14, 4, 3)], { depth: 2, line: false }).fill(
      box(8, 26, 1, 4),
      'white',
    );
};

export const space: Pictures = {
  ibbAsteroid: flying([34, 34], 4, 3, asteroid, 0),
  ibbAsteroidfragment: flying(
    [8, 8],
    8,
    3,
    (c, frame) => {
      // Two frames share a splinter: 0 and 1 take the first, 6 and 7 the last.
      const rock = c
        .blank()
        .part(['fog', 'mist', 'white'], polygon(splinters[frame >> 1]), { depth: 2, line: false, raw: true });
      c.put(frame % 2 ? rock.turned().turned() : rock);
    },
    0,
  ),
  ibbMoon: bullet(
    [13, 13],
    c =>
      c
        .fill([ellipse(6.5, 6.5, 5.5), without(ellipse(9.6, 5, 4.4))], 'white')
        .fill([ellipse(4, 9, 1), box(2, 5, 1, 2)], 'mist'),
    1,
  ),
  ibbOrb: bullet(
    [40, 40],
    c => {
      c.fill(ellipse(20, 20, 20), 'lilac')
        .fill(ellipse(20, 20, 18.4), 'violet')
        .fill(ellipse(20, 20, 16), 'plum')
        .fill(ellipse(20, 20, 13), 'black');
      const chance = random('orb');
      for (let index = 0; index < 9; index++) {
        // Distances stay below 11, so the specks keep within the black core of radius 13. They
        // crowd towards its middle.
        const [angle, far] = [chance() * Math.PI * 2, chance() * 11];
        c.set(20 + Math.cos(angle) * far, 20 + Math.sin(angle) * far, index % 3 ? 'orchid' : 'white');
      }
      c.fill([ellipse(13, 11, 5, 3), without(ellipse(14, 13, 6, 4))], 'lilac');
    },
    0,
  ),
  ibbPlanet: bullet([280, 280], world, 0),
  ibbTree: flying([17, 30], 5, 3, trees, 0),
  ibbPipe: bullet(
    [15, 16],
    c =>
      c
        .part(['jade', 'mint', 'white'], box(3, 5, 9, 11), { depth: 2, line: false })
        .part(['jade', 'mint', 'white'], box(1, 1, 13, 5), { depth: 2, line: 'jade' })
        .fill(pair(7.5, box(4, 8, 1, 8)), 'white'),
    1,
  ),
};
