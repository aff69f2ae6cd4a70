import { Container, Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { rand_rad } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

/** From the ground up: what lies in the shade, grass, and the blades that catch the light. */
const grass = { blade: 0x3f8050, dark: 0x16413a, mid: 0x245840, tuft: 0x2f6b45 };
const flowers = [0xffe9c7, 0xff9c80, 0xd4b5f2, 0xffd05a] as const;
const FIREFLY = 0xffd05a;

const WIDTH = 340;
const HEIGHT = 260;

/**
 * The house stands in a meadow by the lake. It is seen past the rooms, and lies behind the mirrors. There are
 * fireflies, and fewer for a player who has left anybody behind.
 */
export class Meadow extends KintarObject {
  readonly #ground = new Graphics();
  readonly #lights = new Graphics();
  readonly #fireflies;
  #time = 0;

  constructor(room: string) {
    super({ area: renderer.area, position: { x: -10, y: -10 }, priority: 5 });
    const random = rand_rad(room);
    this.#grow(random);
    this.#fireflies = Array.from({ length: SAVE.data.b.ufokinwotm8 ? 4 : 22 }, () => ({
      phase: random.next(),
      x: random.int(WIDTH),
      y: random.int(HEIGHT),
    }));
    this.show(new Container({ children: [this.#ground, this.#lights] }));
  }

  #grow(random: ReturnType<typeof rand_rad>): void {
    const ground = this.#ground.rect(0, 0, WIDTH, HEIGHT).fill(grass.dark);
    for (let patch = 0; patch < 60; patch++)
      ground.ellipse(random.int(WIDTH), random.int(HEIGHT), 14 + random.int(26), 6 + random.int(10));
    ground.fill(grass.mid);
    for (const [count, color] of [
      [420, grass.tuft],
      [200, grass.blade],
    ] as const) {
      for (let tuft = 0; tuft < count; tuft++) {
        const [x, y] = [random.int(WIDTH), random.int(HEIGHT)];
        ground
          .rect(x, y, 1, 3)
          .rect(x + 2, y + 1, 1, 2)
          .rect(x - 2, y + 1, 1, 2);
      }
      ground.fill(color);
    }
    for (let flower = 0; flower < 46; flower++)
      ground.rect(random.int(WIDTH), random.int(HEIGHT), 2, 2).fill(flowers[random.int(flowers.length)]);
  }

  override tick(): void {
    super.tick();
    this.#time++;
    const lights = this.#lights.clear();
    for (const { phase, x, y } of this.#fireflies) {
      const light = KintarMath.wave((this.#time / 120 + phase) % 1) ** 3;
      const left = x + Math.round(KintarMath.wave((this.#time / 260 + phase) % 1) * 16);
      const top = y + Math.round(KintarMath.wave((this.#time / 190 + phase * 2) % 1) * 10);
      lights.circle(left + 0.5, top + 0.5, 4).fill({ alpha: 0.2 * light, color: FIREFLY });
      lights.rect(left, top, 1, 1).fill({ alpha: light, color: FIREFLY });
    }
  }
}
