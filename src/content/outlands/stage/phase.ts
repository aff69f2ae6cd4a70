import { sounds } from '#assets';
import type { PlainPoint } from '#engine/core';
import { player } from '#framework';
import { renderer } from '#game/core';

/** Carries the player off to another place: they thin out, are carried, and come back. */
export async function phase(duration: number, destination: PlainPoint): Promise<void> {
  sounds.phase.instance(renderer);
  player.scale
    .modulate(renderer, 125, { x: 1.05, y: 1 })
    .then(() => player.scale.modulate(renderer, 50, { x: 0, y: 1 }));
  await player.alpha.modulate(renderer, 100, 0.8);
  player.alpha.value = 0;
  await renderer.pause(40);
  player.alpha.value = 1;
  await renderer.pause(35);
  await player.position.modulate(renderer, duration, destination);

  sounds.dephase.instance(renderer);
  player.scale
    .modulate(renderer, 50, { x: 1.05, y: 1 })
    .then(() => player.scale.modulate(renderer, 125, { x: 1, y: 1 }));
  await renderer.pause(35);
  player.alpha.value = 0;
  await renderer.pause(40);
  player.alpha.value = 0.8;
  await player.alpha.modulate(renderer, 100, 1);
}
