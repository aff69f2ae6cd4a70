/*
 * Plays the break in three steps at one spot on the stage: the whole heart, the cracked one, then
 * the shards, which stay attached when the function returns.
 */
import { content, soundMixer, sounds } from '#assets';
import type { KintarPoint } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { shardsOf } from '../heart-shards';
import type { Stage } from '.';
import { soundPastMixers } from './sound';

/** The heart stands still, cracks, and flies to pieces. */
export async function breakHeart(stage: Stage, position: KintarPoint, loading: Promise<unknown>): Promise<void> {
  const look = { anchor: 0, position, scale: 0.5 } as const;
  const heart = new KintarAnimation({ ...look, resources: content.ibuSOUL });
  stage.attach('menu', heart);
  await stage.pause(660);
  // The cracked picture, the shards and both sounds are in the inventory that this waits for. If
  // loading is slow, the whole heart simply stands longer than 660 ms.
  await loading;
  stage.detach('menu', heart);

  const broken = new KintarSprite({ ...look, frames: [content.ibuBreak] });
  stage.attach('menu', broken);
  soundPastMixers(soundMixer, sounds.break).instance(stage);
  await stage.pause(1330);
  stage.detach('menu', broken);

  stage.attach('menu', ...shardsOf(position, content.ibuShatter));
  soundPastMixers(soundMixer, sounds.shatter).instance(stage);
}
