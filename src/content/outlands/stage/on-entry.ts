import { teleporter } from '#framework';
import { game } from '#game/core';

/** Plays something as the player enters a room, which keeps them still from the first moment. */
export async function onEntry(play: () => unknown): Promise<void> {
  teleporter.movement = game.movement = false;
  await play();
  game.movement = true;
}
