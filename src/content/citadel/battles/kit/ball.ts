// A ball of lightning looks in at one side of the box, and dashes through.
import { content, sounds } from '#assets';
import { bulletSetup, pastBox, screenCheck, trail } from '#content/common';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { type Control, goesOn } from './control';

const DAMAGE = 4;
/** How far it comes in before it dashes, and how much faster it is then. */
const PEEK = 10;
const DASH = 6;

/** From the left (0) or the right (1). Done when it is gone. */
export async function easyLightning(control: Control, side: 0 | 1, speed: number): Promise<void> {
  if (!control.active) return;
  const { position, vector } = pastBox(10, side ? 1 : 3, 0.5);
  const ball = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: DAMAGE },
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbLightning })],
    position,
    size: 10,
    velocity: { x: -speed * vector.x },
  });
  const { detach, detached } = bulletSetup(ball);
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
  await goesOn(detached, control);
  detach();
}
