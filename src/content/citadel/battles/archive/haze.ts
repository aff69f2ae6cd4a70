// A memory isn't quite in one place: its color stands beside it, and bit by bit it rises into the dark.
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

/** How far the echoes stand aside, and how far they sway. */
const ASIDE = { least: 5, more: 5 };
const SWAY = 4000;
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

/** Surrounds a figure with the color of its memory as long as it is there. */
export function surround(figure: KintarSprite, color: number): void {
  const light = KintarImageUtils.gradient(color, 0xffffff, 0.25);
  const echoes = [-1, 1].map(() => new KintarSprite({ alpha: 0.45, anchor: FEET }));
  const haze = new KintarObject({
    blend: 'add',
    fill: light,
    objects: [...echoes, ...Array.from({ length: BITS }, () => new Bit(figure))],
    priority: -1,
  });
  // A dark blue would be lost in the dark.
  for (const echo of echoes) echo.tint = light;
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
