// A ball of lightning looks in at one side of the box, and dashes through.
import { content, sounds } from '#assets';
import { pastBox, screenCheck, type Turn, trail } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { type Control, sendAlone } from './control';

const DAMAGE = 4;
/** How far it comes in before it dashes, and how much faster it is then. */
const PEEK = 10;
const DASH = 6;

/** From the left (0) or the right (1). Done when it is gone. */
export function sendBall(turn: Turn, side: 0 | 1, speed: number): Promise<void> {
  const { position, vector } = pastBox(10, side ? 1 : 3, 0.5);
  const {
    bullet: ball,
    detach,
    detached,
  } = turn.launch({
    metadata: { damage: DAMAGE },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbLightning })],
    position,
    size: 10,
    velocity: { x: -speed * vector.x },
  });
  ball.metadata.doggerDetach = detach;
  let isDashing = false;
  ball.on('tick', () => {
    if (!isDashing) {
      if (Math.abs(ball.x - box.x) >= box.sx / 2 - PEEK) return;
      isDashing = true;
      const sound = sounds.stab.instance(renderer);
      sound.gain.value *= 0.6;
      sound.rate.value = 1.3;
      ball.velocity.x *= DASH;
    }
    if (screenCheck(ball.position, 10)) detach();
    else trail(ball);
  });
  return detached;
}

export const easyLightning = (control: Control, side: 0 | 1, speed: number): Promise<void> =>
  sendAlone(turn => sendBall(turn, side, speed), control);
