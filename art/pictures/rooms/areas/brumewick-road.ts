import { box, Canvas, type Color, curve, ellipse, mix, type Points } from '#art/kit';
import { chanceAt, clouds, drawIsle, type House } from '../../sky';
import type { Dressing, Room } from '../painter';
import { hedge, icicles, rimeUnder } from '../rime';
import { round } from '../rounding';
import { bridge, isBridge } from './brumewick-bridge';
import { cabin, forest, igloo, kite, oldKettle, type Sight, star } from './brumewick-forest';
import { lowerTown, paving, pond } from './brumewick-town';

// The road to the town: ground that the frost has made, and where people have gone for years.

type Place = readonly [x: number, y: number];

/** Fog lies under the road, in thin flat banks that end softly beside it. */
const banks = ({ site, floor }: Room, sky?: Stretch['sky']): void => {
  const { x: left, y: top, width, height } = site.frame;
  // The fog has the color of the sky, too.
  const air = sky && mix('navy', mix(...sky, 0.5), 0.5);
  const tones = [0.24, 0.32].map(light =>
    mix(mix(mix('navy', 'lilac', light), air ?? 'navy', air ? 0.7 : 0), 'pitch', 0.42 - light / 2),
  );
  const depth = new Int32Array(width).fill(999);
  for (let y = top; y < top + height; y++) {
    // The share of the ground round a place that has road above it. Outside the picture the road goes on.
    let covered = 2 * reach;
    for (let i = 0; i < width + reach; i++) {
      if (i < width) depth[i] = floor.has(left + i, y) ? 0 : depth[i] + 1;
      if (i >= width || depth[i] < deep) covered++;
      if (i < 2 * reach || depth[i - 2 * reach] < deep) covered--;
      const at = i - reach;
      if (at < 0 || y < top + height / 2 || depth[at] < 14 || depth[at] >= deep) continue;
      const aside = Math.max(0, 0.9 - covered / (2 * reach));
      const thick = clouds((left + at) / 120, y / 9, 21) - depth[at] / 900 - aside / 2;
      if (thick > 0.6) site.set(left + at, y, tones[thick > 0.68 ? 1 : 0]);
    }
  }
};
const deep = 90;
const reach = 40;

const villages: readonly (readonly House[])[] = [
  ['gable', 'tree'],
  ['tree', 'dome'],
  ['kettle'],
  ['tree', 'gable', 'tree'],
  ['dome', 'tree'],
  ['tower'],
];

/** Other people live down there in the fog. */
function rafts({ site, floor, frame }: Room): void {
  const isClear = (left: number, y: number) => {
    for (let i = -8; i <= 50; i += 6) for (let j = -46; j <= 40; j += 6) if (floor.has(left + i, y + j)) return false;
    return true;
  };
  const isUnder = (x: number, y: number) =>
    [-20, 0, 20].some(i => floor.has(x + i, y - 60)) && ![60, 90, 120, 150].some(j => floor.has(x, y + j));
  for (let x = frame.x + 30, count = 0; x < frame.x + frame.width - 50; x += 20) {
    for (let y = frame.y + frame.height - 16 - Math.floor(chanceAt(x, 5, 9) * 16); y > frame.y + 60; y -= 12) {
      if (!isClear(x, y) || !isUnder(x + 20, y)) continue;
      drawIsle(site.canvas, x - frame.x, y - frame.y, villages[(count++ + frame.width) % villages.length], 0.7);
      x += 110 + Math.floor(chanceAt(x, 6, 9) * 60);
      break;
    }
  }
}

