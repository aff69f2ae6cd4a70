import type { KintarPoint } from '#engine/core';
import { KintarRegistry } from '#engine/core';
import type { KintarObject, KintarRectangle } from '#engine/scene';

/** One bar that the player has stopped. */
export interface Strike {
  /** The number of the bar, from 0. */
  bar: number;
  /** Whether it was stopped in the middle. */
  crit: boolean;
  /** The mean score of the bars so far. */
  meanScore: number;
  /** The top left corner of the target on the screen, and half its size. */
  topLeft: KintarPoint;
  halfSize: KintarPoint;
  barObject: KintarRectangle;
  /** What the target shows. */
  sprite: KintarObject;
}

/** How a weapon strikes. */
export interface WeaponDefinition {
  /** Shows a hit; the next bar doesn't wait for it, the damage does. */
  animation?: (strike: Strike) => unknown;
  /** The number of bars. */
  targets?: number;
  /** A factor on their speed. */
  speed?: number;
  /** The factor on the damage when all bars were stopped in the middle. */
  crit?: number;
  /** How far from the edge the bars begin. */
  off?: number;
  /** Milliseconds from one bar to the next: the least, and what chance may add. */
  tdbase?: number;
  tdspan?: number;
}

/** The weapons by their item keys. */
export const weapons = new KintarRegistry<string, WeaponDefinition>({});
