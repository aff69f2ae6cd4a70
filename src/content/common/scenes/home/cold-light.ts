import { Graphics } from 'pixi.js';
import type { PlainPoint } from '#engine/core';
import { KintarObject, type Style } from '#engine/scene';

/** The middle between the room's two lamps: the one at the window, and the one that the player has brought along. */
const LAMPS: PlainPoint = { x: 154, y: 126 };

/** The radius around the lamps that each veil leaves free. A veil makes the colors under it a little colder. */
const veils = [54, 74, 94];
const VEIL = 0xcfd6ee;

/** The light in the new home for a player who didn't want to come: only the lamps in their own room are lit. */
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
