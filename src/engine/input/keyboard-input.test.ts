/*
 * Sends key events to `window` and checks which inputs they press, in what order, and how long
 * those stay held. Inputs made by `create` stay in the shared list after their test, so a test
 * looks only at inputs of its own.
 */
import { expect, test } from 'vitest';
import { KintarKeyboardInput } from './keyboard-input';

const press = (code: string, repeat = false) => window.dispatchEvent(new KeyboardEvent('keydown', { code, repeat }));
const release = (code: string) => window.dispatchEvent(new KeyboardEvent('keyup', { code }));

test('the keyboard presses every input of a key, once for each key held', () => {
  const log: string[] = [];
  const record = (name: string, input: KintarKeyboardInput) =>
    input
      .on('down', token => log.push(`${name}+${String(token)}`))
      .on('up', token => log.push(`${name}-${String(token)}`));
  const shift = record('shift', KintarKeyboardInput.create('ShiftLeft', 'ShiftRight'));
  record('special', KintarKeyboardInput.create('ShiftLeft', 'KeyX'));
  // Made by `new`, it is not in the list that the key events go through, so the expected log has
  // no entry for it.
  record('deaf', new KintarKeyboardInput('ShiftLeft'));

  press('ShiftLeft');
  // Dropped because the code is already in `state`; the listener does not look at `repeat`.
  press('ShiftLeft', true);
  press('ShiftRight');
  release('ShiftLeft');
  expect(shift.active()).toBe(true);
  release('ShiftRight');
  release('ShiftRight');
  expect(shift.active()).toBe(false);
  expect(log).toEqual([
    'shift+ShiftLeft',
    'special+ShiftLeft',
    'shift+ShiftRight',
    'shift-ShiftLeft',
    'special-ShiftLeft',
    'shift-ShiftRight',
  ]);
});

test('a touch button or a gamepad holds an input with a mark of its own', () => {
  const input = KintarKeyboardInput.create('KeyZ');
  const pad = Symbol('pad');
  input.down(pad);
  press('KeyZ');
  release('KeyZ');
  // `state` went from [pad] to [pad, 'KeyZ'] and back to [pad].
  expect(input.active()).toBe(true);
  input.up(pad);
  expect(input.active()).toBe(false);
});

test('a key is known by its place, whatever a German or a Czech keyboard has written on it', () => {
  const input = KintarKeyboardInput.create('KeyZ');
  window.dispatchEvent(new KeyboardEvent('keydown', { code: 'KeyY', key: 'z' }));
  expect(input.active()).toBe(false);
  window.dispatchEvent(new KeyboardEvent('keydown', { code: 'KeyZ', key: 'y' }));
  expect(input.active()).toBe(true);
});
