import { KintarValue, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { player } from '#framework';
import { events, game, renderer, rooms } from '#game/core';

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

/** Where on the screen feet may stand above the box at the bottom, seen from the middle. */
const FREE = 38;
/** How far the camera may sink without losing those who stand at the top. */
const DEPTH = 36;

/**
 * Shows so much more of what is below or to the right while something is played. Nothing waits for the camera to come
 * back.
 */
async function shifted<Result>(axis: 'x' | 'y', way: number, play: () => Promise<Result>): Promise<Result> {
  const [min, max] = renderer.region;
  const [first, last] = rooms.of(game.room).region;
  const least = first?.[axis] ?? min[axis] ?? -Infinity;
  const most = last?.[axis] ?? max[axis] ?? 0;
  const region: typeof renderer.region = [{ ...min }, { ...max }];
  renderer.region = region;
  const shift = new KintarValue();
  const follow = () => {
    region[0][axis] = least + shift.value;
    region[1][axis] = most + shift.value;
  };
  renderer.on('tick', follow);
  void shift.modulate(renderer, 350, way);
  try {
    return await play();
  } finally {
    void Promise.race([shift.modulate(renderer, 350, 0), events.on('teleport-update')]).then(() => {
      renderer.off('tick', follow);
      region[0][axis] = least;
      region[1][axis] = most;
    });
  }
}

/**
 * Lets the camera sink while something is said in the box at the bottom, if it would hide the player otherwise, or whoever
 * else has their feet at that height; by `deepest` at most.
 */
export async function aboveBox<Result>(talk: () => Promise<Result>, feet = player.y, deepest = DEPTH): Promise<Result> {
  const [min, max] = renderer.region;
  const depth = Math.min(feet - FREE - game.camera.position.clamp(min, max).y, deepest);
  return depth > 0 ? shifted('y', depth, talk) : talk();
}

/** The same where the top of the room can go, since nobody stands there: even for a player in a door at the bottom. */
export const farAboveBox = <Result>(talk: () => Promise<Result>, feet = player.y): Promise<Result> =>
  aboveBox(talk, feet, 72);

/** Lets the camera rise by so much while something is said in the box at the top, which would lie over it otherwise. */
export const belowBox = <Result>(talk: () => Promise<Result>, height: number): Promise<Result> =>
  shifted('y', -height, talk);

/** Shows so much of what lies beyond the room's right edge, for whoever stands in a door there. */
export const beyondEdge = <Result>(play: () => Promise<Result>, width: number): Promise<Result> =>
  shifted('x', width, play);
