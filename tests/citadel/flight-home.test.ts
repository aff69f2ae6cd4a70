/*
 * Climbs from the last room into the flight home, once for a player without kills and once for one
 * with four, and checks which call the save remembers. The loop turns page after page and answers
 * the questions until the row's last sentence appears. After that the test waits for the reload
 * flag before it looks at the stored call.
 */
import { afterAll, expect, test } from 'vitest';
import { at, outcome, rewound } from '#game/story';
import { closeBrowser, openRun } from '../driver';

afterAll(closeBrowser);

test.each<[who: string, n: object, call: string, last: string]>([
  ['has killed nobody', {}, 'light_generic', 'He lies down beside you anyway.'],
  [
    'has left Gribb alone',
    {
      exp: 900,
      state_brumewick_osbrick: outcome.brumewick_osbrick.killed,
      state_foundry_nereth: outcome.foundry_nereth.killed,
      state_foundry_tibbra: outcome.foundry_tibbra.killed,
      state_wastelands_morvena: outcome.wastelands_morvena.killed,
    },
    'light_gribb',
    'There is nobody left to read it to.',
  ],
])('whoever %s is called on the way home, and a dog comes in', async (_, n, call, last) => {
  // `plot` follows the spread, so no row can start at another point of the story.
  const game = await openRun({ n: { ...n, plot: at.offer }, s: { name: 'Ode', room: 'c_road3' } });
  // The flower has had its game before, and they don't want another one.
  await game.ask(({ SAVE }, stage) => void (SAVE.flag.n.neutral_zimble_stage = stage), rewound.over);
  await game.skipTo('c_exit', 'up', 120, 70);
  await game.walkOn('Up');
  const lines: string[] = [];
  while (!lines.at(-1)?.includes(last)) {
    // A page that turns by itself has a nonzero `autonext`. It is waited out, since a key pressed
    // on it could land on the next page.
    await game.until(({ atlas, game, typer }) => {
      typer.skip();
      return atlas.target !== null && typer.mode === 'idle' && typer.autonext === 0 && game.text !== '';
    });
    const { asks, text } = await game.ask(({ atlas, game }) => ({ asks: atlas.target === 'choicer', text: game.text }));
    // Line breaks within a page would otherwise split the sentence that ends the loop.
    lines.push(text.replace(/\s+/g, ' '));
    // A question without "Stay" gets the answer on the right; one with it is confirmed where the
    // cursor stands.
    if (asks && !text.includes('Stay')) await game.press('ArrowRight');
    await game.press('KeyZ');
  }
  await game.until(({ SAVE }) => SAVE.flag.b.neutral_reload);
  expect(await game.ask(({ SAVE }) => SAVE.flag.s.neutral_unique)).toContain(call);
  expect(game.errors).toEqual([]);
  await game.close();
});
