import { Canvas, type Colour, pixel } from '#art/kit';

/** A small picture from rows of signs, each of which stands for a colour; so many pixels to a sign. */
export function stamp(rows: readonly string[], colours: Readonly<Record<string, Colour>>, scale = 1): Canvas {
  const canvas = new Canvas(Math.max(...rows.map(row => row.length)), rows.length);
  for (const [y, row] of rows.entries()) {
    for (const [x, sign] of [...row].entries()) {
      const colour = colours[sign];
      if (colour !== undefined) canvas.set(x, y, pixel(colour));
    }
  }
  return scale === 1 ? canvas : canvas.scaled(canvas.width * scale, canvas.height * scale);
}
