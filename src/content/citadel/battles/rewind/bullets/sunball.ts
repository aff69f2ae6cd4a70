/*
 * Sends a ball from the middle of the sun along a straight line whose angle is drawn once, at age
 * 0. That angle is kept as a step per tick and multiplied by the age, so the same age gives the
 * same place however time has run.
 */
import { content, sounds } from '#assets';
import { KintarMath, KintarPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { clock, play } from '../clock';
import { hyper_center } from '../sky';
import { anyTick, type Bullet } from './kind';

const SPEED = 5;

/** Fire that the sun throws downwards, anywhere. */
export class Sunball extends KintarHitbox implements Bullet {
  readonly #way = new KintarPoint();

  constructor() {
    super({
      anchor: 0,
      metadata: { bullet: true, damage: 1 },
      objects: [new KintarAnimation({ anchor: 0, metadata: anyTick(), resources: content.ibcZimbleSunball })],
      priority: 8,
      size: { x: 55, y: 26 },
    });
  }

  begin(): void {
    const angle = Math.round(clock.random.next() * 135) + 45;
    this.rotation.value = angle;
    this.#way.set(KintarMath.ray(angle, SPEED));
    play({ daemon: sounds.sword, rate: 0.8 + 0.3 * Math.random() });
  }

  place(age: number): void {
    const { x, y } = this.#way;
    // With age + 1 it is already one step, 5 pixels, out at age 0.
    this.position.set(hyper_center.x + x * (age + 1), hyper_center.y + y * (age + 1));
  }
}
