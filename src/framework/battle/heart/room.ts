// The room that the heart has: the inside of the box, however the box is turned.
import { KintarMath, type KintarPoint } from '#engine/core';
import { renderer } from '#game/core';
import { battleBox, line } from '../box-state';
import { SOUL } from '../heart-state';

/** How close the middle of the heart comes to the border. */
const GAP = 4;

/** The edges as they were if the box stood upright, and the angle by which it doesn't. */
export const room = { left: 0, right: 0, top: 0, bottom: 0, turn: 0 };

const isPlatform = ({ metadata }: { metadata: { platform?: number } }) => typeof metadata.platform === 'number';

export function measureRoom(): void {
  const { position, rotation, size } = battleBox;
  const { color } = SOUL.metadata;
  // A box on its side is a high one, unless there are lines that have turned with it.
  const quarters = color === 'purple' ? 0 : Math.round(rotation.value / 90);
  const lying = quarters % 2 !== 0;
  const width = color === 'purple' ? line.width : lying ? size.y : size.x;
  const height = lying ? size.x : size.y;
  const x = position.x + battleBox.children[0].position.x;
  room.turn = rotation.value - quarters * 90;
  room.left = x - width / 2 + GAP;
  room.right = x + width / 2 - GAP;
  room.top = position.y - height / 2 + GAP;
  room.bottom = position.y + height / 2 - GAP;
  if (color !== 'blue') return;
  for (const { metadata } of renderer.calculate('menu', isPlatform))
    room.bottom = Math.min(room.bottom, metadata.platform!);
}

/** Turns a point about the middle of the box. */
export function turn(point: KintarPoint, angle: number): void {
  if (angle === 0) return;
  const { position } = battleBox;
  const x = point.x - position.x;
  const y = point.y - position.y;
  const cos = KintarMath.cos(angle);
  const sin = KintarMath.sin(angle);
  point.set(position.x + x * cos - y * sin, position.y + x * sin + y * cos);
}

/** Brings a point back into the room; tells whether it is on the floor. */
export function confine(point: KintarPoint): boolean {
  turn(point, -room.turn);
  const depth = point.y - room.bottom;
  // The floor carries straight upwards, so that nothing slides down where it slopes.
  if (depth > 0) point.x -= depth * Math.tan((room.turn * Math.PI) / 180);
  point.x = Math.min(Math.max(point.x, room.left), room.right);
  point.y = Math.min(Math.max(point.y, room.top), room.bottom);
  turn(point, room.turn);
  return depth >= 0;
}
