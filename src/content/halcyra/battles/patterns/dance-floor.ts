import { Graphics } from 'pixi.js';
import { KintarObject } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';

const TILE = 20;
/** As many as the box needs when it is widest, with its corners turned outwards. */
const ROWS = 9;
const COLORS = [0xff5fa2, 0x5fd0ff, 0xffd75f, 0x8f6bff, 0x6be38f];
const DIM = 0.14;

/** The floor of the box while there is dancing. Its lights change with every step that was right. */
export class DanceFloor extends KintarObject {
  readonly #tiles = new Graphics();
  #steps = 0;

  constructor() {
    super({ alpha: 0, priority: -100 });
    this.#paint();
    this.show(this.#tiles);
    this.on('tick', () => void this.position.set(box.x, box.y));
    battler.bullets.attach(this);
    void this.alpha.modulate(renderer, 400, DIM);
  }

  #paint(): void {
    this.#tiles.clear();
    for (let tile = 0; tile < ROWS * ROWS; tile++) {
      const [row, column] = [Math.floor(tile / ROWS), tile % ROWS];
      const color = COLORS[(row * 2 + column + this.#steps) % COLORS.length];
      this.#tiles.rect((column - ROWS / 2) * TILE + 1, (row - ROWS / 2) * TILE + 1, TILE - 2, TILE - 2).fill(color);
    }
  }

  lightUp(): void {
    this.#steps++;
    this.#paint();
    this.alpha.value = 0.5;
    void this.alpha.modulate(renderer, 700, DIM);
  }

  remove(): void {
    battler.bullets.detach(this);
  }
}
