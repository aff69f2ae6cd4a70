/*
 * Fights two jellies in a test room and checks that every way out leaves the room as it was, with
 * the right reward. The tests share one run that is prepared once, so meetJellies resets exp and
 * gold and waits for the menu before anything is played. The lost fight reloads the page and
 * thereby drops the fixture and the music rate, so tests that need them belong before it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from '../driver';
import { enterHall } from '../fixtures/test-rooms';

let game: Game;

beforeAll(async () => {
  game = await openRun({ n: { hp: 20 }, s: { name: 'Ode', room: '_frontier1' } });
  await enterHall(game);
  // A room that plays its music slowly mustn't slow it down further with each fight.
  await game.ask(({ game, quickresume, rooms }) => {
    rooms.of(game.room).score.rate = 0.5;
    quickresume();
  });
  // The fixture has to be loaded before groups.jellies is used. The empty callback keeps the
  // module itself from being sent back as an answer.
  await game.page.evaluate("import('/tests/fixtures/jellies.ts').then(() => {})");
});
afterAll(closeBrowser);

const menu = () => game.until(({ atlas }) => atlas.target === 'battlerAdvanced');

/** Meets the two jellies and waits for the menu. */
async function meetJellies() {
  await game.ask(({ battler, groups, player, SAVE }) => {
    Object.assign(SAVE.data.n, { exp: 0, g: 0 });
    void battler.encounter(player, groups.jellies);
  });
  await menu();
}

/** Strikes a jelly, and hears what the other one has to say. */
async function strike() {
  await game.press('KeyZ', 'KeyZ', 'KeyZ');
  // An idle typer isn't enough: autonext must be 0 as well, or the text might go on by itself and
  // swallow the next key.
  await game.until(({ atlas, typer }) => atlas.target && typer.mode === 'idle' && typer.autonext === 0);
}

const MERCY = ['ArrowLeft', 'KeyZ'];

/**
 * Peace and threats press the same keys. What differs is the state of the jellies, sparable or
 * down to 1 HP, and with it the gold: 12 against 18.
 */
const ends: Record<
  string,
  [entry: { hp?: number; sparable?: boolean }, play: () => Promise<void>, exp: number, g: number]
> = {
  flight: [{}, () => game.press(...MERCY, 'ArrowDown', 'KeyZ'), 0, 0],
  peace: [{ sparable: true }, () => game.press(...MERCY, 'KeyZ', 'KeyX', 'KeyZ'), 0, 12],
  threats: [{ hp: 1 }, () => game.press(...MERCY, 'KeyZ', 'KeyX', 'KeyZ'), 0, 18],
  blows: [
    { hp: 1 },
    async () => {
      // With 1 HP a jelly falls at one blow, so two strikes with the menu in between end the
      // fight.
      await strike();
      await game.press('KeyZ');
      await menu();
      await strike();
      await game.press('KeyX', 'KeyZ');
    },
    10,
    24,
  ],
};

test.each(Object.entries(ends))(
  'a fight that ends in %s leads back into the room',
  async (_, [entry, play, exp, g]) => {
    await meetJellies();
    await game.ask(({ battler }, entry) => {
      for (const jelly of battler.volatile) Object.assign(jelly, entry);
    }, entry);
    await play();
    await game.until(({ battler, game }) => game.movement && !battler.active);
    const state = await game.ask(({ game, renderer, SAVE }) => ({
      layers: Object.values(renderer.layers).map(({ active }) => active),
      left: renderer.layers.menu.list.length,
      rate: game.music?.rate.value,
      stopped: game.music?.stopped,
      won: [SAVE.data.n.exp, SAVE.data.n.g],
    }));
    // The rate must be 0.5 again; if the fight had applied it a second time, it would be 0.25.
    expect(state).toEqual({ layers: Array(5).fill(true), left: 0, rate: 0.5, stopped: false, won: [exp, g] });
    expect(game.errors).toEqual([]);
  },
);

test('a lost fight leads back to the last save, when the voice has been heard', async () => {
  await meetJellies();
  let restarted = false;
  // The listener is set before the damage is done, so the reload can't slip by unnoticed.
  game.page.once('load', () => {
    restarted = true;
  });
  await game.ask(({ battler }) => battler.damage(99));
  while (!restarted) {
    // The page may reload before it answers.
    await game.press('KeyZ').catch(() => {});
    await game.ticks(30).catch(() => {});
  }
  await game.start();
  // The player is back in _frontier1, not in the hall, since nothing was saved there. The death is
  // counted in SAVE.flag, which outlasts the loss.
  expect(await game.ask(({ game, SAVE }) => [game.room, SAVE.data.n.hp, SAVE.flag.n._deaths])).toEqual([
    '_frontier1',
    20,
    1,
  ]);
  expect(game.errors).toEqual([]);
});
