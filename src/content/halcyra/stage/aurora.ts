import { Graphics } from 'pixi.js';
import { KintarObject, type Style } from '#engine/scene';

interface Curtain {
  /** Its lower hem, from the top of the picture, and how far it swings. */
  hem: number;
  swing: number;
  height: number;
  /** Radians a second. */
  pace: number;
  color: number;
}

const curtains: readonly Curtain[] = [
  { hem: 78, swing: 16, height: 74, pace: 0.35, color: 0x8f7bff },
  { hem: 118, swing: 22, height: 96, pace: -0.22, color: 0x4fd9b8 },
];

/** A curtain consists of rays so wide, each of them brightest at the hem. */
const WIDTH = 4;
const COUNT = 320 / WIDTH;
const steps = [0.42, 0.3, 0.2, 0.12, 0.05];
const PAUSE = 3;

/** Northern lights: curtains that swing in a wind nobody feels. */
export class Aurora extends KintarObject {
  /** How far along the way they are seen from. */
  place = 0;
  readonly #graphics = new Graphics();
  #ticks = 0;

  constructor() {
    super({ blend: 'add' });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    if (this.#ticks++ % PAUSE === 0) this.#paint(this.#ticks / 30);
  }

  override draw(style: Style): void {
    this.#graphics.blendMode = this.getBlend(style);
  }

  #paint(time: number): void {
    const graphics = this.#graphics.clear();
    for (const { color, height, hem, pace, swing } of curtains)
      for (const [step, alpha] of steps.entries()) {
        for (let ray = 0; ray < COUNT; ray++) {
          const way = ray * WIDTH + this.place / 20;
          const wave = Math.sin(way / 47 + time * pace) + Math.sin(way / 19 - time * pace * 1.7) / 3;
          const glow = 0.55 + 0.45 * Math.sin(way / 7.3 + time * pace * 2.3) * Math.sin(way / 31 - time * pace);
          const size = Math.round((height * glow) / steps.length);
          const bottom = Math.round(hem + wave * swing);
          graphics.rect(ray * WIDTH, bottom - (step + 1) * size, WIDTH, size);
        }
        graphics.fill({ alpha, color });
      }
  }
}
