/*
 * Starts runs at a chosen room and plot, puts the player where a scene begins, and compares what
 * the page reports with what the scene should leave behind. Each test opens its own game through
 * `begin`, lets ticks or a condition pass, and then reads the state with `ask`. The browser is
 * shared by the tests and goes only after the last of them.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';

afterAll(closeBrowser);

/**
 * The defaults stand before the caller's values, so `run.n` may replace `hp`. Naming `n` and `s`
 * again after `...run` keeps a partial object from wiping out the defaults.
 */
const begin = (room: string, run: { b?: object; n?: object; s?: object } = {}) =>
  openRun({ ...run, n: { hp: 20, ...run.n }, s: { name: 'Ode', room, ...run.s } });

const go = async (game: Game, room: string, x: number, y: number) => {
  await game.ask(({ teleport, world }, at) => void teleport(at.room as 'f_view', 'right', at.x, at.y, world), {
    room,
    x,
    y,
  });
  // `void` drops the result of the teleport, so arrival is judged here: the room has changed and
  // the picture is fully opaque again.
  await game.until(({ game, renderer }, room) => game.room === room && renderer.alpha.value === 1, room);
};

test('Bimm takes the second button before the statue, which remembers a tune until somebody steps off', async () => {
  const game = await begin('f_quavra', { b: { f_state_bimm_statue: true }, n: { plot: 41 } });
  await go(game, 'f_statue', 200, 150);
  await game.until(({ bimmo }) => bimmo.metadata.interact);
  // Missing music counts as stopped, so an expected `false` also proves that the room has a track.
  const hears = () =>
    game.ask(({ game, music }) => [music.memory.instances.length, game.music?.stopped ?? true, game.menu] as const);
  expect(await hears()).toEqual([0, false, true]);
  await game.ask(({ player }) => void player.position.set(170, 110));
  await game.ticks(30);
  await game.picture('foundry-statue');
  expect(await hears()).toEqual([1, true, false]);
  await game.ask(({ player }) => void player.position.set(170, 150));
  await game.ticks(30);
  expect(await hears()).toEqual([0, false, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the vision lasts until its room is left, and comes back with the player', async () => {
  const game = await begin('f_truth', { n: { plot: 41 } });
  const sees = () =>
    game.ask(({ game, music, renderer }) => [
      renderer.filters.length,
      music.splendor.instances.length,
      game.music?.rate.value,
    ]);
  const before = await sees();
  await game.ask(({ events }) => void events.fire('use', 'artifact', 0));
  await game.ticks(120);
  await game.picture('foundry-vision');
  expect(await sees()).toEqual([Number(before[0]) + 1, 1, 0]);
  await go(game, 'f_piano', 160, 200);
  await game.ticks(30);
  expect(await sees()).toEqual(before);
  // The artifact isn't used a second time, so whatever is seen now was brought back by entering
  // the room.
  await go(game, 'f_truth', 160, 160);
  expect(await sees()).toEqual([Number(before[0]) + 1, 1, 0]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('Bimm runs ahead to see the city, and catches up with whoever goes on', async () => {
  const game = await begin('f_path', { n: { plot: 41 } });
  await go(game, 'f_view', 300, 100);
  await game.ticks(10);
  await game.ask(({ player }) => void player.position.set(420, 100));
  await game.until(({ bimmo }) => bimmo.metadata.interact);
  await game.ticks(30);
  await game.picture('foundry-view');
  const look = await game.ask(({ bimmo, player }) => [bimmo.x, bimmo.y, bimmo.face, player.tint]);
  expect(look.slice(0, 3)).toEqual([500, 85, 'up']);
  await game.hold('ArrowRight');
  await game.until(({ player }) => player.x > 700);
  await game.release('ArrowRight');
  await game.until(({ bimmo }) => !bimmo.metadata.override);
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot_bimm)).toBe(4);
  expect(game.errors).toEqual([]);
  await game.close();
});

test.each([
  [45, 12],
  [46, 0],
])('at plot %d the corridor of the chase goes on %d times more', async (plot, times) => {
  const game = await begin('f_spear', { n: { plot } });
  await game.ask(({ player }) => void player.position.set(160, 90));
  await game.ticks(2);
  await game.hold('ArrowDown');
  // The way from 90 to 305 is 215 pixels, and each repeat adds 160. At 90 pixels a second, twelve
  // repeats take (215 + 1920) / 90, about 23.7 seconds, and none takes about 2.4.
  const seconds = await game.until(({ player }) => player.y > 305);
  // Three pixels a tick.
  expect(Math.round((seconds * 90 - 215) / 160)).toBe(times);
  await game.close();
});
