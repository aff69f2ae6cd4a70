import { battler } from '#framework';
import { atlas, events } from '#game/core';

/** The things that are used on somebody: each asks on whom, and "select" is fired once more when that is settled. */
export const targetItems: readonly string[] = ['epiphany', 'old_bomb', 'old_gun', 'old_spray'];

/** Lets the player pick somebody for an item. Gives nothing to whoever goes back to their things instead. */
export async function pickTarget(): Promise<number | undefined> {
  const targets = atlas.navigators.of('battlerAdvancedTarget');
  targets.setpos();
  battler.SOUL.alpha.value = 1;
  const left = targets.on('to');
  atlas.switch('battlerAdvancedTarget');
  const [next] = await left;
  if (next !== null) {
    battler.noItemChoice = true;
    return undefined;
  }
  events.fire('select');
  battler.SOUL.alpha.value = 0;
  battler.targetOverride = Number(targets.selection());
  return battler.targetOverride;
}
