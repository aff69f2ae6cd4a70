import { content, sounds } from '#assets';
import { KintarMath, type PointLike } from '#engine/core';
import { KintarAnimation, KintarEntity, type KintarObject, KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';

/**
 * An entity is measured by its sprite. Whatever isn't a sprite counts as 0 high, which puts the
 * mark 3 above its position.
 */
function heightOf(target: KintarObject): number {
  const picture = target instanceof KintarEntity ? target.sprite : target;
  return picture instanceof KintarSprite ? picture.compute().y : 0;
}

/** Shows a "!" over somebody's head for a moment, wherever they go. */
export async function notifier(
  target: KintarObject,
  sound = true,
  height = heightOf(target),
  offset: () => PointLike = () => KintarMath.ORIGIN,
): Promise<void> {
  const mark = new KintarAnimation({ active: true, anchor: { x: 0, y: 1 }, resources: content.ibuNotify });
  // The mark hangs in the menu layer, not on the target, so its place is projected anew before
  // each render. The height, however, is measured once, at the call.
  mark.on('pre-render', () => {
    const place = renderer.projection(target.position);
    mark.position.set(place.subtract(0, height + 3).add(offset()));
  });
  if (sound) sounds.notify.instance(renderer);
  renderer.attach('menu', mark);
  await renderer.pause(650);
  renderer.detach('menu', mark);
}