/** Trodden ways through these places, with the ruts of a sledge. Where one ends on open ground, snow has covered it. */
function trails({ site, floor }: Room, ways: readonly Points[]): void {
  const { x: left, y: top, width, height } = site.frame;
  const trodden = new Float32Array(width * height).fill(99);
  const ruts = trodden.slice();
  const clear = new Float32Array(width * height);
  const lines = ways.map(way => [...between(curve(way, 24))]);
  for (const line of lines) {
    const meets = ([x, y]: Place) =>
      lines.some(other => other !== line && other.some(([i, j]) => Math.hypot(i - x, j - y) < 9));
    const [isBranch, isJoined] = [meets(line[0]), meets(line.at(-1)!)];
    const aside = new Float32Array(width * height).fill(99);
    const seen = new Float32Array(width * height);
    for (const [index, [cx, cy]] of line.entries()) {
      const open = Math.min(isBranch ? 1 : index / 60, isJoined ? 1 : (line.length - 1 - index) / 60, 1);
      for (let y = Math.max(top, Math.floor(cy - 16)); y <= Math.min(cy + 16, top + height - 1); y++)
        for (let x = Math.max(left, Math.floor(cx - 22)); x <= Math.min(cx + 22, left + width - 1); x++) {
          const at = (y - top) * width + x - left;
          const from = Math.hypot((x - cx) / 1.35, y - cy);
          if (from >= aside[at]) continue;
          aside[at] = from;
          seen[at] = open;
        }
    }
    aside.forEach((from, at) => {
      if (from > 15) return;
      trodden[at] = Math.min(trodden[at], from);
      clear[at] = Math.max(clear[at], seen[at]);
      if (seen[at] > 0.3) ruts[at] = Math.min(ruts[at], from);
    });
  }
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      if (!floor.has(x, y)) continue;
      const at = (y - top) * width + x - left;
      const [from, rut, open] = [trodden[at], ruts[at], clear[at]];
      const rim = 11 + clouds(x / 17, y / 9, 5) * 4;
      if (from > rim) continue;
      if (from > rim - 1.2) site.tint(x, y, 'navy', 0.14 * open);
      else site.tint(x, y, 'mist', 0.2 * open);
      if (rut > 4.2 && rut < 5.4 && chanceAt(x >> 3, y >> 3, 6) > 0.2) site.tint(x, y, 'navy', 0.2 * open);
    }
}

/** All places of a line, a pixel apart. */
function* between(line: readonly (readonly number[])[]): Generator<Place> {
  for (let i = 1; i < line.length; i++) {
    const [[x, y], [toX, toY]] = [line[i - 1] as [number, number], line[i] as [number, number]];
    const steps = Math.ceil(Math.hypot(toX - x, toY - y));
    for (let step = 0; step < steps; step++) yield [x + ((toX - x) * step) / steps, y + ((toY - y) * step) / steps];
  }
}

/** Balls of snow round a candle. Children build them where the town has no lamps. */
function snowLanterns(places: readonly Place[]): Required<Pick<Dressing, 'furnish' | 'lights'>> {
  const lantern = new Canvas(22, 20).fill(box(7, 8, 8, 10), 'amber').fill(box(8, 9, 6, 8), 'honey');
  for (const [x, y] of [
    [4, 16],
    [11, 17],
    [18, 16],
    [6, 11],
    [16, 11],
    [11, 6],
  ] as const)
    lantern.part([mix('lilac', 'fog', 0.5), mix('lilac', 'mist', 0.6), 'white'], ellipse(x, y, 3.2, 2.8), { depth: 1 });
  lantern.outline(mix('navy', 'ink', 0.4));
  return {
    lights: places.map(([x, y]) => ({ x, y, rx: 40, ry: 20, strength: 0.9 })),
    furnish: ({ site }) => {
      for (const [x, y] of places)
        site.stand(lantern, x, y + 1).halo([x, y - 8], 15, 'honey', { strength: 0.26, rings: 2 });
    },
  };
}

const secretLanterns = snowLanterns([
  [19, 19],
  [101, 19],
]);

/** A small dog of snow with a scarf. Somebody misses the real one. */
const snowDog = (): Canvas =>
  new Canvas(20, 18)
    .part(['mist', 'white', 'white'], [ellipse(9, 13, 6.4, 4.4), ellipse(13, 6, 4.6, 4), ellipse(3, 10, 2, 2.6)], {
      depth: 1,
    })
    .fill([box(10, 1, 2, 3), box(15, 1, 2, 3)], 'fog')
    .fill([box(12, 5, 1, 2), box(15, 5, 1, 2), box(17, 7, 2, 1)], 'ink')
    .fill([box(9, 9, 8, 2), box(9, 11, 2, 3)], 'cherry')
    .outline(mix('navy', 'ink', 0.4));

