import type { KintarAnimationResources } from '#engine/assets';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarEntity } from '#engine/scene';
import { temporary } from '#framework';

/** Lets a dog stand in the room, until the player leaves it. One picture serves for all directions. */
export function enterDog(resources: KintarAnimationResources, position: PlainPoint): KintarEntity {
  const sprite = new KintarAnimation({ anchor: FEET, extrapolate: false, resources });
  const dog = new KintarEntity({ position, sprites: { down: sprite, left: sprite, right: sprite, up: sprite } });
  return temporary(dog, 'main');
}
