import type { BattleChoice, BattleEntry } from '#game/records';

export interface SpareOptions {
  /** Leaves the opponent's picture as it is. */
  noEffects?: boolean;
  /** Goes on with the battle though nobody is left. */
  noVictory?: boolean;
  quiet?: boolean;
  /** Drives even who could be spared away. */
  asBully?: boolean;
  /** Pays three times the gold. */
  triple?: boolean;
  /** Keeps the picture opaque. */
  noFade?: boolean;
}

/** Those who could be driven away now. */
export const bullied = (): BattleEntry[] => [];

/** Those whom the next good hit kills. */
export const hurt = (): BattleEntry[] => [];

/** Whether the choice lets somebody go. */
export const sparing = (_choice: BattleChoice): boolean => false;

/** Lets one opponent go, or everyone who may; tells whether anybody went. */
export const spare = (_target = -1, _options: SpareOptions = {}): boolean => false;
