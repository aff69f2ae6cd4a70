// Glimwyrm's attacks: moons that close in on where the heart was, or a pipe that tosses them.
import { content, sounds } from '#assets';
import {
  boxCheck,
  bulletSequence,
  chips,
  chipWall,
  type Launched,
  type LaunchOptions,
  launcher,
  trail,
} from '#content/common';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, box, flourish, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';

/** What the bullets take of those who live along the road. */
export const DAMAGE = 4;

const launch = launcher(DAMAGE);

/** Begins one of its attacks. With a Gyrolla around, which blows moons off their way, there are fewer. */
export function glimwyrm(variant = battler.pattern('glimwyrm', [0, 1]), paired = false): void {
  void [close, toss][variant](paired);
}

interface Moon extends Launched {
  /** How fast it was in the last frame. */
  speed: number;
  /** Whether a blast has thrown it off its way. */
  blown: boolean;
}

/** By how much more than its own weight a blast changes its speed. */
const PUSH = 0.4;

/** A crescent moon, which turns as it flies. A blast makes a shooting star of it. */
function moon(options: LaunchOptions): Moon {
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbMoon] });
  const launched = launch({ objects: [picture], size: 11, ...options });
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
function close(paired: boolean): Promise<void> {
  const speed = paired ? 3 : 4;
  return bulletSequence(async (stoppers, state) => {
    const heart = battler.SOUL.position.value();
    sounds.appear.instance(renderer);
    for (const { place, way } of paired ? sides.slice(0, 2) : sides) {
      const flight = moon({ alpha: 0, position: place(heart) });
      stoppers.push(flight.detach);
      const { alpha, metadata, velocity } = flight.bullet;
      const fly = async () => {
        await alpha.modulate(renderer, 300, 0.5);
        await alpha.modulate(renderer, 300, 1);
        await renderer.pause(400);
        if (!state.b) return;
        // Blasts push what flies.
        metadata.moon = true;
        velocity.set(way.x * speed, way.y * speed);
        flight.speed = speed;
      };
      void fly();
    }
    await renderer.pause(paired ? 1300 : 900);
  });
}

/** Pipes rise from the ground, and each of them tosses three moons. */
function toss(paired: boolean): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    void raise(stoppers, state, paired ? 400 : 200);
    await renderer.pause(paired ? 3000 : 1500);
  });
}

async function raise(stoppers: (() => void)[], state: { b: boolean }, interval: number): Promise<void> {
  const x = box.x1 + 10 + rng.attack.next() * (box.sx - 20);
  const below = { x, y: box.y2 + 15 };
  const { bullet: pipe, detach } = launch({
    anchor: FEET,
    lasting: true,
    objects: [new KintarSprite({ anchor: FEET, frames: [content.ibbPipe] })],
    position: below,
    priority: 20,
    size: { x: 11, y: 14 },
  });
  stoppers.push(detach);
  pipe.on('tick', () => {
    const { x, y } = pipe.scale;
    pipe.scale.set(Math.min(x + 0.01, 1), Math.max(y - 0.01, 1));
  });
  await pipe.position.modulate(renderer, 1000, { y: box.y2 });
  if (state.b) sounds.noise.instance(renderer);
  for (let shots = 0; shots < 3 && state.b; shots++) {
    pipe.scale.set(0.9, 1.2);
    flourish();
    throwSpecks(pipe.position.subtract(0, 14), { speed: 3, spread: 35, tints: chips.ice, weight: 0.15 });
    const shot = moon({
      gravity: { y: 0.2 },
      metadata: { moon: true },
      position: pipe.position.subtract(0, 10),
      velocity: { x: 2 * rng.attack.next() - 1, y: -4.5 },
    });
    stoppers.push(shot.detach);
    await renderer.pause(interval);
  }
  await pipe.position.modulate(renderer, 1000, below);
  detach();
}
