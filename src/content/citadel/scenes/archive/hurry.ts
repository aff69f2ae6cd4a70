// Where the same way is walked again and again, it's soon behind one.
import { player } from '#framework';
import { events } from '#game/core';

/** Lets the player run until they leave the room. */
export function hurry(): void {
  player.metadata.speed = 2;
  void events.on('teleport-start').then(() => {
    player.metadata.speed = 1;
  });
}
