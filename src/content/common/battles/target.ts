import { battler } from '#framework';
import { atlas, events } from '#game/core';

/** Items that are used on one opponent. They ask for the target first, and then "select" is fired once more. */
export const targetItems: readonly string[] = ['epiphany', 'old_bomb', 'old_gun', 'old_spray'];

/** Lets the player pick the opponent for an item. Gives nothing if the player goes back to the bag. */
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
