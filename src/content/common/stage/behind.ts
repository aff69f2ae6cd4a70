import { KintarHitbox } from '#engine/scene';
import { instance, interactionCheck, type Tag } from '#framework';
import type { Scene } from './scene';

const isTouched = (tag: Tag): boolean =>
  instance('main', tag)?.object.children.some(part => part instanceof KintarHitbox && interactionCheck(part)) ?? false;

/** Leaves it to what stands or lies so close that the player can only mean that. */
export const behind =
  (scene: Scene, ...tags: Tag[]): Scene =>
  () =>
    tags.some(isTouched) ? undefined : scene();
