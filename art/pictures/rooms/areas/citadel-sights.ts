import { blue, box, Canvas, type Color, ellipse, mix, polygon, red, rope, where } from '#art/kit';
import { stuff } from '../../materials';
import { drawHouse, type House } from '../../props/houses';
import { skyline } from '../../props/skyline';
import { chanceAt } from '../../sky';
import { type Floor, type Laying, laid, upwards } from '../floors';
import type { Spot } from '../light';
import type { PaintThing, Room } from '../painter';
import { type Area, Region } from '../region';
import type { Site } from '../site';
import type { Surface } from '../surfaces';
import { tonesOf } from '../tones';

// What the city is built of: stone rails, lamps on posts, houses with curtains, and clouds below it all.

/** How a field of 40 by 20 is filled. In even courses the same stones would look like a wall. */
const fields: readonly (readonly (readonly [x: number, y: number, width: number, height: number])[])[] = [
  [[0, 0, 40, 20]],
  [
    [0, 0, 24, 20],
    [24, 0, 16, 20],
  ],
  [
    [0, 0, 20, 20],
    [20, 0, 20, 10],
    [20, 10, 20, 10],
  ],
  [
    [0, 0, 26, 10],
    [26, 0, 14, 20],
    [0, 10, 26, 10],
  ],
  [
    [0, 0, 16, 20],
    [16, 0, 24, 10],
    [16, 10, 24, 10],
  ],
];

export const flagstones: Laying = function* (area) {
  for (let y = Math.floor(area.y / 20) * 20; y < area.y + area.height; y += 20) {
    const first = Math.floor(area.x / 40) * 40 - 20 * Math.round(chanceAt(1, y, 4));
    for (let x = first; x < area.x + area.width; x += 40)
      for (const [i, j, width, height] of fields[Math.floor(chanceAt(x, y, 5) * fields.length)])
        yield { x: x + i, y: y + j, width, height, shift: (chanceAt(x + i, y + j, 3) - 0.5) * 0.24 };
  }
};

/** Long stones across a street, or along it. */
export const paving = (laying: Laying = flagstones): Floor =>
  laid(laying, ['pitch', 'slate', 'iron', 'fog', 'mist', 'bone'], {
    dark: 1.5,
    range: 1.9,
    joint: 0.42,
    warm: [mix('honey', 'salmon', 0.55), 0.45],
  });
const lengthwise = paving(upwards(flagstones));

/** A street with a way that leads up from it, between kerbs. */
export const pavingWith =
  (way: Area): Floor =>
  (site, ground, light) => {
    paving()(site, ground, light);
    const { height, width, x, y } = way;
    const up = new Region(ground.area).mark(way);
    lengthwise(site, ground.without(ground.without(up)), light);
    for (const [kerb, shadow] of [
      [x, x + 6],
      [x + width - 6, x + width - 7],
    ] as const)
      for (let row = y; row < y + height; row++) {
        const joint = ((row % 24) + 24) % 24 === 0;
        for (let i = 0; i < 6; i++) site.tint(kerb + i, row, joint ? 'slate' : 'bone', joint ? 0.6 : i ? 0.45 : 0.7);
        site.tint(shadow, row, 'ink', 0.55);
      }
    // The last stone lies across, where the street begins.
    site.box(x, y + height, width, 1, 'slate');
  };

/** Turned posts, from the foot up: half their width. */
const turned = [3, 3, 2, 2, 3, 3, 3, 3, 2, 2, 1, 1, 2, 2, 3];
const every = 9;
const post = 54;

/** A stone rail behind the floor, between whose posts one sees the city. */
export const balustrade = (ramp: readonly Color[]): Surface => {
  const tones = tonesOf(ramp);
  return (x, up, height, light) => {
    const along = ((x % post) + post) % post;
    const tone = 1.6 + light * 1.4;
    if (along < 8) {
      const side = along === 0 || along === 7 ? -1.2 : along === 1 ? 0.7 : along > 5 ? -0.6 : 0;
      return tones(up === height ? tone + 1.2 : up < 4 && along !== 0 ? tone - 0.4 : tone + side);
    }
    if (up > height - 4) return tones(up === height ? tone + 1.3 : up === height - 3 ? tone - 1.3 : tone + 0.3);
    if (up < 4) return tones(up === 3 ? tone + 0.8 : tone - 0.5);
    const middle = ((along - 8) % every) - 4;
    const half = turned[up - 4] ?? 2;
    if (Math.abs(middle) > half) return 0;
    return tones(Math.abs(middle) === half ? (middle < 0 ? tone + 0.4 : tone - 1.3) : tone - 0.2);
  };
};

