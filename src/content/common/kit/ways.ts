// Lines that only tell something: where a shot will go, and where it has been.
import type { Graphics } from 'pixi.js';
import { KintarRectangle } from '#engine/scene';

const STEP = 8;

/** Arrowheads in a row, one after the other, as long and as thick as the bar is. */
export class Arrows extends KintarRectangle {
  protected override trace(graphics: Graphics, [x, y, width, height]: readonly number[]): void {
    const half = height / 2;
    for (let left = x; left + half + 2 <= x + width; left += STEP)
      graphics.poly([
        left,
        y,
        left + 2,
        y,
        left + 2 + half,
        y + half,
        left + 2,
        y + height,
        left,
        y + height,
        left + half,
        y + half,
      ]);
  }
}

/** Puffs of smoke along the bar, no two neighbours alike. */
export class Smoke extends KintarRectangle {
  protected override trace(graphics: Graphics, [x, y, width, height]: readonly number[]): void {
    let index = 0;
    for (let left = x; left < x + width; left += STEP / 2) {
      const size = [0.5, 0.9, 0.65, 1.1, 0.4, 0.8][index % 6] * height;
      const aside = [0.1, -0.2, 0.3, 0, -0.35, 0.2][index++ % 6] * height;
      graphics.circle(left, y + height / 2 + aside, size / 2);
    }
  }
}
