/*
 * Checks daily life in the house: saving at the lamp, a phone call, doors and walls, and a change
 * of language. Every test gets its own game, opened from the same run in the room _frontier1, so
 * what one test saves or moves doesn't reach the next. Keys drive the player as a person would,
 * while ask reads the state behind the picture or puts the player at a starting point.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;

/** A run that has come through, with everybody at home. */
const run = {
  b: { freedom: true, svr: true },
  n: { hp: 3, plot: at.fieldOpen },
  s: { name: 'Ode', room: '_frontier1' },
};

beforeEach(async () => {
  game = await openRun(run);
});
afterEach(() => game.close());
afterAll(closeBrowser);

const place = () =>
  game.ask(({ game, player, SAVE }) => ({
    hp: SAVE.data.n.hp,
    room: game.room,
    walks: game.movement,
    x: player.x,
    y: player.y,
  }));

test('the player wakes up where they have saved, healed', async () => {
  expect(await place()).toEqual({ hp: 3, room: '_frontier1', walks: true, x: 192, y: 157 });
  await game.press('ArrowUp', 'KeyZ');
  expect(await game.read()).toBe('* (Your own lamp. You light it.)');
  await game.press('KeyZ', 'KeyZ');
  await game.picture('home-save');
  await game.press('KeyX');
  await game.reload(true);
  // The run began with 3 hp, so 20 after the reload shows that the healing went into the save and
  // not only into memory.
  expect(await place()).toEqual({ hp: 20, room: '_frontier1', walks: true, x: 192, y: 157 });
  expect(game.errors).toEqual([]);
});

test('a call rings, is answered, and ends with a click', async () => {
  await game.press('KeyC', 'ArrowUp', 'KeyZ', 'KeyZ');
  expect(await game.read()).toBe('* Dialing...');
  await game.picture('home-call');
  const lines = [];
  // Each turn presses first and reads then, so "* Dialing..." isn't among the lines. The four that
  // are expected include the closing click.
  do {
    await game.press('KeyZ');
    lines.push(await game.read());
  } while (lines.at(-1) !== '* Click...');
  expect(lines).toHaveLength(4);
  await game.press('KeyZ');
  expect(
    await game.ask(({ atlas, game, renderer }) => [atlas.target, game.movement, renderer.layers.menu.list.length]),
  ).toEqual([null, true, 0]);
  expect(game.errors).toEqual([]);
});

test('doors lead through the house, past its mirror, and cut corners stop the player', async () => {
  // The void keeps the result of set from being sent back out of the page.
  await game.ask(({ player }) => void player.position.set(110, 190));
  await game.hold('ArrowLeft');
  await game.hold('ArrowUp');
  // The room's name alone isn't enough: the player has to be free to walk again before the test
  // moves them on.
  await game.until(({ game }) => game.room === '_frontier2' && game.movement);
  await game.release('ArrowLeft');
  await game.release('ArrowUp');
  await game.ask(({ player }) => void player.position.set(285, 150));
  await game.ticks(20);
  await game.picture('home-mirror');
  // Walking down from y 150 ends after 15 units at the cut corner. That x stays 285 shows that the
  // player doesn't slide along it.
  await game.hold('ArrowDown', 30);
  expect(await place()).toMatchObject({ room: '_frontier2', x: 285, y: 165 });
  expect(game.errors).toEqual([]);
});

test('a change of language changes the words at once', async () => {
  // Asks anew at every call, by four different ways to the words, so a text kept from the former
  // language would be noticed.
  const words = () =>
    game.ask(({ battler, commonText, phone, saver }) => [
      battler.acts.of('hug')(),
      phone.of('dad').name(),
      saver.locations.of('_frontier1').name,
      commonText.a_common.trivia.x_sink(),
    ]);
  const english = await words();
  await game.ask(({ translator }) => {
    translator.registry.of('common').addLanguage('xx', {
      a_common: { trivia: { x_sink: () => ['Xx'] } },
      b_act: { hug: '* Xuh' },
      c_name_common: { dad: 'Xad' },
      s_save_common: { _frontier1: { name: 'Xoom' } },
    });
    return translator.updateLanguage('xx');
  });
  expect(await words()).toEqual(['* Xuh', 'Xad', 'Xoom', ['Xx']]);
  // The way back counts as well: nothing of the small test language may stick.
  await game.ask(({ translator }) => translator.updateLanguage('default'));
  expect(await words()).toEqual(english);
});
