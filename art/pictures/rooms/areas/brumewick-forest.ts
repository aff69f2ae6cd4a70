import { box, Canvas, type Color, ellipse, mix, rope } from '#art/kit';
import { chanceAt, hills } from '../../sky';
import type { Room } from '../painter';
import type { Region } from '../region';
import type { Site } from '../site';
import type { Face } from '../walls';

// Firs behind the hedges of the road, and who lives between them.

interface Fir {
  x: number;
  foot: number;
  height: number;
  /** How much of it the fog has left, from 0 to 1. */
  near: number;
}

/** Ice that hangs from ground further up must stay clear of what grows below it. */
const HANGING = 24;
const TIER = 9;

const isFree = (floor: Region, { x, foot, height }: Fir): boolean => {
  const half = Math.ceil(height / 4);
  for (let y = foot - height - HANGING; y < foot; y += 3)
    for (const i of [-half, 0, half]) if (floor.has(x + i, y)) return false;
  return true;
};

/** Rows of boughs that grow wider downwards, each with snow on its ends. */
function paintFir({ frame, site }: Room, { x, foot, height, near }: Fir, air: Color, adrift: boolean): void {
  const dim = (color: Color) => mix(air, color, near);
  const [dark, bough, tip] = [dim(mix('ink', 'pine', 0.5)), dim('pine'), dim(mix('petrol', 'teal', 0.25))];
  const [snow, shade] = [dim('mist'), dim(mix('lilac', 'slate', 0.5))];
  for (let row = 0; row < height; row++) {
    const inTier = row % TIER;
    const half = Math.round(1 + (row - inTier) * 0.19 + inTier * 0.55);
    const isEnd = inTier === TIER - 1 || row === height - 1;
    // In four steps, as if out of a bank of fog.
    const seen = adrift ? Math.min(1, Math.ceil(((height - row) / height) * 8) / 5) : 1;
    for (let i = -half; i <= half; i++) {
      const isSnow = inTier > 4 && half - Math.abs(i) < 2 + chanceAt(x + i, row, 2) * 2;
      const wood = isEnd || i > half / 2 ? dark : i < -half / 3 ? tip : bough;
      const color = isSnow ? (i < half / 3 ? snow : shade) : wood;
      site.canvas.blend(x + i - frame.x, foot - height + row - frame.y, color, seen);
    }
  }
}

/** Firs stand in groups, the far ones first. */
function* firsOf({ base, from, to }: Face, top: number): Generator<Fir> {
  for (const near of [0.38, 0.72])
    for (let x = from + 6; x < to - 6; x += near > 0.5 ? 17 : 12) {
      const grove = hills(x / 52, base, near > 0.5 ? 5 : 6);
      if (grove < 0.5) continue;
      const at = x + Math.round((chanceAt(x, base, 7) - 0.5) * 9);
      const foot = base - 5;
      const size = chanceAt(at, base, 8);
      const height = Math.round(Math.min(22 + grove * 34 + size * 16, (foot - top) * (0.65 + size * 0.35)));
      if (height > 24) yield { x: at, foot, height, near };
    }
}

/** Where nothing lies behind the room, the far ones stand on other ground, and fog hides their feet. */
export function forest(room: Room, isOpen: (x: number) => boolean = () => false): void {
  const { faces, floor, frame } = room;
  for (const face of faces) {
    if (face.filling || face.to - face.from < 30) continue;
    for (const fir of firsOf(face, frame.y + 2)) {
      const adrift = isOpen(fir.x);
      if (isFree(floor, fir) && !(adrift && fir.near > 0.5)) paintFir(room, fir, mix('navy', 'slate', 0.5), adrift);
    }
  }
}

/** Where the way to the forest begins: tops of firs that rise from the fog beside it. */
export function treetops(room: Room): void {
  const { floor, frame } = room;
  const isClear = (x: number, y: number) => {
    for (let j = -56; j <= 24; j += 8) for (let i = -16; i <= 16; i += 8) if (floor.has(x + i, y + j)) return false;
    return true;
  };
  for (let foot = frame.y + 70; foot < frame.y + frame.height; foot += 74)
    for (let x = frame.x + 4; x < frame.x + frame.width; x += 13) {
      const grove = hills(x / 40, foot, 12);
      const at = { x: x + Math.round(chanceAt(x, foot, 7) * 8), foot: foot + Math.round(chanceAt(x, foot, 9) * 10) };
      if (grove > 0.55 && isClear(at.x, at.foot))
        paintFir(room, { ...at, height: Math.round(14 + grove * 40), near: 0.36 }, mix('navy', 'slate', 0.5), true);
    }
}

// What there is between the firs. Their feet are behind the hedge.

export type Sight = (site: Site, x: number, foot: number) => unknown;

