import { keys } from '#game/core';

const directions = [keys.upKey, keys.leftKey, keys.rightKey, keys.downKey];

/** Waits until the player presses a direction. With the alt key, directions spell commands and don't count. */
export function directionalInput(): Promise<void> {
  return new Promise(resolve => {
    const press = () => {
      if (keys.altKey.active()) return;
      for (const key of directions) key.off('down', press);
      resolve();
    };
    for (const key of directions) key.on('down', press);
  });
}
