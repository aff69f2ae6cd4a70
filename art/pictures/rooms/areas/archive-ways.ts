import { type Color, mix, points } from '#art/kit';
import { chanceAt } from '../../sky';
import type { Floor } from '../floors';
import type { Room } from '../painter';
import { tonesOf } from '../tones';

// The halls of the archive are lines on a sheet. Six have walked there, and each has left a thread as far as the ring
// behind which they dream: so from hall to hall there is one fewer, and nobody has come to the end of the last one.

type Place = readonly [x: number, y: number];
type Way = readonly Place[];
const wayOf = (text: string) => points(text) as Way;

/** The color of each sleeper, in the order of the rings. */
const colors: readonly Color[] = [
  'signalCyan',
  'signalOrange',
  'signalBlue',
  'signalPurple',
  'signalGreen',
  'signalYellow',
];

interface Hall {
  /** How many of the six have stopped before this hall. */
  asleep: number;
  /** The ways through the hall. */
  ways: readonly string[];
  /** The way to the ring. */
  ring?: string;
  /** Whether the ring lies to the right of those who walk on. */
  isRight?: boolean;
  /** Where those who still walk have sat down in a round. */
  rest?: readonly [x: number, y: number, radius: number];
  /** Where the light is that leads, if not before the ring. */
  end?: Place;
}

export const ways: Readonly<Record<string, Hall>> = {
  // Here they begin, each beside a bed.
  start: {
    asleep: 0,
    ways: [390, 390, 225, 225, 60, 60].map((y, who) => `${who % 2 ? 84 : 16},${y} 50,${y} 50,-60`),
  },
  path1: {
    rest: [111, 319, 15],
    isRight: true,
    asleep: 0,
    ways: ['170,520 170,280 110,280 110,190 30,190 30,-60'],
    ring: '170,520 170,280 350,280',
  },
  path2: {
    rest: [384, 198, 17],
    asleep: 1,
    ways: ['430,480 430,270 830,270 830,-60'],
    ring: '430,480 430,160 170,160',
  },
  path3: {
    isRight: true,
    asleep: 2,
    ways: ['670,400 670,90 430,90 430,230 170,230 170,70 -60,70'],
    ring: '670,400 670,100 850,100',
  },
  // Both ways round the gap lead on.
  path4: {
    asleep: 3,
    ways: ['1000,270 850,270 850,210 590,210 590,270 310,270 310,-60'],
    ring: '1000,270 850,270 850,350 590,350 590,270 320,270 320,240 130,240',
  },
  path5: {
    rest: [210, 216, 24],
    asleep: 4,
    isRight: true,
    ways: ['30,480 30,270 430,270 430,-60'],
    ring: '30,480 30,270 690,270',
  },
  path6: {
    rest: [308, 292, 20],
    asleep: 5,
    ways: [],
    ring: '490,520 490,290 350,290 350,220 170,220',
  },
  // Nobody has seen the last one yet, but it is lit at its end.
  exit: { asleep: 6, end: [50, 10], ways: [] },
};

/** The way of somebody who keeps so far to the right of its middle. */
function beside(way: Way, aside: number): Way {
  const heading = (index: number): Place => {
    const at = Math.min(Math.max(index, 0), way.length - 2);
    return [Math.sign(way[at + 1][0] - way[at][0]), Math.sign(way[at + 1][1] - way[at][1])];
  };
  return way.map(([x, y], index) => {
    const [[a, b], [c, d]] = [heading(index - 1), heading(index)];
    return [x - (b || d) * aside, y + (a || c) * aside];
  });
}

/** Nobody turns on the spot: each corner is cut by so much. */
const CUT = 4;
const cut = (way: Way): Way =>
  way.flatMap((corner, index) =>
    [way[index - 1], way[index + 1]].map((other): Place => {
      if (!way[index - 1] || !way[index + 1]) return corner;
      return [corner[0] + CUT * Math.sign(other[0] - corner[0]), corner[1] + CUT * Math.sign(other[1] - corner[1])];
    }),
  );

/** Everything on a way, pixel by pixel. */
function* along(way: Way): Generator<Place> {
  for (let index = 0; index < way.length - 1; index++) {
    const [[x, y], [u, v]] = [way[index], way[index + 1]];
    const length = Math.max(Math.abs(u - x), Math.abs(v - y));
    for (let i = 0; i < length; i++) yield [x + Math.sign(u - x) * i, y + Math.sign(v - y) * i];
  }
}

