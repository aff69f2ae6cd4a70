/*
 * Plays one round at the tower in `s_lesser` with the random numbers fixed, reading the score from
 * the texts drawn on the menu layer. A single shot has to raise it by half, and the raised score
 * has to end up in the save after the round is lost.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

/** What the tower's screen says, from top to bottom. */
const screen = (game: Game) =>
  game.ask(({ KintarText, renderer }) =>
    renderer.layers.menu.list.flatMap(({ children }) =>
      children.flatMap(part => (part instanceof KintarText && part.alpha.value > 0 ? [part.content] : [])),
    ),
  );

test('one shot through three targets multiplies the score, which stays in the table when a target has burned down', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.crossword }, s: { name: 'Ode', room: 's_lesser' } });
  const ode = new Traveler(game);
  const best = () => game.ask(({ SAVE }) => SAVE.data.n.state_brumewick_xtower);
  await ode.free();
  // All targets light up in the middle of the field.
  await game.ask(({ rng }) => {
    rng.overworld.next = () => 0.5;
  });
  await ode.examine('brumewick', 'xtower');
  await game.hold('ArrowDown', 15);
  await game.press('ArrowUp');
  await game.ticks(100);
  await game.press('KeyZ');
  await game.ticks(10);
  const [score] = await screen(game);
  expect(Number(score)).toBeGreaterThan(200);
  await game.ticks(30);
  const [paid] = await screen(game);
  // The multiplier is paid out within these 30 ticks and rounds up: 201 would become 302, from
  // 301.5.
  expect(Number(paid)).toBe(Math.ceil(Number(score) * 1.5));

  // Nobody shoots anymore.
  await game.ticks(200);
  const [table] = await screen(game);
  expect(table).toMatch(/^gribb\n/);
  await game.press('KeyX');
  await ode.free();
  // The save holds the score with the multiplier, not the one first shown.
  expect(await best()).toBe(Number(paid));

  expect(game.errors).toEqual([]);
  await game.close();
});
