import { content, sounds } from '#assets';
import { KintarMath, type PointLike } from '#engine/core';
import { FEET, KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

/** How high somebody's picture is, or that of a thing. */
export function heightOf(target: KintarObject): number {
  const picture = [target, ...target.children].find(part => part instanceof KintarSprite);
  return picture?.compute().y ?? 0;
}

/** Shows a "!" for so many milliseconds, above a place of the world that may move. */
export async function exclaim(place: () => PointLike, ms: number): Promise<void> {
  const mark = new KintarAnimation({ active: true, anchor: FEET, resources: content.ibuNotify });
  mark.on('pre-render', () => {
    mark.position.set(renderer.projection(place()));
  });
  renderer.attach('menu', mark);
  await renderer.pause(ms);
  renderer.detach('menu', mark);
}

/** Shows a "!" over somebody's head for a moment, wherever they go. */
export async function notifier(
  target: KintarObject,
  sound = true,
  height = heightOf(target),
  offset: () => PointLike = () => KintarMath.ORIGIN,
): Promise<void> {
  if (sound) sounds.notify.instance(renderer);
  await exclaim(() => target.position.subtract(0, height + 3).add(offset()), 650);
}
