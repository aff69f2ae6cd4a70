/*
 * Walks through the new home and checks its talks and scenes, mostly by counting the boxes of text
 * that are shown. comeHome opens the run and makes the traveler, so it comes first in every test;
 * talk and hear then go through the traveler, while readTo and runAt press keys on the game
 * directly. For the scenes with the ghost, a snapshot of the room from before is compared with one
 * from afterwards.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;
let traveler: Traveler;

/** Wakes up in the new home and walks through some of its rooms. */
async function comeHome({ b = {}, n = {} }, ...way: number[]) {
  game = await openRun({
    b: { freedom: true, ...b },
    n: { plot: at.fieldOpen, ...n },
    s: { name: 'Ode', room: '_frontier1' },
  });
  traveler = new Traveler(game);
  // Rooms are entered one after the other, starting from _frontier1, so the numbers have to follow
  // the doors: 2, 4, 5 leads to the computer.
  for (const room of way) await traveler.enter(`_frontier${room}`);
}

/** Reads on, and gives the boxes that were shown, each as one row. */
async function hear(...answers: number[]) {
  await traveler.read(...answers);
  // Takes the lines out of the traveler's list, so that the next call gives only the boxes shown
  // since this one.
  return traveler.lines.splice(0);
}

async function talk(script: string, ...answers: number[]) {
  await traveler.examine(script);
  return hear(...answers);
}

/** Reads on until a box holds these words, and closes it. */
async function readTo(words: string) {
  // The key is pressed after each reading and before the words are looked for, so the box that
  // holds them has been closed, too, when the loop ends. If it asks a question, this press answers
  // it.
  for (let box = ''; !box.includes(words); await game.press('KeyZ')) box = await game.read();
}

/** Runs against a door, which carries the player further in than a step. */
async function runAt(key: string) {
  await game.ask(({ SAVE }) => void (SAVE.flag.b.$option_running = true));
  for (const code of ['KeyX', key]) await game.hold(code);
  // The keys stay down until the game takes control away, which is the sign that the door has
  // answered. Letting go earlier could end the run short of it.
  await game.until(({ game }) => !game.movement);
  for (const code of ['KeyX', key]) await game.release(code);
}

/** All that the scenes with the ghost change, and have to put back. */
const stage = () =>
  game.ask(({ game, instance, player, renderer }) => ({
    things: [...renderer.layers.below.list, instance('main', 'plant1')!.object].map(({ alpha }) => alpha.value),
    layers: [renderer.layers.main.list.length, renderer.layers.menu.list.length],
    filters: renderer.filters.length,
    birds: game.music?.gain.value,
    ghost: instance('main', 'lastmoop')?.object.alpha.value,
    child: [player.rotation.value, player.priority.value, player.sprites.right.anchor.y],
    walks: game.movement,
  }));

afterEach(async () => {
  // The errors are kept aside and checked last, so that a failure here can't leave the game open.
  const { errors } = game;
  await game.close();
  expect(errors).toEqual([]);
});
afterAll(closeBrowser);

test('the other child talks until all is said, begins anew on the next visit, and comes along into the rain', async () => {
  await comeHome({ b: { svr: true } }, 2, 10);
  const boxes = [];
  // Each talk goes on where the last one ended. The 0 at the end means that examining shows no box
  // at all any more.
  for (let turn = 0; turn < 4; turn++) boxes.push((await talk('_veyra')).length);
  expect(boxes).toEqual([5, 3, 2, 0]);
  for (const room of [2, 10]) await traveler.enter(`_frontier${room}`);
  expect(await talk('_veyra')).toHaveLength(5);

  // The small bedroom uses pictures that are unloaded when the player leaves the house.
  await game.skipTo('_void', 'up', 140, 230);
  await traveler.free();
  expect(await talk('_veyra')).toHaveLength(5);
  expect(await game.ask(({ content }) => content.iocTamselUpHome.loaded)).toBe(true);
});

