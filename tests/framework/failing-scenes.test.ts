/*
 * Makes a scene or an item throw in the middle and checks that the player isn't left stuck. The
 * scenes of five areas go through one test: a text is booby-trapped, the player walks to the goal,
 * the scene breaks off, and then walking, menu and saving are tried in turn. Here an error is
 * expected, so the tests ask for exactly one with the right message.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import type { Goal } from '../driver/way';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

interface Scene {
  room: string;
  run: { b?: object; plot: number };
  /** What the player has to reach or touch for the scene to begin. */
  goal: Goal;
  /** The text at which the scene is made to fail. */
  words: [tree: string, entry: string];
  /** The nearest save point, if it isn't in the same room. */
  point?: string;
}

test.each<[area: string, scene: Scene]>([
  [
    'the Outlands',
    {
      room: 'w_courtyard',
      run: { plot: at.courtyard },
      goal: { trigger: ['outlands', 'home'] },
      words: ['a_outlands', 'return3'],
    },
  ],
  [
    'Brumewick',
    {
      room: 's_human',
      run: { plot: at.crossroads },
      goal: { place: { x: 60, y: 120 } },
      words: ['a_brumewick', 'osbrick3'],
      point: 's_crossroads',
    },
  ],
  [
    'the Foundry',
    {
      room: 'f_prechase',
      run: { plot: at.secondBeams },
      goal: { place: { x: 425, y: 262 } },
      words: ['a_foundry', 'nereth1c'],
    },
  ],
  [
    'Halcyra',
    {
      room: 'a_split',
      run: { b: { a_state_wendimoop: true }, plot: at.lastBarricade },
      goal: { place: { x: 220, y: 200 } },
      words: ['a_halcyra.story', 'wendi1a'],
    },
  ],
  [
    'the Citadel',
    {
      room: 'c_elevator1',
      run: { plot: at.coreEnd },
      goal: { place: { x: 730, y: 177 } },
      words: ['a_citadel.story', 'orvaldStoryPre2'],
    },
  ],
])('a scene in %s that fails lets the player walk, open the menu and save', async (_, scene) => {
  // The save point is looked for in the room of the scene unless the row names another, as the one
  // for Brumewick does.
  const { goal, point = scene.room, room, run, words } = scene;
  game = await openRun({ b: run.b, n: { hp: 20, plot: run.plot }, s: { name: 'Ode', room } });
  const you = new Traveler(game);
  await game.ask(({ text }, [tree, entry]) => {
    // The name of the tree may have several parts: 'a_halcyra.story' leads to the branch story
    // inside a_halcyra.
    const node = tree.split('.').reduce((branch, key) => branch[key] as typeof branch, text as Record<string, unknown>);
    // A getter throws only when the text is read, so the scene gets going normally and fails at
    // that very line.
    Object.defineProperty(node, entry, {
      get() {
        throw new Error('lost the thread');
      },
    });
  }, words);
  await you.walk(goal);
  // Control must first be taken away; otherwise reading could start before the scene does, and
  // nothing would have been tested.
  await game.until(({ game }) => !game.movement);
  await you.read();
  expect(game.errors).toEqual([expect.stringContaining('lost the thread')]);
  await game.press('KeyC');
  expect((await you.place()).target).toBe('sidebar');
  // The menu has to be closed again before the player can walk to the save point.
  await game.press('KeyX');
  await you.enter(point);
  await you.save();
  expect(await game.ask(({ SAVE }) => SAVE.data.s.room)).toBe(point);
});

test('an item that fails as it is used leaves a player who can go on', async () => {
  game = await openRun({ n: { hp: 20, plot: at.courtyard }, s: { inventory_0: 'pie', room: 'w_courtyard' } });
  await game.ask(({ events }) => {
    // The listener throws while the item is being used, at the point where other listeners would
    // do their work.
    events.on('use', () => {
      throw new Error('spilled');
    });
  });
  await game.press('KeyC', 'KeyZ', 'KeyZ', 'KeyZ');
  await game.read();
  await game.press('KeyZ', 'KeyC');
  // The sidebar opens a second time, so the failed use has let go of both the menu and the keys.
  expect(await game.ask(({ atlas }) => atlas.target)).toBe('sidebar');
  expect(game.errors).toEqual([expect.stringContaining('spilled')]);
});
