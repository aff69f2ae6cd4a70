import { atlas } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { battle } from './state';

/** The target of a choice: the opponent that the player has picked or, where none is picked, the first one alive. */
function findTarget({ type }: BattleChoice): number {
  const { targetOverride } = battle;
  if (targetOverride !== null) {
    battle.targetOverride = null;
    return targetOverride;
  }
  if (!['spare', 'item', 'flee', 'assist'].includes(type)) {
    const chosen = atlas.navigators.of('battlerAdvancedTarget').selection();
    if (typeof chosen === 'number') return chosen;
  }
  return battle.indexes[0] ?? 0;
}

/** Hands a choice of the player to the opponent that it concerns, and then to the groups, which run the enemy's turn. */
export async function dispatch(choice: BattleChoice): Promise<void> {
  if (!battle.groups.length) return;
  const target = findTarget(choice);
  const entry = battle.volatile[target];
  await entry?.opponent.handler?.(choice, target, entry);
  for (const group of [...battle.groups]) group.handler?.(choice, target, entry);
}

/** Lets all the others have their idle turn, at the same time. */
export async function idle(except?: BattleEntry): Promise<void> {
  await Promise.all(
    battle.indexes.map(target => {
      const entry = battle.volatile[target];
      return entry === except ? undefined : entry.opponent.handler?.({ type: 'none' }, target, entry);
    }),
  );
}
