import { type Colour, curve, mix } from '#art/kit';
import { chanceAt, clouds } from '../../sky';
import type { Dressing, PaintThing, Room } from '../painter';
import type { Region } from '../region';
import { icicles } from '../rime';
import { round } from '../rounding';
import type { Site } from '../site';

// The road to the town: ground that the frost has made, and where people have gone for years.

type Place = readonly [x: number, y: number];

/** Fog lies under the road, in thin flat banks that end softly beside it. */
const banks = ({ site, floor }: Room): void => {
  const { x: left, y: top, width, height } = site.frame;
  const tones = [mix('navy', 'lilac', 0.24), mix('navy', 'lilac', 0.32)];
  const depth = new Int32Array(width).fill(999);
  for (let y = top; y < top + height; y++) {
    // The share of the ground round a place that has road above it. Outside the picture the road goes on.
    let covered = 2 * reach;
    for (let i = 0; i < width + reach; i++) {
      if (i < width) depth[i] = floor.has(left + i, y) ? 0 : depth[i]! + 1;
      if (i >= width || depth[i]! < deep) covered++;
      if (i < 2 * reach || depth[i - 2 * reach]! < deep) covered--;
      const at = i - reach;
      if (at < 0 || depth[at]! < 14 || depth[at]! >= deep) continue;
      const aside = Math.max(0, 0.9 - covered / (2 * reach));
      const thick = clouds((left + at) / 120, y / 9, 21) - depth[at]! / 900 - aside / 2;
      if (thick > 0.6) site.set(left + at, y, tones[thick > 0.68 ? 1 : 0]!);
    }
  }
};
const deep = 90;
const reach = 40;

/** Trodden ways through these places, with the ruts of a sledge. They end softly. */
function trails({ site, floor }: Room, ways: readonly (readonly Place[])[]): void {
  const { x: left, y: top, width, height } = site.frame;
  const distance = new Float32Array(width * height).fill(99);
  const ruts = distance.slice();
  for (const way of ways) {
    const line = [...between(curve(way, 24))];
    for (const [index, [cx, cy]] of line.entries()) {
      const end = Math.max(0, 1 - Math.min(index, line.length - 1 - index) / 24) * 9;
      for (let y = Math.max(top, Math.floor(cy - 16)); y <= Math.min(cy + 16, top + height - 1); y++)
        for (let x = Math.max(left, Math.floor(cx - 22)); x <= Math.min(cx + 22, left + width - 1); x++) {
          const at = (y - top) * width + x - left;
          const from = Math.hypot((x - cx) / 1.35, y - cy);
          distance[at] = Math.min(distance[at]!, from + end);
          if (!end) ruts[at] = Math.min(ruts[at]!, from);
        }
    }
  }
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      if (!floor.has(x, y)) continue;
      const at = (y - top) * width + x - left;
      const [from, rut] = [distance[at]!, ruts[at]!];
      const rim = 11 + clouds(x / 17, y / 9, 5) * 4;
      if (from > rim) continue;
      if (from > rim - 1.2) site.tint(x, y, 'navy', 0.14);
      else site.tint(x, y, 'mist', 0.2);
      if (rut > 4.2 && rut < 5.4 && chanceAt(x >> 3, y >> 3, 6) > 0.2) site.tint(x, y, 'navy', 0.2);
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

interface Stretch extends Dressing {
  /** Where people walk, from one way out to the next. */
  ways?: readonly (readonly Place[])[];
  /** Ground that nobody reaches. */
  islets?: readonly Box[];
  /** Where there is none, though a way out is wide enough for it. */
  gaps?: readonly Box[];
}

type Box = readonly [x: number, y: number, width: number, height: number];

const stretch = ({ ways = [], islets = [], gaps = [], ...dressing }: Stretch): Dressing => ({
  ...dressing,
  mend(floor: Region) {
    for (const [x, y, width, height] of islets) floor.mark({ x, y, width, height });
    for (const [x, y, width, height] of gaps) floor.mark({ x, y, width, height }, 0);
    dressing.mend?.(floor);
    round(floor, 12);
  },
  style: {
    behind: banks,
    ground(room) {
      icicles(room.site, room.floor);
      trails(room, ways);
    },
    ...dressing.style,
  },
});

// What there is to see on the way.

const post = (site: Site, x: number, y: number, height: number): Site =>
  site
    .box(x - 1, y - height, 5, height, 'ink')
    .box(x, y - height + 1, 3, height - 1, 'clay')
    .box(x, y - height + 1, 1, height - 1, 'sand');

const frosted = (site: Site, x: number, y: number, width: number): Site =>
  site.box(x, y - 1, width, 2, 'white').box(x + 1, y + 1, width - 2, 1, 'ice');

/** A shelter with a bench and a timetable. */
const busStop: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  site.box(x + 4, foot - 34, width - 8, 30, 'ink').box(x + 5, foot - 33, width - 10, 28, mix('navy', 'slate', 0.5));
  for (let i = 0; i < 5; i++) site.box(x + 9 + i * 3, foot - 30 + i * 3, 2, 1, 'fog');
  site.box(x + width - 19, foot - 29, 11, 14, 'ink').box(x + width - 18, foot - 28, 9, 12, 'cream');
  for (const row of [0, 2, 4, 6])
    site.box(x + width - 17, foot - 27 + row, row === 4 ? 3 : 7, 1, row ? 'fog' : 'cherry');
  site.box(x + 9, foot - 12, width - 30, 4, 'ink').box(x + 10, foot - 11, width - 32, 2, 'sand');
  for (const leg of [11, width - 26]) site.box(x + leg, foot - 8, 3, 8, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  post(site, x + 2, foot, 36);
  post(site, x + width - 6, foot, 36);
  site.box(x - 2, foot - 41, width + 4, 7, 'ink').box(x - 1, foot - 40, width + 2, 5, 'cobalt');
  site.box(x - 1, foot - 36, width + 2, 1, 'navy');
  frosted(site, x - 1, foot - 41, width + 2);
};

/** The end of a pipe that breathes fog, with a note that has been left alone. */
const fogPipe: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const middle = x + (width >> 1);
  site.box(middle - 8, foot - 24, 16, 24, 'ink').box(middle - 7, foot - 23, 14, 22, 'iron');
  site.box(middle - 7, foot - 23, 3, 22, 'fog').box(middle + 4, foot - 23, 3, 22, 'slate');
  site.box(middle - 10, foot - 28, 20, 7, 'ink').box(middle - 9, foot - 27, 18, 5, 'copper');
  site.box(middle - 9, foot - 27, 18, 1, 'amber').box(middle - 6, foot - 25, 12, 3, 'ink');
  for (const [i, j, size] of [
    [26, 62, 9],
    [12, 51, 8],
    [3, 40, 6],
    [0, 33, 4],
  ] as const)
    for (let v = -size; v <= size; v++)
      for (let u = -2 * size; u <= 2 * size; u++)
        if ((u / 2) ** 2 + v ** 2 <= size ** 2)
          site.set(middle + i + u, foot - j + v, mix('navy', 'lilac', (v > size / 3 ? 0.5 : 0.62) - j / 160));
  site.box(middle - 4, foot - 15, 9, 8, 'ink').box(middle - 3, foot - 14, 7, 6, 'cream');
  site.box(middle - 2, foot - 12, 5, 1, 'cherry').box(middle - 2, foot - 10, 3, 1, 'fog');
};

