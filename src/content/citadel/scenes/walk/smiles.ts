// Orvald says that people smile at him. They do.
import { hop, pictureOf } from '#content/common/stage';
import type { KintarCharacter, KintarObject } from '#engine/scene';
import { instances } from '#framework';
import { game, renderer } from '#game/core';

/** How near Orvald has to come. */
const NEAR = 36;

async function greet(neighbor: KintarObject): Promise<void> {
  const picture = pictureOf(neighbor);
  picture.enable();
  await hop(neighbor);
  await renderer.pause(900);
  picture.reset();
}

/** Everybody in the street greets Orvald as he comes by. */
export function awaitSmiles(king: KintarCharacter): void {
  const { room } = game;
  for (const { object } of instances('main', 'citizen')) {
    const isBy = () => Math.abs(king.x - object.x) < NEAR;
    void renderer
      .when(() => game.room !== room || isBy())
      .then(() => {
        if (game.room === room) void greet(object);
      });
  }
}
