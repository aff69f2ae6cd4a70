/*
 * Subscribes the touch controls and gamepadder to the game's events, and passes the browser's
 * gamepad connections on to the latter.
 */
import { events, renderer } from '#game/core';
import { gamepadder } from './pad/gamepadder';
import { releaseMobileControls } from './touch/controls';

/** Joins fingers and gamepads to the game. */
export function wireTouchAndGamepads(): void {
  events.on('release', releaseMobileControls);
  events.on('release', gamepadder.reset);
  const read = { priority: -Infinity, listener: gamepadder.update };
  renderer.on('tick', read);
  // The game-over screen sends ticks of its own, so the same reader is joined to them.
  events.on('game-over', screen => screen.on('tick', read));
  addEventListener('gamepadconnected', ({ gamepad }) => gamepadder.connect(gamepad));
  addEventListener('gamepaddisconnected', ({ gamepad }) => gamepadder.disconnect(gamepad));
}
