import { Dots } from './dots';

/** How a typeface writes the master design. */
export interface Pen {
  /** The width and height of its point, in dots. */
  width: number;
  height: number;
  /** Where the columns and rows of the master design lie in the letter's cell. */
  columns: readonly number[];
  rows: readonly number[];
}

/** Writes a letter of the master design into a cell. */
export function write(strokes: string, pen: Pen, width: number, height: number): Dots {
  const dots = new Dots(width, height);
  for (const stroke of strokes.split(',')) {
    const thin = stroke.startsWith('!');
    const points = stroke
      .replace('!', '')
      .split(' ')
      .map(([x, y]) => [pen.columns[Number.parseInt(x, 16)], pen.rows[Number.parseInt(y, 16)]] as const);
    for (const [index, [x, y]] of points.entries()) {
      const [toX, toY] = points[index + 1] ?? [x, y];
      const steps = Math.max(Math.abs(toX - x), Math.abs(toY - y), 1);
      for (let step = 0; step <= steps; step++) {
        const left = Math.round(x + ((toX - x) * step) / steps);
        const top = Math.round(y + ((toY - y) * step) / steps);
        for (let j = 0; j < pen.height; j++)
          for (let i = 0; i < (thin ? 1 : pen.width); i++) dots.set(left + i, top + j);
      }
    }
  }
  return dots;
}