/** Capes on a line between two posts, frozen as they hung. */
const washing: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x, foot, 44);
  post(site, x + width - 3, foot, 44);
  for (let i = 3; i < width - 3; i++) {
    const sag = Math.round(Math.sin((i / width) * Math.PI) * 4);
    site.set(x + i, foot - 41 + sag, 'mist');
  }
  const count = Math.floor((width - 12) / 18);
  for (let cape = 0; cape < count; cape++) {
    const left = x + 8 + cape * 18;
    const top = foot - 40 + Math.round(Math.sin(((left + 6 - x) / width) * Math.PI) * 4);
    for (let j = 0; j < 22; j++) {
      const half = 4 + Math.round(j / 7);
      const lean = Math.round((j / 22) * 5);
      site.box(left + 6 - half + lean, top + j, half * 2, 1, 'ink');
      site.box(left + 7 - half + lean, top + j, half * 2 - 2, 1, j > 18 ? 'sky' : 'cobalt');
      site.set(left + 8 - half + lean, top + j, 'sky').set(left + 6 + lean, top + j, 'navy');
    }
    site.box(left + 4, top - 1, 2, 3, 'honey').box(left + 8, top - 1, 2, 3, 'honey');
  }
};

/** A hole with a heap of what came out of it, and a flag. */
const dig: PaintThing = ({ site }, { x, y, width, height }) => {
  const [cx, cy] = [x + width / 2, y + height / 2];
  for (let j = -height; j <= height; j++)
    for (let i = -width; i <= width; i++) {
      const d = (i / (width / 2)) ** 2 + (j / (height / 2)) ** 2;
      const [px, py] = [Math.round(cx + i), Math.round(cy + j)];
      if (d < 0.72) site.set(px, py, j < -height / 6 ? 'navy' : 'pitch');
      else if (d < 1 + clouds(px / 5, py / 5, 8) * 0.5) site.set(px, py, j < 0 ? mix('fog', 'lilac', 0.4) : 'mist');
    }
  const [fx, fy] = [x + width - 3, y + 4];
  site.box(fx - 1, fy - 17, 3, 19, 'ink').box(fx, fy - 16, 1, 17, 'bone');
  site
    .box(fx + 1, fy - 17, 10, 8, 'ink')
    .box(fx + 1, fy - 16, 9, 6, 'cherry')
    .box(fx + 3, fy - 14, 5, 2, 'bone');
};

