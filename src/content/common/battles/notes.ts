import type { BattleEntry, BattleVars } from '#game/records';

/** An opponent's entry with the notes on it, as far as there are any yet. */
export type Noted<Notes> = BattleEntry & { vars: Partial<Notes> };

/**
 * The notes on one opponent, for the whole battle: what has not been noted yet is as in `first`. Figures, which ask on
 * every tick, are also shown by scenes that take no notes.
 */
export function takeNotes<Notes extends object>(entry: Partial<BattleEntry>, first: Notes): BattleVars & Notes {
  const vars = (entry.vars ??= {}) as BattleVars & Notes;
  for (const key in first) if (!(key in vars)) Object.assign(vars, { [key]: first[key] });
  return vars;
}
