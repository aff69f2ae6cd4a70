import { Graphics } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';

/** What a beaker holds: its color, and the one that it takes on in the depth. */
export interface Drink {
  color: number;
  rim: number;
}

/** How high the waves are. */
const SWELL = 1.2;
const COLUMN = 2;
/** From how many pixels under its surface on it loses light, again and again. */
const DEPTHS = [3, 7, 12, 18, 25, 33, 42, 52];

/** Where bubbles rise, as parts of the box's width, by how many pixels a tick, and whether they are large. */
const bubbles = [0.07, 0.19, 0.3, 0.42, 0.57, 0.68, 0.81, 0.93].map((x, index) => ({
  isLarge: index % 3 === 1,
  speed: 0.3 + 0.15 * (index % 3),
  start: 23 * index,
  x,
}));

/** Where light falls in from above, as parts of the box's width, and how wide. */
const shafts = [
  [0.16, 12],
  [0.46, 7],
  [0.74, 15],
] as const;

/** A liquid that fills the box up to `height`, with waves and bubbles. It hides the heart, which is safe meanwhile. */
export class Liquid extends KintarObject {
  height = 0;
  #ticks = 0;
  readonly #graphics = new Graphics();
  /** What shines in it. White is left to what hurts. */
  readonly #light: number;
  readonly #deep: number;

  constructor(readonly drink: Drink) {
    super({
      area: renderer.area,
      filters: [battler.clipFilter],
      position: { x: box.x1, y: box.y2 },
      priority: 2000,
    });
    this.#light = KintarImageUtils.gradient(drink.color, 0xffffff, 0.45);
    this.#deep = KintarImageUtils.gradient(drink.rim, 0, 0.6);
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.#graphics.clear();
    this.#ticks++;
    if (this.height <= 0) return;
    this.#fill();
    this.#shine();
    this.#bubble();
  }

  /** The water itself. A full box shows no surface. */
  #fill(): void {
    const { drink, height } = this;
    const graphics = this.#graphics;
    const isFull = height >= box.sy;
    const columns: (readonly [x: number, top: number, width: number])[] = [];
    for (let x = 0; x < box.sx; x += COLUMN) {
      const swell = SWELL * (KintarMath.sin(9 * x + 8 * this.#ticks) + KintarMath.sin(4 * x - 5 * this.#ticks));
      columns.push([x, isFull ? box.sy : Math.min(Math.round(height + swell), box.sy), Math.min(COLUMN, box.sx - x)]);
    }
    for (const [x, top, width] of columns) graphics.rect(x, -top, width, top);
    graphics.fill(drink.color);
    if (isFull) return;
    for (const [x, top, width] of columns) graphics.rect(x, -top, width, Math.min(2, top));
    graphics.fill(this.#light);
  }

  /** The deeper, the darker; but light slants down, and moves with the waves. */
  #shine(): void {
    const { height } = this;
    const graphics = this.#graphics;
    for (const depth of DEPTHS) {
      const bottom = Math.round(height) - depth;
      if (bottom > 0) graphics.rect(0, -bottom, box.sx, bottom).fill({ alpha: 0.2, color: this.#deep });
    }
    for (const [index, [x, width]] of shafts.entries()) {
      const left = Math.round(x * box.sx + 4 * KintarMath.sin(3 * this.#ticks + 120 * index));
      for (let depth = 3; depth < height; depth += 3)
        graphics.rect(left - depth / 3, -Math.round(height) + depth, width + Math.floor(depth / 9), 3);
      graphics.fill({ alpha: 0.1, color: this.#light });
    }
  }

  #bubble(): void {
    const graphics = this.#graphics;
    for (const { isLarge, speed, start, x } of bubbles) {
      const y = Math.round((start + speed * this.#ticks) % box.sy);
      if (y > this.height - 8) continue;
      const left = Math.round(x * box.sx + KintarMath.sin(6 * y));
      // Rings of air, with the water in them.
      if (isLarge)
        graphics
          .rect(left + 1, -y - 6, 4, 1)
          .rect(left + 1, -y - 1, 4, 1)
          .rect(left, -y - 5, 1, 4)
          .rect(left + 5, -y - 5, 1, 4);
      else
        graphics
          .rect(left + 1, -y - 4, 2, 1)
          .rect(left + 1, -y - 1, 2, 1)
          .rect(left, -y - 3, 1, 2)
          .rect(left + 3, -y - 3, 1, 2);
    }
    graphics.fill({ alpha: 0.55, color: this.#light });
  }
}
