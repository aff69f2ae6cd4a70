/*
 * Runs two fights through their events instead of their menus and checks how they end. meet starts
 * a fight and waits for its menu; after that a choice is fired directly, and the talk is read
 * until the fight is over. Both fights use the same run, so what the first checks is reset for
 * every row.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from '../driver';
import { enterHall } from '../fixtures/test-rooms';

let game: Game;

beforeAll(async () => {
  game = await openRun();
  await enterHall(game);
});
afterAll(closeBrowser);

async function meet(who: 'gyrolla' | 'maddummy') {
  await game.ask(({ battler, commonGroups, player }, who) => void battler.encounter(player, commonGroups[who]), who);
  await game.until(({ atlas }) => atlas.target === 'battlerAdvanced');
}

/** Reads all that is said until the player can walk again. Nothing hurts meanwhile. */
async function readToTheEnd() {
  // Two hundred rounds of 60 ticks are the limit, so a fight that hangs ends in a clear error
  // rather than in a silent wait.
  for (let page = 0; page < 200; page++) {
    const isOver = await game.ask(({ battler, game }) => {
      // Set anew in every round, because the protection mustn't run out while the turns go on.
      battler.invulnerable = 1000;
      return !battler.active && game.movement;
    });
    if (isOver) return;
    await game.ticks(60);
    await game.press('KeyZ');
  }
  throw new Error('The fight goes on and on.');
}

test.each<[meaning: string, won: { exp: number; g: number; kills: number }, spared: boolean]>([
  ['mercy', { exp: 0, g: 12, kills: 0 }, false],
  ['kindness', { exp: 0, g: 12, kills: 0 }, true],
  ['harm', { exp: 17, g: 24, kills: 1 }, false],
  ['gold', { exp: 0, g: 36, kills: 0 }, false],
])('who sees that the player means %s ends the fight', async (meaning, won, spared) => {
  // The rows follow one another in the same run, so without this the rewards of earlier rows would
  // add up.
  await game.ask(({ SAVE }) => {
    Object.assign(SAVE.data.n, { exp: 0, g: 0, kills: 0 });
    SAVE.data.b.spared_gyrolla = false;
  });
  await meet('gyrolla');
  await game.ask(({ atlas, choicer, events }, meaning) => {
    atlas.switch(null);
    // The answer is the index in this list, 2 for harm, and must be in place before the choice is
    // fired.
    choicer.result = ['mercy', 'kindness', 'harm', 'gold'].indexOf(meaning);
    events.fire('choice', { type: 'item', item: 'epiphany' });
  }, meaning);
  await readToTheEnd();
  const state = await game.ask(({ renderer, SAVE }) => {
    const { exp, g, kills } = SAVE.data.n;
    return { filters: renderer.filters.length, spared: SAVE.data.b.spared_gyrolla, won: { exp, g, kills } };
  });
  // Only kindness marks her as spared, although mercy brings the same reward. No filter may stay
  // behind on the renderer.
  expect(state).toEqual({ filters: 0, spared, won });
});

test('the mad dummy goes through its phases, and somebody weeps on it in the end', async () => {
  await meet('maddummy');
  // Copies the variables of the first opponent, so a later turn can't change what has been read.
  const notes = () => game.ask(({ battler }) => ({ ...battler.volatile[0].vars }));
  /** Lets the dummy have its turn, until the menu is back or the player can walk. */
  const talk = async () => {
    await game.ask(({ atlas, events }) => {
      // The menu is taken away first, as if the player had picked the act in it.
      atlas.switch(null);
      events.fire('choice', { type: 'act', act: 'talk' });
    });
    for (let page = 0; page < 200; page++) {
      await game.ticks(60);
      const isOver = await game.ask(({ atlas, battler }) => {
        battler.invulnerable = 1000;
        return atlas.target === 'battlerAdvanced' || !battler.active;
      });
      if (isOver) return;
      await game.press('KeyZ');
    }
    throw new Error('The turn goes on and on.');
  };
  // The hits are written directly: 1 is enough for phase 2, and 41 later for phase 3. Both changes
  // start the count of turns at 0.
  await game.ask(({ battler }) => void Object.assign(battler.volatile[0].vars, { hits: 1 }));
  await talk();
  expect(await notes()).toMatchObject({ phase: 2, turns: 0 });
  await game.ask(({ battler }) => void Object.assign(battler.volatile[0].vars, { hits: 41 }));
  await talk();
  expect(await notes()).toMatchObject({ phase: 3, turns: 0 });
  // Three talks are counted without leaving phase 3; the fourth brings the end.
  for (let turn = 0; turn < 3; turn++) await talk();
  expect(await notes()).toMatchObject({ phase: 3, turns: 3 });
  await talk();
  // The last talk may return as soon as the fight is inactive, so this waits until the player can
  // walk as well.
  await readToTheEnd();
  expect(game.errors).toEqual([]);
});
