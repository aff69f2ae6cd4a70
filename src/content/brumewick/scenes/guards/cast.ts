import type { KintarAnimationResources } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { KintarAnimation, KintarEntity } from '#engine/scene';
import { temporary } from '#framework';

/** Lets a dog stand in the room, until the player leaves it. One picture serves for all directions. */
export function enterDog(resources: KintarAnimationResources, position: PlainPoint): KintarEntity {
  const sprite = new KintarAnimation({ anchor: { x: 0, y: 1 }, extrapolate: false, resources });
  const dog = new KintarEntity({ position, sprites: { down: sprite, left: sprite, right: sprite, up: sprite } });
  return temporary(dog, 'main');
}
