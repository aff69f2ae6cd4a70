/*
 * Builds the renderer for the selector, with a gray room picture under the menus, and returns the
 * controls for it. `start` runs it and fades it in, `tear` sets a deadline that the tick listener
 * checks to swap the room's filters, and `stop` ends it. Both filter lists share one gray filter,
 * so the room stays gray while torn.
 */
import { ColorMatrixFilter } from 'pixi.js';
import { content, filters } from '#assets';
import { KintarObject, KintarRectangle, KintarRenderer, KintarSprite } from '#engine/scene';
import { rooms } from '#game/core';
import { gamepadder } from '../parts';

const area = { x: 0, y: 0, width: 640, height: 480 };

/** The selector's renderer, with what lies behind the menus. */
export function createScreen() {
  const renderer = new KintarRenderer<'below' | 'main' | 'menu'>({
    alpha: 0,
    area,
    auto: false,
    filters: [filters.crt],
    height: 480,
    layers: { below: [], main: [], menu: [] },
    position: { x: 160, y: 120 },
    scale: 2,
    width: 640,
    wrapper: '#wrapper',
  });
  const grey = new ColorMatrixFilter();
  grey.blackAndWhite(false);
  const calm = [grey];
  const torn = [grey, filters.glitch];
  const room = new KintarObject({ area, filters: calm, objects: rooms.of('_').layers.below?.slice(0, 1) });
  let tornUntil = 0;

  renderer.attach(
    'below',
    new KintarSprite({ alpha: 0.25, frames: [content.ieSplashBackground], priority: -2, scale: 0.5 }),
    new KintarRectangle({ border: 20, size: { x: 320, y: 240 }, stroke: 0 }),
    room,
  );
  renderer.on('tick', { priority: -Infinity, listener: () => gamepadder.update() });
  renderer.on('tick', () => {
    filters.crt.time += 0.5;
    // With `tear` called at time 1000, `tornUntil` is 1200: a tick at 1199 still shows the glitch,
    // one at 1200 does not. Another call moves the deadline instead of adding to it.
    const tearing = renderer.time < tornUntil;
    if (tearing) filters.glitch.refresh();
    room.filters = tearing ? torn : calm;
  });

  return {
    renderer,
    /** Tears the room's picture for a moment. */
    tear(): void {
      tornUntil = renderer.time + 200;
    },
    start(): void {
      filters.crt.time = 0;
      renderer.start();
      void renderer.alpha.modulate(renderer, 200, 1);
    },
    stop(): void {
      renderer.stop();
      // The room keeps its objects for the game.
      room.objects = [];
    },
  };
}
