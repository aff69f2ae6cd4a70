import { SAVE } from '#game/save';
import { heal } from './player/heal';
import { calcHP } from './player/stats';
import { battle } from './state';

/** What the end of the enemy's turn gives back. */
export const hpboost = Object.assign(battle.hpboost, {
  /** The HP to give back: all that were promised, and the share of the lost ones that the equipment is good for. */
  calculateDM(): number {
    const { armor, weapon } = SAVE.data.s;
    const share = (weapon === 'tablaphone' ? 1 / 4 : 0) + (armor === 'yibbyarmor' ? 1 / 2 : 0);
    return Math.round(Math.max(hpboost.direct, 0) + Math.max(hpboost.magic, 0) * share);
  },

  /** The player's HP with so many more, within the limits. */
  calculateHP(amount = hpboost.calculateDM()): number {
    const { hp } = SAVE.data.n;
    return Math.max(hp, Math.min(hp + amount, calcHP()));
  },

  reset(): void {
    hpboost.direct = hpboost.magic = 0;
  },
});

/** The menu is back. */
export function endTurn(): void {
  battle.regen.reset();
  const amount = hpboost.calculateDM();
  if (hpboost.calculateHP(amount) > SAVE.data.n.hp) heal(amount, true, true);
  hpboost.reset();
}

/** The battle is over; nothing comes back anymore. */
export function endBoosts(): void {
  battle.regen.reset();
  hpboost.reset();
}
