import { KintarKeyboardInput } from '#engine/input';
import { events } from './events';

/** The keys of the game, by their places on the keyboard. Touch buttons and gamepads press the same ones. */
export const keys = {
  altKey: KintarKeyboardInput.create('AltLeft', 'AltRight', 'Backquote'),
  downKey: KintarKeyboardInput.create('ArrowDown', 'KeyS', 'Numpad5'),
  interactKey: KintarKeyboardInput.create('KeyZ', 'Enter', 'Numpad1'),
  leftKey: KintarKeyboardInput.create('ArrowLeft', 'KeyA', 'Numpad4'),
  menuKey: KintarKeyboardInput.create('KeyC', 'ControlLeft', 'ControlRight', 'Numpad3'),
  quitKey: KintarKeyboardInput.create('Escape'),
  rightKey: KintarKeyboardInput.create('ArrowRight', 'KeyD', 'Numpad6'),
  shiftKey: KintarKeyboardInput.create('ShiftLeft', 'ShiftRight'),
  specialKey: KintarKeyboardInput.create('KeyX', 'ShiftLeft', 'ShiftRight', 'Numpad2'),
  upKey: KintarKeyboardInput.create('ArrowUp', 'KeyW', 'Numpad8'),
};

/** Lets go of all keys. A box of the browser keeps to itself that they are released while it is open. */
export function releaseKeys(): void {
  events.fire('release');
  for (const key of KintarKeyboardInput.inputs) for (const token of [...key.state]) key.up(token);
}
