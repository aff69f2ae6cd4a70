import { content, sounds } from '#assets';
import { type Bullet, boxCheck, type LaunchOptions, type Turn, trail } from '#content/common';
import { KintarMath, KintarPoint } from '#engine/core';
import { FEET, KintarAnimation, type KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { box, flourish, shake } from '#framework';
import { rng } from '#game/core';

/** By how often the player has come nearer: speeds, the stars of a shell that bursts, and the time between two tanks. */
const ranges = [
  { drive: 2, shell: 6, stars: 5, burst: 4, pause: 1750 },
  { drive: 3, shell: 7, stars: 6, burst: 4.5, pause: 1500 },
  { drive: 4, shell: 8, stars: 7, burst: 5, pause: 1250 },
] as const;

type Range = (typeof ranges)[number];

/** What of a tank hurts, besides its barrel: width and height of its steps, from the tracks up. */
const steps = [
  [36, 9],
  [30, 11],
  [20, 14],
  [14, 16],
] as const;

/** One after the other drives through the box. */
export function sendTanks(turn: Turn, travel: number): void {
  const range = ranges[travel];
  turn.repeat(async () => {
    sendTank(turn, range);
    await turn.pause(range.pause);
  });
}

/** A tank drives in, takes aim at the wall that the crosshair shows, and fires from the middle. */
function sendTank(turn: Turn, range: Range): void {
  const course = plotCourse();
  const { aim, forward, goal, near, pivot, way } = course;
  const hideCrosshair = showCrosshair(turn, goal);
  turn.play(sounds.appear);
  const { barrel, leave, tank } = createTank(turn, course);
  tank.velocity.x = range.drive * way;

  let isAimed = false;
  let hasFired = false;
  /**
   * A tank from the left has its barrel up from the start, one from the right when it is halfway to the middle. From there
   * on the barrel trembles.
   */
  const takeAim = (progress: number) => {
    const share = way > 0 ? 1 : Math.min(Math.max(2 * progress, 0), 1);
    barrel.rotation.value = KintarMath.remap(share, forward, aim);
    const nerves = Math.max(2 * progress - 1, 0) / 2;
    const jitter = () => nerves * (2 * Math.random() - 1);
    barrel.position.set(pivot.x + jitter(), pivot.y + jitter());
    if (share < 1 || isAimed) return;
    isAimed = true;
    turn.play(sounds.noise);
  };
  const fire = async () => {
    hasFired = true;
    // It is thrown back, and needs a second to be as fast again.
    tank.position.x = box.x;
    tank.velocity.x = -way;
    void tank.velocity.modulate(turn, 1000, { x: range.drive * way });
    turn.play(sounds.node).rate.value = 1.2;
    void shake();
    flourish();
    const shell = launchShell(turn, course, range.shell);
    await turn.wait(shell.detached);
    hideCrosshair();
    if (shell.hit) return;
    turn.play(sounds.bomb);
    void shake();
    for (let star = 0; star < range.stars; star++) {
      const angle = forward + 180 + KintarMath.spread(50, star, range.stars);
      launchStar(turn, goal, angle, range.burst);
    }
  };
  tank.on('tick', () => {
    // From 0 at the near edge to 1 in the middle and 2 at the far edge.
    const progress = ((tank.x - near) * way) / (box.sx / 2);
    if (hasFired) barrel.rotation.value = KintarMath.remap(Math.min(2 * (progress - 1), 1), aim, forward);
    else takeAim(progress);
    if (progress >= 1 && !hasFired) void fire();
    if (progress > 3) leave();
  });
}

/** Where a tank comes from, and what it will hit. */
function plotCourse() {
  const way = rng.attack.next() < 0.5 ? -1 : 1;
  const [near, far] = way < 0 ? [box.x2, box.x1] : [box.x1, box.x2];
  /** Where the barrel turns, from the middle of the tracks. */
  const pivot = { x: 4 * way, y: -14 };
  const muzzle = new KintarPoint(box.x, box.y2).add(pivot);
  const goal = new KintarPoint(far, box.y1 + 4 + rng.attack.next() * (0.75 * box.sy - 8));
  // Both barrels turn upwards, from 180 or from 0.
  const forward = way < 0 ? 180 : 0;
  const aim = forward + ((muzzle.angleTo(goal) - forward + 540) % 360) - 180;
  return { aim, far, forward, goal, muzzle, near, pivot, way };
}

type Course = ReturnType<typeof plotCourse>;

/** Gives a function that hides the crosshair again. */
function showCrosshair(turn: Turn, position: KintarPoint): () => void {
  const crosshair = new KintarSprite({
    alpha: 0,
    anchor: 0,
    frames: [content.ibbCrosshair],
    position,
    rotation: 360 * Math.random(),
    scale: 0.5,
    spin: 10,
  });
  void crosshair.alpha.modulate(turn, 300, 1);
  return turn.show(crosshair, true);
}

function createTank(
  turn: Turn,
  { forward, near, pivot, way }: Course,
): { barrel: KintarHitbox; leave: () => void; tank: KintarObject } {
  const tank = new KintarObject({ position: { x: near - 20 * way, y: box.y2 } });
  const leave = turn.show(tank);
  const attach = (options: LaunchOptions) => turn.launch({ lasting: true, place: tank, ...options }).bullet;
  const barrel = attach({
    anchor: { x: -1, y: 0 },
    objects: [new KintarSprite({ anchor: { x: -1, y: 0 }, frames: [content.ibbTankarm] })],
    position: pivot,
    rotation: forward,
    size: { x: 16, y: 4 },
  });
  tank.attach(
    new KintarAnimation({ active: true, anchor: FEET, resources: content.ibbTank, scale: { x: -way, y: 1 } }),
  );
  for (const [x, y] of steps) attach({ anchor: FEET, size: { x, y } });
  return { barrel, leave, tank };
}

/** The shell is gone when it has come to the far wall. */
function launchShell(turn: Turn, { aim, far, muzzle, way }: Course, speed: number): Bullet {
  const shell = turn.launch({
    // Nothing that flies is drawn smaller than four pixels.
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbLiteralBullet], scale: 1.6 })],
    position: muzzle.endpoint(aim, 16),
    priority: -1,
    rotation: aim + 90,
    scale: 0.125,
    size: 20,
    velocity: KintarMath.ray(aim, speed),
  });
  const { bullet, detach } = shell;
  bullet.on('tick', () => {
    trail(bullet, {}).priority.value = -2;
    if ((bullet.x - far) * way >= 0) detach();
  });
  return shell;
}

function launchStar(turn: Turn, position: KintarPoint, angle: number, speed: number): void {
  const { bullet, detach } = turn.launch({
    objects: [new KintarAnimation({ anchor: 0, resources: content.ibbPopcorn, scale: 0.5 })],
    position,
    priority: -2,
    size: 2,
    velocity: KintarMath.ray(angle, speed),
  });
  bullet.on('tick', () => {
    trail(bullet);
    if (boxCheck(bullet.position, 10)) detach();
  });
}
