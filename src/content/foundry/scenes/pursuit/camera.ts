import { KintarObject } from '#engine/scene';
import { player } from '#framework';
import { game, renderer } from '#game/core';

/** How high the camera looks on the road before the water. */
export const ROAD = 260;

/**
 * Lets the camera go above the road, where the room has an end for a player who walks on it. `height` is where it looks
 * at first.
 */
export function looseCamera(height = ROAD): { camera: KintarObject; release: () => void } {
  const { region } = renderer;
  renderer.region = [{ ...region[0], y: -1000 }, region[1]];
  const camera = new KintarObject({ position: { x: player.x, y: height } });
  game.camera = camera;
  return {
    camera,
    release() {
      game.camera = player;
      renderer.region = region;
    },
  };
}
