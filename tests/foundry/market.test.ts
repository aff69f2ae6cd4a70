import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

// An evening out with Gribb, and the shop of the Yibbies.

afterAll(closeBrowser);

test('whoever stands before his counter is taken to dinner, and may take the rest along', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.brumewickEnd }, s: { name: 'Ode', room: 'f_gribb' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.reach({ place: { x: 216, y: 95 } });
  await game.press('ArrowRight', 'KeyZ');
  await ode.read();
  expect(ode.lines.at(-1)).toContain('customers');
  await ode.reach({ place: { x: 240, y: 114 } });
  await game.press('ArrowUp', 'KeyZ');
  // Sliders, in his free time, for the first time; and the way back is for later.
  await ode.read(0, 1, 0, 1, 1);
  expect(await ode.place()).toMatchObject({ room: 's_torvashs', plot: at.evening, walks: true });
  await ode.examine('brumewick', 'npc', 'g_torvash');
  await ode.read();
  expect(await game.ask(({ SAVE }) => SAVE.storage.inventory.contents)).toEqual(['burgerz']);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the Yibbie raises the offer twice, gives up, buys all the same, and goes to college', async () => {
  const game = await openRun({ n: { g: 1000, hp: 20, plot: at.captainHunts }, s: { name: 'Ode', room: 'f_village' } });
  const ode = new Traveler(game);
  await ode.free();
  await game.ask(({ player, saver }) => {
    for (let slot = 0; slot < 8; slot++) saver.add('quiche');
    player.position.set(320, 164);
  });
  // Nobody is let in as long as the captain is about.
  await game.press('ArrowUp', 'ArrowUp');
  await ode.read();
  expect(ode.lines.at(-1)).toContain('shut');
  expect((await ode.place()).y).toBeGreaterThan(160);

  await game.ask(({ SAVE }, plot) => void (SAVE.data.n.plot = plot), at.kingTessop);
  await game.walkOn('Up', ({ atlas }) => atlas.target === 'shop');
  /** Reads on until a menu is open, and gives it with the price that it asks. */
  const listen = async () => {
    for (;;) {
      const { menu, price } = await game.ask(({ atlas, shopper }) => {
        const price = shopper.value?.price;
        return { menu: atlas.target, price: typeof price === 'function' ? price() : price };
      });
      if (menu !== 'shopText') return [menu, price];
      await game.read();
      await game.press('KeyZ');
    }
  };
  const owns = () =>
    game.ask(({ SAVE }) => [SAVE.data.n.g, SAVE.storage.inventory.size, SAVE.data.n.specsell, SAVE.data.b.colleg]);
  await game.press('ArrowDown', 'KeyZ', 'KeyZ');
  expect(await listen()).toEqual(['shopPurchase', 25]);
  await game.press('KeyX');
  expect(await listen()).toEqual(['shopPurchase', 33]);
  await game.press('KeyX');
  expect(await listen()).toEqual(['shopList', 24]);
  await game.press('KeyZ', 'KeyZ');
  expect(await owns()).toEqual([1024, 7, 6, false]);

  // The fourth thing on the shelf is a year of college.
  await game.press('KeyX', 'ArrowUp', 'KeyZ', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'KeyZ', 'KeyZ');
  expect(await listen()).toEqual(['shop', 9999]);
  expect(await owns()).toEqual([24, 7, 6, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});
