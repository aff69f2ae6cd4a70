/*
 * Sends a run with little health and its own gear through the archive, from falling asleep to the
 * exit that doesn't let go. The steps build on each other: each hall is entered from the one
 * before.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';
import { Traveller } from './driver/traveller';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

const halls = [1, 2, 3, 4, 5, 6].map(memory => `c_archive_path${memory}`);

test('whoever has hurt nobody and says yes falls asleep awake, meets rings that stay shut, and finds no way out', async () => {
  game = await openRun({ n: { hp: 17, plot: 71, plot_date: 2.1 }, s: { armor: 'spacesuit', weapon: 'spanner' } });
  const guest = new Traveller(game);
  // The teleport isn't waited for here; the next line waits until the room has changed and the
  // player can move.
  await game.ask(({ teleport }) => void teleport('c_exit', 'up', 120, 70));
  await game.until(({ game }) => game.room === 'c_exit' && game.movement);
  await guest.walk({ trigger: ['citadel', 'final'] });
  await guest.read();
  expect(await guest.place()).toMatchObject({ room: 'c_archive_start', x: 50, y: 430 });
  const belongings = () =>
    game.ask(({ SAVE: { data, storage } }) => [data.n.hp, data.s.armor, data.s.weapon, storage.inventory.size]);
  // The run began with 17 health, a spacesuit and a spanner, so these values show that the archive
  // has put its own in their place.
  expect(await belongings()).toEqual([20, 'archive_armor', 'archive_weapon', 0]);

  await guest.enter(halls[0]);
  await guest.enter(halls[1]);
  await guest.walk({ place: { x: 130, y: 160 } });
  await guest.free();
  // The walk to (130, 160) ends at (460, 290), still in the second hall.
  expect(await guest.place()).toMatchObject({ room: halls[1], x: 460, y: 290 });
  for (const hall of [...halls.slice(2), 'c_archive_exit']) await guest.enter(hall);
  await guest.walk({ interact: ['citadel', 'exitarchive'] });
  await game.press('KeyZ');
  expect(await game.read()).toContain('STILL BEING REMEMBERED');
  expect(game.errors).toEqual([]);
});
