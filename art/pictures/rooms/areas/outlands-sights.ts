/*
 * Paints the furnishings, wall drawings and ground of single rooms straight into their site. The
 * keepsakes are the shared table: shrines, ribbons, small walkers, scarf, net and medals take
 * colours or patterns from it, several of them by its order. Shrines and ribbons come as a pair,
 * lamps that return light spots and furnish that paints, and both halves work from the same
 * places. The scarf wraps a wall surface instead of painting. Irregular details come from
 * chanceAt, fed with coordinates. Within a painter, later strokes cover earlier ones, so the order
 * of calls is part of the picture.
 */
import { box, Canvas, type Color, ellipse, mix, toneOf } from '#art/kit';
import { jarLamp } from '../../props/household';
import { chanceAt } from '../../sky';
import { terminal } from '../decor';
import type { Spot } from '../light';
import type { PaintThing, Room } from '../painter';
import type { Area } from '../region';
import type { Site } from '../site';
import type { Surface } from '../surfaces';

// What makes single rooms of the Outlands worth a second look.

/** A drawing in chalk, by strokes two pixels wide: the wall shows through. */
export function chalk(site: Site, x: number, y: number, rows: readonly string[], color: Color, strength = 0.72): void {
  // One sign becomes two by two pixels, so a drawing is twice as wide and high as its rows, with x
  // and y at its upper left. Pixels whose chance is 0.2 or less get half the strength, which makes
  // the chalk look worn.
  for (const [j, row] of rows.entries())
    for (const [i, sign] of [...row].entries()) {
      if (sign !== '#') continue;
      for (const [a, b] of [
        [0, 0],
        [1, 0],
        [0, 1],
        [1, 1],
      ] as const)
        site.tint(
          x + i * 2 + a,
          y + j * 2 + b,
          color,
          chanceAt(x + i * 2 + a, y + j * 2 + b, 3) > 0.2 ? strength : strength / 2,
        );
    }
}

/**
 * In rows, '#' is a mark and the other signs are left blank. Sizes differ from one keepsake to the
 * next, so users measure the rows instead of counting on a fixed size.
 */
interface Keepsake {
  color: Color;
  rows: readonly string[];
}

/** Six children came before. Each had one thing that nobody was allowed to carry for them. */
export const keepsakes = {
  knitting: {
    color: 'aqua',
    rows: [
      '#.........#',
      '.#.......#.',
      '..#######..',
      '...#.#.#...',
      '...##.##...',
      '...#.#.#...',
      '...##.##...',
      '...#.#.#...',
      '...##.##...',
    ],
  },
  kite: {
    color: 'amber',
    rows: [
      '....#....',
      '...#.#...',
      '..#.#.#..',
      '.#..#..#.',
      '..#.#.#..',
      '...#.#...',
      '....#....',
      '.....#...',
      '...##....',
      '.....##..',
    ],
  },
  compass: {
    color: 'sky',
    rows: [
      '..#####..',
      '.#..#..#.',
      '#...#...#',
      '#...##..#',
      '#..###..#',
      '#..##...#',
      '#...#...#',
      '.#..#..#.',
      '..#####..',
    ],
  },
  raincoat: {
    color: 'orchid',
    rows: [
      '...###...',
      '..#...#..',
      '.##...##.',
      '#..###..#',
      '#.#.#.#.#',
      '###.#.###',
      '..#.#.#..',
      '.#..#..#.',
      '.#######.',
    ],
  },
  lunch: {
    color: 'leaf',
    rows: ['...###...', '..#...#..', '#########', '#.......#', '#.##.##.#', '#..#.#..#', '#.......#', '#########'],
  },
  whistle: {
    color: 'honey',
    rows: ['#........', '.######..', '#......##', '#.##....#', '#.##...#.', '.#....#..', '..####...'],
  },
} as const satisfies Record<string, Keepsake>;

/**
 * The names come from the table's own keys, so a shrine or constellation with an unknown name does
 * not compile. The order of the entries counts too: it decides the ribbons, walkers, scarf stripes
 * and medals.
 */
export type KeepsakeName = keyof typeof keepsakes;
type Shrine = readonly [x: number, keepsake: KeepsakeName];

