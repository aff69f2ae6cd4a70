/*
 * Checks walking, triggers, the trail and reaching against one small scene, with the real
 * renderer, events and save. Setup rebuilds the scene and resets the player, since the tests leave
 * keys pressed and movement switched off. After that each test sets keys, calls the tick functions
 * by hand and compares exact pixels.
 */
import { beforeEach, expect, test } from 'vitest';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { atlas, events, game, keyState, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { player } from '../../run/player';
import { trivia } from '../../speech/dialogue';
import { reach } from './reaching';
import { tracker, trackPlayer } from './tracker';
import type { ScriptName } from './triggers';
import { walkPlayer } from './walking';

type Direction = 'down' | 'left' | 'right' | 'up';

/**
 * The metadata is copied, so no two boxes share an object.
 */
const box = (metadata: object, y: number) =>
  new KintarObject({
    objects: [new KintarHitbox({ metadata: { ...metadata }, position: { y }, size: { x: 200, y: 40 } })],
  });

/** The player stands on a mat, right below a wall. */
beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = {};
  SAVE.flag.b.$option_running = true;
  renderer.clear('below', 'main');
  renderer.attach('below', box({ barrier: true }, 0), box({ trigger: true, name: 'mat', args: ['red'] }, 40));
  renderer.attach('main', player);
  game.movement = true;
  Object.assign(player.metadata, { reverse: false, speed: 1 });
  player.face = 'left';
  // Three pixels below the wall's lower edge at 40, and already on the mat: a move up is blocked,
  // while the mat's script can run without a step.
  player.position.set(100, 43);
  Object.assign(keyState, { down: false, left: false, right: false, special: false, up: false });
});

// A move is 3 pixels. Running makes two, so x goes from 100 to 106; a speed of 0.25 still passes
// the loop once, so y goes from 43 to 46. Speed 0 skips walking and only turns.
test.for<[what: string, keys: (Direction | 'special')[], metadata: object, place: [number, number, Direction]]>([
  ['slides along a wall', ['right', 'up'], {}, [103, 43, 'right']],
  ['runs', ['right', 'special'], {}, [106, 43, 'right']],
  ['makes a whole move of a fraction', ['down'], { speed: 0.25 }, [100, 46, 'down']],
  ['only turns when held', ['down'], { speed: 0 }, [100, 43, 'down']],
  ['turns the other way when held backwards', ['left'], { speed: 0, reverse: true }, [100, 43, 'right']],
  ['walks backwards', ['down'], { reverse: true }, [100, 46, 'up']],
  ['dances against a wall', ['down', 'up'], {}, [100, 44, 'down']],
])('the player %s', ([, keys, metadata, place]) => {
  for (const key of keys) keyState[key] = true;
  Object.assign(player.metadata, metadata);
  walkPlayer();
  expect([player.x, player.y, player.face]).toEqual(place);
});

// The first tick goes from 83 over the mat's edge at 80 to 77, and is set back to 80 for the
// script. The belt makes that 83, the overrun brings it to 80, and the second tick ends at 74 + 3
// = 77. If the script stops the player, the overrun isn't added again and they stay at 80.
test.for<[what: string, step: () => void, y: number]>([
  ['a runner comes up a belt that rolls down', () => void (player.position.y += 3), 77],
  ['a runner who is stopped on a mat is off it after one move back', () => void (game.movement = false), 80],
])('%s', ([, step, y]) => {
  events.on('script', step);
  player.position.set(100, 83);
  keyState.up = keyState.special = true;
  walkPlayer();
  walkPlayer();
  events.off('script', step);
  expect(player.y).toBe(y);
});

test('the mat speaks on every tick that the player may walk, unless somebody claims the step', () => {
  const heard: string[] = [];
  let claimed = false;
  events.on('step', () => claimed);
  events.on('script', (...script) => heard.push(script.join()));
  events.on('tick', () => heard.push('tick'));
  walkPlayer();
  keyState.left = true;
  walkPlayer();
  // Emptying the list here lets the last check see only what the claimed and the halted tick add.
  expect(heard.splice(0)).toEqual(['mat,red', 'tick', 'mat,red', 'tick']);
  claimed = true;
  walkPlayer();
  game.movement = false;
  walkPlayer();
  // The claimed step still moves the player and counts; only the mat and the tick event are left
  // out.
  expect([heard, player.x, SAVE.data.n.steps]).toEqual([[], 94, 2]);
});

test('the trail keeps the last sixty places, for those who follow', () => {
  tracker.gather('up', { x: 0, y: 0 });
  keyState.right = true;
  for (let tick = 0; tick < 4; tick++) {
    walkPlayer();
    trackPlayer();
    // The second call finds nothing changed, so it adds no print and clears `moved`.
    trackPlayer();
  }
  expect(player.metadata.moved).toBe(false);
  // Halfway between the prints at 109 and 106.
  expect(tracker.interpolate(1.5)).toEqual(['right', { x: 107.5, y: 43 }]);
  expect(tracker.retrieve(99)).toEqual(['up', { x: 0, y: 0 }]);
  // No print has the index NaN, so the player's own position object comes back.
  expect(tracker.retrieve(Number.NaN)[1]).toBe(player.position);
  tracker.supplant();
  // Seven prints of 3 pixels behind 112.
  expect(tracker.retrieve(7)).toEqual(['right', { x: 91, y: 43 }]);
});

test('one press reaches one thing: the nearest straight ahead that has something to say', async () => {
  const thing = (name: string, x: number, y: number, width = 40) =>
    new KintarObject({
      objects: [
        new KintarHitbox({
          metadata: { interact: true, name: name as ScriptName },
          position: { x, y },
          size: { x: width, y: 10 },
        }),
      ],
    });
  renderer.clear('below');
  // The chair is empty.
  renderer.attach(
    'below',
    thing('sink', 62, 30),
    thing('table', 90, 26, 80),
    thing('counter', 102, 30),
    thing('chair', 102, 36),
  );
  const heard: string[] = [];
  events.on('script', name => {
    heard.push(name);
    if (name !== 'chair') void trivia(`* A ${name}.`);
  });
  player.position.set(103, 47);
  player.face = 'up';
  player.tick();
  reach();
  // The sink ends left of the player's column and drops out. The chair is nearest but silent, so
  // the counter gets its turn; its text stops the search before the table.
  expect([heard, atlas.target, game.movement]).toEqual([['chair', 'counter'], 'dialoguerBottom', false]);
});
