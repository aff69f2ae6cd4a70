import { AlphaFilter, Container, Sprite, Texture } from 'pixi.js';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

/** Where it hangs, and how much it lights up: 1 is a whole pool. */
type Lamp = readonly [x: number, y: number, size: number];

/** How far a whole pool reaches, and how much of the dark is gone in its middle. */
const REACH = 56;
const GONE = 0.86;
const UNDER = 12;

/** The light of one lamp, which all of them share. It fades so evenly that no ring is seen. */
function drawPool(): Texture {
  const canvas = new OffscreenCanvas(2 * REACH, 2 * REACH);
  const pen = canvas.getContext('2d')!;
  const light = pen.createRadialGradient(REACH, REACH, 0, REACH, REACH, REACH);
  for (let step = 0; step <= 16; step++) {
    const far = step / 16;
    const dark = Math.min(Math.max((far - 0.15) / 0.85, 0), 1);
    light.addColorStop(far, `rgb(255 255 255 / ${GONE * (1 - dark * dark * (3 - 2 * dark))})`);
  }
  pen.fillStyle = light;
  pen.fillRect(0, 0, 2 * REACH, 2 * REACH);
  return Texture.from(canvas);
}
let pool: Texture | undefined;

/** What lamps light up. It burns a little higher and lower. */
class Pools extends KintarObject {
  #time = 0;

  constructor(lamps: readonly Lamp[]) {
    super({ priority: 1 });
    pool ??= drawPool();
    const lights = new Container();
    for (const [x, y, size] of lamps) {
      const light = new Sprite({
        anchor: 0.5,
        blendMode: 'erase',
        position: { x, y: y + UNDER * size },
        scale: size,
        texture: pool,
      });
      lights.addChild(light);
    }
    this.show(lights);
  }

  override tick(): void {
    super.tick();
    this.alpha.value = 0.88 + 0.12 * KintarMath.wave((this.#time++ / 80) % 1);
  }
}

/** A darkness with holes in it where lamps are. */
export const litBy = (night: KintarObject, lamps: readonly Lamp[]): KintarObject =>
  // Only what is drawn by itself first can be taken away again.
  new KintarObject({ area: renderer.area, filters: [new AlphaFilter()], objects: [night, new Pools(lamps)] });
