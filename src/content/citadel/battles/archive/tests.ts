// Quellan's three tests: hopping from line to line, aiming, and leaping to what is worth it.
import { content, sounds } from '#assets';
import { type Bullet, onLines, screenCheck, Turn } from '#content/common';
import { celebrate, cross, LANES, laneX, mourn } from '#content/common/kit/catching';
import { wait } from '#content/common/stage';
import { KintarMath, KintarUtils } from '#engine/core';
import { KintarAnimation, type KintarHitbox, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, rand_rad, shake } from '#framework';
import { renderer, rng } from '#game/core';

const DAMAGE = 4;

/** Particles of two kinds: the slow-witted one hesitates before the heart, the other one swings across the lines. */
const kinds = [
  { look: 'ibbLabber1', outline: 'ibbLabber1Outline', size: 10, speed: 5 },
  { look: 'ibbLabber2', outline: 'ibbLabber2Outline', size: 8, speed: 3 },
] as const;
type Particle = readonly [kind: 0 | 1, row: 0 | 1 | 2, side: -1 | 1];

const SWING = [40, 0, -40];

async function send(turn: Turn, [kind, row, side]: Particle): Promise<void> {
  const { look, outline, size, speed } = kinds[kind];
  const offset = -box.sy / 2 + battler.line.offset + 20 * row;
  const start = { x: box.x + side * (box.sx / 2 + 45), y: box.y + offset };
  const { bullet, detach, detached } = turn.launch({
    lasting: true,
    objects: [new KintarSprite({ anchor: 0, frames: [content[look]] })],
    position: start,
    size,
  });
  // Outside the box one sees where it comes from.
  const shape = new KintarSprite({ anchor: 0, frames: [content[outline]], position: start });
  const hide = turn.show(shape, battler.overlay);
  let age = 0;
  bullet.on('tick', () => {
    age++;
    bullet.position.y = box.y + offset + (kind ? SWING[row] * KintarMath.wave(age / 30) : 0);
    const hesitates = !kind && bullet.y === battler.SOUL.y;
    bullet.position.x -= side * (hesitates ? speed / 4 : speed);
    shape.position.set(bullet);
    if (Math.abs(bullet.x - box.x) < 10) hide();
    if (age > 120 / speed && Math.abs(bullet.x - box.x) > box.sx / 2 + 24) detach();
  });
  await detached;
  hide();
}

const volley: readonly Particle[] = ([-1, 1] as const).flatMap(side => [
  [0, 0, side] as const,
  [1, 1, side] as const,
  [0, 2, side] as const,
]);
const both = (side: -1 | 1): readonly Particle[] => [
  [1, 0, side],
  [1, 2, side],
];

/** What is sent, and how long Quellan waits before the next. */
const sequence: readonly (readonly [particles: readonly Particle[], pause: number])[] = [
  [volley, 1000],
  [volley, 2000],
  [[[1, 0, 1]], 700],
  [[[1, 0, -1]], 1200],
  [[[1, 2, 1]], 700],
  [[[1, 2, -1]], 2000],
  [volley, 1000],
  [volley, 1000],
  [volley, 2000],
  [both(1), 700],
  [both(-1), 1200],
  [both(1), 700],
  [both(-1), 2000],
  [volley, 1000],
  [volley, 1000],
  [volley, 1000],
  [volley, 0],
];

/** The purple heart hops between three lines. */
export const hop = (): Promise<void> =>
  onLines(async () => {
    const turn = new Turn(DAMAGE);
    const sent: Promise<void>[] = [];
    for (const [particles, pause] of sequence) {
      sent.push(...particles.map(particle => send(turn, particle)));
      await wait(pause);
    }
    await Promise.all(sent);
  });

/** Which lane may have the next target: near the last one, and never the same. */
const next = [
  [1, 2],
  [0, 2, 3],
  [0, 1, 3, 4],
  [1, 2, 4],
  [2, 3],
];

const ROWS = 10;

/** Sparks fly from a target in all directions. */
function burst(turn: Turn, place: KintarObject, from: KintarHitbox): Promise<void>[] {
  return Array.from({ length: 8 }, (_, index) => {
    const look = new KintarAnimation({ anchor: 0, index: 1, resources: content.ibbFrogstar });
    const { bullet, detach, detached } = turn.launch({
      objects: [look],
      place,
      position: from.position,
      priority: -1,
      size: 4,
      velocity: KintarMath.ORIGIN.endpoint(22.5 + 45 * index, 4),
    });
    bullet.on('tick', () => {
      quickshadow(look, { parent: place, position: bullet.position });
      if (screenCheck(bullet.position, 10)) detach();
    });
    return detached;
  });
}

