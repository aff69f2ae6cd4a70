import { Canvas, type Color, pixel } from '#art/kit';

/** A small picture from rows of signs, each of which stands for a color; so many pixels to a sign. */
export function stamp(rows: readonly string[], colors: Readonly<Record<string, Color>>, scale = 1): Canvas {
  const canvas = new Canvas(Math.max(...rows.map(row => row.length)), rows.length);
  for (const [y, row] of rows.entries()) {
    for (const [x, sign] of [...row].entries()) {
      const color = colors[sign];
      if (color !== undefined) canvas.set(x, y, pixel(color));
    }
  }
  return scale === 1 ? canvas : canvas.scaled(canvas.width * scale, canvas.height * scale);
}
