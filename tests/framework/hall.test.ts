/*
 * Tries the everyday parts of the game in a test hall: talk, items, the box, a shop and a save
 * point. Every test gets a fresh run with 12 gold and 15 HP, on which the expected sums rest. Keys
 * are pressed as a player would press them, and state then shows bag, gold, open menu and freedom
 * to walk at one glance. The key sequences depend on the order of the menu rows.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { enterHall } from '../fixtures/test-rooms';

let game: Game;

/** A run that has just reached the hall, with some gold. */
const run = { n: { g: 12, hp: 15, plot: at.onTheirOwn }, s: { armor: 'spacesuit', name: 'Ode', weapon: 'spanner' } };

beforeEach(async () => {
  game = await openRun(run);
  await enterHall(game);
  await game.page.evaluate("import('/tests/fixtures/neighbors.ts').then(() => {})");
});
afterEach(() => game.close());
afterAll(closeBrowser);

const state = () =>
  game.ask(({ atlas, game, SAVE }) => ({
    bag: SAVE.storage.inventory.contents,
    gold: SAVE.data.n.g,
    menu: atlas.target,
    walks: game.movement,
  }));

test('somebody talks with face, voice and moving mouth, and asks a question inside the talk', async () => {
  await game.ask(({ player }) => void player.position.set(100, 126));
  await game.press('ArrowUp');
  // The key is held for a single tick, so the check sees the very first moment: the box is open
  // and the player already stands still.
  await game.hold('KeyZ');
  await game.ticks(1);
  expect(await state()).toMatchObject({ menu: 'dialoguerBottom', walks: false });
  await game.release('KeyZ');
  await game.ticks(10);
  const speaker = () =>
    game.ask(({ fetchCharacters, speech }) => {
      // Collects four signs of speaking: the talk flag, the moving sprite, the moving face and a
      // voice that sounds.
      const [{ sprite, talk }] = fetchCharacters();
      const { face, preset } = speech.state;
      return [talk, sprite.active, face?.active, preset.voices[0][0].instances.length > 0];
    });
  expect(await speaker()).toEqual([true, true, true, true]);
  await game.picture('hall-talk');
  await game.read();
  // Once the text is out, mouth, face and voice rest, but the talk flag stays, since the talk
  // itself isn't over.
  expect(await speaker()).toEqual([true, false, false, false]);

  await game.press('KeyZ');
  await game.read();
  await game.press('ArrowDown', 'ArrowRight', 'ArrowDown');
  await game.picture('hall-question');
  await game.press('KeyZ');
  expect(await game.read()).toBe('* There you are.');
  await game.press('KeyZ');
  // The answer brings the halo and costs nothing: the gold is still 12.
  expect(await state()).toEqual({ bag: ['halo'], gold: 12, menu: null, walks: true });
  expect(game.errors).toEqual([]);
});

test('things are worn, used, put away and dropped', async () => {
  // The halo lies between two cups, so it shows whether the old armor comes back into the same
  // slot or at the end.
  await game.ask(({ SAVE }) => ['cup', 'halo', 'cup'].map(item => SAVE.storage.inventory.add(item)));
  await game.hold('KeyC');
  await game.ticks(1);
  expect(await state()).toMatchObject({ menu: 'sidebar', walks: false });
  await game.release('KeyC');
  await game.press('KeyZ', 'ArrowDown', 'KeyZ', 'KeyZ');
  await game.read();
  await game.press('KeyZ');
  expect(await state()).toMatchObject({ bag: ['cup', 'spacesuit', 'cup'], menu: null, walks: true });

  // Using the item starts a scene, which is over at once.
  await game.ask(({ events, game, sidebarrer }) => {
    // This listener gives movement back itself and clears use_movement, so the sidebar doesn't
    // decide about it afterwards.
    events.on('use', async () => {
      sidebarrer.use_movement = false;
      game.movement = true;
    });
  });
  await game.press('KeyC', 'KeyZ', 'KeyZ', 'KeyZ');
  await game.read();
  // The cup heals 4, from 15 to 19 HP.
  expect(await game.ask(({ game, SAVE }) => [game.text, SAVE.data.n.hp])).toEqual([
    '* (You try the Cup of Tea.)\n* (You recovered 4 HP.)',
    19,
  ]);
  // The first cup is gone, which leaves the spacesuit and a cup. ArrowDown picks the cup, and it
  // is dropped.
  await game.press('KeyZ', 'KeyC', 'KeyZ', 'ArrowDown', 'KeyZ', 'ArrowLeft', 'KeyZ');
  await game.read();
  await game.press('KeyZ');
  expect((await state()).bag).toEqual(['spacesuit']);

  // ArrowUp goes from the first row of the sidebar to the box, and the spacesuit moves from the
  // bag into dimboxA.
  await game.press('KeyC', 'ArrowUp', 'KeyZ', 'KeyZ', 'KeyZ');
  await game.picture('hall-box');
  expect(await game.ask(({ SAVE }) => SAVE.storage.dimboxA.contents)).toEqual(['spacesuit']);
  await game.press('KeyX');
  expect(await state()).toMatchObject({ bag: [], menu: null, walks: true });
  expect(game.errors).toEqual([]);
});

