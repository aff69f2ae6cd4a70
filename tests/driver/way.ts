// Runs in the page: leads the player through a room, past all that stands there at the moment.
import { Polygon, testPolygonPolygon, Vector } from 'sat';
import { watchBullets } from '../../src/devtools/unseen';
import type { KintarHitbox } from '../../src/engine/scene';
import { battler, instances, player } from '../../src/framework';
import { atlas, game, renderer, rooms } from '../../src/game/core';
import { feet, hands, type Sides } from './reach';

watchBullets();

/** A place, or the script whose box the player has to step on (`trigger`) or to touch (`interact`). */
export interface Goal {
  place?: { x: number; y: number };
  trigger?: string[];
  interact?: string[];
}

/** Keys to hold, each for so many ticks. */
type Way = [code: string, ticks: number][];

const STRIDE = 3;
const steps = [
  ['ArrowUp', 0, -1, 'up'],
  ['ArrowDown', 0, 1, 'down'],
  ['ArrowLeft', -1, 0, 'left'],
  ['ArrowRight', 1, 0, 'right'],
] as const;

const boxes = (suits: (box: KintarHitbox) => boolean): KintarHitbox[] =>
  (['below', 'main'] as const).flatMap(layer => renderer.calculate(layer, suits));

/** Whether the box around a place, given by its sides, overlaps a hitbox, which may be rotated. */
function touches([left, up, right, down]: Sides, x: number, y: number, { polygon, region: [min, max] }: KintarHitbox) {
  if (x - left >= max.x || x + right <= min.x || y - up >= max.y || y + down <= min.y) return false;
  const corners = [new Vector(-left, -up), new Vector(right, -up), new Vector(right, down), new Vector(-left, down)];
  return testPolygonPolygon(new Polygon(new Vector(x, y), corners), polygon);
}

const calls =
  (script: string[]) =>
  ({ metadata: { args = [], name } }: KintarHitbox): boolean =>
    script.every((word, index) => word === [name, ...args][index]);

/** The way to the goal, or undefined if there is none. An empty way means that the player is there, facing it. */
function findWay({ interact, place, trigger }: Goal): Way | undefined {
  const walls = boxes(({ metadata }) => metadata.barrier === true);
  const goals = boxes(box => {
    const { metadata } = box;
    return Boolean(
      (trigger && metadata.trigger && calls(trigger)(box)) || (interact && metadata.interact && calls(interact)(box)),
    );
  });
  // Doors on the way would lead to other rooms.
  const doors = boxes(box => Boolean(box.metadata.trigger) && box.metadata.name === 'teleport' && !goals.includes(box));
  const isFree = (x: number, y: number) =>
    !walls.some(box => touches(feet, x, y, box)) && !doors.some(box => touches(feet, x, y, box));
  /** On stairs that are drawn sideways, a step to the side is also one up or down. */
  const stairs = boxes(({ metadata }) => metadata.trigger === true && metadata.args?.[0] === 'x-elevation');
  const climb = (x: number, y: number): number => {
    const flight = stairs.find(({ metadata }) => x >= Number(metadata.args![2]) && x <= Number(metadata.args![3]));
    return flight && touches(feet, x, y, flight) ? Number(flight.metadata.args![1]) : 0;
  };
  const pylons = [...instances('main', 'pylon')].map(({ object }) => object.position);
  /** Whether a step to this place, facing that way, pushes a pylon. */
  const pushes = (x: number, y: number, face: keyof typeof hands) =>
    pylons.some(pylon => {
      const [right, down] = [x - pylon.x, y - pylon.y];
      if (Math.abs(right) <= 10) return face === (down < 0 ? 'down' : 'up') && down > -20 && down < 5;
      return face === (right < 0 ? 'right' : 'left') && down > -16 && down < 0 && Math.abs(right) < 20;
    });
  const things = boxes(({ metadata }) => metadata.interact === true && typeof metadata.name === 'string');
  /** Whether a thing isn't straight ahead: of things side by side, the player examines the one that is. */
  const isBeside = (face: keyof typeof hands, x: number, y: number, { region: [min, max] }: KintarHitbox) =>
    face === 'up' || face === 'down' ? x < min.x || x >= max.x : y < min.y || y >= max.y;
  /** Whether the player stands on a thing, which would be examined before any other. */
  const isOn = (x: number, y: number, { region: [min, max] }: KintarHitbox) =>
    x >= min.x && x < max.x && y >= min.y && y < max.y;
  const facing = (x: number, y: number) =>
    steps.find(([, dx, dy, face]) => {
      const box = goals.find(goal => touches(hands[face], x, y, goal));
      if (box && things.some(thing => !goals.includes(thing) && isOn(x, y, thing))) return undefined;
      if (!box || !isBeside(face, x, y, box)) return box;
      // Turning towards the thing moves the player one step.
      const [ahead, on] = [x + dx * STRIDE, y + dy * STRIDE];
      return things.every(thing => thing === box || !touches(hands[face], ahead, on, thing));
    });
  const isThere = (x: number, y: number): boolean => {
    if (place) return Math.abs(x - place.x) < STRIDE && Math.abs(y - place.y) < STRIDE;
    return interact ? facing(x, y) !== undefined : goals.some(box => touches(feet, x, y, box));
  };

  const { x: startX, y: startY } = player.position;
  const origin: [number, number] = [0, 0];
  const from = new Map<string, { key: (typeof steps)[number]; before: string }>();
  const queue = [origin];
  const seen = new Set([String(origin)]);
  for (const [column, row] of queue) {
    const x = startX + column * STRIDE;
    const y = startY + row * STRIDE;
    if (isThere(x, y)) {
      const way: Way = [];
      for (let at = String([column, row]); from.has(at); at = from.get(at)!.before) {
        const [code] = from.get(at)!.key;
        if (way[0]?.[0] === code) way[0][1]++;
        else way.unshift([code, 1]);
      }
      const side = interact && facing(x, y);
      if (side && (way.length ? way.at(-1)![0] !== side[0] : player.face !== side[3])) way.push([side[0], 1]);
      return way;
    }
    if (queue.length > 60_000) return undefined;
    for (const key of steps) {
      const side = column + key[1];
      const next: [number, number] = [side, row + key[2] + key[1] * climb(startX + side * STRIDE, y)];
      const there = [startX + next[0] * STRIDE, startY + next[1] * STRIDE] as const;
      if (seen.has(String(next)) || !isFree(...there) || pushes(...there, key[3])) continue;
      seen.add(String(next));
      from.set(String(next), { key, before: String([column, row]) });
      queue.push(next);
    }
  }
  return undefined;
}

