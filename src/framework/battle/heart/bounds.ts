// How far the heart can go: the inside of the box, however the box is turned.
import { KintarMath, type KintarPoint } from '#engine/core';
import { renderer } from '#game/core';
import { battleBox, line } from '../box-state';
import { SOUL } from '../heart-state';

/** How close the middle of the heart comes to the border. */
const GAP = 4;

/** The edges of the box as if it stood upright, and the angle in degrees by which it is turned. */
export const bounds = { left: 0, right: 0, top: 0, bottom: 0, tilt: 0 };

const isPlatform = ({ metadata }: { metadata: { platform?: number } }) => typeof metadata.platform === 'number';

export function measureBounds(): void {
  const { position, rotation, size } = battleBox;
  const { color } = SOUL.metadata;
  // A box turned by a quarter counts as an upright one with its sides exchanged. Not so for the purple heart, whose
  // lines turn with the box.
  const quarters = color === 'purple' ? 0 : Math.round(rotation.value / 90);
  const lying = quarters % 2 !== 0;
  const width = color === 'purple' ? line.width : lying ? size.y : size.x;
  const height = lying ? size.x : size.y;
  const x = position.x + battleBox.lines.x;
  bounds.tilt = rotation.value - quarters * 90;
  bounds.left = x - width / 2 + GAP;
  bounds.right = x + width / 2 - GAP;
  bounds.top = position.y - height / 2 + GAP;
  bounds.bottom = position.y + height / 2 - GAP;
  if (color !== 'blue') return;
  for (const { metadata } of renderer.calculate('menu', isPlatform))
    bounds.bottom = Math.min(bounds.bottom, metadata.platform!);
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

/** Brings a point back inside the box; tells whether it is on the floor. */
export function confine(point: KintarPoint): boolean {
  turn(point, -bounds.tilt);
  const depth = point.y - bounds.bottom;
  // The floor carries straight upwards, so that nothing slides down where it slopes.
  if (depth > 0) point.x -= depth * Math.tan((bounds.tilt * Math.PI) / 180);
  point.x = Math.min(Math.max(point.x, bounds.left), bounds.right);
  point.y = Math.min(Math.max(point.y, bounds.top), bounds.bottom);
  turn(point, bounds.tilt);
  return depth >= 0;
}
