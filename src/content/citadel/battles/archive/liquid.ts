import { Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';

/** What a beaker holds: its color, and the rims of its bubbles. */
export interface Drink {
  color: number;
  rim: number;
}

const LIGHT = 0xffffff;
/** How high the waves are. */
const SWELL = 1.2;
const COLUMN = 2;
/** From which parts of its height down it loses light. */
const DEPTHS = [0.25, 0.5, 0.75];

/** Where bubbles rise, as parts of the box's width, and by how many pixels a tick. */
const bubbles = [0.07, 0.19, 0.3, 0.42, 0.57, 0.68, 0.81, 0.93].map((x, index) => ({
  x,
  speed: 0.3 + 0.15 * (index % 3),
  start: 23 * index,
}));

/** Stands in the box, as high as it is told, with waves on it and bubbles in it. */
export class Liquid extends KintarObject {
  height = 0;
  #ticks = 0;
  readonly #graphics = new Graphics();

  constructor(readonly drink: Drink) {
    super({
      area: renderer.area,
      filters: [battler.clipFilter],
      position: { x: box.x1, y: box.y2 },
      priority: 2000,
    });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const { color, rim } = this.drink;
    const { height } = this;
    const graphics = this.#graphics.clear();
    this.#ticks++;
    if (height <= 0) return;
    // A full box shows no surface.
    const isFull = height >= box.sy;
    for (let x = 0; x < box.sx; x += COLUMN) {
      const swell = SWELL * (KintarMath.sin(9 * x + 8 * this.#ticks) + KintarMath.sin(4 * x - 5 * this.#ticks));
      const top = isFull ? box.sy : Math.min(Math.round(height + swell), box.sy);
      const width = Math.min(COLUMN, box.sx - x);
      graphics.rect(x, -top, width, top).fill(color);
      if (!isFull) graphics.rect(x, -top, width, Math.min(2, top)).fill(LIGHT);
    }
    // The deeper, the darker.
    for (const depth of DEPTHS) {
      const bottom = Math.round(height * (1 - depth));
      graphics.rect(0, -bottom, box.sx, bottom).fill({ alpha: 0.14, color: 0 });
    }
    for (const { speed, start, x } of bubbles) {
      const y = Math.round((start + speed * this.#ticks) % box.sy);
      if (y > height - 6) continue;
      const left = Math.round(x * box.sx + KintarMath.sin(6 * y));
      graphics.rect(left, -y - 4, 4, 4).fill(rim);
      graphics.rect(left + 1, -y - 3, 2, 2).fill(LIGHT);
    }
  }
}
