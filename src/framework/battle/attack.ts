import { content } from '#assets';
import { type KintarRectangle, KintarSprite } from '#engine/scene';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';

export interface AttackOptions {
  /** The weapon; by default the player's. */
  item?: string;
  power?: number;
  /** Whether the power is a score to calculate the damage from, is added to the HP, or multiplies them. */
  operation?: 'calculate' | 'add' | 'multiply';
  multiplier?: number;
  /** Keeps the body of an opponent that dies. */
  noVaporize?: boolean;
  /** Goes on with the battle though nobody is left. */
  noVictory?: boolean;
  silent?: boolean;
}

/** Where the bars run. */
export const deadeye = new KintarSprite({ anchor: 0, frames: [content.ibuDeadeye], position: { x: 160, y: 160 } });
export const deadeyeScale = { x: 273 / 194, y: 57 / 47 };

/** The player strikes: runs the bars of the weapon and makes the choice. */
export async function fight(): Promise<void> {}

/** The damage that the player does with a score. */
export function calculate(_entry: BattleEntry, _score: number, _multiplier = 1, _weapon = SAVE.data.s.weapon): number {
  return 0;
}

/** Changes the HP of an opponent, and shows it. Tells whether it has died. */
export async function attack(_entry: BattleEntry, _options: AttackOptions = {}): Promise<boolean> {
  return false;
}

/** Lets a stopped bar flicker. */
export function hitbar1(_bar: KintarRectangle): void {}

/** Lets a stopped bar burst. */
export function hitbar2(_bar: KintarRectangle, _crit: boolean): void {}
