import { Canvas } from '#art/kit';
import type { WallStyle } from './walls';

/** A piece of wall that stands where an opening is shut: its cap, and below it as much light on its face as by a lamp. */
export function closedWall(
  width: number,
  height: number,
  { surface, cap }: Pick<WallStyle, 'surface' | 'cap'>,
): Canvas {
  const c = new Canvas(width, height);
  const face = height - cap.length;
  for (let x = 0; x < width; x++) {
    for (const [row, color] of cap.entries()) c.set(x, row, color);
    for (let up = 1; up <= face; up++) {
      const lit = x === 0 || x === width - 1 ? 0 : 0.9;
      c.set(x, height - up, surface(x, up, face, lit));
    }
  }
  return c;
}
