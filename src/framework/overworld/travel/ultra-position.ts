/*
 * Derives a facing and a position from the rooms' own data. It tries the spawn point, then an
 * object tagged 'spawn', then a neighbor's door into the room, and falls back on the middle of the
 * region.
 */
import type { PlainPoint } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { rooms } from '#game/core';
import type { Facing, ZorvaneRoom } from '#game/records';

interface Arrival {
  face: Facing;
  position: PlainPoint;
}

const objectsOf = (room: ZorvaneRoom): KintarObject[] => Object.values(room.layers).flat();

/** Where the player stands who enters a room by no door. */
export function ultraPosition(key: string): Arrival {
  const room = rooms.of(key);
  const { x, y } = room.spawn;
  // Both coordinates must be given, but 0 is a valid one.
  if (x !== undefined && y !== undefined) return { face: 'down', position: { x, y } };

  const savePoint = objectsOf(room).find(object => object.metadata.tags?.includes('spawn'));
  if (savePoint) return { face: 'down', position: { x: savePoint.x, y: savePoint.y + 7 } };

  // Doors are children of objects in the neighbors' layers, so a door in a room that isn't listed
  // as a neighbor is never found.
  const door = room.neighbors
    .flatMap(neighbor => objectsOf(rooms.of(neighbor)))
    .flatMap(object => object.children)
    .find(({ metadata: { args, name } }) => name === 'teleport' && args?.includes(key));
  if (door) {
    const [, face, doorX, doorY] = door.metadata.args!;
    return { face: face as Facing, position: { x: Number(doorX), y: Number(doorY) } };
  }

  const [min = {}, max = {}] = room.region;
  // A missing bound counts as 0: 5 without an upper bound gives 2.5.
  const middle = (low = 0, high = 0) => (low + high) / 2;
  return { face: 'down', position: { x: middle(min.x, max.x), y: middle(min.y, max.y) } };
}
