// Plays a whole run, from the first screen on, with one save and a player's keys.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect } from 'vitest';
import type { ModdingInterface } from '../../src/boot/modding-interface';
import { type Game, LANGUAGE, openGame } from '../driver';
import { type Intent, Traveler } from '../driver/traveler';

/** A part of a run, from one save point to the next. */
export type Scene = (you: Traveler) => Promise<unknown>;

type Numbers = ModdingInterface['SAVE']['data']['n'];

interface Run {
  /** Made of letters from the left half of the board. From the last one, below E, it is straight down to "Done". */
  name: string;
  intent: Intent;
  tactics?: Traveler['tactics'];
  /** Whether the player takes a break at every save point. */
  rests?: boolean;
  /** For each area the scenes to play, and numbers that the save has to hold after them. */
  areas: readonly (readonly [scenes: readonly Scene[], marks: Partial<Numbers>])[];
  /** After the last save point the run leads to its end, and back to the title. */
  ending: Scene;
}

const saves = fileURLToPath(new URL('../../.cache/runs/', import.meta.url));

/** Picks a language, skips the legend and the title, and writes a name, on a board with seven letters a row. */
async function begin(name: string): Promise<Game> {
  const game = await openGame({ store: { [LANGUAGE]: '' } });
  await game.start();
  await game.press('KeyZ');
  await game.ticks(130);
  await game.press('KeyZ');
  await game.until(({ atlas }) => atlas.target === 'frontEnd');
  await game.press('KeyZ');
  await game.until(({ game }) => game.input);
  await game.press('KeyZ', 'KeyZ');
  let [column, row] = [0, 0];
  const go = (by: number, less: string, more: string) => game.press(...Array(Math.abs(by)).fill(by < 0 ? less : more));
  for (const letter of name) {
    const number = letter.toLowerCase().charCodeAt(0) - 97;
    const [x, y] = [number % 7, Math.floor(number / 7) + (letter === letter.toLowerCase() ? 4 : 0)];
    await go(y - row, 'ArrowUp', 'ArrowDown');
    await go(x - column, 'ArrowLeft', 'ArrowRight');
    await game.press('KeyZ');
    [column, row] = [x, y];
  }
  await go(8 - row, 'ArrowUp', 'ArrowDown');
  await game.press('KeyZ', 'ArrowRight', 'KeyZ');
  await game.until(({ game }) => game.active);
  return game;
}

async function resume(store: string): Promise<Game> {
  const params = { fast: '', namespace: 'DEDUZOREV' };
  const game = await openGame({ params, store: JSON.parse(readFileSync(store, 'utf8')) });
  await game.start();
  return game;
}

const storeOf = (game: Game): Promise<Record<string, string>> => game.page.evaluate(() => ({ ...localStorage }));

const marksOf = ({ SAVE }: ModdingInterface, keys: (keyof Numbers)[]) =>
  Object.fromEntries(keys.map(key => [key, SAVE.data.n[key]]));

/** What has to be the same after a break: place, company and music. */
const look = (game: Game) =>
  game.ask(({ bimmo, game, hornkin, music, renderer, SAVE }) => ({
    room: game.room,
    plot: SAVE.data.n.plot,
    company: [hornkin, bimmo].map(friend => renderer.layers.main.list.includes(friend)),
    songs: Object.entries(music).flatMap(([name, { instances }]) =>
      // Music that doesn't loop may have ended by then.
      instances.some(({ gain, loop }) => loop && gain.value > 0) ? [name] : [],
    ),
  }));

/** Loads the game anew at a save point, and checks that everything is as before. */
async function takeBreak(you: Traveler): Promise<void> {
  const { game } = you;
  await game.ticks(60);
  const before = await look(game);
  await game.reload(true);
  await you.read();
  await game.ticks(60);
  expect(await look(game)).toEqual(before);
}

/**
 * Plays the run to its end, and gives what the browser's store holds then. Before each scene a copy of it is kept: with
 * the scene's name in `FROM`, the run goes on from there the next time.
 */
export async function play({ areas, ending, intent, name, rests, tactics = {} }: Run): Promise<Record<string, string>> {
  const { FROM } = process.env;
  const folder = `${saves}${name}/`;
  mkdirSync(folder, { recursive: true });
  const travel = (game: Game) => new Traveler(game, intent);
  let you = FROM ? undefined : travel(await begin(name));
  const act = async (scene: Scene): Promise<boolean> => {
    if (scene.name === FROM) you = travel(await resume(`${folder}${FROM}.json`));
    if (!you) return false;
    you.tactics = tactics;
    writeFileSync(`${folder}${scene.name}.json`, JSON.stringify(await storeOf(you.game)));
    // No fight is lost, however hard it is.
    await you.game.ask(({ SAVE }) => {
      SAVE.data.n.hp = Infinity;
    });
    await scene(you);
    return true;
  };

  for (const [scenes, marks] of areas) {
    for (const scene of scenes) {
      if (!(await act(scene))) continue;
      await you!.save();
      if (rests) await takeBreak(you!);
    }
    const keys = Object.keys(marks) as (keyof Numbers)[];
    if (you) expect(await you.game.ask(marksOf, keys)).toEqual(marks);
  }
  await act(ending);
  const { game } = you!;
  expect(game.errors).toEqual([]);
  const store = await storeOf(game);
  await game.close();
  return store;
}
