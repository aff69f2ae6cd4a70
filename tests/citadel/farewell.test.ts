import { afterAll, afterEach, expect, test } from 'vitest';
import { at, evening } from '#game/story';
import { closeBrowser, type Game, openGame } from '../driver';
import { Traveller } from '../driver/traveller';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/** Loads a run whose last fight is over, from the given part of the farewell on. */
async function comeBack(marker: number, flags: Record<string, unknown> = {}, marks: Record<string, boolean> = {}) {
  const run = {
    b: marks,
    n: { hp: 20, plot: at.archiveEnd, plot_date: evening.captainEnd, state_brumewick_jukebox: 2 },
    s: { name: 'Ada' },
  };
  const stored = Object.entries({ 'n:pacifist_marker': marker, ...flags });
  game = await openGame({
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify(run),
      ...Object.fromEntries(stored.map(([key, value]) => [`DEDUZOREV:${key}`, JSON.stringify(value)])),
    },
  });
  await game.start();
  return new Traveller(game);
}

test('he is heard out, forgiven and held, and whoever has saved after waking up is done with it', async () => {
  const tamsel = await comeBack(11);
  await tamsel.read(0, 0);
  expect(tamsel.lines.join(' ').replaceAll(/\s+/g, ' ')).toMatch(
    /leaking.*You are not Ada.*both of them.*all right.*hold it.*let you go.*Hold him.*let go first.*wait up.*TAMSEL.*awake/,
  );
  const ending = () =>
    game.ask(({ music, SAVE: { data, flag } }) => ({
      marker: flag.n.pacifist_marker,
      plot: data.n.plot,
      jukebox: data.n.state_brumewick_jukebox,
      songs: music.reunited.instances.length,
    }));
  expect(await ending()).toEqual({ marker: 16, plot: at.fieldOpen, jukebox: 0, songs: 1 });
  await game.ask(({ saver }) => saver.save());
  await game.reload(true);
  await tamsel.free();
  expect(await ending()).toEqual({ marker: 16.1, plot: at.fieldOpen, jukebox: 0, songs: 1 });
  expect(game.errors).toEqual([]);
});

const held = { 'b:pacifist_marker_comfort': true };
const beaten = { 'n:pacifist_marker_bully': 5 };
test.for<[marker: number, flags: Record<string, unknown>, x: number, words: string]>([
  [11.2, {}, 120, 'loud'],
  [12, { 'b:pacifist_marker_forgive': true }, 120, 'Oh.'],
  [14, {}, 160, 'everybody'],
  [15, {}, 160, 'I have to go'],
  [15.1, held, 120, 'borrowed'],
  [15.3, { ...held, ...beaten }, 120, 'One more thing'],
  [16, beaten, 160, 'dark'],
])('whoever comes back at %s is where it went on (%o)', async ([marker, flags, x, words]) => {
  await comeBack(marker, flags);
  await game.until(({ atlas, game }) => atlas.target?.startsWith('dialoguer') && game.text);
  const line = await game.read();
  // The legend ends before he comes down.
  if (marker === 14) await game.until(({ atlas }) => atlas.target === 'dialoguerTop');
  expect(marker === 14 ? await game.read() : line).toContain(words);
  expect(await game.ask(({ player }) => player.x)).toBe(x);
  expect(game.errors).toEqual([]);
});
