import type { BattleEntry, BattleVars } from '#game/records';

/**
 * The notes on one opponent, for the whole battle: what has not been noted yet is as in `first`. Figures, which ask on
 * every tick, are also shown by scenes that take no notes.
 */
export function takeNotes<Notes extends object>(entry: Partial<BattleEntry>, first: Notes): BattleVars & Notes {
  const vars = (entry.vars ??= {});
  for (const key in first) if (!(key in vars)) vars[key] = first[key];
  return vars as BattleVars & Notes;
}
