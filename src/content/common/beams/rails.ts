// Grooves in the floor: a pylon can be pushed to and fro in its own, by one notch at a time.
import type { PlainPoint } from '#engine/core';
import type { Facing } from '#game/records';

/** From its upper left to its lower right end. */
export type Rail = readonly [left: number, top: number, right: number, bottom: number];

const NOTCH = 10;

export const steps: Readonly<Record<Facing, PlainPoint>> = {
  up: { x: 0, y: -1 },
  down: { x: 0, y: 1 },
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
};

const isOn =
  ({ x, y }: PlainPoint) =>
  ([left, top, right, bottom]: Rail) =>
    x >= left && x <= right && y >= top && y <= bottom;

/** Where a push takes a pylon, if its groove goes on that way. Two that share one don't pass each other. */
export function nextNotch(
  rails: readonly Rail[],
  from: PlainPoint,
  way: Facing,
  others: readonly PlainPoint[],
): PlainPoint | undefined {
  const to = { x: from.x + steps[way].x * NOTCH, y: from.y + steps[way].y * NOTCH };
  const isFree = others.every(({ x, y }) => Math.abs(x - to.x) + Math.abs(y - to.y) >= 2 * NOTCH);
  return isFree && rails.some(rail => isOn(from)(rail) && isOn(to)(rail)) ? to : undefined;
}
