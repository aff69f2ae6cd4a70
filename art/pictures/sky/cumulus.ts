import type { Canvas, Color } from '#art/kit';
import { chanceAt } from './noise';

export interface CloudBank {
  /** Where its highest puffs begin. It goes down to the lower border. */
  top: number;
  /** One tone a ridge, from the farthest to the nearest. */
  ridges: readonly Color[];
  /** Light on the puffs. */
  rim: Color;
  /** How far each ridge lies below the one behind it. */
  step?: number;
  /** How wide a puff may be. */
  size?: number;
  seed?: number;
}

/** Clouds from above: ridges of round puffs, each in one flat tone with light along its upper edge. */
export function cloudBank(canvas: Canvas, { top, ridges, rim, step = 13, size = 34, seed = 0 }: CloudBank): void {
  for (const [row, tone] of ridges.entries()) {
    const topAt = profile(size, seed + row * 3);
    for (let x = 0; x < canvas.width; x++) {
      const y = Math.round(top + row * step + topAt(x));
      for (let down = y; down < canvas.height; down++) canvas.set(x, down, tone);
      // The light comes from the upper left, so it stays on the side of a puff that rises to the right.
      const thick = topAt(x - 2) > topAt(x + 1) ? 2 : 1;
      for (let down = 0; down < thick; down++) canvas.set(x, y + down, rim);
    }
  }
}

/** How far below its top a ridge lies at a place: half circles of several sizes side by side. */
function profile(size: number, seed: number): (x: number) => number {
  const spacing = size * 0.6;
  return x => {
    let least = size * 0.5;
    const near = Math.floor(x / spacing);
    for (let index = near - 1; index <= near + 2; index++) {
      const radius = (size / 2) * (0.55 + 0.45 * chanceAt(index, 1, seed));
      const aside = x - (index + 0.4 * chanceAt(index, 2, seed)) * spacing;
      if (Math.abs(aside) >= radius) continue;
      const high = Math.sqrt(radius ** 2 - aside ** 2) * 0.8;
      least = Math.min(least, size * 0.5 - high + 5 * chanceAt(index, 3, seed));
    }
    return least;
  };
}
