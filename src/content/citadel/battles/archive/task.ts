// What a memory asks of the heart stands on the left of it until it has been done once; on the right one sees how it goes.
import { content } from '#assets';
import { chime } from '#content/common/kit/catching';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { battler } from '#framework';
import { renderer } from '#game/core';

const COLUMNS = 5;
const GAP = 11;
const color = { good: 0x66ff66, bad: 0xff4040 };

export class Task {
  readonly #sign: KintarText;
  readonly #boxes: KintarRectangle[];
  readonly #place: KintarObject;
  #next = 0;

  /** `steps` is how many things can go well, or not. */
  constructor(what: string, steps: number) {
    const y = battler.box.position.y - battler.box.size.y / 2;
    this.#sign = new KintarText({
      anchor: { x: 0, y: 1 },
      content: what,
      fill: 0xffff00,
      fontFamily: content.fMarsNeedsCunnilingus,
      fontSize: 12,
      position: { x: 62, y: y - 10 },
      spacing: { x: 0, y: 2 },
      stroke: -1,
    });
    const rows = Math.ceil(steps / COLUMNS);
    this.#boxes = Array.from(
      { length: steps },
      (_, index) =>
        new KintarRectangle({
          anchor: 0,
          border: 1,
          fill: 0,
          position: {
            x: 236 + GAP * (index % COLUMNS),
            y: y - 14 + GAP * (Math.floor(index / COLUMNS) - rows + 1),
          },
          size: 7,
          stroke: 0xffffff,
        }),
    );
    this.#place = new KintarObject({ alpha: 0, objects: [this.#sign, ...this.#boxes], priority: 20 });
    renderer.attach('menu', this.#place);
    this.#place.alpha.modulate(renderer, 300, 1);
  }

  /** The player has understood. */
  learnt(): void {
    if (this.#sign.alpha.value === 1) this.#sign.alpha.modulate(renderer, 500, 0);
  }

  /** Fills the next box. */
  mark(isGood: boolean): void {
    const box = this.#boxes[this.#next++];
    if (!box) return;
    box.fill = isGood ? color.good : color.bad;
    box.scale.set(2);
    box.scale.modulate(renderer, 300, 1);
    if (isGood) chime(1 + this.#next / 10, 0.4);
  }

  end(): Promise<void> {
    return this.#place.alpha.modulate(renderer, 500, 0).then(() => renderer.detach('menu', this.#place));
  }
}
