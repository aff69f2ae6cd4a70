import { Graphics } from 'pixi.js';
import { filters } from '#assets';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

/** The strip of sky that is seen through the window. */
const LEFT = 60;
const WIDTH = 216;
const TOP = -10;
const BOTTOM = 320;

/** The stars at each of five distances. */
const createStars = () =>
  [0, 1, 2, 3, 4].map(distance => ({
    opacity: ((1 - distance / 4) * 0.9 + 0.1) ** 2,
    size: 0.75 + distance / 8,
    stars: Array.from({ length: 45 }, () => ({
      speed: 2 + 8 * Math.random(),
      x: LEFT + WIDTH * Math.random(),
      y: TOP + (BOTTOM - TOP) * Math.random(),
    })),
  }));

/** What passes by the window of a ship. */
export class Flight extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #sky = createStars();

  /** `speed` is a factor on how fast it passes. */
  constructor(public speed = 1) {
    super({ area: renderer.area, filters: [filters.bloomX], priority: 1000 });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    const graphics = this.#graphics.clear().rect(0, 0, 320, 240).fill(0);
    for (const { opacity, size, stars } of this.#sky) {
      for (const star of stars) {
        star.y += star.speed * this.speed;
        if (star.y > BOTTOM) {
          star.x = LEFT + WIDTH * Math.random();
          star.y -= BOTTOM - TOP;
        }
        graphics.rect(star.x - size / 2, star.y - size / 2, size, size);
      }
      graphics.fill({ alpha: opacity, color: 0xffffff });
      for (const { speed, x, y } of stars) {
        const trail = 2 * size * speed * this.speed;
        graphics.rect(x - size / 4, y - size / 2 - trail, size / 2, trail);
      }
      graphics.fill({ alpha: opacity / 4, color: 0xffffff });
    }
  }
}
