import { content } from '#assets';
import { KintarObject, KintarSprite } from '#engine/scene';

/** The strings of lamps behind every screen. */
export const createBackground = (priority = 0): KintarSprite =>
  new KintarSprite({ alpha: 0.25, frames: [content.ieSplashBackground], priority, scale: 0.5 });

/** Keeps an object where it is while its layer shakes. */
export function steady<Thing extends KintarObject>(object: Thing): Thing {
  const offset = object.offsets[0];
  return object.on('pre-render', () => {
    const layer = object.group?.container;
    if (layer) offset.set(-layer.x / layer.scale.x, -layer.y / layer.scale.y);
  });
}

/** The objects of a menu that covers whatever the game has on the screen. */
export function createCover(objects: KintarObject[]): KintarObject[] {
  const priority = Number.MAX_SAFE_INTEGER;
  const page = new KintarObject({ fontFamily: content.fKorrisoft, fontSize: 16, objects, priority });
  return [steady(createBackground(priority)), steady(page)];
}
