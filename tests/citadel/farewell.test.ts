/*
 * Plays the farewell from stored progress and checks what the player reads, where they stand and
 * which flags remain. `comeBack` writes a run and its flags into the store, starts the game on
 * them and hands back a `Traveler` to read with. The first test goes from `tears` through to a
 * save and a reload, the second enters at each later part and looks at one line only. The opened
 * game sits in the shared `game`, which `afterEach` closes, so a test must open one before it
 * ends.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, beating, evening, trueEnding } from '#game/story';
import { closeBrowser, type Game, openGame } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

type Part = keyof typeof trueEnding;

/** Loads a run whose last fight is over, from the given part of the farewell on. */
async function comeBack(part: Part, flags: Record<string, unknown> = {}, marks: Record<string, boolean> = {}) {
  // The jukebox starts at 2 so that the 0 expected later proves that the scene has changed it.
  const run = {
    b: marks,
    n: { hp: 20, plot: at.archiveEnd, plot_date: evening.captainEnd, state_brumewick_jukebox: 2 },
    s: { name: 'Ada' },
  };
  // The caller's flags come last, so an `n:pacifist_marker` among them would win over `part`. Each
  // flag gets a key of its own, such as `DEDUZOREV:b:pacifist_marker_comfort`.
  const stored = Object.entries({ 'n:pacifist_marker': trueEnding[part], ...flags });
  game = await openGame({
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify(run),
      ...Object.fromEntries(stored.map(([key, value]) => [`DEDUZOREV:${key}`, JSON.stringify(value)])),
    },
  });
  await game.start();
  return new Traveler(game);
}

test('he is heard out, forgiven and held, and whoever has saved after waking up is done with it', async () => {
  const tamsel = await comeBack('tears');
  await tamsel.read(0, 0);
  expect(tamsel.lines.join(' ')).toMatch(
    /leaking.*You are not Ada.*both of them.*all right.*hold it.*let you go.*Hold him.*let go first.*wait up.*TAMSEL.*awake/,
  );
  const ending = () =>
    game.ask(({ music, SAVE: { data, flag } }) => ({
      marker: flag.n.pacifist_marker,
      plot: data.n.plot,
      jukebox: data.n.state_brumewick_jukebox,
      songs: music.reunited.instances.length,
    }));
  expect(await ending()).toEqual({ marker: trueEnding.waking, plot: at.fieldOpen, jukebox: 0, songs: 1 });
  // Up to here the marker is `waking`. It has to be `end` after saving and loading, with all else
  // unchanged.
  await game.ask(({ saver }) => saver.save());
  await game.reload(true);
  await tamsel.free();
  expect(await ending()).toEqual({ marker: trueEnding.end, plot: at.fieldOpen, jukebox: 0, songs: 1 });
  expect(game.errors).toEqual([]);
});

const held = { 'b:pacifist_marker_comfort': true };
const beaten = { 'n:pacifist_marker_bully': beating.tavrin + 1 };
test.for<[part: Part, flags: Record<string, unknown>, x: number, words: string]>([
  ['hearts', {}, 120, 'loud'],
  ['decision', { 'b:pacifist_marker_forgive': true }, 120, 'Oh.'],
  ['landing', {}, 160, 'everybody'],
  ['embrace', {}, 160, 'I have to go'],
  ['thanks', held, 120, 'borrowed'],
  ['request', { ...held, ...beaten }, 120, 'One more thing'],
  ['waking', beaten, 160, 'dark'],
])('whoever comes back at %s is where it went on (%o)', async ([part, flags, x, words]) => {
  await comeBack(part, flags);
  await game.until(({ atlas, game }) => atlas.target?.startsWith('dialoguer') && game.text);
  // For `landing` this first page still belongs to the legend, so it is read away and the next one
  // is compared.
  const line = await game.read();
  // The legend ends before he comes down.
  if (part === 'landing') await game.until(({ atlas }) => atlas.target === 'dialoguerTop');
  expect(part === 'landing' ? await game.read() : line).toContain(words);
  expect(await game.ask(({ player }) => player.x)).toBe(x);
  expect(game.errors).toEqual([]);
});
