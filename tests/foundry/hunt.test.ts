/*
 * Plays the Foundry scenes from the spears to the exit in a browser and checks what they leave
 * behind: plot number, saved flags, zoom, music and menu. A test opens its run with begin, moves
 * by skipTo or walkOn, passes the dialogue with listen, and then asks the page for its state. The
 * functions given to ask and until work on the game's objects inside the page, so values of the
 * test such as at.captain travel as an extra argument. Each test finishes by expecting no errors
 * and closing its run, while the browser closes once at the end.
 */
import { afterAll, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import type { ModdingInterface } from '../../src/boot/modding-interface';
import { closeBrowser, type Game, openRun } from '../driver';

// From the rain of spears to the way out of the Foundry.

afterAll(closeBrowser);

/**
 * Since s comes after the spread, name and room can't be overridden by a run, whereas run.n comes
 * after the hp of 20 and may replace it.
 */
const begin = (room: string, run: { b?: object; n?: object } = {}) =>
  openRun({ ...run, n: { hp: 20, ...run.n }, s: { name: 'Ode', room } });

/** Reads whatever is said until the player can move, or something else is the case. */
const listen = async (
  game: Game,
  isOver = ({ game }: ModdingInterface, _plot?: number): unknown => game.movement,
  plot?: number,
) => {
  // The condition is asked before any time passes, so a talk that is already over costs no key
  // press. KeyZ goes in only while a menu has the target and the typer is idle, which keeps it
  // from cutting into text that is still being typed.
  while (!(await game.ask(isOver, plot))) {
    await game.ticks(10);
    if (await game.ask(({ atlas, typer }) => atlas.target !== null && typer.mode === 'idle')) await game.press('KeyZ');
  }
};

// The two flags are opposites: reaching out leaves f_state_bimm_betray false, and only looking
// sets it to true.
test.each([
  ['is caught by whoever reaches out', true, false],
  ['is let down by whoever only looks', false, true],
] as const)('at the end of the rain Bimm %s', async (_, reachesOut, betrayed) => {
  const game = await begin('f_puzzle3', { n: { plot: at.thirdBeams } });
  await game.skipTo('f_prespear', 'right', 215, 130);
  // Without this wait, listen would find the player still able to move and return before the scene
  // has begun.
  await game.until(({ game }) => !game.movement);
  await listen(game);
  await game.skipTo('f_corner', 'right', 160, 222);
  await game.until(({ game }) => !game.movement);
  await listen(game);
  // Whoever reaches out is put at the spot, facing up, and presses KeyZ after two ticks. In the
  // other case nothing is done here, and the scene has to reach bimmHanging by itself.
  if (reachesOut) {
    await game.ask(({ player }) => {
      player.position.set(160, 146);
      player.face = 'up';
    });
    await game.ticks(2);
    await game.press('KeyZ');
  }
  await listen(game, ({ SAVE }, plot) => SAVE.data.n.plot === plot, at.bimmHanging);
  await game.ticks(30);
  expect(await game.ask(({ SAVE, game }) => [SAVE.data.b.f_state_bimm_betray, game.movement, game.menu])).toEqual([
    ...[betrayed, true, true],
  ]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('Nereth counts her song in, and lifts her helmet, in time with it', async () => {
  const game = await begin('f_battle', { n: { plot: at.bimmSpeaks } });
  await game.skipTo('f_battle', 'right', 490, 200);
  await game.walkOn('Right');
  // The zoom passes through 1.8 and then 2, and the measuring starts at 2. From there until
  // returns the seconds that it waited: first for the zoom to fall back to 1, then for her turning
  // animation to be active in the main layer.
  await listen(game, ({ renderer }) => renderer.zoom.value === 1.8);
  await game.until(({ renderer }) => renderer.zoom.value === 2);
  const counted = await game.until(({ renderer }) => renderer.zoom.value === 1);
  const waited = await game.until(({ KintarAnimation, content, renderer }) =>
    renderer.layers.main.list.some(
      thing => thing instanceof KintarAnimation && thing.resources === content.iocNerethTurn && thing.active,
    ),
  );
  // Two bars each, of four beats at 180 beats a minute.
  expect(counted).toBeCloseTo(8 / 3, 1);
  // Eight beats at three a second are 2.67 seconds; with one digit of precision the result may be
  // off by less than 0.05.
  expect(waited).toBeCloseTo(8 / 3, 1);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the song of the speech plays on for whoever comes back to the hill', async () => {
  const game = await begin('f_battle', { n: { plot: at.captainSpeech } });
  // The number of playing instances shows both ways to go wrong: 0 on the hill means that the song
  // is missing, and 2 would mean that it was started on top of itself.
  const songs = () => game.ask(({ music }) => music.nerethpreboss.instances.length);
  await game.ticks(30);
  expect(await songs()).toBe(1);
  await game.skipTo('f_pacing', 'right', 300, 160);
  await game.ticks(30);
  expect(await songs()).toBe(0);
  await game.skipTo('f_battle', 'right', 20, 220);
  await game.ticks(30);
  expect(await songs()).toBe(1);
  expect(game.errors).toEqual([]);
  await game.close();
});

test.each([
  ['the snails have something to say to how it ends', 'f_snail'],
  ['where nobody has seen how it ends, nothing keeps the player', 'f_chute'],
])('a saved hunt goes on, and %s', async (_, room) => {
  const game = await begin(room, { n: { plot: at.captainHunts } });
  expect(await game.ask(({ game }) => game.menu)).toBe(false);
  const end = { plot: at.captain, state_foundry_nereth: outcome.foundry_nereth.killed };
  // The init of the fight is replaced before the scene gets that far. It writes the plot and the
  // outcome that a real fight would have left, and returns false.
  await game.ask(({ SAVE, events, groups, renderer, ulneth }, end) => {
    // Ends Nereth's fight at once, as if she had been killed in it.
    groups.nereth.init = () => {
      Object.assign(SAVE.data.n, end);
      renderer.detach('main', ulneth);
      // The exit may be fired only after the battle event, so it waits for that instead of firing
      // at once inside init.
      void events.on('battle').then(() => events.fire('exit'));
      return false;
    };
  }, end);
  await game.until(({ game }) => !game.movement);
  await listen(game);
  // The room of the end is saved by its name, so the expected value is the same room that the row
  // started in.
  expect(await game.ask(({ SAVE, game }) => [SAVE.data.s.state_foundry_deathroom, game.menu])).toEqual([room, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever slips away from the captain in her helmet is hunted in the next room, too', async () => {
  const game = await begin('f_pacing', { n: { exp: 300, kills: 33, plot: at.captainSpeech } });
  await game.skipTo('f_battle', 'right', 650, 220);
  // Walking on stops as soon as the plot says that the hunt has begun; only then does it make
  // sense to look for her in the next room.
  await game.walkOn('Right', ({ SAVE }, plot) => SAVE.data.n.plot === plot, at.captainHunts);
  await game.skipTo('f_pacing', 'right', 200, 170);
  await game.until(({ renderer, ulneth }) => renderer.layers.main.list.includes(ulneth));
  await game.ticks(2);
  // The preset is compared inside the page, because an object sent out to the test would no longer
  // be the identical one.
  expect(
    await game.ask(({ characters, game, ulneth }) => [ulneth.preset === characters.nerethArmor, game.menu]),
  ).toEqual([true, false]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test.each([
  ['gets up again after a cup of water', true, 'alive'],
  ['stays where she is if nobody brings any', false, 'leftLying'],
] as const)('in the heat of the last room the captain %s', async (_, water, end) => {
  const game = await begin('f_battle', { b: { water }, n: { plot: at.captainHunts } });
  await game.skipTo('f_exit', 'right', 20, 100);
  await game.until(({ game }) => !game.movement);
  await listen(game);
  await game.walkOn(water ? 'Left' : 'Right');
  // Plot and menu are awaited together, so the check doesn't run between the plot's step and the
  // end of the scene.
  await listen(game, ({ SAVE, game }, plot) => SAVE.data.n.plot === plot && game.menu, at.captain);
  // The water flag is false in both rows: in the first the cup has been used up, in the second
  // there was none.
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.state_foundry_nereth, SAVE.data.b.water])).toEqual([
    outcome.foundry_nereth[end],
    false,
  ]);
  expect(game.errors).toEqual([]);
  await game.close();
});
