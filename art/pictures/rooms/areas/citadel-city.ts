import { box, Canvas, ellipse, mix, rope } from '#art/kit';
import { stuff } from '../../materials';
import { drawHouse } from '../../props/houses';
import { chanceAt } from '../../sky';
import { bollard } from '../decor';
import type { Spot } from '../light';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import type { Site } from '../site';
import {
  balustrade,
  bench,
  cityBelow,
  kerbLight,
  lampLight,
  liftHouse,
  pavingWith,
  stall,
  streetLamp,
  terrace,
  urn,
} from './citadel-sights';

// The streets, from the lift up to the long corridor. It's late, and those who live here are at home.

/** Where the city lies behind the street, one leans on a rail. */
const rail: Pick<Style, 'wall'> = {
  wall: {
    heights: [20, 20],
    surface: balustrade(['ink', 'slate', 'iron', 'fog', 'mist', 'bone']),
    cap: [],
  },
};

/** In a street without a view, nothing but houses stands behind it. */
const lane: Partial<Style> = {
  ...rail,
  wall: { heights: [0, 0], surface: () => 0, cap: [] },
  behind: room => cityBelow(room, [90, room.frame.height - 36]),
};

interface Street {
  /** Where lamps stand, and the wall before which they do. */
  lamps: readonly number[];
  wall: number;
  /** What else shines. */
  lights?: readonly Spot[];
  style?: Partial<Style>;
  furnish?: (room: Room) => void;
}

const street = ({ lamps, lights = [], style = rail, furnish, wall }: Street): Dressing => ({
  lights: [...lamps.flatMap(x => lampLight(x, wall + 2)), ...lights],
  style: { ...style, door: liftHouse },
  furnish: room => {
    furnish?.(room);
    for (const x of lamps) streetLamp(room.site, x, wall + 2);
  },
});

/** The sister of a cottage in the Outlands. He built it from memory. */
const kingsFront = () => {
  const house = drawHouse({
    size: [176, 118],
    wall: 48,
    roof: 46,
    ridge: 34,
    shape: 'dome',
    rime: false,
    boards: ['ink', 'wine', mix('wine', 'clay', 0.5), mix('cherry', 'clay', 0.6), mix('salmon', 'clay', 0.4), 'cream'],
    tiles: ['ink', 'plum', 'wine', mix('wine', 'cherry', 0.6), 'cherry', 'coral'],
    panes: [{ x: 26, curtain: 'teal' }, { x: 132 }],
    portholes: [
      [62, 50, 6],
      [114, 50, 6],
    ],
    door: { x: 88, color: 'moss', open: true },
    chimney: 120,
  });
  // Behind the right window somebody used to hide, and the blind has hung crooked ever since.
  for (let i = 0; i < 18; i++) {
    const long = 3 + Math.round(i * 0.45);
    house.fill(box(132 + i, 92, 1, long), 'teal').fill(box(132 + i, 92 + long, 1, 1), 'ink');
  }
  return house;
};

const kingsHouse: PaintThing = ({ site }, { x, y, width, height }) =>
  site.put(kingsFront(), x + width / 2 - 88, y + height - 118);

/** The flower beds lie aslant: their edge runs where two numbers add up to this. */
const BED = 440;

/** Grass with a stone border, up to the rail. One of the beds was dug at a picnic, and is crooked. */
function garden({ floor, site }: Room): void {
  const isGarden = (x: number, y: number) =>
    x >= 80 && y >= 216 && floor.has(x, y) && Math.floor(x / 20) * 20 + Math.floor(y / 20) * 20 < BED - 20;
  for (let y = 216; y < 342; y++)
    for (let x = 80; x < 202; x++) {
      if (!isGarden(x, y)) continue;
      const isBorder = !isGarden(x + 3, y) || !isGarden(x, y + 3);
      const blade = chanceAt(x >> 1, y >> 1, 5);
      const flower = chanceAt(x >> 1, y >> 1, 6);
      site.set(
        x,
        y,
        isBorder
          ? isGarden(x + 1, y) && isGarden(x, y + 1)
            ? 'bone'
            : 'fog'
          : flower > 0.985
            ? 'cream'
            : flower > 0.97
              ? 'salmon'
              : blade > 0.86
                ? 'leaf'
                : blade > 0.2
                  ? 'moss'
                  : 'pine',
      );
    }
}

