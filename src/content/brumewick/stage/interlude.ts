import { player, quickresume } from '#framework';
import { game, renderer } from '#game/core';

/**
 * Waits until the player has walked so far to the right. Tells whether they have: whoever leaves the room before that has
 * missed what was to come.
 */
export async function reaches(x: number): Promise<boolean> {
  const { room } = game;
  const hasLeft = () => game.room !== room;
  await renderer.when(() => hasLeft() || (game.movement && player.x > x));
  return !hasLeft();
}

/** People by the road have something to say: the child stops and looks ahead, and the room's music makes way. */
export async function interlude(play: () => unknown): Promise<void> {
  game.movement = false;
  game.music?.stop();
  player.face = 'right';
  await play();
  game.movement = true;
  quickresume();
}
