// The mouse's attacks are made of cheese, whatever it takes itself for: one is stolen in the air, one bursts on the ground.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, Turn, trail } from '#content/common';
import { KintarMath, type PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite, type SpriteOptions } from '#engine/scene';
import { battler, box, distanceGravity, quickshadow, rand_rad, shake } from '#framework';
import { events, renderer, rng } from '#game/core';
import { MILD } from './damage';

/** Begins one of its attacks. */
export const mouse = (): void => void battler.pattern('mouse', [steal, drop])(new Turn(MILD));

/** The speed of a thrown cheese, and the gravity with which it just gets as high as the box. */
const THROW = 6;
const pull = () => distanceGravity(THROW, box.sy + 15);

const either = (value: number, draw = rng.attack.next()): number => (draw < 0.5 ? -value : value);

/** The hitboxes of a wedge of cheese. */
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

/** A wedge of cheese. A whole one goes on hurting after a hit, and loses crumbs; a piece is gone with it. */
function cheese(turn: Turn, { scale = 1, ...options }: Cheese): Bullet<KintarSprite> {
  const parts = wedge.map(
    ({ position: { x, y }, size }) =>
      new KintarHitbox({
        anchor: -1,
        metadata: { bullet: true, damage: turn.damage },
        position: { x: x * scale, y: y * scale },
        size,
      }),
  );
  const piece = new KintarSprite({ anchor: 0, frames: [content.ibbCheese], objects: parts, scale, ...options });
  const flight = turn.send(piece, false, null);
  if (scale < 1) {
    const forget = turn.listen(events, 'hurt', source => {
      if (parts.some(part => part === source)) flight.detach();
    });
    void flight.detached.then(forget);
    return flight;
  }
  let age = 0;
  piece.on('tick', () => {
    if (++age % CRUMBLE === 0 && !boxCheck(piece.position, 0)) crumble(turn, piece.position);
  });
  return flight;
}

/** Something small falls off, floats for a moment and is gone. */
function crumble(turn: Turn, { x, y }: PlainPoint): void {
  const random = rand_rad(rng.attack.next());
  const crumb = turn.launch({
    objects: [new KintarAnimation({ anchor: 0, index: 1, resources: content.ibbFrogstar, tint: 0xffd05a })],
    position: { x: x + 14 * random.next() - 7, y },
    priority: -10,
    size: 2,
    velocity: KintarMath.ray(random.int(360), 0.3),
  });
  let age = 0;
  crumb.bullet.on('tick', () => {
    if (++age < 22) return;
    crumb.bullet.metadata.bullet = false;
    crumb.bullet.alpha.value -= 0.1;
    if (crumb.bullet.alpha.value <= 0) crumb.detach();
  });
}

/** What hurts of a mouse besides its belly: its back, its nose and its ears, as seen from between its feet. */
const mouseParts = [
  { anchor: 0, position: { x: 0, y: 0 }, size: { x: 12, y: 13 } },
  { anchor: 1, position: { x: 9, y: -3 }, size: { x: 21, y: 6 } },
  { anchor: 1, position: { x: -5, y: -10 }, size: { x: 8, y: 8 } },
];

/** A mouse on the ground, or one that hangs from the ceiling. */
function runner(turn: Turn, position: PlainPoint, hanging = false): Bullet {
  const up = hanging ? -1 : 1;
  const picture = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: { y: up },
    resources: content.ibbMouse,
    scale: { x: 1, y: up },
  });
  const parts = mouseParts.map(
    ({ anchor, position: { x, y }, size }) =>
      new KintarHitbox({
        anchor: { x: anchor, y: up },
        metadata: { bullet: true, damage: turn.damage },
        position: { x, y: y * up },
        size,
      }),
  );
  return turn.launch({
    anchor: { x: 0, y: up },
    lasting: true,
    objects: [picture, ...parts],
    position,
    priority: 2,
    size: { x: 14, y: 10 },
  });
}

/** A cheese flies up, and at its highest a mouse runs in and takes it along. */
async function steal(turn: Turn): Promise<void> {
  await turn.pause(400);
  turn.repeat(async () => {
    throwUp(turn);
    await turn.pause(1600);
  });
}

function throwUp(turn: Turn): void {
  const top = box.y1 + (rng.attack.next() * box.sy) / 3;
  const spin = either(3);
  const rotation = 360 * rng.attack.next();
  const x = box.x1 + 10 + rng.attack.next() * (box.sx - 20);
  sounds.arrow.instance(renderer);
  const { bullet: prey, detach } = cheese(turn, {
    gravity: { y: pull() },
    position: { x, y: box.y2 + 15 + top - box.y1 },
    rotation,
    spin,
    velocity: { y: -THROW },
  });
  let thief: KintarHitbox | undefined;
  let caught = false;
  prey.on('tick', () => {
    if (prey.velocity.y > -2) thief ??= runIn(turn, prey);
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
function runIn(turn: Turn, prey: KintarSprite): KintarHitbox {
  const { bullet, detach } = runner(turn, { x: box.x2 + 30, y: prey.y + 7 });
  bullet.gravity.y = prey.gravity.y;
  bullet.velocity.set(-6, prey.velocity.y);
  sounds.squeak.instance(renderer);
  bullet.on('tick', () => {
    if (bullet.x < box.x1 - 30) detach();
  });
  return bullet;
}

/** A mouse runs along the ceiling and drops a cheese, which bursts on the ground. */
function drop(turn: Turn): void {
  turn.repeat(async () => {
    void hang(turn);
    await turn.pause(1200);
  });
}

async function hang(turn: Turn): Promise<void> {
  const x = box.x1 + 5 + rng.attack.next() * (box.sx - 10);
  const { bullet, detach } = runner(turn, { x: x + box.sx + 5, y: box.y1 }, true);
  await bullet.position.modulate(turn, 750, { x });
  await bullet.scale.modulate(turn, 200, { x: 0.9, y: 1.1 });
  sounds.swallow.instance(renderer);
  fall(turn, bullet.position.subtract(0, 5));
  await bullet.scale.modulate(turn, 100, { x: 1, y: 1 });
  await bullet.position.modulate(turn, 750, { x: x - box.sx - 5 });
  detach();
}

const PIECES = 8;

function fall(turn: Turn, position: PlainPoint): void {
  const gravity = { y: pull() };
  const { bullet, detach } = cheese(turn, {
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
      const piece = cheese(turn, {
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
