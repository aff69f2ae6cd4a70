import { box, Canvas, type Color, ellipse, mix } from '#art/kit';
import { chanceAt } from '../../sky';
import { type Laying, laid } from '../floors';
import type { Spot } from '../light';
import type { Dressing, Room, Style } from '../painter';
import type { Site } from '../site';
import { cityBelow } from './citadel-sights';
import { chalk, type KeepsakeName, keepsakes } from './outlands-sights';

// The bare way to the field. Nothing is built here any more, but whoever walks it puts a light on the kerb where they
// turn back: many do so while the city is near, and fewer and fewer farther on.

const [left, right] = [10, 70] as const;
const KERB = 10;

/** How many have turned back at a place, from the city on. */
const turned = [
  [1246, 5],
  [1200, 4],
  [1152, 4],
  [1102, 3],
  [1050, 3],
  [994, 2],
  [934, 2],
  [868, 1],
  [796, 1],
  [716, 1],
  [626, 1],
  [530, 1],
] as const;

const candles = turned.flatMap(([y, count], station) =>
  [0, 1].flatMap(side =>
    // Who comes alone only needs one side.
    Array.from({ length: count > 1 ? count : Number(station % 2 === side) }, (_, index) => ({
      isAlone: count === 1,
      kind: Math.floor(chanceAt(station, index, 5 + side) * 4),
      x: side ? right + 5 : left - 5,
      y: y - index * 9 - side * 5,
    })),
  ),
);

/**
 * Six didn't turn back. They sleep, so their lamps are kept burning, each beside what its owner carried: they are to
 * find the road when they wake up.
 */
const sleepers = (Object.keys(keepsakes) as KeepsakeName[]).map((name, index) => ({
  ...keepsakes[name],
  isLeft: index % 2 === 0,
  x: index % 2 ? right + 5 : left - 5,
  y: 446 - index * 72,
}));

/** Whatever people have at home that a candle fits into: a jar, a cup, a tin, a paper bag. */
const vessels = [
  ['.TTTTT.', '.q.y.q.', '.qywyq.', '.qywyq.', '.qakaq.', '.tffft.', '..ttt..'],
  ['...y...', '..ywy..', '..ywy..', '...k...', 'nnnnnff', '.nnnff.', '..fff..'],
  ['...y...', '..ywy..', '..ywy..', '...k...', '.fFFFi.', '.fFFii.', '.FFiis.'],
  ['...y...', '..ywy..', '.aywya.', '.aykya.', '.ayyyp.', '.aaapp.', '.apppp.'],
] as const;

/** Whoever comes farther than the others brings something with a handle. */
const lantern = [
  '...ppp...',
  '..p...p..',
  '..ppppp..',
  '.rqykyqr.',
  '.rykwkyr.',
  '.rykwkyr.',
  '.rqywyqr.',
  '.rtyaytr.',
  '.ppppppp.',
];

function candle(site: Site, { isAlone, kind, x, y }: (typeof candles)[number]): void {
  const vessel = new Canvas(11, 11).rows(1, isAlone ? 1 : 2, isAlone ? lantern : vessels[kind]).outline('ink');
  site
    .put(vessel, x - (isAlone ? 5 : 4), y - 10)
    .halo([x + 0.5, y - 5], isAlone ? 20 : 12, 'amber', { rings: 3, strength: isAlone ? 0.3 : 0.5 });
}

function paperLantern(site: Site, x: number, base: number, color: Color): void {
  const lantern = new Canvas(16, 22)
    .part([mix(color, 'ink', 0.45), color, mix(color, 'white', 0.6)], [box(3, 6, 10, 12), ellipse(8, 6, 5, 2.4)], {
      depth: 2,
    })
    .fill(box(6, 9, 4, 7), 'white')
    .fill([box(3, 17, 10, 2), box(5, 3, 6, 2)], 'bark')
    .fill(box(7, 0, 2, 3), 'copper');
  site.put(lantern.outline('ink'), x - 8, base - 20).halo([x, base - 9], 24, color, { rings: 4, strength: 0.34 });
}

/** Long stones on both sides, a little higher than the road. */
function kerbs({ frame, site }: Room): void {
  for (let y = frame.y; y < frame.y + frame.height; y++) {
    const isJoint = ((y % 26) + 26) % 26 === 0;
    for (const side of [left - KERB, right])
      for (let i = 0; i < KERB; i++) {
        const isEdge = side < left ? i === KERB - 1 : i === 0;
        site.tint(side + i, y, isJoint || isEdge ? 'ink' : 'slate', isEdge ? 0.6 : isJoint ? 0.5 : 0.4);
      }
  }
}

