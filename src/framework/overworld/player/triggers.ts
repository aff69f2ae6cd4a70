import type { KintarHitbox } from '#engine/scene';
import { atlas, events, game, renderer } from '#game/core';
import { player } from '../../run/player';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Stops the player. */
    barrier?: boolean;
    /** Runs its script when the player examines it. */
    interact?: boolean;
    /** Runs its script while the player stands on it. */
    trigger?: boolean;
    /** The script and what it is told. */
    name?: ScriptName;
    args?: string[];
  }
}

/** The name of a script that is there: rooms have it from their files, and what code makes from `plays` and `says`. */
export type ScriptName = string & { readonly isThere: true };

const layers = ['below', 'main'] as const;

export const touched = (hitbox: KintarHitbox, filter: (hitbox: KintarHitbox) => boolean): KintarHitbox[] =>
  layers.flatMap(layer => renderer.detect(hitbox, ...renderer.calculate(layer, filter)));

function run({ metadata: { args = [], name } }: KintarHitbox): void {
  if (typeof name === 'string') events.fire('script', name, ...args);
}

/** Runs the scripts of all hitboxes that the filter takes and that the given one touches. */
export function activate(hitbox: KintarHitbox, filter: (hitbox: KintarHitbox) => boolean): void {
  for (const box of touched(hitbox, filter)) run(box);
}

/** How far the player's feet are from a box along an axis. Each column of pixels belongs to one of two neighbors. */
function gap({ region: [min, max] }: KintarHitbox, axis: 'x' | 'y'): number {
  const place = player.position[axis];
  return place < min[axis] ? min[axis] - place : Math.max(place - max[axis] + 1, 0);
}

const isExaminable = ({ metadata }: KintarHitbox) => metadata.interact === true && typeof metadata.name === 'string';

/** What the player reaches for, the nearest first. Of things side by side it is the one straight ahead. */
function findReached(): KintarHitbox[] {
  const [across, ahead] =
    player.face === 'left' || player.face === 'right' ? (['y', 'x'] as const) : (['x', 'y'] as const);
  const near = touched(player.interactor, isExaminable);
  const straightest = Math.min(...near.map(box => gap(box, across)));
  return near.filter(box => gap(box, across) === straightest).sort((one, other) => gap(one, ahead) - gap(other, ahead));
}

/** Runs the script of one thing: what has nothing to say leaves the word to what is behind it. */
export function examine(): void {
  for (const box of findReached()) {
    run(box);
    // An answer holds the player still from its first moment.
    if (!game.movement || atlas.target !== null) return;
  }
}

/** Whether the player can touch the hitbox. */
export const interactionCheck = (hitbox: KintarHitbox): boolean =>
  player.interactor.calculate().detect(hitbox.calculate());
