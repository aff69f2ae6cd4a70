/*
 * Checks how the heart moves in the battle box in each of five colors, and what bullets do to it.
 * The fixture is loaded once and put on window, where later calls in the page can find it. All
 * tests share that one box, so each sets up the heart or the invulnerability that it depends on.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { HeartColor } from '../../src/framework/battle/heart-state';
import { closeBrowser, type Game, openRun } from '../driver';
import type { enter, place } from '../fixtures/box';

/**
 * Only tells the type checker about window.box; the value is put there by beforeAll.
 */
declare global {
  interface Window {
    box: { enter: typeof enter; place: typeof place };
  }
}

let game: Game;

beforeAll(async () => {
  game = await openRun();
  await game.page.evaluate("import('/tests/fixtures/box.ts').then(box => { window.box = box; })");
  await game.ask(() => void window.box.enter());
  await game.until(({ battler, game }) => battler.SOUL.alpha.value === 1 && game.movement);
});
afterAll(closeBrowser);

// The last two numbers are the distance from the start in rounded pixels. Purple moves 26 along
// its line and 20 down to the next, while green stays where it is.
test.each<[color: HeartColor, held: string, pressed: string, x: number, y: number]>([
  ['red', 'ArrowLeft', 'KeyZ', -26, 0],
  ['blue', 'ArrowUp', 'KeyZ', 0, -29],
  ['purple', 'ArrowRight', 'ArrowDown', 26, 20],
  ['cyan', 'ArrowRight', 'KeyZ', 40, 0],
  ['green', 'ArrowRight', 'KeyZ', 0, 0],
])('the %s heart is played with %s and %s', async (color, held, pressed, x, y) => {
  await game.ask(({ battler }, color) => {
    const { box, line, SOUL } = battler;
    SOUL.metadata.color = color;
    SOUL.position.set(box.x, color === 'blue' ? box.y + box.size.y / 2 - 4 : box.y);
    // The reset has to come before the assignment, or it could undo the position and the active
    // flag set there.
    line.reset();
    Object.assign(line, { active: color === 'purple', pos: { x: box.x, y: 32.5 } });
  }, color);
  // One tick lets the new color take hold before the starting place is read.
  await game.ticks(1);
  const place = () => game.ask(({ battler }) => battler.SOUL.position.value());
  const start = await place();
  await game.hold(held);
  await game.ticks(10);
  await game.press(pressed);
  await game.release(held);
  await game.ticks(4);
  const end = await place();
  expect([end.x - start.x, end.y - start.y].map(Math.round)).toEqual([x, y]);
});

test('the bullets of the box hurt and heal, and are gone afterwards', async () => {
  const state = await game.ask(async ({ battler, SAVE }) => {
    const { x, y } = battler.SOUL.position;
    const hp = [];
    for (const color of ['white', 'green', 'orange'] as const) {
      // Without this, the invulnerability left by one hit could swallow the next bullet.
      battler.invulnerable = 0;
      window.box.place(x, y, color);
      await window.gameClock.run(6);
      hp.push(SAVE.data.n.hp);
    }
    return { hp, left: battler.bullets.children.length };
  });
  // White takes 2 HP, green gives them back, and orange takes 2 again: 18, 20, 18. No bullet may
  // be left in the box.
  expect(state).toEqual({ hp: [18, 20, 18], left: 0 });
  expect(game.errors).toEqual([]);
});
