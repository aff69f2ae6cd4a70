import { Graphics } from 'pixi.js';
import type { PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';

/** Darkness over the whole screen, but for an ellipse. */
export class Spotlight extends KintarObject {
  readonly #graphics: Graphics;

  constructor(position: PlainPoint, radii: PlainPoint) {
    super({ priority: -10 });
    this.#graphics = new Graphics()
      .rect(0, 0, 320, 240)
      .fill({ color: 0, alpha: 0.8 })
      .ellipse(position.x, position.y, radii.x, radii.y)
      .cut();
    this.show(this.#graphics);
  }
}
