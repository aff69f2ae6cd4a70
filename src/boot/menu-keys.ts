import type { Direction } from '#engine/input';
import { atlas, game, keys, renderer } from '#game/core';
import { battler, keyState } from './parts';
import { shortcutChord } from './shortcuts';

const directions: readonly Direction[] = ['up', 'down', 'left', 'right'];

/** What is read on every tick comes ahead of its readers, and after the gamepad, which presses the keys. */
const EARLY = Number.MIN_SAFE_INTEGER;

/** Whether there is a menu that the keys act on. */
const inMenu = () => game.input && game.interact && atlas.target !== null && (!game.movement || battler.active);

/** Joins the keys to the open menu, and tells the game on every tick which of them are held. */
export function bindMenuKeys(): void {
  for (const direction of directions) {
    keys[`${direction}Key`].on('down', () => {
      if (shortcutChord.held()) shortcutChord.type(direction);
      else if (inMenu()) atlas.seek(direction);
    });
  }
  keys.interactKey.on('down', () => {
    if (inMenu()) atlas.next();
  });
  keys.specialKey.on('down', () => {
    if (inMenu()) atlas.prev();
  });

  renderer.on('tick', { priority: EARLY, listener: sampleKeys });
  renderer.on('pre-render', { priority: EARLY, listener: followCamera });
}

function sampleKeys(): void {
  const free = !shortcutChord.held();
  keyState.down = free && keys.downKey.active();
  keyState.interact = free && keys.interactKey.active();
  keyState.left = free && keys.leftKey.active();
  keyState.menu = free && keys.menuKey.active();
  keyState.right = free && keys.rightKey.active();
  keyState.special = free && keys.specialKey.active();
  keyState.up = free && keys.upKey.active();
}

function followCamera(): void {
  if (!renderer.freecam) renderer.position.set(game.camera.position);
}
