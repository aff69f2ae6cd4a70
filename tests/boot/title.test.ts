/*
 * Plays through the title as a player does, from the choice of a language to the first step in a
 * room, and checks the menus on the way and the store afterwards. `skipTitle` brings a test past
 * the legend to the menu, and `land` waits until the run is under way. Flags lie in the store
 * under keys of their own, beside the save's JSON, so a reset can be watched in two stages: on
 * landing and after the next save. Keys depend on the menu that is open, so their order can't be
 * changed.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, LANGUAGE, openGame } from '../driver';

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

const menu = () => game.ask(({ atlas }) => atlas.target);
const stored = (): Promise<Record<string, string>> => game.page.evaluate(() => ({ ...localStorage }));

/** Leaves the legend and the title, as somebody does who knows them. */
async function skipTitle() {
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  await game.press('KeyZ');
  // A key pressed before `game.input` is set would come too early, so the second one waits for it.
  await game.until(({ game }) => game.input);
  await game.press('KeyZ');
}

/** Waits for the first step, and tells whose run it is and where. */
async function land() {
  await game.until(({ game }) => game.active);
  return game.ask(({ game, SAVE }) => [SAVE.data.s.name, game.room, game.movement]);
}

test('a new player picks a language, hears the legend to its end, gives a name and lands', async () => {
  // Adds a language with a title of its own, by which the choice can be recognized, and without a
  // grid of letters, so that the name is asked for as text.
  const modification = `export default (name, { translator }) => {
    translator.langs.push('xx');
    translator.registry.of('systems').addLanguage('xx', { extra: { title: 'XX' } });
    translator.values.addLanguage('xx', { nameLetterMap: [] });
  }`;
  game = await openGame({
    answers: ['Nobody', ' {Wanderer}'],
    store: { MODSCRIPT: JSON.stringify([modification]), [LANGUAGE]: '' },
  });
  await game.start();
  // Down and up lead back to the first language, and one more step up goes round to the last, the
  // one just added.
  await game.press('ArrowDown', 'ArrowUp', 'ArrowUp', 'KeyZ');
  await game.ticks(130);
  await game.press('KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  expect(await game.page.title()).toBe('XX');
  const told = await game.until(({ atlas }) => atlas.target === 'frontEndLanding', undefined, 120);
  // `until` tells how long it waited. More than 50 shows that the legend ran on and wasn't cut
  // short.
  expect(told).toBeGreaterThan(50);
  // Left alone, the title gives way to the legend again.
  await game.until(({ atlas }) => atlas.target === 'frontEnd', undefined, 25);
  await skipTitle();
  await game.press('KeyZ', 'Escape');
  expect(await menu()).toBe('frontEndStart');
  await game.press('KeyZ');
  expect(await menu()).toBe('frontEndName');
  await game.press('KeyZ', 'ArrowRight', 'KeyZ');
  // The blank, the braces and everything after the sixth letter are gone from the second answer.
  expect(await land()).toEqual(['Wander', 'w_start', true]);
  // Landing alone already writes a save, with nothing in it but name and room.
  expect(JSON.parse((await stored()).DEDUZOREV)).toEqual({ s: { name: 'Wander', room: 'w_start' } });
  expect(game.errors).toEqual([]);
});

// `before` holds the slot's flags on landing, `after` those once the run has saved. A reset keeps
// `_deaths` until that save and `hits` beyond it, while a true reset leaves only `time` from the
// beginning.
test.for([
  {
    way: 'Continue',
    keys: ['KeyZ'],
    run: ['Ode', 'w_entrance', true],
    before: { _deaths: '3', hits: '4', time: true },
    after: { _deaths: '3', hits: '4', time: true },
  },
  {
    way: 'Reset',
    keys: ['ArrowRight', 'KeyZ', 'ArrowRight', 'KeyZ'],
    run: ['Ode', 'w_start', true],
    // Whoever leaves before they save is back in the old run.
    before: { _deaths: '3', hits: '4', time: true },
    after: { hits: '4', time: true },
  },
  {
    way: 'True Reset',
    flags: { 'DEDUZOREV:b:true_reset': 'true', 'DEDUZOREV:b:true_reset_spiel': 'true' },
    // Of seven letters, the last one takes the place of the sixth.
    keys: [
      ...['ArrowRight', 'KeyZ', ...Array(6).fill('KeyZ'), 'ArrowRight', 'KeyZ'],
      ...['ArrowUp', 'ArrowRight', 'KeyZ', 'ArrowRight', 'KeyZ'],
    ],
    run: ['AAAAAB', 'w_start', true],
    before: { time: true },
    after: { time: true },
  },
])('$way ends in the right room with the right memory', async ({ keys, flags, run, before, after }) => {
  const state = { n: { plot: at.maze }, s: { name: 'Ode', room: 'w_entrance' } };
  game = await openGame({
    params: { namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify(state),
      DEDUZOREV1: 'somebody else',
      'DEDUZOREV:n:_deaths': '3',
      'DEDUZOREV:n:hits': '4',
      'DEDUZOREV:n:time': '5000',
      ...flags,
    },
  });
  const remembered = async () => {
    // This key starts with the same letters but belongs to no slot, so whatever clears the slot by
    // its prefix has to leave it alone.
    const { DEDUZOREV1, ...items } = await stored();
    expect(DEDUZOREV1).toBe('somebody else');
    const flagsOfSlot = Object.entries(items).flatMap(([key, value]) => {
      // Takes "hits" from "DEDUZOREV:n:hits". The save itself has no colons in its key, doesn't
      // match, and is dropped by the empty list.
      const flag = /^DEDUZOREV:.:(.*)/.exec(key)?.[1];
      // The time runs on during the test, so it is only checked that it hasn't fallen below the
      // 5000 it began with.
      return flag ? [[flag, flag === 'time' ? Number(value) >= 5000 : value]] : [];
    });
    return Object.fromEntries(flagsOfSlot);
  };
  await game.start();
  await skipTitle();
  await game.press(...keys);
  expect(await land()).toEqual(run);
  expect(await remembered()).toEqual(before);
  await game.ask(({ saver }) => saver.save());
  expect(await remembered()).toEqual(after);
  expect(game.errors).toEqual([]);
});

test('settings work at once and outlast a restart, for which the quit key is held', async () => {
  game = await openGame({
    params: { namespace: 'DEDUZOREV' },
    store: { DEDUZOREV: '{"s":{"name":"Ode"}}' },
  });
  const device = () =>
    game.ask(({ borderManager, colorModes, KintarRenderer, musicMixer, renderer, SAVE, soundMixer }) => ({
      border: borderManager.currentBorder[0],
      colored: SAVE.flag.s.$option_colorMode,
      fancy: KintarRenderer.fancy,
      modes: colorModes.modes.length,
      music: musicMixer.value,
      running: SAVE.flag.b.$option_running,
      shake: renderer.shake_limit,
      sound: soundMixer.value,
    }));
  await game.start();
  await skipTitle();
  await game.press('ArrowDown', 'KeyZ');
  // Sounds up to the end and beyond, the music off, a border, then a tick in each box.
  await game.press('ArrowDown', 'ArrowDown', ...Array(6).fill('ArrowRight'), 'ArrowDown', 'KeyZ');
  await game.press('ArrowDown', 'ArrowRight', 'ArrowRight', 'ArrowDown', 'KeyZ', 'ArrowDown', 'KeyZ');
  await game.press('ArrowRight', 'KeyZ');
  await game.until(({ game }) => game.input);
  await game.press('ArrowUp', 'KeyZ');
  // `modes` is missing from the match below and only has to be the same after the restart, when
  // the whole object is compared.
  const set = await device();
  expect(set).toMatchObject({
    border: 'main',
    colored: 'colored',
    fancy: true,
    music: 0,
    running: true,
    shake: 1,
    sound: 1,
  });
  await game.press('KeyX');
  expect(await menu()).toBe('frontEndLoad');

  // This hold of 25 ticks is shorter than the 31 given to the next one, and the pause of 15 keeps
  // the two apart.
  await game.hold('Escape', 25);
  await game.ticks(15);
  await game.hold('Escape');
  const loaded = game.page.waitForEvent('load');
  // The page may reload before it answers.
  await game.ticks(31).catch(() => {});
  await loaded;
  await game.start();
  await game.press('KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  expect(await device()).toEqual(set);
  expect(game.errors).toEqual([]);
});

test('after the end of a story, somebody speaks before the title, once', async () => {
  game = await openGame({
    params: { namespace: 'DEDUZOREV' },
    store: { DEDUZOREV: '{"b":{"freedom":true},"s":{"name":"Ode"}}', 'DEDUZOREV:b:true_reset': 'true' },
  });
  await game.start();
  const heard: string[] = [];
  while (!(await menu())?.startsWith('frontEnd')) {
    // Waits until the line has been typed out, as its text is taken next and the key then moves
    // on. When the dialogue has closed there is no line to wait for, so any other target ends the
    // wait too.
    await game.until(
      ({ atlas, game, typer }) => atlas.target !== 'dialoguerBase' || (game.text && typer.mode === 'idle'),
    );
    heard.push(await game.ask(({ game }) => game.text));
    await game.press('KeyZ');
  }
  expect(heard.join(' ')).toMatch(/where you landed/);
  // The speech must not come back, so the same slot has to open straight at the front end.
  await game.reload();
  expect(await menu()).toBe('frontEnd');
  expect(game.errors).toEqual([]);
});
