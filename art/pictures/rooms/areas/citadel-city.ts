import { box, Canvas, ellipse, mix } from '#art/kit';
import { stuff } from '../../materials';
import { drawHouse } from '../../props/houses';
import { chanceAt } from '../../sky';
import { bollard } from '../decor';
import type { Dressing, PaintThing, Room, Style } from '../painter';
import type { Site } from '../site';
import { balustrade, bench, cityBelow, lampLight, liftHouse, stall, streetLamp, terrace, urn } from './citadel-sights';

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
  style?: Partial<Style>;
  furnish?: (room: Room) => void;
}

const street = ({ lamps, style = rail, furnish, wall }: Street): Dressing => ({
  lights: lamps.flatMap(x => lampLight(x, wall + 2)),
  style: { ...style, door: liftHouse },
  furnish: room => {
    furnish?.(room);
    for (const x of lamps) streetLamp(room.site, x, wall + 2);
  },
});

/** The sister of a cottage in the Outlands. He built it from memory. */
const kingsFront = () =>
  drawHouse({
    size: [176, 118],
    wall: 48,
    roof: 46,
    ridge: 34,
    shape: 'dome',
    rime: false,
    boards: ['ink', 'wine', mix('wine', 'clay', 0.5), mix('cherry', 'clay', 0.6), mix('salmon', 'clay', 0.4), 'cream'],
    tiles: ['ink', 'plum', 'wine', mix('wine', 'cherry', 0.6), 'cherry', 'coral'],
    panes: [
      { x: 26, curtain: 'teal' },
      { x: 132, curtain: 'teal' },
    ],
    portholes: [
      [62, 50, 6],
      [114, 50, 6],
    ],
    door: { x: 88, colour: 'moss', open: true },
    chimney: 120,
  });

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

const yard = street({
  lamps: [360, 486],
  wall: 140,
  furnish: ({ site }) => {
    bench(site, 424, 146);
    for (const x of [210, 290]) urn(site, x, 144);
  },
});

export const streets: Readonly<Record<string, Dressing>> = {
  c_start: street({
    lamps: [196, 352],
    wall: 140,
    style: lane,
    furnish: room => {
      terrace(room, 214, 474, 140, 3);
      bench(room.site, 274, 146);
    },
  }),
  c_road1: street({
    lamps: [60, 170],
    wall: 380,
    style: { ...lane, behind: room => cityBelow(room, [60, 190, 320, 440]) },
    furnish: room => {
      terrace(room, 0, 180, 380, 11);
      for (const y of [50, 150, 250]) for (const x of [174, 286]) bollard(room, [x, y], 'honey');
    },
  }),
  c_elevator1: street({
    lamps: [160, 420, 680, 920],
    wall: 160,
    furnish: ({ site }) => {
      bench(site, 560, 166);
      for (const x of [372, 776]) urn(site, x, 164);
      kettleLid(site, 326, 146);
    },
  }),
  c_pacing: street({
    lamps: [12, 214, 426, 628],
    wall: 140,
    style: lane,
    furnish: room => terrace(room, 0, 640, 140, 20),
  }),
  c_courtyard: { ...yard, style: { ...yard.style, door: kingsHouse }, ground: garden },
  c_alley: street({
    lamps: [20, 460],
    wall: 160,
    style: lane,
    furnish: room => {
      terrace(room, 0, 480, 160, 31);
      stall(room.site, { x: 96, y: 164, width: 60 }, ['cherry', 'cream']);
      stall(room.site, { x: 300, y: 164, width: 72 }, ['moss', 'cream']);
    },
  }),
  c_story: street({ lamps: Array.from({ length: 8 }, (_, index) => 140 + index * 246), wall: 160 }),
  c_elevator2: street({ lamps: [60], wall: 160, style: { ...rail, behind: room => cityBelow(room, [130, 204]) } }),
};
