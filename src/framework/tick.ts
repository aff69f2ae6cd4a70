/*
 * Advances the saver's tick count while the game's timer is on, then the battle, the menu key and
 * the walking player, in that order.
 */
import { game } from '#game/core';
import { battle } from './battle/state';
import { tickBattle } from './battle/tick-battle';
import { holdMenuKey } from './controls/keys';
import { walkPlayer } from './overworld/player/walking';
import { saver } from './run/saver';

/** What comes first on every game tick. */
export function tick(): void {
  if (game.timer) saver.time++;
  if (battle.active) tickBattle();
  holdMenuKey();
  walkPlayer();
}
