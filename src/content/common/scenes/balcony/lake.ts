// The lake in the evening: the water glitters, stars fall, and somebody rows home.
import { Graphics } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { rand_rad } from '#framework';
import { renderer } from '#game/core';

const ICE = 0xc3f3f5;
const HONEY = 0xffd05a;
const AMBER = 0xf2a033;
const BARK = 0x4a2e24;
const PITCH = 0x161a2b;

const SHORE = 166;
const RAIL = 210;
/** The x of the moon and of its reflection, which widens towards the viewer. */
const MIDDLE = 160;

const random = rand_rad('lake');
const make = <Item>(count: number, item: () => Item): readonly Item[] => Array.from({ length: count }, item);

/** Crests that catch the light for a moment, each at a time of its own. */
const crests = make(90, () => {
  const y = SHORE + random.int(RAIL - SHORE);
  const reach = 12 + (y - SHORE) * 0.9;
  return { x: MIDDLE + (random.next() * 2 - 1) * reach, y, width: 2 + random.int(7), phase: random.next() };
});
const stars = make(26, () => ({ x: random.int(320), y: 4 + random.int(96), phase: random.next() }));

/** In ticks: when the first star falls, after how many the next one does, and how long it is seen. */
const FALL = { first: 390, every: 780, lasts: 26 };
/** How long the boat takes, which is about as long as they talk. */
const CROSSING = 4800;

/** Moves in front of the picture of the lake. */
export class Lake extends KintarObject {
  readonly #graphics = new Graphics();
  #time = 0;

  constructor() {
    super({ area: renderer.area, priority: -999 });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.#time++;
    this.#graphics.clear();
    for (const { phase, width, x, y } of crests) {
      const light = KintarMath.wave((this.#time / 110 + phase) % 1) ** 4;
      this.#dot(x - width / 2, y, width, 1, ICE, light * 0.9);
    }
    for (const { phase, x, y } of stars)
      this.#dot(x, y, 1, 1, 0xffffff, KintarMath.wave((this.#time / 160 + phase) % 1) ** 6);
    this.#fall();
    this.#row();
  }

  #dot(x: number, y: number, width: number, height: number, color: number, alpha = 1): void {
    if (alpha > 0.05) this.#graphics.rect(Math.round(x), Math.round(y), width, height).fill({ alpha, color });
  }

  /** A star falls, now on the one side and now on the other. */
  #fall(): void {
    const since = this.#time - FALL.first;
    const age = since % FALL.every;
    if (since < 0 || age > FALL.lasts) return;
    const side = Math.floor(since / FALL.every) % 2 ? -1 : 1;
    for (let tail = 0; tail < 9; tail++) {
      const way = age - tail;
      this.#dot(MIDDLE + side * (60 + way * 3), 76 + way, 2, 1, 0xffffff, (1 - tail / 9) * (1 - age / FALL.lasts));
    }
  }

  #row(): void {
    const x = 330 - (this.#time / CROSSING) * 350;
    if (x < -20) return;
    // Past those who stand at the rail, further out than along the shores.
    const out = 9 * Math.sin((Math.PI * Math.max(x, 0)) / 330);
    const y = 189 + Math.round(KintarMath.wave((this.#time / 90) % 1) - out);
    this.#dot(x - 8, y, 16, 2, BARK);
    this.#dot(x - 6, y + 2, 12, 1, PITCH);
    this.#dot(x, y - 5, 3, 5, PITCH);
    this.#graphics.circle(x - 6, y - 3, 7).fill({ alpha: 0.15, color: AMBER });
    this.#dot(x - 7, y - 4, 2, 3, HONEY);
    for (let depth = 0; depth < 5; depth++) {
      const sway = KintarMath.wave((this.#time / 40 + depth / 5) % 1) * 2 - 1;
      this.#dot(x - 7 + sway, y + 4 + depth * 2, 2, 1, HONEY, 0.7 - depth * 0.13);
    }
  }
}
