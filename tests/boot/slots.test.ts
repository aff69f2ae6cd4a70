/*
 * Works the screen of save slots by keys and compares what it leaves in the browser's store.
 * `TIMELINES` holds the list as pairs of number and name, and a started slot saves under
 * `TIMELINES~` and its number. Names come from queued answers, from typing or from letters chosen
 * one by one. Within a test each step builds on the one before, while the game itself is opened
 * anew for each test.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openGame } from '../driver';

let game: Game;

async function start(store: Record<string, string>) {
  game = await openGame({ store });
  await game.start();
}

const stored = (): Promise<Record<string, string>> => game.page.evaluate(() => ({ ...localStorage }));

afterEach(() => game.close());
afterAll(closeBrowser);

test('slots are made, renamed, copied, deleted and started on their own screen', async () => {
  await start({ DEDUZOREV: '{"s":{"name":"Ode"}}' });
  game.answers.push('A name that is too long by far', 'First', 'Second');
  const steps = [
    ['ArrowDown', 'KeyZ', 'KeyZ'],
    ['KeyZ', 'ArrowRight', 'KeyZ'],
    ['ArrowRight', 'KeyZ'],
    ['ArrowRight', 'KeyZ', 'ArrowRight', 'KeyZ'],
  ];
  // The list is taken after each group of keys: a slot made and its name cut to 21 characters, the
  // same slot renamed, a second one made, the first one deleted. "Second" keeps its number 1 when
  // slot 0 is gone.
  const lists = [];
  for (const keys of steps) {
    await game.press(...keys);
    lists.push((await stored()).TIMELINES);
  }
  expect(lists).toEqual([
    '[[0,"A name that is too lo"]]',
    '[[0,"First"]]',
    '[[0,"First"],[1,"Second"]]',
    '[[1,"Second"]]',
  ]);

  await game.press('KeyZ', 'KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  expect([await game.ask(({ SAVE }) => SAVE.namespace), await game.page.title()]).toEqual([
    'TIMELINES~1',
    'ZORVANE...?',
  ]);
  expect(game.errors).toEqual([]);
});

test('where no phone is assumed, names are typed, or put together with the gamepad', async () => {
  // Replaces the gamepad's `down` by a promise that the page event `pad` settles, so that the test
  // decides when a button counts as pressed.
  const modification = `export default (name, { gamepadder, isMobile }) => {
    isMobile.any = false;
    const down = () => new Promise(press => addEventListener('pad', press));
    Object.defineProperties(gamepadder, { gamepad: { value: {} }, controls: { value() {} }, down: { value: down } });
  }`;
  await start({ MODSCRIPT: JSON.stringify([modification]), TIMELINES: '[[0,"Old"]]' });
  await game.press('ArrowDown', 'KeyZ', 'KeyZ', 'ArrowRight', 'KeyZ');
  // Typing adds to the old name and the braces are dropped, so "Old" becomes "Older".
  await game.page.keyboard.type('{er}');
  await game.page.keyboard.press('Enter');
  expect((await stored()).TIMELINES).toBe('[[0,"Older"]]');

  await game.press('KeyZ', 'ArrowRight', 'KeyZ');
  await game.page.evaluate(() => dispatchEvent(new Event('pad')));
  await game.press('ArrowRight', 'KeyZ', 'ArrowUp', 'ArrowRight', 'KeyZ');
  expect((await stored()).TIMELINES).toBe('[[0,"OlderB"]]');

  // The child's name is typed in the same way, in a language without a grid of letters.
  await game.ask(({ languageControls }) => {
    languageControls.nameLetterMap = [];
  });
  await game.press('KeyX', 'ArrowUp', 'KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  await game.press('KeyZ');
  await game.until(({ game }) => game.input);
  await game.press('KeyZ', 'KeyZ');
  await game.ticks(2);
  // The digit and the brace are dropped and the rest ends after six letters, which leaves
  // "Wander".
  await game.page.keyboard.type('1{Wanderer');
  await game.page.keyboard.press('Enter');
  expect(await game.ask(({ atlas, frontEnder }) => [atlas.target, frontEnder.name.value])).toEqual([
    'frontEndNameConfirm',
    'Wander',
  ]);
});

test('nobody leaves anything behind', async () => {
  await start({ DEDUZOREV: '{"s":{"name":"Ode"}}' });
  const before = await stored();
  game.answers.push('LightsOut');
  await game.press('ArrowDown', 'KeyZ', 'KeyZ');
  await game.until(({ game }) => game.active);
  // Progress is written on purpose, or an unchanged store would prove nothing. The plot is handed
  // over as an argument because the function runs in the page, where the test's imports don't
  // exist.
  await game.ask(({ SAVE }, plot) => {
    SAVE.flag.n.meet1 = 1;
    SAVE.data.n.plot = plot;
    SAVE.save();
  }, at.longRoomCrossed);
  await game.reload();
  expect(await game.ask(({ game, SAVE }) => [SAVE.data.s.room, SAVE.data.n.plot, game.menu])).toEqual(['_', 3, false]);
  expect(await stored()).toEqual(before);
});