test('a shop sells, buys back, talks and lets the player go', async () => {
  await game.ask(({ shopper, shops }) => void shopper.open(shops.stall, 'right', 60, 180, true));
  await game.until(({ atlas, renderer }) => atlas.target === 'shop' && renderer.alpha.value === 1);
  await game.press('KeyZ', 'ArrowDown');
  await game.ticks(15);
  await game.picture('hall-shop');
  // The second question is answered with a no.
  await game.press('KeyZ', 'KeyZ', 'KeyZ', 'ArrowRight', 'KeyZ', 'KeyX');
  // One halo has been bought for 5, which leaves 7 of 12 gold; the refused second one costs
  // nothing.
  expect(await state()).toMatchObject({ bag: ['halo'], gold: 7, menu: 'shop' });
  await game.press('ArrowDown', 'KeyZ', 'KeyZ', 'KeyZ', 'KeyX');
  // Selling the halo brings 2, so the gold goes from 7 to 9.
  expect(await state()).toMatchObject({ bag: [], gold: 9, menu: 'shop' });

  // Talk and exit lie one row further down each time. The name of the row is passed to expect, so
  // a failure tells which one it was.
  for (const row of ['talk', 'exit']) {
    await game.press('ArrowDown', 'KeyZ');
    expect(await state(), row).toMatchObject({ menu: 'shopText' });
    await game.read();
    await game.press('KeyZ');
  }
  expect(await state()).toMatchObject({ menu: null, walks: true });
  // Place and direction are those given to shopper.open, and the room is drawn again once the shop
  // has let go.
  expect(
    await game.ask(({ player, renderer, shopper }) => [
      player.x,
      player.face,
      renderer.layers.main.active,
      shopper.value,
    ]),
  ).toEqual([60, 'right', true, null]);
  expect(game.errors).toEqual([]);
});

test('the heart stays in the list when its last row is sold', async () => {
  await game.ask(({ SAVE }) => ['cup', 'halo'].map(item => SAVE.storage.inventory.add(item)));
  await game.ask(({ shopper, shops }) => void shopper.open(shops.stall, 'right', 60, 180, true));
  await game.until(({ atlas }) => atlas.target === 'shop');
  // The second row is sold first. The heart must then move up to the row that is left, or the last
  // two presses would sell nothing and the gold would stay below 16.
  await game.press('ArrowDown', 'KeyZ', 'ArrowDown', 'KeyZ', 'KeyZ', 'KeyZ', 'KeyZ');
  expect(await state()).toMatchObject({ bag: [], gold: 16 });
});

test('a save point heals and saves, and the game goes on from there', async () => {
  await game.ask(({ player }) => void player.position.set(160, 160));
  await game.press('ArrowUp', 'KeyZ');
  await game.read();
  await game.press('KeyZ');
  expect(await state()).toMatchObject({ menu: 'save' });
  await game.press('KeyZ');
  await game.picture('hall-save');
  await game.press('KeyX');
  expect(await state()).toMatchObject({ menu: null, walks: true });
  // The run began with 15 HP, so 20 after the reload shows that the healing came before the
  // saving.
  await game.reload(true);
  expect(await game.ask(({ SAVE }) => [SAVE.data.s.room, SAVE.data.n.hp])).toEqual(['hall', 20]);
});
