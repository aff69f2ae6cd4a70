import { Graphics } from 'pixi.js';
import type { PlainPoint } from '#engine/core';
import { KintarObject, type Style } from '#engine/scene';

/** Between the one at the window and their own, which they have brought along. */
const LAMPS: PlainPoint = { x: 154, y: 126 };

/** How far from the lamps each veil begins. It takes a little warmth out of whatever lies under it. */
const veils = [54, 74, 94];
const VEIL = 0xcfd6ee;

/** Somebody who came here without wanting to lights the lamps in their own room, and nobody lights the others. */
export class ColdLight extends KintarObject {
  readonly #graphics = new Graphics();

  constructor(room: string) {
    super({ blend: 'multiply', priority: -10 });
    for (const reach of veils) {
      this.#graphics.rect(0, 0, 320, 240).fill(VEIL);
      if (room === '_frontier1') this.#graphics.ellipse(LAMPS.x, LAMPS.y, reach, reach / 2).cut();
    }
    this.show(this.#graphics);
  }

  override draw(style: Style): void {
    this.#graphics.blendMode = this.getBlend(style);
  }
}