/** A candle under each drawing, on a board that is dusted. */
export const shrines = (places: readonly Shrine[]) => ({
  lamps: ({ faces }: Room): Spot[] =>
    places.flatMap(([x]) => {
      // Without a wall face this falls back to 0, here and in furnish, so neither throws. The
      // first spot lies below the wall's foot, the second on the wall behind the candle.
      const base = faces[0]?.base ?? 0;
      return [
        { x, y: base + 16, rx: 64, ry: 36, strength: 0.6, warm: true },
        { x, y: base - 16, rx: 34, ry: 30, strength: 1.1, wall: true },
      ];
    }),
  furnish: ({ site, faces }: Room) => {
    for (const [x, name] of places) {
      const { color, rows } = keepsakes[name];
      // Measured from the shelf, a drawing of any height ends just above it. With a base of 100
      // the shelf is at 92, and the whistle's 7 rows run from 75 to 88.
      const shelf = (faces[0]?.base ?? 0) - 8;
      chalk(site, x - 9, shelf - 3 - rows.length * 2, rows, color, 0.8);
      site
        .box(x - 9, shelf, 19, 4, 'ink')
        .box(x - 8, shelf, 17, 2, 'clay')
        .box(x - 8, shelf, 17, 1, 'sand');
      // The candle comes after the chalk, because it stands before the drawing's lower edge.
      site
        .box(x + 5, shelf - 6, 4, 6, 'ink')
        .box(x + 6, shelf - 4, 2, 4, 'cream')
        .box(x + 6, shelf - 6, 2, 2, 'honey');
      site.halo([x + 7, shelf - 5], 13, 'honey', { strength: 0.34, rings: 3 });
      if (name === 'lunch') for (const crumb of [-6, -3, 1]) site.box(x + crumb, shelf - 1, 2, 1, 'honey');
    }
  },
});

/**
 * Lamps and ribbons both read these places, so light and picture stay together. The posts of the
 * bridge are 41 apart and 164 is four times that, so each ribbon hangs 25 below a post: the first
 * at 189, which is 164 + 25.
 */
const ribbonPlaces = Object.values(keepsakes).map(({ color }, index) => ({ color, y: 189 + index * 164 }));

/** Six ribbons are tied to the ropes of the last bridge, each by a lamp. */
export const ribbons = {
  lamps: ({ frame }: Room): Spot[] =>
    ribbonPlaces.map(({ y }) => ({ x: 40, y: frame.y + y, rx: 70, ry: 62, strength: 0.62, warm: true })),
  furnish: ({ site, frame, exits }: Room) => {
    const { x: edge, width } = exits[0].area;
    // Both ropes run 4 outside the way: its last column is edge + width - 1. Index 0 is the left
    // side and 1 the right, which the code below uses as a yes or no.
    const sides = [edge - 4, edge + width + 3] as const;
    for (let y = frame.y; y < frame.y + frame.height; y++) {
      // The sag is 0 where y is a multiple of 41 and about 2 half way between. It is added on the
      // right and taken off on the left, so both ropes bend outwards.
      const sag = Math.round(Math.sin((y % 41) * (Math.PI / 41)) * 2);
      for (const [side, x] of sides.entries()) {
        const at = side ? x + sag : x - sag;
        site.set(at, y, 'sand').set(side ? at + 1 : at - 1, y, 'bark');
      }
    }
    // A post reaches 9 above its y. Going on for 9 more rows keeps the one whose foot is below the
    // frame, but whose head still shows.
    for (let y = frame.y; y < frame.y + frame.height + 9; y += 41)
      for (const x of sides)
        site
          .box(x - 2, y - 9, 5, 11, 'ink')
          .box(x - 1, y - 8, 3, 9, 'clay')
          .box(x - 1, y - 8, 1, 9, 'sand');
    for (const [index, { color, y: down }] of ribbonPlaces.entries()) {
      // Even ribbons hang on the left and odd ones on the right, with out pointing away from the
      // way.
      const side = index % 2;
      const [x, y, out] = [sides[side], frame.y + down, side ? 1 : -1];
      site
        .put(jarLamp(), x - 4, y - 22)
        .halo([x, y - 14], 20, 'honey', { strength: 0.3, rings: 3 })
        .box(x - 2, y - 9, 5, 11, 'ink')
        .box(x - 1, y - 8, 3, 9, 'clay');
      for (const [end, length] of [19, 14].entries())
        for (let step = 0; step < length; step++) {
          // The tail waves, sinks by 1 in every 4 steps, and the second one starts 4 lower. Step 8
          // of the first tail gives 0 + 2 + 0, so it hangs 2 down.
          const wave = Math.round(Math.sin(step / 2.6 + end) * 1.4) + (step >> 2) + end * 4;
          // Where the wave is low enough the wool turns lighter, which reads as a fold.
          const shade = Math.sin(step / 2.6 + end) > 0.3 ? mix(color, 'white', 0.35) : color;
          site
            .box(x + out * (step + 2), y - 7 + wave, 1, 5, 'ink')
            .box(x + out * (step + 2), y - 6 + wave, 1, 3, shade);
        }
      site.box(x - 2, y - 7, 5, 5, 'ink').box(x - 1, y - 6, 3, 3, color);
    }
  },
};