/** Small metal things, sorted into boxes. */
const parts: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  const colours: readonly Colour[] = ['copper', 'mist', 'amber', 'aqua'];
  for (let box = 0; box * 15 + 13 <= width; box++) {
    const left = x + box * 15;
    for (let i = 0; i < 5; i++) {
      const high = 3 + Math.floor(chanceAt(i, box, 4) * 6);
      site
        .box(left + 1 + i * 2, foot - 10 - high, 3, high + 2, 'ink')
        .box(left + 2 + i * 2, foot - 9 - high, 1, high, colours[(i + box) % 4]!);
    }
    site
      .box(left, foot - 10, 13, 10, 'ink')
      .box(left + 1, foot - 9, 11, 8, 'clay')
      .box(left + 1, foot - 9, 11, 2, 'sand');
    site.box(left + 4, foot - 5, 5, 3, 'cream');
  }
};

/** A board on which somebody counts travelers. */
const tally: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  post(site, x + 6, foot, 16);
  post(site, x + width - 9, foot, 16);
  site
    .box(x, foot - 38, width, 25, 'ink')
    .box(x + 1, foot - 37, width - 2, 23, 'clay')
    .box(x + 3, foot - 35, width - 6, 19, 'pine');
  frosted(site, x, foot - 38, width);
  for (const [row, long] of [
    [0, 0.8],
    [4, 0.55],
  ] as const)
    for (let i = 0; i < (width - 14) * long; i++) if (i % 5 < 4) site.set(x + 7 + i, foot - 32 + row, 'mint');
  const [zx, zy] = [x + (width >> 1) - 4, foot - 25];
  site.box(zx, zy, 8, 8, 'white').box(zx + 2, zy + 2, 4, 4, 'pine');
};

/** A bench, one half of it white, the other one wiped. */
const bench: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  for (const leg of [2, width - 5]) site.box(x + leg, foot - 9, 3, 9, 'ink').box(x + leg + 1, foot - 8, 1, 7, 'clay');
  site
    .box(x - 1, foot - 13, width + 2, 6, 'ink')
    .box(x, foot - 12, width, 4, 'clay')
    .box(x, foot - 12, width, 1, 'sand');
  site
    .box(x - 1, foot - 22, width + 2, 5, 'ink')
    .box(x, foot - 21, width, 3, 'clay')
    .box(x, foot - 21, width, 1, 'sand');
  frosted(site, x - 1, foot - 13, width >> 1);
  frosted(site, x - 1, foot - 22, width + 2);
};

/** A low rail at the end of the ground, with a cloth tied to it. */
const lookout: PaintThing = ({ site }, { x, y, width, height }) => {
  const foot = y + height;
  for (let at = 0; at <= width - 4; at += Math.floor((width - 4) / 3)) post(site, x + at, foot, 15);
  site.box(x - 2, foot - 13, width + 4, 4, 'ink').box(x - 1, foot - 12, width + 2, 2, 'sand');
  frosted(site, x - 2, foot - 14, width + 4);
  site
    .box(x + 12, foot - 12, 5, 12, 'ink')
    .box(x + 13, foot - 12, 3, 11, 'cherry')
    .box(x + 13, foot - 5, 3, 1, 'cream');
};

export const landmarks: Readonly<Record<string, PaintThing>> = {
  s_bros_tally: tally,
  s_dogs_dig: dig,
  s_human_washing: washing,
  s_pacing_bench: bench,
  s_robot_parts: parts,
  s_start_pipe: fogPipe,
  s_start_stop: busStop,
  s_vesto_view: lookout,
};

