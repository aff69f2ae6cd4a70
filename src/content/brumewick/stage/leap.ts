import type { Face, KintarCharacter } from '#engine/scene';
import { renderer } from '#game/core';

/** How somebody turns around themselves. */
export const nextFace: Readonly<Record<Face, Face>> = { up: 'left', left: 'down', down: 'right', right: 'up' };

/** The hole in the road: where one takes off, and where one lands. */
const edges = { left: { takeOff: 235, landing: 230 }, right: { takeOff: 285, landing: 290 } };

/**
 * Somebody jumps over the hole in the road and spins in the air. With `end` they take a run-up first, and afterwards
 * walk on to that place by the lower side of the road.
 */
export async function leap(
  jumper: KintarCharacter,
  duration: number,
  height: number,
  end?: number,
  leftward = false,
): Promise<KintarCharacter> {
  const [from, to] = leftward ? [edges.right, edges.left] : [edges.left, edges.right];
  const side = leftward ? -1 : 1;
  if (end !== undefined) await jumper.walk(renderer, 3, { x: from.takeOff });
  const { x, y } = jumper.position;
  const top = y - height;
  const flight = jumper.position.modulate(renderer, duration, { x: x + 27.5 * side, y: top }, { x: to.landing, y });
  while ((to.landing - jumper.x) * side > 0) {
    // Fastest at the top.
    const below = jumper.y - top;
    await renderer.pause(below > 20 ? 133 : below > 10 ? 99 : 66);
    jumper.face = nextFace[jumper.face];
  }
  await flight;
  if (end !== undefined) {
    await jumper.walk(renderer, 3, { x: 340, y }, { x: 380, y: 440 }, { x: end, y: 440 });
    jumper.face = 'right';
  }
  return jumper;
}
