import { KintarValue, type PlainPoint } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { player } from '#framework';
import { events, game, renderer } from '#game/core';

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

/** How far down the player is seen: by the head, if they hang from a ceiling. */
const lowest = (): number => player.y + (player.metadata.reverse ? 30 : 0);

/** How many pixels below the middle of the screen feet can be without being hidden by the box at the bottom. */
const FREE = 38;
/** How far the camera may sink without losing those who stand at the top. */
const DEPTH = 36;

type Region = typeof renderer.region;

/** Regions from which the camera is on its way back, each with the one to which it goes. */
const returning = new WeakMap<Region, Region>();

/** The region in which the camera will be when it has come back. */
function atRest(region: Region): Region {
  const home = returning.get(region);
  return home ? atRest(home) : region;
}

/** Moves the camera by `way` pixels down or to the right while something is played. Its return isn't awaited. */
async function shifted<Result>(axis: 'x' | 'y', way: number, play: () => Promise<Result>): Promise<Result> {
  // Not always the room's: whoever walks on a ceiling is seen elsewhere.
  const { region: home } = renderer;
  const region: Region = [{ ...home[0] }, { ...home[1] }];
  renderer.region = region;
  const shift = new KintarValue();
  const follow = () => {
    region[0][axis] = (home[0][axis] ?? -Infinity) + shift.value;
    region[1][axis] = (home[1][axis] ?? Infinity) + shift.value;
  };
  renderer.on('tick', follow);
  // Behind a dark screen, as when somebody comes in at a door, it is there at once.
  const isSeen = renderer.alpha.value > 0;
  void shift.modulate(renderer, isSeen ? 350 : 0, way);
  try {
    return await play();
  } finally {
    returning.set(region, home);
    void Promise.race([shift.modulate(renderer, 350, 0), events.on('teleport-update')]).then(() => {
      renderer.off('tick', follow);
      shift.value = 0;
      follow();
      if (renderer.region === region) renderer.region = atRest(region);
    });
  }
}

/**
 * Lets the camera sink while something is said in the box at the bottom, if it would hide the player otherwise, or whoever
 * else has their feet at that height; by `deepest` at most.
 */
export async function aboveBox<Result>(talk: () => Promise<Result>, feet = lowest(), deepest = DEPTH): Promise<Result> {
  const [min, max] = atRest(renderer.region);
  const depth = Math.min(feet - FREE - game.camera.position.clamp(min, max).y, deepest);
  return depth > 0 ? shifted('y', depth, talk) : talk();
}

/** Like `aboveBox`, but the camera may sink twice as far, for rooms where nobody stands at the top. */
export const farAboveBox = <Result>(talk: () => Promise<Result>, feet = lowest()): Promise<Result> =>
  aboveBox(talk, feet, 72);

/** Lets the camera rise by so much while something is said in the box at the top, which would lie over it otherwise. */
export const belowBox = <Result>(talk: () => Promise<Result>, height: number): Promise<Result> =>
  shifted('y', -height, talk);

/** Shows so much of what lies beyond the room's right edge, for whoever stands in a door there. */
export const beyondEdge = <Result>(play: () => Promise<Result>, width: number): Promise<Result> =>
  shifted('x', width, play);
