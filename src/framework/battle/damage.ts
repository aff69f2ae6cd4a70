import type { KintarHitbox } from '#engine/scene';

export interface DamageOptions {
  /** Added to the damage; by default what the armour takes off. */
  modifier?: number;
  /** Whether the hit counts among those that the player took. */
  countHit?: boolean;
  /** Whether the player is left with 1 HP at least. */
  cannotKill?: boolean;
  source?: KintarHitbox;
}

/** Hurts the player. */
export function damage(_amount: number, _options: DamageOptions = {}): void {}

/** What high HP add to the damage of a bullet. */
export const bonus = (): number => 0;
