/*
 * Drives the game's key objects against one registered menu, to check when a direction spells a
 * command and when it moves the cursor. The bindings are made once for both tests; the mocks'
 * calls, the target and the cursor are set back before each.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarNavigator } from '#engine/input';
import { atlas, game, keys, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { battler, bindKeys, keyState, panel } from './parts';
import { bindShortcuts } from './shortcuts';

type Key = keyof typeof keys;

const activate = vi.spyOn(panel, 'activate');
const next = vi.fn();
const menu = new KintarNavigator({ grid: [['first', 'second', 'third']], next });
atlas.navigators.register('menu', menu);
bindKeys();
bindShortcuts();

const hold = (key: Key) => keys[key].down('');
const free = (key: Key) => keys[key].up('');
function tap(...names: Key[]): void {
  for (const key of names) {
    hold(key);
    free(key);
  }
}

beforeEach(() => {
  vi.clearAllMocks();
  atlas.target = 'menu';
  menu.setpos();
});

test('directions spell one command each time the chord is held, and nothing else', () => {
  hold('altKey');
  // The first two directions make `ud` and activate the panel; the next two make `udud`, which
  // names nothing. The cursor stays, yet the interact key still reaches the menu.
  tap('upKey', 'downKey', 'upKey', 'downKey', 'interactKey');
  hold('rightKey');
  renderer.tick();
  expect([activate.mock.calls.length, menu.selection(), next.mock.calls.length]).toEqual([1, 'first', 1]);
  expect(keyState.right).toBe(false);
  free('altKey');
  renderer.tick();
  expect(keyState.right).toBe(true);
  free('rightKey');
  // Letting go of altKey emptied the code, so `ud` counts again under the other key.
  hold('menuKey');
  tap('upKey', 'downKey');
  free('menuKey');
  expect(activate).toHaveBeenCalledTimes(2);
});

test('directions move the open menu, unless the player walks', () => {
  SAVE.ready = true;
  hold('menuKey');
  tap('downKey');
  free('menuKey');
  game.movement = true;
  tap('downKey');
  expect(menu.selection()).toBe('second');
  battler.active = true;
  tap('downKey');
  expect(menu.selection()).toBe('third');
});
