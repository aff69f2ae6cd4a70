import type { KintarPoint } from '#engine/core';
import { KintarHitbox, KintarObject } from '#engine/scene';
import { instance, player, temporary } from '#framework';

/**
 * Builds slanted walls across the corners of a room. Each is marked by a box that begins in its corner. The wall only
 * blocks a player on the inner side of both walls that meet there.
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
    // In a corner that is open to the side, the wall mustn't close on a player who comes in: they'd be stuck.
    metadata.barrier = isInCorner && (metadata.barrier || !player.calculate().detect(wall.calculate()));
  });
}
