import { screenCheck } from '#content/common';
import type { Vow } from '#engine/core';
import { renderer, rng } from '#game/core';
import { crate } from './crate';
import { column, rewind, swing } from './thrown';

export interface FodderOptions {
  /** Shots don't break it, only the sideways blast of a bomb. */
  blastable?: boolean;
  speed?: number;
  /** How far it sways to each side. */
  sway?: number;
  /** When this is confirmed, the box flies back up. For that it is kept even below the screen. */
  reverse?: Vow;
}

/** A box falls. */
export function fodder(
  at = rng.attack.next(),
  { blastable = false, reverse, speed = 2, sway = 2 }: FodderOptions = {},
): Promise<void> {
  const x = column(at);
  const start = renderer.time;
  const { bullet, detach, detached } = crate(blastable, {
    metadata: { returns: Boolean(reverse) },
    position: { x, y: -10 },
    velocity: { y: speed },
  });
  bullet.on('tick', () => {
    rewind(bullet, speed, reverse);
    bullet.position.x = x + swing(start, speed) * sway;
    if (screenCheck(bullet.position, 10) && !(reverse && bullet.y > 120)) detach();
  });
  return detached;
}
