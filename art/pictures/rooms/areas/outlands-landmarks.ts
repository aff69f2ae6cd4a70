/*
 * Paints single large things, which stand at the x and y handed in. The clock, dish, kettle and
 * chairs are built on canvases, part over part, and get their ink outline only when the shapes are
 * complete, so that it runs round the whole. The numbers taken off x and y then turn canvas places
 * into room places. The star picture goes another way: it reads its pattern from the keepsakes,
 * returns a painter for later and sets its pixels straight into the site.
 */
import { box, Canvas, type Color, ellipse, mix, polygon, rope } from '#art/kit';
import { stuff } from '../../materials';
import type { Room } from '../painter';
import { type KeepsakeName, keepsakes } from './outlands-sights';

// What rises behind the walls of the Outlands and is seen from far off: no two corridors have the same.

/** A clock as large as a house. It was stopped at teatime, so that nobody would be late. */
export function greatClock({ site }: Room, x: number, y: number): void {
  const clock = new Canvas(72, 84)
    .part(stuff.copper, [ellipse(36, 40, 33, 33), polygon('28,10 36,0 44,10')], { depth: 4 })
    .part(['sand', 'cream', 'white'], ellipse(36, 40, 27, 27), { depth: 3 });
  // Sine goes to x and cosine is taken off y, so hour 0 is at the top. Hour 3 gives u = 1 and v =
  // 0: its mark of 4 starts at 56, 38.
  for (let hour = 0; hour < 12; hour++) {
    const [u, v] = [Math.sin((hour * Math.PI) / 6), Math.cos((hour * Math.PI) / 6)];
    const size = hour % 3 ? 2 : 4;
    clock.fill(box(Math.round(36 + u * 22 - size / 2), Math.round(40 - v * 22 - size / 2), size, size), 'rust');
  }
  clock
    .fill([rope('36,40,1.6 28,28,1.2'), rope('36,40,1.4 54,34,.9')], 'ink')
    .fill(ellipse(36, 40, 3, 3), 'coral')
    .outline('ink');
  site.put(clock, x - 36, y - 72).halo([x, y - 32], 44, 'honey', { strength: 0.2, rings: 3 });
}

/** A dish that listens for whoever may be coming. Something has built its nest in it. */
export function greatDish({ site }: Room, x: number, y: number): void {
  const dish = new Canvas(88, 76)
    .part(stuff.iron, [box(40, 44, 8, 32), polygon('30,76 40,52 48,52 58,76')], { depth: 2 })
    .part(stuff.iron, ellipse(44, 28, 40, 25), { depth: 4 })
    .part(['petrol', 'teal', 'aqua'], ellipse(44, 26, 35, 20), { depth: 3 });
  for (const size of [0.72, 0.42])
    for (let turn = 0; turn < 160; turn++) {
      // 160 turns make one circle. The wider ring has a radius of 25.2 across, so neighbouring
      // points are at most 0.99 apart and leave no gaps.
      const angle = (turn / 80) * Math.PI;
      dish.set(44 + Math.cos(angle) * 35 * size, 26 + Math.sin(angle) * 20 * size, 'petrol');
    }
  dish
    .fill([rope('16,30,1 44,8,1'), rope('72,30,1 44,8,1')], 'ink')
    .fill(ellipse(44, 8, 4, 4), 'ink')
    .fill(ellipse(44, 8, 2.6, 2.6), 'coral')
    .part(stuff.clay, ellipse(44, 40, 11, 5), { depth: 2 })
    .fill([ellipse(40, 37, 2.4, 3), ellipse(46, 37, 2.4, 3)], 'cream')
    .outline('ink');
  // The glow belongs to the ball at canvas 44, 8: y - 70 + 8 is y - 62. Whoever moves one must
  // move the other.
  site.put(dish, x - 44, y - 70).halo([x, y - 62], 14, 'salmon', { strength: 0.4, rings: 2 });
}

