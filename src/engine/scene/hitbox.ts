import { Polygon, testPolygonPolygon, Vector } from 'sat';
import { KintarMath, type PlainPoint } from '#engine/core';
import type { KintarObject } from './object';
import { KintarSizedObject } from './sized';

/** Which hitboxes a search takes: all, none, or those that the function says. */
export type HitboxFilter = boolean | ((hitbox: KintarHitbox) => boolean);

const RADIANS = Math.PI / 180;
const thousandth = (value: number) => Math.round(value * 1000) / 1000;

/** A box that others can run into. It follows and turns with its parents; drawing offsets don't move it. */
export class KintarHitbox extends KintarSizedObject {
  /** The corners in the world. This and `region` are as the last `calculate` found them. */
  readonly polygon = new Polygon(new Vector(), [
    new Vector(0, 0),
    new Vector(1, 0),
    new Vector(1, 1),
    new Vector(0, 1),
  ]);

  /** The least and the greatest point of the upright box around the corners. */
  readonly region: readonly [min: PlainPoint, max: PlainPoint] = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];

  /** The region of a hitbox at the origin. */
  readonly #bounds = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];

  /** What the last computation started from: anchor, size, and the place, rotation and scale in the world. */
  readonly memory = { anchorX: 0, anchorY: 0, sizeX: 0, sizeY: 0, x: 0, y: 0, rotation: 0, scaleX: 0, scaleY: 0 };

  /** Brings `polygon` and `region` up to date. Most hitboxes stand still or only move, which costs next to nothing. */
  calculate(): this {
    const { anchor, memory, size } = this;
    let { x, y } = this.position;
    let rotation = this.rotation.value;
    let { x: scaleX, y: scaleY } = this.scale;
    for (let { parent } = this as KintarObject; parent; parent = parent.parent) {
      const { position, scale } = parent;
      const turn = parent.rotation.value;
      if (turn !== 0) {
        const cos = KintarMath.cos(turn);
        const sin = KintarMath.sin(turn);
        const unturned = x;
        x = x * cos - y * sin;
        y = unturned * sin + y * cos;
      }
      x += position.x;
      y += position.y;
      rotation += turn;
      scaleX *= scale.x;
      scaleY *= scale.y;
    }
    const reshaped =
      rotation !== memory.rotation ||
      scaleX !== memory.scaleX ||
      scaleY !== memory.scaleY ||
      size.x !== memory.sizeX ||
      size.y !== memory.sizeY ||
      anchor.x !== memory.anchorX ||
      anchor.y !== memory.anchorY;
    if (!reshaped && x === memory.x && y === memory.y) return this;
    memory.x = x;
    memory.y = y;
    if (reshaped) {
      memory.rotation = rotation;
      memory.scaleX = scaleX;
      memory.scaleY = scaleY;
      memory.sizeX = size.x;
      memory.sizeY = size.y;
      memory.anchorX = anchor.x;
      memory.anchorY = anchor.y;
      this.#reshape();
    }
    this.#place();
    return this;
  }

  /** Whether the boxes overlap as they were last calculated. A shared edge is no overlap. */
  detect(other: KintarHitbox): boolean {
    const [min, max] = this.region;
    const [otherMin, otherMax] = other.region;
    return (
      min.x < otherMax.x &&
      otherMin.x < max.x &&
      min.y < otherMax.y &&
      otherMin.y < max.y &&
      testPolygonPolygon(this.polygon, other.polygon)
    );
  }

  /** Turns the corners around the position. */
  #reshape(): void {
    const { anchorX, anchorY, sizeX, sizeY, rotation, scaleX, scaleY } = this.memory;
    const width = sizeX * scaleX;
    const height = sizeY * scaleY;
    const { offset, points } = this.polygon;
    const [, topRight, bottomRight, bottomLeft] = points;
    topRight.x = bottomRight.x = width;
    bottomRight.y = bottomLeft.y = height;
    offset.x = (-width / 2) * (1 + anchorX);
    offset.y = (-height / 2) * (1 + anchorY);
    // This setter works all corners out anew, which spares those for points and offset.
    this.polygon.setAngle(rotation * RADIANS);
    const [a, b, c, d] = this.polygon.calcPoints;
    const [min, max] = this.#bounds;
    min.x = Math.min(a.x, b.x, c.x, d.x);
    min.y = Math.min(a.y, b.y, c.y, d.y);
    max.x = Math.max(a.x, b.x, c.x, d.x);
    max.y = Math.max(a.y, b.y, c.y, d.y);
  }

  #place(): void {
    const { x, y } = this.memory;
    const { pos } = this.polygon;
    const [min, max] = this.region;
    const [least, greatest] = this.#bounds;
    pos.x = x;
    pos.y = y;
    min.x = thousandth(x + least.x);
    min.y = thousandth(y + least.y);
    max.x = thousandth(x + greatest.x);
    max.y = thousandth(y + greatest.y);
  }
}

/** The hitboxes among the objects and everything below them, up to date. */
export function findHitboxes(
  objects: readonly KintarObject[],
  filter: HitboxFilter,
  found: KintarHitbox[] = [],
): KintarHitbox[] {
  for (const object of objects) {
    if (!object) continue;
    if (object instanceof KintarHitbox && (typeof filter === 'function' ? filter(object) : filter))
      found.push(object.calculate());
    if (object.children.length) findHitboxes(object.children, filter, found);
  }
  return found;
}

/** Those of the others, as they were last calculated, that the hitbox overlaps now. */
export function overlapped(hitbox: KintarHitbox, others: readonly KintarHitbox[]): KintarHitbox[] {
  hitbox.calculate();
  return others.filter(other => hitbox.detect(other));
}
