/*
 * Gives the Citadel's weapon its numbers and its animation. For each strike, combo calls ladle,
 * which plays a sound, shakes the screen and shows one swing until its last frame is over.
 */
import { content, sounds } from '#assets';
import { combo } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { shake } from '#framework';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

/** A swing of the large ladle, from above and from below in turn. The last one has all its weight. */
function ladle({ halfSize, meanScore, topLeft }: Strike, count: number, isLast: boolean) {
  const isUpwards = count % 2 === 0;
  sounds.swing.instance(renderer).rate.value = isLast ? 0.75 : 1;
  void shake(isLast ? 4 : 2, isLast ? 1200 : 600);
  // A last swing with a meanScore of 0.8 has a scale of 2 × 0.5 = 1; an earlier one at exactly 0.5
  // gets 1 × 0.25.
  const swing = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: isUpwards ? 1 : -1 },
    position: topLeft.add(halfSize.x, -2.5 - (isLast ? content.ibuSwing.image.value.height / 4 : 0)),
    resources: content.ibuSwing,
    rotation: isUpwards ? 180 : 0,
    scale: (isLast ? 2 : 1) * (meanScore > 0.5 ? 0.5 : 0.25),
    tint: isLast ? 0xffffff : 0xff6969,
  });
  renderer.attach('menu', swing);
  const over = renderer
    .when(() => swing.index >= swing.frames.length - 1 && swing.step >= swing.duration - 1)
    .then(() => renderer.detach('menu', swing));
  // Both are the same promise, so the hit lands only when the picture has been taken away.
  return { landed: over, gone: over };
}

export const citadelWeapons: Readonly<Record<string, WeaponDefinition>> = {
  big_dipper: { animation: combo(ladle), crit: 3, speed: 1, targets: 1, tdbase: 500, tdspan: 200 },
};
