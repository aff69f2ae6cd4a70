// Where the heart puts what it leaves behind, throws or aims with.
import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import { SOUL } from '../heart-state';

/** Puts an object on the layer that the heart is on. */
export function attachToHeartLayer(object: KintarObject): void {
  const { layer } = SOUL.metadata;
  if (layer) layer.attach(object);
  else renderer.attach('menu', object);
}

/** Takes such an object away, from wherever it was put. */
export function detachFromHeartLayer(object: KintarObject): void {
  if (object.parent) object.parent.detach(object);
  else renderer.detach('menu', object);
}