/** A lamp on a post, as high as a door. */
export function streetLamp(site: Site, x: number, base: number): void {
  const lamp = new Canvas(16, 52)
    .part(stuff.slate, [box(7, 14, 2, 36), polygon('4,51 6,44 10,44 12,51')], { depth: 1 })
    .fill(rope('3,16,.8 8,19,.8 13,16,.8'), 'iron')
    .part(stuff.gold, ellipse(8, 9, 5, 6), { depth: 1 })
    .fill(ellipse(7, 8, 2, 3), 'white')
    .part(stuff.iron, [box(4, 14, 8, 2), polygon('4,4 8,0 12,4')], { depth: 1 })
    .outline('ink');
  site.shade([x + 2, base], 8, 2.4, 'ink', 0.4).put(lamp, x - 8, base - 51);
  site.halo([x, base - 42], 22, 'amber', { strength: 0.34, rings: 3 });
}

/** Where the light of such a lamp falls. */
export const lampLight = (x: number, base: number) => [
  { x, y: base + 14, rx: 72, ry: 40, strength: 0.75, warm: true },
  { x, y: base - 36, rx: 44, ry: 40, strength: 0.7, wall: true },
];

/** The same for small lamps on both sides of a way. */
export const kerbLight = (sides: readonly number[], rows: readonly number[]): Spot[] =>
  rows.flatMap(y => sides.map(x => ({ x, y: y + 4, rx: 54, ry: 36, strength: 0.7, warm: true })));

/** The house round a lift: brass doors, a dial over them, and a lid on top. */
export const liftHouse: PaintThing = ({ site }, { x, y, width, height }) => {
  const [wide, high] = [width + 28, 104];
  const middle = wide / 2;
  const [left, right, top] = [18, wide - 18, 58];
  const house = new Canvas(wide, high)
    .part(stuff.copper, ellipse(middle, 32, middle - 9, 20), { depth: 4 })
    .part(stuff.gold, ellipse(middle, 10, 4, 4), { depth: 1 })
    .fill(box(0, 32, wide, high), 0)
    .part(stuff.steel, box(8, 38, wide - 16, high - 38), { depth: 3 })
    .part(stuff.white, box(3, 31, wide - 6, 7), { depth: 1 });
  for (const side of [6, wide - 16]) house.part(stuff.white, box(side, 39, 10, high - 39), { depth: 2 });
  house.fill(box(left, top, right - left, high - top), 'ink');
  for (let i = left + 1; i < right - 1; i++) {
    const fold = (i - left) % 6;
    const isGap = Math.abs(i + 0.5 - middle) < 1;
    house.fill(box(i, top + 2, 1, high - top - 4), isGap ? 'ink' : fold === 0 ? 'rust' : fold < 3 ? 'amber' : 'copper');
  }
  // Through a slit in each door one sees that it waits. Round windows would be ears to the king, who stands before them.
  for (const aside of [-20, 15])
    house
      .fill(box(middle + aside, 64, 5, 30), 'ink')
      .fill(box(middle + aside + 1, 65, 3, 28), 'honey')
      .fill(box(middle + aside + 1, 65, 1, 28), 'cream');
  const dial = where((i, j) => Math.hypot((i + 0.5 - middle) / 15, (j - 55) / 13) < 1 && j < 55);
  house
    .fill(dial, 'ink')
    .fill(
      where((i, j) => Math.hypot((i + 0.5 - middle) / 13, (j - 54) / 11) < 1 && j < 54),
      'cream',
    )
    .fill(rope(`${middle},53,1 ${middle + 8},47,.6`), 'cherry')
    .fill(box(left, high - 2, right - left, 2), 'cream')
    .outline('ink');
  site.put(house, x - 14, y + height - high);
};

