import { Graphics } from 'pixi.js';
import type { PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';

interface Light {
  at: PlainPoint;
  radii: PlainPoint;
}

/** Darkness over the whole screen, but for an ellipse of light, or several that lie apart. */
export class Spotlight extends KintarObject {
  readonly #graphics: Graphics;

  constructor(...lights: readonly Light[]) {
    super({ priority: -10 });
    // Taller than the screen, for a light that sinks with its stage.
    this.#graphics = new Graphics().rect(0, -240, 320, 480).fill({ color: 0, alpha: 0.8 });
    for (const { at, radii } of lights) this.#graphics.ellipse(at.x, at.y, radii.x, radii.y);
    this.#graphics.cut();
    this.show(this.#graphics);
  }
}
