// The mouse's attacks are made of cheese, whatever it takes itself for: one is stolen in the air, one bursts on the ground.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, bulletSequence, bulletSetup, type Launched, launcher, trail } from '#content/common';
import { KintarMath, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite, type SpriteOptions } from '#engine/scene';
import { battler, box, distanceGravity, quickshadow, rand_rad, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './glimwyrm';

const launch = launcher(DAMAGE);

type Stoppers = (() => void)[];

/** Begins one of its attacks. */
export const mouse = (): Promise<void> => battler.pattern('mouse', [steal, drop])();

/** How fast a cheese is thrown, and the pull that brings it as high as the box. */
const THROW = 6;
const pull = () => distanceGravity(THROW, box.sy + 15);

const either = (value: number, draw = rng.attack.next()): number => (draw < 0.5 ? -value : value);

/** The corners of a wedge, as boxes. */
const wedge = [
  { position: { x: -8, y: -2 }, size: { x: 7, y: 11 } },
  { position: { x: -6, y: -7 }, size: { x: 13, y: 11 } },
  { position: { x: -4, y: -9 }, size: { x: 10, y: 15 } },
];

interface Cheese extends Omit<SpriteOptions, 'scale'> {
  scale?: number;
}

/** How many ticks pass between two crumbs. */
const CRUMBLE = 12;

/** A wedge of cheese, which goes on hurting after a hit. Whole ones lose crumbs. */
function cheese(stoppers: Stoppers, { scale = 1, ...options }: Cheese): Bullet<KintarSprite> {
  const parts = wedge.map(
    ({ position: { x, y }, size }) =>
      new KintarHitbox({
        anchor: -1,
        metadata: { bullet: true, damage: DAMAGE },
        position: { x: x * scale, y: y * scale },
        size,
      }),
  );
  const piece = new KintarSprite({ anchor: 0, frames: [content.ibbCheese], objects: parts, scale, ...options });
  const flight = bulletSetup(piece, false, null);
  stoppers.push(flight.detach);
  if (scale < 1) return flight;
  let age = 0;
  piece.on('tick', () => {
    if (++age % CRUMBLE === 0 && !boxCheck(piece.position, 0)) crumble(piece.position, stoppers);
  });
  return flight;
}

/** Something small falls off, floats for a moment and is gone. */
function crumble({ x, y }: PlainPoint, stoppers: Stoppers): void {
  const random = rand_rad(rng.attack.next());
  const crumb = launch({
    objects: [new KintarAnimation({ anchor: 0, index: 1, resources: content.ibbFrogstar, tint: 0xffd05a })],
    position: { x: x + 14 * random.next() - 7, y },
    priority: -10,
    size: 2,
    velocity: KintarMath.ray(random.int(360), 0.3),
  });
  stoppers.push(crumb.detach);
  let age = 0;
  crumb.bullet.on('tick', () => {
    if (++age < 22) return;
    crumb.bullet.metadata.bullet = false;
    crumb.bullet.alpha.value -= 0.1;
    if (crumb.bullet.alpha.value <= 0) crumb.detach();
  });
}

/** A mouse on the ground, or one that hangs from the ceiling. */
function runner(stoppers: Stoppers, position: PlainPoint, hanging = false): Launched {
  const picture = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { y: hanging ? -1 : 1 },
    resources: content.ibbMouse,
    scale: { x: 1, y: hanging ? -1 : 1 },
  });
  const mouse = launch({
    anchor: { x: 0, y: hanging ? -1 : 1 },
    lasting: true,
    objects: [picture],
    position,
    priority: 2,
    size: { x: 18, y: 11 },
  });
  stoppers.push(mouse.detach);
  return mouse;
}

/** A cheese flies up, and at its highest a mouse runs in and takes it along. */
async function steal(): Promise<void> {
  await renderer.pause(400);
  await bulletSequence(async stoppers => {
    throwUp(stoppers);
    await renderer.pause(1600);
  });
}

function throwUp(stoppers: Stoppers): void {
  const top = box.y1 + (rng.attack.next() * box.sy) / 3;
  const spin = either(3);
  const rotation = 360 * rng.attack.next();
  const x = box.x1 + 10 + rng.attack.next() * (box.sx - 20);
  sounds.arrow.instance(renderer);
  const { bullet: prey, detach } = cheese(stoppers, {
    gravity: { y: pull() },
    position: { x, y: box.y2 + 15 + top - box.y1 },
    rotation,
    spin,
    velocity: { y: -THROW },
  });
  let thief: KintarHitbox | undefined;
  let caught = false;
  prey.on('tick', () => {
    if (prey.velocity.y > -2) thief ??= runIn(prey, stoppers);
    if (!thief) return;
    if (caught) {
      quickshadow(prey, { parent: battler.bullets });
      trail(thief);
      if (boxCheck(prey.position, 20)) detach();
    } else if (Math.abs(thief.x - prey.x) < 10) {
      caught = true;
      sounds.noise.instance(renderer);
      prey.velocity.x = thief.velocity.x;
      prey.spin.value = 0;
    }
  });
}

/** A mouse comes from the right, and keeps level with the cheese. */
function runIn(prey: KintarSprite, stoppers: Stoppers): KintarHitbox {
  const { bullet, detach } = runner(stoppers, { x: box.x2 + 30, y: prey.y + 7 });
  bullet.gravity.y = prey.gravity.y;
  bullet.velocity.set(-6, prey.velocity.y);
  sounds.squeak.instance(renderer);
  bullet.on('tick', () => {
    if (bullet.x < box.x1 - 30) detach();
  });
  return bullet;
}

/** A mouse runs along the ceiling and drops a cheese, which bursts on the ground. */
function drop(): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    void hang(stoppers, state);
    await renderer.pause(1200);
  });
}

async function hang(stoppers: Stoppers, state: { b: boolean }): Promise<void> {
  const x = box.x1 + 5 + rng.attack.next() * (box.sx - 10);
  const { bullet, detach } = runner(stoppers, { x: x + box.sx + 5, y: box.y1 }, true);
  await bullet.position.modulate(renderer, 750, { x });
  await bullet.scale.modulate(renderer, 200, { x: 0.9, y: 1.1 });
  if (!state.b) return;
  sounds.swallow.instance(renderer);
  fall(bullet.position.add(0, 5), stoppers);
  await bullet.scale.modulate(renderer, 100, { x: 1, y: 1 });
  await bullet.position.modulate(renderer, 750, { x: x - box.sx - 5 });
  detach();
}

const PIECES = 8;

function fall(position: PlainPoint, stoppers: Stoppers): void {
  const gravity = { y: pull() };
  const { bullet, detach } = cheese(stoppers, {
    gravity,
    position,
    rotation: 360 * rng.attack.next(),
    spin: either(1.5),
  });
  let burst = false;
  bullet.on('tick', () => {
    if (burst || bullet.y < box.y2) return;
    burst = true;
    detach();
    sounds.bomb.instance(renderer);
    void shake();
    const random = rand_rad(rng.attack.next());
    for (let count = 0; count < PIECES; count++) {
      const draw = random.next();
      const piece = cheese(stoppers, {
        gravity,
        position: { x: bullet.x, y: box.y2 },
        rotation: 360 * draw,
        scale: 0.5,
        spin: either(1.5, draw),
        velocity: KintarMath.ray(-120 + 60 * draw, 4),
      });
      piece.bullet.on('tick', () => {
        if (boxCheck(piece.bullet.position, 15)) piece.detach();
      });
    }
  });
}