function paw({ site, floor }: Room, x: number, y: number): void {
  for (const [i, j, width] of [
    [0, 0, 3],
    [0, 1, 3],
    [-1, -2, 1],
    [1, -3, 1],
    [3, -2, 1],
  ] as const)
    for (let k = 0; k < width; k++) if (floor.has(x + i + k, y + j)) site.tint(x + i + k, y + j, 'navy', 0.4);
}

/** Four paws have gone round the sign, again and again, and then up into the air. */
const pawRound = (room: Room): void => {
  for (let step = 0; step < 26; step++) {
    const angle = (step / 26) * Math.PI * 2;
    const away = step % 2 ? 1 : 0.88;
    paw(room, Math.round(60 + Math.cos(angle) * 36 * away), Math.round(56 + Math.sin(angle) * 23 * away));
  }
};

/** Two guards go from their posts to their hole and back, each on a side. */
const patrol = (room: Room): void => {
  for (const round of ['116,66 96,110 84,160 104,206 150,248', '206,66 226,158 236,196 214,214 176,250'])
    for (const [index, [x, y]] of [...between(curve(round, 24))].entries())
      if (index % 11 === 0) paw(room, Math.round(x) + (index % 22 ? 4 : -4), Math.round(y));
};

/** Somebody has worked it out with a stick, and then once more. */
const sum = ({ site, floor }: Room, left: number, top: number): void => {
  const signs = [
    '.##..............##.........####.....#..',
    '#..#....#.......#..#.......#.#.......#.#',
    '...#....#..........#..####.####.....#..#',
    '..#...#####.......#...........##....####',
    '.#......#........#....####.#.##........#',
    '####....#.......####.......#.##........#',
  ];
  for (const [row, line] of signs.entries())
    for (const [column, sign] of [...line].entries())
      for (let i = 0; i < 9; i++) {
        const [x, y] = [left + column * 3 + (i % 3), top + row * 3 + Math.floor(i / 3)];
        const isRim = i > 5 && signs[row + 1]?.[column] !== '#';
        if (sign === '#' && floor.has(x, y)) site.tint(x, y, isRim ? 'white' : 'navy', isRim ? 0.3 : 0.26);
      }
};

/** Where it is warm the rime melts, and what runs off freezes again. */
const thaw = ({ site, floor }: Room, places: readonly Box[]): void => {
  for (const [cx, cy, rx, ry] of places)
    for (let y = -ry; y <= ry; y++)
      for (let x = -rx; x <= rx; x++) {
        const away = Math.hypot(x / rx, y / ry) + (clouds((cx + x) / 9, (cy + y) / 5, 4) - 0.5) * 0.5;
        if (away > 1 || !floor.has(cx + x, cy + y)) continue;
        if (away > 0.84) site.tint(cx + x, cy + y, y < 0 ? 'navy' : 'white', 0.4);
        else site.tint(cx + x, cy + y, (x + y * 3 + 90) % 23 < 3 ? 'ice' : 'petrol', 0.42);
      }
};

interface Stretch extends Dressing {
  /** What the sky looks like over its left and its right end, where it isn't lilac. */
  sky?: readonly [from: Color, to: Color];
  /** How much of the room is painted, from its corner on. The rest is sky. */
  size?: readonly [width: number, height: number];
  /** No fog and no rafts lie below the road. */
  clear?: boolean;
  /** Where people walk, from one way out to the next. */
  ways?: readonly Points[];
  /** What stands behind the hedge, with its left side and its foot. */
  beyond?: readonly (readonly [sight: Sight, x: number, foot: number])[];
  /** Where there is no ground behind the room. */
  misty?: (x: number) => boolean;
  /** Pieces of ground that nobody can reach. */
  islets?: readonly Box[];
  /** Places without ground, though a way out is wide enough for it. */
  gaps?: readonly Box[];
}

type Box = readonly [x: number, y: number, width: number, height: number];

