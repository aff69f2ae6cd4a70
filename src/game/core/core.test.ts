/*
 * Exercises the core's shared objects in the page, with the fixture's host behind them. The
 * fixture is imported before the core, so the host already stands there when the core loads. Those
 * objects live as long as the module: the hooks reset just the launch parameters and the address,
 * and whatever else a test changes stays for the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KintarAtlas } from '#engine/input';
import { answers, host } from '#game/core/host.fixture';
import { dialog, events, freetext, game, Hold, init, param, params, reload, reload_full, renderer, speech } from '.';

const address = location.href;
beforeEach(() => {
  // The keys are copied first, since deleting while iterating would skip entries.
  for (const key of [...params.keys()]) params.delete(key);
});
afterEach(() => {
  history.replaceState(null, '', address);
});

/**
 * `reload` gives `xxx` a random value, so it can't be compared.
 */
const given = () => [...params].filter(([key]) => key !== 'xxx');

test('launch parameters keep their order and the rest of the address', () => {
  history.replaceState(null, '', '#here');
  for (const key of ['fast', 'xxx', 'namespace']) param(key, '');
  // Setting a present key keeps its place, so `namespace` stays behind `xxx`.
  param('namespace', 'TIMELINES~1');
  param('fast');
  expect(location.href.slice(location.href.indexOf('?'))).toBe('?xxx=&namespace=TIMELINES%7E1#here');
});

test('a reload takes the parameters along, a full one only the developer panel', () => {
  param('namespace', 'TIMELINES~1');
  param('developer', '');
  // `invisible` isn't passed: with a host present it follows `fast`.
  reload(true);
  expect(given()).toEqual([
    ['namespace', 'TIMELINES~1'],
    ['developer', ''],
    ['fast', ''],
    ['invisible', ''],
  ]);
  expect([host.exec.mock.lastCall, game.reload]).toEqual([['reload'], true]);
  reload_full();
  expect(given()).toEqual([['developer', '']]);
});

test('where the host gives no answer, the page asks', async () => {
  const box = { buttons: ['Cancel', 'OK'], title: 'Save', message: 'Sure?' };
  const confirm = vi.spyOn(window, 'confirm').mockReturnValue(true);
  vi.spyOn(window, 'alert').mockReturnValue();
  // Without an entry in `answers` the host gives undefined, so the page's box decides: true
  // becomes 1, an alert's undefined 0.
  expect([await dialog.message(false, 'confirm', box), await dialog.message(true, 'alert', box)]).toEqual([1, 0]);
  confirm.mockReturnValue(false);
  expect(await dialog.message(false, 'confirm', box)).toBe(0);
  answers['dialog.message'] = Promise.resolve(1);
  expect(await dialog.message(false, 'confirm', box)).toBe(1);
  // The host's 1 came first the last time, so no third box opened.
  expect(confirm).toHaveBeenCalledTimes(2);
});

test('typed text passes the filter, a composition is read at its end', () => {
  const type = (text: string) => {
    freetext.input.value = text;
    freetext.handle();
    return freetext.value;
  };
  const seen: string[] = [];
  const filter = (character: string) => /\p{L}/u.test(character);
  freetext.enable(new KintarAtlas(), { value: 'a', filter, update: () => seen.push(freetext.value) });
  // Still warming up: the "z" is dropped and `update` isn't called.
  expect([game.input, type(' z')]).toEqual([false, 'a']);
  freetext.warmup = false;
  // The filter drops "1". An empty field removes one whole character, even 𝒷 with its two UTF-16
  // units.
  expect([type(' 1𝒷c'), type(''), type('')]).toEqual(['a𝒷c', 'a𝒷', 'a']);
  freetext.compose = true;
  expect(type(' h')).toBe('a');
  freetext.compose = false;
  expect([type(' 한'), freetext.input.value]).toEqual(['a한', ' ']);
  expect(seen).toEqual(['a', 'a𝒷c', 'a𝒷', 'a', 'a한']);
  freetext.disable();
  expect([game.input, type(' x')]).toEqual([true, 'a한']);
});

test('the renderer starts once', () => {
  const started = vi.fn();
  events.on('init', started);
  init();
  init();
  expect(started).toHaveBeenCalledTimes(1);
  renderer.stop();
});

test('whoever shows the speaking face hears of every change', () => {
  const holder = vi.fn();
  speech.holders.push(holder);
  speech.state.face = null;
  // The same value again still counts, as the setter doesn't compare.
  speech.state.face = null;
  expect(holder).toHaveBeenCalledTimes(2);
});

test('whether the player walks after something is settled while it lasts', () => {
  const hold = new Hold();
  game.movement = true;
  // Ignored, because the hold isn't taken yet.
  hold.movement = false;
  expect(game.movement).toBe(true);
  hold.active = true;
  // Now it takes the hold behind `game.movement`, which remains when this one is given back.
  hold.movement = false;
  hold.active = false;
  expect(game.movement).toBe(false);
});
