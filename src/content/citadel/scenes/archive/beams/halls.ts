// One beam of light that runs through four rooms, and the pylons that turn it on its way.
import { follow, judge, type Rail, type Ray, survey } from '#content/common/beams';
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { rooms } from '#game/core';
import type { Facing } from '#game/records';
import { cf1_state } from '../../../story';

export const halls = [
  'c_archive_foundryA1',
  'c_archive_foundryA2',
  'c_archive_foundryA3',
  'c_archive_foundryA4',
] as const;
export type Hall = (typeof halls)[number];
export type Name = keyof typeof cf1_state;

export const rails: Readonly<Record<Name, Rail>> = {
  pylonA: [220, 140, 220, 200],
  pylonB: [40, 170, 100, 170],
  pylonC: [140, 220, 140, 260],
  pylonD: [200, 220, 200, 260],
  pylonE: [60, 150, 120, 150],
  pylonF: [300, 150, 360, 150],
  pylonG: [40, 150, 80, 150],
};

export const nameOf = ({ metadata }: KintarObject) => metadata.tags?.find(tag => tag !== 'pylon') as Name;

/** Where a pylon stands, or is about to. */
export function placeOf(pylon: KintarObject): PlainPoint {
  const { x, y } = cf1_state[nameOf(pylon)];
  return { x: x || pylon.position.x, y: y || pylon.position.y };
}

/** Where the light comes in, and how far to the side of where it has left the room before. */
interface Entry {
  hall: Hall;
  way: Facing;
  aside: number;
  y: number;
}

const entries: readonly Entry[] = [
  { hall: 'c_archive_foundryA1', way: 'down', aside: 215, y: 80 },
  { hall: 'c_archive_foundryA2', way: 'down', aside: 100, y: 39 },
  { hall: 'c_archive_foundryA3', way: 'down', aside: -100, y: 119 },
  { hall: 'c_archive_foundryA4', way: 'up', aside: -300, y: 279 },
];
/** Back out of the second room. */
const astray: Entry = { hall: 'c_archive_foundryA1', way: 'up', aside: -100, y: 299 };

/** The way of the light through one of the rooms. */
interface Leg {
  hall: Hall;
  /** The pylons in this room. Each ray names the one that it hits by its place in this list. */
  pylons: readonly KintarObject[];
  rays: readonly Ray[];
  /** Whether it has been at every pylon there. */
  isWhole: boolean;
}

function cross({ aside, hall, way, y }: Entry, x: number): Leg {
  const { below, main } = rooms.of(hall).layers;
  const pylons = main!.filter(({ metadata }) => metadata.tags?.includes('pylon'));
  const floor = survey(below!, pylons.map(placeOf));
  const rays = follow({ x: x + aside, y }, floor, way);
  return { hall, pylons, rays, isWhole: judge([rays], floor) === 'solved' };
}

/** Follows the light from its lamp to where it ends. */
export function shine(): Leg[] {
  const legs: Leg[] = [];
  let x = 0;
  for (const entry of entries) {
    const leg = cross(entry, x);
    legs.push(leg);
    const last = leg.rays.at(-1)!;
    x = last.from.x;
    if (last.end === 'mark') continue;
    if (leg.hall === 'c_archive_foundryA2' && last.way === 'up') legs.push(cross(astray, x));
    break;
  }
  return legs;
}

/** What has come of the light, as it looks in one of the rooms. It may not get there. */
export function verdictIn(hall: Hall, legs: readonly Leg[]): 'solved' | 'nearly' | 'hit' | 'wrong' | undefined {
  const leg = legs.find(leg => leg.hall === hall);
  if (!leg) return undefined;
  const isThrough = legs.length === halls.length && legs.at(-1)!.rays.at(-1)!.end === 'mark';
  if (isThrough) return legs.every(({ isWhole }) => isWhole) ? 'solved' : 'nearly';
  return leg.rays.at(-1)!.end === 'mark' ? 'hit' : 'wrong';
}

/** Whether the light touches every pylon and gets through, which opens the way. */
export const isLed = (): boolean => verdictIn(halls[0], shine()) === 'solved';
