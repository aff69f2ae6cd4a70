/*
 * Teleports through the rooms on the way home and collects what is said in each. The checks share
 * one run and build on each other: a call heard once changes what comes next, so their order
 * matters.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/** Who says something in a room, if anybody does. */
async function hear(room: string): Promise<string> {
  await game.ask(({ teleport }, room) => void teleport(room as never, 'down', 160, 150), room);
  await game.until(({ game, teleporter }, room) => game.room === room && !teleporter.active, room);
  await game.ticks(40);
  const said: string[] = [];
  // Free movement after the 40 ticks means that nobody speaks, and the result is an empty string.
  while (!(await game.ask(({ game }) => game.movement))) {
    // Movement also ends the wait, because the last key press may have closed the dialogue.
    await game.until(({ game, typer }) => game.movement || typer.mode === 'idle');
    said.push(await game.ask(({ game }) => game.text));
    await game.press('KeyZ');
  }
  return said.join(' ').replaceAll(/\s+/g, ' ');
}

test('whoever walks home is called room by room, and met in the first one', async () => {
  game = await openRun({ n: { plot: 71.2, plot_date: 2.1 } });
  // The calls come in their order alone.
  expect(await hear('s_start')).toBe('');
  expect(await hear('c_courtroom')).toContain('my list');
  expect(await hear('c_start')).toContain('sandwiches');
  await game.ask(({ SAVE }) => void (SAVE.data.n.plot_approach = 7));
  expect(await hear('w_entrance')).toContain('got them into one place');
  expect(await hear('w_entrance')).toBe('');
  expect(game.errors).toEqual([]);
});