/** Arrows in red dust, each another way. */
const arrows = ({ site, floor }: Room): void => {
  for (const [x, y, dx, dy] of [
    [128, 70, 1, 0],
    [92, 70, -1, 0],
    [110, 84, 0, 1],
    [110, 56, 0, -1],
  ] as const)
    for (let along = 0; along < 12; along++) {
      const half = along < 7 ? 1 : 12 - along;
      for (let across = -half; across <= half; across++) {
        const [px, py] = [x + dx * along + dy * across, y + dy * along * 0.7 + dx * across * 0.8];
        if (floor.has(Math.round(px), Math.round(py))) site.tint(Math.round(px), Math.round(py), 'cherry', 0.4);
      }
    }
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

/** The rooms of the road, each with the ways that lead through it. */
export const road: Readonly<Record<string, Dressing>> = {
  s_start: stretch({
    gaps: [
      [-60, -40, 1140, 55],
      [90, 105, 990, 60],
      [-60, 105, 90, 60],
    ],
    ways: [
      [
        [60, 160],
        [62, 100],
        [110, 66],
        [260, 74],
        [430, 52],
        [600, 70],
        [780, 54],
        [1040, 60],
      ],
    ],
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
    ways: [
      [
        [-40, 400],
        [90, 408],
        [200, 396],
        [330, 412],
        [450, 406],
        [560, 400],
        [660, 400],
      ],
    ],
  }),
  s_crossroads: stretch({
    islets: [[272, 190, 44, 26]],
    ground: arrows,
    ways: [
      [
        [-40, 62],
        [110, 70],
        [220, 62],
        [360, 60],
      ],
      [
        [110, 70],
        [112, 130],
        [100, 190],
      ],
    ],
  }),
  s_human: stretch({
    ways: [
      [
        [-40, 120],
        [80, 124],
        [200, 117],
        [360, 120],
      ],
    ],
  }),
  s_osbrick: stretch({
    ways: [
      [
        [-40, 40],
        [70, 42],
        [130, 100],
        [190, 160],
        [360, 172],
      ],
    ],
  }),
  s_vesto: stretch({
    ways: [
      [
        [-40, 130],
        [120, 134],
        [260, 142],
        [400, 136],
        [540, 140],
      ],
      [
        [120, 134],
        [121, 220],
        [120, 330],
      ],
    ],
  }),
  s_robot: stretch({
    ways: [
      [
        [120, -40],
        [118, 70],
        [76, 120],
        [90, 168],
        [158, 200],
        [130, 260],
        [120, 300],
      ],
    ],
  }),
  s_maze: stretch({
    gaps: [
      [-60, 0, 160, 55],
      [240, 0, 140, 55],
    ],
    ways: [
      [
        [-40, 100],
        [60, 100],
        [90, 100],
      ],
      [
        [250, 100],
        [290, 100],
        [360, 100],
      ],
    ],
  }),
  s_dogs: stretch({
    ways: [
      [
        [-40, 180],
        [100, 186],
        [220, 176],
        [360, 180],
      ],
      [
        [160, 182],
        [158, 130],
        [160, 90],
      ],
      [
        [160, 182],
        [162, 220],
        [160, 250],
      ],
    ],
  }),
  s_lesser: stretch({
    ways: [
      [
        [-40, 120],
        [90, 126],
        [200, 114],
        [360, 120],
      ],
    ],
  }),
  s_spaghetti: stretch({
    ways: [
      [
        [-40, 160],
        [80, 172],
        [220, 172],
        [360, 160],
      ],
    ],
  }),
  s_bros: stretch({
    islets: [[-20, 60, 66, 44]],
    ways: [
      [
        [-40, 260],
        [80, 256],
        [190, 216],
        [300, 166],
        [460, 162],
        [580, 158],
        [618, 130],
        [620, 20],
      ],
    ],
  }),
  s_puzzle1: stretch({
    ways: [
      [
        [80, 300],
        [80, 150],
        [96, 92],
        [200, 80],
        [400, 108],
        [530, 82],
        [640, 80],
      ],
    ],
  }),
  s_puzzle2: stretch({
    ways: [
      [
        [-40, 100],
        [80, 102],
        [160, 124],
        [300, 124],
        [400, 102],
        [540, 100],
      ],
    ],
  }),
  s_jenga: stretch({
    ways: [
      [
        [-40, 80],
        [100, 84],
        [220, 78],
        [360, 80],
      ],
    ],
  }),
  s_pacing: stretch({
    ways: [
      [
        [-40, 100],
        [120, 106],
        [280, 98],
        [460, 100],
      ],
    ],
  }),
  s_puzzle3: stretch({
    ways: [
      [
        [0, 60],
        [70, 62],
        [88, 130],
        [92, 200],
        [140, 216],
        [400, 206],
      ],
    ],
  }),
  s_greater: stretch({
    ways: [
      [
        [-40, 80],
        [70, 82],
        [150, 120],
        [230, 176],
        [360, 180],
      ],
      [
        [80, -40],
        [80, 30],
        [74, 80],
      ],
    ],
  }),
  s_math: stretch({
    gaps: [
      [190, -60, 40, 115],
      [290, -60, 40, 115],
      [-40, 205, 50, 100],
      [70, 205, 40, 100],
    ],
    ways: [
      [
        [40, 290],
        [42, 200],
        [130, 130],
        [236, 100],
        [260, 50],
        [260, -40],
      ],
    ],
  }),
  s_secret: stretch({
    ways: [
      [
        [60, 150],
        [60, 100],
        [60, 60],
      ],
    ],
  }),
};
