import { KintarHitbox } from '#engine/scene';
import { instance, interactionCheck, type Tag } from '#framework';
import type { Scene } from './scene';

const isTouched = (tag: Tag): boolean =>
  instance('main', tag)?.object.children.some(part => part instanceof KintarHitbox && interactionCheck(part)) ?? false;

/** Plays a scene, unless the player is touching something with one of these tags, which then answers instead. */
export const behind =
  (scene: Scene, ...tags: Tag[]): Scene =>
  () =>
    tags.some(isTouched) ? undefined : scene();
