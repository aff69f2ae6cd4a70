import { Canvas, mix } from '#art/kit';
import type { WallStyle } from './walls';

/** A piece of wall that stands where an opening is shut: its dark upper side, the cap in front, then its face. */
export function closedWall(
  width: number,
  height: number,
  { surface, cap }: Pick<WallStyle, 'surface' | 'cap'>,
  face = 40,
): Canvas {
  const c = new Canvas(width, height);
  const top = height - face - cap.length;
  for (let x = 0; x < width; x++) {
    for (let y = 0; y < top; y++) {
      const seam = x % 20 === 19 || y % 20 === 19;
      c.set(x, y, seam ? 'ink' : y % 20 === 0 ? mix('pitch', 'slate', 0.4) : 'pitch');
    }
    for (const [row, colour] of cap.entries()) c.set(x, top + row, colour);
    for (let up = 1; up <= face; up++) c.set(x, height - up, surface(x, up, face, 0.5));
  }
  return c;
}
