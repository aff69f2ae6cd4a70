import type { KintarAnimationResources } from '#engine/assets';
import { KintarMath, type KintarPoint } from '#engine/core';
import { KintarAnimation } from '#engine/scene';

/** The pieces of a heart that has broken at a place. They fly apart, and fall out of the picture. */
export const shardsOf = (
  position: KintarPoint,
  resources: KintarAnimationResources,
  tint?: number,
): KintarAnimation[] =>
  [-7, -5, -3, 3, 5, 7].map(
    (x, index) =>
      new KintarAnimation({
        active: true,
        anchor: 0,
        gravity: { y: 0.1 },
        position: position.add(x, 3 * (index % 3)),
        resources,
        scale: 0.5,
        tint,
        velocity: KintarMath.ray(Math.random() * 360, 3.5),
      }),
  );
