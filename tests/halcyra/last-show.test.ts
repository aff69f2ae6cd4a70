/*
 * Plays one run from the room before the last show to the lift after it: talk, a walk into the
 * battle, a fight cut short by an event, and talk again. The steps share one game, so each starts
 * from where the last one left off.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('the last show takes off, and afterwards the scientist walks the player to the lift', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.gunner }, s: { name: 'Ode', room: 'a_core_suspense' } });
  const you = new Traveler(game);
  await you.read();
  await you.enter('a_core_battle');
  await you.walk({ place: { x: 160, y: 180 } });
  await you.read();
  // Checked before the exit event, since afterwards an inactive battler couldn't prove that the
  // fight had begun.
  expect(await game.ask(({ battler, SAVE }) => [battler.active, SAVE.data.n.plot])).toEqual([true, at.lastShow]);
  // Ends the fight at once: how the audience votes isn't tested here.
  await game.ask(({ events }) => void events.fire('exit'));
  await you.read();
  await you.enter('a_core_exit2');
  expect(await you.place()).toMatchObject({ plot: at.coreEnd, room: 'a_core_exit2', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});
