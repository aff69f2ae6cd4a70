import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;

/** Calls the fixture in the page, and lets time pass until it has answered. */
async function ask<Answer>(call: string): Promise<Answer> {
  await game.page.evaluate(`import('/tests/fixtures/attacks.ts').then(async fixture => {
    document.answer = undefined;
    document.answer = { value: await fixture.${call} };
  }) && undefined`);
  await game.until(() => 'answer' in document && document.answer !== undefined, undefined, 1200);
  return game.page.evaluate('document.answer.value');
}

beforeAll(async () => {
  game = await openRun();
  await ask('open()');
});
afterAll(closeBrowser);

// One number more or less, and a saved game goes on with other encounters than it would have.
test('attacks take as many random numbers as ever, for themselves and for the choice among them', async () => {
  const draws = await ask<Record<string, string>>('countDraws()');
  expect(draws).toEqual({
    flames: '0 0',
    rain: '38 0',
    crossfire: '20 0',
    stars: '9 0',
    paw: '0 0',
    blue: '18 0',
    yellow: '5 0',
    green: '5 0',
    rush: '13 0',
    bones: '0 0',
    beams: '0 0',
    fallingJelly: '41 1',
    crawlingJellies: '50 1',
    bombs: '10 0',
    fallingBombs: '6 0',
    weeping: '40 0',
    wandering: '64 0',
    croak: '5 0',
    song: '160 0',
    calm: '9 1',
    angry1: '15 0',
    angry2: '21 0',
    angry3: '37 0',
    angry4: '39 0',
    angry5: '85 0',
    angry6: '39 0',
    furious1: '15 0',
    furious2: '13 0',
    furious3: '17 0',
    furious4: '51 0',
  });
  expect(game.errors).toEqual([]);
});
