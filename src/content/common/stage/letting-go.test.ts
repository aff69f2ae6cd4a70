/*
 * Plays a failing scene through each helper that holds something while a scene runs, and expects
 * the error to reach the caller and the hold to end. A probe per row is read before, during and
 * after.
 */
import { expect, test } from 'vitest';
import { game, renderer, typer } from '#game/core';
import { atCues } from './at-cues';
import { blackout } from './blackout';
import { Camera, lookAway } from './look-away';
import { markSpeakers } from './mark-speaker';
import { held } from './scene';
import { still } from './still';

const movement = () => game.movement;
const listeners = () => typer.events.header?.handlers.length;
const covers = () => renderer.layers.menu.list.length;

test.each<[name: string, helper: (play: () => Promise<never>) => unknown, what: () => unknown]>([
  ['held', play => held(play)(), movement],
  ['still', still, movement],
  ['lookAway', lookAway, () => game.camera instanceof Camera],
  ['atCues', play => atCues({}, play), listeners],
  ['markSpeakers', play => markSpeakers({}, play), () => [listeners(), covers()]],
  ['blackout', play => blackout({}, play), covers],
])('%s lets go of what it holds when the scene fails', async (_, helper, what) => {
  // Starts from true, so that a helper that keeps the player still changes what the probe reads.
  game.movement = true;
  const before = what();
  const scene = helper(async () => {
    // If nothing is held, this throws another error, which the message expected below doesn't
    // match.
    expect(what()).not.toEqual(before);
    throw new Error('lost the thread');
  });
  await expect(scene).rejects.toThrow('lost the thread');
  expect(what()).toEqual(before);
});
