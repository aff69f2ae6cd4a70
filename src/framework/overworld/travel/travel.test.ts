/*
 * Drives changes of room between two small rooms, the yard and the shed, and compares what
 * handlers hear and what state is left with exact values. `init` and the `placePlayer`
 * subscription run once, and the tests share the game, the renderer and the teleporter. So the
 * hook below registers both rooms anew and resets the main layer, the movement and the current
 * room before a test starts. The last test changes no room and asks `ultraPosition` directly.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { events, game, init, renderer, rooms } from '#game/core';
import { ZorvaneRoom } from '#game/records';
import { player } from '../../run/player';
import { tracker } from '../player/tracker';
import type { ScriptName } from '../player/triggers';
import { placePlayer, teleport } from './teleport';
import { teleporter } from './teleporter';
import { temporary } from './temporary';
import { ultraPosition } from './ultra-position';

const tree = new KintarObject();
const lamp = new KintarObject();

init();
events.on('teleport-update', placePlayer);

beforeEach(() => {
  // The regions are incomplete on purpose of the camera checks: the yard leaves out the maximum's
  // y, the shed the minimum's y and the maximum's x.
  rooms.register('yard', new ZorvaneRoom({ layers: { main: [tree] }, region: [{ x: 1, y: 2 }, { x: 3 }] }));
  rooms.register('shed', new ZorvaneRoom({ layers: { main: [lamp] }, region: [{ x: 5 }, { y: 6 }] }));
  renderer.clear('main');
  game.movement = true;
  game.room = '';
});

const go = (room: string, fast = false) => teleport(room as never, 'left', 7, 8, { fast });

test('scenes hear of a new room in time to dress it and to hold the player there', async () => {
  // The yard is entered before the handlers are there, so that only the way to the shed is heard.
  await go('yard', true);
  const heard: unknown[] = [];
  // Notes the room and the brightness at the moment of the call, which shows at what stage of the
  // change an event comes.
  const hear = (name: string, ...more: unknown[]) => heard.push([name, game.room, renderer.alpha.value, ...more]);
  void events.on('teleport-start').then(() => hear('start'));
  // The pause proves that the change waits for asynchronous handlers: the room must still be the
  // yard when it is over.
  events.on('teleport-pre', async () => {
    await renderer.pause(50);
    hear('ready to go');
  });
  const dress = () => {
    hear('arrived', player.x, tracker.retrieve(59), [...renderer.layers.main.list]);
    // Because of this, `game.movement` is expected to be false after the arrival, although it was
    // true before.
    teleporter.movement = false;
  };
  events.on('teleport', dress);
  const sign = temporary(new KintarObject(), 'main', () => hear('sign gone'));
  await go('shed');
  events.off('teleport', dress);
  // On arrival the tree is gone, the sign is still beside the lamp, and the screen is dark. The
  // trail already lies behind the player: they face left at x 7, and the entry asked for is to
  // their right at x 28.
  expect(heard).toEqual([
    ['start', 'yard', 1],
    ['ready to go', 'yard', 1],
    ['arrived', 'shed', 0, 7, ['left', { x: 28, y: 8 }], [sign, lamp]],
    ['sign gone', 'shed', 0],
  ]);
  expect([game.movement, renderer.layers.main.list]).toEqual([false, [lamp]]);
  // What the shed doesn't say of the camera is as in the yard.
  expect(renderer.region).toEqual([
    { x: 5, y: 2 },
    { x: 3, y: 6 },
  ]);
});

test('who comes in from above is seen whole, and the camera comes down with them', async () => {
  rooms.register(
    'yard',
    new ZorvaneRoom({
      region: [
        { x: 160, y: 120 },
        { x: 160, y: 300 },
      ],
    }),
  );
  await teleport('yard' as never, 'down', 160, 10, { fast: true });
  const tops = [renderer.region[0].y];
  for (const y of [7, 25, 60]) {
    player.position.y = y;
    // The region is read after a tick has passed, since the camera follows the new position there.
    await renderer.on('tick');
    tops.push(renderer.region[0].y);
  }
  // The player enters at y 10 with the top at 100. Going up to 7 leaves it there, 25 is 15 below
  // the entry and gives 115, and at 60 it stops at the room's own 120.
  expect(tops).toEqual([100, 100, 115, 120]);
});

test.each(['teleport-start', 'teleport-pre', 'teleport-update', 'teleport', 'tick'] as const)(
  'a handler of "%s" that fails is reported, and the player arrives all the same',
  async name => {
    const reported = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
    const failure = new Error('The scene has no such prop');
    const fail = () => {
      throw failure;
    };
    events.on(name, fail);
    // Runs even when an expectation fails; otherwise the failing handler would stay on and spoil
    // the cases that follow.
    onTestFinished(() => {
      events.off(name, fail);
      reported.mockRestore();
    });
    // Waits for the new room behind the one that fails.
    temporary(new KintarObject(), 'main');
    await go('shed');
    // The screen is dark when 'teleport' is fired, so the arrival is over only when the brightness
    // is back at 1.
    await renderer.when(() => renderer.alpha.value === 1);
    expect([game.movement, renderer.layers.main.list, reported.mock.calls]).toEqual([true, [lamp], [[failure]]]);
  },
);

test('each wish for a change of room is granted once', async () => {
  game.movement = false;
  teleporter.attach = false;
  teleporter.forcemove = true;
  teleporter.region = [
    { x: 0, y: 0 },
    { x: 9, y: 9 },
  ];
  await go('yard', true);
  // The three wishes show here: the player is free though held before, the tree isn't attached,
  // and the maximum's x is 9 instead of the yard's 3.
  expect([game.movement, renderer.layers.main.list, renderer.region[1].x]).toEqual([true, [], 9]);
  game.movement = false;
  await go('yard', true);
  expect([game.movement, renderer.layers.main.list, renderer.region[1].x]).toEqual([false, [tree], 3]);
});

test('who comes through no door stands at the spawn point, by the save point, where a door leads, or amid the room', () => {
  // The arguments are the room that the door leads to, the facing, and the position there as text.
  const door = new KintarHitbox({ metadata: { name: 'teleport' as ScriptName, args: ['shed', 'up', '30', '40.5'] } });
  rooms.of('yard').layers.main = [new KintarObject({ objects: [door] })];
  const shed = rooms.of('shed');
  // The door in the yard isn't found yet, as the shed names no neighbors. The middle counts
  // missing bounds as 0: x is (5 + 0) / 2 and y is (0 + 6) / 2. Each step from here on adds a
  // source that goes before the earlier ones.
  expect(ultraPosition('shed')).toEqual({ face: 'down', position: { x: 2.5, y: 3 } });
  shed.neighbors = ['yard'];
  expect(ultraPosition('shed')).toEqual({ face: 'up', position: { x: 30, y: 40.5 } });
  shed.layers.below = [new KintarObject({ metadata: { tags: ['spawn'] }, position: { x: 1, y: 2 } })];
  expect(ultraPosition('shed')).toEqual({ face: 'down', position: { x: 1, y: 9 } });
  shed.spawn = { x: 0, y: 0 };
  expect(ultraPosition('shed')).toEqual({ face: 'down', position: { x: 0, y: 0 } });
});