/** A hole with a door, which stands ajar: two eyes look out. Before it lies the rent. */
export const mouseHole: PaintThing = ({ site }, { x, y, width }) => {
  const middle = x + (width >> 1);
  // These are half widths from the top down: they round the arch and then stay at 8 to the floor.
  // The last row is at y - 1, so y is the floor line.
  for (const [row, half] of [3, 5, 6, 7, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8].entries()) {
    const at = y - 14 + row;
    site.box(middle - half - 1, at, half * 2 + 2, 1, 'ink').box(middle - half, at, half * 2, 1, 'copper');
    // The first two rows stay closed as the lintel. Further down the opening leaves 2 of copper on
    // each side, dark at the top and brown below.
    if (row > 1) site.box(middle - half + 2, at, half * 2 - 4, 1, row < 5 ? 'ink' : 'bark');
  }
  for (const eye of [middle - 4, middle + 1])
    site
      .box(eye, y - 9, 3, 4, 'white')
      .box(eye + 1, y - 8, 1, 2, 'ink')
      .set(eye, y - 6, 'mist');
  site.box(middle - 1, y - 4, 2, 1, 'salmon').halo([middle, y - 7], 13, 'honey', { strength: 0.24, rings: 2 });
  // The door, a round window in it.
  site
    .box(middle - 14, y - 12, 6, 12, 'ink')
    .box(middle - 13, y - 11, 4, 10, 'cherry')
    .box(middle - 13, y - 11, 4, 1, 'coral')
    .box(middle - 12, y - 9, 2, 2, 'honey');
  for (const [i, j] of [
    [-5, 3],
    [1, 5],
    [6, 3],
  ] as const)
    site
      .box(middle + i, y + j + 1, 3, 1, 'bark')
      .box(middle + i, y + j, 2, 1, 'honey')
      .set(middle + i + 1, y + j, 'cream');
  // A letter box, for cheese.
  site
    .box(middle + 13, y - 10, 6, 10, 'ink')
    .box(middle + 14, y - 9, 4, 4, 'teal')
    .box(middle + 15, y - 8, 2, 1, 'ink')
    .box(middle + 15, y - 5, 2, 5, 'clay');
};

/** Something for tired feet, and a warning for all others. */
export const footstool: PaintThing = ({ site }, { x, y, height }) => {
  // The area's lower edge is the floor here. Stool and sign are both measured up from it, so a
  // higher area does not stretch them.
  const foot = y + height;
  site.shade([x + 17, foot - 1], 17, 3);
  for (const leg of [x + 1, x + 13]) site.box(leg, foot - 6, 4, 6, 'ink').box(leg + 1, foot - 6, 2, 5, 'clay');
  site
    .box(x, foot - 12, 18, 7, 'ink')
    .box(x + 1, foot - 11, 16, 5, 'coral')
    .box(x + 1, foot - 11, 16, 2, 'salmon')
    .box(x + 8, foot - 9, 2, 2, 'wine');
  site.box(x + 24, foot - 8, 4, 8, 'ink').box(x + 25, foot - 8, 2, 7, 'sand');
  site.box(x + 20, foot - 18, 12, 11, 'ink').box(x + 21, foot - 17, 10, 9, 'cream');
  for (const [row, width] of [6, 8, 5].entries()) site.box(x + 22, foot - 15 + row * 2, width, 1, 'iron');
};

/** A door without a handle across a way that leads west, with a heart for a keyhole. */
export function heartDoor({ site }: Room, x: number, y: number, height: number): void {
  // The leaf starts 24 above y and ends at y + height, so the height given is only that of the way
  // it closes.
  const [left, top] = [x - 3, y - 24];
  site.box(left - 1, top - 1, 9, height + 26, 'ink').box(left, top, 7, height + 24, 'rust');
  site.box(left, top, 7, 2, 'amber').box(left, top, 1, height + 24, 'copper');
  // Stopping 4 before the end keeps the last band, which is 3 high, inside the leaf.
  for (let row = top + 8; row < y + height - 4; row += 14)
    site
      .box(left, row, 7, 3, 'iron')
      .box(left, row, 7, 1, 'fog')
      .set(left + 3, row + 1, 'ink');
  // The plate fills the leaf's width from top + 28 to top + 34. It fits between the bands at top +
  // 22 and top + 36, so changing their spacing of 14 would bring them together.
  const [i, j] = [left + 1, top + 29];
  site.box(i - 1, j - 1, 7, 7, 'ink');
  for (const [row, line] of ['#.#', '###', '.#.'].entries())
    for (const [column, sign] of [...line].entries())
      if (sign === '#') site.set(i + 1 + column, j + 1 + row, row ? 'salmon' : 'blush');
  site.halo([i + 2, j + 2], 12, 'salmon', { strength: 0.3, rings: 2 });
}

/** A terminal that nobody uses at present. */
export function idleTerminal({ site, placeOf }: Room): void {
  const place = placeOf('w_term');
  // A room that has no such place simply gets no terminal.
  if (place) terminal(site, place[0] + 1, place[1] + 8);
}

