import type { PointLike } from '#engine/core';
import type { ZorvaneGroup, ZorvaneOpponent } from '#game/records';

/** Loads what a battle with the group needs. */
export async function load(_group: ZorvaneGroup): Promise<void> {}

export async function unload(_group: ZorvaneGroup): Promise<void> {}

/** Makes ready for a new battle. */
export function reset(_boxWidth = 282.5, _flee = true): void {}

/** Clears the battle away. */
export async function cleanup(): Promise<void> {}

/** Puts an opponent on the battlefield and gives its target. */
export function add(_opponent: ZorvaneOpponent, _position: PointLike): number {
  return 0;
}

/** Takes away what battles have left to be taken away. */
export function dumpster(): void {}
