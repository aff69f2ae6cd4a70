import { sounds } from '#assets';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { saver } from '../run/saver';
import { calcLVX } from './player/stats';
import { battle } from './state';

/** Raises the first experience that a run wins, so that it is enough for a level. */
export function raiseFirstReward(): void {
  const { exp } = SAVE.data.n;
  if (exp <= 0 && battle.exp > 0) battle.exp = Math.max(battle.exp - exp, 10);
}

/** Pays what was won; tells whether the player has reached another level. */
export function love(): boolean {
  const level = calcLVX();
  saver.gold += battle.g;
  SAVE.data.n.exp += battle.exp;
  if (calcLVX() <= level) return false;
  sounds.love.instance(renderer);
  return true;
}
