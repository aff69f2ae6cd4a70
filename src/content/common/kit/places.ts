// Where bullets come from, and where they are out of sight.
import { KintarMath, KintarPoint, type PlainPoint } from '#engine/core';
import { box } from '#framework';
import { rng } from '#game/core';

interface Field {
  readonly x: number;
  readonly y: number;
  readonly sx: number;
  readonly sy: number;
}

const screen: Field = { x: 160, y: 120, sx: 320, sy: 240 };

const isOutside = ({ sx, sy, x, y }: Field, point: PlainPoint, margin: number): boolean =>
  Math.abs(point.x - x) > sx / 2 + margin || Math.abs(point.y - y) > sy / 2 + margin;

/** Whether a point lies more than `margin` outside the battle box. */
export const boxCheck = (point: PlainPoint, margin: number): boolean => isOutside(box, point, margin);

/** Whether a point lies more than `margin` outside the screen. */
export const screenCheck = (point: PlainPoint, margin: number): boolean => isOutside(screen, point, margin);

/** The ways out of a field: over the top, to the right, down, to the left. */
const ways: readonly PlainPoint[] = [
  { x: 0, y: -1 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
];

/** A place beyond a side of a field, 0 being the top and 3 the left one, and the way out there. */
export interface Origin {
  side: number;
  position: KintarPoint;
  vector: PlainPoint;
}

/** The same fraction of opposite sides gives places that face each other through the middle. */
function past({ sx, sy, x, y }: Field, margin: number, side: number, fraction: number): Origin {
  const vector = { ...ways[side] };
  const position = new KintarPoint(
    x + vector.x * (sx / 2 + margin) - vector.y * sx * (0.5 - fraction),
    y + vector.y * (sy / 2 + margin) - vector.x * sy * (0.5 - fraction),
  );
  return { side, position, vector };
}

/**
 * A place just outside the battle box; at random it is never on the left. The fraction leads along the side, from one
 * corner (0) to the other (1).
 */
export const pastBox = (margin: number, side = rng.attack.int(3), fraction = rng.attack.next()): Origin =>
  past(box, margin, side, fraction);

/** A place just outside the screen. */
export const pastScreen = (margin: number, side = rng.attack.int(4), fraction = rng.attack.next()): Origin =>
  past(screen, margin, side, fraction);

/**
 * A point on the outline of a star around the origin. The angle counts along the outline, from the tip that points up
 * when nothing is turned; `spike` is how far the tips reach beyond the notches.
 */
export function starGenerator(radius: number, spike: number, points: number, angle: number, rotation = 0): KintarPoint {
  const segment = 180 / points;
  const way = (((angle % 360) + 360) % 360) / segment;
  const corner = Math.floor(way);
  const at = (index: number) =>
    KintarMath.ray(rotation - 90 + index * segment, index % 2 === 0 ? radius + spike : radius);
  const start = at(corner);
  const end = at(corner + 1);
  return new KintarPoint(
    KintarMath.remap(way - corner, start.x, end.x),
    KintarMath.remap(way - corner, start.y, end.y),
  );
}

/** The part of the box's width, or height, at which a coordinate lies. */
export const bwsp = (x: number): number => (x - box.x1) / box.sx;
export const bhsp = (y: number): number => (y - box.y1) / box.sy;
