/*
 * Refuses the king twice in one run and then visits another room for the remark about it. Each
 * round walks up until the scene takes movement away, answers, and reads on until movement is
 * back, which the next round needs in order to walk again.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/** Reads on until a question stands there, and picks the second answer. */
async function refuse() {
  for (;;) {
    const line = await game.read();
    // Leaves before the key is pressed, as it would otherwise confirm the first answer.
    if (line.includes('Stay with him?')) break;
    await game.press('KeyZ');
    await game.until(({ typer }) => typer.mode === 'read' || typer.mode === 'idle');
  }
  await game.press('ArrowRight', 'KeyZ');
}

test('the king can be refused, asks shorter the second time, and the scientist has heard of it', async () => {
  game = await openRun({ n: { plot: 71 } });
  await game.ask(({ teleport }) => void teleport('c_exit', 'up', 120, 70));
  await game.until(({ game }) => game.room === 'c_exit' && game.movement);
  for (const refusals of [1, 2]) {
    await game.hold('ArrowUp');
    await game.until(({ game }) => !game.movement);
    await game.release('ArrowUp');
    await refuse();
    while (!(await game.ask(({ game }) => game.movement))) {
      await game.until(({ game, typer }) => game.movement || typer.mode === 'idle');
      await game.press('KeyZ');
    }
    // The plot stays at 71.1 both times, and only the count goes from 1 to 2.
    expect(await game.ask(({ SAVE }) => [SAVE.data.n.plot, SAVE.data.n.state_citadel_refuse])).toEqual([
      71.1,
      refusals,
    ]);
  }
  await game.ask(({ teleport }) => void teleport('c_bastion', 'up', 170, 200));
  expect(await game.read()).toContain('n-no');
  expect(game.errors).toEqual([]);
});