/** Where the water comes from. Somebody thought that a kettle was the right shape for it. */
export function greatKettle({ site }: Room, x: number, y: number): void {
  const kettle = new Canvas(104, 112);
  for (const leg of [30, 68]) kettle.part(stuff.clay, box(leg, 70, 6, 42), { depth: 2 });
  kettle
    .fill([rope('34,76,1 70,106,1'), rope('70,76,1 34,106,1')], 'bark')
    .part(['wine', 'coral', 'salmon'], polygon('20,58 4,34 12,30 32,50'), { depth: 2 })
    .part(['wine', 'coral', 'salmon'], [ellipse(52, 50, 36, 26), ellipse(52, 62, 33, 15)], { depth: 5 })
    .part(stuff.copper, ellipse(52, 27, 17, 5), { depth: 2 })
    .part(stuff.copper, ellipse(52, 20, 4, 4), { depth: 1 })
    .fill(rope('24,36,2 30,8,2 52,2,2 74,8,2 80,36,2'), 'rust')
    .part(stuff.petrol, ellipse(58, 52, 9, 9), { depth: 1 })
    .fill(ellipse(58, 52, 6, 6), 'honey')
    .fill([box(57, 46, 2, 12), box(52, 51, 12, 2)], 'rust')
    .outline('ink');
  site.put(kettle, x - 52, y - 112).halo([x + 6, y - 60], 22, 'honey', { strength: 0.3, rings: 3 });
  // Puffs get canvases of their own, because the second reaches x - 57, beyond the kettle's left
  // edge at x - 52, and because they should have no outline.
  for (const [i, j, size] of [
    [-48, -88, 3],
    [-53, -97, 4],
    [-47, -108, 5],
  ] as const)
    site.put(new Canvas(12, 12).fill(ellipse(6, 6, size, size * 0.8), 'mist'), x + i - 6, y + j - 6);
}

const chair = ['#......', '#......', '#......', '#+++++.', '#######', '#.....#', '#.....#', '#.....#'];
const cushions = ['coral', 'honey', 'teal', 'orchid', 'leaf', 'salmon', 'sky'] as const satisfies readonly Color[];

/** Nineteen seats that are kept for people who said they'd be right back. */
export function keptSeats({ site }: Room, x: number, y: number): void {
  site
    .box(x - 42, y, 84, 7, 'ink')
    .box(x - 41, y + 1, 82, 5, 'clay')
    .box(x - 41, y + 1, 82, 1, 'sand');
  let count = 0;
  for (const [row, seats] of [6, 5, 4, 3, 1].entries())
    for (let seat = 0; seat < seats; seat++) {
      const cushion = cushions[count++ % cushions.length];
      // Seven signs by eight, doubled, are 14 by 16; the pixel left free on each side is for the
      // outline.
      const picture = new Canvas(16, 18);
      for (const [j, line] of chair.entries())
        for (const [i, sign] of [...line].entries())
          if (sign !== '.')
            picture.fill(box(1 + i * 2, 1 + j * 2, 2, 2), sign === '+' ? cushion : j > 4 ? 'clay' : 'sand');
      const side = (row + seat) % 2 ? picture.mirrored() : picture;
      // Seats are 13 apart on canvases of 16, so neighbours overlap a little, and a row is centred
      // on x.
      site.put(side.outline('ink'), x - seats * 6.5 + seat * 13 - 1, y - 17 - row * 16);
    }
}

/** Stars that somebody has joined into what a child carried. */
export const constellation =
  (x: number, keepsake: KeepsakeName) =>
  ({ site, faces }: Room): void => {
    const { color, rows } = keepsakes[keepsake];
    // The lowest stars end up 21 above the wall's top, however many rows there are. The room needs
    // at least one face.
    const top = faces[0].base - faces[0].height - 16 - rows.length * STEP;
    const line = mix(color, 'plum', 0.45);
    for (const [j, row] of rows.entries())
      for (const [i, sign] of [...row].entries()) {
        if (sign !== '#') continue;
        const [left, up] = [x + (i - (row.length >> 1)) * STEP, top + j * STEP];
        // Looking only right and down joins each pair once. Lines that meet a star are drawn
        // before it, so it stays on top.
        for (const [u, v] of ways)
          if (rows[j + v]?.[i + u] === '#')
            for (let step = 1; step < STEP; step++) site.set(left + u * step, up + v * step, line);
        if ((i * 7 + j * 3) % 4 === 0) site.box(left - 1, up, 3, 1, 'white').box(left, up - 1, 1, 3, 'white');
        else site.set(left, up, color);
      }
  };

/**
 * This and the ways below are read only when the returned painter runs, so they may stand after
 * it.
 */
const STEP = 5;
const ways = [
  [1, 0],
  [0, 1],
  [1, 1],
  [-1, 1],
] as const;
