/*
 * Starts the bed scene directly through a script event and presses on through it until a saved
 * flag says that it is over. The flag ends the loop, not free movement, because the player doesn't
 * get up again.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

test('whoever has driven everybody off lies awake over a sentence, and nobody gets up from that', async () => {
  game = await openRun({ b: { oops: true }, n: { bully: 30, plot: 72 } });
  await game.ask(({ SAVE, teleport }) => {
    SAVE.flag.n.pacifist_marker_bully = 4;
    teleport('w_morvena_tavrin', 'right', 190, 140);
  });
  await game.until(({ game }) => game.room === 'w_morvena_tavrin' && game.movement);
  await game.ask(({ events }) => void events.fire('script', 'outlands', 'bed'));
  let last = '';
  const isOver = () => game.ask(({ SAVE }) => SAVE.flag.b.bully_sleep);
  while (!(await isOver())) {
    await game.until(({ game, SAVE, typer }) => SAVE.flag.b.bully_sleep || (typer.mode === 'idle' && game.text));
    // An empty text doesn't replace the one before, so the last words shown survive the end of the
    // scene.
    last = (await game.ask(({ game }) => game.text)) || last;
    await game.press('KeyZ');
  }
  expect(last).toBe('* (You say...)');
  expect(await game.ask(({ SAVE }) => [SAVE.flag.n._deaths, SAVE.flag.b.okaythatsweird])).toEqual([1, true]);
});