/** Its kettle left without it. It hangs on the rail, in case somebody comes back for it. */
const kettleLid = (site: Site, x: number, y: number): void => {
  const lid = new Canvas(22, 20)
    .part(stuff.copper, ellipse(11, 11, 8, 7), { depth: 3 })
    .part(stuff.gold, ellipse(11, 10, 2.4, 2.4), { depth: 1 })
    .fill(box(10, 0, 2, 4), 'iron')
    .outline('ink');
  site.put(lid, x - 11, y - 4);
};

/** There is no step in the whole street, so somebody has drawn one before a door. */
function chalkStep(site: Site, x: number, y: number): void {
  const [wide, deep, high, slant] = [38, 7, 8, 5];
  for (let j = 0; j <= deep + high; j++) {
    const inset = j < deep ? Math.round(slant * (1 - j / deep)) : 0;
    for (let i = inset; i <= wide - inset; i++) {
      const isLine = [0, deep, deep + high].includes(j) || i === inset || i === wide - inset;
      const isFront = j > deep;
      // Chalk leaves out a grain now and then.
      if (chanceAt(i, j, 4) > 0.06)
        site.tint(x + i, y + j, 'white', isLine ? 0.85 : isFront ? ((i + j) % 5 === 0 ? 0.5 : 0.08) : 0.34);
    }
  }
}

/** It came up at night, and has caught on the rail. */
const strayCloud = (site: Site, x: number, y: number): void => {
  const cloud = new Canvas(44, 22)
    .part(stuff.white, [ellipse(10, 15, 8, 5), ellipse(20, 10, 10, 8), ellipse(32, 13, 9, 7)], { depth: 2 })
    .outline('fog');
  site.put(cloud, x - 22, y - 14);
};

/** One for each guest, in the color of their suit. The last one hasn't been tied. */
const ribbons = (site: Site, x: number, y: number): void => {
  for (const [index, color] of (['magenta', 'leaf', 'honey', 'aqua', 'amber', 'cobalt', 'white'] as const).entries()) {
    const left = x + index * 7;
    site.box(left - 1, y - 5, 5, 4, 'ink').box(left, y - 4, 3, 2, color);
    site
      .box(left - 1, y - 2, 2, 9 - (index % 2) * 2, color)
      .box(left + 2, y - 2, 2, 6 + (index % 2) * 3, mix(color, 'ink', 0.25));
  }
};

/** On the rail, where it has nothing but sky before it. */
const radio = (site: Site, x: number, y: number): void => {
  const set = new Canvas(26, 30)
    .fill(rope('21,11,.6 25,1,.5'), 'mist')
    .part(stuff.clay, box(2, 11, 20, 12), { depth: 1 })
    .fill(box(4, 13, 9, 8), 'bark')
    .fill([box(5, 14, 7, 1), box(5, 16, 7, 1), box(5, 18, 7, 1)], 'sand')
    .fill(ellipse(17, 15.4, 2.6, 2.4), 'honey')
    .fill(box(15, 20, 4, 1), 'coral')
    .outline('ink');
  site.put(set, x - 12, y - 23).halo([x + 5, y - 8], 10, 'honey', { strength: 0.3, rings: 2 });
};

/** Low and wide, so that one walks round it. */
const flowerTub = (site: Site, x: number, base: number): void => {
  const tub = new Canvas(32, 20).part(stuff.steel, [box(3, 9, 26, 9), ellipse(16, 10, 14, 3.4)], { depth: 2 });
  for (let i = 0; i < 9; i++)
    tub
      .fill(ellipse(5 + i * 2.7, 7.4 - (i % 3), 2.4, 2.4), i % 2 ? 'leaf' : 'moss')
      .fill(box(4 + i * 3, 4 + ((i * 2) % 5), 2, 2), i % 3 ? 'honey' : 'salmon');
  site.stand(tub.outline('ink'), x, base + 1, 17);
};

