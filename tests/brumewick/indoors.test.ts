/*
 * Three visits to places in town, each in a game of its own: the inn, the deserted store and the
 * bar. They use menus and questions as a player would, and compare the money, the bag, the words
 * and the music afterwards. In the store and at the jukebox each step starts from what the one
 * before has left, such as the row of the cursor or the track that plays, so their order is part
 * of the test.
 */
import { afterAll, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('the inn charges for dreams, gives the money back to whoever had none, and heals all the same', async () => {
  const game = await openRun({ n: { g: 70, hp: 3, plot: at.bridge }, s: { name: 'Ode', room: 's_innterior' } });
  const ode = new Traveler(game);
  // Money first, then HP.
  const purse = () => game.ask(({ SAVE }) => [SAVE.data.n.g, SAVE.data.n.hp]);
  await ode.free();
  await ode.walk({ place: { x: 180, y: 124 } });
  await game.press('ArrowUp', 'KeyZ');
  await ode.read(0);
  await game.until(({ game }) => game.room === 's_beddinng' && game.movement);
  // The night costs 60: of 70 there are 10 left, and the HP are still 3, since the bed hasn't been
  // used.
  expect(await purse()).toEqual([10, 3]);
  // On the way from the door the foot of the bed comes first.
  await ode.walk({ place: { x: 135, y: 176 } });
  await game.press('ArrowUp', 'KeyZ');
  await ode.free();
  // The bed heals from 3 to 30 and doesn't touch the money.
  expect(await purse()).toEqual([10, 30]);
  await ode.walk({ trigger: ['brumewick', 'innkeep', 'leave'] });
  // The room changes before the innkeeper speaks, so a target of the atlas is waited for as well.
  // Otherwise there might be nothing to read yet.
  await game.until(({ atlas, game }) => game.room === 's_innterior' && atlas.target);
  await ode.read();
  // The 60 come back, 10 + 60 = 70, and the healing isn't taken away for it.
  expect(await purse()).toEqual([70, 30]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever has emptied the town can take what stands in the store, and what lies in the till, once', async () => {
  const run = { b: { oops: true }, n: { g: 5, hp: 20, kills: 13, kills_brumewick: 13, plot: at.bridge } };
  const game = await openRun({ ...run, s: { name: 'Ode', room: 's_town1' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.examine('shop', 'hare', 'down', '420', '112');
  await game.until(({ atlas }) => atlas.target === 'shop');
  /** Chooses a row of the menu, and gives the answer, the money and the contents of the bag. */
  const choose = async (row: number, ...keys: string[]) => {
    // The rows count from where the cursor stands, not from the top: 0 presses no arrow and takes
    // the present row. Further keys answer what the choice brings up, before the text is read.
    await game.press(...Array(row).fill('ArrowDown'), 'KeyZ', ...keys);
    await game.read();
    return game.ask(({ game, SAVE }) => [
      game.text.replace(/\s+/g, ' '),
      SAVE.data.n.g,
      SAVE.storage.inventory.contents,
    ]);
  };
  // 5 + 758 = 763.
  expect(await choose(1)).toEqual(['* (You take 758G from behind the counter.)', 763, []]);
  await game.press('KeyZ');
  await game.read();
  // The cursor is still on the till from the last choice, hence row 0.
  expect(await choose(0)).toEqual(['* The till is empty.', 763, []]);
  await game.press('KeyZ', 'ArrowUp');
  await game.read();
  expect(await choose(0, 'KeyZ', 'KeyZ')).toEqual(['...', 763, ['glove_x']]);
  // The shopkeeper is gone, so the narrator has to say that the bag is full.
  await game.ask(({ SAVE }) => {
    // Seven berries and the glove make eight, and there is no room for a ninth thing.
    for (let count = 0; count < 7; count++) SAVE.storage.inventory.add('berry');
  });
  // The money and the bag are left out of this comparison. It is the wording that matters.
  expect((await choose(0, 'KeyZ'))[0]).toBe('* (Your bag is full.)');
  // The notes on the goods show the real numbers of the items.
  const note = () => game.ask(({ shopper }) => (shopper.value!.tooltip as () => string)());
  expect(await note()).toContain('(+3 AT)');
  await game.press('ArrowUp', 'ArrowUp');
  expect(await note()).toContain('Heals 22 HP');
  await game.press('KeyX', 'ArrowUp', 'KeyZ');
  await game.until(({ game }) => game.movement);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the bar listens to each track once, and somebody notices when it has heard all three', async () => {
  // Two of the three tracks count as heard from the start, so that one more completes them.
  const heard = { s_state_barmusic1: true, s_state_barmusic3: true, sulli_performance: true };
  const game = await openRun({
    b: heard,
    n: { hp: 20, plot: at.bridge, state_foundry_swansong: outcome.foundry_swansong.good },
    s: { name: 'Ode', room: 's_torvashs' },
  });
  const ode = new Traveler(game);
  await ode.free();
  /** Uses the jukebox, and gives what is said then and what is heard. */
  const use = async (...answers: number[]) => {
    // Empties the Traveler's own array instead of replacing it, so that the last line is known to
    // belong to this use.
    ode.lines.length = 0;
    await ode.examine('brumewick', 'jukebox');
    await ode.read(...answers);
    // A track counts as heard if it has at least one instance. The result is a list, so a second
    // track playing over the first would fail the comparison.
    const heard = await game.ask(({ music }) =>
      Object.entries(music).flatMap(([name, { instances }]) => (instances.length > 0 ? [name] : [])),
    );
    return { heard, last: ode.lines.at(-1) };
  };
  // Playing and stopping take turns. The missing track starts first, then 0 stops it and 'muscle'
  // is back. Answer 2 changes nothing in the music, and so the next use asks again whether to play
  // something.
  expect(await use(1)).toEqual({ heard: ['secretsongLoop'], last: expect.stringContaining('taste') });
  expect(await use(0)).toEqual({ heard: ['muscle'], last: expect.stringContaining('Stop the music?') });
  expect(await use(2)).toEqual({ heard: ['muscle'], last: expect.stringContaining('TRASH') });
  expect(await use(0)).toEqual({ heard: ['djbeatLoop'], last: expect.stringContaining('Play something?') });
  expect(game.errors).toEqual([]);
  await game.close();
});
