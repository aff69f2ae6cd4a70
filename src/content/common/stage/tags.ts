import type { KintarAnimation, KintarObject } from '#engine/scene';
import { instance, type Tag } from '#framework';
import { game, renderer, rooms } from '#game/core';
import type { LayerName } from '#game/records';

/** All objects whose tags suit, layer by layer, an object before its parts. */
export function objectsByTag(suits: (tags: Tag[]) => boolean): KintarObject[] {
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

/** All objects that have all of these tags, whatever they are a part of. */
export const tagged = (...tags: Tag[]): KintarObject[] => objectsByTag(own => tags.every(tag => own.includes(tag)));

/** Takes everything out of the room that has all of these tags, until the player comes again. */
export function instanceDestroy(tags: readonly Tag[], layer: LayerName = 'main'): void {
  renderer.detach(layer, ...tagged(...tags));
}

/** The painted room on which all else stands. Something that outlasts the rooms may have been in its layer before it. */
export const ground = (): KintarObject | undefined => rooms.of(game.room).layers.below?.[0];

/** What a thing looks like: the first of its parts. */
export const pictureOf = ({ children }: KintarObject): KintarAnimation => children[0] as KintarAnimation;

/** The picture of the thing with that tag, if it is in the room. */
export const pictureWith = (tag: Tag, layer: LayerName = 'main'): KintarAnimation | undefined =>
  instance(layer, tag)?.picture;
