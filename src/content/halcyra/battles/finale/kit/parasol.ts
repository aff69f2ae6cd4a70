/*
 * Lets a robot fall, brake, and drift off sideways, and sends a kiss at the heart on the way. A
 * list of stages drives the fall, one stage per tick, while the frame of the animation decides
 * when the kiss comes. A shot ends both and hands the robot over to breakUp. The promise covers
 * the robot alone, so a kiss may still be flying when it completes.
 */
import { content, sounds } from '#assets';
import { screenCheck } from '#content/common';
import { KintarMath, type PointLike } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { applaud } from '../ratings';
import { breakUp } from './break-up';
import { column, launch } from './thrown';

export interface ParasolOptions {
  speed?: number;
  /** How far above the box it begins to slow down. */
  height?: number;
}

/** A tiny robot comes down on a parasol, blows a kiss, and drifts off. It means no harm itself. */
export function parasol(
  at = rng.attack.next(),
  { speed = 3, height = speed * 20 }: ParasolOptions = {},
): Promise<void> {
  const picture = new KintarAnimation({ anchor: 0, resources: content.ibbExTiny2 });
  const { bullet, detach, detached } = launch({
    anchor: { x: 0, y: -1 },
    lasting: true,
    metadata: { bullet: false, shootable: true },
    objects: [picture],
    place: true,
    position: { x: column(at), y: -10 },
    priority: 10,
    scale: 0.5,
    size: { x: 40, y: 25 },
    velocity: { y: speed },
  });
  const { gravity, metadata, position, velocity } = bullet;

  const stages = [
    () => {
      // At speed 3 the height is 60, so the animation starts 75 above the top of the box.
      if (position.y <= box.y1 - height - 15) return;
      picture.enable();
      stage++;
    },
    () => {
      // From 3 this takes about ten ticks. A speed of 1.5 or less isn't braked at all.
      if (velocity.y > 1.5) velocity.y -= 0.15;
      else stage++;
    },
    () => {
      if (position.y <= box.y - 10) return;
      gravity.x = position.x < 160 ? -0.5 : 0.5;
      stage++;
    },
    () => {
      if (screenCheck(position, 10)) detach();
    },
  ];
  let stage = 0;
  let kissed = false;
  bullet.on('tick', () => {
    // Once shot, it must neither kiss nor move on to another stage while it breaks up.
    if (!metadata.shootable) return;
    // A frame can last several ticks, so the flag keeps it to one kiss. Frame 0 also comes before
    // the kiss, which is why the animation is stopped there only afterwards.
    if (!kissed && picture.index === 12) {
      kissed = true;
      blowKiss(position);
    } else if (kissed && picture.index === 0) {
      picture.disable();
    }
    stages[stage]();
  });
  void bullet.on('shot').then(() => {
    metadata.shootable = false;
    sounds.burst.instance(renderer);
    applaud('hurt', 5);
    void breakUp(bullet).then(detach);
  });
  return detached;
}

/** It flutters to where the heart is now. */
function blowKiss(position: PointLike): void {
  const wake = new KintarSprite({ anchor: { x: 1, y: 0 }, frames: [content.ibbExKissWake] });
  const { bullet, detach } = launch({
    lasting: true,
    objects: [wake, new KintarSprite({ anchor: 0, frames: [content.ibbExKiss] })],
    place: true,
    position,
    priority: 4,
    scale: 0,
    size: 16,
  });
  // The direction is taken once, so a heart that moves away can dodge it.
  const way = bullet.position.angleTo(battler.SOUL.position);
  bullet.velocity.set(KintarMath.ray(way, 2.5));
  wake.rotation.value = way;
  let ticks = 0;
  bullet.on('tick', () => {
    ticks++;
    // It grows from nothing in ten ticks, then pulses between 0.45 and 0.55.
    bullet.scale.set((Math.min(ticks / 10, 1) + Math.sin(ticks / 2) / 10) / 2);
    bullet.rotation.value = Math.sin(ticks / 4) * 12;
    if (screenCheck(bullet.position, 10)) detach();
  });
}