const yard = street({
  lamps: [360, 430],
  wall: 140,
  furnish: ({ site }) => {
    bench(site, 472, 146);
    for (const x of [326, 394]) urn(site, x, 144);
  },
});

/** Small lamps from the way in along the steps to the king's house. */
const downstairs = [
  [466, 240],
  [386, 320],
  [306, 400],
  [212, 419],
  [92, 419],
] as const;

export const streets: Readonly<Record<string, Dressing>> = {
  c_start: street({
    lamps: [196, 302, 402],
    wall: 140,
    style: lane,
    furnish: room => {
      terrace(room, 214, 474, 140, 3);
      bench(room.site, 449, 146, 34);
    },
  }),
  c_road1: street({
    lamps: [110],
    lights: kerbLight([174, 286], [50, 150, 250]),
    wall: 380,
    style: {
      ...lane,
      behind: room => cityBelow(room, [60, 190, 320, 440]),
      floor: pavingWith({ x: 180, y: -60, width: 100, height: 440 }),
    },
    furnish: room => {
      terrace(room, 0, 180, 380, 11);
      chalkStep(room.site, 138, 383);
      for (const y of [50, 150, 250]) for (const x of [174, 286]) bollard(room, [x, y], 'honey');
    },
  }),
  c_elevator1: street({
    // Orvald and Tavrin stop between the last two, and beyond.
    lamps: [160, 420, 640, 840],
    wall: 160,
    furnish: ({ site }) => {
      bench(site, 560, 166);
      for (const x of [372, 776]) urn(site, x, 164);
      kettleLid(site, 320, 146);
      radio(site, 884, 141);
      flowerTub(site, 90, 212);
    },
  }),
  c_pacing: street({
    lamps: [110, 222, 332, 550],
    wall: 140,
    style: lane,
    furnish: room => terrace(room, 0, 640, 140, 20),
  }),
  c_courtyard: {
    ...yard,
    style: { ...yard.style, door: kingsHouse },
    ground: garden,
    lights: [
      ...(yard.lights ?? []),
      { x: 250, y: 172, rx: 64, ry: 62, strength: 0.8, warm: true },
      ...downstairs.map(([x, y]) => ({ x: x - 14, y: y - 8, rx: 62, ry: 46, strength: 0.7, warm: true })),
    ],
    furnish: room => {
      yard.furnish?.(room);
      for (const place of downstairs) bollard(room, place, 'honey');
    },
  },
  c_alley: street({
    lamps: [10, 238, 470],
    wall: 160,
    style: lane,
    furnish: room => {
      terrace(room, -40, 480, 160, 2824);
      stall(room.site, { x: 100, y: 164, width: 50 }, ['cherry', 'cream']);
      stall(room.site, { x: 352, y: 164, width: 36 }, ['moss', 'cream']);
    },
  }),
  c_story: street({
    // No lamp stands behind Orvald or the player where he stops, every 400 pixels, or where the text box opens again
    // as they walk on.
    lamps: [100, 278, 497, 716, 935, 1154, 1373, 1592, 1811],
    wall: 160,
    furnish: ({ site }) => {
      strayCloud(site, 320, 146);
      ribbons(site, 1694, 146);
    },
  }),
  c_elevator2: street({
    // All who stop here do so left of the lift, where small lamps stand at their feet.
    lamps: [290],
    wall: 160,
    lights: [40, 130].map(x => ({ x, y: 190, rx: 62, ry: 40, strength: 0.7, warm: true })),
    style: { ...rail, behind: room => cityBelow(room, [130, 204]) },
    furnish: room => {
      for (const x of [40, 130]) bollard(room, [x, 199], 'honey');
    },
  }),
};
