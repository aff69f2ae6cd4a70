import type { Region } from './region';

// Ground that nobody has built has no square corners.

/** Rounds the corners of a region, those that stick out and those that reach in. */
export function round(region: Region, radius: number): void {
  const offsets = discOf(radius);
  for (const value of [0, 1, 1, 0] as const) spread(region, value, offsets);
}

function discOf(radius: number): (readonly [x: number, y: number])[] {
  const offsets: [number, number][] = [];
  for (let y = -radius; y <= radius; y++)
    for (let x = -radius; x <= radius; x++) if (Math.hypot(x, y) <= radius) offsets.push([x, y]);
  return offsets;
}

/** Lets the places inside or outside a region spread over all that a disc round them covers. */
function spread(
  { area: { width, height }, bits }: Region,
  value: 0 | 1,
  offsets: readonly (readonly [number, number])[],
) {
  const before = bits.slice();
  const isRim = (x: number, y: number) =>
    (x > 0 && before[y * width + x - 1] !== value) ||
    (x < width - 1 && before[y * width + x + 1] !== value) ||
    (y > 0 && before[(y - 1) * width + x] !== value) ||
    (y < height - 1 && before[(y + 1) * width + x] !== value);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      if (before[y * width + x] !== value || !isRim(x, y)) continue;
      for (const [i, j] of offsets) {
        const [px, py] = [x + i, y + j];
        if (px >= 0 && py >= 0 && px < width && py < height) bits[py * width + px] = value;
      }
    }
}
