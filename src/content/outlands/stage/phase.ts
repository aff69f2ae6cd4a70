import { fillOut, thinOut } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { player } from '#framework';
import { renderer } from '#game/core';

/** Carries the player off to another place: they thin out, are carried, and come back. */
export async function phase(duration: number, destination: PlainPoint): Promise<void> {
  await thinOut(player);
  await player.position.modulate(renderer, duration, destination);
  await fillOut(player);
}
