// Signs fly from Zeffa's antenna. Where one comes down light shoots up, and a can of soda falls after it. Or five of them
// gather above the box, take aim at the heart, and burst where it was.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, type LaunchOptions, Turn, trail } from '#content/common';
import { KintarMath, type KintarPoint } from '#engine/core';
import { FEET, type KintarHitbox, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { zeffaAntenna } from '../zeffa/figure';
import { DAMAGE } from './damage';

/** How clearly the plus is seen, from one eighth of a beat to the next. The rest of the time it is a cross. */
const beat = [1, 1, 1, 1, 0, 0, 0, 0, 1];
const BEAT = 800;

/** A plus that turns into a cross and back. */
function sign(turn: Turn, options: LaunchOptions, spin = () => 10 * rng.attack.next() - 5): Bullet {
  const start = renderer.time;
  const [plus, cross] = [0, 45].map(
    rotation => new KintarSprite({ anchor: 0, frames: [content.ibbPlusSign], rotation }),
  );
  const blink = () => {
    plus.alpha.value = KintarMath.linear(((renderer.time - start) % BEAT) / BEAT, ...beat);
    cross.alpha.value = 1 - plus.alpha.value;
  };
  blink();
  return turn.launch({
    objects: [plus.on('tick', blink), cross],
    rotation: 360 * rng.attack.next(),
    size: 8,
    spin: spin(),
    ...options,
  });
}

/** The share of the box's width at which Zeffa's antenna ends. */
const lean = () => (zeffaAntenna().x - box.x1) / box.sx;

/** Zeffa tosses a sign up, and it falls. `speed` tells how fast it flies to the side. */
function toss(turn: Turn, speed: () => number): Bullet {
  const shot = sign(turn, {
    gravity: { y: 0.5 },
    lasting: true,
    place: true,
    position: zeffaAntenna(),
    velocity: { y: -2 },
  });
  shot.bullet.velocity.x = speed();
  return shot;
}

/** What has come into the box isn't seen outside of it anymore. */
function enter(bullet: KintarHitbox): void {
  if (bullet.y <= box.y1 + 10) return;
  bullet.area = renderer.area;
  bullet.filters = [battler.clipFilter];
}

function rain(turn: Turn): void {
  turn.repeat(async () => {
    const { bullet, detach, detached } = toss(turn, () => 3.3 * (rng.attack.next() - lean()));
    bullet.on('tick', () => {
      if (bullet.y >= box.y2) detach();
      else enter(bullet);
    });
    void turn.wait(detached).then(() => {
      blaze(turn, bullet.x);
      pour(turn, bullet.x);
      sounds.arrow.instance(renderer);
    });
    await turn.pause(1200);
  });
}

/** A spotlight fills the height of the box, and narrows until it is gone. */
function blaze(turn: Turn, x: number): void {
  const column = { anchor: FEET, size: { x: 12, y: box.sy } };
  const { bullet, detach } = turn.launch({
    ...column,
    lasting: true,
    objects: [
      new KintarRectangle({ ...column, fill: 0x7db4f5, stroke: -1 }),
      new KintarRectangle({ ...column, fill: 0xffffff, size: { x: 8, y: box.sy }, stroke: -1 }),
    ],
    position: { x, y: box.y2 },
  });
  void bullet.scale.modulate(turn, 500, { x: 1 }, { x: 1 }, { x: 0 }).then(detach);
  sounds.bomb.instance(renderer);
  void shake();
  throwSpecks({ x, y: box.y2 - 2 }, { count: 12, life: 18, speed: 5, spread: 35, tints: chips.gold });
}

/** A can falls to the floor and bounces out of the box. */
function pour(turn: Turn, x: number): void {
  const { bullet: can, detach } = turn.launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbSoda] })],
    position: { x, y: box.y1 - 10 },
    size: { x: 10, y: 16 },
    velocity: { y: 12 },
  });
  can.on('tick', () => {
    if (can.gravity.y > 0) {
      if (boxCheck(can.position, 15)) detach();
      return;
    }
    trail(can);
    if (can.y < box.y2 - 10) return;
    can.position.y = box.y2 - 10;
    can.velocity.set(rng.attack.next() < 0.5 ? -2 : 2, -7);
    can.gravity.y = 0.5;
    can.spin.value = 40 * rng.attack.next() - 20;
    void shake();
    sounds.burst.instance(renderer);
    throwSpecks({ x: can.x, y: box.y2 - 2 }, { count: 12, life: 18, speed: 3.5, tints: chips.ice, weight: 0.2 });
  });
}

const SIGNS = 5;

function aim(turn: Turn): void {
  turn.repeat(async () => {
    const speed = (index: number) => 3.63 * (index / (SIGNS - 1) - lean()) - 0.2;
    const signs = Array.from({ length: SIGNS }, (_, index) => toss(turn, () => speed(index)));
    void gather(
      turn,
      signs.map(({ bullet }) => bullet),
    ).then(async () => {
      const goal = battler.SOUL.position.clone();
      sounds.arrow.instance(renderer);
      await turn.wait(
        ...signs.map(async ({ bullet, detach }) => {
          bullet.on('tick', () => void trail(bullet, { parent: 'menu' }));
          await bullet.position.modulate(turn, 600, goal);
          detach();
        }),
      );
      burst(turn, goal);
    });
    await turn.pause(2000);
  });
}

/** They come to rest side by side above the box, all at once. */
async function gather(turn: Turn, signs: readonly KintarHitbox[]): Promise<void> {
  const height = box.y1 - 10;
  await turn.when(() => signs[0].velocity.y > 0 && signs[0].y >= height);
  for (const { gravity, position, velocity } of signs) {
    gravity.y = 0;
    velocity.set(0);
    position.y = height;
  }
  sounds.landing.instance(renderer);
  void shake();
  await turn.pause(200);
}

/** One big sign goes off in many small ones. */
function burst(turn: Turn, position: KintarPoint): void {
  const { bullet, detach } = sign(turn, { lasting: true, place: true, position }, () =>
    rng.attack.next() < 0.5 ? -4 : 4,
  );
  enter(bullet);
  void turn.pause(400).then(() => {
    bullet.metadata.bullet = false;
  });
  void bullet.scale.modulate(turn, 600, 8);
  void bullet.alpha.modulate(turn, 600, 0).then(detach);
  sounds.bomb.instance(renderer);
  void shake();
  for (let way = 0; way < 360; way += 30) {
    const small = sign(turn, { position, scale: 0.75, velocity: KintarMath.ray(way, 2.5) });
    small.bullet.on('tick', () => {
      if (boxCheck(small.bullet.position, 10)) small.detach();
    });
  }
}

/** Begins one of Zeffa's attacks. */
export function zeffa(): void {
  (battler.pattern('zeffa', [true, false]) ? rain : aim)(new Turn(DAMAGE));
}
