import type { PlainPoint } from '#engine/core';
import { player, tracker } from '#framework';

/** Sets the player and their trail down somewhere else, so that those who follow keep their places. */
export function partyShift({ x = 0, y = 0 }: Partial<PlainPoint>): void {
  const { metadata, position } = player;
  position.x += x;
  position.y += y;
  metadata.x += x;
  metadata.y += y;
  for (const [, print] of tracker.history) {
    print.x += x;
    print.y += y;
  }
}
