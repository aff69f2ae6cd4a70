// What the menu key and the special key do besides leading through an open menu.
import { atlas, game } from '#game/core';
import { useHeart } from '../battle/ability';
import { battle } from '../battle/state';
import { keyState } from '../overworld/player/key-state';
import { sidebarrer } from './sidebar/sidebarrer';

/** Opens the menu of the overworld, or from a battle's menu the settings, and closes them again. */
export function pressMenuKey(): void {
  keyState.menu = true;
  if (!game.input) return;
  if (battle.active) {
    if (useHeart()) return;
    if (atlas.target === 'frontEndSettings') atlas.prev();
    else if (atlas.target === 'battlerAdvanced' && battle.SOUL.alpha.value === 1) void sidebarrer.openSettings();
  } else if (game.menu) {
    if (atlas.target === 'sidebar') {
      atlas.prev();
    } else if (atlas.target === null && game.movement) {
      atlas.switch('sidebar');
    }
  }
}

/** Hurries those who talk while the bullets fly. */
export function pressSpecialKey(): void {
  keyState.special = true;
  if (game.input && game.movement && atlas.target === 'dialoguerBase') atlas.prev();
}