/** A block comes down its lane. It stops what is shot at it, unless it is the target. */
function dropBlock(turn: Turn, place: KintarObject, lane: number, isTarget: boolean): Bullet {
  const look = isTarget
    ? new KintarSprite({ anchor: 0, frames: [content.ibbBoxBulletSplode] })
    : new KintarRectangle({ anchor: 0, border: 2, fill: 0xffffff, size: 22, stroke: 0 });
  const block = turn.launch({
    lasting: true,
    metadata: { absorb: !isTarget, shootable: true },
    objects: [look],
    place,
    position: { x: laneX(lane), y: -10 },
    scale: 0.5,
    size: 22,
    velocity: { y: 2 },
  });
  const { bullet, detach } = block;
  bullet.on('tick', () => {
    if (screenCheck(bullet.position, 10) && bullet.y > 0) detach();
  });
  return block;
}

/** The yellow heart shoots. In each row of blocks one gives way. */
export async function aim(): Promise<void> {
  const turn = new Turn(DAMAGE);
  const place = new KintarObject({ priority: 10 });
  const clear = turn.show(place, true);
  const flying: Promise<unknown>[] = [];
  let target = 2;
  for (let row = 0; row < ROWS; row++) {
    target = next[target][rng.attack.int(next[target].length)];
    const blocks = KintarUtils.populate(LANES, lane => dropBlock(turn, place, lane, lane === target));
    flying.push(...blocks.map(({ detached }) => detached));
    const { bullet, detach } = blocks[target];
    bullet.on('shot', () => {
      if (!bullet.metadata.shootable) return;
      bullet.metadata.shootable = false;
      sounds.bomb.instance(renderer);
      void shake();
      detach();
      flying.push(...burst(turn, place, bullet));
    });
    if (row < ROWS - 1) await wait(1500);
  }
  // Bursts add to what is flying.
  for (let index = 0; index < flying.length; index++) await flying[index];
  clear();
}

const ENOUGH = 15;
/** How far the frame is from the box at first, and how it falls back on it. */
const frame = { far: 100, gone: 10, slower: 1 / 15, slowest: -0.5 };

/** The cyan heart leaps. Whatever it catches pushes back a frame that closes in on it. */
export async function leap(): Promise<void> {
  const { SOUL } = battler;
  const source = rand_rad(rng.battle.next());
  let margin = frame.far;
  let speed = 0;
  let hasFailed = false;
  let hasPassed = false;
  const edge = new KintarRectangle({ anchor: 0, border: 1, fill: -1, stroke: 0xffffff });
  const fail = () => {
    hasFailed = true;
    edge.fill = 0xffffff;
    void shake();
    sounds.bomb.instance(renderer);
    battler.invulnerable = 0;
    battler.damage(DAMAGE + battler.bonus);
  };
  edge.on('tick', () => {
    edge.position.set(box.x, box.y);
    edge.size.set(box.sx + margin, box.sy + margin);
    if (hasFailed) return;
    if (hasPassed) {
      margin += frame.gone;
      return;
    }
    edge.alpha.value = Math.min(Math.max(KintarMath.bezier(margin / frame.far, 1, 1, 0), 0), 1);
    speed = Math.max(speed - frame.slower, frame.slowest);
    margin = Math.max(margin + speed, 0);
    if (margin <= 0 && !SOUL.metadata.cyanLeap) fail();
  });
  renderer.attach('menu', edge);
  const recent = [1, 2, 3];
  const ended: Promise<void>[] = [];
  const failing = renderer.when(() => hasFailed || hasPassed);
  for (let caught = 0; caught < ENOUGH && !hasFailed; ) {
    const fromTop = source.next() < 0.5;
    const free = [0, 1, 2, 3, 4].filter(lane => !recent.includes(lane));
    const lane = free[Math.floor(source.next() * free.length)];
    recent.splice(0, 1);
    recent.push(lane);
    const { missed, picture } = await cross({ fromTop, lane, resources: content.ibbLabber3Yellow, speed: 2 }, failing);
    if (hasFailed) {
      battler.bullets.detach(picture);
      break;
    }
    if (missed) {
      ended.push(mourn(picture.use(content.ibbLabber3)));
    } else {
      caught++;
      speed = 1;
      ended.push(celebrate(picture));
    }
  }
  hasPassed = !hasFailed;
  await Promise.all([edge.alpha.modulate(renderer, hasFailed ? 1000 : 300, 0), ...ended]);
  renderer.detach('menu', edge);
  await wait(1000);
}
