import { KintarRenderer } from '#engine/scene';

/**
 * What the panel is drawn on: a sheet over the game's picture and the room to the right of it, clear where nothing is
 * drawn. Its clock is its own, so it runs on while the game stands still, and rests while the panel is closed.
 */
export const screen = new KintarRenderer({
  auto: false,
  height: 480,
  layers: { main: ['fixed'] },
  width: 960,
  wrapper: '#wrapper',
});

/** Where the game's picture ends and the panel begins. */
export const EDGE = 640;
