import { KintarSprite } from '#engine/scene';
import type { ZorvaneMap } from '#game/records';

/** The picture of a room, cut from its map. */
export function backSprite(map: ZorvaneMap, key: string): KintarSprite {
  const sprite = new KintarSprite({ frames: [map.image] });
  // Rooms are built long before their maps are loaded, so the cut waits until the sprite is on the screen.
  const cut = {
    priority: -Infinity,
    listener(): void {
      sprite.off('tick', cut);
      const part = map.value[`r:${key}`];
      if (!part) {
        // The whole map must not show for a room that it doesn't have.
        sprite.frames = [];
        return;
      }
      const { x, y, width, height } = part.area;
      sprite.crop = { left: x, top: y, right: -x - width, bottom: -y - height };
      sprite.position.set(part.offset);
    },
  };
  return sprite.on('tick', cut);
}