/**
 * The large one stands first and the six follow in the order of the keepsakes, in their colours.
 * The frieze paints the list backwards.
 */
const walkers: readonly (readonly [rows: readonly string[], color: Color])[] = [
  [
    ['..#.#..', '.#####.', '.#.#.#.', '.#####.', '#######', '#######', '#######', '.#####.', '.#####.', '.##.##.'],
    'mist',
  ],
  ...Object.values(keepsakes).map(({ color }) => [['.##.', '####', '.##.', '####', '.##.', '#..#'], color] as const),
];

/** Painted on the ruins long ago: somebody large leads six small ones home by the hand. */
export function frieze({ site, faces }: Room, from: number): void {
  const base = faces[0].base - 9;
  let x = from;
  // Reversing works in place, so it is done on a copy; otherwise each second call would turn the
  // procession round. The small ones now come first from the left, and the large one walks ahead,
  // next to the house.
  for (const [rows, color] of [...walkers].reverse()) {
    chalk(site, x, base - rows.length * 2, rows, color, 0.6);
    x += rows[0].length * 2 + 5;
  }
  chalk(site, x + 3, base - 20, house, 'honey', 0.6);
  // The ground is as long as the procession: six small ones take 13 each and the large one 19, so
  // x - from is 97. That makes 66 signs, or 132 pixels, which pass under the house as well.
  chalk(site, from - 6, base, ['#'.repeat((x - from + 36) >> 1)], 'sand', 0.4);
}

const house = [
  '...##.....',
  '..######..',
  '.########.',
  '##########',
  '.#......#.',
  '.#.##...#.',
  '.#.##.#.#.',
  '.#....#.#.',
  '.#....#.#.',
  '.########.',
];

/**
 * From dark to light: the meadow picks from it by number, so the order must stay.
 */
const grass: readonly Color[] = ['pine', mix('pine', 'moss', 0.6), 'moss', mix('moss', 'leaf', 0.45), 'leaf'];
const petals: readonly Color[] = ['cream', 'salmon', 'honey', 'lilac'];

/** Grass between the paths, with a ragged rim and flowers that open by lamplight. */
export function meadow({ site, floor, frame }: Room, beds: readonly Area[]): void {
  // Tells whether grass grows at a point. The rim changes by patches of 2 by 4, so the edges are
  // ragged, yet the same point gets the same answer whoever asks. The distance rounds the corners:
  // a bed's very corner gives 14 and 14, which is 19.8 and too far, while the middle of its left
  // side gives 14 and passes.
  const inside = (x: number, y: number) => {
    const rim = chanceAt(x >> 1, y >> 2, 12) * 3;
    return beds.some(
      bed =>
        x >= bed.x + (rim > 2 ? 1 : 0) &&
        x < bed.x + bed.width - (rim > 1.4 ? 1 : 0) &&
        y >= bed.y - rim &&
        y < bed.y + bed.height - rim * 0.5 &&
        Math.hypot(
          Math.max(0, bed.x + 14 - x, x - bed.x - bed.width + 14),
          Math.max(0, bed.y + 14 - y, y - bed.y - bed.height + 14),
        ) < 15,
    );
  };
  for (let y = frame.y; y < frame.y + frame.height; y++)
    for (let x = frame.x; x < frame.x + frame.width; x++) {
      if (!floor.has(x, y) || !inside(x, y)) continue;
      const tuft = chanceAt(x >> 1, y >> 2, 4);
      // Asking 3 above and 2 below finds the rims: the upper one is lighter, the lower one darker.
      // With the tufts the sum runs from -0.3 to 4.1, a little past both ends of the five tones.
      const lit = inside(x, y - 3) ? 2 : 3.2;
      const dark = inside(x, y + 2) ? 0 : -1.6;
      site.set(x, y, toneOf(grass, lit + dark + (tuft > 0.82 ? 0.9 : tuft < 0.2 ? -0.7 : 0), 2));
    }
  for (let y = frame.y + 6; y < frame.y + frame.height; y += 11)
    for (let x = frame.x + 6; x < frame.x + frame.width; x += 13) {
      // The shift is smaller than the grid of 13 by 11, so flowers look scattered, but two in one
      // row stay at least 4 apart.
      const [i, j] = [x + Math.round(chanceAt(x, y, 5) * 9), y + Math.round(chanceAt(x, y, 6) * 7)];
      // About a third of the places are kept. Testing two opposite corners as well keeps petals
      // off the rim, and the floor test keeps flowers out of places where one cannot walk.
      if (chanceAt(x, y, 7) > 0.34 || !inside(i - 3, j - 3) || !inside(i + 3, j + 3) || !floor.has(i, j)) continue;
      const color = petals[Math.floor(chanceAt(x, y, 8) * petals.length)];
      site
        .box(i, j + 1, 1, 3, 'pine')
        .box(i - 1, j, 3, 1, color)
        .box(i, j - 1, 1, 3, color)
        .set(i, j, 'amber');
    }
}

