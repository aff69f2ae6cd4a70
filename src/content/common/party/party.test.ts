/*
 * Ticks the real renderer and checks where walkers end up, to the pixel, and how brightly they are
 * tinted. The player, the companions, the chaser, the trail and the layers are objects shared by
 * all tests, so `beforeEach` puts the save state, the layers, the player and the trail back first.
 * A test then attaches its walkers to `main` and lets time run with `pass`. The expected distances
 * fit a player who walks 3 pixels a tick.
 */
import { beforeEach, expect, test } from 'vitest';
import '#areas';
import { content } from '#assets';
import { keyState, player, type RoomKey, teleporter, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { bimmo, hornkin, ulneth } from '.';

await Promise.all([content.amNerethfast, content.asNotify].map(sound => sound.load()));

/** The player walks to the right, or stands. */
function pass(ticks: number, right = false) {
  // Set on every call, so leaving out `right` lets go of the key and the player stops.
  keyState.right = right;
  for (let tick = 0; tick < ticks; tick++) renderer.tick();
}

/** How far somebody is behind the player. */
const behind = ({ x }: { x: number }) => player.x - x;

beforeEach(() => {
  SAVE.ready = true;
  // The rows for `a_hub1` at the end need `isDarkRoute()` to hold for this state; otherwise the
  // streets would give full light, 0xffffff.
  SAVE.state = { b: { genocide: true }, n: { plot: at.maze } };
  renderer.clear('below', 'main');
  game.movement = true;
  player.position.set(0, 100);
  tracker.gather('right', player.position);
});

test('companions walk in the steps of the player one behind the other, and close up when they stand', () => {
  renderer.attach('main', player, hornkin, bimmo);
  pass(40, true);
  // 33 pixels are 11 ticks of walking, and Bimm keeps the same distance from Tavrin as Tavrin does
  // from the player.
  expect([hornkin, bimmo].map(behind)).toEqual([33, 66]);
  expect([hornkin.face, hornkin.sprite.active, hornkin.sprite.duration]).toEqual(['right', true, 5]);
  pass(10);
  expect([hornkin, bimmo].map(behind)).toEqual([21, 42]);
  expect(hornkin.sprite.active).toBe(false);

  // While this is set Tavrin stays where he is: the gap of 21 grows by 10 ticks of 3 pixels to 51.
  // It has to be reset, since later tests use the same object.
  hornkin.metadata.override = true;
  pass(10, true);
  expect(behind(hornkin)).toBe(51);
  hornkin.metadata.override = false;
});

test('whoever has come up behind the player steps aside and looks at them while somebody speaks, and falls in when the player goes on', () => {
  tracker.supplant('up');
  renderer.attach('main', player, hornkin);
  pass(10);
  expect(behind(hornkin)).toBe(0);
  game.movement = false;
  pass(10);
  game.movement = true;
  pass(10);
  // Below zero means to the right of the player. Movement is allowed again by now, but he stays
  // aside until the player walks.
  expect([behind(hornkin), hornkin.face]).toEqual([-18, 'left']);
  pass(20, true);
  expect([behind(hornkin), hornkin.y]).toEqual([33, 100]);
});

test('whoever comes in at a door with the player is right behind them', () => {
  tracker.supplant('up');
  renderer.attach('main', player, hornkin);
  teleporter.active = true;
  pass(10);
  teleporter.active = false;
  expect(hornkin.y - player.y).toBe(18);
});

test('the chaser gives the player a start, and catches up with one who stands', () => {
  ulneth.position.set(player.position);
  renderer.attach('main', player, ulneth);
  pass(10, true);
  expect(renderer.layers.menu.list).not.toContain(ulneth.metadata.notifier);
  pass(10, true);
  // The player has gone 20 ticks of 3 pixels, so the chaser hasn't moved yet. After 20 more the
  // gap is 66 and not 120, because the chase is on.
  expect(behind(ulneth)).toBe(60);
  expect(renderer.layers.menu.list).toContain(ulneth.metadata.notifier);
  pass(20, true);
  expect(behind(ulneth)).toBe(66);
  expect(ulneth.metadata.chaser).not.toBeNull();
  expect(renderer.layers.menu.list).not.toContain(ulneth.metadata.notifier);
  // Nearer than this, a fight may begin.
  pass(5);
  expect(behind(ulneth)).toBeGreaterThan(30);
  expect(behind(ulneth)).toBeLessThan(60);
});

// At 270, 110 in `a_hub1` the lit area ends at x 290, halfway between 300 and 280. That is 20
// pixels away, half of `REACH`, so the light is 0.5 and the level 255 * (0.6 + 0.4 * 0.5) = 204,
// or 0xcc.
test.each([
  ['f_entrance', 100, 140, 0x757575],
  ['f_entrance', 200, 140, 0xbababa],
  ['f_entrance', 300, 140, 0xffffff],
  ['f_dummy', 60, 300, 0x555555],
  // The lamps of the streets are only out when the world has gone dark.
  ['a_hub1', 100, 90, 0x999999],
  ['a_hub1', 270, 110, 0xcccccc],
])('in %s at %d, %d a walker looks as bright as the place', (room, x, y, tint) => {
  game.room = room as RoomKey;
  player.position.set(x, y);
  renderer.attach('main', player);
  pass(1);
  expect(player.tint).toBe(tint);
  game.room = '';
});
