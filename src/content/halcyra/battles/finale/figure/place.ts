import { KintarAnimation, type KintarSprite } from '#engine/scene';

interface Placement {
  scale?: readonly [x: number, y: number];
  tilt?: number;
  alpha?: number;
}

/** Puts a part of the figure in its place, on a grid twice as fine as the screen's on which the feet are at (0, 240). */
export function place(
  part: KintarSprite,
  frame: number,
  x: number,
  y: number,
  { alpha = 1, scale = [2, 2], tilt = 0 }: Placement = {},
): void {
  part.index = frame;
  if (part instanceof KintarAnimation) part.fix();
  part.position.set(x / 2, (y - 240) / 2);
  part.scale.set(scale[0] / 2, scale[1] / 2);
  part.rotation.value = -tilt;
  part.alpha.value = alpha;
}

/** Opens a chest up to its last frame, or closes it. */
export function unfold(chest: KintarSprite, isOpen: boolean, last: number): void {
  chest.reverse = !isOpen;
  chest.active = isOpen ? chest.index < last : chest.index > 0;
}

/** White that goes over into a color. */
export function flush(color: number, share: number): number {
  const fade = (shift: number) => Math.round(0xff - (0xff - ((color >> shift) & 0xff)) * share) << shift;
  return fade(16) | fade(8) | fade(0);
}
