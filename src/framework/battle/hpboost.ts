import { battle } from './state';

/** What the end of the turn gives back. */
export const hpboost = Object.assign(battle.hpboost, {
  /** The HP that come back of those that were lost. */
  calculateDM: (): number => 0,
  /** The player's HP after a boost. */
  calculateHP: (_amount?: number): number => 0,
  reset(): void {
    hpboost.direct = hpboost.magic = 0;
  },
});
