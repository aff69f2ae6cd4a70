// A bullet whose picture is missing from its opponent's assets flies on, and hurts, and nobody sees it.
import { KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

const known = new Set<string>();

function pictureOf(bullet: KintarObject) {
  if (bullet instanceof KintarAnimation) return bullet.resources;
  return bullet instanceof KintarSprite ? bullet.frame() : undefined;
}

function look(bullets: readonly KintarObject[]): void {
  for (const bullet of bullets) {
    const picture = pictureOf(bullet);
    if (picture && !picture.loaded && !known.has(picture.name)) {
      known.add(picture.name);
      reportError(new Error(`Nobody can see ${picture.name}: it isn't among the opponent's assets`));
    }
    look(bullet.children);
  }
}

/** Reports such pictures, each once. */
export function watchBullets(): void {
  renderer.on('tick', () => {
    if (battler.dodging) look(battler.bullets.children);
  });
}