const fallen: readonly Color[] = ['amber', 'copper', 'rust', 'honey', 'coral'];

/** Somebody has swept the leaves to both sides, so that nobody has to ask which way the door is. */
export function sweptPath(
  { site, floor }: Room,
  [left, right]: readonly [number, number],
  top: number,
  bottom: number,
) {
  for (let y = top; y < bottom; y += 2)
    for (const [side, edge] of [left, right].entries())
      for (let leaf = 0; leaf < 2; leaf++) {
        // Side and leaf together give 0, 1, 5 or 6, so the four tries in a row differ from each
        // other.
        const out = chanceAt(y, leaf + side * 5, 9);
        if (out > 0.62) continue;
        // Squaring heaps the leaves at the edge. A chance of 0.3 lands 1 inside and 0.62, the
        // largest that is kept, only 5, so the middle remains free.
        const x = edge + (side ? -1 : 1) * Math.round(out * out * 14);
        if (!floor.has(x, y)) continue;
        const color = fallen[Math.floor(chanceAt(y, leaf, side + 3) * fallen.length)];
        site.box(x, y, 2, 1, color).set(x + 1, y + 1, mix(color, 'bark', 0.5));
      }
}

/** It leans by the door until tomorrow. */
export function broom(site: Site, x: number, foot: number): void {
  // The stick moves 1 to the right in every 4 steps up, 6 in all. It is painted first, so the head
  // drawn next hides its lower end.
  for (let up = 0; up < 26; up++)
    site.box(x + (up >> 2), foot - 8 - up, 3, 1, 'ink').set(x + 1 + (up >> 2), foot - 8 - up, 'sand');
  site
    .box(x - 3, foot - 9, 8, 9, 'ink')
    .box(x - 2, foot - 8, 6, 7, 'amber')
    .box(x - 2, foot - 8, 6, 2, 'cherry');
  for (const straw of [0, 2]) site.box(x - 1 + straw, foot - 5, 1, 4, 'copper');
}

/** Vegetables in a box of boards, in rows, with labels. */
export function vegetables(site: Site, { x, y, width, height }: Area, kind: number): void {
  site.shade([x + width / 2 + 2, y + height], width / 2 + 3, 3, 'ink', 0.34);
  site.box(x - 1, y - 5, width + 2, height + 6, 'ink').box(x, y - 4, width, height + 4, 'clay');
  site
    .box(x, y - 4, width, 1, 'sand')
    .box(x, y + height - 5, width, 1, 'sand')
    .box(x, y + height - 1, width, 1, 'bark');
  site.box(x + 2, y - 2, width - 4, height - 4, 'bark');
  // Rows are 8 apart and must begin before height - 6: a box 20 high holds two of them.
  for (let row = 0; row * 8 < height - 6; row++)
    for (let i = x + 6; i < x + width - 5; i += 9) {
      const j = y + 1 + row * 8;
      site
        .box(i - 3, j - 4, 7, 5, 'pine')
        .box(i - 2, j - 4, 5, 3, 'moss')
        .box(i - 1, j - 5, 2, 2, 'leaf');
      // Columns are 9 apart, which is odd, so the sum changes parity with each column and each
      // row. The roots show in a chequered pattern, and kind shifts it besides choosing the
      // colour.
      if ((i + row + kind) % 2) site.box(i - 1, j - 2, 4, 4, 'ink').box(i, j - 2, 2, 3, kind ? 'coral' : 'amber');
    }
  site.box(x + width - 8, y - 11, 7, 6, 'ink').box(x + width - 7, y - 10, 5, 4, 'cream');
  site.box(x + width - 5, y - 5, 1, 4, 'sand').box(x + width - 6, y - 9, 3, 2, kind ? 'coral' : 'amber');
}

