/*
 * Sends a slanting drop every 200 or 300 ms, each with one random speed that also sets its size
 * and slope. Drops fade out below the middle of the box and are removed when nothing is left to
 * see.
 */
import { sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { box } from '#framework';
import { renderer, rng } from '#game/core';
import { trail } from '../trail';
import type { Turn } from '../turn';
import { flame } from './flame';

/** Fire rains down to the left; the small drops are the fast ones. */
export function slantedRain(turn: Turn, hard: boolean): void {
  turn.repeat(async () => {
    drip(turn, hard);
    await turn.pause(hard ? 200 : 300);
  });
}

function drip(turn: Turn, hard: boolean): void {
  const speed = 1 + rng.attack.next() * (hard ? 0.5 : 0.4);
  // Speed 1 gives scale 0.7, and 1.5 gives 0.3. A drop moves one pixel left for three down, so the
  // starting range reaches a third of the box's height past the right edge to cover the right side
  // too.
  const { bullet, detach } = flame(turn, {
    position: { x: box.x1 + 10 + rng.attack.next() * (box.sx + box.sy / 3 - 20), y: box.y1 - 15 },
    scale: KintarMath.remap(speed, 0.7, 0.3, 1, 1.5),
    velocity: { x: -speed, y: 3 * speed },
  });
  if (bullet.scale.x > 0.5) void hiss();
  bullet.on('tick', () => {
    const { alpha } = bullet;
    // Alpha is 1 at the middle, 0.5 at the floor and 0 half a box below it. The clamp makes it
    // exactly 0, which the test for removal needs.
    if (bullet.y > box.y) alpha.value = KintarMath.remap_clamped(bullet.y, 1, 0, box.y, box.y2 + box.sy / 2);
    if (alpha.value === 0) detach();
    else trail(bullet, { opacity: alpha.value * 0.6 });
  });
}

async function hiss(): Promise<void> {
  const { sword } = sounds;
  // Large drops share one hiss: none starts until enough ticks have passed since the sound was
  // last played.
  if (renderer.ticks - sword.lastPlayed <= 500 / KintarMath.FRAME_2) return;
  const sound = sword.instance(renderer);
  sound.gain.value *= 1.6;
  sound.rate.value = 0.7;
  await renderer.pause(400);
  await sound.gain.modulate(renderer, 400, 0);
  sound.stop();
}
