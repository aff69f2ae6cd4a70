/*
 * Lays an arm across the box by way of limb, which makes it fall and removes it off the screen;
 * this adds the trail and the answer to a shot.
 */
import { content, sounds } from '#assets';
import { trail } from '#content/common';
import { FEET, KintarAnimation } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { type LimbOptions, limb } from './limb';
import { anySide } from './thrown';

/** An arm reaches across the box. A shot drives it back. */
export function sidearm({ side = anySide(), x = box.x, offset = 0, speed = 3 }: LimbOptions = {}): Promise<void> {
  const picture = new KintarAnimation({ anchor: FEET, resources: content.ibbArmBullet });
  const { bullet, detached } = limb(picture, side, x + offset * side, speed);
  bullet.on('tick', () => {
    trail(bullet, { parent: 'menu' }).priority.value = 0;
  });
  bullet.on('shot', () => {
    // Frame 1 marks an arm already hit, so later shots change nothing.
    if (picture.index === 1) return;
    picture.index = 1;
    sounds.burst.instance(renderer);
    bullet.velocity.x = 10 * side;
  });
  return detached;
}
