/*
 * Stages what is seen and heard when a swing of one of these weapons hits. Each hit takes the
 * middle of the target from `topLeft` and `halfSize` and builds its effect around it, and the
 * table at the end hands the hits to `swing`.
 */
import { content, sounds } from '#assets';
import { type Hit, jitter, strikeAt, swing } from '#content/common';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { shake } from '#framework';
import type { WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

/** Work boots. A player who swings badly only scrapes. */
const kick: Hit = ({ halfSize, meanScore, topLeft }, tint) => {
  const center = topLeft.add(halfSize);
  const sound = sounds.punch2.instance(renderer);
  // A mean score of exactly 0.5 still counts as a bad swing and falls through to the scrape.
  if (meanScore > 0.5) {
    void shake(2, 600);
    return strikeAt(center, 'ibuBoot2', { hit: 3, tint }).landed;
  }
  sound.gain.value /= 2;
  const aside = center.add(halfSize.x * jitter(), halfSize.y * jitter());
  return strikeAt(aside, 'ibuBoot1', { hit: 2, tint }).landed;
};

/** A page is turned, and its last line leaves an impression. */
const look: Hit = async ({ halfSize, topLeft }, tint) => {
  const at = { anchor: 0, position: topLeft.add(halfSize), tint };
  const page = new KintarSprite({ ...at, frames: [content.ibuNotebook] });
  renderer.attach('menu', page);
  sounds.bookspin.instance(renderer);
  // Mirrored and back takes 400 ms in all. Both turns are awaited, so the page is gone before the
  // star appears in the same spot.
  await page.scale.modulate(renderer, 200, { x: -1 });
  await page.scale.modulate(renderer, 200, { x: 1 });
  renderer.detach('menu', page);

  const star = new KintarAnimation({ ...at, active: true, resources: content.ibuStar });
  renderer.attach('menu', star);
  sounds.punch2.instance(renderer);
  // Neither change is awaited, so the hit is over while the star still grows. Both take 400 ms,
  // and the star is detached once it has faded out.
  void star.scale.modulate(renderer, 400, { x: 2, y: 2 });
  void star.alpha.modulate(renderer, 400, 0).then(() => renderer.detach('menu', star));
};

export const foundryWeapons: Readonly<Record<string, WeaponDefinition>> = {
  boots: swing(3, 2.8, kick),
  padd: swing(4, 2.6, look),
  padd_x: swing(4, 2.3, look),
};