export const stretch = ({
  size,
  sky,
  clear,
  ways = [],
  islets = [],
  gaps = [],
  beyond = [],
  misty,
  ...dressing
}: Stretch): Dressing => ({
  ...dressing,
  plan: size ? { frame: { x: 0, y: 0, width: size[0], height: size[1] } } : dressing.plan,
  mend(floor, plan) {
    for (const [x, y, width, height] of islets) floor.mark({ x, y, width, height });
    for (const [x, y, width, height] of gaps) floor.mark({ x, y, width, height }, 0);
    dressing.mend?.(floor, plan);
    round(floor, 12);
  },
  style: {
    behind(room) {
      if (!clear) {
        banks(room, sky);
        rafts(room);
      }
      forest(room, misty);
      for (const [sight, x, foot] of beyond) sight(room.site, x, foot);
    },
    ...(sky ? { floor: rimeUnder(...sky) } : {}),
    // Higher ones would be cut off above.
    wall: { heights: [15, 15], surface: hedge, cap: [] },
    ground(room) {
      icicles(room.site, room.floor);
      trails(room, ways);
    },
    ...dressing.style,
  },
});

const town = [
  '###.###.#...#.#..#',
  '.#..#.#.#...#.##.#',
  '.#..#.#.#.#.#.##.#',
  '.#..#.#.##.##.#.##',
  '.#..###.#...#.#..#',
];

/** Arrows in red dust, each another way. All of them say TOWN. */
const arrows = ({ site, floor }: Room): void => {
  for (const [x, y] of [
    [144, 64],
    [59, 64],
    [102, 91],
    [102, 35],
  ] as const)
    for (const [down, row] of town.entries())
      for (const [along, dot] of [...row].entries())
        if (dot === '#' && floor.has(x + along, y + down)) site.tint(x + along, y + down, 'cherry', 0.6);
  for (const [x, y, dx, dy] of [
    [128, 66, 1, 0],
    [92, 66, -1, 0],
    [110, 78, 0, 1],
    [110, 52, 0, -1],
  ] as const)
    for (let along = 0; along < 12; along++) {
      const half = along < 7 ? 1 : 12 - along;
      for (let across = -half; across <= half; across++) {
        const [px, py] = [x + dx * along + dy * across, y + dy * along * 0.7 + dx * across * 0.8];
        if (floor.has(Math.round(px), Math.round(py))) site.tint(Math.round(px), Math.round(py), 'cherry', 0.4);
      }
    }
};

/** The burners of the maze, seven columns of them. They stay when the fire is out. */
const burners = ({ site, floor }: Room): void => {
  for (let y = 47; y < 176; y += 10)
    for (let x = 102; x < 240; x += 20) {
      if ([x, x + 15].some(end => !floor.has(end, y - 10) || !floor.has(end, y + 4))) continue;
      for (let i = 0; i < 16; i++) site.tint(x + i, y - 1, 'white', 0.2);
      site.box(x, y, 16, 2, mix('iron', 'petrol', 0.4)).box(x + 1, y + 2, 15, 1, mix('navy', 'petrol', 0.4));
      for (let i = 2; i < 15; i += 4) site.box(x + i, y, 2, 1, 'ink');
    }
};

/** Dark water up to the far bank, and a bit of light on it. */
const river = (room: Room): void => {
  banks(room);
  const { site } = room;
  const { x: left, width } = site.frame;
  for (let y = 0; y < 160; y++) {
    // Behind the dock it bends. There it has a bank of its own.
    const bank = Math.round(y < 40 ? left : 236 + Math.max(0, y - 100) * 0.8 + clouds(1, y / 9, 3) * 22);
    for (let x = bank; x < left + width; x++) {
      const swell = clouds(x / 26, y / 3, 14) + (y < 4 ? 0.1 : 0);
      site.set(x, y, swell > 0.68 ? mix('sky', 'navy', 0.5) : swell > 0.54 ? mix('cobalt', 'navy', 0.6) : 'navy');
    }
    if (y >= 40) site.box(bank - 2, y, 2, 1, mix('ice', 'navy', 0.4));
  }
};

