/*
 * Walks one run through three puzzles in a row and checks that the plot has moved on at the end.
 * Each gate has to open before the next room can be entered, so a puzzle that fails stops the walk
 * there.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, openRun } from './driver';
import { Traveller } from './driver/traveller';

// Along the road on which a machine stands before every gate, with a mistake at the first one.

afterAll(closeBrowser);

test('whoever follows the wire, looks behind the tree and reads the numbers gets past all three gates', async () => {
  const game = await openRun({ n: { hp: 20, plot: 23 }, s: { name: 'Ode', room: 's_puzzle1' } });
  const ode = new Traveller(game);
  await game.ask(({ player }) => void player.position.set(340, 100));
  // Touches the towers one after another in the order given, then waits until the traveller is
  // free and three ticks more.
  const touch = async (board: string, ...towers: string[]) => {
    for (const tower of towers) await ode.examine('brumewick', board, tower);
    // The light runs to the gate.
    await ode.free();
    await game.ticks(3);
  };

  await touch('puzzlechip', '3', '4');
  // The first try, 3 and 4, is the mistake. The wait comes before the right order, 3, 2, 1, is
  // begun.
  await game.ticks(60);
  await touch('puzzlechip', '3', '2', '1');
  await ode.enter('s_puzzle2');
  await ode.reach({ place: { x: 70, y: 110 } });
  await ode.read();
  await touch('puzzlechip', '6', '2', '3');
  await ode.examine('brumewick', 'trickswitch');
  await touch('puzzlechip', '1', '4', '5');
  await ode.read();
  await ode.enter('s_jenga');
  await ode.enter('s_pacing');
  await ode.enter('s_puzzle3');
  await touch('puzzle3', 'r2', 'c1', 'c2', 'c4', 'r4', 'c2', 'r1', 'c3', 'r3', 'c3');
  await ode.enter('s_greater');

  // The run began at 23. A lower bound is enough here, as the rooms on the way may take the plot
  // further.
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBeGreaterThanOrEqual(27);
  expect(game.errors).toEqual([]);
  await game.close();
});
