import type { KintarValueRandom } from '#engine/core';

/** What the heart does at a key press, by its colour; tells whether it can do anything. */
export function activate_ability(): boolean {
  return false;
}

/** The luck of some armour: a random stream of its own, from its first use on. */
export const sonic = { random: null as KintarValueRandom | null };
