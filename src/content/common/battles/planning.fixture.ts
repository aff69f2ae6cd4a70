// How a careful person plans the next second of a heart's way.
import type { PlainPoint } from '#engine/core';
import { battler } from '#framework';
import { danger, Foresight, LATE, type Sight, type Source } from './foresight.fixture';

/** Ticks from one decision to the next, 100 ms, and how many are thought of in advance. */
export const HOLD = 3;
const AHEAD = 30;

/** The cost of a hit, and of each tick right beside a bullet, in a beam's path, where others aim, or near a bullet. */
const [HURT, CLOSE, BEAM, AIMED, NEAR] = [1000, 12, 40, 5, 6];

/** After so many ticks a forecast is worth nothing. */
const TRUST = 45;

export interface Deed {
  x: number;
  y: number;
  /** The ticks for which the keys are held, at least two. */
  ticks: number;
}

const ways = [0, -1, 1];
export const deeds: readonly Deed[] = ways.flatMap(x =>
  ways.flatMap(y => (x || y ? [HOLD, 2] : [HOLD]).map(ticks => ({ x, y, ticks }))),
);

/** The heart at a moment of a plan. */
interface Step {
  x: number;
  y: number;
  /** How fast a blue heart falls. */
  fall: number;
  cost: number;
  isHit: boolean;
  /** The first keys of this plan, and the latest. */
  first: Deed;
  last: Deed;
}

export interface Habits {
  /** From the second turn on, in fights that teach it: moves slowly and never stands still. */
  slow?: boolean;
  /** Never stands still, but moves at full speed. */
  restless?: boolean;
  /** Whether the player knows what the colors mean before the first turn. */
  told?: boolean;
}

/** What the player remembers of the fight so far. */
export interface Memory {
  /** On which side of the box most bullets appear, as a share of its width and height. */
  drift: PlainPoint;
  /** Where in the box things have come into being, and how regularly. */
  sources: Source[];
}

const gravity = (speed: number) =>
  speed <= -2 ? 0.1 : speed <= -0.5 ? 0.25 : speed <= 0.25 ? 0.1 : speed < 4 ? 0.3 : 0;
const clamp = (value: number, reach: number) => Math.min(Math.max(value, -reach), reach);

