import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import type { LayerName } from '#game/records';

/** All objects whose tags suit, layer by layer, an object before its parts. */
export function objectsByTag(suits: (tags: string[]) => boolean): KintarObject[] {
  const found: KintarObject[] = [];
  const search = (objects: readonly KintarObject[]) => {
    for (const object of objects) {
      if (object.metadata.tags && suits(object.metadata.tags)) found.push(object);
      search(object.objects);
    }
  };
  for (const { list } of Object.values(renderer.layers)) search(list);
  return found;
}

/** Takes everything out of the room that has all of these tags, until the player comes again. */
export function instanceDestroy(tags: readonly string[], layer: LayerName = 'main'): void {
  renderer.detach(layer, ...objectsByTag(own => tags.every(tag => own.includes(tag))));
}
