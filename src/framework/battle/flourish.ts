// What an opponent's body does when it attacks.
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { battle } from './state';

/** The index of the container offset that `flourish` moves. */
const SLOT = 2;

/** Sub-ticks until an opponent may duck and leap again. */
const REST = 24;
const last = new WeakMap<BattleEntry, number>();

/** Lets those who attack duck and leap up, each by so many pixels. Where they stand, and so all that they aim, stays. */
export function flourish(height = 5, entries: readonly BattleEntry[] = battle.alive): void {
  for (const entry of entries) {
    if (renderer.ticks - (last.get(entry) ?? -REST) < REST) continue;
    last.set(entry, renderer.ticks);
    void leap(entry, height);
  }
}

async function leap({ container }: BattleEntry, height: number): Promise<void> {
  const offset = container.offsets[SLOT];
  await offset.modulate(renderer, 83, { y: height / 2 });
  await offset.modulate(renderer, 83, { y: -height });
  await offset.modulate(renderer, 167, { y: 0 });
}