/** The best that the keys can do now, by all that they could do in the next second. */
export function plan(
  sights: readonly Sight[],
  { restless, slow }: Habits,
  before: Deed,
  { drift, sources }: Memory,
): Deed {
  const { SOUL, invulnerable, line, stat } = battler;
  const { color } = SOUL.metadata;
  const field = new Foresight(sights, sources, AHEAD);
  const pace = stat.speed.compute() * (slow ? 0.5 : 1) * (color === 'orange' ? 0.75 : 1);
  const runs = color === 'purple' && line.active;

  const go = (from: Step, deed: Deed, start: number): Step => {
    let { cost, fall, isHit, x, y } = from;
    const isSwap = runs && deed.y !== 0;
    for (let tick = start + 1; tick <= start + HOLD; tick++) {
      const room = field.room(tick);
      const last = field.room(tick - 1);
      const isHeld = tick - start <= deed.ticks;
      const [fromX, fromY] = [x, y];
      const [reachX, reachY] = [(runs ? line.width : room.sx) / 2 - 4, room.sy / 2 - 4];
      if (isHeld) x += deed.x * pace;
      x = room.x + clamp(x - room.x, reachX);
      let isInAir = false;
      if (color === 'blue') {
        y += fall;
        const floor = room.y + reachY;
        if (!(isHeld && deed.y < 0)) fall = Math.max(fall, -0.5);
        else if (y >= floor) fall = -3;
        fall += gravity(fall);
        y = room.y + clamp(y - room.y, reachY);
        isInAir = y < floor;
      } else if (runs) {
        // A heart on lines moves along with them.
        x += room.x - last.x;
        y += room.y - last.y + line.loop + (isSwap ? (deed.y * 20) / HOLD : 0);
        if (line.loop > 0 && y > (line.maxY ?? room.y + reachY)) cost += HURT;
      } else {
        if (isHeld) y += deed.y * pace;
        // Some attacks pull at the heart.
        x = room.x + clamp(x + SOUL.velocity.x - room.x, reachX);
        y = room.y + clamp(y + SOUL.velocity.y - room.y, reachY);
      }
      const moves = isInAir || isSwap || x !== fromX || (color !== 'blue' && !runs && y !== fromY);
      const found = field.at(tick, x, y);
      const hurts = found & danger.hit || found & (moves ? danger.blue : danger.orange);
      // A late hit is less certain, so it costs less. After a hit the heart can't be hurt for a while.
      if (hurts && tick > invulnerable && !isHit) cost += HURT * (1 - tick / TRUST);
      isHit ||= Boolean(hurts) && tick > invulnerable;
      if (isHit) continue;
      if (found & danger.close) cost += CLOSE;
      if (found & danger.beam) cost += BEAM;
      if (found & danger.aimed) cost += AIMED;
      if (found & danger.near) cost += NEAR;
      // The farther from where most bullets appear, the more time to react.
      cost += Math.abs((x - room.x) / room.sx + drift.x);
      if (color !== 'blue') cost += Math.abs((y - room.y) / room.sy + drift.y);
    }
    // Pressing other keys costs a little.
    if (deed.x !== from.last.x || deed.y !== from.last.y) cost += 1;
    return { x, y, fall, cost, isHit, first: start === 0 ? deed : from.first, last: deed };
  };

  const isPossible = ({ last, y }: Step, deed: Deed, tick: number): boolean => {
    if ((slow || restless) && (deed.ticks < HOLD || (deed.x === 0 && deed.y === 0))) return false;
    if (color === 'blue') return deed.y < 1;
    if (!runs || deed.y === 0) return true;
    // The heart changes lines only with a new press, and only if there is another line on that side.
    const { sy, y: middle } = field.room(tick);
    const depth = y - middle + sy / 2;
    return deed.y !== last.y && (deed.y > 0 ? depth <= sy - 24 : depth >= 24);
  };

  let steps: Step[] = [
    { x: SOUL.x, y: SOUL.y, fall: SOUL.velocity.y, cost: 0, isHit: false, first: before, last: before },
  ];
  for (let tick = 0; tick < AHEAD; tick += HOLD) {
    const best = new Map<number, Step>();
    for (const step of steps)
      for (const deed of deeds) {
        if (!isPossible(step, deed, tick)) continue;
        const next = go(step, deed, tick);
        // Of all that lead to about the same place, the cheapest will do.
        const place = (Math.round(next.x / 4) * 128 + Math.round(next.y / 4)) * 16 + Math.round(next.fall);
        if (next.cost < (best.get(place)?.cost ?? Infinity)) best.set(place, next);
      }
    steps = [...best.values()];
  }
  return steps.reduce((one, other) => (other.cost < one.cost ? other : one)).first;
}

/** Remembers where things come from. */
export function notice([now, last]: readonly Sight[], { drift, sources }: Memory): void {
  if (!last) return;
  const { room, shapes } = now;
  for (const source of sources) source.age++;
  for (const [key, shape] of shapes) {
    if (last.shapes.has(key)) continue;
    const [x, y] = [shape.x - room.x, shape.y - room.y];
    drift.x += (0.7 * clamp(x / room.sx, 0.5) - drift.x) / 10;
    drift.y += (0.7 * clamp(y / room.sy, 0.5) - drift.y) / 10;
    if (Math.abs(x) > room.sx / 2 || Math.abs(y) > room.sy / 2 + 10) continue;
    const known = sources.find(source => Math.abs(source.x - x) < 2 && Math.abs(source.y - y) < 2);
    if (known) Object.assign(known, { age: LATE, rhythm: known.age - LATE });
    else sources.unshift({ ...shape, x, y, age: LATE, rhythm: Infinity });
    sources.length = Math.min(sources.length, 6);
  }
}