const doorsOf = (key: string): string[] =>
  Object.values(rooms.of(key).layers)
    .flatMap(objects => objects.flatMap(({ children }) => children))
    .flatMap(({ metadata: { args = [], name } }) => (name === 'teleport' ? [args[0]] : []));

/** The first room on the shortest way to another one. */
export function nextRoom(goal: string): string {
  const ways = new Map<string, string[]>([[game.room, []]]);
  for (const [room, way] of ways) {
    if (room === goal) return way[0];
    for (const next of doorsOf(room)) if (!ways.has(next)) ways.set(next, [...way, next]);
  }
  return goal;
}

export const canReach = (goal: Goal): boolean => findWay(goal) !== undefined;

const isFree = () => game.movement && atlas.target === null && !battler.active;

/** Walks until the player has arrived, something happens on the way, or there is no way. */
export async function walk(goal: Goal): Promise<'arrived' | 'interrupted' | 'blocked'> {
  const { room } = game;
  let last = '';
  for (let attempt = 0; attempt < 30; attempt++) {
    const way = findWay(goal);
    if (!way) return 'blocked';
    if (way.length === 0) return 'arrived';
    const here = String([player.x, player.y]);
    // Some corners beside stairs only hold a player who stands in them: a few steps in another direction lead out.
    if (here === last) way.unshift([steps[attempt % 4][0], 6]);
    last = here;
    for (const [code, strides] of way) {
      const isOver = () => !isFree() || game.room !== room;
      // A running player walks the last strides, so as not to run past the goal.
      const { speed } = player.metadata;
      const pace = Math.max(Math.round(speed), 1);
      window.gameClock.key('keydown', code);
      await window.gameClock.run(2 * Math.floor(strides / pace), isOver);
      if (strides % pace && !isOver()) {
        player.metadata.speed = 1;
        await window.gameClock.run(2 * (strides % pace), isOver);
        player.metadata.speed = speed;
      }
      window.gameClock.key('keyup', code);
      if (isOver()) return 'interrupted';
    }
  }
  return 'blocked';
}
