/*
 * Two runs along the same road in opposite tempers, the first sparing and the second killing.
 * leaveOutlands opens a fresh game into the shared `game` and hands back a Traveler that plays it,
 * while run reads the save data that the assertions compare. Whatever uses `game` therefore has to
 * come after leaveOutlands, and afterEach closes that game before the next test opens its own.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { type Intent, Traveler } from '../driver/traveler';

// The road into Brumewick, on which two brothers wait for somebody.

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

/**
 * n is spread after the defaults, so a test can override hp or plot as well as add to them. b goes
 * in as it is.
 */
async function leaveOutlands(intent: Intent, n: object, b: object): Promise<Traveler> {
  game = await openRun({ b, n: { hp: 20, plot: at.outlandsEnd, ...n }, s: { name: 'Ode', room: 's_start' } });
  return new Traveler(game, intent);
}

/**
 * The room's state may not exist yet, in which case agreedWith is undefined instead of an error.
 */
const run = () =>
  game.ask(({ brumewickStates, SAVE }) => ({
    agreedWith: brumewickStates.rooms.s_bros?.choice,
    burned: SAVE.data.b.osbrick_fire,
    exp: SAVE.data.n.exp,
    gribbsDeaths: SAVE.flag.n.killed_gribb,
    plot: SAVE.data.n.plot,
  }));

test('whoever is kind is nearly caught by both brothers, also after a night away from the game', async () => {
  const ode = await leaveOutlands('spare', {}, {});
  await ode.enter('s_gribb');
  await ode.reach({ place: { x: 300, y: 400 } });
  await ode.enter('s_crossroads');
  expect((await run()).plot).toBe(at.crossroads);
  // The plot has been checked just before, so after the reload the same value, the same room and
  // free movement have to come out of this save.
  await ode.save();
  await game.reload(true);
  expect(await ode.place()).toMatchObject({ plot: at.crossroads, room: 's_crossroads', walks: true });

  await ode.enter('s_human');
  await ode.reach({ place: { x: 200, y: 120 } });
  expect((await run()).plot).toBe(at.brothers);

  await game.skipTo('s_maze', 'right', 20, 100);
  await ode.reach({ place: { x: 70, y: 100 } });
  // Nothing limits the passes: the loop ends when the plot reaches at.maze. The fixture is
  // imported by the page itself, hence the string and the absolute path.
  while ((await ode.place()).plot < at.maze) {
    await game.page.evaluate("import('/tests/fixtures/fire.ts').then(({ crossFire }) => crossFire())");
    await ode.read();
  }
  expect(await run()).toMatchObject({ burned: false, plot: at.maze });

  await game.skipTo('s_bros', 'right', 30, 260);
  await ode.reach({ place: { x: 240, y: 200 } });
  await ode.examine('brumewick', 'crossword');
  await ode.read();
  await ode.reach({ place: { x: 440, y: 190 } });
  await ode.runOn('Right', 1);
  // toEqual instead of toMatchObject, so that an exp or a death picked up anywhere on the road
  // would show here.
  expect(await run()).toEqual({ agreedWith: 1, burned: false, exp: 0, gribbsDeaths: 0, plot: at.crossword });
  expect(game.errors).toEqual([]);
});

test('whoever comes to kill meets one of them once, and then the other alone', async () => {
  const ode = await leaveOutlands(
    'kill',
    { kills: 16, kills_wastelands: 16, state_wastelands_morvena: outcome.wastelands_morvena.killed },
    { genocide: true, oops: true },
  );
  await ode.enter('s_gribb');
  await ode.reach({ place: { x: 345, y: 400 } });
  expect(await run()).toMatchObject({ exp: 200, gribbsDeaths: 1, plot: at.gribb });
  expect(ode.lines).toContain('FIVE WHAT?');
  await ode.enter('s_crossroads');
  await ode.enter('s_human');
  await ode.reach({ place: { x: 200, y: 120 } });
  await game.skipTo('s_maze', 'right', 20, 100);
  await ode.reach({ place: { x: 70, y: 100 } });
  await game.skipTo('s_bros', 'right', 30, 260);
  await ode.reach({ place: { x: 240, y: 200 } });
  // Still 200 and 1, as after s_gribb: the second meeting has added neither exp nor a death.
  expect(await run()).toMatchObject({ exp: 200, gribbsDeaths: 1, plot: at.crossword });
  expect(game.errors).toEqual([]);
});