/** So far to both sides of the middle the stones at a height have been walked smooth. */
const worn = (y: number) => {
  const passed = candles.filter(place => place.y < y).length + sleepers.filter(place => place.y < y).length;
  return passed && 2 + Math.sqrt(passed) * 2.3;
};

/** Small stones in rows. */
const setts: Laying = function* ({ x: from, y: top, width, height }) {
  for (let row = Math.floor(top / 8); row * 8 < top + height; row++) {
    const half = worn(row * 8 + 4);
    const middle = 40 + Math.sin(row / 4) * 2.4;
    for (let x = Math.floor(from / 60) * 60 - Math.floor(chanceAt(row, 1, 4) * 9); x < from + width; ) {
      const wide = 9 + Math.floor(chanceAt(x, row, 2) * 6);
      const isWorn = Math.abs(x + wide / 2 - middle) < half;
      yield { x, y: row * 8, width: wide, height: 8, shift: (chanceAt(x, row, 3) - 0.5) * 0.3 + (isWorn ? 0.8 : 0) };
      x += wide;
    }
  }
};

const floor = laid(setts, ['ink', 'pitch', 'slate', 'iron', 'fog', 'mist', 'bone'], {
  dark: 1.3,
  range: 2.6,
  joint: 0.45,
  warm: [mix('amber', 'copper', 0.2), 0.42],
});

/** Behind the city's last roofs other lamps are seen, which are too far away to walk to. */
function farLights({ frame, site }: Room): void {
  for (let index = 0; index < 46; index++) {
    const [across, down] = [chanceAt(index, 1, 12), chanceAt(index, 2, 12)];
    const [x, y] = [Math.round(frame.x + 6 + across * (frame.width - 12)), Math.round(930 - down ** 1.7 * 520)];
    const near = chanceAt(index, 3, 12) * (1 - down * 0.6);
    if (x > left - 24 && x < right + 24) continue;
    const color = chanceAt(index, 4, 12) < 0.8 ? 'amber' : 'aqua';
    site.halo([x + 0.5, y + 0.5], 3 + near * 8, color, { rings: 2, strength: 0.12 + near * 0.24 });
    site.set(x, y, mix('ink', near > 0.4 ? 'cream' : color, 0.5 + near * 0.5));
    if (near > 0.55) site.box(x, y, 2, 2, 'cream');
  }
}

export const lastRoad = {
  mend: floor => floor.mark({ x: left - KERB, y: -60, width: right - left + 2 * KERB, height: 1400 }),
  ground: kerbs,
  furnish({ site }) {
    for (const { color, isLeft, rows, x, y } of sleepers) {
      chalk(site, isLeft ? 16 : 64 - rows[0].length * 2, y - 10, rows, color, 0.9);
      paperLantern(site, x, y + 2, color);
    }
    for (const place of candles) candle(site, place);
  },
  lights: [
    ...turned.flatMap(([y, count], station) =>
      [left, right]
        .filter((_, side) => count > 1 || station % 2 === side)
        .map(
          (x): Spot => ({
            x,
            y: y - count * 4,
            rx: 46 + count * 4,
            ry: 26 + count * 5,
            strength: count > 1 ? 0.4 + count / 20 : 0.75,
            warm: true,
          }),
        ),
    ),
    ...sleepers.map(({ x, y }): Spot => ({ x, y, rx: 66, ry: 44, strength: 0.8, warm: true })),
    // The city shines up on the first stones, the field down on the last ones.
    { x: 40, y: 1290, rx: 130, ry: 330, strength: 0.5, warm: true },
    { x: 40, y: -20, rx: 90, ry: 120, strength: 1.3 },
  ],
} satisfies Dressing;

export const lastWay: Partial<Style> = {
  open: 0.1,
  floor,
  edge: {
    ramp: ['pitch', 'slate', 'iron', 'fog', 'bone'],
    under: ['slate', 'iron', 'fog'],
    drop: [12, 14],
    block: 28,
  },
  // The city stays behind.
  behind(room) {
    farLights(room);
    cityBelow(room, [980, 1080, 1180, 1290]);
  },
};
