/*
 * Plays scenes of the foundry from a given plot and checks both what the player meets at once and
 * what lasts after leaving a room. `begin` opens a run, `skipTo` jumps to the scene, and a
 * `Traveler` reads through dialogue where there is any. Since scenes take their time, the tests
 * wait for a condition or some ticks before they read the state. Plot values come from the story
 * module by name, so these tests follow if its numbers change.
 */
import { afterAll, expect, test } from 'vitest';
import { at, cityView } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

const begin = (room: string, run: { b?: object; n?: object; s?: object } = {}) =>
  openRun({ ...run, n: { hp: 20, ...run.n }, s: { name: 'Ode', room, ...run.s } });

test('Bimm takes the second button before the statue, which remembers a tune until somebody steps off', async () => {
  const game = await begin('f_quavra', { b: { f_state_bimm_statue: true }, n: { plot: at.quavra } });
  await game.skipTo('f_statue', 'right', 200, 150);
  await game.until(({ bimmo }) => bimmo.metadata.interact);
  // The three values change together: on the button the tune has one instance, the room's music is
  // stopped and the menu is locked; off it, all three return.
  const hears = () =>
    game.ask(({ game, music }) => [music.memory.instances.length, game.music?.stopped ?? true, game.menu] as const);
  expect(await hears()).toEqual([0, false, true]);
  await game.ask(({ player }) => void player.position.set(170, 110));
  await game.ticks(30);
  await game.picture('foundry-statue');
  expect(await hears()).toEqual([1, true, false]);
  await game.ask(({ player }) => void player.position.set(170, 150));
  await game.ticks(30);
  expect(await hears()).toEqual([0, false, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the guard dog charges once, and the corridor has its music back when she has gone', async () => {
  const game = await begin('f_corridor', { n: { plot: at.evening } });
  await game.skipTo('f_fexa', 'right', 420, 160);
  await game.until(({ atlas }) => atlas.target === 'battlerAdvanced');
  // The opponent is made sparable by hand, so that `spare` can end the encounter without a turn
  // being played.
  await game.ask(({ battler }) => {
    battler.volatile[0].sparable = true;
    battler.spare();
  });
  await new Traveler(game).read();
  // The state below is that of the corridor, so the battle has to be over and the player free to
  // move before it is read. The further ticks leave the music time to come back.
  await game.until(({ battler, game }) => game.movement && !battler.active);
  await game.ticks(30);
  const state = await game.ask(({ game, SAVE }) => [SAVE.data.n.plot, game.music?.stopped, game.movement]);
  expect(state).toEqual([at.fexa, false, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});

/** The directions that choose a key of the piano, by its note. */
const fingering: Record<number, string[]> = { 0: [], 4: ['Down'], 5: ['Right'], 7: ['Up'] };

test('the tune of the statue opens a way beside the piano for good', async () => {
  const game = await begin('f_quavra', { n: { plot: at.quavra } });
  await game.skipTo('f_piano', 'right', 160, 175);
  // The saved flag and the barrier are read separately. After leaving and returning, the pair
  // shows that the room comes up without its barrier, and not merely that it was taken away once.
  const isOpen = () =>
    game.ask(({ instance, SAVE }) => [SAVE.data.b.f_state_piano, instance('main', 'pianobarrier') === undefined]);
  await game.press('ArrowUp', 'KeyZ');
  await game.ticks(5);
  // A direction has to be down while the key is struck, and up again before the next note. The
  // tune thus becomes Right, none, Up, Right, none, Down, Down, Right, each with one press of
  // KeyZ.
  for (const note of [5, 0, 7, 5, 0, 4, 4, 5]) {
    for (const way of fingering[note]) await game.hold(`Arrow${way}`);
    await game.press('KeyZ');
    for (const way of fingering[note]) await game.release(`Arrow${way}`);
  }
  await game.until(({ game }) => game.movement);
  expect(await isOpen()).toEqual([true, true]);
  await game.skipTo('f_quavra', 'right', 160, 200);
  await game.skipTo('f_piano', 'right', 160, 200);
  expect(await isOpen()).toEqual([true, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('tall grass bends where somebody stands, and nowhere else', async () => {
  const game = await begin('f_lobby', { n: { plot: at.quavra } });
  await game.skipTo('f_entrance', 'right', 360, 120);
  await game.ticks(3);
  // Grass counts as bent when its first child shows frame 1. Several pieces may share an x, so the
  // set reduces them to one value; a bent piece elsewhere would add a second, and no bent piece at
  // all would leave the list empty.
  const bent = await game.ask(({ instances }) =>
    [...instances('main', 'tallgrass')]
      .filter(({ object }) => (object.children[0] as { index?: number }).index === 1)
      .map(({ object }) => object.x),
  );
  expect([...new Set(bent)]).toEqual([360]);
  await game.close();
});

test('the ferry bird carries the player over the gap, and waits on the other side', async () => {
  const game = await begin('f_telescope', { n: { plot: at.madDummy } });
  await game.skipTo('f_bird', 'right', 140, 165);
  await game.press('ArrowUp', 'KeyZ');
  const time = () => game.ask(({ renderer }) => renderer.time);
  // The clock is read after boarding and before the dialogue, so the difference covers the whole
  // flight. A bird that merely jumped across would stay below the limit.
  const start = await time();
  await new Traveler(game).read();
  expect((await time()) - start).toBeGreaterThan(18_500);
  // The bird's place is taken from the kept state of the room, not from the object on screen. The
  // player ends 25 pixels to its right and at rest, and the walk to the next room shows that the
  // controls work again.
  const place = () =>
    game.ask(({ foundryStates, player }) => [player.x, foundryStates.rooms.f_bird?.bird?.x, player.velocity.x]);
  expect(await place()).toEqual([1385, 1360, 0]);
  await game.walkOn('Right', ({ game }) => game.room === 'f_hub');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the vision lasts until its room is left, and comes back with the player', async () => {
  const game = await begin('f_truth', { n: { plot: at.quavra } });
  const sees = () =>
    game.ask(({ game, music, renderer }) => [
      renderer.filters.length,
      music.splendor.instances.length,
      game.music?.rate.value,
    ]);
  // Counting filters relative to this reading leaves room for those the renderer has anyway. The
  // same reading serves for the other room, where the music must run at its former rate.
  const before = await sees();
  await game.ask(({ events }) => void events.fire('use', 'artifact', 0));
  await game.ticks(120);
  await game.picture('foundry-vision');
  expect(await sees()).toEqual([Number(before[0]) + 1, 1, 0]);
  await game.skipTo('f_piano', 'right', 160, 200);
  await game.ticks(30);
  expect(await sees()).toEqual(before);
  await game.skipTo('f_truth', 'right', 160, 160);
  expect(await sees()).toEqual([Number(before[0]) + 1, 1, 0]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('Bimm runs ahead to see the city, and catches up with whoever goes on', async () => {
  const game = await begin('f_path', { n: { plot: at.quavra } });
  await game.skipTo('f_view', 'right', 300, 100);
  await game.ticks(10);
  await game.ask(({ player }) => void player.position.set(420, 100));
  await game.until(({ bimmo }) => bimmo.metadata.interact);
  await game.ticks(30);
  await game.picture('foundry-view');
  const look = await game.ask(({ bimmo, player }) => [bimmo.x, bimmo.y, bimmo.face, player.tint]);
  expect(look.slice(0, 3)).toEqual([500, 85, 'up']);
  await game.walkOn('Right', ({ player }) => player.x > 700);
  // While `override` is set he is still busy with the scene, so the plot is read only after it has
  // been cleared.
  await game.until(({ bimmo }) => !bimmo.metadata.override);
  expect(await game.ask(({ SAVE }) => SAVE.data.n.plot_bimm)).toBe(cityView.left);

  // Whoever runs is out of the door before him.
  await game.ask(({ player, SAVE }) => {
    // The first half has left this at `cityView.left`; setting it back lets the scene start afresh
    // in the same room.
    SAVE.data.n.plot_bimm = 0;
    player.position.set(420, 110);
  });
  await game.until(({ bimmo }) => bimmo.metadata.interact);
  await game.ask(({ player }) => void player.position.set(40, 110));
  // The room changes before the teleport is done, so both are awaited; only then must he be free
  // of the scene he was left behind in.
  await game.walkOn('Left', ({ game, teleporter }) => game.room === 'f_path' && !teleporter.active);
  expect(await game.ask(({ bimmo }) => bimmo.metadata.override)).toBe(false);
  expect(game.errors).toEqual([]);
  await game.close();
});

test.each([
  [at.thirdBeams, 12],
  [at.bimmHanging, 0],
])('at plot %d the corridor of the chase goes on %d times more', async (plot, times) => {
  const game = await begin('f_spear', { n: { plot } });
  await game.ask(({ player }) => void player.position.set(160, 90));
  await game.ticks(2);
  await game.hold('ArrowDown');
  // The time stands for the distance: the player's y ends just past 305 either way, so it can't
  // tell how often the corridor was repeated. Rounding forgives a delay worth less than 80 pixels,
  // half a repeat.
  const seconds = await game.until(({ player }) => player.y > 305);
  // Three pixels a tick.
  expect(Math.round((seconds * 90 - 215) / 160)).toBe(times);
  await game.close();
});
