/*
 * Drops a gunner beside the box, fires one shot across it at the heart's height, and throws the
 * gunner off the screen by the recoil. The flag fired splits each tick into the time before the
 * shot and the time after. Being shot stops both and leaves the rest to breakUp. The promise
 * follows the gunner alone and doesn't wait for the bullet.
 */
import { content, sounds } from '#assets';
import { screenCheck, trail } from '#content/common';
import type { PointLike } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { breakUp } from './break-up';
import { anySide, launch, playShot, type Side, swing } from './thrown';

export interface ParatrooperOptions {
  /** How fast its shot flies. */
  shotSpeed?: number;
  side?: Side;
  /** How far from the box it comes down. */
  margin?: number;
  speed?: number;
  sway?: number;
}

/** A tiny gunner comes down beside the box and shoots across it when it is level with the heart. */
export function paratrooper({
  shotSpeed = 5,
  side = anySide(),
  margin = 10,
  speed = 3,
  sway = 2,
}: ParatrooperOptions = {}): Promise<void> {
  const start = renderer.time;
  const picture = new KintarAnimation({
    anchor: 0,
    resources: side > 0 ? content.ibbNeoTiny1 : content.ibbNeoTiny1a,
  });
  const { bullet, detach, detached } = launch({
    anchor: { x: 0, y: -1 },
    lasting: true,
    metadata: { bullet: false, shootable: true },
    objects: [picture],
    place: true,
    position: { x: box.x + side * (box.sx / 2 + margin), y: -10 },
    priority: 10,
    scale: 0.5,
    size: { x: 40, y: 25 },
    velocity: { y: speed },
  });
  const { metadata, position } = bullet;
  let fired = false;
  bullet.on('tick', () => {
    // While it breaks up, it can't fire any more.
    if (!metadata.shootable) return;
    if (fired) {
      if (picture.index === 0) picture.disable();
      trail(bullet, { minimum: 0.1, parent: 'menu' }).priority.value = 0;
      if (screenCheck(position, 10)) detach();
      return;
    }
    // Only the picture sways; the body that can be hit falls straight.
    picture.position.x = swing(start, speed) * sway;
    // The heart's height is read anew at each tick. At speed 3 the first tick past 1.5 above it
    // fires, so the shot is at most about 1.5 off a heart that holds still.
    if (position.y <= battler.SOUL.y - speed / 2) return;
    fired = true;
    playShot();
    shoot(position, -side * shotSpeed);
    // It starts at frame 1 because frame 0 is the sign that the animation has come round and can
    // stop.
    picture.index = 1;
    picture.enable();
    // The recoil throws the gunner back.
    bullet.spin.value = 10 * side;
    bullet.velocity.set(10 * side, 0);
  });
  void bullet.on('shot').then(() => {
    metadata.shootable = false;
    sounds.burst.instance(renderer);
    void breakUp(bullet).then(detach);
  });
  return detached;
}

/**
 * The bullet keeps the damage that launch sets, but can be shot down itself, which removes it at
 * once.
 */
function shoot(position: PointLike, speed: number): void {
  const picture = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbExShine, scale: 1.5 });
  const { bullet, detach } = launch({
    lasting: true,
    metadata: { shootable: true },
    objects: [picture],
    place: true,
    position,
    priority: 4,
    scale: 0.1,
    size: 4,
    velocity: { x: speed },
  });
  bullet.on('tick', () => {
    // Its brightest.
    if (picture.index === 2) picture.disable();
    // From 0.1 it reaches full size in five ticks.
    bullet.scale.set(Math.min(bullet.scale.x + 0.2, 1));
    trail(bullet, { parent: 'menu' }).priority.value = 3.5;
    if (screenCheck(bullet.position, 10)) detach();
  });
  bullet.on('shot', detach);
}
