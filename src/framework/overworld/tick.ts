import { atlas, game, typer } from '#game/core';
import { heartMoves, useHeart } from '../battle/ability';
import { battle } from '../battle/state';
import { hurry } from './dialogue/reading';
import { heal } from './effects/heal';
import { keyState } from './player/key-state';
import { walkPlayer } from './player/walking';
import { saver } from './run/saver';

/** One game tick of the overworld, and of what battles share with it. */
export function tickOverworld(): void {
  if (game.timer) saver.time++;
  if (battle.active) {
    battle.SOUL.metadata.ticked = false;
    regenerate();
  }
  if (keyState.menu && game.interact && game.input && (!game.movement || battle.active) && rush()) return;
  walkPlayer();
}

function regenerate(): void {
  const { hpboost, regen } = battle;
  if (!heartMoves() || regen.time <= 0 || ++regen.value < regen.time) return;
  // The tick that heals counts for the next time as well, so only the first wait is a full one.
  regen.value = 1;
  heal(1, false);
  hpboost.magic--;
  battle.sparkle = true;
}

/** The menus whose text the menu key rushes through. */
const talking = new Set<string | null>([
  'dialoguerBase',
  'dialoguerBottom',
  'dialoguerTop',
  'shopText',
  'battlerSimple',
  'battlerAdvancedText',
]);

/** What holding the menu key does. Tells whether the heart has used it. */
function rush(): boolean {
  if (useHeart()) return true;
  if (!talking.has(atlas.target)) return false;
  hurry(typer);
  if (atlas.target === 'dialoguerBase') battle.multitext.typers.forEach(hurry);
  return false;
}
