// The player's stats. None is stored: they follow from experience, equipment and story.
import { items } from '#game/core';
import { SAVE } from '#game/save';
import { world } from '../../run/world';
import { mechanics } from '../mechanics';
import { battle } from '../state';

/** The level as it is shown: 0 for who never hurt anybody. */
export function calcLV(): number {
  const { exp } = SAVE.data.n;
  return mechanics.levels.filter(threshold => threshold <= exp).length + (SAVE.data.b.oops ? 1 : 0);
}

/** The level that the other stats count with. */
export const calcLVX = (): number => calcLV() || 1;

/** The experience that is missing for the next level, or null at the last one. */
export function calcNX(): number | null {
  const next = mechanics.levels.find(threshold => threshold > SAVE.data.n.exp);
  return next === undefined ? null : next - SAVE.data.n.exp;
}

/** The most HP that the player can have. */
export function calcHP(): number {
  if (SAVE.data.b._overrideStat) return SAVE.data.n._MaxHP;
  if (world.archive) return Infinity;
  const level = calcLVX();
  return level === 20 ? 99 : 4 * level + 16;
}

export const calcAT = (): number => (SAVE.data.b._overrideStat ? SAVE.data.n._AT : 2 * calcLVX() + battle.at);

/** The attack with a weapon in hand. */
export function calcATX(weapon = SAVE.data.s.weapon): number {
  const base = SAVE.data.s.armor === 'yibbyarmor' ? mechanics.base_at_yibby : mechanics.base_at;
  return calcAT() + items.of(weapon).value + base;
}

export const calcDF = (): number => (SAVE.data.b._overrideStat ? SAVE.data.n._DF : Math.floor((calcLVX() - 1) / 4));

/** What the armor adds to the damage of a hit: 0 or less. */
export const calcDFX = (armor = SAVE.data.s.armor): number =>
  Math.round((calcDF() + items.of(armor).value) * -mechanics.df_multiplier);

/** The HP that a night's sleep can add to the full ones. */
export function calcBonusHP(): number {
  if (SAVE.data.b._overrideStat) return SAVE.data.n._BonusHP;
  return Math.max((SAVE.data.b.svr || world.hornkin ? 20 : 10) - 2 * (calcLVX() - 1), 0);
}
