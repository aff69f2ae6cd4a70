import { content, sounds } from '#assets';
import { screenCheck } from '#content/common';
import { KintarValue } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { renderer, rng } from '#game/core';
import { applaud } from '../ratings';
import { column, launch, swing, YELLOW } from './thrown';

export interface HopboxOptions {
  speed?: number;
  sway?: number;
  /** How long a hop takes, in milliseconds, and how high it is. */
  hop?: number;
  height?: number;
}

/** Each further shot at the box impresses the audience less, up to this many. */
const FAME = 20;

/** A falling box that every shot throws up. The audience likes to see it juggled. */
export function hopbox(
  at = rng.attack.next(),
  { height = 50, hop = 1000, speed = 4, sway = 0 }: HopboxOptions = {},
): Promise<void> {
  const x = column(at);
  const start = renderer.time;
  const lift = new KintarValue();
  let lifted = 0;
  let juggled = 0;
  const { bullet, detach, detached } = launch({
    lasting: true,
    metadata: { shootable: true },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBoxBulletUp] })],
    place: true,
    position: { x, y: -10 },
    priority: 10,
    scale: 0.5,
    size: 22,
    velocity: { y: speed },
  });
  bullet.on('tick', () => {
    bullet.position.x = x + swing(start, speed) * sway;
    bullet.position.y += lift.value - lifted;
    lifted = lift.value;
    bullet.tint = lifted < 0 ? YELLOW : undefined;
    if (screenCheck(bullet.position, 10)) detach();
  });
  bullet.on('shot', () => {
    sounds.noise.instance(renderer);
    if (lift.value !== 0) applaud('hopbox', 1 + 4 * (1 - Math.min(juggled++, FAME) / FAME) ** 2);
    void lift.modulate(renderer, hop, lift.value - 2 * height, 0);
  });
  return detached;
}
