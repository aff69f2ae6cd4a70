import { Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';

interface Streak {
  readonly distance: number;
  readonly aside: number;
  readonly way: 1 | -1;
}

/** Thin streaks along the line that something will strike. They grow as it comes near. */
export class Warning extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #streaks: readonly Streak[];

  /** So many streaks, between two distances from where the line begins, within its width. */
  constructor(count: number, from: number, length: number, width: number, rotation = 0) {
    super({ alpha: 0, rotation });
    this.show(this.#graphics);
    this.#streaks = Array.from({ length: count }, () => ({
      distance: from + Math.floor(Math.random() * length),
      aside: Math.round((Math.random() - 0.5) * width),
      way: Math.random() < 0.5 ? 1 : -1,
    }));
  }

  /** Shows it as it is on the way from 0 to 1, where it ends. `nearest` is how near the beginning a streak may come. */
  grow(share: number, nearest: number): void {
    this.alpha.value = share < 1 ? share : 0;
    if (share >= 1) return;
    const length = 30 * share;
    const drift = KintarMath.bezier(share, 0, 0, 50);
    this.#graphics.clear();
    for (const { distance, aside, way } of this.#streaks)
      this.#graphics.rect(Math.max(distance + drift * way, nearest) - length / 2, aside - 0.5, length, 1);
    this.#graphics.fill(0xcf0000);
  }
}
