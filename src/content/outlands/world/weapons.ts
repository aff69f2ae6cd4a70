/*
 * Gives both weapons the same swing, so they differ in their numbers alone. slash sounds and shows
 * the swing, and its promise resolves once the animation has been taken off the menu layer again.
 */
import { content, sounds } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

/** A swing across the target, larger after a good hit. Over after the last frame. */
export function slash({ barObject, halfSize, meanScore, topLeft }: Strike): Promise<void> {
  battler.hitbar1(barObject);
  sounds.swing.instance(renderer);
  // A mean score of exactly 0.5 still gets the small scale, as only what lies above it counts as
  // good.
  const swing = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: -1 },
    position: topLeft.add(halfSize.x, -2.5),
    resources: content.ibuSwing,
    scale: meanScore > 0.5 ? 0.5 : 0.25,
    tint: 0xff6969,
  });
  renderer.attach('menu', swing);
  // The index alone would end the swing as its last frame appears; the step lets that frame stay
  // for its full duration.
  return renderer
    .when(() => swing.index >= swing.frames.length - 1 && swing.step >= swing.duration - 1)
    .then(() => {
      renderer.detach('menu', swing);
    });
}

export const outlandsWeapons: Readonly<Record<string, WeaponDefinition>> = {
  spanner: { animation: slash, crit: 2, speed: 1, targets: 1 },
  little_dipper: { animation: slash, crit: 2.2, speed: 1, targets: 1 },
};
