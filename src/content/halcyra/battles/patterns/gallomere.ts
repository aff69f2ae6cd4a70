// Gallomere's arms grow as the player comes nearer: a bomb whose cloud fills the box, and what rains from it, or small
// tanks that shoot at the far wall.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, type SequenceStep, trail } from '#content/common';
import { KintarMath, KintarPoint, KintarValue, type PointLike } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, flourish, rand_rad, shake, sineWaver, throwSpecks } from '#framework';
import { events, renderer, rng } from '#game/core';
import { DAMAGE, launch } from './launch';

/** By how often the player has come nearer. */
const ranges = [
  { size: 0.5, whistle: 0.1, fall: 2, drive: 2, shell: 6, stars: 5, burst: 4, pause: 1750 },
  { size: 0.75, whistle: 0.12, fall: 2.5, drive: 3, shell: 7, stars: 6, burst: 4.5, pause: 1500 },
  { size: 1, whistle: 0.14, fall: 3, drive: 4, shell: 8, stars: 7, burst: 5, pause: 1250 },
] as const;

type Range = (typeof ranges)[number];

/** The parts of the cloud that hurt: where their upper left corner is, from the foot of the cloud, and their size. */
const cloud: readonly [x: number, y: number, width: number, height: number][] = [
  [-10, -96, 20, 96],
  [-43, -17, 86, 16],
  [-47, -15, 94, 8],
  [-41, -24, 8, 7],
  [33, -24, 8, 7],
  [-27, -40, 54, 11],
  [-34, -42, 15, 9],
  [19, -42, 15, 9],
  [-22, -62, 11, 4],
  [11, -62, 11, 4],
  [-29, -93, 58, 31],
  [-35, -73, 70, 9],
  [-36, -82, 72, 8],
  [-16, -97, 32, 4],
];

const GRAIN = [0xbf6a2b, 0x7a3b1e];
/** The cloud turns dark at once when it doesn't hurt anymore. */
const SOOT = 0x47526b;

/** One bomb falls in the middle of the box. The cloud leaves room at its sides. */
async function dropBomb(range: Range): Promise<void> {
  const { fall, size, whistle } = range;
  let isOver = false;
  const stoppers: (() => void)[] = [];
  void events.on('turn-timer').then(() => {
    isOver = true;
    for (const stop of stoppers) stop();
  });
  flourish();
  const sound = sounds.bombfall.instance(renderer);
  sound.rate.value = whistle;
  stoppers.push(sound.stop);
  const { bullet, detach } = launch({
    acceleration: 1.005,
    anchor: FEET,
    lasting: true,
    objects: [new KintarSprite({ anchor: FEET, frames: [content.ibbNuker], position: { y: 2 } })],
    position: { x: box.x, y: box.y1 },
    scale: size,
    size: { x: 8, y: 17 },
    velocity: { y: fall },
  });
  stoppers.push(detach);
  await renderer.when(() => isOver || bullet.y >= box.y2 - 2 * size);
  detach();
  sound.stop();
  if (isOver) return;
  const boom = sounds.boom.instance(renderer, 0.2);
  boom.rate.value = 0.5;
  stoppers.push(sounds.bomb.instance(renderer).stop, boom.stop);
  void shake(4, 1000);
  // The grain goes up, and comes down as popcorn.
  throwSpecks(
    { x: box.x, y: box.y2 - 40 * size },
    { count: 24, life: 26, size: 2, speed: 9 * size + 2, spread: 40, tints: GRAIN, weight: 0.2 },
  );
  void rise(size, stoppers);
  void rain(size);
}

/** The cloud grows out of the floor, trembles, and fades. */
async function rise(size: number, stoppers: (() => void)[]): Promise<void> {
  const tremor = rand_rad(rng.attack.next());
  const foot = { x: box.x, y: box.y2 };
  const smoke = new KintarSprite({ anchor: FEET, frames: [content.ibbExplosion], position: foot, scale: 0 });
  const parts = cloud.map(
    ([, , width, height]) =>
      new KintarHitbox({ metadata: { bullet: true, damage: DAMAGE }, size: { x: width, y: height } }),
  );
  smoke.attach(...parts);
  const growth = new KintarValue();
  const remove = () => void battler.bullets.detach(smoke);
  stoppers.push(remove);
  smoke.on('tick', () => {
    for (const axis of ['x', 'y'] as const)
      smoke.scale[axis] += ((0.9 + 0.2 * tremor.next()) * growth.value * size - smoke.scale[axis]) / 4;
    // Their sizes grow with the cloud, but not their places.
    for (const [index, [x, y]] of cloud.entries()) parts[index].position.set(x * smoke.scale.x, y * smoke.scale.y);
  });
  battler.bullets.attach(smoke);
  await growth.modulate(renderer, 300, 1, 1, 1);
  await renderer.pause(300);
  for (const { metadata } of parts) metadata.bullet = false;
  smoke.tint = SOOT;
  await smoke.alpha.modulate(renderer, 600, 0);
  remove();
}

/** The cloud has popped all the corn there was. It turns as it comes down, and hurts while its white is seen. */
const rain = (size: number): Promise<void> =>
  bulletSequence(async stoppers => {
    const x = box.x1 + rng.attack.next() * box.sx;
    const weight = rng.attack.next();
    const start = renderer.time;
    const picture = new KintarAnimation({
      active: true,
      anchor: 0,
      resources: content.ibbPopcorn,
      // Half of them have burst to the other side.
      scale: { x: weight < 0.5 ? 0.5 : -0.5, y: 0.5 },
    });
    const { bullet, detach } = launch({
      acceleration: 1.005,
      alpha: 0.8 + 0.2 * weight,
      objects: [picture],
      position: { x, y: box.y1 - 5 },
      size: 2,
      velocity: { y: (1.5 + weight) * size },
    });
    stoppers.push(detach);
    bullet.on('tick', () => {
      bullet.position.x = sineWaver(start, 600, x - 0.5, x + 0.5);
      const width = [2, 4, 2, 0][picture.index];
      bullet.size.set(width);
      bullet.metadata.bullet = width > 0;
      if (boxCheck(bullet.position, 10)) detach();
    });
    await renderer.pause(100);
  });

