import { content } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { launch } from './launch';

const anchor = { x: 0, y: 1 };

/** One of its feet has got into the box, and dances there. It is over when that has gone, or after a while. */
export async function yurvoel(): Promise<void> {
  const { detach, detached } = launch({
    anchor,
    objects: [new KintarAnimation({ active: true, anchor, resources: content.ibbYurvo, scale: 0.5 })],
    position: { x: box.x, y: box.y2 },
    size: { x: 8, y: 11 },
  });
  await Promise.race([detached, renderer.pause(5000)]);
  detach();
}
