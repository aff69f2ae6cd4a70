/*
 * Plays one long evening in a single game: the date is refused, then accepted, searched for hidden
 * things, and left through the door. Lines and answers go through follow, which returns what was
 * said, and plot_date in the save tells how far the evening has come. The steps build on each
 * other, so none can be moved or left out.
 */
import { afterAll, expect, test } from 'vitest';
import { at, evening } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { follow } from '../story/brumewick';

afterAll(closeBrowser);

test('a date with Osbrick can be put off, hides a present, and ends among friends', async () => {
  const game = await openRun({
    n: { hp: 12, plot: at.osbrick, plot_date: evening.inHisRoom },
    s: { name: 'Ode', room: 's_osbrickroom' },
  });
  // The Traveler is given this to react to lines as they come: the one that demands a key gets
  // KeyC.
  const obey = async (line: string) => {
    if (line.includes('PRESS IT!')) await game.press('KeyC');
  };
  const ode = new Traveler(game, 'spare', obey);
  await ode.free();
  const progress = () => game.ask(({ SAVE }) => SAVE.data.n.plot_date);
  await ode.examine('brumewick', 'osbrdate');
  // Answer 1 puts the date off. The progress stays at inHisRoom, so the same examination can begin
  // it again below.
  await follow(ode, 1);
  expect(await progress()).toBe(evening.inHisRoom);

  await ode.examine('brumewick', 'osbrdate');
  expect(await follow(ode, 0, 0, 1, 1)).toContain('THAT IS ME! ALL OF THAT IS ME.');
  // Puts the SOUL on a spot, gives the game two ticks to notice, presses there, and returns the
  // lines that follow. An empty array means that nothing was said.
  const look = async (x: number, y: number) => {
    await game.ask(({ battler }, place) => void battler.SOUL.position.set(place), { x, y });
    await game.ticks(2);
    await game.press('KeyZ');
    return follow(ode, 0, 0, 0, 1);
  };
  const wall = 'THAT IS THE WALL. I AM OVER HERE.';
  // The elements are awaited from left to right, so the second look comes after the first has been
  // answered, and has to find nothing more to say.
  expect([await look(0, 150), await look(0, 150)]).toEqual([[wall], []]);
  const belt = ['I TIED THAT BELT MYSELF. I CANNOT GET OUT.'];
  expect([await look(160, 80), await look(160, 80)]).toEqual([belt, []]);
  // The bar of the HP is as long as they are many.
  expect([await look(221, 205), await look(223, 205)]).toEqual([['YOUR HP! ALL OF IT IS THERE. I SAW TO THAT.'], []]);
  const rest = await look(155, 12);
  expect(rest).toContain('AND WHO WAS UNDER THE HAT? ME!');

  expect(await progress()).toBe(evening.osbrick);
  const { contacts, left } = await game.ask(({ phone, renderer }) => ({
    contacts: [...phone.values()].filter(({ display }) => display()).map(({ name }) => (name as () => string)()),
    left: renderer.layers.menu.list.length,
  }));
  expect(contacts).toContain('Osbrick');
  // Nothing that the date has put on the menu layer may outlive it.
  expect(left).toBe(0);
  await ode.walk({ trigger: ['brumewick', 'osbrexit'] });
  await game.until(({ game }) => game.room === 's_bonehouse' && game.movement);
  expect(await progress()).toBe(evening.osbrickEnd);
  expect(game.errors).toEqual([]);
  await game.close();
});
