import { comesTo, still } from '#content/common/stage';
import { player, quickresume } from '#framework';
import { game } from '#game/core';

/** Waits until the player has walked so far to the right, and tells whether they have before leaving the room. */
export const reaches = (x: number): Promise<boolean> => comesTo(() => player.x > x);

/** People by the road have something to say: the child stops and looks ahead, and the room's music makes way. */
export function interlude(play: (letGo: () => void) => unknown): Promise<unknown> {
  game.music?.stop();
  player.face = 'right';
  return still(play).finally(() => quickresume());
}
