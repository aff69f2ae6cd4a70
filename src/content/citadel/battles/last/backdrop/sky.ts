// The sky behind Tavrin: eight strips of one picture that run past each other, and the same once more in a mirror.
import { ColorMatrixFilter } from 'pixi.js';
import { AdvancedBloomFilter } from 'pixi-filters';
import { content, ShaderFilter, shaders } from '#assets';
import { KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

const COUNT = 8;
/** How wide each strip is, and how far it is to the next one. */
const WIDTH = 160;
const GAP = WIDTH / COUNT;
/** After so many pixels the picture begins again. */
const PERIOD = 512;
/** The smallest scale at which the picture fills the screen. */
const SMALLEST = 240 / 384;

export class Sky extends KintarObject {
  readonly bloom = new AdvancedBloomFilter({ bloomScale: 0, brightness: 1, quality: 5, threshold: 0 });
  readonly #hue = new ColorMatrixFilter();
  readonly #strips: KintarSprite[];
  /** Whether they have been arranged anew; from then on they run the other way. */
  #isTurned = false;

  constructor() {
    super({ area: renderer.area, filters: [new ShaderFilter(shaders.mirror)] });
    this.#strips = Array.from(
      { length: COUNT },
      (_, index) =>
        new KintarSprite({ anchor: { x: -1, y: 0 }, frames: [content.ibcTavrinBg], position: { x: GAP * index } }),
    );
    this.attach(
      new KintarObject({
        area: { height: 480, width: 320, x: 320, y: 0 },
        filters: [this.#hue, this.bloom],
        objects: this.#strips,
      }),
    );
    this.#deepen();
  }

  /** A tunnel, or a wall as large as the sky. */
  arrange(isTunnel: boolean): void {
    this.#isTurned = true;
    if (isTunnel) {
      this.#deepen();
      return;
    }
    for (const { alpha, scale } of this.#strips) {
      alpha.value = 1;
      scale.set(1);
    }
  }

  /** Lets it run, and change its colors: both have come so many degrees. */
  turn(hue: number): void {
    this.#hue.hue(2 * hue, false);
    for (const [index, { crop, scale }] of this.#strips.entries()) {
      const way = hue / 360 + ((this.#isTurned ? -1 : 1) * index) / COUNT + 1;
      crop.right = Math.floor((way % 1) * PERIOD);
      crop.left = content.ibcTavrinBg.loaded ? content.ibcTavrinBg.value.width - crop.right - WIDTH / scale.x : 0;
    }
  }

  /** The strips become larger and clearer towards the middle. */
  #deepen(): void {
    for (const [index, { alpha, scale }] of this.#strips.entries()) {
      const near = (index / (COUNT - 1)) ** 2;
      scale.set(SMALLEST + near * 3 * SMALLEST);
      alpha.value = 0.1 + 0.5 * near;
    }
  }
}
