import { afterAll, expect, test } from 'vitest';
import { closeBrowser, openGame } from '.';

afterAll(closeBrowser);

test('the page moves only while the test lets time pass, and sound follows the game clock', async () => {
  const game = await openGame({ path: 'tests/fixtures/clock.html' });
  const read = () => game.page.evaluate('({ delta, steps, place: place(), ended: window.ended })');
  await game.ticks(15);
  const half = (await read()) as { delta: number; steps: number[]; place: number; ended?: number };
  expect(half.delta).toBeCloseTo(30, 0);
  expect(half.steps).toHaveLength(3);
  expect(half.place).toBeCloseTo(0.5, 2);
  expect(half.ended).toBeUndefined();
  const started = Date.now();
  await game.ticks(3000);
  expect(Date.now() - started, '100 seconds of play').toBeLessThan(50_000);
  expect(((await read()) as { ended: number }).ended).toBeCloseTo(1000, -2);
});
