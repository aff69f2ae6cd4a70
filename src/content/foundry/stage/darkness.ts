import { AlphaFilter, Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

/** Where it hangs, and how much it lights up: 1 is a whole pool. */
type Lamp = readonly [x: number, y: number, size: number];

/** Rings of light under a lamp: how far they reach, and the part of the dark that each takes away. */
const rings = Array.from({ length: 9 }, (_, index) => [51 - 5 * index, 0.05 + 0.035 * index] as const);
const UNDER = 12;

/** What lamps light up. It burns a little higher and lower. */
class Pools extends KintarObject {
  readonly #graphics = new Graphics({ blendMode: 'erase' });
  #time = 0;

  constructor(lamps: readonly Lamp[]) {
    super({ priority: 1 });
    for (const [x, y, size] of lamps)
      for (const [reach, alpha] of rings) {
        const radius = Math.round(reach * size);
        // Of whole pixels, like all that it shows.
        for (let row = -radius; row < radius; row++) {
          const half = Math.round(Math.sqrt(radius ** 2 - (row + 0.5) ** 2));
          this.#graphics.rect(x - half, y + Math.round(UNDER * size) + row, 2 * half, 1);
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
export const litBy = (night: KintarObject, lamps: readonly Lamp[]): KintarObject =>
  // Only what is drawn by itself first can be taken away again.
  new KintarObject({ area: renderer.area, filters: [new AlphaFilter()], objects: [night, new Pools(lamps)] });
