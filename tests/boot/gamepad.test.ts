import { afterAll, afterEach, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;

// Closes the page, so that no later test finds the gamepad plugged in.
afterEach(() => game.page.close());
afterAll(closeBrowser);

/**
 * Runs in the page: plugs in a gamepad with so many buttons and a stick, behind the browser's own interface, and has the
 * driver's keys pressed on it.
 */
function plugIn(count: number) {
  const buttons = Array.from({ length: count }, () => ({ pressed: false }));
  const pad = { index: 0, axes: [0, 0], buttons };
  const places = ['KeyZ', 'KeyX', 'KeyC', 'F4'];
  const leans: Record<string, [axis: number, way: number]> = {
    ArrowLeft: [0, -0.9],
    ArrowRight: [0, 0.9],
    ArrowUp: [1, -0.9],
    ArrowDown: [1, 0.9],
  };
  navigator.getGamepads = () => [pad as unknown as Gamepad];
  window.gameClock.key = (type, code) => {
    const pressed = type === 'keydown';
    const [axis, way] = leans[code] ?? [];
    // Real sticks never rest exactly in the middle.
    if (axis === undefined) buttons[places.indexOf(code)].pressed = pressed;
    else pad.axes[axis] = pressed ? way : 0.04;
  };
  dispatchEvent(Object.assign(new Event('gamepadconnected'), { gamepad: pad }));
}

function unplug() {
  const [gamepad] = navigator.getGamepads();
  navigator.getGamepads = () => [null];
  dispatchEvent(Object.assign(new Event('gamepaddisconnected'), { gamepad }));
}

const asks = () => game.ask(({ gamepadder }) => gamepadder.renderer !== null);
const place = () => game.ask(({ player }) => player.x);

/** Gives each action its control, used once to assign it and once to confirm. */
async function setUp(...codes: string[]) {
  for (const code of codes) {
    await game.press(code, code);
    await game.ticks(20);
  }
}

test('a gamepad is set up once, plays a fight, and lets go of everything when it is unplugged', async () => {
  game = await openRun({ n: { hp: 20, plot: at.gates }, s: { name: 'Ode', room: 'w_dummy' } });
  await game.page.evaluate(plugIn, 4);
  await game.ticks(5);
  await setUp('KeyZ', 'KeyX', 'KeyC', 'ArrowUp', 'ArrowLeft', 'ArrowDown', 'ArrowRight', 'F4');
  expect(await asks()).toBe(true);
  await game.press('KeyZ');
  expect(await asks()).toBe(false);

  const child = new Traveler(game, 'kill');
  await child.read();
  await game.hold('ArrowRight');
  await game.ticks(5);
  const before = await place();
  await game.ticks(5);
  const after = await place();
  expect(after).toBeGreaterThan(before);
  await game.page.evaluate(unplug);
  await game.ticks(5);
  expect(await place()).toBe(after);

  // One with too few buttons for what is stored is set up anew, unless the player wants none of it.
  await game.page.evaluate(plugIn, 2);
  await game.ticks(2);
  await game.press('KeyZ');
  await game.ticks(20);
  expect(await asks()).toBe(true);
  await game.page.keyboard.press('Escape');
  await game.ticks(1);
  expect(await asks()).toBe(false);

  // The next time the game starts, any button is enough.
  await game.page.addInitScript(plugIn, 4);
  await game.reload(true);
  await game.press('KeyZ');
  await game.ticks(20);
  await child.read();
  await child.examine('outlands', 'dummy', 'dummybody');
  await child.meet();
  expect(await game.ask(({ game, SAVE }) => [game.movement, SAVE.data.n.state_wastelands_dummy])).toEqual([
    true,
    outcome.wastelands_dummy.struck,
  ]);
  expect(game.errors).toEqual([]);
});
