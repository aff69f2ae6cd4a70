/*
 * Plays one short run in the lab: the player is freed, examines a character and reads what
 * follows, which must be two lines, with no errors collected by the game.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('the scientist at her desk answers whoever comes up behind her', async () => {
  const game = await openRun({ n: { plot: at.tessop }, s: { name: 'Ode', room: 'a_lab_main' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.examine('halcyra', 'lablizard');
  await game.until(({ atlas }) => atlas.target !== null);
  await ode.read();
  // The count is exact, so a line added to this dialogue fails here.
  expect(ode.lines).toHaveLength(2);
  expect(game.errors).toEqual([]);
  await game.close();
});
