// Tibbra's pet wants to play. The web tilts, grows and runs downwards, and the heart has to climb.
import { content } from '#assets';
import { KintarMath, KintarValue, type PlainPoint } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { battler, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { serveAll } from './menu';
import { GAP, type Table } from './pastries';

interface Hunt {
  /** What comes along the lines while the heart climbs; with both, each keeps to every other line. */
  climbers: readonly ('croissant' | 'spider')[];
  /** How long it has to climb. */
  ms: number;
  /** What is served before that, one after the other, with waits that grow shorter. */
  orders: readonly string[];
  waits: readonly [first: number, last: number];
}

export const hunts: Readonly<Record<number, Hunt>> = {
  3: { climbers: ['spider'], ms: 12000, orders: ['S1L', 'S0L S2L'], waits: [450, 250] },
  7: { climbers: ['croissant'], ms: 12000, orders: ['C1R', 'C0L C2L', 'C1L', 'C0R C2R'], waits: [1250, 1000] },
  11: {
    climbers: ['spider', 'croissant'],
    ms: 16000,
    orders: ['D0Rv3', 'D1Lv3', 'D2R^3', 'D1L^3'],
    waits: [550, 350],
  },
};

const HOPS = 7;
const SERVED = 7500;

/** By how much the box grows, and how fast. */
const GROWTH = 100;
const STRETCH = 3;

/** How fast the lines run down. */
const SCROLL = 1.5;
/** What it costs to be carried down to it. */
const BITE = 6;

const priority = Number.MAX_SAFE_INTEGER;

async function serveFaster(table: Table, { orders, waits }: Hunt): Promise<void> {
  for (let served = 0, time = 0; time < SERVED; served++) {
    serveAll(table, orders[served % orders.length]);
    const wait = KintarMath.remap(time / SERVED, ...waits);
    await table.wait(wait);
    time += wait;
  }
}

export async function hunt(table: Table, plan: Hunt): Promise<void> {
  const { position } = battler.box;
  const { x, y } = position.value();
  await position.modulate(renderer, 600, { x, y }, { x: 90, y }, { x: 90, y });
  serveFaster(table, plan);
  for (let hop = 1; hop <= HOPS; hop++) {
    const goal = { x: 90 + (70 * hop) / HOPS, y };
    const middle = (position.x + goal.x) / 2;
    // Only upwards, since the player's name stands below.
    await position.modulate(renderer, 1250 / table.speed, { x: middle, y }, { x: middle, y: y - 30 }, goal);
  }
  await peek();
  await climb(table, plan);
}

/** The box opens to the right, and there it is. */
async function peek(): Promise<void> {
  const { box: battleBox, bullets, line } = battler;
  const place = { x: 235, y: 195 };
  const cupcake = new KintarAnimation({
    anchor: { x: -1, y: 1 },
    position: place,
    priority,
    resources: content.ibcTibbraCupcake,
    scale: 0.5,
  });
  cupcake.on('tick', () => cupcake.position.set(place.x + Math.random() * 2 - 1, place.y + Math.random() * 2 - 1));
  bullets.attach(cupcake);
  const [lines] = battleBox.objects;
  const { x } = battleBox.position;
  const width = battleBox.size.x;
  line.sticky = false;
  const open = (by: number) =>
    Promise.all([
      battleBox.position.modulate(renderer, 600, { x: x + by }),
      battleBox.size.modulate(renderer, 600, { x: width + 2 * by }),
      lines.position.modulate(renderer, 600, { x: -by }),
    ]);
  await open(30);
  await renderer.pause(1000);
  cupcake.index = 1;
  await renderer.pause(1000);
  await open(0);
  bullets.detach(cupcake);
  line.sticky = true;
}

async function climb(table: Table, { climbers, ms }: Hunt): Promise<void> {
  const { box: battleBox, line } = battler;
  const { position, rotation, size } = battleBox;
  const start = renderer.time;
  const tilt = new KintarValue();
  const sway = () => {
    rotation.value = sineWaver(start, 3000, -tilt.value, tilt.value);
  };
  battleBox.on('tick', sway);
  tilt.modulate(renderer, 600, 5);
  const goal = { x: position.x, y: position.y - GROWTH / 2 };
  const height = size.y + GROWTH;
  await Promise.all([
    position.step(renderer, STRETCH / 2, goal),
    size.step(renderer, STRETCH, { x: size.x, y: height }),
  ]);

  line.loop = SCROLL;
  line.damage = BITE;
  line.iterations = 0;
  line.maxY = goal.y + height / 3;
  let isHungry = true;
  for (const kind of climbers) release(table, kind, climbers.length > 1, () => isHungry);
  const cupcake = raise({ x: goal.x, y: goal.y + height / 2 + 30 });
  await table.wait(ms);

  isHungry = false;
  await Promise.all([tilt.modulate(renderer, 800, 0, 0), cupcake.sink()]);
  battleBox.off('tick', sway);
  rotation.value = 0;
  line.loop = 0;
  table.clear();
}

/** It reaches up from below. It only wants to play, and is never near enough. */
function raise(place: PlainPoint): { sink: () => Promise<void> } {
  const [, , front] = battler.box.objects;
  const start = renderer.time;
  const depth = new KintarValue();
  const cupcake = new KintarAnimation({
    active: true,
    anchor: { x: 0, y: 1 },
    area: renderer.area,
    filters: [battler.clipFilter],
    position: place,
    priority,
    resources: content.ibbCupcakeAttack,
    scale: 0.5,
  });
  cupcake.on('tick', () => {
    cupcake.position.y = place.y + depth.value + sineWaver(start, 2500, 0, 25, 0.5);
  });
  depth.modulate(renderer, 1000, -30, -30);
  front.attach(cupcake);
  battler.garbage.push([front, cupcake]);
  return {
    async sink() {
      await depth.modulate(renderer, 1000, 60);
      front.detach(cupcake);
    },
  };
}

/** How they share the lines: how many of a kind a line has room for, where they start, and when there is room again. */
const manners = {
  spider: { above: 3, pace: 1.5, room: 2 },
  croissant: { above: 0, pace: 3.5, room: 1 },
} as const;

/** Lets them run along the lines around the heart. When no line is free, nobody comes. */
async function release(
  table: Table,
  kind: 'croissant' | 'spider',
  isShared: boolean,
  goesOn: () => boolean,
): Promise<void> {
  const { line } = battler;
  const { above, pace, room } = manners[kind];
  // Lines keep their places on it while they run down.
  const taken = new Map<number, number>();
  const count = (place: number) => taken.get(place) ?? 0;
  while (goesOn()) {
    const heart = Math.ceil((line.pos.y - line.offset) / GAP) - 1;
    const free: number[] = [];
    for (let index = -2; index <= line.amount() - 3; index++)
      if (Math.abs(index - heart) <= 2 && count(index - line.iterations) < room) free.push(index);
    if (free.length > 0) {
      const index = free[rng.attack.int(free.length)];
      const side = rng.attack.next() < 0.5 ? -1 : 1;
      const place = index - line.iterations;
      if (!isShared || place % 2 === 0) {
        taken.set(place, count(place) + 1);
        const leave = () => taken.set(place, count(place) - 1);
        const gone = table.serve({ kind, line: index - above, pace, side });
        if (kind === 'spider') renderer.pause(1650).then(leave);
        else gone.then(() => renderer.pause(650)).then(leave);
      }
    }
    await renderer.pause(250);
  }
}
