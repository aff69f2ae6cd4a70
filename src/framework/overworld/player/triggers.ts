import type { KintarHitbox } from '#engine/scene';
import { events, renderer } from '#game/core';
import { player } from './player';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Stops the player. */
    barrier?: boolean;
    /** Runs its script when the player examines it. */
    interact?: boolean;
    /** Runs its script while the player stands on it. */
    trigger?: boolean;
    /** The script and what it is told. */
    name?: string;
    args?: string[];
  }
}

/** Runs the scripts of all hitboxes that the filter takes and that the given one touches. */
export function activate(hitbox: KintarHitbox, filter: (hitbox: KintarHitbox) => boolean): void {
  for (const layer of ['below', 'main'] as const) {
    for (const { metadata } of renderer.detect(hitbox, ...renderer.calculate(layer, filter))) {
      if (typeof metadata.name === 'string') events.fire('script', metadata.name, ...(metadata.args ?? []));
    }
  }
}

/** Whether the player can touch the hitbox. */
export const interactionCheck = (hitbox: KintarHitbox): boolean =>
  player.interactor.calculate().detect(hitbox.calculate());
