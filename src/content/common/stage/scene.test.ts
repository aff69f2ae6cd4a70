/*
 * Starts a failing scene in both ways and checks that its error still reaches the caller.
 */
import { expect, test } from 'vitest';
import { game } from '#game/core';
import { held, onEntry } from './scene';

test.each<[how: string, begin: (play: () => unknown) => unknown]>([
  ['by the player', play => held(play)()],
  ['by coming in', onEntry],
])('a scene begun %s holds them still, and lets them go even if it fails', async (_, begin) => {
  // Without this, `held` would give back false and never play the scene.
  game.movement = true;
  const scene = begin(async () => {
    expect(game.movement).toBe(false);
    throw new Error('lost the thread');
  });
  await expect(scene).rejects.toThrow('lost the thread');
  expect(game.movement).toBe(true);
});