/** A light on a small raft, for whoever crosses the river, and its light in the water. */
const buoy = ({ site }: Room, x: number, y: number): void => {
  for (let row = 2; row < 22; row++)
    for (let i = -3; i <= 3; i++)
      if (row % 3 && Math.abs(i) < 4 - row / 7 && chanceAt(x + i, y + row, 3) > 0.3)
        site.tint(x + i, y + row, 'honey', 0.5 - row / 50);
  site
    .box(x - 6, y - 2, 12, 4, 'ink')
    .box(x - 5, y - 1, 10, 2, 'clay')
    .box(x - 5, y - 1, 10, 1, 'sand');
  site
    .box(x - 3, y - 11, 6, 10, 'ink')
    .box(x - 2, y - 9, 4, 7, 'honey')
    .box(x - 1, y - 8, 2, 5, 'white')
    .box(x - 3, y - 11, 6, 2, 'cherry');
  site.halo([x, y - 6], 15, 'amber', { strength: 0.34, rings: 3 });
};

const pier = { from: 104, to: 217 };

/** Boards that lie along the water, a way over to whatever lands there, and posts for its ropes. */
const jetty = ({ site }: Room): void => {
  const { from, to } = pier;
  const [top, foot] = [4, 32];
  // The nearer a board, the broader it looks.
  const seams = [4, 6, 9, 12, 16, 21, 26, foot];
  for (let x = from; x < to; x++) {
    for (let y = top; y < foot; y++) {
      const row = seams.findLastIndex(seam => seam <= y);
      const isSeam = y === seams[row + 1] - 1;
      const tone = 0.45 + chanceAt(row, 2, 8) * 0.3 + (y === seams[row] ? 0.25 : 0);
      const isEnd = x === from + 30 + Math.floor(chanceAt(row, 5, 3) * 54);
      site.set(x, y, isSeam || isEnd ? mix('clay', 'bark', 0.6) : mix('clay', 'sand', tone));
      // Snow stays where nobody steps.
      const aside = Math.min(x - from, to - x) / 15 + (foot - y) / 60 + (clouds(x / 9, y / 4, 5) - 0.5) * 1.3;
      if (aside < 0.36) site.set(x, y, aside > 0.28 ? mix('lilac', 'fog', 0.4) : mix('mist', 'white', 0.4));
    }
    // They lie a little higher than the ground.
    site
      .set(x, foot, 'sand')
      .box(x, foot + 1, 1, 4, x % 12 < 2 ? 'ink' : 'bark')
      .set(x, foot + 5, 'ink');
    site.tint(x, foot + 6, 'navy', 0.3);
  }
  for (const x of [from - 1, to]) site.box(x, top, 1, foot - top + 6, 'ink');
  // A broad board, with cleats, from which one steps into a boat.
  for (let x = 161; x < 185; x++)
    for (let y = 0; y < 13; y++)
      site.set(x, y, x === 161 || x === 184 || y === 12 ? 'bark' : y % 4 === 1 ? 'clay' : mix('sand', 'cream', 0.25));
  for (let x = 163; x < 187; x++) site.tint(x, 13, 'ink', 0.35);
  for (const x of [from + 2, to - 9])
    site
      .shade([x + 5, 10], 6, 2, 'ink', 0.5)
      .box(x, -4, 8, 14, 'ink')
      .box(x + 1, -3, 6, 12, 'bark')
      .box(x + 1, -3, 2, 12, 'clay')
      .box(x, -5, 8, 3, 'white')
      .box(x, 2, 8, 4, 'ink')
      .box(x, 3, 8, 2, 'cream');
};

/** The part of Gribb's post on which one walks upside down. */
const ceiling = { x: 370, y: 0, width: 250, height: 245 };

/** Turns the ceiling's rows over, so that it is painted like any ground. */
function turnOver(rows: Uint8Array | Uint32Array, width: number, left: number, top: number): void {
  const at = (row: number) => (top + row) * width + left;
  for (let row = 0; row < ceiling.height >> 1; row++) {
    const [upper, lower] = [at(row), at(ceiling.height - 1 - row)];
    const kept = rows.slice(upper, upper + ceiling.width);
    rows.copyWithin(upper, lower, lower + ceiling.width);
    rows.set(kept, lower);
  }
}

