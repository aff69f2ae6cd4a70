import { alpha, archived, type Canvas, lightness, rgba } from '#art/kit';
import { chanceAt } from '../sky';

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
