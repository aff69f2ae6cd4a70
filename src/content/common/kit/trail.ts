import type { KintarObject, KintarSprite } from '#engine/scene';
import { battler, quickshadow, type ShadowOptions } from '#framework';

/** Leaves a fading image behind a bullet whose picture is its first child. */
export function trail(bullet: KintarObject, options: ShadowOptions = {}): KintarSprite {
  const picture = bullet.children[0] as KintarSprite;
  const shadow = quickshadow(picture, { position: bullet.position, parent: battler.bullets, ...options });
  shadow.rotation.value += bullet.rotation.value;
  shadow.scale.x *= bullet.scale.x;
  shadow.scale.y *= bullet.scale.y;
  return shadow;
}
