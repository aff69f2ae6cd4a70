import type { KintarPoint } from '#engine/core';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { instance, player, temporary } from '#framework';

/**
 * Cuts off the corners that the room marks: each mark begins in a corner and has its size along both walls. The wall
 * across is the near half of a box that only counts for those who stand in the corner.
 */
export function genCB(): void {
  const marks = instance('below', 'cornerbarrier')?.object;
  if (!marks) return;
  const walls = temporary(new KintarObject({ position: marks.position }), 'below');
  for (const mark of marks.children) if (mark instanceof KintarHitbox) walls.attach(wallAcross(mark, marks.position));
}

function wallAcross({ position, size }: KintarHitbox, room: KintarPoint): KintarHitbox {
  const middle = position.add(size.divide(2));
  const wall = new KintarHitbox({
    anchor: { x: 0 },
    metadata: { barrier: false },
    position,
    rotation: middle.angleFrom(position) - 90,
    size: { x: size.extent, y: middle.extentOf(position) },
  });
  const corner = position.add(room);
  const { metadata } = wall;
  return wall.on('tick', () => {
    const { x, y } = player.position;
    const isInCorner = (x - corner.x) * size.x >= 0 && (y - corner.y) * size.y >= 0;
    // Where a corner is open to the side, it would close upon a player who comes in there, and never let go.
    metadata.barrier = isInCorner && (metadata.barrier || !player.calculate().detect(wall.calculate()));
  });
}
