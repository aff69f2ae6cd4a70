import { content } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { instance } from '#framework';
import { isCousinGone } from '../story';

/** Leaves Nereth's house as the visit has left it. */
export function destroyHouse(): void {
  instance('main', 'f_nereth_door')?.destroy();
  const front = instance('main', 'f_nerethhouse')?.object.objects.find(part => part instanceof KintarAnimation);
  if (!front || front.resources === content.iooFNerethhouseWrecked) return;
  front.use(content.iooFNerethhouseWrecked);
  front.enable();
}

/** Takes the mad dummy by the house away if he has left. */
export function despawnDummy(): void {
  if (isCousinGone()) instance('main', 'f_dummynpc')?.destroy();
}
