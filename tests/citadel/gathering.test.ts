/*
 * Follows the last gathering in a single game that all tests share, so their order matters. The
 * first test strikes the field until the friends have come, the table then moves the marker by
 * hand and reloads at each stage, and the last test plays on from the final row, `revealed`.
 * `readOn` carries the scenes between these points by pressing a key until a turn or a stage is
 * reached.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { at, evening, trueEnding } from '#game/story';
import type { ModdingInterface } from '../../src/boot/modding-interface';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;

const friend = {
  n: { plot: at.archiveEnd, plot_date: evening.captainEnd },
  s: { name: 'Ode', room: 'c_road3', weapon: 'spanner' },
};

beforeAll(async () => {
  game = await openRun(friend);
});
afterAll(closeBrowser);

/** Reads on until it is the player's turn, or the scene has got there. */
async function readOn(stage: number = trueEnding.end): Promise<void> {
  for (let page = 0; page < 400; page++) {
    const isThere = ({ atlas, SAVE }: ModdingInterface, stage: number) =>
      atlas.target === 'battlerAdvanced' || SAVE.flag.n.pacifist_marker >= stage;
    // The wait comes before the question so that the previous key press has taken effect.
    await game.ticks(15);
    if (await game.ask(isThere, stage)) return;
    await game.press('KeyZ');
  }
  throw new Error('They talk and talk.');
}

test('the field is struck sixteen times, and all friends come', async () => {
  await game.skipTo('c_exit', 'up', 120, 200);
  // A blow is three presses, 4 and 34 ticks apart. These gaps are counted and not read from the
  // game, so a change in the attack's timing has to be followed here.
  for (let blow = 0; blow < 16; blow++) {
    await readOn();
    await game.press('KeyZ');
    await game.ticks(4);
    await game.press('KeyZ');
    await game.ticks(34);
    await game.press('KeyZ');
  }
  // This can also stop at another turn, which is why the marker is compared once more below.
  await readOn(trueEnding.gathered);
  expect(await game.ask(({ SAVE }) => SAVE.flag.n.pacifist_marker)).toBe(trueEnding.gathered);
  expect(game.errors).toEqual([]);
});

test.each([
  [trueEnding.gathered, 'Thank you', 1],
  [trueEnding.bound, 'I did.', 1],
  [trueEnding.white, 'There.', 0],
  [trueEnding.revealed, '...', 0],
])('whoever comes back at stage %d finds everybody as they were, and their own HP', async (stage, words, hp) => {
  await game.ask(({ SAVE }, stage) => void (SAVE.flag.n.pacifist_marker = stage), stage);
  await game.reload(true);
  await game.until(({ atlas, typer }) => atlas.target === 'dialoguerBase' && typer.mode === 'idle');
  expect(await game.ask(({ game }) => game.text)).toContain(words);
  expect(await game.ask(({ battler }) => battler.alpha.value)).toBe(hp);
  expect(game.errors).toEqual([]);
});

test('the boy who stands there in the end wants to be found', async () => {
  await readOn();
  expect(await game.ask(({ battler, SAVE }) => [battler.volatile.length, SAVE.flag.n.pacifist_marker])).toEqual([
    1,
    trueEnding.game,
  ]);
  expect(game.errors).toEqual([]);
});
