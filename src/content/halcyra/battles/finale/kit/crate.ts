import { content, sounds } from '#assets';
import type { Bullet } from '#content/common';
import { KintarMath } from '#engine/core';
import { type KintarHitbox, type KintarObject, KintarSprite, type SizedOptions } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { breakUp } from './break-up';
import { launch } from './thrown';

/** When each sound was last heard. Whole rows of boxes are hit at once. */
export const sounder = { burst: -Infinity, swallow: -Infinity };

function sound(name: keyof typeof sounder): void {
  if (renderer.time - sounder[name] <= 50) return;
  sounder[name] = renderer.time;
  sounds[name].instance(renderer);
}

/**
 * A box. Shots break a plain one; a blastable one swallows them, and is pushed away by the blasts of the orange heart.
 * `options` say where it is and how it moves, `place` what `bulletSetup` takes.
 */
export function crate(
  blastable: boolean,
  { metadata, ...options }: SizedOptions = {},
  place: boolean | KintarObject = true,
): Bullet<KintarHitbox> {
  const look = blastable ? content.ibbBoxBulletSolid : content.ibbBoxBullet;
  const flight = launch({
    lasting: true,
    metadata: { blastable, shootable: true, ...metadata },
    objects: [new KintarSprite({ anchor: 0, frames: [look] })],
    place,
    priority: 30,
    scale: 0.5,
    size: 22,
    ...options,
  });
  const { bullet, detach } = flight;
  bullet.on('shot', (angle, distance) => {
    if (blastable) {
      sound('swallow');
      if (battler.SOUL.metadata.color === 'orange') push(bullet, angle, distance);
      return;
    }
    bullet.metadata.shootable = bullet.metadata.bullet = false;
    sound('burst');
    void breakUp(bullet).then(detach);
  });
  return flight;
}

/** The nearer the harder; what is fast already is thrown back as fast. */
function push({ velocity }: KintarHitbox, angle: number, distance: number): void {
  const speed = velocity.extent;
  const { x, y } = KintarMath.ray(angle, speed > 9 ? speed : 75 / Math.max(distance, 1));
  velocity.x += x;
  velocity.y += y;
}
