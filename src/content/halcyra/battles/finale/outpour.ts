// What comes out of Vexalon when he has opened his chest.

import type { Bullet } from '#content/common';
import { screenCheck } from '#content/common';
import { KintarMath, type KintarPoint, type Vow } from '#engine/core';
import type { KintarHitbox, KintarObject, SizedOptions } from '#engine/scene';
import { renderer, rng } from '#game/core';
import { launch } from './kit/thrown';

const TURN = 360 / 5 + 4;

/** Something flies out of the heart, and across the screen. */
export function fling(from: KintarPoint, way: number, speed: number, options: SizedOptions): Bullet<KintarHitbox> {
  const flight = launch({
    place: true,
    position: from,
    velocity: KintarMath.ray(way, speed),
    ...options,
  });
  const { bullet, detach } = flight;
  bullet.on('tick', () => {
    if (screenCheck(bullet.position, 10)) detach();
  });
  return flight;
}

/** Until the end, it flings something two ways and turns. Done when all of that has flown past. */
export async function pour(
  heart: KintarObject,
  end: Vow,
  fling: (from: KintarPoint, way: number) => Bullet[],
): Promise<void> {
  const flying: Promise<void>[] = [];
  let way = 0;
  let rest = 0;
  heart.on('tick', () => {
    if (!end.active || rest-- > 0) return;
    rest = rng.attack.next() < 0.5 ? 2 : 4;
    for (const { detached } of fling(heart.position, way)) flying.push(detached);
    way += TURN;
  });
  await end;
  await Promise.all(flying);
}

/** Something else that comes every so many milliseconds, at once or after a while. */
export interface Company {
  send: () => Promise<unknown>;
  pause: number;
  delay?: number;
}

/** Lets it come until the end. */
export async function accompany({ delay = 0, pause, send }: Company, end: Vow): Promise<void> {
  const sent: Promise<unknown>[] = [];
  await Promise.race([renderer.pause(delay), end]);
  while (end.active) {
    sent.push(send());
    await Promise.race([renderer.pause(pause), end]);
  }
  await Promise.all(sent);
}
