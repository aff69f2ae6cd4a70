import { game, renderer } from '#game/core';

/**
 * Waits in the present room until the player, free to move, has come to a place. Tells whether they have: whoever leaves
 * the room before that has missed what was to come.
 */
export async function comesTo(isThere: () => boolean): Promise<boolean> {
  const { room } = game;
  const hasLeft = () => game.room !== room;
  await renderer.when(() => hasLeft() || (game.movement && isThere()));
  return !hasLeft();
}
