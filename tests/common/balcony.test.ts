/*
 * Plays the last scene on the balcony with different marks in the run, and checks who stands
 * there, which closing title is written and which flags are left behind. goOut has to come first
 * in a test, as it opens the run that the shared variable game holds. hearOut then gets through
 * the talk, and only after it are the titles awaited. Each run is closed after its test, so none
 * sees the marks of another.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;

afterEach(async () => {
  expect(game.errors).toEqual([]);
  await game.close();
});
afterAll(closeBrowser);

/** Brings a run with these marks onto the balcony, and tells who stands there. */
async function goOut(marks: object): Promise<string[]> {
  game = await openRun({
    b: { freedom: true, ...marks },
    n: { plot: at.fieldOpen },
    s: { name: 'Ode', room: '_frontier7' },
  });
  await game.skipTo('_frontier8', 'up', 149.5, 230);
  await game.ticks(2);
  return game.ask(({ fetchCharacters }) => fetchCharacters().map(({ key }) => key));
}

/** Rushes through all that is said, as whoever holds the menu key does. */
async function hearOut(): Promise<void> {
  await game.hold('KeyC');
  await game.until(({ game }) => game.room === '', undefined, 150);
  await game.release('KeyC');
}

/**
 * Searches the menu layer's objects and their direct children, no deeper. The whole content has to
 * match, so waiting for "THE END" isn't satisfied by "THE END...?" or by half a title.
 */
const untilWritten = (words: string) =>
  game.until(
    ({ KintarText, renderer }, words) =>
      renderer.layers.menu.list
        .flatMap(object => [object, ...object.children])
        .some(object => object instanceof KintarText && object.content === words),
    words,
    120,
  );

/** Watches the last title for a minute and a half, and counts who comes by and who is still there. */
async function watchVisitors(): Promise<[came: number, stayed: number]> {
  const count = () =>
    game.ask(({ KintarEntity, renderer }) => renderer.layers.menu.list.filter(it => it instanceof KintarEntity).length);
  const counts = [];
  // Takes 45 samples, one after every 60 ticks, which are two seconds. The first number given is
  // the most seen in one sample, not a sum: two visitors who come one after the other would count
  // as 1.
  for (let second = 0; second < 90; second += 2) {
    await game.ticks(60);
    counts.push(await count());
  }
  return [Math.max(...counts), counts.at(-1)!];
}

const flags = () => game.ask(({ SAVE }) => [SAVE.flag.b.true_reset, SAVE.flag.b.$svr]);

test('with everybody home there is a letter, a bed, and afterwards only the view', async () => {
  expect((await goOut({ svr: true })).sort()).toEqual(['bimm', 'double', 'tavrin1']);
  await hearOut();
  await untilWritten('Take care of yourself, "Ode."');
  await untilWritten('THE END');
  await game.ticks(115 * 30);
  await game.picture('balcony-bed');
  expect(await flags()).toEqual([true, true]);

  await game.reload(true);
  await game.press('ArrowDown', 'KeyC', 'KeyZ');
  await game.ticks(15 * 30);
  expect(
    await game.ask(({ atlas, game, renderer }) => [
      game.room,
      game.movement,
      atlas.target,
      renderer.layers.main.list.length,
    ]),
  ).toEqual(['_frontier8', false, null, 0]);
});

// Each of the two marks costs one visitor, from 2 down to 0, and f_state_bimm_betray empties the
// balcony as well.
test.for<[marks: object, company: string[], visitors: number]>([
  [{}, ['bimm'], 2],
  [{ ufokinwotm8: true }, ['bimm'], 1],
  [{ f_state_bimm_betray: true }, [], 1],
  [{ f_state_bimm_betray: true, ufokinwotm8: true }, [], 0],
])('with %o the end remains a question', async ([marks, company, visitors]) => {
  expect(await goOut(marks)).toEqual(company);
  await hearOut();
  expect(await untilWritten('THE END...?')).toBeLessThan(15);
  expect(await watchVisitors()).toEqual([visitors, 0]);
  expect(await flags()).toEqual([true, false]);
});

test('a key leads back to the title', async () => {
  await goOut({ f_state_bimm_betray: true, ufokinwotm8: true });
  await hearOut();
  await untilWritten('[PRESS Z OR ENTER]');
  await game.picture('balcony-hint');
  // Listens before the key is pressed, or a quick load could be missed.
  const loaded = game.page.waitForEvent('load');
  await game.press('KeyZ');
  // The load can take the page away while these ticks still run in it, so their failure is
  // expected.
  await game.ticks(60).catch(() => {});
  await loaded;
});
