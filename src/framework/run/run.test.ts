/*
 * Checks what a save stores, which marks gold leaves, and when loading stops the clock of played
 * time. The tests share `SAVE`, `saver` and `realClock`; the hook clears only the storage and the
 * save's state, so the saver's time and the clock keep what an earlier test has set.
 */
import { beforeEach, expect, test } from 'vitest';
import { KintarUtils } from '#engine/core';
import { events, game, rng } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { antifreeze, loadUncounted, realClock } from './real-clock';
import { saver } from './saver';

beforeEach(() => {
  localStorage.clear();
  SAVE.ready = true;
  SAVE.state = {};
});

test('a save holds where the run stands, and what listeners add to it', () => {
  saver.time = 99;
  rng.attack.value = 7;
  // `save` fires this event before it writes, so the plot set here must be in the stored data.
  events.on('save', () => {
    SAVE.data.n.plot = at.longRoomCrossed;
  });
  saver.save('w_start');
  expect(JSON.parse(localStorage.getItem(SAVE.namespace)!)).toMatchObject({
    n: { base_attack: 7, plot: at.longRoomCrossed, time: 99 },
    s: { room: 'w_start' },
  });
  expect(saver.time_saved).toBe(99);
});

test('a save that the storage has no room for is no save', () => {
  saver.time = 100;
  // This is more than localStorage takes, so the write throws before `time_saved` is set.
  SAVE.data.s.name = 'x'.repeat(6_000_000);
  expect(() => saver.save('w_start')).toThrow();
  expect(saver.time_saved).not.toBe(100);
});

test('gold leaves a mark when it comes or goes, and only then', () => {
  const marks = () => [SAVE.flag.b._getg, SAVE.flag.b._useg];
  saver.gold = 0;
  expect(marks()).toEqual([false, false]);
  saver.gold += 5;
  expect(marks()).toEqual([true, false]);
  saver.gold--;
  expect([...marks(), saver.gold]).toEqual([true, true, 4]);
});

test('only the loading that outlasts a pause of the game is not counted as played', async () => {
  const counted: boolean[] = [];
  const loading = KintarUtils.hyperpromise();
  const pause = KintarUtils.hyperpromise();
  realClock.active = true;
  // The pause comes last, as `antifreeze` awaits the last promise first. The clock runs until the
  // pause ends, stands while the loading goes on, and then runs again.
  const wait = antifreeze([loading.promise, pause.promise]);
  const look = () => new Promise<void>(done => setTimeout(() => done(void counted.push(realClock.active))));
  await look();
  pause.resolve();
  await look();
  loading.resolve();
  await wait;
  await look();
  expect(counted).toEqual([true, false, true]);
});

test('loading that ends while the game restarts writes no time into what may be another save', async () => {
  const loading = KintarUtils.hyperpromise();
  const wait = loadUncounted(loading.promise);
  realClock.stop();
  game.reload = true;
  loading.resolve();
  await wait;
  game.reload = false;
  // The clock was left inactive because of `reload`, so these 120 frames, enough to write the time
  // twice, are ignored.
  realClock.update(120);
  realClock.stop();
  expect(localStorage.length).toBe(0);
});