/** Somebody is at home. */
export const cabin: Sight = (site, x, foot) => {
  for (const [i, j, size] of [
    [42, 58, 6],
    [36, 50, 5],
    [33, 43, 3],
  ] as const)
    for (let v = -size; v <= size; v++)
      for (let u = -2 * size; u <= 2 * size; u++)
        if ((u / 2) ** 2 + v ** 2 <= size ** 2)
          site.set(x + i + u, foot - j + v, mix('navy', 'lilac', (v > size / 3 ? 0.42 : 0.52) - j / 300));
  site
    .box(x + 29, foot - 40, 7, 14, 'ink')
    .box(x + 30, foot - 39, 5, 13, 'copper')
    .box(x + 29, foot - 41, 7, 2, 'white');
  site.box(x + 4, foot - 18, 36, 18, 'ink');
  for (let row = 1; row < 18; row++)
    site.box(
      x + 5,
      foot - row,
      34,
      1,
      row % 4 ? mix('bark', 'clay', row % 4 === 3 ? 0.55 : 0.25) : mix('bark', 'ink', 0.5),
    );
  for (let row = 0; row < 17; row++) {
    const half = 5 + Math.round(row * 1.15);
    const [left, y] = [x + 22 - half, foot - 34 + row];
    site.box(left - 1, y, half * 2 + 2, 1, 'ink');
    site.box(left, y, half * 2, 1, row < 6 ? 'white' : row < 8 ? 'ice' : row % 3 ? 'navy' : mix('navy', 'cobalt', 0.5));
    if (row > 7)
      site.box(left, y, 3 + (row % 3), 1, 'mist').box(left + half * 2 - 3, y, 3, 1, mix('mist', 'lilac', 0.5));
  }
  for (const window of [10, 25])
    site
      .box(x + window, foot - 15, 10, 9, 'ink')
      .box(x + window + 1, foot - 14, 8, 7, 'honey')
      .box(x + window + 1, foot - 14, 8, 2, 'cream')
      .box(x + window + 4, foot - 14, 1, 7, 'rust')
      .halo([x + window + 5, foot - 10], 13, 'amber', { strength: 0.3, rings: 2 });
};

/** A house of snow, with a light in it. */
export const igloo: Sight = (site, x, foot) => {
  for (let row = 0; row < 24; row++) {
    const half = Math.round(Math.sqrt(1 - ((23 - row) / 24) ** 2) * 20);
    site.box(x + 20 - half - 1, foot - 24 + row, half * 2 + 2, 1, mix('navy', 'ink', 0.4));
    for (let i = -half; i < half; i++) {
      const joint = row % 6 === 5 || (i + 40 + (Math.floor(row / 6) % 2) * 5) % 10 === 0;
      const tone = i > half * 0.4 ? mix('mist', 'lilac', 0.6) : i < -half * 0.3 ? 'white' : mix('mist', 'white', 0.5);
      site.set(x + 20 + i, foot - 24 + row, joint ? mix(tone, 'navy', 0.3) : tone);
    }
  }
  for (let row = 0; row < 15; row++) {
    const half = row < 4 ? 3 + row : 7;
    site.box(x + 20 - half, foot - 15 + row, half * 2, 1, 'ink');
    if (row) site.box(x + 21 - half, foot - 15 + row, half * 2 - 2, 1, row < 5 ? 'amber' : 'honey');
  }
  site.halo([x + 20, foot - 7], 17, 'amber', { strength: 0.3, rings: 2 });
};

/** It got away from somebody, and hangs in a treetop now. */
export const kite: Sight = (site, x, foot) => {
  for (let row = -9; row <= 12; row++) {
    const half = row < 0 ? 9 + row : Math.round(9 - row * 0.72);
    site.box(x - half - 1, foot + row, half * 2 + 3, 1, 'ink');
    if (half < 1) continue;
    site
      .box(x - half, foot + row, half, 1, row < 0 ? 'coral' : 'honey')
      .box(x, foot + row, half + 1, 1, row < 0 ? 'honey' : 'cherry');
  }
  for (let step = 0; step < 26; step++) {
    const at = x + Math.round(Math.sin(step / 4) * 3 + step / 3);
    site.set(at, foot + 13 + step, 'bone');
    if (step % 8 === 5) site.box(at - 2, foot + 12 + step, 5, 2, step % 16 === 5 ? 'sky' : 'cherry');
  }
};

/** A star for the top of a fir. */
export const star: Sight = (site, x, foot) => {
  site.halo([x + 0.5, foot - 4], 16, 'amber', { strength: 0.36, rings: 3 });
  for (const [row, half] of [0, 0, 1, 5, 3, 2, 3, 3].entries())
    site.box(x - half, foot - 8 + row, half * 2 + 1, 1, row < 4 ? 'cream' : 'honey');
  site
    .set(x, foot - 1, 'amber')
    .set(x - 1, foot - 1, 'amber')
    .set(x + 1, foot - 1, 'amber');
};

/** A kettle as large as a house, that landed here long ago and has been let be. */
export const oldKettle: Sight = (site, x, foot) => {
  const body = new Canvas(58, 44)
    .part(['rust', 'copper', 'amber'], [ellipse(27, 28, 19, 15)], { depth: 4 })
    .part(
      ['rust', 'copper', 'amber'],
      rope([
        [43, 32, 4],
        [50, 25, 3],
        [54, 17, 2.4],
      ]),
      { depth: 1 },
    )
    .part(
      ['slate', 'iron', 'fog'],
      rope([
        [12, 17, 1.6],
        [16, 6, 1.6],
        [27, 2.5, 1.6],
        [38, 6, 1.6],
        [42, 17, 1.6],
      ]),
      { depth: 1 },
    )
    .part(['rust', 'copper', 'amber'], [box(22, 9, 11, 5)], { depth: 1 })
    .fill([ellipse(27, 28, 6.5)], 'ink')
    .fill([ellipse(27, 28, 5)], 'honey')
    .fill([box(26, 23, 1, 10), box(22, 28, 10, 1)], 'rust')
    .fill([box(13, 13, 26, 3), box(10, 16, 11, 2), box(30, 16, 12, 2)], 'white')
    .outline('ink');
  site.put(body, x, foot - 44).halo([x + 27, foot - 16], 16, 'amber', { strength: 0.3, rings: 2 });
};
