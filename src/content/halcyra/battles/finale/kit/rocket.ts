import { content, sounds } from '#assets';
import { alarm, boxCheck, bulletSetup, pastBox, trail } from '#content/common';
import { KintarMath, type KintarPoint } from '#engine/core';
import { FEET, KintarAnimation } from '#engine/scene';
import { quickshadow, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { anyHue, type Hue, hues, launch } from './thrown';

export interface RocketOptions {
  /** The side of the box that it hits, 0 being the top and 3 the left one, and at which part of its length. */
  side?: number;
  at?: number;
  /** For how long it is announced, and how long it flies then. */
  warning?: number;
  flight?: number;
}

const SHARDS = 32;

/** A rocket hits the edge of the box and bursts into a spiral of shards that only hurt who moves, or who doesn't. */
export async function rocket({
  side = rng.attack.int(4),
  at = rng.attack.next(),
  warning = 600,
  flight = 400,
}: RocketOptions = {}): Promise<void> {
  const { position, vector } = pastBox(0, side, at);
  const start = renderer.time;
  const mark = new KintarAnimation({ active: true, anchor: 0, position, resources: content.ibbWarningreticle });
  alarm(mark, {
    fontSize: 16,
    gain: () => (renderer.time - start < warning ? 0.4 + 1.2 * progress() : 0),
    position: { x: -9 * vector.x, y: -9 * vector.y },
  });
  const progress = () => Math.min((renderer.time - start) / (warning + flight), 1);
  const grow = () => mark.scale.set(1 - (1 - progress()) ** 2);
  grow();
  mark.on('tick', grow);
  const marked = bulletSetup(mark, false, null);
  await renderer.pause(warning);

  const hue = anyHue();
  const missile = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: pastBox(140, side, at).position,
    priority: 2,
    resources: content.ibbNeoRocket,
    rotation: side * 90,
    tint: hues[hue],
  });
  missile.on('tick', () => {
    const shadow = quickshadow(missile, { divisor: 1.3, minimum: 0.05 });
    shadow.priority.value = 1.5;
    shadow.tint = hues[hue];
  });
  const flying = bulletSetup(missile, true, null);
  await missile.position.modulate(renderer, flight, position);
  flying.detach();
  marked.detach();
  void shake();
  sounds.bomb.instance(renderer);
  // As far as the rocket has flown, in three times as long.
  const speed = (140 / flight) * (KintarMath.FRAME / 3);
  await Promise.all(Array.from({ length: SHARDS }, (_, index) => shard(position, (index * 360) / SHARDS, speed, hue)));
}

function shard(position: KintarPoint, angle: number, speed: number, hue: Hue): Promise<void> {
  const { bullet, detach, detached } = launch({
    lasting: true,
    metadata: { color: hue },
    objects: [new KintarAnimation({ anchor: 0, index: 1, resources: content.ibbFrogstar })],
    position,
    scale: 1.5,
    size: 2,
    tint: hues[hue],
    velocity: KintarMath.ray(angle, speed),
  });
  const { velocity } = bullet;
  bullet.on('tick', () => {
    const { x, y } = velocity;
    velocity.x = x * COS - y * SIN;
    velocity.y = x * SIN + y * COS;
    trail(bullet).tint = hues[hue];
    if (boxCheck(bullet.position, 5)) detach();
  });
  return detached;
}

/** By how much its way bends in a tick. */
const COS = KintarMath.cos(2);
const SIN = KintarMath.sin(2);
