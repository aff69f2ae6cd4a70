import type { ZorvaneGroup } from '#game/records';

/** Runs a battle with the group, to its end. */
export async function start(_group: ZorvaneGroup): Promise<void> {}

/** Runs a battle that has no menu, only the box. `setup` sees to all that happens in it, and fires "exit". */
export async function simple(_setup: () => unknown): Promise<void> {}

/** Pays what was won; tells whether the player has reached another level. */
export function love(): boolean {
  return false;
}
