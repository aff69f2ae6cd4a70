/*
 * Draws a straight line from the object's position to an end point relative to it. `form` and
 * `trace` must keep the same order of x and y.
 */
import type { Graphics } from 'pixi.js';
import type { BaseOptions } from './base';
import { KintarShape } from './shape';

export interface LineOptions extends Pick<BaseOptions, 'alpha' | 'border' | 'stroke'> {
  /** Where the line ends, seen from its position. */
  end_x?: number;
  end_y?: number;
}

export class KintarLine extends KintarShape {
  end_x: number;
  end_y: number;

  /**
   * `getBorder` and `getStroke` ask the parents only for unset values, so these defaults keep a
   * line from inheriting either.
   */
  constructor({ end_x = 0, end_y = 0, alpha = 1, border = 1, stroke = 0 }: LineOptions = {}) {
    super({ alpha, border, stroke });
    this.end_x = end_x;
    this.end_y = end_y;
  }

  protected override encloses(): boolean {
    return false;
  }

  protected override form(): readonly number[] {
    return [this.end_x, this.end_y];
  }

  protected override trace(graphics: Graphics, [x, y]: readonly number[]): void {
    graphics.moveTo(0, 0).lineTo(x, y);
  }
}
