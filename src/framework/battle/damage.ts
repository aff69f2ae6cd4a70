import { sounds } from '#assets';
import { KintarHitbox } from '#engine/scene';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { shake } from '../effects/screen';
import { heartSprite } from './heart-state';
import { mechanics } from './mechanics';
import { calcDFX } from './player/stats';
import { battle } from './state';

export interface DamageOptions {
  /** Added to the damage; by default what the armor takes off. */
  modifier?: number;
  /** Whether the hit counts among those that the player took. */
  countHit?: boolean;
  /** Whether the player is left with 1 HP at least. */
  cannotKill?: boolean;
  source?: KintarHitbox;
}

/** Hurts the player. A hit of any strength takes 1 HP at least; one of none only makes the heart blink. */
export function damage(
  base: number,
  { modifier = calcDFX(), countHit = true, cannotKill = false, source = new KintarHitbox() }: DamageOptions = {},
): void {
  const { flag } = SAVE;
  const { n } = SAVE.data;
  // HP stay at 0 for a while after a death that was called off (`avert`). Bullets still flying mustn't cause another.
  if (n.hp <= 0) return;
  const relief = flag.n.neutral_repeat >= 6 ? mechanics.noot_factor_at : 0;
  const strength = base + modifier + battle.stat.monsteratk.compute() - relief;
  const dealt = Math.min(Math.max(strength, base > 0 ? 1 : 0), n.hp);
  n.hp -= dealt;
  battle.hpboost.magic += dealt;
  if (countHit) flag.n._hits++;
  sounds.hurt.instance(renderer);
  void shake(2, 300);
  events.fire('hurt', source, dealt, cannotKill);
  if (cannotKill && n.hp === 0) n.hp = 1;
  if (n.hp === 0) {
    void battle.defeat();
    return;
  }
  giveRespite();
}

/** For a while nothing hurts the heart, and it blinks. */
export function giveRespite(): void {
  battle.invulnerable = Math.round(battle.stat.invulnerability.compute());
  if (!battle.SOUL.metadata.spriteoverride) heartSprite.enable();
}

/** What is added to the damage of a bullet when the player has many HP. */
export function bonus(): number {
  const { hp } = SAVE.data.n;
  return hp === Infinity ? 0 : Math.floor(Math.max(hp - 11, 0) / 10);
}

/** The damage of a bullet with that bonus. A harmless bullet stays harmless. */
export const withBonus = (damage: number): number => (damage === 0 ? 0 : damage + bonus());
