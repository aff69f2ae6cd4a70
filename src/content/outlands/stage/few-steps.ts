import { player } from '#framework';
import { game, renderer } from '#game/core';

/** How far somebody walks who has had a look around, in pixels. */
const STEPS = 40;

/** Waits until the player has taken a few steps in the room that they are in, and is free to move. */
export async function fewSteps(): Promise<void> {
  let room = game.room;
  let start = player.position.value();
  await renderer.when(() => {
    if (game.room !== room) {
      room = game.room;
      start = player.position.value();
    }
    return game.movement && player.position.extentOf(start) > STEPS;
  });
}
