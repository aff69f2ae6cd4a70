/*
 * Draws a battle's box centered on its own origin, and repaints only when `size` differs from what
 * was last drawn.
 */
import { Graphics } from 'pixi.js';
import { KintarPoint } from '#engine/core';
import { KintarObject, type ObjectOptions } from '#engine/scene';

const BORDER = 2.5;

/** The box of a battle: black, with a white border around its size. */
export class ZorvaneBox extends KintarObject {
  readonly graphics = new Graphics();
  size = new KintarPoint();
  /**
   * NaN equals nothing, so the first `draw` paints whatever the size.
   */
  readonly #drawn = new KintarPoint(Number.NaN);

  constructor(options: ObjectOptions = {}) {
    super(options);
    this.show(this.graphics);
  }

  override draw(): void {
    const { x, y } = this.size;
    if (x === this.#drawn.x && y === this.#drawn.y) return;
    this.#drawn.set(x, y);
    // The stroke is centered on its path: at width 100 the path is 102.5 wide, and the border
    // covers 100 to 105, outside the black.
    this.graphics
      .clear()
      .rect(-x / 2, -y / 2, x, y)
      .fill(0)
      .rect((-x - BORDER) / 2, (-y - BORDER) / 2, x + BORDER, y + BORDER)
      .stroke({ color: 0xffffff, width: BORDER });
  }
}
