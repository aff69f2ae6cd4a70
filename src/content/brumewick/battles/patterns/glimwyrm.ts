// Glimwyrm's attacks: moons that close in on where the heart was, or a pipe that tosses them.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, chipWall, type LaunchOptions, Turn, trail } from '#content/common';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, box, flourish, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { MILD } from './damage';

/** Begins one of its attacks. With a Gyrolla around, which blows moons off their way, there are fewer. */
export function glimwyrm(variant = battler.pattern('glimwyrm', [0, 1]), paired = false): void {
  [close, toss][variant](new Turn(MILD), paired);
}

interface Moon extends Bullet {
  /** The moon's speed in the last frame. */
  speed: number;
  /** Whether a blast has thrown it off its way. */
  blown: boolean;
}

/** A moon that gets faster by more than this in one frame was hit by a blast; gravity alone does less. */
const PUSH = 0.4;

/** A crescent moon, which turns as it flies. A blast makes a shooting star of it. */
function moon(turn: Turn, options: LaunchOptions): Moon {
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbMoon] });
  const launched = turn.launch({ objects: [picture], size: 11, ...options });
  const { bullet, detach } = launched;
  const { position, velocity } = bullet;
  const moon = Object.assign(launched, { blown: false, speed: velocity.extent });
  let age = 0;
  bullet.on('tick', () => {
    if (++age % 7 === 0) picture.rotation.value += 90;
    if (boxCheck(position, 10)) {
      chipWall(bullet);
      detach();
    }
    if (velocity.extent > moon.speed + PUSH) {
      moon.blown = true;
      sounds.arrow.instance(renderer).rate.value = 1.5;
    }
    moon.speed = velocity.extent;
    if (moon.blown) trail(bullet);
  });
  return moon;
}

interface Side {
  place: (heart: PlainPoint) => PlainPoint;
  way: PlainPoint;
}

const sides: readonly Side[] = [
  { place: ({ y }) => ({ x: box.x2, y }), way: { x: -1, y: 0 } },
  { place: ({ y }) => ({ x: box.x1, y }), way: { x: 1, y: 0 } },
  { place: ({ x }) => ({ x, y: box.y2 }), way: { x: 0, y: -1 } },
  { place: ({ x }) => ({ x, y: box.y1 }), way: { x: 0, y: 1 } },
];

/** Moons show on the walls, level with the heart, and then fly at where it was. */
function close(turn: Turn, paired: boolean): void {
  const speed = paired ? 3 : 4;
  turn.repeat(async () => {
    const heart = battler.SOUL.position.value();
    sounds.appear.instance(renderer);
    for (const { place, way } of paired ? sides.slice(0, 2) : sides) {
      const flight = moon(turn, { alpha: 0, position: place(heart) });
      const { alpha, metadata, velocity } = flight.bullet;
      const fly = async () => {
        await alpha.modulate(turn, 300, 0.5);
        await alpha.modulate(turn, 300, 1);
        await turn.pause(400);
        // From now on blasts push the moon.
        metadata.moon = true;
        velocity.set(way.x * speed, way.y * speed);
        flight.speed = speed;
      };
      void fly();
    }
    await turn.pause(paired ? 1300 : 900);
  });
}

/** Pipes rise from the ground, and each of them tosses three moons. */
function toss(turn: Turn, paired: boolean): void {
  turn.repeat(async () => {
    void raise(turn, paired ? 400 : 200);
    await turn.pause(paired ? 3000 : 1500);
  });
}

async function raise(turn: Turn, interval: number): Promise<void> {
  const x = box.x1 + 10 + rng.attack.next() * (box.sx - 20);
  const below = { x, y: box.y2 + 15 };
  const { bullet: pipe, detach } = turn.launch({
    anchor: FEET,
    lasting: true,
    objects: [new KintarSprite({ anchor: FEET, frames: [content.ibbPipe] })],
    position: below,
    priority: 20,
    size: { x: 11, y: 14 },
  });
  pipe.on('tick', () => {
    const { x, y } = pipe.scale;
    pipe.scale.set(Math.min(x + 0.01, 1), Math.max(y - 0.01, 1));
  });
  await pipe.position.modulate(turn, 1000, { y: box.y2 });
  sounds.noise.instance(renderer);
  for (let shots = 0; shots < 3; shots++) {
    pipe.scale.set(0.9, 1.2);
    flourish();
    throwSpecks(pipe.position.subtract(0, 14), { speed: 3, spread: 35, tints: chips.ice, weight: 0.15 });
    moon(turn, {
      gravity: { y: 0.2 },
      metadata: { moon: true },
      position: pipe.position.subtract(0, 10),
      velocity: { x: 2 * rng.attack.next() - 1, y: -4.5 },
    });
    await turn.pause(interval);
  }
  await pipe.position.modulate(turn, 1000, below);
  detach();
}
