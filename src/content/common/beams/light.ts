// Which way light takes between pylons. It runs over the floor here; it is seen higher up, where the lamps are.
import type { PlainPoint } from '#engine/core';
import type { Facing } from '#game/records';
import { steps } from './rails';

/** The corners of a pylon's foot, from where it stands. */
const corners: readonly PlainPoint[] = [
  { x: -5, y: -15 },
  { x: 5, y: -15 },
  { x: -5, y: -5 },
  { x: 5, y: -5 },
];

const isUpper = ({ y }: PlainPoint) => y === corners[0].y;
const isLeft = ({ x }: PlainPoint) => x === corners[0].x;
export const runsAcross = (way: Facing): boolean => way === 'left' || way === 'right';

export interface Bounds {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Hall {
  /** Where the pylons stand. */
  pylons: readonly PlainPoint[];
  walls: readonly Bounds[];
  /** What the light is to end on. */
  marks: readonly Bounds[];
}

/** A straight part of the light's way. */
export interface Ray {
  from: PlainPoint;
  way: Facing;
  /** How far it goes. */
  length: number;
  end: 'mark' | 'wall' | 'pylon';
  /** The number of the pylon at whose corner it turns, and whether that corner is in front of the lamp. */
  pylon?: number;
  front?: 'left' | 'right';
}

const isIn =
  ({ x, y }: PlainPoint) =>
  ({ bottom, left, right, top }: Bounds) =>
    x >= left && x < right && y >= top && y < bottom;

/** For the first few pixels the light ignores obstacles, so that it doesn't hit the corner that has just turned it. */
const START = 4;
const FARTHEST = 1000;

function cast(from: PlainPoint, way: Facing, { marks, pylons, walls }: Hall): Ray & { corner?: PlainPoint } {
  const { x, y } = steps[way];
  for (let length = START + 1; length <= FARTHEST; length++) {
    const tip = { x: from.x + x * length, y: from.y + y * length };
    for (const [pylon, foot] of pylons.entries()) {
      const corner = corners.find(corner => foot.x + corner.x === tip.x && foot.y + corner.y === tip.y);
      if (!corner) continue;
      const front = isUpper(corner) ? undefined : isLeft(corner) ? 'left' : 'right';
      return { from, way, length, end: 'pylon', pylon, front, corner };
    }
    if (marks.some(isIn(tip))) return { from, way, length, end: 'mark' };
    if (walls.some(isIn(tip))) return { from, way, length, end: 'wall' };
  }
  return { from, way, length: FARTHEST, end: 'wall' };
}

/** A corner turns the light away from its pylon. */
const turn = (way: Facing, corner: PlainPoint): Facing =>
  runsAcross(way) ? (isUpper(corner) ? 'up' : 'down') : isLeft(corner) ? 'left' : 'right';

/** Tells the way of some light from one pylon to the next until it ends. Out of a lamp it comes from above. */
export function follow(lamp: PlainPoint, hall: Hall, way: Facing = 'down'): Ray[] {
  const rays: Ray[] = [];
  let from = lamp;
  // More turns than a room has corners would be a ring.
  while (rays.length <= corners.length * hall.pylons.length) {
    const { corner, ...ray } = cast(from, way, hall);
    rays.push(ray);
    if (!corner) break;
    const { x, y } = steps[way];
    way = turn(way, corner);
    // The light goes on from the middle of the lamp, which is beside the corner and a little in front of it.
    from = { x: from.x + x * ray.length - 2 * steps[way].x, y: from.y + y * ray.length + (runsAcross(way) ? 0 : 2) };
  }
  return rays;
}

/** Whether all of the light ends on its marks, and has been at every pylon on its way there. */
export function judge(beams: readonly Ray[][], { pylons }: Hall): 'solved' | 'nearly' | 'wrong' {
  if (beams.some(rays => rays.at(-1)!.end !== 'mark')) return 'wrong';
  const visited = new Set(beams.flat().map(({ pylon }) => pylon));
  return pylons.every((_, pylon) => visited.has(pylon)) ? 'solved' : 'nearly';
}
