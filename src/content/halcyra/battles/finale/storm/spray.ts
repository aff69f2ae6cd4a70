import { pastScreen, repeat, screenCheck } from '#content/common';
import { box } from '#framework';
import { rng } from '#game/core';
import { vxa } from '../kit';
import type { StormPiece } from './piece';

const SPEED = 6;

/** It flies through the box from one of the four sides of the screen, and only a blast turns it away. */
function shot(): Promise<void> {
  const { position, vector } = pastScreen(10, rng.attack.int(4), 0.5);
  if (vector.x === 0) position.x = box.x1 + box.sx * rng.attack.next();
  else position.y = box.y1 + box.sy * rng.attack.next();
  const { bullet, detach, detached } = vxa.fodder(true, {
    position,
    velocity: { x: -vector.x * SPEED, y: -vector.y * SPEED },
  });
  bullet.on('tick', () => {
    if (screenCheck(bullet.position, 10)) detach();
  });
  return detached;
}

export const spray: StormPiece = {
  width: 80,
  steps: repeat(200, 66, shot),
};