const GAP = 6;
/** Where they begin, whoever comes from farther away keeps to the rim, so that no thread crosses another. */
const fromBed = (who: number) => (who % 2 ? 1 : -1) * (4 + GAP * (who >> 1));

/** A round with a seat for each who still walks. */
function circle({ site }: Room, [x, y, radius]: NonNullable<Hall['rest']>, asleep: number): void {
  for (let turn = 0; turn < 360; turn += 1.5) {
    const [i, j] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    if (turn % 30 < 21) site.set(Math.round(x + i * radius), Math.round(y + j * radius), 'teal');
  }
  const seats = colors.slice(asleep);
  for (const [index, color] of seats.entries()) {
    const turn = (index / seats.length) * 2 * Math.PI - Math.PI / 2;
    const [i, j] = [Math.round(x + Math.cos(turn) * radius), Math.round(y + Math.sin(turn) * radius)];
    const seat = mix(color, 'petrol', 0.3);
    site.box(i - 2, j - 1, 5, 3, seat).box(i - 1, j - 2, 3, 5, seat);
  }
}

export const threads =
  ({ asleep, isRight, rest, ring, ways }: Hall) =>
  (room: Room): void => {
    const { floor, site } = room;
    if (rest) circle(room, rest, asleep);
    for (let who = asleep; who < colors.length; who++) {
      const way = who === asleep && ring ? ring : ways[who % ways.length];
      if (!way) continue;
      const lane = ring ? (who - (asleep + colors.length - 1) / 2) * (isRight ? -GAP : GAP) : fromBed(who);
      for (const [x, y] of along(cut(beside(wayOf(way), Math.round(lane)))))
        for (const [i, j] of [
          [x, y],
          [x + 1, y],
          [x, y + 1],
          [x + 1, y + 1],
        ] as const)
          if (floor.has(i, j)) site.set(i, j, mix(colors[who], 'petrol', 0.3));
    }
  };

const CELL = 20;
/** Darker than any memory, but lighter than the noise beside it. */
const sheet = tonesOf([
  mix('petrol', 'black', 0.62),
  mix('petrol', 'black', 0.48),
  mix('petrol', 'black', 0.3),
  mix('petrol', 'black', 0.1),
  mix('petrol', 'teal', 0.3),
]);
const line = tonesOf([mix('petrol', 'black', 0.2), 'petrol', mix('petrol', 'teal', 0.5), 'teal', 'aqua']);

const within = (amount: number) => Math.max(0, Math.min(1, amount));

/** One tone for each square. Where they have walked it is lighter, and lightest before a ring, which lends its color. */
export const linedFloor =
  (hall?: Hall): Floor =>
  (site, ground, light) => {
    const walked = [...(hall?.ways ?? []), ...(hall?.ring ? [hall.ring] : [])].flatMap(way =>
      [...along(wayOf(way))].filter((_, step) => step % 10 === 0),
    );
    const end = hall?.end ?? (hall?.ring && wayOf(hall.ring).at(-1));
    const reach = hall?.end ? 380 : 170;
    const shine = colors[hall?.asleep ?? 0] ?? 'white';
    const { height, width, x: left, y: top } = site.frame;
    for (let row = Math.floor(top / CELL); row * CELL < top + height; row++)
      for (let column = Math.floor(left / CELL); column * CELL < left + width; column++) {
        const [x, y] = [column * CELL, row * CELL];
        const [cx, cy] = [x + CELL / 2, y + CELL / 2];
        const trodden = within(1.25 - Math.min(90, ...walked.map(([i, j]) => Math.hypot(i - cx, j - cy))) / 34);
        const near = end ? within(1 - Math.hypot(end[0] - cx, end[1] - cy) / reach) : 0;
        const tone = light.at(cx, cy) * 0.7 + trodden * 2.1 + near * 1.5 - 0.3 + (chanceAt(column, row, 3) - 0.5) * 0.5;
        for (let j = 0; j < CELL; j++)
          for (let i = 0; i < CELL; i++) {
            if (!ground.has(x + i, y + j)) continue;
            const isLine = (!i || !j) && chanceAt((x + i) >> 2, (y + j) >> 2, 8) >= 0.06;
            const plain = isLine ? line(tone) : sheet(tone + (i === 1 || j === 1 ? 0.25 : 0));
            site.set(x + i, y + j, near ? mix(plain, shine, Math.ceil(near * 4) * 0.05) : plain);
          }
      }
  };
