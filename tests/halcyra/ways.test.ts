/*
 * Checks four ways of getting about: by river taxi, by lift, around a corner on foot, and back
 * into a room already visited. Each test opens a run of its own with a plot value and a starting
 * room, moves the player, then compares the room, the position or the music. Nothing is shared
 * between them but the browser, which is closed at the very end.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('the river taxi carries the player to another dock, where they get off', async () => {
  const game = await openRun({ n: { plot: at.hotel }, s: { name: 'Ode', room: 'f_taxi' } });
  const ode = new Traveler(game);
  await ode.free();
  // On board, before the ferryman.
  await game.ask(({ player }) => {
    player.position.set(148, -17);
    player.face = 'left';
  });
  await game.ticks(2);
  await game.press('KeyZ');
  await ode.read(1);
  expect((await ode.place()).room).toBe('s_taxi');
  expect(await ode.walk({ interact: ['brumewick', 'telescope'] })).toBe(true);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the lift stays where it has gone, and lets the player out there', async () => {
  const game = await openRun({ n: { plot: at.craftShowEnd }, s: { name: 'Ode', room: 'a_elevator1' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.enter('a_lift');
  await ode.examine('halcyra', 'lift');
  await ode.read();
  await game.until(({ game }) => game.menu);
  await ode.walk({ trigger: ['halcyra', 'elevator'] });
  // Waits for some other room, not for the right one, so that a wrong stop shows up as a plain
  // mismatch in the next line.
  await game.until(({ game }) => game.room !== 'a_lift');
  expect((await ode.place()).room).toBe('a_elevator2');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the corner beside the stairs to a jet pad lets go of whoever comes in from the side', async () => {
  const game = await openRun({ n: { plot: at.hotel }, s: { name: 'Ode', room: 'a_path2' } });
  const ode = new Traveler(game);
  await ode.free();
  await game.ask(({ player }) => void player.position.set(60, 391));
  // From x 60 the two holds to the right must gain more than 90 together to pass the check at 150,
  // so a player who sticks in the corner fails it.
  for (const way of ['ArrowRight', 'ArrowDown', 'ArrowRight']) {
    await game.hold(way, 30);
  }
  expect((await ode.place()).x).toBeGreaterThan(150);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a killer who comes back to the booth hears no more of the music than on the rest of the way', async () => {
  const kills = { kills_brumewick: 13, kills_foundry: 11, kills_halcyra: 5, kills_wastelands: 16 };
  const state = {
    b: { genocide: true },
    n: { ...kills, plot: at.secondCorridor },
    s: { name: 'Ode', room: 'a_pacing' },
  };
  const game = await openRun(state);
  const heard: unknown[] = [];
  for (const room of ['a_gribb', 'a_pacing', 'a_gribb'] as const) {
    await game.skipTo(room, 'left', 100, 80);
    // Without any music the optional chaining gives undefined, which doesn't equal the expected
    // track, so silence counts as false too.
    heard.push(await game.ask(({ game, music }) => game.music?.daemon === music.halcyraEmpty));
  }
  expect(heard).toEqual([true, true, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});