/** Three steps that go down to the right, under the wall that carries the upper floor as far as another place. */
export function sidewaysStairs({ site, marked }: Room, wall: Surface, end: number): void {
  const wide = 7;
  // One column of wall from top to just before foot, closed with ink at both ends. The surface is
  // asked by height above the foot, so its pattern hangs on the foot and not on the top.
  const stone = (x: number, top: number, foot: number) => {
    for (let y = top; y < foot; y++) site.set(x, y, wall(x, foot - y, foot - top, 0.3));
    site.set(x, top, 'ink').set(x, foot - 1, 'ink');
  };
  for (const { x, y, width, height } of marked('stairs')) {
    const ledge = y - 10;
    for (let i = 0; i < end - x; i++) {
      // The wall grows deeper as the steps go down. With a width of 21 it gains 0, 7 and 14 over
      // the steps and keeps 21 from there to the end.
      const down = Math.min(width, Math.floor(i / wide) * wide);
      site.box(x + i, ledge, 1, 2, 'copper').set(x + i, ledge, 'amber');
      stone(x + i, ledge + 2, y + down);
    }
    // What the room's own wall has on top there.
    for (let i = end; i < end + 4; i++) site.box(i, y - 4, 1, 10, 0);
    for (let i = 0; i < width; i++) {
      // Both ends drop by 7 with each step, so the steps are equally deep, at height - width.
      const [top, foot] = [y + Math.floor(i / wide) * wide, y + Math.floor(i / wide) * wide + height - width];
      const along = i % wide;
      // Each lies in the shadow of the one before it, and its edge is worn bright.
      const plain = mix('sand', 'clay', Math.floor(i / wide) * 0.3);
      // The first column is the shadow, the next two are half dark, and the seventh is lightened
      // below.
      const tone = along === 0 ? mix('bark', 'ink', 0.4) : along < 3 ? mix(plain, 'bark', 0.5) : plain;
      site
        .box(x + i, top, 1, foot - top, along === wide - 1 ? mix(plain, 'cream', 0.5) : tone)
        .box(x + i, top, 1, 2, mix(tone, 'bark', 0.6))
        .box(x + i, foot, 1, 2, along === 0 ? 'rust' : 'copper');
      stone(x + i, foot + 2, foot + 16);
      // The room's own edge runs aslant there, and would show under the steps.
      for (let under = foot + 16; under < y + height + 7; under++) site.set(x + i, under, 0);
    }
    // Carries the two rows on up to the steps. It copies from column x - 6, which this loop does
    // not write, so the source stays as it was.
    for (const row of [y + height - width, y + height - width + 1])
      for (let i = 1; i < 5; i++) site.set(x - i, row, site.get(x - 6, row));
  }
}

const disco: readonly Color[] = ['rose', 'aqua', 'honey', 'orchid', 'mint'];

/** The party's floor lights up tile by tile. */
export function danceFloor({ site, floor, frame }: Room, top: number): void {
  for (let y = top; y < frame.y + frame.height; y++)
    for (let x = frame.x; x < frame.x + frame.width; x++) {
      if (!floor.has(x, y)) continue;
      const [column, row] = [Math.floor(x / 20), Math.floor(y / 20)];
      const lit = chanceAt(column, row, 77) > 0.5;
      // The colour moves on by 2 for a column and by 1 for a row, so tiles that share a side
      // differ. Unlit tiles are tinted too, only weakly.
      site.tint(x, y, disco[(column * 2 + row) % 5], lit ? 0.58 : 0.2);
    }
}

/** As loud as they are tall: two loudspeakers made of crates and saucepans. */
export function loudspeaker({ site }: Room, x: number, base: number): void {
  site.shade([x + 14, base], 17, 4, 'ink', 0.4);
  site
    .box(x - 1, base - 39, 28, 40, 'ink')
    .box(x, base - 38, 26, 38, 'violet')
    .box(x, base - 38, 26, 1, 'orchid');
  site.box(x + 25, base - 37, 1, 37, 'plum');
  for (const [y, size] of [
    [base - 29, 6],
    [base - 13, 10],
  ] as const)
    for (let j = -size; j <= size; j++)
      for (let i = -size; i <= size; i++) {
        // Measured as a share of the size, the rings are alike on both cones. On the large one, 8
        // from the middle is 0.8 and dark, and 9 is 0.9 and copper.
        const far = Math.hypot(i, j) / size;
        if (far > 1) continue;
        site.set(
          x + 13 + i,
          y + j,
          far > 0.86 ? 'copper' : far > 0.7 ? 'ink' : far > 0.36 ? 'slate' : far > 0.2 ? 'ink' : 'fog',
        );
      }
}

const wools = Object.values(keepsakes).map(({ color }) => color);

/** Somebody forgot to stop knitting: one scarf hangs along the whole of the longest wall. */
export const scarfOn =
  (wall: Surface): Surface =>
  (x, up, height, light) => {
    // Adding 46 and taking the remainder again keeps x within 0 to 45, even when it starts below
    // zero. The scarf hangs lowest, by 4, in the middle of each stretch.
    const sag = Math.round(4 * Math.sin((((x % 46) + 46) % 46) * (Math.PI / 46)));
    // Up counts from the wall's foot, so row 0 is the lower edge and 11 the upper. On a wall of 40
    // the scarf covers 19 to 30 at x = 0, and 15 to 26 at x = 23. Outside it, and on walls under
    // 34, the wrapped surface answers unchanged.
    const row = up - (height - 21 - sag);
    if (height < 34 || row < 0 || row > 11) return wall(x, up, height, light);
    if (row === 0 || row === 11) return mix('ink', 'plum', 0.5);
    const stripe = Math.floor(x / 18);
    const wool = wools[((stripe % wools.length) + wools.length) % wools.length];
    // Ribs along it, and a lighter row now and then.
    const tone = row % 3 === 0 ? 0.45 : (x + row) % 9 < 2 ? 0 : 0.16;
    // The scarf has to darken itself, since the wall is not asked here: 0.3 of ink without light,
    // none from 0.75 upwards.
    return mix(mix(wool, 'plum', tone), 'ink', Math.max(0, 0.3 - light * 0.4));
  };

