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

/** The name of a script that exists. Rooms get it from their files, and code from `plays` and `says`. */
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

/** Runs the script of what the player examines. If it has nothing to say, the next thing behind it gets its turn. */
export function examine(): void {
  for (const box of findReached()) {
    run(box);
    // A script with something to say stops the player, or opens a menu, at once.
    if (!game.movement || atlas.target !== null) return;
  }
}

/** Whether the player can touch the hitbox. */
export const interactionCheck = (hitbox: KintarHitbox): boolean =>
  player.interactor.calculate().detect(hitbox.calculate());
