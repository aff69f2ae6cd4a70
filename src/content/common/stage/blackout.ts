// The screen is covered, something changes behind the cover, and then everybody sees it.
import type { KintarRectangle, SizedOptions } from '#engine/scene';
import { fader } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

interface Cover extends Omit<SizedOptions, 'alpha'> {
  /** Below 1, things shine through it. */
  alpha?: number;
  /** How many milliseconds it takes to cover all; without them it is dark at once. */
  rise?: number;
  /** How many milliseconds it takes to clear. */
  fall?: number;
  /** Whether the scene goes on while it clears. */
  goesOn?: boolean;
}

async function clear(cover: KintarRectangle, duration: number): Promise<void> {
  if (duration > 0) await cover.alpha.modulate(renderer, duration, 0);
  renderer.detach('menu', cover);
}

/** Lets everything turn dark, changes something, and shows it. If that fails, nobody is left in the dark. */
export async function blackout<Result>(
  { alpha = 1, fall = 0, goesOn = false, rise = 0, ...look }: Cover,
  change: (cover: KintarRectangle) => Result,
): Promise<Awaited<Result>> {
  // Larger than the screen, which may shake.
  const cover = fader({ anchor: 0, position: { x: 160, y: 120 }, size: 1000, ...look });
  try {
    if (rise > 0) await cover.alpha.modulate(renderer, rise, alpha);
    else cover.alpha.value = alpha;
    const result = await change(cover);
    const clearing = clear(cover, fall);
    if (!goesOn) await clearing;
    return result;
  } catch (error) {
    renderer.detach('menu', cover);
    throw error;
  }
}

/** Lets everything turn white, changes something, and shows it. */
export const whiteout = <Result>(cover: Cover, change: (cover: KintarRectangle) => Result): Promise<Awaited<Result>> =>
  blackout({ fill: 0xffffff, ...cover }, change);

/** How fast a flash comes, and how long it stays. Where flashes are reduced it comes slowly, and stays a shorter time. */
export const flashTimes = (): { rise: number; stay: number } =>
  SAVE.flag.b.$option_epilepsy ? { rise: 300, stay: 150 } : { rise: 150, stay: 300 };
