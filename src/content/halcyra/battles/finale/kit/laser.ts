/*
 * Drops a beam down a column, turning as it falls, while the parts at its ends of the child list
 * leave shadows along the way. The promise completes when the beam has sunk below the screen.
 */
import { bulletSetup } from '#content/common';
import type { KintarSprite } from '#engine/scene';
import { box, quickshadow } from '#framework';
import { rng } from '#game/core';
import { beam } from './beam';
import { anyHue, column, type Hue } from './thrown';

export interface LaserOptions {
  rotation?: number;
  /**
   * Left out, it follows from the tilt: 0 degrees gives 0.5, 17.5 gives about 0.47, and 35 gives
   * none.
   */
  spin?: number;
  speed?: number;
  length?: number;
  color?: Hue;
}

/** The most that it is tilted. */
const TILT = 35;

/** A laser falls through the box; the less it is tilted, the more it turns. */
export function laser(
  at = 0.5,
  {
    rotation = TILT * (2 * rng.attack.next() - 1),
    spin = (1 - (rotation / TILT) ** 4) / 2,
    speed = 4,
    length = box.sx,
    color = anyHue(),
  }: LaserOptions = {},
): Promise<void> {
  const bullet = beam({ color, length, position: { x: column(at), y: -10 }, rotation, spin, velocity: { y: speed } });
  const [, ...emitters] = bullet.children as KintarSprite[];
  const { detach, detached } = bulletSetup(bullet, true, null);
  bullet.on('tick', () => {
    for (const emitter of emitters) {
      const shadow = quickshadow(emitter, { position: bullet.position.endpoint(bullet.rotation.value, emitter.x) });
      shadow.rotation.value = bullet.rotation.value;
      shadow.priority.value = 0;
    }
    // Half the length is added because the beam may hang upright: at length 100 it goes after 310.
    if (bullet.y > 260 + length / 2) detach();
  });
  return detached;
}
