/*
 * Sends a Traveler through the Foundry with the intent to spare or to kill, and checks the plot,
 * the companions and the spoken lines along the way. The run lives in the shared variable game,
 * which arrive fills and which company, crossMaze and the closing hook then use, so a test has to
 * call arrive before anything else. Stretches that don't matter are skipped by placing the player
 * directly.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { type Intent, Traveler } from '../driver/traveler';

// In the Foundry somebody in armor looks for the player.

let game: Game;

// Closing here rather than at the end of a test also covers a test whose expectation has failed.
afterEach(() => game.close());
afterAll(closeBrowser);

/**
 * The given n is spread last, so a test can start at another plot than secondBeams, as the ones
 * with at.fallen and at.raft do.
 */
async function arrive(room: string, intent: Intent, n: object = {}, b: object = {}): Promise<Traveler> {
  game = await openRun({ b, n: { hp: 20, plot: at.secondBeams, ...n }, s: { name: 'Ode', room } });
  return new Traveler(game, intent);
}

/** Behind the maze, as if it had been crossed without a scratch. */
async function crossMaze(ode: Traveler) {
  await ode.enter('f_chase');
  await game.ask(({ player }) => void player.position.set(1320, 60));
  await ode.enter('f_entrance');
}

/**
 * Gives two flags in the order bimmo, hornkin: [true, false] means that bimmo is in the main layer
 * and hornkin isn't.
 */
const company = () =>
  game.ask(({ bimmo, hornkin, renderer }) =>
    [bimmo, hornkin].map(friend => renderer.layers.main.list.includes(friend)),
  );

// The last column is a piece of the first line read, which tells the two versions of the scene
// apart although both lead to the raft.
test.each([
  ['heard by nobody but Bimm', {}, 'CAPTAIN'],
  [
    'seen where nobody reports any more',
    { exp: 50, state_brumewick_osbrick: outcome.brumewick_osbrick.killed },
    'without a frame',
  ],
] as const)('%s, the player gets away on a raft and through the grass', async (_, n, first) => {
  const ode = await arrive('f_prechase', 'spare', n);
  await ode.runOn();
  expect(ode.lines[0]).toContain(first);
  expect(await ode.place()).toMatchObject({ plot: at.raft, walks: true });
  await ode.runOn();
  await crossMaze(ode);
  await ode.reach({ place: { x: 200, y: 120 } });
  await ode.runOn();
  expect(await ode.place()).toMatchObject({ plot: at.bimmCarried, room: 'f_entrance', walks: true });
  expect(await company()).toEqual([true, false]);
  // The optional chaining gives undefined if there is no music, so expecting false proves both
  // that there is some and that it hasn't stopped.
  expect(await game.ask(({ bimmo, game }) => [bimmo.metadata.override, game.menu, game.music?.stopped])).toEqual([
    ...[false, true, false],
  ]);
  expect(game.errors).toEqual([]);
});

test('on the killing road the captain lets them pass, and Tavrin holds on, also after a night away', async () => {
  const dead = {
    state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
    state_wastelands_morvena: outcome.wastelands_morvena.killed,
  };
  // The killing road isn't played up to here but set up from its traces: the kill counts, the two
  // deaths and the flags.
  const ode = await arrive(
    'f_story1',
    'kill',
    { kills: 36, kills_wastelands: 16, ...dead },
    { genocide: true, oops: true },
  );
  await ode.reach({ place: { x: 160, y: 170 } });
  await ode.enter('f_prechase');
  await ode.reach({ place: { x: 425, y: 262 } });
  expect((await ode.place()).plot).toBe(at.captainSeen);
  // The save falls between the sight of the captain and the raft. What comes after the reload, up
  // to both companions standing in the main layer, must therefore work from saved data alone.
  await ode.save();
  await game.reload(true);
  await ode.reach({ place: { x: 560, y: 262 } });
  await ode.runOn();
  expect((await ode.place()).plot).toBe(at.raft);

  await crossMaze(ode);
  await ode.reach({ place: { x: 540, y: 150 } });
  expect((await ode.place()).plot).toBe(at.bimmCarried);
  expect(await company()).toEqual([true, true]);
  expect(game.errors).toEqual([]);
});

test('behind the fall the killing road goes on by itself: a picture speaks, and Bimm pushes', async () => {
  const dead = {
    state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
    state_wastelands_morvena: outcome.wastelands_morvena.killed,
  };
  // The plot in the third argument replaces the default of arrive, so this run begins after the
  // fall.
  const ode = await arrive(
    'f_chute',
    'kill',
    { kills: 60, kills_wastelands: 16, plot: at.fallen, ...dead },
    { genocide: true, oops: true },
  );
  await ode.enter('f_dummy');
  // Not the way on, but they are already there.
  await ode.enter('f_village');
  // Entering this room must bring both companions along without moving the plot; kingTessop comes
  // with the next room.
  expect(await company()).toEqual([true, true]);
  await ode.enter('f_prepuzzle');
  await ode.reach({ place: { x: 225, y: 110 } });
  expect((await ode.place()).plot).toBe(at.kingTessop);
  await ode.enter('f_puzzle3');
  await ode.reach({ place: { x: 560, y: 165 } });
  expect((await ode.place()).plot).toBe(at.thirdBeams);
  await ode.enter('f_prespear');
  await ode.enter('f_spear');
  // Entering f_spear is enough for this step of the plot; no spot in the room has to be reached.
  expect((await ode.place()).plot).toBe(at.bimmHanging);
  await ode.enter('f_corner');
  await ode.enter('f_story2');
  expect(await ode.place()).toMatchObject({ plot: at.bimmSpeaks, walks: true });
  expect(game.errors).toEqual([]);
});

test('whoever steps back from a floor that clicks is spared the spears, and it clicks only once', async () => {
  const ode = await arrive('f_chase', 'spare', { plot: at.raft });
  // Puts the player above the plate, walks down until the trap is noted in the save, and then lets
  // the given number of ticks pass.
  const tread = async (ticks: number) => {
    await game.ask(({ player }) => void player.position.set(180, 165));
    await game.walkOn('Down', ({ SAVE }) => SAVE.data.s.state_foundry_f_chaseTrap);
    await game.ticks(ticks);
  };
  // Eight ticks leave time to step back up before the spears come. The second tread stays for 60,
  // but the trap is already noted, so no fight may follow.
  await tread(8);
  await game.hold('ArrowUp', 30);
  expect((await ode.place()).fights).toBe(false);
  await tread(60);
  expect((await ode.place()).fights).toBe(false);
  expect(await game.ask(({ SAVE }) => JSON.parse(SAVE.data.s.state_foundry_f_chaseHole).length)).toBe(4);

  await game.ask(({ SAVE }) => {
    // An empty string counts as not yet clicked. The same 60 ticks now do lead to a fight, which
    // shows that the quiet before wasn't just a matter of waiting too briefly.
    SAVE.data.s.state_foundry_f_chaseTrap = '';
  });
  await tread(60);
  expect((await ode.place()).fights).toBe(true);
});
