import { filters } from '#assets';
import { battleScreens } from '#framework';
import { events } from '#game/core';

/** Gives the buttons an edge for this battle, so that they stand out from what is behind them. */
export function edgeHud(): void {
  const { hud } = battleScreens.full;
  // With some room above, since the picture may shake.
  hud.area = { x: 0, y: 380, width: 640, height: 100 };
  hud.filters = [filters.outline];
  void events.on('battle-exit').then(() => {
    hud.area = undefined;
    hud.filters = [];
  });
}
