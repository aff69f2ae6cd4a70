import { Graphics } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { rand_rad } from '#framework';
import { renderer } from '#game/core';

const GROUND = 180;
const NIGHT = { earth: 0x04100f, grass: 0x0b2620 };
const LIT = { earth: 0x12392f, grass: 0x5da84f };
const HONEY = 0xffd05a;

/** How many ticks it takes until the light has grown, which is about as long as Tavrin and the double talk. */
const GROWTH = 3600;
const REACH = { least: 22, most: 170 };

const random = rand_rad('hill');
const blades = Array.from({ length: 107 }, (_, index) => ({ height: 3 + random.int(7), x: index * 3 }));
const stars = Array.from({ length: 60 }, () => ({ phase: random.next(), x: random.int(320), y: random.int(150) }));

/** A hill in the wind. The double holds the only light there is, and it grows the longer the two talk. */
export class Hill extends KintarObject {
  readonly #graphics = new Graphics();
  #time = 0;

  constructor(readonly holder: KintarObject) {
    super({ area: renderer.area });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.#time++;
    const graphics = this.#graphics.clear();
    const beat = 1 + 0.06 * KintarMath.wave((this.#time / 32) % 1);
    const grown = Math.min(this.#time / GROWTH, 1);
    const reach = (REACH.least + (REACH.most - REACH.least) * grown) * beat;
    const light = { x: this.holder.x, y: GROUND - 11 };
    for (const { phase, x, y } of stars) {
      const alpha = 0.15 + 0.5 * KintarMath.wave((this.#time / 150 + phase) % 1) ** 2;
      graphics.rect(x, y, 1, 1).fill({ alpha, color: 0xc3f3f5 });
    }
    for (const share of [1, 0.7, 0.45, 0.25])
      graphics.circle(light.x, light.y, reach * share).fill({ alpha: 0.06, color: HONEY });
    for (const { height, x } of blades) {
      const near = Math.max(1 - Math.abs(x - light.x) / reach, 0);
      const lean = Math.round(KintarMath.wave((this.#time / 80 + x / 130) % 1) * 4);
      const earth = KintarImageUtils.gradient(NIGHT.earth, LIT.earth, near);
      graphics.rect(x, GROUND, 3, 60).fill(earth);
      graphics
        .rect(x, GROUND - height / 2, 1, height / 2 + 2)
        .rect(x + lean / 2, GROUND - height, 1, height / 2)
        .fill(KintarImageUtils.gradient(NIGHT.grass, LIT.grass, near));
    }
    // The light doesn't reach down the slope.
    for (const y of [188, 200, 216]) graphics.rect(0, y, 320, 240 - y).fill({ alpha: 0.45, color: 0 });
  }
}
