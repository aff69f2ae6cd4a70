// What a sword does to the box: light bursts out of the cut, and both halves have a torn edge where they were one.
import { Graphics } from 'pixi.js';
import { KintarValue, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';

/**
 * The upper half of the tear: how far down each point is, in parts of the way to the middle, and how far aside. The lower
 * half is the same upside down, so that both sides fit.
 */
const UPPER = [
  [0, 0],
  [0.1, 0],
  [0.18, -2.5],
  [0.32, 2],
  [0.4, -1],
  [0.5, 1],
  [0.66, -3.5],
  [0.84, 2.5],
];
const TEAR = [...UPPER.map(([way, x]) => [way - 1, x]), [0, 0], ...UPPER.map(([way, x]) => [1 - way, -x]).reverse()];

/** What is hot is white inside and darker towards its rim. */
const GOLD = 0xffd05a;
const AMBER = 0xf2a033;
const WHITE = 0xffffff;
/** How long a fresh cut glows. */
const HOT = 250;
/** The border of the box. */
export const LINE = 2.5;
/** How far the light reaches out of the box. */
const BEYOND = 8;

/** It follows the sword down, flares up when the sword is through, and closes. Glints fly out from behind it. */
export class Flash extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #width = new KintarValue(2);

  constructor(
    readonly depth: () => number,
    ms: number,
  ) {
    super({ position: { x: box.x, y: box.y }, priority: 0.3 });
    this.show(this.#graphics);
    void this.#width.modulate(renderer, ms, 2, 4, 22, 1);
  }

  override draw(): void {
    const far = box.sy / 2 + BEYOND;
    const end = Math.min(this.depth() - box.y, far);
    this.#graphics.clear();
    if (end <= -far) return;
    for (const [part, color] of [
      [1, AMBER],
      [0.8, GOLD],
      [0.5, WHITE],
    ]) {
      const half = (this.#width.value * part) / 2;
      // As jagged as the tear that it leaves, and widest in the middle.
      const side = (way: -1 | 1) =>
        TEAR.map(([down, x]) => ({
          x: x + way * half * (1 - Math.abs(down)),
          y: (end - far + down * (end + far)) / 2,
        }));
      this.#graphics.poly([...side(1), ...side(-1).reverse()]).fill(color);
    }
  }
}

/** The torn edge on the right side of a half, or on its left: hot at first. It shrinks with the half. */
export class Torn extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #height: number;
  readonly #born = renderer.time;

  constructor(
    readonly side: -1 | 1,
    readonly half: { size: PlainPoint },
    /** How wide its border is inside its size. That of the box itself lies outside. */
    readonly line = -LINE,
  ) {
    super({ rotation: side === 1 ? 0 : 180 });
    this.#height = half.size.y - line;
    this.show(this.#graphics);
    this.on('pre-render', () => {
      this.position.x = (side * (half.size.x - line)) / 2;
    });
  }

  override draw(): void {
    const { half, line } = this;
    const height = half.size.y - line;
    const tear = TEAR.map(([way, x]) => ({ x: (x * height) / this.#height, y: (way * height) / 2 }));
    const stroke = (color: number, width: number) =>
      this.#graphics.poly(tear, false).stroke({ cap: 'square', color, width });
    this.#graphics
      .clear()
      .rect(-LINE / 2 - 0.25, (LINE - height) / 2, LINE + 0.5, height - LINE)
      .fill(0);
    if (renderer.time < this.#born + HOT) stroke(GOLD, LINE + 2.5);
    stroke(WHITE, LINE);
  }
}
