// Tibbra's pet wants to play. The web tilts, grows and runs downwards, and the heart has to climb.
import { content } from '#assets';
import { KintarValue, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { battler, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { GAP, menu, type Table } from './pastries';

/** The numbers of those who may come along the lines while the heart climbs. */
export const climbing = { spiders: 0, croissants: 1, both: 2 } as const;
export type Climbers = (typeof climbing)[keyof typeof climbing];

const climbers = {
  [climbing.spiders]: [menu.spider],
  [climbing.croissants]: [menu.croissant],
  [climbing.both]: [menu.spider, menu.croissant],
} as const;

interface Hunt {
  who: Climbers;
  /** What Tibbra serves before the chase, and for how many milliseconds the box hops meanwhile. */
  serve: () => unknown;
  ms: number;
  /** How long the heart has to climb, in milliseconds. */
  climb: number;
}

const HOP = 1250;

/** By how much the box grows, and how fast. */
const GROWTH = 100;
const STRETCH = 3;

/** How fast the lines run down. */
const SCROLL = 1.5;
/** The damage to a heart that the lines carry too far down. */
const BITE = 6;

const priority = Number.MAX_SAFE_INTEGER;

export async function hunt(table: Table, { climb, ms, serve, who }: Hunt): Promise<void> {
  const { position } = battler.box;
  const { x, y } = position.value();
  await position.modulate(renderer, 600, { x, y }, { x: 90, y }, { x: 90, y });
  serve();
  const hops = Math.ceil(ms / HOP);
  for (let hop = 1; hop <= hops; hop++) {
    const goal = { x: 90 + (70 * hop) / hops, y };
    const middle = (position.x + goal.x) / 2;
    await position.modulate(renderer, HOP / table.speed, { x: middle, y: y + 30 }, { x: middle, y: y - 30 }, goal);
  }
  await peek();
  await flee(table, who, climb);
}

/** The box opens to the right, and shows Tibbra's pet, a cupcake. */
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
  const { lines } = battleBox;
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

/** The heart has to climb for so long. With two kinds on the lines, each keeps to every other one. */
async function flee(table: Table, who: Climbers, ms: number): Promise<void> {
  const { box: battleBox, line } = battler;
  const { position, rotation, size } = battleBox;
  const start = renderer.time;
  const tilt = new KintarValue();
  const sway = () => {
    rotation.value = sineWaver(start, 3000, -tilt.value, tilt.value, 0.25);
  };
  battleBox.on('tick', sway);
  void tilt.modulate(renderer, 600, 5);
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
  for (const dish of climbers[who]) void release(table, dish, who === climbing.both, () => isHungry);
  const cupcake = raise({ x: goal.x, y: goal.y + height / 2 + 30 });
  await table.wait(ms);

  isHungry = false;
  await Promise.all([tilt.modulate(renderer, 800, 0, 0), cupcake.sink()]);
  battleBox.off('tick', sway);
  rotation.value = 0;
  line.loop = 0;
  table.clear();
}

/** The pet reaches up from below. It hurts nobody by itself: that is up to the lines, with `BITE`. */
function raise(place: PlainPoint): { sink: () => Promise<void> } {
  const { front } = battler.box;
  const start = renderer.time;
  const depth = new KintarValue();
  const cupcake = new KintarAnimation({
    active: true,
    anchor: FEET,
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
  void depth.modulate(renderer, 1000, -30, -30);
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
  [menu.spider]: { above: 3, pace: 1.5, room: 2 },
  [menu.croissant]: { above: 0, pace: 3.5, room: 1 },
} as const;

/** Lets them run along the lines around the heart. When no line is free, nobody comes. */
async function release(
  table: Table,
  dish: keyof typeof manners,
  isShared: boolean,
  goesOn: () => boolean,
): Promise<void> {
  const { line } = battler;
  const { above, pace, room } = manners[dish];
  const taken = new Map<number, number>();
  const count = (index: number) => taken.get(index) ?? 0;
  while (goesOn()) {
    const heart = Math.ceil((line.pos.y - line.offset) / GAP) - 1;
    const free: number[] = [];
    for (let index = -2; index <= line.amount() - 3; index++)
      if (Math.abs(index - heart) <= 2 && count(index) < room) free.push(index);
    if (free.length > 0) {
      const index = free[rng.attack.int(free.length)];
      const side = rng.attack.next() < 0.5 ? -1 : 1;
      if (!isShared || (index + line.iterations) % 2 === 0) {
        taken.set(index, count(index) + 1);
        const leave = () => taken.set(index, count(index) - 1);
        const gone = table.serve({ dish, line: index - above, pace, side });
        if (dish === menu.spider) void renderer.pause(1650).then(leave);
        else void gone.then(() => renderer.pause(650)).then(leave);
      }
    }
    await renderer.pause(250);
  }
}
