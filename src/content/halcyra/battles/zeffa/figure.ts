import { content } from '#assets';
import { KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { speech } from '#game/core';
import type { BattleEntry } from '#game/records';

const part = (image: 'Antenna' | 'WingLeft' | 'WingRight', anchor: { x: number; y: number }) =>
  new KintarSprite({ anchor, frames: [content[`ibcZeffa${image}`]] });

/** Zeffa floats, and all of her takes part in it. */
export class Zeffa extends KintarSprite {
  /** How much she floats, from 0 to 1. */
  readonly factor = new KintarValue(1);
  readonly antenna = part('Antenna', { x: -0.55, y: 0.15 });
  readonly #left = part('WingLeft', { x: 1, y: 1 });
  readonly #right = part('WingRight', { x: -1, y: 1 });
  readonly #body: KintarAnimation;
  #ticks = 0;
  #phase = 0;

  constructor(entry: BattleEntry) {
    super({ anchor: 0, metadata: { size: { x: 180, y: 90 } }, position: { x: 5 }, scale: 0.5 });
    this.#body = new KintarAnimation({ index: entry.sparable ? 5 : 0, resources: content.ibcZeffaBody });
    // Modifications look for it there.
    Object.assign(this.metadata, { factor: this.factor });
    this.#left.offsets[0].set(-4, 0);
    this.antenna.offsets[0].set(8, 2);
    this.attach(this.#right, this.#left, this.#body, this.antenna);
    this.#move();
    this.on('tick', () => {
      if (entry.alive) this.#move();
    });
  }

  #move(): void {
    const { value } = this.factor;
    this.#phase += 2 * Math.cos(++this.#ticks / 24);
    const flap = Math.sin(this.#phase / 6);
    const drift = Math.sin(this.#phase / 12);
    this.offsets[0].y = 8 * value * drift;
    this.#right.position.set(33, 62 + 2 * flap * value);
    this.#right.scale.set(2, 2 - 0.15 * flap * value);
    this.#body.position.set(-53, -112);
    this.#body.scale.set(2);
    this.#left.position.set(29, 62);
    this.#left.scale.set(2 + (0.05 * flap - 0.05) * value, 2 - 0.1 * flap * value);
    this.antenna.position.set(-1 + 2 * drift * value, -108);
    this.antenna.scale.set(2);
    this.antenna.rotation.value = -(2 - 12 * drift) * value;
    speech.emoters.zeffa = this.#body;
  }
}

/** Where Zeffa's antenna ends, from which she shoots. */
export function zeffaAntenna(): KintarPoint {
  const { antenna, offsets } = battler.volatile[0].figureAs(Zeffa);
  const base = new KintarPoint(139, 20).add(offsets[0]).add(antenna.position.add(antenna.offsets[0]).divide(2));
  return base.add(4, -3.5).shift(antenna.rotation.value, 0, base);
}
