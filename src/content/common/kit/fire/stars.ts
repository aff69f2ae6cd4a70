/*
 * Starts a star of thirty flames every two seconds. Each takes three seconds to shrink to the
 * middle, so two overlap for a while. Its flames read one shared size and rotation on each tick,
 * which keeps the outline whole while both change.
 */
import { KintarValue } from '#engine/core';
import { box, throwSpecks } from '#framework';
import { rng } from '#game/core';
import { chips } from '../impact';
import { starGenerator } from '../places';
import type { Turn } from '../turn';
import { flame } from './flame';

const FLAMES = 30;

/** Turning stars close in on the middle, each with a gap to slip through. */
export function closingStars(turn: Turn): void {
  turn.repeat(async () => {
    void close(turn);
    await turn.pause(2000);
  });
}

async function close(turn: Turn): Promise<void> {
  const start = rng.attack.next() * 360;
  // Tips lie six flames apart, 72 degrees, so the gap is always centered on a tip.
  const gap = rng.attack.int(5) * 6;
  const size = new KintarValue(100);
  const rotation = new KintarValue();
  const place = (index: number) => starGenerator(size.value, size.value / 1.5, 5, index * 12, start + rotation.value);

  const flights = Array.from({ length: FLAMES }, (_, index) => {
    const { bullet, detach } = flame(turn, { position: place(index).add(box) });
    const way = Math.abs(index - gap);
    // Counts around the ring, so a gap at 0 takes in flames 28, 29, 0, 1 and 2. These five lose
    // their bullet mark and turn faint, but still move with the star to show its shape.
    if (Math.min(way, FLAMES - way) <= 2) {
      bullet.metadata = {};
      bullet.alpha.value = 0.2;
    }
    bullet.on('tick', () => {
      const { x, y } = place(index);
      bullet.position.set(box.x + x, box.y + y);
    });
    return detach;
  });
  await turn.wait(size.modulate(turn, 3000, 0), rotation.modulate(turn, 3000, rng.attack.next() < 0.5 ? -135 : 135));
  throwSpecks(box, { count: 20, life: 18, speed: 3.5, spread: 180, tints: chips.ember, weight: 0 });
  for (const detach of flights) detach();
}
