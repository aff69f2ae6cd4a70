/*
 * Two walks with a Traveler who kills, each followed by a look at who or what has reacted. In the
 * first, the same fight is held twice with a different number of kills in the save, and the words
 * and the rocks are compared. In the second, a kill on the road decides what the vendor says
 * later, and that the bag stays empty.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('whoever kills on the road is seen, and fewer people stand about from then on', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.tiles }, s: { name: 'Ode', room: 's_pacing' } });
  const ode = new Traveler(game, 'kill');
  await ode.free();
  /** Kills an opponent, and gives what is said then, and which rocks are still there. */
  const kill = async () => {
    // Without this the second fight would also report what was said after the first.
    ode.lines.length = 0;
    await game.ask(({ battler, brumewickGroups, player }) => void battler.encounter(player, brumewickGroups.burlo));
    // The encounter is started without awaiting it, so the fight may begin only once the battle
    // has become the target.
    await game.until(({ atlas }) => atlas.target === 'battlerAdvanced');
    await ode.fight();
    await ode.read();
    const rocks = await game.ask(({ instances }) =>
      (['s_moonrocks1', 's_moonrocks2'] as const).filter(tag => [...instances('main', tag)].length > 0),
    );
    // The first line is dropped, and the rest is what was said besides.
    return { said: ode.lines.slice(1), rocks };
  };
  expect(await kill()).toEqual({
    said: ["* We didn't see anything.", '* I did.'],
    rocks: ['s_moonrocks1', 's_moonrocks2'],
  });
  // Overwrites the counts instead of adding to them, so the second fight starts from exactly 7
  // whatever the first has left.
  await game.ask(({ SAVE }) => void Object.assign(SAVE.data.n, { kills: 7, kills_brumewick: 7 }));
  expect(await kill()).toEqual({ said: [], rocks: [] });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever kills a dog before the eyes of the ice-cream vendor gets no ice cream', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.maze }, s: { name: 'Ode', room: 's_spaghetti' } });
  const ode = new Traveler(game, 'kill');
  await ode.free();
  await game.skipTo('s_lesser', 'right', 200, 120);
  await ode.runOn();
  await ode.read();
  // The vendor is asked after the fight and its lines are over. The last line and the empty bag
  // together show that nothing was handed out.
  await ode.ask(['brumewick', 'frostello']);
  expect(ode.lines.at(-1)).toBe('* The vendor looks past you, at the empty road.');
  expect(await game.ask(({ SAVE }) => SAVE.storage.inventory.contents)).toEqual([]);
  expect(game.errors).toEqual([]);
  await game.close();
});
