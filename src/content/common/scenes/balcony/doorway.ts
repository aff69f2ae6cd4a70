import { Graphics } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { type KintarEntity, KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

const HONEY = 0xffd05a;
/** The tint of those at the rail: dark against the moon, then warm from the open door behind them. */
const SHADE = { dark: 0x31404d, lit: 0xc09a74 };

/** How far the light reaches to either side, and how much each of its steps adds. */
const steps = [
  { alpha: 0.16, reach: 78 },
  { alpha: 0.16, reach: 60 },
  { alpha: 0.14, reach: 40 },
] as const;

/** The door of the house, which nobody sees: its light falls over the boards, and on those who stand there. */
export class Doorway extends KintarObject {
  readonly #graphics = new Graphics();
  readonly #open = new KintarValue();

  constructor(readonly company: readonly KintarEntity[]) {
    super({ area: renderer.area, priority: 1 });
    this.show(this.#graphics);
    this.#light();
  }

  open = () => this.#open.modulate(renderer, 1800, 1);

  override tick(): void {
    super.tick();
    this.#light();
  }

  #light(): void {
    const { value: open } = this.#open;
    for (const person of this.company) person.tint = KintarImageUtils.gradient(SHADE.dark, SHADE.lit, open);
    this.#graphics.clear();
    if (!open) return;
    for (const { alpha, reach } of steps) {
      const [near, far] = [reach * open, reach * open * 0.8];
      this.#graphics
        .poly([160 - far, 224, 160 + far, 224, 160 + near, 240, 160 - near, 240])
        .fill({ alpha: alpha * open, color: HONEY });
    }
  }
}
