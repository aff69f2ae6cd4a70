/*
 * Throws spears over the heart that do no harm on the way out and become bullets when the far wall
 * sends them back. One tick handler serves both halves of the flight, with isBack as the switch,
 * and the promise from hurl is settled when the spear has left the box again.
 */
import { sounds } from '#assets';
import { boxCheck, chipWall, nrtBoxTo, type Turn, trail } from '#content/common';
import { KintarMath } from '#engine/core';
import type { KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { RED_CHIPS, redspear, SPEAR_DAMAGE } from '../../red-spear';

const SPEARS = 19;
const HALF = 13.5;

/** The far wall throws it back, and it tumbles down. Only now does it hurt. */
function bounce(spear: KintarHitbox, way: number): void {
  const [picture] = spear.objects as KintarSprite[];
  chipWall(spear, { count: 8, speed: 3, tints: RED_CHIPS });
  // Moves the spear back from the wall while its anchor goes from one end to the other, which also
  // changes the point it spins about.
  spear.position.x -= way * HALF;
  spear.alpha.value = 1;
  spear.anchor.set(0);
  picture.anchor.set(0);
  spear.metadata.bullet = true;
  // Comes back at a quarter to half of its speed: 7 to the right becomes 1.75 to 3.5 to the left.
  spear.velocity.set(spear.velocity.x * (-0.5 + 0.25 * rng.attack.next()), -4);
  spear.gravity.set(0, 0.5);
  spear.spin.value *= -14;
  sounds.landing.instance(renderer);
}

/** Throws a spear over the heart, to the right (1) or to the left (-1). */
function hurl(turn: Turn): Promise<void> {
  const way = rng.attack.next() < 0.5 ? -1 : 1;
  const spear = redspear({
    alpha: 0.75,
    anchor: { x: 1, y: 0 },
    gravity: { y: -0.01 },
    metadata: { bullet: false, damage: SPEAR_DAMAGE },
    position: { x: box.x - way * (box.sx / 2 + 5), y: box.y1 + KintarMath.remap(rng.attack.next(), 15, 45) },
    rotation: way > 0 ? -4 : 184,
    spin: way,
    velocity: { x: 7 * way },
  });
  const { detach, detached } = turn.send(spear, false, null);
  let isBack = false;
  spear.on('tick', () => {
    // Leaving the box counts only after the bounce, as the spear also starts outside it.
    if (isBack) {
      if (boxCheck(spear, 20)) detach();
      return;
    }
    trail(spear, { opacity: 0.4 }).priority.value = 2;
    // Multiplying by way lets one test serve both directions. In a box 115 wide, a spear goes from
    // -62.5 to 57.5, which takes 18 steps of 7.
    if ((spear.x - box.x) * way < box.sx / 2) return;
    isBack = true;
    bounce(spear, way);
  });
  sounds.arrow.instance(renderer);
  return detached;
}

export async function throws(turn: Turn): Promise<void> {
  await nrtBoxTo(115, 165);
  battler.SOUL.position.set(160);
  const spears: Promise<void>[] = [];
  for (let count = 0; count < SPEARS; count++) {
    spears.push(hurl(turn));
    await turn.pause(400 + 200 * rng.attack.next());
  }
  await Promise.all(spears);
}
