import { AlphaFilter, Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

type Place = readonly [x: number, y: number, ...rest: unknown[]];

/** Rings of light under a lamp: how far they reach, and the part of the dark that each takes away. */
const rings = Array.from({ length: 9 }, (_, index) => [51 - 5 * index, 0.05 + 0.035 * index] as const);
const UNDER = 12;

/** What lamps light up. It burns a little higher and lower. */
class Pools extends KintarObject {
  readonly #graphics = new Graphics({ blendMode: 'erase' });
  #time = 0;

  constructor(lamps: readonly Place[]) {
    super({ priority: 1 });
    for (const [x, y] of lamps)
      for (const [radius, alpha] of rings) {
        // Of whole pixels, like all that it shows.
        for (let row = -radius; row < radius; row++) {
          const half = Math.round(Math.sqrt(radius ** 2 - (row + 0.5) ** 2));
          this.#graphics.rect(x - half, y + UNDER + row, 2 * half, 1);
        }
        this.#graphics.fill({ alpha, color: 0xffffff });
      }
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.alpha.value = 0.88 + 0.12 * KintarMath.wave((this.#time++ / 80) % 1);
  }
}

/** A darkness with holes in it where lamps are. */
export const litBy = (night: KintarObject, lamps: readonly Place[]): KintarObject =>
  // Only what is drawn by itself first can be taken away again.
  new KintarObject({ area: renderer.area, filters: [new AlphaFilter()], objects: [night, new Pools(lamps)] });
