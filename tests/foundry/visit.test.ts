/*
 * Plays the visit to the captain's house and the fight that flirting can end. A Traveler walks and
 * examines, and beGuest carries the run through the longer scenes of the visit. The state is read
 * between the steps, since each step of the evening depends on the one before.
 */
import { afterAll, expect, test } from 'vitest';
import { at, cup, evening } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { beGuest } from '../story/foundry';

afterAll(closeBrowser);

test('whoever calls on the captain gets a drink, loses her a house, and walks out through a door that stays shut', async () => {
  const game = await openRun({
    n: { hp: 20, plot: at.captain, plot_date: evening.osbrickEnd },
    s: { name: 'Ode', room: 'f_hub' },
  });
  const ode = new Traveler(game);
  await ode.enter('f_nereth');
  await ode.examine('foundry', 'nrtdate');
  await ode.read();
  await ode.enter('f_kitchen');
  await ode.examine('foundry', 'nrtdate', 'sit');
  await beGuest(ode);
  // Room, drink and stage of the evening are read together: the second scene must change the room
  // and the stage but keep the punch.
  const progress = () => game.ask(({ game, SAVE }) => [game.room, SAVE.data.n.nereth_drink, SAVE.data.n.plot_date]);
  expect(await progress()).toEqual(['f_kitchen', cup.punch, evening.doorOpen]);

  await ode.examine('foundry', 'nrtdate', 'fish');
  await beGuest(ode);
  expect(await progress()).toEqual(['f_nereth', cup.punch, evening.captainEnd]);
  await ode.examine('foundry', 'nerethhouse');
  await ode.read();
  await game.hold('ArrowUp', 30);
  // After 30 ticks of pushing upwards the room is still the same, so the door didn't open.
  expect(await game.ask(({ game }) => game.room)).toBe('f_nereth');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the third compliment of somebody charming ends the fight with the captain', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.captain }, s: { name: 'Ode', room: 'f_hub' } });
  const ode = new Traveler(game);
  await game.ask(({ battler, groups, player, world }) => {
    // Sets the charm to 15 before the encounter begins, instead of earning it.
    Object.defineProperty(world, 'flirt', { value: 15 });
    // The encounter isn't awaited, because the test has to read and act while it runs.
    void battler.encounter(player, groups.datenereth, { notify: false });
  });
  await ode.read();
  for (const _ of [1, 2, 3]) await ode.act(1);
  expect(await game.ask(({ battler, SAVE }) => [battler.active, SAVE.data.b.flirt_nereth])).toEqual([false, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});
