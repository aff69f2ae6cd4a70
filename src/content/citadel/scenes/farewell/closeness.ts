import { Graphics } from 'pixi.js';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { game, renderer } from '#game/core';

const HONEY = 0xffd05a;
const NEAR = 2;
/** From the light's edge to its middle. */
const rings = [54, 40, 27, 15];

/** Sparks that rise from the two of them, each at a time of its own. */
const sparks = Array.from({ length: 14 }, (_, index) => ({
  phase: (index * 0.618) % 1,
  x: ((index * 37) % 56) - 28,
}));

/** A small light, on two who hold each other. */
class Warmth extends KintarObject {
  readonly #graphics = new Graphics();
  #time = 0;

  constructor(position: PlainPoint) {
    super({ alpha: 0, area: renderer.area, position });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    this.#time++;
    const graphics = this.#graphics.clear();
    const breath = 1 + 0.05 * KintarMath.wave((this.#time / 90) % 1);
    for (const radius of rings)
      graphics.ellipse(0, 0, radius * breath, radius * 0.62 * breath).fill({ alpha: 0.13, color: HONEY });
    for (const { phase, x } of sparks) {
      const way = (this.#time / 150 + phase) % 1;
      const sway = 3 * KintarMath.wave((way * 2 + phase) % 1);
      graphics.rect(Math.round(x + sway), Math.round(6 - way * 60), 1, 1).fill({ alpha: 1 - way, color: HONEY });
    }
  }
}

/** Comes close to a figure, and lights them. Gives what goes back to where it was. */
export function comeClose({ x, y }: PlainPoint): () => Promise<void> {
  const light = new Warmth({ x: x + 3, y: y - 10 });
  const home = game.camera.position.clamp(...renderer.region);
  const go = (place: PlainPoint, zoom: number, alpha: number, ms: number) =>
    Promise.all([
      renderer.position.modulate(renderer, ms, place, place),
      renderer.zoom.modulate(renderer, ms, zoom, zoom),
      light.alpha.modulate(renderer, ms, alpha),
    ]);
  renderer.position.set(home);
  renderer.freecam = true;
  renderer.attach('below', light);
  // A box of words lies over the upper part of the screen.
  void go({ x: x + 3, y: y - 26 }, NEAR, 1, 4000);
  return async () => {
    await go(home, 1, 0, 3000);
    renderer.detach('below', light);
    renderer.freecam = false;
  };
}
