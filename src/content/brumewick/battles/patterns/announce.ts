/*
 * Flashes a white light at the given place for the given time and then removes it; the caller can
 * also remove it early, through the function added to the stoppers.
 */
import type { PlainPoint } from '#engine/core';
import { KintarRectangle } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

/** A light shows where something is about to come in. */
export async function announce(
  position: PlainPoint,
  size: PlainPoint,
  ms: number,
  stoppers: (() => void)[],
): Promise<void> {
  const light = new KintarRectangle({ alpha: 0, anchor: 0, fill: 0xffffff, position, priority: -20, size });
  const hide = () => void battler.bullets.detach(light);
  stoppers.push(hide);
  battler.bullets.attach(light);
  await light.alpha.modulate(renderer, ms, 0.8, 0.2, 0.8);
  hide();
}
