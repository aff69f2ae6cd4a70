import { sounds } from '#assets';
import { KintarAnimation } from '#engine/scene';
import { instance } from '#framework';
import { renderer } from '#game/core';

// Bars of light between two posts shut the road behind each puzzle.

const parts = () => instance('main', 'lasercheckpoint')?.object.objects ?? [];
const beams = () => parts().filter(part => part instanceof KintarAnimation);

/** Opens the way, as it is found by a player who comes back. */
export function unlockPuzzle(): void {
  for (const beam of beams()) beam.alpha.value = 0;
  for (const { metadata } of parts()) if (metadata.barrier) metadata.barrier = false;
}

/** How long the light stays as it is before it goes out, on, out, on, and out for good. */
const flicker = [280, 100, 150, 80, 70];

/** Opens the way before the player's eyes. */
export async function depower(): Promise<void> {
  sounds.depower.instance(renderer);
  const [beam] = beams();
  for (const [index, ms] of flicker.entries()) {
    await renderer.pause(ms);
    if (beam) beam.alpha.value = index % 2;
  }
  unlockPuzzle();
}