/** By the way out it is still growing, on two needles. */
export function needles({ site, faces }: Room): void {
  // Takes the face that starts farthest right among those wider than 20. At least one must be that
  // wide, for reduce has no start value and throws on an empty list.
  const end = faces
    .filter(({ from, to }) => to - from > 20)
    .reduce((last, face) => (face.from > last.from ? face : last));
  // Behind Morvena, who waits there, nothing of them is seen.
  const [x, y] = [end.from + 16, end.base - end.height + 27];
  for (const side of [-1, 1])
    for (let step = 0; step < 16; step++) {
      // Both needles pass x at step 7, so they cross there. The knobs sit on the upper ends, at
      // step 15.
      const at = x + side * (step - 7);
      site.box(at, y - step, 2, 1, 'cream').set(at + 1, y - step + 1, 'bark');
      if (step === 15) site.box(at - 1, y - step - 3, 4, 4, 'ink').box(at, y - step - 2, 2, 2, 'coral');
    }
}

/** On the wall, who waited for a ship counted the days. On top of it stands what they looked through. */
export function lookout({ site, faces }: Room, from: number, telescope: number): void {
  const { base, height } = faces[0];
  for (let row = 0; row < 3; row++) {
    const y = base - height + 8 + row * 11;
    chalk(site, from, y, Array(4).fill(row < 2 ? '#.#.#' : '#.#'), 'cream', 0.7);
    // The first two groups are struck through by a line that rises 5 over its 12 columns. The last
    // has only two strokes and stays open.
    if (row < 2) for (let i = 0; i < 12; i++) site.tint(from - 1 + i, y + 6 - (i >> 1), 'white', 0.8);
  }
  const top = base - height - 6;
  for (const [i, j] of [
    [-5, 1],
    [0, 0],
    [5, 1],
  ] as const)
    for (let step = 0; step < 12; step++)
      site.box(telescope + Math.round((i * step) / 12), top - 12 + step + j, 2, 1, i ? 'rust' : 'ink');
  for (let step = 0; step < 26; step++) {
    // Three tubes, each thicker than the one before. The bright rings are at steps 8 and 17, the
    // last columns before it widens.
    const thick = step < 9 ? 4 : step < 18 ? 6 : 8;
    const [x, y] = [telescope - 10 + step, top - 10 - Math.round(step * 0.5)];
    site
      .box(x, y - (thick >> 1) - 1, 1, thick + 2, 'ink')
      .box(x, y - (thick >> 1), 1, thick, step % 9 === 8 ? 'amber' : 'copper')
      .set(x, y - (thick >> 1), 'honey');
  }
  site.box(telescope + 16, top - 27, 2, 8, 'ink').box(telescope + 16, top - 26, 1, 6, 'ice');
}

/**
 * The canvas below is 13 by 9 because this is, and 13 is also why a ship starts 6 left of its
 * thread.
 */
const ship = [
  '......o......',
  '.....owo.....',
  '....owwfo....',
  '...owwwffo...',
  'oooowwwffoooo',
  'owwwwwwfffffo',
  '.owwwwwffffo.',
  '..owwwwfffo..',
  '...ooooooo...',
];
const papers = ['white', 'salmon', 'honey', 'mint', 'sky'] as const satisfies readonly Color[];

/** While they waited, they folded ships. */
export function paperShips({ site, faces, exits, things }: Room): void {
  for (const { base, height, from, to } of faces) {
    if (height < 30) continue;
    for (let x = from + 10; x < to - 8; x += 19) {
      // No ship hangs within 13 beside a door or thing, provided that its lower edge is less than
      // 24 from this wall's foot. What stands elsewhere in the room does not count.
      const taken = [...exits.filter(({ door }) => door), ...things].some(
        ({ area }) => x > area.x - 13 && x < area.x + area.width + 13 && Math.abs(area.y + area.height - base) < 24,
      );
      if (taken) continue;
      // Between 5 and 21 long. With the ship's 9 that makes 30 at most, which is why walls lower
      // than that were left out above.
      const length = 5 + Math.floor(chanceAt(x, base, 6) * 17);
      site.box(x, base - height, 1, length, 'fog');
      const paper = papers[Math.floor(chanceAt(x, base, 4) * papers.length)];
      // Swapping the two paper tones, light side and shaded side, lets one pattern serve for five
      // colours.
      site.put(
        new Canvas(13, 9).rows(0, 0, ship).swap({ white: paper, mist: mix(paper, 'plum', 0.3) }),
        x - 6,
        base - height + length,
      );
    }
  }
}

