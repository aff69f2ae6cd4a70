// The box and the heart, made ready for the enemy's turn and back again.
import type { PlainPoint } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';

/** The lower edge of a box that grows upwards. */
const GROUND = 192.5;

/** Brings the box to a size; with `recenter` its lower edge stays where it is before a battle begins. */
export async function standardSize(size: Partial<PlainPoint> = { x: 100, y: 65 }, recenter = false): Promise<void> {
  const { position, size: box } = battler.box;
  await Promise.all([
    box.modulate(renderer, 300, size),
    recenter && position.modulate(renderer, 300, { x: 160, y: GROUND - (size.y ?? box.y) / 2 }),
  ]);
}

/** Shows the heart in the middle: of the box, or of where it rests. */
export function standardPos(onBox = false): void {
  battler.SOUL.position.set(onBox ? battler.box.position : 160);
  battler.SOUL.alpha.value = 1;
}

/** Brings the box to a size, and lets the player move in it. */
export async function brez(width: number, height: number, release = true): Promise<void> {
  await standardSize({ x: width, y: height }, true);
  if (!release) return;
  standardPos(true);
  battler.dodging = true;
}

/** Makes the box as wide again as the menu needs it. */
export async function resetBox(recenter = false): Promise<void> {
  battler.SOUL.alpha.value = 0;
  await standardSize({ x: 282.5, y: 65 }, recenter);
}

/** Modifications can keep the HP of a fight here. The game itself never reads it. */
export const tabla = { hp: Number.NaN };
