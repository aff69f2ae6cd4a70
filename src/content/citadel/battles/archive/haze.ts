// A memory isn't quite in one place: an echo stands on either side, and bit by bit its color rises into the dark.
import { ColorMatrixFilter } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

/** How far the echoes stand aside, and how far they sway. */
const ASIDE = { least: 5, more: 5 };
const SWAY = 4000;
/** Whatever it wears, an echo has but one color: red, green and blue, from 0 to 1. */
const ECHO = [0.05, 0.42, 0.5] as const;
const BITS = 34;
/** How many ticks a bit is seen, and how far it rises in one. */
const LIFE = { least: 30, more: 50 };
const RISE = 0.5;

/** A bit that comes off the figure's rim, again and again. */
class Bit extends KintarRectangle {
  #age = 0;
  #life = 0;

  constructor(readonly figure: KintarSprite) {
    super({ alpha: 0, anchor: 0, size: 2 });
  }

  override tick(): void {
    super.tick();
    if (this.#age++ >= this.#life) this.#leave();
    this.alpha.value = 0.9 * Math.sin((Math.PI * this.#age) / this.#life);
  }

  #leave(): void {
    const { x, y } = this.figure.compute();
    const height = Math.random();
    const side = Math.random() < 0.5 ? -1 : 1;
    // Figures are narrower at the top.
    this.position.set(side * x * (0.52 - 0.2 * height) * (0.8 + 0.4 * Math.random()), -y * height);
    this.velocity.set(side * 0.06, -RISE * (0.6 + 0.8 * Math.random()));
    this.size.set(Math.random() < 0.3 ? 3 : 2);
    // The first ones don't come all at once.
    this.#age = this.#life ? 0 : Math.floor(LIFE.least * Math.random());
    this.#life = LIFE.least + Math.floor(LIFE.more * Math.random());
  }
}

/** Leaves nothing of a picture but its outline, filled with one color. */
function flat([red, green, blue]: readonly [number, number, number]): ColorMatrixFilter {
  const filter = new ColorMatrixFilter();
  filter.matrix = [0, 0, 0, 0, red, 0, 0, 0, 0, green, 0, 0, 0, 0, blue, 0, 0, 0, 1, 0];
  return filter;
}

/** Surrounds a figure with its echoes and the color of its memory as long as it is there. */
export function surround(figure: KintarSprite, color: number): void {
  const echoes = [-1, 1].map(() => new KintarSprite({ anchor: FEET }));
  const haze = new KintarObject({
    fill: KintarImageUtils.gradient(color, 0xffffff, 0.25),
    objects: [
      new KintarObject({ alpha: 0.7, area: renderer.area, filters: [flat(ECHO)], objects: echoes }),
      ...Array.from({ length: BITS }, () => new Bit(figure)),
    ],
    priority: -1,
  });
  figure.on('tick', () => {
    const { parent } = figure;
    if (!parent) return;
    if (!haze.group) battler.overlay.attach(haze);
    haze.position.set(parent.position);
    haze.alpha.value = parent.alpha.value;
    const aside = ASIDE.least + ASIDE.more * KintarMath.wave(renderer.time / SWAY);
    for (const [index, echo] of echoes.entries()) {
      echo.frames = figure.frames;
      Object.assign(echo.crop, figure.crop);
      echo.position.set(index ? aside : -aside, index ? -1 : -2);
    }
  });
}
