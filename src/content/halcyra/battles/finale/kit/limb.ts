import { type Bullet, screenCheck } from '#content/common';
import type { KintarSprite } from '#engine/scene';
import { launch, type Side } from './thrown';

export interface LimbOptions {
  /** Where it comes from: -1 from the left. */
  side?: Side;
  /** The middle, and how far beyond it the limb ends; less than 0 is on the far side. */
  x?: number;
  offset?: number;
  speed?: number;
}

/** Something long that lies across the screen as it falls. */
export function limb(picture: KintarSprite, side: Side, x: number, speed: number): Bullet {
  const limb = launch({
    anchor: { x: 0, y: 1.005 },
    lasting: true,
    metadata: { shootable: true },
    objects: [picture],
    place: true,
    position: { x, y: -20 },
    priority: 1,
    rotation: side > 0 ? 90 : 270,
    scale: { x: side },
    size: { x: 8, y: 1000 },
    velocity: { y: speed },
  });
  const { bullet, detach } = limb;
  bullet.on('tick', () => {
    if (screenCheck(bullet.position, 20)) detach();
  });
  return limb;
}
