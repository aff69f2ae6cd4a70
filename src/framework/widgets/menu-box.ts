import { content } from '#assets';
import { KintarUtils, type Provider } from '#engine/core';
import { KintarObject, KintarRectangle, KintarSprite, type ObjectOptions } from '#engine/scene';
import { game } from '#game/core';
import { world } from '../run/world';

/**
 * The black box with a white border that all menus are drawn in. All measures are pixels of the frame, two to a logical
 * one; the size is that of the black. What the options hold lies inside, seen from the black's corner.
 */
export function menuBox(
  x: number,
  y: number,
  width: Provider<number>,
  height: number,
  border: number,
  options: ObjectOptions = {},
): KintarRectangle {
  const corner = { x: border / 2, y: border / 2 };
  const left = x + border;
  const top = y + border;
  const black = new KintarRectangle({ fill: 0, position: corner, size: { x: 0, y: height / 2 } });
  // The part of the picture that lies under the box, as if it filled the screen.
  const stars = new KintarSprite({
    crop: { left, top, bottom: -top - height },
    frames: [content.ieSplashBackground],
    position: corner,
    scale: 0.5,
  });
  const box = new KintarRectangle({
    fill: 0xffffff,
    objects: [black, stars, new KintarObject({ fill: 0, position: corner, ...options })],
    position: { x: x / 2, y: y / 2 },
    size: { x: 0, y: height / 2 + border },
  });
  return box.on('tick', () => {
    const inside = KintarUtils.provide(width);
    box.size.x = inside / 2 + border;
    black.size.x = inside / 2;
    stars.crop.right = -left - inside;
    stars.alpha.value = world.archive || game.room.startsWith('_') ? 0 : 0.25;
  });
}
