import { type Color, mix, pixel } from '#art/kit';
import { chanceAt, clouds, hills } from '../sky';
import type { Floor } from './floors';
import type { Light } from './light';
import type { Room } from './painter';
import { Region } from './region';
import type { Site } from './site';
import type { Surface } from './surfaces';
import { tonesOf } from './tones';

// Packed rime. It has no pieces, so light lies on it in flat rings.

const ice = [
  'pitch',
  mix('navy', 'slate', 0.5),
  mix('navy', 'fog', 0.66),
  mix('fog', 'lilac', 0.4),
  mix('mist', 'lilac', 0.4),
  'white',
] as const;
/** How much of the sky the ground takes on, and in how many bands that changes on the way through a room. */
const REFLECTED = 0.38;
const BANDS = 12;
/** From cold to warm by way of mauve and salmon: blue and honey alone would make gray. */
const rings: readonly (readonly [color: Color, amount: number])[] = [
  [mix('fog', 'orchid', 0.35), 0.4],
  [mix('salmon', 'lilac', 0.6), 0.5],
  [mix('salmon', 'lilac', 0.3), 0.62],
  [mix('salmon', 'cream', 0.5), 0.74],
  [mix('honey', 'cream', 0.6), 0.86],
  ['cream', 0.95],
];

/** The ground under a sky that has one color at the left end of a room and perhaps another one at the right. */
export const rimeUnder =
  (from: Color, to: Color): Floor =>
  (site, ground, light) => {
    const bands = Array.from({ length: BANDS }, (_, band) => {
      const sky = mix(from, to, band / (BANDS - 1));
      return tonesOf(ice.map(tone => mix(tone, sky, REFLECTED)));
    });
    const { width, x } = site.frame;
    const toneAt = (place: number, tone: number) =>
      bands[Math.max(0, Math.min(BANDS - 1, Math.floor(((place - x) / width) * BANDS)))](tone);
    freeze(site, ground, light, toneAt);
  };

const plain = tonesOf(ice);
export const rime: Floor = (site, ground, light) => freeze(site, ground, light, (_, tone) => plain(tone));

function freeze(site: Site, ground: Region, light: Light, toneAt: (x: number, tone: number) => number): void {
  const { x: left, y: top, width, height } = site.frame;
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      if (!ground.has(x, y)) continue;
      const drift = clouds(x / 44, y / 7, 11) - 0.5;
      const tone = toneAt(x + drift * 30, 2.5 + (drift > 0.24 ? 0.25 : 0) - (ground.has(x, y - 5) ? 0 : 0.5));
      const color = mix(tone, night, dusk[Math.round(shineAt(light, x, y + drift * 16) * (dusk.length - 1))]);
      const ring = Math.min(6, Math.ceil(warmth(light, x, y + drift * 3) * 6));
      site.set(x, y, ring > 0 ? mix(color, ...rings[ring - 1]) : color);
    }
  footprints(site, ground);
}

/** Between two lamps it is darker than far round them, in flat steps. */
const night = mix('navy', 'plum', 0.35);
const dusk = [0.3, 0.24, 0.18, 0.12, 0.06, 0] as const;

function shineAt(light: Light, x: number, y: number): number {
  let shine = 0;
  for (const { rx, ry, strength, x: left, y: top } of light.spots)
    shine = Math.max(shine, (1 - Math.hypot((x - left) / (rx * 3.2), (y - top) / (ry * 4.2))) * strength);
  return Math.min(1, shine * 1.7);
}

const warmth = (light: Light, x: number, y: number): number => {
  let most = 0;
  for (const spot of light.spots) {
    const near = 1 - Math.hypot((x - spot.x) / spot.rx, (y - spot.y) / spot.ry);
    if (near > 0) most = Math.max(most, near * spot.strength);
  }
  return most;
};

/** Each is a dent; nobody has swept here for long. */
function footprints(site: Site, ground: Region): void {
  const { x: left, y: top, width, height } = site.frame;
  for (let path = 0; path < (width * height) / 22000; path++) {
    let x = left + chanceAt(path, 1, 5) * width;
    let y = top + chanceAt(path, 2, 5) * height;
    const [dx, dy] = [(chanceAt(path, 3, 5) - 0.5) * 12, (chanceAt(path, 4, 5) - 0.5) * 7];
    for (let step = 0; step < 9; step++) {
      const [i, j] = [Math.round(x), Math.round(y + (step % 2) * 3)];
      if (ground.has(i, j) && ground.has(i + 2, j + 3) && ground.has(i, j - 8))
        for (const [a, b] of [
          [0, 0],
          [1, 0],
          [0, 1],
          [1, 1],
          [0, 2],
          [1, 2],
          [2, 1],
        ] as const)
          site.tint(i + a, j + b, 'navy', 0.2);
      x += dx;
      y += dy;
    }
  }
}

