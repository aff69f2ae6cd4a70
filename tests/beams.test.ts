/*
 * Solves a puzzle of pylons by pushing them about, then checks in a second run that a later hall
 * is open. In the first test the pushes depend on each other, and one pylon is left out on purpose
 * so that the unsolved state can be examined, saved and loaded before the last push. Each test
 * opens and closes a game of its own.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';
import { Traveller } from './driver/traveller';

afterAll(closeBrowser);

type Way = 'Down' | 'Left' | 'Right' | 'Up';

/**
 * Reads the position from the running room, so the pylon has to be in the room that is loaded.
 */
const pylon = (game: Game, name: string) =>
  game.ask(({ instance }, name) => instance('main', `f_puzzlepylon${name}`)!.object.position.value(), name);

/** Stands before a pylon and pushes it until it is there. */
async function push(you: Traveller, name: string, way: Way, to: { x?: number; y?: number }) {
  // The position is read anew for each push, since an earlier one may have moved the pylon.
  const { x, y } = await pylon(you.game, name);
  // A step away from it, they come nearer as they push.
  const [dx, dy] = { Down: [0, -22], Left: [22, -8], Right: [-22, -8], Up: [0, 6] }[way];
  // The traveller stands on the side opposite to the push. For a pylon at (300, 200) that goes
  // right, this is (278, 192).
  await you.reach({ place: { x: x + dx, y: y + dy } });
  await you.game.hold(`Arrow${way}`);
  await you.game.until(
    ({ instance }, { name, to }) => {
      const { position } = instance('main', `f_puzzlepylon${name}`)!.object;
      // A side that isn't given is compared with itself and so holds at once: { x: 320 } waits for
      // x and lets y be.
      return position.x === (to.x ?? position.x) && position.y === (to.y ?? position.y);
    },
    { name, to },
    10,
  );
  await you.game.release(`Arrow${way}`);
}

test('light is led from pylon to pylon until it ends on its mark, and stays there', async () => {
  const game = await openRun({ n: { hp: 20, plot: 36 }, s: { name: 'Ode', room: 'f_puzzle2' } });
  const you = new Traveller(game);
  await you.free();
  await push(you, '2A', 'Down', { y: 200 });
  await push(you, '2A', 'Right', { x: 320 });
  await push(you, '2C', 'Up', { y: 120 });
  await push(you, '2D', 'Up', { y: 120 });
  await push(you, '2D', 'Right', { x: 370 });
  await you.examine('foundry', 'puzzle2');
  await game.ticks(60);
  await game.picture('beams-nearly');
  await you.free();
  // Pylon 2B hasn't been moved yet, so examining the puzzle must not advance the plot.
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(36);

  // Whoever comes back finds them where they were.
  await game.ask(({ saver }) => saver.save());
  await game.reload(true);
  expect(await pylon(game, '2D')).toEqual({ x: 370, y: 120 });
  // This is the one push that was missing. The others aren't repeated, so the solution rests on
  // the positions that were saved.
  await push(you, '2B', 'Right', { x: 270 });
  await you.examine('foundry', 'puzzle2');
  await you.free();
  await game.ticks(20);
  await game.picture('beams-solved');
  await you.enter('f_story1');
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot)).toBe(37);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever has seen the end finds the third hall open, and Bimm in it', async () => {
  const game = await openRun({ n: { hp: 20, plot: 43 }, s: { name: 'Ode', room: 'f_prepuzzle' } });
  await game.ask(({ SAVE }) => {
    SAVE.flag.n.neutral_zimble_stage = 6;
  });
  const you = new Traveller(game);
  await you.free();
  await you.enter('f_puzzle3');
  // The lines gathered on the way into the hall are joined, so it doesn't matter which of them
  // holds the word.
  expect(you.lines.join()).toContain('STAIRS');
  await you.enter('f_prespear');
  expect(game.errors).toEqual([]);
  await game.close();
});
