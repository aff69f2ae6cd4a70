/*
 * Fights the same two jellies twice in one running game and checks what each ending leaves behind.
 * The game is opened once and the resources are loaded before the first fight; after that each
 * case meets the jellies, plays its keys and waits until the player can move again. Since the game
 * is shared, a fight that doesn't end properly also spoils the next case.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';
import { enterHall } from './fixtures/test-rooms';

/** What the game has loaded long before the first battle. */
const sounds = ['Battlefall', 'Heal', 'Hurt', 'Menu', 'Noise', 'Notify', 'Select', 'Swallow'] as const;
const needed = ['avMythwright', 'avNarrator', 'ibuNotify', 'ibuSOUL', ...sounds.map(key => `as${key}` as const)] as const;

let game: Game;

beforeAll(async () => {
  game = await openRun();
  await enterHall(game);
  // The import runs in the page, not in the test. The empty then keeps the module itself from
  // being handed back as the result.
  await game.page.evaluate("import('/tests/fixtures/jellies.ts').then(() => {})");
  // This starts the loading without waiting for it; the next line waits until each key reports
  // that it is loaded.
  await game.ask(({ content }, keys) => keys.forEach(key => void content[key].load()), needed);
  await game.until(({ content }, keys) => keys.every(key => content[key].loaded), needed);
});
afterAll(closeBrowser);

async function press(...keys: string[]) {
  for (const key of keys) await game.press(key);
}

/** Meets the two jellies and waits for the menu. */
async function meetJellies() {
  await game.ask(({ battler, groups, player }) => void battler.encounter(player, groups.jellies));
  await menu();
}

const menu = () => game.until(({ atlas }) => atlas.target === 'battlerAdvanced');

const MERCY = ['ArrowLeft', 'KeyZ'];

// What is won is compared with the totals in SAVE, not with the gain of one fight. The order
// matters: flight leaves 0, so peace can expect exactly 12.
test.each<[end: string, entry: { hp?: number; sparable?: boolean }, keys: string[], won: { exp: number; g: number }]>([
  ['flight', {}, [...MERCY, 'ArrowDown', 'KeyZ'], { exp: 0, g: 0 }],
  ['peace', { sparable: true }, [...MERCY, 'KeyZ', 'KeyX', 'KeyZ'], { exp: 0, g: 12 }],
])('a fight that ends in %s leads back into the room', async (_, entry, keys, won) => {
  await meetJellies();
  await game.ask(({ battler }, entry) => {
    // With the empty entry of the flight case the jellies stay as they are.
    for (const jelly of battler.volatile) Object.assign(jelly, entry);
  }, entry);
  await press(...keys);
  await game.until(({ game }) => game.movement);
  const state = await game.ask(({ battler, game, renderer, SAVE }) => ({
    active: battler.active,
    layers: Object.values(renderer.layers).map(({ active }) => active),
    left: renderer.layers.menu.list.length,
    rate: game.music?.rate.value,
    stopped: game.music?.stopped,
    won: { exp: SAVE.data.n.exp, g: SAVE.data.n.g },
  }));
  expect(state).toEqual({ active: false, layers: Array(5).fill(true), left: 0, rate: 1, stopped: false, won });
  expect(game.errors).toEqual([]);
});
