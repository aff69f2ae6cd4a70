// The grooves in the floor: a pylon can be pushed to and fro in its own, by one notch at a time.
import type { PlainPoint } from '#engine/core';
import type { Facing } from '#game/records';

/** From its upper left to its lower right end. */
type Rail = readonly [left: number, top: number, right: number, bottom: number];

const NOTCH = 10;

const square = (x: number): Rail[] => [
  [x, 200, x + 60, 200],
  [x, 260, x + 60, 260],
  [x, 200, x, 260],
  [x + 60, 200, x + 60, 260],
];

/** By the names of the pylons. */
const rails: Readonly<Record<string, readonly Rail[]>> = {
  '1A': [[70, 180, 70, 260]],
  '1B': [[130, 200, 190, 200]],
  '2A': [
    [310, 120, 310, 200],
    [310, 200, 350, 200],
  ],
  '2B': [[230, 200, 270, 200]],
  '2C': [[270, 120, 270, 160]],
  '2D': [
    [350, 120, 350, 160],
    [350, 120, 390, 120],
  ],
  '3A': square(590),
  '3B': square(590),
  '3D': square(730),
  '3E': square(730),
  '3F': [[590, 320, 650, 320]],
  '3H': [[730, 320, 790, 320]],
};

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
  name: string,
  from: PlainPoint,
  way: Facing,
  others: readonly PlainPoint[],
): PlainPoint | undefined {
  const to = { x: from.x + steps[way].x * NOTCH, y: from.y + steps[way].y * NOTCH };
  const isFree = others.every(({ x, y }) => Math.abs(x - to.x) + Math.abs(y - to.y) >= 2 * NOTCH);
  return isFree && rails[name].some(rail => isOn(from)(rail) && isOn(to)(rail)) ? to : undefined;
}
