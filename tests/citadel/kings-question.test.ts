/*
 * Covers both answers to the king: violence, which leads to a flight alone, and refusal, which can
 * be repeated. The first test plays the violent way to its end, the second loads two stages of
 * that flight directly and counts who is in the cabin, and the third says no twice and then visits
 * the scientist. Each test puts its game into the shared `game` for `afterEach` to close.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, loneFlight } from '#game/story';
import { closeBrowser, type Game, openGame, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

test('whoever is past asking strikes the king down, and flies off alone', async () => {
  game = await openRun({ b: { oops: true }, n: { exp: 60_000, hp: 60, plot: at.judgement } });
  await game.skipTo('c_exit', 'up', 120, 70);
  await game.walkOn('Up');
  const isAway = () => game.ask(({ SAVE }, over) => SAVE.flag.n.lv20 === over, loneFlight.over);
  // The stage is asked for both here and inside the wait. Without it in there, the wait after the
  // last page would look for a text that never comes. One more key is pressed then, and the loop
  // ends.
  while (!(await isAway())) {
    // The way back is long, and nobody says a word on it.
    await game.until(
      ({ game, SAVE, typer }, over) => SAVE.flag.n.lv20 === over || (typer.mode === 'idle' && game.text),
      loneFlight.over,
      120,
    );
    await game.press('KeyZ');
  }
  expect(await game.ask(({ game, SAVE }) => [game.room, SAVE.data.n.exp, SAVE.data.n.plot])).toEqual([
    '_cockpit',
    65_535,
    at.archiveEnd,
  ]);
  expect(game.errors).toEqual([]);
});

test.each([
  [loneFlight.ship, 1],
  [loneFlight.over, 0],
])('at stage %d of the lone flight, %d sit in the cabin', async (stage, count) => {
  // Starts in the cabin with the stage already stored, which spares the long flight. The flag is
  // written as a bare number, which is also its JSON form.
  game = await openGame({
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify({ n: { exp: 65_535, hp: 99, plot: at.archiveEnd }, s: { room: '_cockpit' } }),
      'DEDUZOREV:n:lv20': `${stage}`,
    },
  });
  await game.start();
  await game.until(({ game }) => game.room === '_cockpit');
  await game.ticks(30);
  // The passenger is recognised by the picture it is drawn with, so the count is 1 at `ship` and 0
  // at `over`.
  const seen = await game.ask(
    ({ content, KintarAnimation, renderer }) =>
      renderer.layers.main.list.filter(
        thing => thing instanceof KintarAnimation && thing.resources === content.iocTamselDown,
      ).length,
  );
  expect(seen).toBe(count);
  expect(game.errors).toEqual([]);
});

test('the king can be refused, asks shorter the second time, and the scientist has heard of it', async () => {
  game = await openRun({ n: { plot: at.judgement } });
  await game.skipTo('c_exit', 'up', 120, 70);
  const you = new Traveler(game);
  // The first refusal moves the plot from `judgement` to `offer`, the second leaves it there and
  // only raises the count from 1 to 2. Emptying the lines makes sure that the question is heard
  // anew each time.
  for (const refusals of [1, 2]) {
    await you.runOn('Up', 1);
    expect(you.lines.splice(0).join()).toContain('Stay with him?');
    expect(await game.ask(({ SAVE }) => [SAVE.data.n.plot, SAVE.data.n.state_citadel_refuse])).toEqual([
      at.offer,
      refusals,
    ]);
  }
  await game.skipTo('c_bastion', 'up', 170, 200);
  expect(await game.read()).toContain('n-no');
  expect(game.errors).toEqual([]);
});
