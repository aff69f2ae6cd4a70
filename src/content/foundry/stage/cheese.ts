/*
 * Hangs one tick listener on the table's picture, which starts a glitch at random while the player
 * can move and ends it once the index is back at 0.
 */
import { filters } from '#assets';
import { pictureWith } from '#content/common/stage';
import type { KintarAnimation } from '#engine/scene';
import { game, renderer } from '#game/core';

const watched = new WeakSet<KintarAnimation>();

/** Again and again the cheese table glitches, and shows other pictures for a moment. */
export function flickerTable(): void {
  const table = pictureWith('f_cheesetable');
  if (!table || watched.has(table)) return;
  watched.add(table);
  table.area = renderer.area;
  table.on('tick', () => {
    if (table.index > 0) filters.glitch.refresh();
    else if (table.active) {
      table.disable();
      table.filters = [];
    } else if (game.movement && Math.random() < 0.1) {
      // Index 0 would count as finished on the next tick.
      table.index = 1;
      table.enable();
      table.filters = [filters.glitch];
    }
  });
}
