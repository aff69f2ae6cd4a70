import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';

const HEIGHT = -6;
const RISE = 90;
/** The index of the offset that hops use. Floating uses the first one. */
const SLOT = 2;

/** Two small jumps, for joy or to be noticed. */
export async function hop({ offsets }: KintarObject): Promise<void> {
  const offset = offsets[SLOT];
  for (let times = 0; times < 2; times++) {
    await offset.modulate(renderer, RISE, { y: HEIGHT });
    await offset.modulate(renderer, RISE, { y: 0 });
  }
}
