import { directionalInput, player, tracker } from '#framework';
import { renderer } from '#game/core';
import { hornkin, hornkinTrue, tavrinAlong } from '../party';

/**
 * There is room behind a fire. The player crawls in while something is said, and comes out again when they want to.
 * Tavrin, if he has come along, waits before it.
 */
export async function crawlBehindFire(talk: () => Promise<unknown>): Promise<void> {
  const followers = [hornkin, hornkinTrue];
  for (const follower of followers) follower.metadata.override = true;
  const friend = tavrinAlong();
  const walks = [
    player.walk(renderer, 1, { x: 168 }, { y: 72 }).then(() => {
      player.face = 'down';
    }),
    friend?.walk(renderer, 1, { x: 168, y: 101 }).then(() => {
      friend.face = 'down';
    }),
  ];
  await talk();
  await Promise.all(walks);
  await directionalInput();
  await player.walk(renderer, 1, { y: 80 });
  for (const follower of followers) follower.metadata.override = false;
  tracker.supplant('up');
}
