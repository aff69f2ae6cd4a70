/*
 * Plays the opera once for each row of a table, from the elevator room through the auditorium to
 * the aftershow, and compares the words read with those the row expects. The run lives in a shared
 * variable, so that the hook after each test can check its errors and close it.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';
import { type Intent, Traveller } from './driver/traveller';

let game: Game;

afterEach(async () => {
  expect(game.errors).toEqual([]);
  await game.close();
});
afterAll(closeBrowser);

const killer = { kills: 60, kills_brumewick: 20, kills_foundry: 16, kills_wastelands: 16 };

test.each<[who: string, run: { b?: object; n?: object }, intent: Intent, said: string[], unsaid: string]>([
  ['a tree', {}, 'spare', ['sweet tree', "I've never"], 'gone home'],
  ['a killer on the stage', {}, 'kill', ['gone home', 'Ring'], "I've never"],
  [
    'somebody who comes alone',
    { n: { bad_lizard: 2, state_foundry_nereth: 2 } },
    'spare',
    ['Nobody clapped'],
    'Tickets',
  ],
  [
    'Tavrin and a killer',
    { b: { genocide: true, oops: true }, n: { bad_lizard: 3, ...killer } },
    'kill',
    ['last note'],
    'Tickets',
  ],
])('%s leaves the opera and can walk on', async (_, { b, n }, intent, said, unsaid) => {
  // The row's own numbers are spread last and would win over the hp and plot given here.
  game = await openRun({ b, n: { hp: 20, plot: 63, ...n }, s: { name: 'Ode', room: 'a_elevator3' } });
  const ode = new Traveller(game, intent);
  const isAlone = await game.ask(({ world }) => world.badder_lizard);
  if (isAlone) await game.ask(({ teleport, world }) => void teleport('a_auditorium', 'right', 20, 180, world));
  else await ode.walk({ place: { x: 250, y: 200 } });
  await game.until(({ game }) => !game.movement);
  // The ticket is taken, and the smaller part.
  await ode.read(0, 1);
  // A row may pass without a fight; the plot must reach 65 in either case.
  if ((await ode.place()).fights) {
    await ode.fight();
    await ode.read();
  }
  expect(await ode.place()).toMatchObject({ plot: 65, room: 'a_auditorium', walks: true });
  await game.ask(({ teleport, world }) => void teleport('a_aftershow', 'up', 160, 200, world));
  await game.until(({ game }) => game.room === 'a_aftershow');
  await game.ticks(30);
  await ode.read();
  // Line breaks within the dialogue become single spaces, so a phrase is found even where the text
  // wraps in the middle of it.
  const lines = ode.lines.join('\n').replace(/\s+/g, ' ');
  for (const words of said) expect(lines).toContain(words);
  expect(lines).not.toContain(unsaid);
});
