import { content, sounds } from '#assets';
import { boxCheck, type Turn } from '#content/common';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { box, flourish, rand_rad, shake, sineWaver, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';

/** By how often the player has come nearer. */
const ranges = [
  { size: 0.5, whistle: 0.1, fall: 2 },
  { size: 0.75, whistle: 0.12, fall: 2.5 },
  { size: 1, whistle: 0.14, fall: 3 },
] as const;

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
export async function dropBomb(turn: Turn, travel: number): Promise<void> {
  const { fall, size, whistle } = ranges[travel];
  flourish();
  const sound = turn.play(sounds.bombfall);
  sound.rate.value = whistle;
  const { bullet, detach } = turn.launch({
    acceleration: 1.005,
    anchor: FEET,
    lasting: true,
    objects: [new KintarSprite({ anchor: FEET, frames: [content.ibbNuker], position: { y: 2 } })],
    position: { x: box.x, y: box.y1 },
    scale: size,
    size: { x: 8, y: 17 },
    velocity: { y: fall },
  });
  await turn.when(() => bullet.y >= box.y2 - 2 * size);
  detach();
  sound.stop();
  const boom = turn.play(sounds.boom, 0.2);
  boom.rate.value = 0.5;
  turn.play(sounds.bomb);
  void shake(4, 1000);
  // The grain goes up, and comes down as popcorn.
  throwSpecks(
    { x: box.x, y: box.y2 - 40 * size },
    { count: 24, life: 26, size: 2, speed: 9 * size + 2, spread: 40, tints: GRAIN, weight: 0.2 },
  );
  void rise(turn, size);
  rain(turn, size);
}

/** The cloud grows out of the floor, trembles, and fades. */
async function rise(turn: Turn, size: number): Promise<void> {
  const tremor = rand_rad(rng.attack.next());
  const foot = { x: box.x, y: box.y2 };
  const smoke = new KintarSprite({ anchor: FEET, frames: [content.ibbExplosion], position: foot, scale: 0 });
  const parts = cloud.map(
    ([, , width, height]) =>
      new KintarHitbox({ metadata: { bullet: true, damage: turn.damage }, size: { x: width, y: height } }),
  );
  smoke.attach(...parts);
  const growth = new KintarValue();
  smoke.on('tick', () => {
    for (const axis of ['x', 'y'] as const)
      smoke.scale[axis] += ((0.9 + 0.2 * tremor.next()) * growth.value * size - smoke.scale[axis]) / 4;
    // Their sizes grow with the cloud, but not their places.
    for (const [index, [x, y]] of cloud.entries()) parts[index].position.set(x * smoke.scale.x, y * smoke.scale.y);
  });
  const remove = turn.show(smoke);
  await growth.modulate(turn, 300, 1, 1, 1);
  await turn.pause(300);
  for (const { metadata } of parts) metadata.bullet = false;
  smoke.tint = SOOT;
  await smoke.alpha.modulate(turn, 600, 0);
  remove();
}

/** The cloud has popped all the corn there was. It turns as it comes down, and hurts while its white is seen. */
const rain = (turn: Turn, size: number): void =>
  turn.repeat(async () => {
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
    const { bullet, detach } = turn.launch({
      acceleration: 1.005,
      alpha: 0.8 + 0.2 * weight,
      objects: [picture],
      position: { x, y: box.y1 - 5 },
      size: 2,
      velocity: { y: (1.5 + weight) * size },
    });
    bullet.on('tick', () => {
      bullet.position.x = sineWaver(start, 600, x - 0.5, x + 0.5);
      const width = [2, 4, 2, 0][picture.index];
      bullet.size.set(width);
      bullet.metadata.bullet = width > 0;
      if (boxCheck(bullet.position, 10)) detach();
    });
    await turn.pause(100);
  });
