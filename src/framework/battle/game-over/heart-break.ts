import { content, soundMixer, sounds } from '#assets';
import { KintarMath, type KintarPoint } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import type { Stage } from '.';
import { soundPastMixers } from './sound';

/** The heart stands still, cracks, and flies to pieces. */
export async function breakHeart(stage: Stage, position: KintarPoint, loading: Promise<unknown>): Promise<void> {
  const look = { anchor: 0, position, scale: 0.5 } as const;
  const heart = new KintarAnimation({ ...look, resources: content.ibuSOUL });
  stage.attach('menu', heart);
  await stage.pause(660);
  await loading;
  stage.detach('menu', heart);

  const broken = new KintarSprite({ ...look, frames: [content.ibuBreak] });
  stage.attach('menu', broken);
  soundPastMixers(soundMixer, sounds.break).instance(stage);
  await stage.pause(1330);
  stage.detach('menu', broken);

  for (const [index, x] of [-7, -5, -3, 3, 5, 7].entries()) {
    const shard = new KintarAnimation({
      active: true,
      anchor: 0,
      gravity: { y: 0.1 },
      position: position.add(x, 3 * (index % 3)),
      resources: content.ibuShatter,
      scale: 0.5,
      velocity: KintarMath.ray(Math.random() * 360, 3.5),
    });
    shard.on('tick', () => {
      if (shard.y > 250) stage.detach('menu', shard);
    });
    stage.attach('menu', shard);
  }
  soundPastMixers(soundMixer, sounds.shatter).instance(stage);
}