/** Plates in the ground for the numbers of a board's lines: right of its rows, and below its columns. */
const plates = ({ site }: Room): void => {
  for (let line = 0; line < 4; line++)
    for (const [x, y] of [
      [286, 82 + line * 34],
      [136 + line * 40, 205],
    ] as const)
      site
        .box(x, y, 28, 15, 'ink')
        .box(x + 1, y + 1, 26, 13, mix('slate', 'navy', 0.5))
        .box(x + 2, y + 2, 24, 11, mix('ink', 'navy', 0.4))
        .box(x + 1, y + 15, 27, 1, mix('orchid', 'white', 0.3));
};

/** The rooms of the road, each with the ways that lead through it. */
export const road: Readonly<Record<string, Dressing>> = {
  s_start: stretch({
    plan: { frame: { x: 0, y: -100, width: 1000, height: 240 } },
    gaps: [
      [-60, -40, 1140, 55],
      [90, 105, 990, 60],
      [-60, 105, 90, 60],
    ],
    beyond: [
      [igloo, 130, 6],
      [cabin, 730, 6],
    ],
    ways: ['60,160 62,100 110,66 260,74 430,52 600,70 780,54 1040,60'],
  }),
  s_gribb: stretch({
    plan: { arrivals: [[415, 197]], frame: { x: 0, y: 0, width: 620, height: 520 } },
    gaps: [
      [-60, 300, 740, 55],
      [-60, 445, 740, 60],
    ],
    mend: floor => turnOver(floor.bits, floor.area.width, ceiling.x - floor.area.x, ceiling.y - floor.area.y),
    finish(picture) {
      turnOver(picture.pixels, picture.width, ceiling.x, ceiling.y);
      return picture;
    },
    beyond: [
      [igloo, 200, 343],
      [star, 304, 287],
    ],
    ways: ['-40,400 90,408 200,396 330,412 450,406 560,400 660,400'],
  }),
  s_crossroads: stretch({
    sky: ['lilac', 'sky'],
    islets: [[272, 190, 44, 26]],
    ground: arrows,
    ways: ['-40,62 110,70 220,62 360,60', '110,70 112,130 100,190'],
  }),
  s_human: stretch({
    sky: ['sky', 'sky'],
    ways: ['-40,120 80,124 200,117 360,120'],
  }),
  s_osbrick: stretch({
    sky: ['sky', 'aqua'],
    size: [320, 240],
    ways: ['-40,40 70,42 130,100 190,160 360,172'],
  }),
  s_vesto: stretch({
    sky: ['aqua', 'teal'],
    ways: ['-40,130 120,134 260,142 400,136 540,140', '120,134 121,220 120,330'],
  }),
  s_robot: stretch({
    sky: ['aqua', 'aqua'],
    size: [240, 380],
    clear: true,
    ways: ['120,-40 118,70 76,120 90,168 158,200 130,260 120,300'],
  }),
  s_maze: stretch({
    sky: ['teal', 'jade'],
    size: [320, 200],
    gaps: [
      // Osbrick's head ends a bit below the hedge.
      [-60, 0, 160, 48],
      [240, 0, 140, 48],
      [-60, 145, 160, 60],
      [240, 145, 140, 60],
    ],
    // Below the last burner there is some ground, too.
    islets: [[100, 170, 140, 20]],
    ways: ['-40,100 60,100 90,100', '250,100 290,100 360,100'],
    ground: burners,
  }),
  s_dogs: stretch({
    sky: ['jade', 'mint'],
    ways: ['-40,180 100,186 220,176 360,180', '160,182 158,130 160,90', '160,182 162,220 160,250'],
    ground: patrol,
    // On the other side waits Gribb, beside whose head another one would hang like an earmuff.
    ...snowLanterns([[24, 134]]),
  }),
  s_lesser: stretch({
    sky: ['mint', 'ice'],
    size: [320, 240],
    ways: ['-40,120 90,126 200,114 360,120'],
  }),
  s_spaghetti: stretch({
    sky: ['ice', 'cream'],
    islets: [
      [136, -20, 46, 36],
      [288, -20, 60, 36],
    ],
    ways: ['-40,160 80,172 220,172 360,160'],
  }),
  s_bros: stretch({
    sky: ['cream', 'blush'],
    islets: [[-20, 60, 66, 44]],
    ways: ['-40,260 80,256 190,216 300,166 460,162 580,158 618,130 620,20'],
  }),
  s_puzzle1: stretch({
    sky: ['blush', 'salmon'],
    size: [600, 260],
    ways: ['80,300 80,150 96,92 200,80 400,108 530,82 640,80'],
  }),
  s_puzzle2: stretch({
    sky: ['salmon', 'coral'],
    size: [500, 220],
    ways: ['-40,100 80,102 160,124 300,124 400,102 540,100'],
  }),
  s_jenga: stretch({
    sky: ['coral', 'rose'],
    ways: ['-40,80 100,84 220,78 360,80'],
  }),
  s_pacing: stretch({
    sky: ['rose', 'rose'],
    size: [420, 200],
    ways: ['-40,100 120,106 280,98 460,100'],
  }),
  s_puzzle3: stretch({
    sky: ['rose', 'orchid'],
    size: [360, 240],
    ways: ['0,60 70,62 88,130 92,200 140,216 400,206'],
    ground: plates,
  }),
  s_greater: stretch({
    sky: ['orchid', 'lilac'],
    ways: ['-40,80 70,82 150,120 230,176 360,180', '80,-40 80,30 74,80'],
  }),
  s_math: stretch({
    sky: ['orchid', 'orchid'],
    size: [300, 250],
    clear: true,
    gaps: [
      [190, -60, 40, 115],
      [290, -60, 40, 115],
      [-40, 205, 50, 100],
      [70, 205, 40, 100],
    ],
    ways: ['40,290 42,200 130,130 236,100 260,50 260,-40'],
    ground: room => sum(room, 160, 164),
  }),
  s_secret: stretch({
    size: [120, 120],
    clear: true,
    ways: ['60,150 60,100 60,60'],
    lights: [...secretLanterns.lights, { x: 60, y: 62, rx: 44, ry: 34, strength: 0.4 }],
    ground: pawRound,
    furnish: room => {
      secretLanterns.furnish(room);
      room.site.stand(snowDog(), 41, 18);
    },
  }),
  s_bridge: stretch({
    ...bridge,
    misty: isBridge,
  }),
  s_battle: stretch({
    ways: ['-40,50 200,54 420,46 640,54 860,48 1040,50'],
    beyond: [
      [cabin, 330, 6],
      [igloo, 512, 6],
      [oldKettle, 820, 8],
      [kite, 690, -40],
      [star, 210, -50],
    ],
    ...snowLanterns([
      [140, 16],
      [230, 16],
      [420, 16],
      [600, 16],
      [770, 16],
      [920, 16],
    ]),
  }),
  s_exit: stretch({
    ways: ['-40,170 80,172 170,160 200,130 200,60'],
    ground: room =>
      thaw(room, [
        [176, 118, 21, 6],
        [232, 126, 26, 7],
        [206, 150, 15, 4],
        [142, 140, 11, 3],
      ]),
  }),
  // A jetty on the river, where the taxi lies when there is one.
  s_taxi: stretch({
    plan: { frame: { x: 0, y: 0, width: 320, height: 160 }, solid: ['taxibarrier'] },
    style: {
      behind: river,
      // Where one goes on board, nothing grows.
      wall: {
        heights: [15, 15],
        surface: (x, ...place) => (x >= pier.from && x < pier.to ? 0 : hedge(x, ...place)),
        cap: [],
      },
    },
    ways: ['-40,70 60,72 120,62 160,40'],
    furnish(room) {
      jetty(room);
      buoy(room, 272, 44);
      buoy(room, 300, 108);
    },
  }),
  s_town1: stretch({
    size: [1000, 380],
    beyond: [
      [lowerTown, 6, 372],
      [lowerTown, 826, 372],
    ],
    ground(room) {
      paving(room, [520, 272, 84, 42]);
      pond(room, [376, 284, 62, 27]);
    },
    ways: [
      '-40,170 90,172 250,160 420,150 600,154 780,150 1040,150',
      '250,160 246,260 250,420',
      '750,150 754,260 750,420',
    ],
  }),
  s_town2: stretch({
    size: [1000, 400],
    ground: room => paving(room, [500, 318, 92, 42]),
    ways: ['250,-40 250,120 270,216 460,230 620,226 750,216 750,100 750,-40', '750,216 840,226 1040,230'],
  }),
};
