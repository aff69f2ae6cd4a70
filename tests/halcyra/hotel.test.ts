/*
 * Visits the hotel, the plaza and the shops from prepared saves, and compares what the player owns
 * before and after. Each test begins with a helper that opens the game in a given room and returns
 * a traveler, while the game itself stays in a shared variable for the other helpers and for
 * closing. Shops are opened by firing their script event, and then steered by rows and by waiting
 * for the menu that should come next. A key pressed before that menu is there would go to the
 * wrong one, so the waits between the choices matter.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { approach, at, judged, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

// The hotel behind the opera: dinner, a bed, and two shops.

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

const arrive = async (room: string, n: object, b: object = {}) => {
  // The given numbers come last, so a test may start with other hp than 20.
  game = await openRun({ b, n: { hp: 20, ...n }, s: { name: 'Ode', room } });
  return new Traveler(game);
};
const purse = () => game.ask(({ SAVE }) => [SAVE.data.n.g, SAVE.storage.inventory.contents]);

test('Gribb pays for dinner, the hotel takes 300G for a bed, and whoever has slept in it has more HP than fits', async () => {
  const ode = await arrive('a_aftershow', { g: 310, plot: at.operaEnd });
  await ode.free();
  await ode.examine('halcyra', 'gribbdate');
  await ode.read(0);
  expect(await ode.place()).toMatchObject({ plot: at.hotel, room: 'a_dining', walks: true });
  await ode.reach({ place: { x: 129, y: 285 } });
  await game.press('ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowUp', 'KeyZ');
  await ode.read(0);
  // Dinner leaves the 310 untouched and puts one thing into the bag.
  expect(await purse()).toEqual([310, ['mystery_food']]);

  await game.skipTo('a_sleeping1', 'up', 190, 200);
  await ode.examine('halcyra', 'bedcounter');
  await ode.read(0);
  await ode.walk({ trigger: ['halcyra', 'sleeping2'] });
  // The new room alone is not enough: the next steps need a player who can move.
  await game.until(({ game }) => game.room === 'a_sleeping2' && game.movement);
  await ode.reach({ place: { x: 205, y: 170 } });
  await game.press('ArrowLeft', 'KeyZ');
  await ode.free();
  // The bed takes 300 of the 310, and the 20 hp from the start have become 30.
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.g, SAVE.data.n.hp])).toEqual([10, 30]);
  await ode.enter('a_sleeping1');
  expect(game.errors).toEqual([]);
});

test('a prize from the table is taken once, and the telephone behind it has something else to say then', async () => {
  const ode = await arrive('a_plaza', { plot: at.hotel }, { a_state_moneyitemB: true });
  await ode.free();
  await ode.examine('halcyra', 'qox_fireworks');
  await ode.read();
  await ode.examine('halcyra', 'ringer');
  await ode.read();
  // The telephone is examined only after the prize, because its words depend on the prize being
  // gone.
  expect(ode.lines.at(-1)).toContain('answer ME');
  expect(await purse()).toEqual([0, ['qox_fireworks']]);
  // The flag for the other prize was set in the save, so that one must not stand on the table at
  // all.
  expect(await game.ask(({ instance }) => instance('main', 'qox_radio'))).toBeUndefined();
  expect(game.errors).toEqual([]);
});

test('whoever comes by boat before the opera is asked to go on, and finds a place at the chess table empty', async () => {
  // Starts with kills on record and a plot from before the opera. Entering the hub has to raise
  // the plot and the level and set the flag for the shortcut.
  const ode = await arrive('a_lookout', { kills: 30, kills_foundry: 11, plot: at.captainSpeech });
  await ode.free();
  await ode.enter('a_hub2');
  await ode.read();
  const state = () =>
    game.ask(({ instance, SAVE }) => ({
      level: SAVE.data.n.bad_lizard,
      mother: instance('main', 'a_drakemom') !== undefined,
      plot: SAVE.data.n.plot,
      short: SAVE.data.b.ubershortcut,
    }));
  expect(await state()).toEqual({ level: judged.suspect, mother: false, plot: at.darkFiguresEnd, short: true });
  expect(game.errors).toEqual([]);
});

/** Chooses a row of the open menu. */
const choose = (row: number) => game.press(...Array(row).fill('ArrowDown'), 'KeyZ');
/**
 * Skips the walk to the counter. The numbers are passed as text, as the arguments of scripts are.
 */
const open = (shop: 'gossip' | 'swick') =>
  game.ask(({ events }, shop) => void events.fire('script', 'shop', shop, 'down', '160', '130'), shop);
/**
 * Menus change some ticks after a key, so the target is awaited and not compared at once.
 */
const isIn = (menu: string | null) => game.until(({ atlas }, menu) => atlas.target === menu, menu);

test('two keepers speak in two columns, and a key is sold even to a full bag', async () => {
  const ode = await arrive('a_aftershow', { g: 500, plot: at.hotel });
  await game.ask(({ saver }) => {
    // Eight things fill the bag, so that the first purchase below has to fail for lack of room and
    // not of money.
    for (let count = 0; count < 8; count++) saver.add('corndog');
  });
  await ode.free();
  await open('gossip');
  await isIn('shop');
  await choose(0);
  await isIn('shopList');
  await choose(0);
  await game.press('KeyZ');
  await isIn('shopList');
  // Nothing was paid and nothing was added: still 500 and eight things.
  expect(await purse()).toMatchObject([500, { length: 8 }]);
  await choose(3);
  await game.press('KeyZ');
  await isIn('shopList');
  // The key costs 400 of the 500. It is kept as a flag and not in the bag, which is why a full bag
  // doesn't matter.
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.g, SAVE.data.b.item_mystery_key])).toEqual([100, true]);

  await game.press('KeyX');
  await choose(2);
  await isIn('shopList');
  await choose(0);
  await isIn('shopTextGossip');
  // The second column has its own typer. Its text is compared only once that one has come to rest.
  await game.until(({ gossiper }) => gossiper.typer2.mode === 'idle');
  expect(await game.ask(({ gossiper }) => [gossiper.text1, gossiper.text2])).toEqual([
    expect.stringContaining('Yimmy'),
    expect.stringContaining('Pellox'),
  ]);
  expect(game.errors).toEqual([]);
});

test('a clerk who is afraid takes what he gets, and gives away his last order once', async () => {
  const killer = { kills: 16, kills_wastelands: 16, state_wastelands_morvena: outcome.wastelands_morvena.killed };
  const ode = await arrive(
    'a_plaza',
    { ...killer, g: 20, plot: at.hotel, plot_approach: approach.hotel },
    { genocide: true, oops: true },
  );
  await ode.free();
  await open('swick');
  await isIn('shop');
  await choose(0);
  await isIn('shopList');
  await choose(3);
  await game.press('KeyZ');
  await isIn('shopList');
  // The clerk takes the 20 that are there, down to zero, and hands the goods over.
  expect(await purse()).toEqual([0, ['face_steak_x']]);
  await game.press('KeyX');
  await choose(1);
  await isIn('shopText');
  await game.until(({ atlas, typer }) => {
    // This condition also acts: whenever it is asked, it pushes the text on, until the shop's
    // first menu is back.
    typer.read(true);
    return atlas.target === 'shop';
  });
  // The order is added behind the steak, and with nothing left to pay it has to be a gift.
  expect(await purse()).toEqual([0, ['face_steak_x', 'demise']]);
  expect(game.errors).toEqual([]);
});
