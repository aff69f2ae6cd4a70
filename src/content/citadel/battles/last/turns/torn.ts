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
  [0, 1],
  [0.12, -2],
  [0.3, 3],
  [0.4, 0],
  [0.52, 1.5],
  [0.72, -4],
  [0.88, 2],
];
const TEAR = [...UPPER.map(([way, x]) => [way - 1, x]), [0, 0], ...UPPER.map(([way, x]) => [1 - way, -x]).reverse()];

/** What is hot is white inside and darker towards its rim. */
export const GOLD = 0xffd05a;
const AMBER = 0xf2a033;
const WHITE = 0xffffff;
/** The border of the box. */
const LINE = 2.5;
/** How far the light reaches out of the box. */
const BEYOND = 8;
/** One side of it from end to end: as slim and pointed as the mark of any blade. */
const BULGE = [
  [-1, 0],
  [-0.6, 0.5],
  [-0.25, 0.9],
  [0, 1],
  [0.25, 0.9],
  [0.6, 0.5],
  [1, 0],
];

/** It follows the sword down, flares up when the sword is through, and closes. */
export class Flash extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #width = new KintarValue(2);

  constructor(
    readonly depth: () => number,
    ms: number,
  ) {
    super({ position: { x: box.x, y: box.y }, priority: 0.2 });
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
      const side = (way: -1 | 1) =>
        BULGE.map(([down, aside]) => ({ x: way * half * aside, y: (end - far + way * down * (end + far)) / 2 }));
      this.#graphics.poly([...side(1), ...side(-1)]).fill(color);
    }
  }
}

/** The torn edge on the right side of a half, or on its left. It shrinks with the half. */
export class Torn extends KintarObject {
  constructor(side: -1 | 1, gap: number, half: { size: PlainPoint }, border = 0) {
    super({ rotation: side === 1 ? 0 : 180 });
    const height = half.size.y - border;
    const inside = -gap / 2;
    const graphics = new Graphics().rect(inside, -height / 2, LINE + 0.5, height).fill(0);
    for (const [aside, color] of [
      [2.5, AMBER],
      [1.5, GOLD],
      [-0.5, WHITE],
    ]) {
      const end = height / 2 + LINE;
      const way = TEAR.map(([way, x]) => ({ x: Math.max(x + aside, inside), y: way * end }));
      graphics.poly([...way, { x: inside, y: end }, { x: inside, y: -end }]).fill(color);
    }
    this.show(graphics);
    this.on('pre-render', () => {
      const scale = (half.size.y - border) / height;
      this.position.x = (side * (half.size.x - border + gap)) / 2;
      this.scale.set(Math.sqrt(scale), scale);
    });
  }
}
