import type { BattleEntry, BattleVars } from '#game/records';

/** An opponent's entry with the notes on it, as far as there are any yet. */
export type Noted<Notes> = BattleEntry & { vars: Partial<Notes> };

/**
 * An opponent's notes, kept until the battle ends. Fills in from `first` what is missing, since a figure also asks for
 * them in scenes without a battle.
 */
export function takeNotes<Notes extends object>(entry: Partial<BattleEntry>, first: Notes): BattleVars & Notes {
  const vars = (entry.vars ??= {}) as BattleVars & Notes;
  for (const key in first) if (!(key in vars)) Object.assign(vars, { [key]: first[key] });
  return vars;
}
