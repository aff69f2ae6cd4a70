// Flowers whose light rises from them in sparks.
import { Graphics } from 'pixi.js';
import { KintarObject, KintarSprite, type Style } from '#engine/scene';
import { instances } from '#framework';
import { flowersampler } from './lumivet';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The flower sparkles already. */
    active?: boolean;
  }
}

interface Spark {
  x: number;
  y: number;
  alpha: number;
  vx: number;
  vy: number;
  fade: number;
  color: number;
}

const BRIGHTNESS = 0.8;
const WARM_UP = 100;

/** Sparks that come off a flower in the colors that a lumivet has there, and go out as they rise. */
class Sparkle extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #sparks: Spark[] = [];
  readonly #size: { readonly x: number; readonly y: number };

  constructor(flower: KintarSprite) {
    super();
    this.#size = flower.compute();
    const { x, y } = this.#size;
    this.position.set((-x * (flower.anchor.x + 1)) / 2, (-y * (flower.anchor.y + 1)) / 2);
    this.show(this.#graphics);
    // A player who comes in finds the air full of them.
    for (let age = WARM_UP; age > 0; age--) this.#rise(age);
  }

  override tick(): void {
    super.tick();
    const graphics = this.#graphics.clear();
    const sparks = this.#sparks;
    let left = 0;
    for (const spark of sparks) {
      graphics.rect(spark.x - 0.5, spark.y - 0.5, 1, 1).fill({ alpha: spark.alpha, color: spark.color });
      spark.alpha -= spark.fade;
      if (spark.alpha <= 0) continue;
      spark.x += spark.vx;
      spark.y += spark.vy;
      sparks[left++] = spark;
    }
    sparks.length = left;
    if (Math.random() < 0.5) this.#rise();
  }

  override draw(style: Style): void {
    this.#graphics.blendMode = this.getBlend(style);
  }

  /** Lets a spark begin where the flower shines, so many ticks ago. */
  #rise(age = 0): void {
    const [x, y] = [Math.random() * this.#size.x, Math.random() * this.#size.y];
    const color = flowersampler[Math.floor(x) * this.#size.y + Math.floor(y)];
    if (!color) return;
    const [vx, vy] = [Math.random() - 0.5, -0.5 - 0.75 * Math.random()];
    const fade = BRIGHTNESS * (0.01 + 0.02 * Math.random());
    const alpha = BRIGHTNESS - age * fade;
    if (alpha > 0) this.#sparks.push({ x: x + age * vx, y: y + age * vy, alpha, vx, vy, fade, color });
  }
}

export function wakeStarflowers(): void {
  for (const { object } of instances('main', 'starflower')) {
    const flower = object.children.find(part => part instanceof KintarSprite);
    if (!flower || object.metadata.active) continue;
    object.metadata.active = true;
    flower.attach(new Sparkle(flower));
  }
}