/** How far rime that the wind has blown in lies from the rims of a floor that isn't made of it. */
type Reach = (y: number) => number;

/** How far each place of a floor lies from its rim. Round a corner it is as far as straight on. */
function rimsOf({ area: { height, width }, bits }: Region): Float32Array {
  const far = Float32Array.from(bits, set => (set ? 99 : 0));
  const sweep = (from: number, to: number, way: 1 | -1) => {
    for (let at = from; at !== to; at += way)
      for (const [step, length] of [
        [1, 1],
        [width, 1],
        [width - 1, Math.SQRT2],
        [width + 1, Math.SQRT2],
      ] as const)
        far[at] = Math.min(far[at], (far[at - way * step] ?? 99) + length);
  };
  sweep(0, width * height, 1);
  sweep(width * height - 1, -1, -1);
  return far;
}

const heap = [mix('white', 'ice', 0.55), mix('ice', 'fog', 0.3), mix('ice', 'fog', 0.62)] as const;

/** Drifts along the rims of a floor: white above, lilac where they end. */
export function drifts({ floor, frame, site }: Pick<Room, 'floor' | 'frame' | 'site'>, reach: Reach): void {
  const rims = rimsOf(floor);
  const { area } = floor;
  const indexOf = (x: number, y: number) => (y - area.y) * area.width + x - area.x;
  const depthAt = (x: number, y: number) =>
    reach(y) * (clouds(x / 20, y / 16, 3) * 1.6 + clouds(x / 46, y / 38, 8) + clouds(x / 8, y / 7, 5) * 0.5 - 0.75) - 4;
  const blown = new Region(area);
  for (let y = area.y; y < area.y + area.height; y++)
    for (let x = area.x; x < area.x + area.width; x++)
      if (floor.has(x, y) && rims[indexOf(x, y)] < depthAt(x, y)) blown.bits[indexOf(x, y)] = 1;
  // Where there is little, there is none: a thin line would look drawn.
  const heaps = blown.without(floor.without(blown).grown(2, 2, 2, 2)).grown(4, 4, 4, 4);
  const lies = (x: number, y: number) => blown.has(x, y) && heaps.has(x, y);
  for (let y = frame.y; y < frame.y + frame.height; y++)
    for (let x = frame.x; x < frame.x + frame.width; x++) {
      if (!lies(x, y)) continue;
      const ends =
        !lies(x, y + 2) || (floor.has(x + 2, y) && !lies(x + 2, y)) || (floor.has(x - 2, y) && !lies(x - 2, y));
      // It is highest at the rim.
      const down = rims[indexOf(x, y)] / depthAt(x, y) + (chanceAt(x >> 2, y >> 1, 4) - 0.5) * 0.16;
      site.set(x, y, ends ? mix('lilac', 'slate', 0.4) : heap[down < 0.3 ? 0 : down < 0.62 ? 1 : 2]);
    }
}

/** Ice along a southern edge, and what hangs from it. */
export function icicles(site: Site, ground: Region): void {
  const { x: left, y: top, width, height } = site.frame;
  const tones = tonesOf([mix('pitch', 'navy', 0.5), mix('navy', 'iron', 0.6), mix('iron', 'fog', 0.5), 'mist']);
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) {
      if (!ground.has(x, y) || ground.has(x, y + 1)) continue;
      const length = 9 + Math.floor(hills(x / 7, 1, 3) * 5 + hills(x / 2.3, 4, 3) * 5);
      site.set(x, y + 1, 'ice').set(x, y + 2, mix('mist', 'lilac', 0.3));
      for (let down = 3; down < length; down++) site.set(x, y + down, tones(2.4 - (down / length) * 2.2));
    }
}

/** A dark hedge of stems with light in their tips. */
export const hedge: Surface = (x, up, height) => {
  const tall = height - 5 + Math.floor(chanceAt(x >> 1, 3, 3) * 5);
  if (up > tall) return 0;
  const from = tall - up;
  if (from < 1) return mix('pine', 'ink', 0.2);
  if (((x % 3) + 3) % 3 === 1 && chanceAt(x, 1, 1) < 0.85)
    return mix(from < 5 ? 'aqua' : from < 9 ? 'teal' : 'petrol', 'ink', 0.12);
  return up < 4 ? pixel('ink') : mix('pine', 'ink', 0.4);
};
