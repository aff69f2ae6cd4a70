import { KintarMath } from '#engine/core';
import { renderer } from '#game/core';

/** A value that swings between two others, one period after the other: from the middle upwards first. */
export function sineWaver(
  start: number,
  period: number,
  minimum: number,
  maximum: number,
  phase = 0,
  time = renderer.time,
): number {
  return KintarMath.remap(KintarMath.wave(((time - start) / period + phase) % 1), minimum, maximum);
}

/** A value that goes from one to another in a straight line, and back again, one period after the other. */
export function sawWaver(
  start: number,
  period: number,
  from: number,
  to: number,
  phase = 0,
  time = renderer.time,
): number {
  return KintarMath.linear((((time - start) % period) / period + phase) % 1, from, to, from);
}

/** The pull by which something thrown at a speed comes to rest after about that distance. */
export const distanceGravity = (speed: number, distance: number): number =>
  distance === 0 ? 0 : speed ** 2 / (speed + 2 * distance);
