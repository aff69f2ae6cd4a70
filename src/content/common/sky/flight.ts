import { Graphics } from 'pixi.js';
import { filters } from '#assets';
import { KintarObject, type ObjectOptions } from '#engine/scene';
import { renderer } from '#game/core';

type Range = readonly [min: number, max: number];

export interface View {
  /** Where the stars go. */
  way: 'down' | 'left' | 'up';
  /** How many there are at each of five distances. */
  count: number;
  /** The strip of sky that they pass through, by its width where they go up or down, else by its height. */
  strip: Range;
  /** Whether a star can be seen at this point. Without it, all can. */
  isSeen?: (x: number, y: number) => boolean;
}

/** How far a star goes before it begins anew. */
const LENGTH = 330;
const TOP = -10;

/** What can be seen from the ship for two. */
const cockpit: View = { way: 'down', count: 45, strip: [60, 276] };

/** Stars that pass by while somebody travels. */
export class Flight extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #sky;
  readonly #view: View;

  /** `speed` is a factor on how fast it passes. */
  constructor(
    public speed = 1,
    view: View = cockpit,
    options: ObjectOptions = {},
  ) {
    super({ area: renderer.area, filters: [filters.bloomX], priority: 1000, ...options });
    this.#view = view;
    this.#sky = [0, 1, 2, 3, 4].map(distance => ({
      opacity: ((1 - distance / 4) * 0.9 + 0.1) ** 2,
      size: 0.75 + distance / 8,
      stars: Array.from({ length: view.count }, () => ({
        across: this.#anywhere(),
        along: TOP + LENGTH * Math.random(),
        speed: 2 + 8 * Math.random(),
      })),
    }));
    this.show(this.#graphics);
  }

  #anywhere(): number {
    const [min, max] = this.#view.strip;
    return min + (max - min) * Math.random();
  }

  override tick(): void {
    super.tick();
    const { isSeen, way } = this.#view;
    const graphics = this.#graphics.clear().rect(-340, -380, 1000, 1000).fill(0);
    const isAside = way === 'left';
    const back = way === 'down' ? -1 : 1;
    for (const { opacity, size, stars } of this.#sky) {
      const shown: (readonly [x: number, y: number, trail: number])[] = [];
      for (const star of stars) {
        star.along -= back * star.speed * this.speed;
        const isOut = back > 0 ? star.along < TOP : star.along > TOP + LENGTH;
        if (isOut) {
          star.along += back * LENGTH;
          star.across = this.#anywhere();
        }
        const [x, y] = isAside ? [star.along, star.across] : [star.across, star.along];
        if (!isSeen || isSeen(x, y)) shown.push([x, y, 2 * size * star.speed * this.speed]);
      }
      if (shown.length === 0) continue;
      for (const [x, y] of shown) graphics.rect(x - size / 2, y - size / 2, size, size);
      graphics.fill({ alpha: opacity, color: 0xffffff });
      for (const [x, y, trail] of shown) {
        if (isAside) graphics.rect(x + size / 2, y - size / 4, trail, size / 2);
        else graphics.rect(x - size / 4, back > 0 ? y + size / 2 : y - size / 2 - trail, size / 2, trail);
      }
      graphics.fill({ alpha: opacity / 4, color: 0xffffff });
    }
  }
}
