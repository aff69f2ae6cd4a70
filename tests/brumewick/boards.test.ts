/*
 * Walks through the three gates of the puzzle road in one run, stepping on numbered chips at the
 * first two and lighting tiles at the third. Each gate is proved open by entering the room behind
 * it.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { lightTiles, touch } from '../story/brumewick';

// Along the road on which a machine stands before every gate, with a mistake at the first one.

afterAll(closeBrowser);

test('whoever follows the wire, looks behind the tree and reads the numbers gets past all three gates', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.dogCouple }, s: { name: 'Ode', room: 's_bros' } });
  const ode = new Traveler(game);
  await game.skipTo('s_puzzle1', 'up', 80, 250);
  // The wrong order comes first, and after 60 ticks the chips can be tried again from the
  // beginning.
  await touch(ode, 'puzzlechip', '3', '4');
  await game.ticks(60);
  await touch(ode, 'puzzlechip', '3', '2', '1');
  await ode.enter('s_puzzle2');
  await ode.goTo([70, 110]);
  await touch(ode, 'puzzlechip', '6', '2', '3');
  // The switch lies between the two halves of the order.
  await ode.examine('brumewick', 'trickswitch');
  await touch(ode, 'puzzlechip', '1', '4', '5');
  await ode.enter('s_jenga', 's_pacing');
  await lightTiles(ode);
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBeGreaterThanOrEqual(at.tiles);
  expect(game.errors).toEqual([]);
  await game.close();
});
