import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/** Comes up to the king, who thinks himself alone, and hears him out. */
async function meetKing() {
  await game.skipTo('c_elevator1', 'right', 700, 190);
  await game.walkOn('Right', ({ SAVE }, plot) => SAVE.data.n.plot === plot, at.kingWalks);
  const isOver = () => game.ask(({ game }) => game.movement);
  while (!(await isOver())) {
    // While the music of the king's story plays, his lines go on by themselves.
    await game.until(
      ({ game, music, typer }) => game.movement || (typer.mode === 'idle' && !music.zorvane.instances.length),
      undefined,
      400,
    );
    await game.press('KeyZ');
  }
}

test('the king leads through the city while his song plays, and tells it once a slot', async () => {
  game = await openRun({ n: { plot: at.longRide } });
  await meetKing();
  expect(await game.ask(({ game, player }) => [game.room, player.x])).toEqual(['c_elevator2', 192.5]);

  await game.ask(({ SAVE }, plot) => void (SAVE.data.n.plot = plot), at.longRide);
  await meetKing();
  expect(await game.ask(({ game }) => game.room)).toBe('c_elevator1');
  expect(game.errors).toEqual([]);
});
