import { Graphics } from 'pixi.js';
import { KintarObject, KintarRenderer, type Style } from '#engine/scene';
import { rand_rad } from '#framework';

const COUNT = 120;

/** How brightly a star glows in each step of its life, from 0 to 4. */
const GLOW = [0, 1, 2, 3, 4, 3, 2, 1];
const STEP = 5;
const BRIGHTEST = 4;
const opacities = [0, 1, 2, 3, 4].map(glow => 0.9 / 2.5 ** (BRIGHTEST - glow));

/** A star's lifetime. After each, the star appears at the next of its three places. */
const LIFE = GLOW.length * STEP;
const PLACES = 3;

/** Each star passes through its places while the others are at other points of their lives. */
export class StarField extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #places: readonly (readonly [x: number, y: number])[];
  #time = 0;

  constructor() {
    super({ blend: 'add' });
    const random = rand_rad();
    // Dots of the screen are half as big as those of the game.
    this.#places = Array.from({ length: COUNT * PLACES }, () => [random.int(640) / 2, random.int(480) / 2]);
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.alpha.value = KintarRenderer.fancy ? 1 : 0;
    if (!KintarRenderer.fancy) return;
    // The sky changes only every few ticks.
    if (Number.isInteger(this.#time)) this.#paint(this.#time);
    this.#time = (this.#time + 0.25) % (LIFE * PLACES);
  }

  override draw(style: Style): void {
    this.#graphics.blendMode = this.getBlend(style);
  }

  #paint(time: number): void {
    const graphics = this.#graphics.clear();
    for (const [glow, alpha] of opacities.entries()) {
      for (let star = 0; star < COUNT; star++) {
        const age = time + star;
        const brightness = GLOW[Math.floor((age % LIFE) / STEP)];
        const [x, y] = this.#places[star * PLACES + (Math.floor(age / LIFE) % PLACES)];
        if (brightness === glow) graphics.rect(x, y, 0.5, 0.5);
        // The brightest ones have rays, long faint ones and short ones.
        if (brightness === BRIGHTEST && glow < 2) {
          const length = glow === 0 ? 4 : 2;
          graphics.rect(x - length, y, 2 * length + 0.5, 0.5).rect(x, y - length, 0.5, 2 * length + 0.5);
        }
      }
      graphics.fill({ alpha, color: 0xbfbfff });
    }
  }
}
