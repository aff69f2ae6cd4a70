/*
 * Defines two gloves whose strikes are combos of punches: each punch plays a sound and shows a
 * fist on the target.
 */
import { sounds } from '#assets';
import { combo, jitter, strikeAt } from '#content/common';
import { shake } from '#framework';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

/** Throws a fist, the last one at the middle of the target. */
function punch({ halfSize, topLeft }: Strike, _count: number, isLast: boolean) {
  // With a left edge at 100 and a half width of 20, the middle is at 120.
  const center = topLeft.add(halfSize);
  (isLast ? sounds.punch2 : sounds.punch1).instance(renderer);
  // Scaling by the half size lets the scatter grow with the target.
  if (!isLast) return strikeAt(center.add(halfSize.x * jitter(), halfSize.y * jitter()), 'ibuFist1', { hit: 2 });
  void shake(2, 600);
  return strikeAt(center, 'ibuFist2', { hit: 3 });
}

export const brumewickWeapons: Readonly<Record<string, WeaponDefinition>> = {
  glove: { animation: combo(punch), crit: 2.4, speed: 1, targets: 1 },
  glove_x: { animation: combo(punch, { asks: false, time: 1000 }), crit: 2.2, speed: 1, targets: 1 },
};
