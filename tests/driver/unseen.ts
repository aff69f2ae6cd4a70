// Runs in the page: a bullet whose picture is missing from its opponent's assets flies on, and hurts, and nobody sees it.
import { KintarAnimation, type KintarObject, KintarSprite } from '../../src/engine/scene';
import { battler } from '../../src/framework';
import { renderer } from '../../src/game/core';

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
      console.error(`Nobody can see ${picture.name}`);
    }
    look(bullet.children);
  }
}

renderer.on('tick', () => {
  if (battler.dodging) look(battler.bullets.children);
});
