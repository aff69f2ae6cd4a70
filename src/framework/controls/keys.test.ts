/*
 * Taps keys of the running game and checks what each tap sets off: a step in a menu, an act of the
 * heart or a held direction. The keys are bound once for all tests, so they share one game state,
 * and each test sets the parts that it depends on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarNavigator } from '#engine/input';
import { atlas, game, keyState, keys, renderer } from '#game/core';
import { battle } from '../battle/state';
import { bindKeys } from './keys';

type Key = keyof typeof keys;

const next = vi.fn();
const prev = vi.fn();
const menu = new KintarNavigator({ grid: [['first', 'second']], next, prev });
const useHeart = vi.spyOn(battle, 'activate_ability').mockReturnValue(true);
bindKeys();

/**
 * No tick passes between down and up, so only the down handler and `tapped` notice the key.
 */
function tap(key: Key): void {
  keys[key].down('');
  keys[key].up('');
}

beforeEach(() => {
  // Empties the counts only; `useHeart` goes on returning true.
  vi.clearAllMocks();
  atlas.navigators.register({ dialoguerBase: menu, dialoguerBottom: menu });
  menu.setpos();
  // Without this, `inOpenMenu` drops the press and neither spy of the menu is called.
  game.interact = true;
  battle.SOUL.alpha.value = 1;
});

test.for<[what: string, fights: boolean, free: boolean, open: string | null, key: Key, done: [number, number, number]]>(
  [
    ['goes on to the next line', false, false, 'dialoguerBottom', 'interactKey', [1, 0, 0]],
    ['shows the whole line', false, false, 'dialoguerBottom', 'specialKey', [0, 1, 0]],
    ['shows the whole line of somebody who talks to a walker', false, true, 'dialoguerBase', 'specialKey', [0, 1, 0]],
    ['confirms in the menu of a fight', true, false, 'dialoguerBottom', 'interactKey', [1, 0, 0]],
    [
      'lets the heart act while somebody talks, and them go on once',
      true,
      true,
      'dialoguerBase',
      'interactKey',
      [1, 0, 1],
    ],
    ['lets the heart act', true, true, null, 'menuKey', [0, 0, 1]],
  ],
)('a key %s', ([, fights, free, open, key, done]) => {
  battle.active = fights;
  game.movement = free;
  atlas.target = open;
  tap(key);
  expect([next, prev, useHeart].map(({ mock }) => mock.calls.length)).toEqual(done);
});

// The first tick finds the key up but still in `tapped`, which it then empties: true, then false.
test('a tap that is shorter than a tick counts for one', () => {
  battle.active = false;
  tap('leftKey');
  const held: boolean[] = [];
  const listener = () => held.push(keyState.left);
  renderer.on('tick', listener);
  renderer.tick();
  renderer.tick();
  renderer.off('tick', listener);
  expect(held).toEqual([true, false]);
});
