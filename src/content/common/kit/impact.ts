// What flies off where something strikes.
import type { KintarObject } from '#engine/scene';
import { box, type SpecksOptions, throwSpecks } from '#framework';

/** The colors of specks, by what they come off. */
export const chips = {
  ember: [0xffd05a, 0xff9a1f, 0xffffff],
  gold: [0xffd05a, 0xffffff],
  ice: [0xc3f3f5, 0xffffff],
  jelly: [0xe2588f, 0xffc2cf],
  steel: [0xffffff, 0xb3bdcb],
} as const;

/** Throws specks back from the wall that a bullet has just gone through. */
export function chipWall({ position, velocity }: KintarObject, options: SpecksOptions = {}): void {
  const place = position.clamp({ x: box.x1 + 1, y: box.y1 + 1 }, { x: box.x2 - 1, y: box.y2 - 1 });
  throwSpecks(place, { angle: velocity.angle + 180, count: 5, life: 10, spread: 50, tints: chips.steel, ...options });
}