/** What the fronts are painted with. By a lit window all of them are warm. */
const fronts: readonly (readonly Color[])[] = [
  mix('slate', 'iron', 0.5),
  mix('iron', 'fog', 0.35),
  mix(mix('plum', 'iron', 0.55), 'rose', 0.12),
  mix(mix('petrol', 'iron', 0.5), 'teal', 0.12),
  mix(mix('bark', 'iron', 0.4), 'clay', 0.3),
].map(paint => [
  'ink',
  mix(paint, 'ink', 0.4),
  paint,
  mix(paint, 'salmon', 0.22),
  mix(paint, 'salmon', 0.46),
  mix(paint, 'honey', 0.62),
]);
const roof: readonly Color[] = ['ink', 'pitch', mix('pitch', 'slate', 0.7), 'slate', mix('slate', 'iron', 0.6), 'fog'];
const lids: readonly Color[] = ['ink', 'bark', 'rust', mix('rust', 'copper', 0.6), 'copper', 'amber'];

const curtains = ['coral', 'teal', 'honey', 'lilac', 'leaf', 'sky'] as const satisfies readonly Color[];

/** One of the old families' houses. Behind some of the curtains somebody looks out. */
function townHouse(seed: number, width: number, tall = 0): Canvas {
  const chance = (index: number) => chanceAt(index, width, seed);
  const isDome = chance(1) < 0.45;
  const curtain = curtains[Math.floor(chance(2) * curtains.length)];
  const doorAt = Math.round(width * (chance(3) < 0.5 ? 0.3 : 0.7));
  const places = Array.from({ length: Math.floor((width - 30) / 30) }, (_, index) => 18 + index * 30);
  // A window next to the door moves aside until there is wall between them.
  const free = places
    .filter(x => Math.abs(x + 9 - doorAt) > 22)
    .map(x => x + Math.sign(x + 9 - doorAt) * Math.max(0, 27 - Math.abs(x + 9 - doorAt)));
  const height = 54 + tall;
  const house: House = {
    size: [width, height + 46],
    wall: height,
    roof: isDome ? 34 : 30,
    ridge: isDome ? 20 : width * 0.5,
    shape: isDome ? 'dome' : 'gable',
    rime: false,
    boards: fronts[Math.floor(chance(4) * fronts.length)],
    tiles: chance(5) < 0.35 ? lids : roof,
    beams: ['fog', 'slate'],
    panes: free.map(x => ({ x, up: 32, curtain })),
    door: { x: doorAt, color: curtains[Math.floor(chance(6) * curtains.length)] },
    ...(chance(7) < 0.6 ? { chimney: Math.round(width * (doorAt < width / 2 ? 0.72 : 0.2)) } : {}),
  };
  const picture = drawHouse(house);
  for (const [index, x] of free.entries())
    if (chanceAt(index, width, seed + 9) < 0.4) peeper(picture, x + 9, picture.height - 27);
  return picture;
}

/** Two eyes in the gap between the curtains. */
const peeper = (picture: Canvas, x: number, y: number) =>
  picture.fill(box(x - 3, y, 6, 7), 'ink').fill([box(x - 2, y + 1, 1, 2), box(x + 1, y + 1, 1, 2)], 'white');

/** Houses side by side, from one place to another. */
export function terrace({ site }: Pick<Room, 'site'>, from: number, to: number, base: number, seed: number): void {
  for (let x = from, index = 0; x < to - 50; index++) {
    const rest = to - x;
    const width = rest < 170 ? rest : 84 + 2 * Math.floor(chanceAt(index, seed, 3) * 22);
    const house = townHouse(seed + index, width, 8 * Math.floor(chanceAt(index, seed, 4) * 3));
    site.put(house, x, base - house.height);
    x += width - 6;
  }
}

