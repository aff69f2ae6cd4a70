/*
 * Draws the box that size and anchor describe; the base class asks `form` for its numbers and
 * hands them to `trace`.
 */
import type { Graphics } from 'pixi.js';
import { KintarShape } from './shape';

export class KintarRectangle extends KintarShape {
  protected override encloses(): boolean {
    return this.size.x !== 0 && this.size.y !== 0;
  }

  protected override form(): readonly number[] {
    const { anchor, size } = this;
    // For a width of 40, anchor -1 gives 0, anchor 0 gives -20 and anchor 1 gives -40.
    const left = (-size.x * (1 + anchor.x)) / 2;
    const top = (-size.y * (1 + anchor.y)) / 2;
    // A negative size reaches the other way from the same anchor.
    return [left + Math.min(size.x, 0), top + Math.min(size.y, 0), Math.abs(size.x), Math.abs(size.y)];
  }

  protected override trace(graphics: Graphics, [x, y, width, height]: readonly number[]): void {
    graphics.rect(x, y, width, height);
  }
}
