import { type Camera, lookAway } from '#content/common/stage';
import { player } from '#framework';
import { renderer } from '#game/core';

/** How high the camera looks on the road before the water. */
export const ROAD = 260;

/**
 * Lets the camera go above the road, where the room has an end for a player who walks on it. `height` is where it looks
 * at first.
 */
export const lookAbove = <Result>(height: number, play: (camera: Camera) => Promise<Result>): Promise<Result> =>
  lookAway(camera => {
    const [min, max] = renderer.region;
    renderer.region = [{ ...min, y: -1000 }, max];
    camera.position.set(player.x, height);
    return play(camera);
  });
