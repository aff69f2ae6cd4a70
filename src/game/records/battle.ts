// What a battle hands to the opponents and groups that take part in it.
import type { KintarObject } from '#engine/scene';
import type { ZorvaneOpponent } from './opponent';

/**
 * Scratch notes on one opponent for the length of a battle. Marks that several files use are declared where they belong:
 * `declare module '#game/records/battle' { interface BattleVars { nooted?: boolean } }`.
 */
export interface BattleVars {
  [name: string]: unknown;
}

/** An opponent on the battlefield. */
export interface BattleEntry {
  /** False once it is killed, spared or bullied. */
  alive: boolean;
  /** Holds its sprite as the first child. */
  container: KintarObject;
  flirted: boolean;
  hp: number;
  opponent: ZorvaneOpponent;
  sparable: boolean;
  vars: BattleVars;
}

/** What the player, or an idle turn, does to an opponent. */
export type BattleChoice =
  | { type: 'fight'; score: number }
  | { type: 'act'; act: string }
  | { type: 'item'; item: string }
  | { type: 'assist' | 'fake' | 'flee' | 'none' | 'spare' };

/** An answer to a choice aimed at an opponent; `target` is its number on the battlefield. */
export type BattleHandler<Self> = (this: Self, choice: BattleChoice, target: number, entry: BattleEntry) => unknown;