/** Whoever steps beside the narrow way falls softly: she has knitted a net, and put cushions in it. */
export function safetyNet({ site }: Room, { x, y, width, height }: Area): void {
  for (const beam of [y, y + height])
    site
      .box(x - 3, beam - 1, width + 3, 5, 'ink')
      .box(x - 2, beam, width + 2, 3, 'rust')
      .box(x - 2, beam, width + 2, 1, 'copper');
  // The free edge curves inwards, by 9 at half the height and not at all at the beams.
  const edge = (j: number) => Math.round(9 * Math.sin((j / height) * Math.PI));
  for (let j = 4; j < height; j++)
    for (let i = edge(j); i < width; i++) {
      const bend = Math.round(5 * Math.sin((i / width) * Math.PI) * Math.sin((j / height) * Math.PI));
      // Two sets of slanting threads, 12 apart, bent by up to 5 in the middle as if under a
      // weight. Only i - j can fall below zero, so only b is wrapped twice.
      const [a, b] = [(i + j + bend) % 12, (((i - j + bend) % 12) + 12) % 12];
      const rim = i < edge(j) + 2;
      // Leaves the holes open, so the depth shows through; the rim stays solid.
      if (a && b && !rim) continue;
      const wool = wools[Math.floor((i + j) / 24) % wools.length];
      site.set(x + i, y + j, mix(wool, 'plum', rim ? 0.15 : a && !b ? 0.5 : 0.3));
    }
  for (const [i, j, color] of [
    [0.32, 0.26, 'coral'],
    [0.56, 0.52, 'honey'],
    [0.28, 0.72, 'teal'],
  ] as const)
    site.put(
      new Canvas(20, 14)
        .part([mix(color, 'plum', 0.4), color, mix(color, 'white', 0.4)], [ellipse(10, 7, 8, 5), box(3, 3, 14, 8)], {
          depth: 2,
        })
        .fill(box(9, 6, 2, 2), mix(color, 'ink', 0.5))
        .outline('ink'),
      x + Math.round(i * width),
      y + Math.round(j * height),
    );
}

/** At the end of the long one there is a medal for each who got there. One peg is free. */
export function medals({ site, faces }: Room): void {
  // The lowest wall in the picture is the one with the largest base. There must be at least one
  // face.
  const wall = faces.reduce((low, face) => (face.base > low.base ? face : low));
  const [left, top] = [wall.from + 22, wall.base - wall.height + 4];
  site
    .box(left - 1, top - 1, 108, 5, 'ink')
    .box(left, top, 106, 3, 'clay')
    .box(left, top, 106, 1, 'sand');
  for (let peg = 0; peg < 7; peg++) {
    const x = left + 6 + peg * 15;
    site.box(x, top + 1, 3, 3, 'ink').box(x, top + 1, 2, 2, 'honey');
    // Seven pegs meet six wools, so the last one finds nothing and stays free. Another keepsake
    // would take that peg.
    const wool = wools[peg];
    if (!wool) continue;
    // Both halves of the ribbon move inwards by 1 after four rows, towards the medal.
    for (let down = 0; down < 7; down++)
      site
        .box(x - 2 + (down >> 2), top + 3 + down, 2, 1, wool)
        .box(x + 3 - (down >> 2), top + 3 + down, 2, 1, mix(wool, 'plum', 0.35));
    site
      .box(x - 2, top + 10, 7, 7, 'ink')
      .box(x - 1, top + 11, 5, 5, 'amber')
      .box(x - 1, top + 11, 4, 4, 'honey')
      .box(x + 1, top + 12, 1, 3, 'rust');
  }
}

/** A pane that is fogged from below, and what a finger has drawn on it. */
export function breath(site: Site, { x, y, width, height }: Area, drawing: readonly string[] = []): void {
  // Centres the drawing and leaves 4 free below it. It is one pixel to a sign here, half the size
  // of chalk, and without a drawing the whole pane simply fogs.
  const [left, top] = [x + ((width - (drawing[0]?.length ?? 0)) >> 1), y + height - drawing.length - 4];
  for (let j = 0; j < height; j++)
    for (let i = 0; i < width; i++) {
      // The chance depends on the column alone, so the fog's upper edge is uneven but has no
      // specks. In a pane 20 high, with a chance of 0, it starts at row 5 and thickens at rows 9
      // and 14.
      const thick = (j + chanceAt(x + i, 1, 3) * 4) / height;
      const isClear = drawing[y + j - top]?.[x + i - left] === '#';
      if (!isClear && thick > 0.2) site.tint(x + i, y + j, 'mist', thick < 0.45 ? 0.2 : thick < 0.7 ? 0.36 : 0.48);
    }
}