/** A tank drives in, takes aim at the wall that the crosshair shows, and fires from the middle. */
function sendTank(range: Range, ...[stoppers, state, register]: Parameters<SequenceStep>): void {
  const way = rng.attack.next() < 0.5 ? -1 : 1;
  const [near, far] = way < 0 ? [box.x2, box.x1] : [box.x1, box.x2];
  const pivot = { x: 4 * way, y: -14 };
  const muzzle = new KintarPoint(box.x, box.y2).add(pivot);
  const goal = new KintarPoint(far, box.y1 + 4 + rng.attack.next() * (0.75 * box.sy - 8));
  // Both turn upwards, from 180 or from 0.
  const forward = way < 0 ? 180 : 0;
  const aim = forward + ((muzzle.angleTo(goal) - forward + 540) % 360) - 180;

  const crosshair = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbCrosshair],
    position: goal,
    rotation: 360 * Math.random(),
    scale: 0.5,
    spin: 10,
  });
  const hideCrosshair = () => void renderer.detach('menu', crosshair);
  renderer.attach('menu', crosshair);
  void crosshair.alpha.modulate(renderer, 300, 1);
  register(sounds.appear.instance(renderer));

  const tank = new KintarObject({
    position: { x: near - 20 * way, y: box.y2 },
    velocity: { x: range.drive * way },
  });
  const leave = () => void battler.bullets.detach(tank);
  stoppers.push(hideCrosshair, leave);
  battler.bullets.attach(tank);
  const onTank = (size: PointLike, options = {}) =>
    launch({ anchor: FEET, lasting: true, place: tank, size, ...options }).bullet;
  const barrel = onTank(
    { x: 16, y: 4 },
    {
      anchor: { x: -1, y: 0 },
      objects: [new KintarSprite({ anchor: { x: -1, y: 0 }, frames: [content.ibbTankarm] })],
      position: pivot,
      rotation: forward,
    },
  );
  tank.attach(
    new KintarAnimation({
      active: true,
      anchor: FEET,
      resources: content.ibbTank,
      scale: { x: -way, y: 1 },
    }),
  );
  for (const [x, y] of [
    [36, 9],
    [30, 11],
    [20, 14],
    [14, 16],
  ])
    onTank({ x, y });

  let isAimed = false;
  let hasFired = false;
  /** How far it is on its way, from 0 at the near edge to 1 in the middle and 2 at the far edge. */
  const progress = () => ((tank.x - near) * way) / (box.sx / 2);
  tank.on('tick', () => {
    const at = progress();
    if (hasFired) barrel.rotation.value = KintarMath.remap(Math.min(2 * (at - 1), 1), aim, forward);
    else {
      const share = Math.min(Math.max(2 * at, 0), 1);
      barrel.rotation.value = KintarMath.remap(share, forward, aim);
      const nerves = Math.max(2 * at - 1, 0) / 2;
      const jitter = () => nerves * (2 * Math.random() - 1);
      barrel.position.set(pivot.x + jitter(), pivot.y + jitter());
      if (share === 1 && !isAimed) {
        isAimed = true;
        register(sounds.noise.instance(renderer));
      }
    }
    if (at >= 1 && !hasFired) {
      hasFired = true;
      tank.position.x = box.x;
      tank.velocity.x = -way;
      void tank.velocity.modulate(renderer, 1000, { x: range.drive * way });
      void fire();
    }
    if (at > 3) leave();
  });

  async function fire(): Promise<void> {
    const sound = register(sounds.node.instance(renderer));
    sound.rate.value = 1.2;
    void shake();
    flourish();
    const shell = launch({
      // Nothing that flies is drawn smaller than four pixels.
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbLiteralBullet], scale: 1.6 })],
      position: muzzle.endpoint(aim, 16),
      priority: -1,
      rotation: aim + 90,
      scale: 0.125,
      size: 20,
      velocity: KintarMath.ray(aim, range.shell),
    });
    const { bullet, detach } = shell;
    stoppers.push(detach);
    bullet.on('tick', () => {
      trail(bullet, {}).priority.value = -2;
      if ((bullet.x - far) * way >= 0) detach();
    });
    await shell.detached;
    hideCrosshair();
    if (!state.b || shell.hit) return;
    register(sounds.bomb.instance(renderer));
    void shake();
    for (let star = 0; star < range.stars; star++)
      scatter(goal, forward + 180 + KintarMath.spread(50, star, range.stars), range.burst, stoppers);
  }
}

function scatter(from: KintarPoint, angle: number, speed: number, stoppers: (() => void)[]): void {
  const { bullet, detach } = launch({
    objects: [new KintarAnimation({ anchor: 0, resources: content.ibbPopcorn, scale: 0.5 })],
    position: from,
    priority: -2,
    size: 2,
    velocity: KintarMath.ray(angle, speed),
  });
  stoppers.push(detach);
  bullet.on('tick', () => {
    trail(bullet);
    if (boxCheck(bullet.position, 10)) detach();
  });
}

/** Begins one of its attacks. `travel` tells how often the player has come nearer. */
export function gallomere(travel = 0): void {
  const range = ranges[travel];
  if (battler.pattern('gallomere', [true, false])) void dropBomb(range);
  else
    void bulletSequence(async (...step) => {
      sendTank(range, ...step);
      await renderer.pause(range.pause);
    });
}
