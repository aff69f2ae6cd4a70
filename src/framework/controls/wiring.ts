import type { Direction } from '#engine/input';
import { events, keys, renderer } from '#game/core';
import { keyState } from '../overworld/player/key-state';
import { gamepadder } from './pad/gamepadder';
import { releaseMobileControls } from './touch/controls';

const directions: readonly Direction[] = ['up', 'down', 'left', 'right'];

/** Joins fingers and gamepads to the game. */
export function wireControls(): void {
  for (const direction of directions) {
    keys[`${direction}Key`].on('down', () => {
      // Held for a command, the directions spell its name.
      if (!keys.altKey.active()) keyState[direction] = true;
    });
  }
  events.on('release', releaseMobileControls);
  events.on('release', gamepadder.reset);
  renderer.on('tick', { priority: -Infinity, listener: gamepadder.update });
  addEventListener('gamepadconnected', ({ gamepad }) => gamepadder.connect(gamepad));
  addEventListener('gamepaddisconnected', ({ gamepad }) => gamepadder.disconnect(gamepad));
}
