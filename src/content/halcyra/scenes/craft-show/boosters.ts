// Rings on the way: the green ones push, the red ones push back.
import { content } from '#assets';
import { picture } from '#content/common';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { rng } from '#game/core';
import type { Flier } from './flier';

const COUNT = 16;
const FIRST = 1000;
const GAP = 625;
/** The height of the camera, around which they hang. */
const MIDDLE = 200;

/** How much faster a ring makes a player who is in it, on each tick. */
const PUSH = 2;

class Booster extends KintarAnimation {
  readonly #jet: KintarObject;
  /** The height at which the player is held while they are in it. */
  #height: number | undefined;

  constructor(
    readonly flier: Flier,
    x: number,
    y: number,
    readonly isGood: boolean,
  ) {
    super({
      active: true,
      anchor: 0,
      index: y <= 160 ? 0 : 1,
      position: { x, y },
      resources: content.iooABoosterStrut,
    });
    this.#jet = picture(isGood ? 'iooABooster' : 'iooABoosterBad', { active: true, anchor: 0, rotation: 90 });
    this.attach(this.#jet);
  }

  override tick(): void {
    super.tick();
    const { position, velocity } = this.flier;
    const isInside = Math.abs(this.x - position.x) < 42 && Math.abs(this.y - (position.y - 15)) < 18;
    if (!isInside) {
      if (this.#height === undefined) return;
      this.#height = undefined;
      this.extrapolate = true;
      this.#jet.tint = 0xcfcfcf;
      return;
    }
    if (this.#height === undefined) {
      this.#height = position.y;
      this.extrapolate = false;
      this.duration = 2;
      this.#jet.tint = undefined;
    }
    velocity.x += this.isGood ? PUSH : -PUSH;
    velocity.y = 0;
    position.y = this.#height;
  }
}

export function hangBoosters(flier: Flier): KintarObject {
  const rings = Array.from({ length: COUNT }, (_, index) => {
    const y = KintarMath.remap(rng.overworld.next(), MIDDLE - 20, MIDDLE + 20);
    return new Booster(flier, FIRST + GAP * index, y, rng.overworld.next() < 3 / 4);
  });
  return new KintarObject({ objects: rings, priority: -500 });
}
