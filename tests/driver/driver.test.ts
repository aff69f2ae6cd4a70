/*
 * Lets a fixture page's clock run in two stretches and checks what the page reports after each.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, openGame } from '.';

afterAll(closeBrowser);

test('the page moves only while the test lets time pass, and sound follows the game clock', async () => {
  const game = await openGame({ path: 'tests/fixtures/clock.html' });
  const look = (): Promise<{ delta: number; steps: number[]; place: number; ended?: number }> =>
    game.page.evaluate('look()');
  // Half a second: 15 of 30 ticks, run as 30 subticks.
  await game.ticks(15);
  const half = await look();
  expect(half.delta).toBeCloseTo(30, 0);
  expect(half.steps).toHaveLength(3);
  expect(half.place).toBeCloseTo(0.5, 2);
  expect(half.ended).toBeUndefined();
  await game.ticks(3000);
  // Precision -2 allows a difference below 50, so 960 would pass.
  expect((await look()).ended).toBeCloseTo(1000, -2);
});
