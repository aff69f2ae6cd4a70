import { game } from '#game/core';
import { tickBattle } from './battle/regeneration';
import { battle } from './battle/state';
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
