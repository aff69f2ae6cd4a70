// Runs for each test file of the areas: the next one finds the game as if it had just been loaded.
import { afterAll, vi } from 'vitest';
import { battler, keyState } from '#framework';
import { atlas, game, renderer } from '#game/core';
import { SAVE } from '#game/save';

afterAll(() => {
  vi.restoreAllMocks();
  battler.reset();
  battler.active = false;
  atlas.switch(null);
  renderer.clear('base', 'below', 'main', 'above', 'menu');
  renderer.stop();
  for (const key of Object.keys(keyState)) keyState[key as keyof typeof keyState] = false;
  Object.assign(game, { input: true, movement: false, room: '', text: '' });
  Object.assign(SAVE, { hostages: {}, ready: true, state: {} });
  localStorage.clear();
});
