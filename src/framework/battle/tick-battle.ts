import { heartMoves } from './ability';
import { heal } from './player/heal';
import { battle } from './state';

/** One game tick of a battle, before the heart moves. */
export function tickBattle(): void {
  battle.SOUL.metadata.ticked = false;
  const { hpboost, regen } = battle;
  if (!heartMoves() || regen.time <= 0 || ++regen.value < regen.time) return;
  // The tick that heals counts for the next time as well, so only the first wait is a full one.
  regen.value = 1;
  heal(1, false);
  hpboost.magic--;
  battle.sparkle = true;
}