/** Clouds round the streets, and roofs that rise from them. Each row lies so far down, the last one nearest. */
export function cityBelow({ site, frame: { height, width } }: Room, rows: readonly number[]): void {
  for (const [index, top] of rows.entries()) {
    const near = 0.16 + (0.18 * (index + 1)) / rows.length;
    // Whoever is up can be seen from afar.
    const isWindow = (value: number) => red(value) > blue(value) + 60;
    const row = skyline({ width, layer: 3 + (index % 2), lit: true }).each(
      value => value && mix('pitch', value, isWindow(value) ? near + 0.3 : near),
    );
    site.canvas.put(row, 0, top - SKYLINE_FOOT);
    site.canvas.fill(box(0, top - SKYLINE_FOOT + row.height, width, height), row.get(0, row.height - 1));
  }
}
/** So far down in its picture a row of houses stands in clouds. */
const SKYLINE_FOOT = 180;

/** A banner with the king's sign: two horns and a cup. */
export const banner = (site: Site, x: number, top: number, [light, middle, dark]: readonly [Color, Color, Color]) => {
  site
    .box(x - 9, top, 18, 2, 'ink')
    .box(x - 9, top, 18, 1, 'honey')
    .box(x - 8, top + 2, 16, 27, 'ink')
    .box(x - 7, top + 2, 14, 26, middle)
    .box(x - 7, top + 2, 2, 26, light)
    .box(x + 5, top + 2, 2, 26, dark)
    .box(x - 4, top + 9, 2, 5, 'honey')
    .box(x + 2, top + 9, 2, 5, 'honey')
    .box(x - 3, top + 13, 6, 2, 'honey')
    .box(x - 2, top + 18, 4, 4, 'cream')
    .box(x + 2, top + 19, 1, 2, 'cream');
  for (const side of [-7, 0])
    for (let row = 0; row < 4; row++) site.box(x + side + row, top + 28 + row, 7 - row * 2, 1, row ? middle : dark);
};

/** A stone vase with something green in it. */
export const urn = (site: Site, x: number, base: number): void => {
  site
    .shade([x + 1, base], 8, 2.5, 'ink', 0.4)
    .box(x - 4, base - 4, 8, 4, 'ink')
    .box(x - 3, base - 3, 6, 2, 'fog');
  for (const [row, half] of [3, 5, 6, 6, 6, 5, 4, 3, 5].entries())
    site
      .box(x - half - 1, base - 13 + row - 1, half * 2 + 2, 1, 'ink')
      .box(x - half, base - 13 + row - 1, half * 2, 1, 'fog')
      .box(x - half, base - 13 + row - 1, 2, 1, 'white');
  for (const [i, j] of [
    [-4, -17],
    [0, -20],
    [4, -17],
    [-2, -15],
    [2, -15],
  ] as const)
    site.box(x + i - 1, base + j, 3, 3, 'moss').set(x + i, base + j, 'leaf');
};

/** A bench of stone and wood. */
export function bench(site: Site, x: number, base: number, width = 46): void {
  const seat = new Canvas(width, 20)
    .part(stuff.iron, [box(3, 9, 4, 10), box(width - 7, 9, 4, 10)], { depth: 1 })
    .part(stuff.clay, [box(0, 1, width, 4), box(0, 6, width, 5)], { depth: 1 })
    .outline('ink');
  site.shade([x + 1, base], width / 2 + 2, 3, 'ink', 0.4).put(seat, x - (width >> 1), base - 19);
}

/** A stall that has been shut for the night: its awning is rolled up to two stripes. */
export function stall(site: Site, { x, y, width }: Omit<Area, 'height'>, [dark, light]: readonly [Color, Color]): void {
  const front = new Canvas(width, 44)
    .part(stuff.clay, box(3, 20, width - 6, 23), { depth: 2 })
    .fill([box(4, 27, width - 8, 1), box(4, 35, width - 8, 1)], 'bark')
    .fill(box(4, 12, width - 8, 8), 'pitch')
    .fill([box(3, 8, 2, 14), box(width - 5, 8, 2, 14)], 'sand');
  for (let i = 0; i < width; i++) {
    const stripe = Math.floor(i / 6) % 2 ? light : dark;
    for (let row = 0; row < 9 + (i % 6 > 0 && i % 6 < 5 ? 2 : 0); row++)
      front.set(i, row, row === 0 ? mix(stripe, 'white', 0.4) : row > 6 ? mix(stripe, 'ink', 0.25) : stripe);
  }
  site.shade([x + width / 2 + 1, y], width / 2 + 3, 3, 'ink', 0.4).put(front.outline('ink'), x, y - 43);
}
