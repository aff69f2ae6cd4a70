import { SAVE } from '#game/save';
import { heal } from './player/heal';
import { calcHP } from './player/stats';
import { battle } from './state';

/** The HP that the player gets back at the end of the enemy's turn. */
export const hpboost = Object.assign(battle.hpboost, {
  /** The HP to give back: those that were promised, and the share of the lost ones that weapon and armor restore. */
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

/** Called when the menu comes back: gives the HP. */
export function endTurn(): void {
  battle.regen.reset();
  const amount = hpboost.calculateDM();
  if (hpboost.calculateHP(amount) > SAVE.data.n.hp) heal(amount, true, true);
  hpboost.reset();
}

/** Called when the battle is over: what hasn't been given back by now is lost. */
export function endBoosts(): void {
  battle.regen.reset();
  hpboost.reset();
}
