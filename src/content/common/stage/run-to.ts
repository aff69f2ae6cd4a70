import type { KintarAnimation } from '#engine/scene';
import { reached } from '#framework';
import { renderer } from '#game/core';

/** Runs an animation up to a frame, or to its last one if it has fewer, and leaves it there. */
export async function runTo(picture: KintarAnimation, frame: number): Promise<void> {
  picture.enable();
  await renderer.when(() => reached(picture, frame));
  picture.disable();
}
