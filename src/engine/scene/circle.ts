/*
 * Describes a circle by the numbers [x, y, radius], with the center moved off the position by the
 * anchor.
 */
import type { Graphics } from 'pixi.js';
import type { AnchoredOptions } from './anchored';
import { KintarShape } from './shape';

export interface CircleOptions extends Pick<AnchoredOptions, 'alpha' | 'anchor' | 'border' | 'stroke'> {
  r?: number;
}

export class KintarCircle extends KintarShape {
  radius: number;

  constructor({ r = 0, alpha = 1, anchor = 0, border = 0, stroke = -1 }: CircleOptions = {}) {
    super({ alpha, anchor, border, stroke });
    this.radius = r;
  }

  protected override encloses(): boolean {
    return this.radius !== 0;
  }

  protected override form(): readonly number[] {
    // With radius 10, anchor 0 puts the center at (0, 0), and anchor -1 on both axes at (10, 10).
    return [-this.radius * this.anchor.x, -this.radius * this.anchor.y, this.radius];
  }

  protected override trace(graphics: Graphics, [x, y, radius]: readonly number[]): void {
    graphics.circle(x, y, radius);
  }
}
