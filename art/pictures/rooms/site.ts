import { alpha, Canvas, type Color, mix } from '#art/kit';
import { glow, type HaloOptions, halo } from '../sky';
import type { Area } from './region';

/** A room's picture while it is painted, in the room's own coordinates. */
export class Site {
  constructor(
    readonly frame: Area,
    readonly canvas = new Canvas(frame.width, frame.height),
  ) {}

  /** The same picture for whoever paints what stands elsewhere in another room. */
  aside(x: number, y: number): Site {
    return new Site({ ...this.frame, x: this.frame.x - x, y: this.frame.y - y }, this.canvas);
  }

  get(x: number, y: number): number {
    return this.canvas.get(x - this.frame.x, y - this.frame.y);
  }

  set(x: number, y: number, color: Color): this {
    this.canvas.set(x - this.frame.x, y - this.frame.y, color);
    return this;
  }

  box(x: number, y: number, width: number, height: number, color: Color): this {
    for (let j = y; j < y + height; j++) for (let i = x; i < x + width; i++) this.set(i, j, color);
    return this;
  }

  /** Lays a finished picture down, its upper left corner at a place. */
  put(picture: Canvas, x: number, y: number): this {
    this.canvas.put(picture, Math.round(x - this.frame.x), Math.round(y - this.frame.y));
    return this;
  }

  /** Stands a picture on a place, its middle above it, with a shadow round its foot. */
  stand(picture: Canvas, x: number, y: number, shadow = picture.width / 2 + 1): this {
    if (shadow) this.shade([x + 1, y - 1], shadow, Math.min(5, 2 + shadow / 10));
    return this.put(picture, x - (picture.width >> 1), y - picture.height);
  }

  /** Darkens what lies in an oval, but not the dark itself. */
  shade([cx, cy]: readonly [number, number], rx: number, ry: number, color: Color = 'plum', amount = 0.42): this {
    for (let y = Math.floor(cy - ry); y <= cy + ry; y++)
      for (let x = Math.floor(cx - rx); x <= cx + rx; x++)
        if (((x + 0.5 - cx) / rx) ** 2 + ((y + 0.5 - cy) / ry) ** 2 <= 1) this.tint(x, y, color, amount);
    return this;
  }

  tint(x: number, y: number, color: Color, amount: number): void {
    const under = this.get(x, y);
    if (alpha(under) === 255) this.set(x, y, mix(under, color, amount));
  }

  glow(x: number, y: number, color: Color, amount: number): void {
    glow(this.canvas, x - this.frame.x, y - this.frame.y, color, amount);
  }

  halo([x, y]: readonly [number, number], radius: number, color: Color, options?: HaloOptions): this {
    halo(this.canvas, [x - this.frame.x, y - this.frame.y], radius, color, options);
    return this;
  }
}
