import { type Color, mix } from '#art/kit';
import type { Light } from './light';
import type { Room } from './painter';
import type { Region } from './region';
import type { Site } from './site';
import type { Surface } from './surfaces';

/** A stretch of wall that stands on one straight line of the floor's northern edge. */
export interface Face {
  /** The row of the floor right before it. */
  base: number;
  from: number;
  to: number;
  height: number;
  /** Only stones that fill a corner, with nothing on top. */
  filling?: boolean;
}

export interface WallStyle {
  /** How high walls are before a room, and before a passage. */
  heights: readonly [room: number, passage: number];
  surface: Surface;
  /** What lies on top, from its lit upper row down. */
  cap: readonly Color[];
}

/** A passage is narrower than this. */
const narrow = 52;
/** Between a wall and the floor behind it there is room for that floor's own edge. */
const gap = 16;
/** Walls and caps stick out at their free ends. */
const overhang = 3;

/** Where walls stand: at each northern edge of the floor that isn't left open. */
export function findFaces(ground: Region, heights: WallStyle['heights'], open: Region): Face[] {
  const { x: left, y: top, width, height } = ground.area;
  const faces: Face[] = [];
  for (let y = top + 1; y < top + height; y++) {
    for (let x = left; x < left + width; x++) {
      if (!ground.has(x, y) || ground.has(x, y - 1) || open.has(x, y)) continue;
      const from = x;
      while (ground.has(x, y) && !ground.has(x, y - 1) && !open.has(x, y)) x++;
      faces.push({ base: y, from, to: x, height: heightOf(ground, { from, to: x, base: y }, heights) });
    }
  }
  keepSlopesEven(faces, heights[1]);
  return faces.filter(({ filling, height }) => filling || height >= 10);
}

/** Along a slope, each row of the floor has a face of its own, no wider than this. */
const step = 2;

/** A wall that runs aslant is as high at its ends as in between, and leaves no hole where it meets another floor. */
function keepSlopesEven(faces: readonly Face[], passage: number): void {
  const slopes = faces.filter(({ from, to }) => to - from <= step).sort((a, b) => a.from - b.from);
  // A cut corner has but a few.
  if (slopes.length < 100) return;
  const follow = (row: readonly Face[]) => {
    for (const [index, face] of row.entries())
      for (const last of row.slice(Math.max(0, index - 6), index))
        if (
          Math.abs(last.base - face.base) <= step &&
          Math.abs(last.from - face.from) <= step &&
          face.height >= passage
        )
          face.height = Math.max(face.height, last.height);
  };
  follow(slopes);
  follow(slopes.toReversed());
  const whole = slopes.filter(({ height }) => height >= passage);
  for (const face of slopes) {
    const isNear = ({ base, from }: Face) => Math.hypot(base - face.base, from - face.from) < 2 * passage;
    if (face.height >= passage || !whole.some(isNear)) continue;
    face.filling = true;
    face.height += gap;
  }
}

function heightOf(
  ground: Region,
  { from, to, base }: Omit<Face, 'height'>,
  [room, passage]: WallStyle['heights'],
): number {
  let depth = 0;
  let free = room;
  for (let x = from; x < to; x += 2) {
    let down = 0;
    while (down < narrow && ground.has(x, base + down)) down++;
    depth = Math.max(depth, down);
    let up = 1;
    while (up <= room + gap && !ground.has(x, base - up)) up++;
    free = Math.min(free, up - gap);
  }
  return Math.min(free, depth < narrow ? passage : room);
}

export function paintWall(
  { floor: ground, heads, site }: Pick<Room, 'floor' | 'heads' | 'site'>,
  face: Face,
  style: WallStyle,
  light: Light,
): void {
  const { base, height } = face;
  const from = face.from - free(ground, face.from, base, -1);
  const to = face.to + free(ground, face.to - 1, base, 1);
  for (let x = from; x < to; x++) {
    for (let up = 1; up <= height; up++) {
      const lit = light.onWall(Math.floor(x / 4) * 4, base, up & ~3);
      const color = style.surface(x, up, height, lit, heads);
      // Hedges and rails let the sky through.
      if (color) site.set(x, base - up, color);
    }
    if (style.cap.length) for (let row = 0; row < 3; row++) site.tint(x, base - height + row, 'ink', 0.6 - row * 0.15);
  }
  if (!style.cap.length || face.filling) return;
  for (const [x, side] of [
    [from, -1],
    [to - 1, 1],
  ] as const)
    if (!ground.has(x + side, base)) for (let up = 1; up <= height; up++) site.set(x + side, base - up, 'ink');
  paintCap(site, face, from, to, style.cap);
}

function paintCap(site: Site, { base, height }: Face, from: number, to: number, cap: readonly Color[]): void {
  const top = base - height - cap.length;
  for (let x = from - 2; x < to + 2; x++) {
    const joint = (x + 4000) % 22 === 9;
    cap.forEach((color, row) => {
      site.set(x, top + row, joint && row < cap.length - 1 ? mix(color, 'ink', 0.5) : color);
    });
  }
}

/** Where a slanting wall jumps, its cap runs down to the next piece, or it would fall into loose bars. */
export function joinCaps(site: Site, faces: readonly Face[], { cap }: WallStyle): void {
  const topOf = ({ base, height }: Face) => base - height - cap.length;
  const isSlope = ({ from, to }: Face) => to - from <= step;
  for (const left of faces)
    for (const right of faces) {
      if (Math.abs(right.from - left.to) > 1 || !(isSlope(left) || isSlope(right))) continue;
      const [top, bottom] = [topOf(left), topOf(right)].sort((a, b) => a - b) as [number, number];
      if (bottom - top <= cap.length || bottom - top > longestJump) continue;
      for (const [column, color] of cap.entries())
        site.box(right.from - (cap.length >> 1) + column, top, 1, bottom - top + cap.length, color);
    }
}

/** Pieces of wall further apart than this belong to different floors. */
const longestJump = 48;

const free = (ground: Region, x: number, base: number, side: number): number =>
  ground.has(x + side, base) || ground.has(x + side, base - 4) ? 0 : overhang;
