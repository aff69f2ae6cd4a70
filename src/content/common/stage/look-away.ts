import type { PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { player } from '#framework';
import { game, renderer } from '#game/core';

/** The camera, off its way after the player. */
export class Camera extends KintarObject {
  constructor() {
    super({ position: game.camera.position.clamp(...renderer.region) });
  }

  /** Goes to a place in so many milliseconds, past others if need be. An axis that isn't named stays as it is. */
  look(duration: number, ...places: Partial<PlainPoint>[]): Promise<void> {
    return this.position.modulate(renderer, duration, ...places);
  }

  /** Goes back to the player. */
  lookBack(duration: number): Promise<void> {
    return this.look(duration, player.position.clamp(...renderer.region));
  }
}

/**
 * Lets the camera leave the player while something is played, and follow them again afterwards. A closer look and a wider
 * region, if it was given any, end as well.
 */
export async function lookAway<Result>(play: (camera: Camera) => Promise<Result>): Promise<Result> {
  const { camera: usual, room } = game;
  const { region } = renderer;
  const { value: zoom } = renderer.zoom;
  const camera = new Camera();
  game.camera = camera;
  try {
    return await play(camera);
  } finally {
    game.camera = usual;
    renderer.zoom.value = zoom;
    if (game.room === room) renderer.region = region;
  }
}
