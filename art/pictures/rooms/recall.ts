import { alpha, archived, type Canvas, type Colour, lightness, mix, pixel, rgba } from '#art/kit';
import { chanceAt } from '../sky';
import type { Room } from './painter';

/** How far round it a place is compared with others. */
const REACH = 5;

/**
 * A room as the archive remembers it: darker than it was, with its lines clearer than its surfaces. In the archive's four
 * tones, joints and edges would be lost otherwise.
 */
export function recalled(canvas: Canvas): Canvas {
  const { height, width } = canvas;
  const light = new Float32Array(width * height);
  const sums = new Float64Array((width + 1) * (height + 1));
  const counts = new Int32Array(sums.length);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const value = canvas.get(x, y);
      const place = (y + 1) * (width + 1) + x + 1;
      const isSolid = alpha(value) > 0;
      light[y * width + x] = isSolid ? lightness(value) : 0;
      for (const [table, own] of [
        [sums, light[y * width + x]!],
        [counts, Number(isSolid)],
      ] as const)
        table[place] = own + table[place - 1]! + table[place - width - 1]! - table[place - width - 2]!;
    }
  const lines = canvas.copy();
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const value = canvas.get(x, y);
      if (!alpha(value)) continue;
      const [left, right] = [Math.max(0, x - REACH), Math.min(width, x + REACH + 1)];
      const [top, bottom] = [Math.max(0, y - REACH), Math.min(height, y + REACH + 1)];
      const within = (table: ArrayLike<number>) =>
        table[bottom * (width + 1) + right]! -
        table[top * (width + 1) + right]! -
        table[bottom * (width + 1) + left]! +
        table[top * (width + 1) + left]!;
      const own = light[y * width + x]!;
      const round = within(sums) / within(counts);
      const grey = Math.round(255 * Math.min(1, Math.max(0, round * 0.52 + (own - round) * 2.6)));
      lines.set(x, y, rgba(grey, grey, grey, alpha(value)));
    }
  return archived(lines);
}

/** The halls between the memories are ruled in squares of this size. */
const SQUARE = 20;

/** Where nothing is left of a floor but the dark, its squares show that it still holds. */
export function ruled(memory: Canvas, { floor, frame }: Room): void {
  const black = pixel('black');
  const isDark = (left: number, top: number) => {
    let [dark, all] = [0, 0];
    for (let y = top; y < top + SQUARE; y++)
      for (let x = left; x < left + SQUARE; x++) {
        if (!floor.has(x, y)) continue;
        all++;
        if (memory.get(x - frame.x, y - frame.y) === black) dark++;
      }
    return all > 0 && dark / all > 0.8;
  };
  const first = (from: number) => Math.floor(from / SQUARE) * SQUARE;
  const squares: (readonly [x: number, y: number])[] = [];
  for (let y = first(frame.y); y < frame.y + frame.height; y += SQUARE)
    for (let x = first(frame.x); x < frame.x + frame.width; x += SQUARE) if (isDark(x, y)) squares.push([x, y]);
  for (const [left, top] of squares)
    for (let along = 0; along < SQUARE; along++)
      for (const [x, y] of [
        [left + along, top],
        [left, top + along],
      ] as const)
        if (floor.has(x, y) && chanceAt(x >> 2, y >> 2, 8) >= 0.06) memory.set(x - frame.x, y - frame.y, 'petrol');
}

/** Joints that nearly vanish, and walls that stay in the dark: the floor is what one sees first. */
export function calm(memory: Canvas, { faces, floor, frame, things }: Room): void {
  const shades = (tones: Readonly<Partial<Record<'black' | 'petrol' | 'aqua' | 'white', Colour>>>) =>
    new Map(Object.entries(tones).map(([tone, shade]) => [pixel(tone as 'black'), shade]));
  const joints = shades({ black: mix('petrol', 'black', 0.22) });
  const stones = shades({ petrol: mix('petrol', 'black', 0.68), aqua: 'petrol', white: 'petrol' });
  const isWall = (x: number, y: number) =>
    faces.some(({ base, from, height, to }) => x >= from - 3 && x < to + 3 && y < base && y >= base - height);
  /** What hangs on a wall to be looked at stays bright. */
  const isThing = (x: number, y: number) =>
    things.some(({ area }) => x >= area.x - 2 && x < area.x + area.width + 2 && Math.abs(y - area.y) < 34);
  for (let j = 0; j < frame.height; j++)
    for (let i = 0; i < frame.width; i++) {
      const [x, y] = [frame.x + i, frame.y + j];
      const isStone = isWall(x, y);
      if (isStone && isThing(x, y)) continue;
      const shade = (isStone ? stones : floor.has(x, y) ? joints : undefined)?.get(memory.get(i, j));
      if (shade !== undefined) memory.set(i, j, shade);
    }
}

/** A place that somebody remembers best, in the picture's own pixels. */
export type Dear = readonly [x: number, y: number, radius: number];

/** Memories keep their colours in blocks of this size. */
const BLOCK = 4;

/** Gives a memory back the colours of what is dear to somebody, thinning out towards the rim. */
export function cherish(memory: Canvas, whole: Canvas, dear: readonly Dear[]): void {
  for (let top = 0; top < whole.height; top += BLOCK)
    for (let left = 0; left < whole.width; left += BLOCK) {
      const near = Math.max(0, ...dear.map(([x, y, radius]) => 1 - Math.hypot(left - x, top - y) / radius));
      if (near === 0 || chanceAt(left, top, BLOCK) > near * 2.2) continue;
      for (let y = top; y < top + BLOCK; y++)
        for (let x = left; x < left + BLOCK; x++) memory.set(x, y, whole.get(x, y));
    }
}
