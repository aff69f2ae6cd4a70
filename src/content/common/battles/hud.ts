import { filters } from '#assets';
import { atlas, events } from '#game/core';

/** Gives the buttons an edge for this battle, so that they stand out from what is behind them. */
export function edgeHud(): void {
  const hud = atlas.navigators.of('battlerAdvanced').objects[3];
  hud.area = { x: 0, y: 400, width: 640, height: 80 };
  hud.filters = [filters.outline];
  events.on('battle-exit').then(() => {
    hud.area = undefined;
    hud.filters = [];
  });
}
