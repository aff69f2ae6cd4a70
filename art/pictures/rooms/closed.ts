import { Canvas, type Colour } from '#art/kit';
import type { WallStyle } from './walls';

/** A piece of wall that stands where an opening is shut: its top, then its face, as the room's own walls have them. */
export function closedWall(
  width: number,
  height: number,
  { surface, cap }: Pick<WallStyle, 'surface' | 'cap'>,
  face = 40,
): Canvas {
  const c = new Canvas(width, height);
  const top = height - face;
  for (let x = 0; x < width; x++) {
    // The upper side of the wall runs on into the dark.
    for (let y = 0; y < top; y++) c.set(x, y, capAt(cap, x, y, width));
    for (let up = 1; up <= face; up++) c.set(x, height - up, surface(x, up, face, 0.5));
  }
  return c;
}

const capAt = (cap: readonly Colour[], x: number, y: number, width: number): Colour =>
  x === 0 || x === width - 1
    ? 'ink'
    : x === 1 || y === 0
      ? cap[0]!
      : x === width - 2
        ? cap.at(-1)!
        : y % 22 === 9
          ? cap.at(-1)!
          : cap[1]!;