test('the ghost is told his secret once, and stays inside until the player moves', async () => {
  await comeHome({ b: { c_state_secret4: true } }, 2, 4);
  await game.ticks(10);
  const before = await stage();
  await traveler.examine('_lastmoop');
  await readTo('just move');
  await game.ticks(300);
  // The snapshot from before is the measure: one filter more, the ghost invisible, and the player
  // held in place even after ten seconds without a key.
  expect(await stage()).toMatchObject({ filters: before.filters + 1, ghost: 0, walks: false });
  await game.press('ArrowLeft');
  expect(await hear()).toHaveLength(3);
  expect(await stage()).toEqual(before);
  // Eight boxes instead of the scene show that the secret isn't told a second time.
  expect(await talk('_lastmoop')).toHaveLength(8);
});

test('whoever says yes lies beside him as long as they like, and finds the room as it was', async () => {
  await comeHome({ n: { lastmoop: 23 } }, 2, 4);
  await game.ticks(10);
  const before = await stage();
  // The first of these talks asks no question, so an answer left over from before mustn't count.
  await talk('_lastmoop');
  await talk('_lastmoop', 1);
  // Getting up is tried on both sides of the vision. After 6 seconds, or 180 ticks, the music
  // still has its full gain of 1; after 20 seconds, or 600 ticks, it has gone down to 0. The room
  // has to be restored from either state.
  for (const [seconds, room] of [
    [6, 1],
    [20, 0],
  ]) {
    await traveler.examine('_lastmoop');
    await readTo('Lie down');
    await game.ticks(30 * seconds);
    expect(await stage()).toMatchObject({ birds: room, walks: false });
    await game.picture('home-lying');
    await game.press('ArrowUp');
    await traveler.free();
    // The vision mustn't come after all to somebody who has got up early.
    await game.ticks(300);
    expect(await stage()).toEqual(before);
  }
});

test('in the bleak home he leaves for good, and the door behind him is not finished', async () => {
  await comeHome({ b: { c_state_secret4: true, ufokinwotm8: true } }, 2, 4);
  expect(await talk('_lastmoop')).toHaveLength(10);
  for (const room of [2, 4]) await traveler.enter(`_frontier${room}`);
  await traveler.walk({ place: { x: 160, y: 216 } });
  const boxes = [];
  // The text gets shorter with each attempt and then stays at one box, which is why the door is
  // tried once more after the first single box.
  for (let attempt = 0; attempt < 4; attempt++) {
    await runAt('ArrowDown');
    boxes.push((await hear()).length);
  }
  expect(boxes).toEqual([4, 2, 1, 1]);
});

test('the computer takes one chip, from the nearest place that holds one', async () => {
  await comeHome({}, 2, 4, 5);
  expect(await talk('_computer')).toHaveLength(1);
  // With a chip in both boxes, the sizes tell which one was used: refusing leaves 1 and 1,
  // agreeing leaves 0 and 1, so dimboxA comes first and only one chip is taken.
  await game.ask(({ SAVE }) => [SAVE.storage.dimboxA, SAVE.storage.dimboxB].map(box => box.add('chip')));
  const chips = () => game.ask(({ SAVE }) => [SAVE.storage.dimboxA.size, SAVE.storage.dimboxB.size, SAVE.data.b.chip]);
  await talk('_computer', 1);
  expect(await chips()).toEqual([1, 1, false]);
  await talk('_computer', 0);
  await game.picture('home-computer');
  expect(await talk('_computer')).toEqual([expect.stringContaining('Vop here')]);
  expect(await chips()).toEqual([0, 1, true]);
});

test('the balcony door asks once for each try, and lets out whoever is ready', async () => {
  await comeHome({}, 2, 4, 7);
  await runAt('ArrowUp');
  expect(await hear(1)).toHaveLength(1);
  // The first try was declined with answer 1 and left the player inside. This one has to ask
  // again, and readTo agrees by pressing the key without choosing anything else.
  await runAt('ArrowUp');
  await readTo('ready');
  await game.until(({ game }) => game.room === '_frontier8');
  await game.ticks(30);
  expect(await traveler.place()).toMatchObject({ walks: false, x: 149.5, y: 230 });
  expect(await game.ask(({ game }) => game.music?.gain.value)).toBe(1);
});
