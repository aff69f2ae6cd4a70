import { KintarRenderer } from '#engine/scene';
import type { LayerName } from '../records';
import { events } from './events';
import { game } from './game';

/** Draws the game, on a logical screen of 320 x 240. */
export const renderer = new KintarRenderer<LayerName>({
  area: { x: 0, y: 0, width: 640, height: 480 },
  auto: false,
  height: 480,
  layers: { base: ['fixed'], below: [], main: ['vertical'], above: [], menu: ['fixed'] },
  scale: 2,
  width: 640,
  wrapper: '#wrapper',
});

/** Starts the renderer, the first time it is called. */
export function init(): void {
  if (game.init) return;
  game.init = true;
  renderer.start();
  events.fire('init');
}
