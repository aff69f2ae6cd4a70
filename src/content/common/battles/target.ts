import { battler } from '#framework';
import { atlas, events } from '#game/core';

/** Lets the player pick somebody for an item. Gives nothing to whoever goes back to their things instead. */
export async function pickTarget(item: string): Promise<number | undefined> {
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
  events.fire('select', 'item', item);
  battler.SOUL.alpha.value = 0;
  battler.targetOverride = Number(targets.selection());
  return battler.targetOverride;
}
