/*
 * Solves a hall of pylons by pushing them one axis at a time, and checks that the plot moves on
 * only with the last one in place. A save and a reload in between must keep the pylons where they
 * were pushed. A second run starts with the end already seen and walks through the third hall.
 */
import { afterAll, expect, test } from 'vitest';
import { at, rewound } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { push } from '../story/foundry';

afterAll(closeBrowser);

test('light is led from pylon to pylon until it ends on its mark, and stays there', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.firstBeams }, s: { name: 'Ode', room: 'f_puzzle2' } });
  const you = new Traveler(game);
  await you.free();
  await push(you, 'f_puzzlepylon2A', { y: 200 });
  await push(you, 'f_puzzlepylon2A', { x: 320 });
  await push(you, 'f_puzzlepylon2C', { y: 120 });
  await push(you, 'f_puzzlepylon2D', { y: 120 });
  await push(you, 'f_puzzlepylon2D', { x: 370 });
  await you.examine('foundry', 'puzzle2');
  await game.ticks(60);
  await game.picture('beams-nearly');
  await you.free();
  // Pylon B hasn't been pushed yet, so examining the puzzle must leave the plot as it was.
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(at.firstBeams);

  // After loading, the pylons stand where they were.
  await game.ask(({ saver }) => saver.save());
  await game.reload(true);
  expect(await game.ask(({ instance }) => instance('main', 'f_puzzlepylon2D')!.object.position.value())).toEqual({
    x: 370,
    y: 120,
  });
  await push(you, 'f_puzzlepylon2B', { x: 270 });
  await you.examine('foundry', 'puzzle2');
  await you.free();
  await game.ticks(20);
  await game.picture('beams-solved');
  await you.enter('f_story1');
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(at.secondBeams);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever has seen the end finds the third hall open, and Bimm in it', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.madDummy }, s: { name: 'Ode', room: 'f_prepuzzle' } });
  // The flag is set before the first step, so that the rooms entered later find it. The stage is
  // handed over as an argument instead of being read from the closure.
  await game.ask(({ SAVE }, stage) => void (SAVE.flag.n.neutral_zimble_stage = stage), rewound.over);
  const you = new Traveler(game);
  await you.free();
  await you.enter('f_puzzle3');
  expect(you.lines.join()).toContain('STAIRS');
  await you.enter('f_prespear');
  expect(game.errors).toEqual([]);
  await game.close();
});
