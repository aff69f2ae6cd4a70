/*
 * Boxes rise at either side of the heart's narrow box, carried by a small figure, and are then
 * flung at the heart. One tick handler runs both phases, with `isRising` telling them apart: first
 * it moves box and carrier by hand, then velocity takes over. An attack is finished when its box
 * is detached, whatever the carrier is still doing.
 */
import { content } from '#assets';
import { bulletSetup, repeat, screenCheck } from '#content/common';
import { KintarMath } from '#engine/core';
import { type KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import { vxa } from '../kit';
import { anySide } from '../kit/thrown';
import type { StormPiece } from './piece';

const BOTTOM = 250;

/** A tiny one carries a box up beside the heart, trembles more and more, and throws it. */
function riser(): Promise<void> {
  const top = 60 + 40 * rng.attack.next();
  const side = anySide();
  const x = 160 + 100 * side;
  const { bullet, detach, detached } = vxa.fodder(true, { position: { x, y: BOTTOM } });
  const carrier = new KintarSprite({ anchor: { x: 0, y: -1 }, frames: [content.ibbNeoTiny2], position: { x } });
  const carried = bulletSetup(carrier, true, null);
  let isRising = true;
  bullet.on('tick', () => {
    const { position } = bullet;
    if (!isRising) {
      leaveCopy(bullet);
      if (screenCheck(position, 10)) detach();
      return;
    }
    // Runs from 0 at the bottom to about 1 at the top, squared so that it builds up late. Halfway
    // it is 0.25, and the box climbs 5 a tick; near the top only 2.
    const strain = ((position.y - BOTTOM) / (top - BOTTOM)) ** 2;
    position.y -= 6 - 4 * strain;
    carrier.position.y = position.y + 12 * bullet.scale.y;
    // The trembling goes into the offsets, so it doesn't disturb the climb measured by `position`.
    for (const { offsets } of [bullet, carrier])
      offsets[0].set(strain * (2 * Math.random() - 1), strain * (2 * Math.random() - 1));
    if (position.y > top) return;
    isRising = false;
    // Aimed once, at where the heart is now; the box doesn't follow it afterwards.
    bullet.velocity.set(KintarMath.ray(position.angleTo(battler.SOUL.position), 12));
    void bullet.spin.modulate(renderer, 50, -12 * side);
    void carrier.spin.modulate(renderer, 100, -16 * side);
    void carrier.alpha.modulate(renderer, 1000, 0).then(carried.detach);
  });
  return detached;
}

function leaveCopy({ position, rotation, scale }: KintarObject): void {
  const copy = new KintarRectangle({
    alpha: 0.7,
    anchor: 0,
    border: 2,
    fill: 0xffffff,
    position,
    rotation,
    scale,
    size: 22,
    stroke: 0,
  });
  copy.on('tick', () => {
    copy.alpha.value *= 0.6;
    // Multiplying never reaches zero, hence a limit. From 0.7 a copy is gone on its sixth tick.
    if (copy.alpha.value < 0.04) renderer.detach('menu', copy);
  });
  renderer.attach('menu', copy);
}

/** The heart can hardly move, and has to send them back. */
export const risers: StormPiece = {
  height: 24,
  width: 24,
  steps: repeat(10, 1200, riser),
};
