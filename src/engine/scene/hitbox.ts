import { Box, type Polygon, testPolygonPolygon } from 'sat';
import { DEGREE, KintarMath, type PlainPoint } from '#engine/core';
import type { KintarObject } from './object';
import { KintarSizedObject } from './sized';

/** Which hitboxes a search takes: all, none, or those that the function says. */
export type HitboxFilter = boolean | ((hitbox: KintarHitbox) => boolean);

const thousandth = (value: number) => Math.round(value * 1000) / 1000;

/** What a box is worked out from: anchor, size, and the place, rotation and scale in the world. */
class Placement {
  anchorX = 0;
  anchorY = 0;
  sizeX = 0;
  sizeY = 0;
  x = 0;
  y = 0;
  rotation = 0;
  scaleX = 0;
  scaleY = 0;
}

/** A box that others can run into. It follows and turns with its parents; drawing offsets don't move it. */
export class KintarHitbox extends KintarSizedObject {
  /** What the last `calculate` found. */
  readonly memory = new Placement();

  /** The least and the greatest point of the upright box around the corners, as the last `calculate` found them. */
  readonly region: readonly [min: PlainPoint, max: PlainPoint] = [
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ];

  // Most bullets never come near the heart, and have no use for a polygon.
  #polygon: Polygon | undefined;
  #polygonFits = false;

  /** The corners in the world, as the last `calculate` found them. */
  get polygon(): Polygon {
    this.#polygon ??= new Box(undefined, 1, 1).toPolygon();
    if (!this.#polygonFits) fitPolygon(this.#polygon, this.memory);
    this.#polygonFits = true;
    return this.#polygon;
  }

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
    if (
      x === memory.x &&
      y === memory.y &&
      rotation === memory.rotation &&
      scaleX === memory.scaleX &&
      scaleY === memory.scaleY &&
      size.x === memory.sizeX &&
      size.y === memory.sizeY &&
      anchor.x === memory.anchorX &&
      anchor.y === memory.anchorY
    )
      return this;
    memory.x = x;
    memory.y = y;
    memory.rotation = rotation;
    memory.scaleX = scaleX;
    memory.scaleY = scaleY;
    memory.sizeX = size.x;
    memory.sizeY = size.y;
    memory.anchorX = anchor.x;
    memory.anchorY = anchor.y;
    this.#polygonFits = false;
    this.#fitRegion();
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

  #fitRegion(): void {
    const { anchorX, anchorY, sizeX, sizeY, x, y, rotation, scaleX, scaleY } = this.memory;
    const halfWidth = (sizeX * scaleX) / 2;
    const halfHeight = (sizeY * scaleY) / 2;
    const cos = Math.cos(rotation * DEGREE);
    const sin = Math.sin(rotation * DEGREE);
    const middleX = x - halfWidth * anchorX * cos + halfHeight * anchorY * sin;
    const middleY = y - halfWidth * anchorX * sin - halfHeight * anchorY * cos;
    const reachX = Math.abs(halfWidth * cos) + Math.abs(halfHeight * sin);
    const reachY = Math.abs(halfWidth * sin) + Math.abs(halfHeight * cos);
    const [min, max] = this.region;
    min.x = thousandth(middleX - reachX);
    min.y = thousandth(middleY - reachY);
    max.x = thousandth(middleX + reachX);
    max.y = thousandth(middleY + reachY);
  }
}

function fitPolygon(polygon: Polygon, placement: Placement): void {
  const { anchorX, anchorY, sizeX, sizeY, x, y, rotation, scaleX, scaleY } = placement;
  const width = sizeX * scaleX;
  const height = sizeY * scaleY;
  const { offset, points, pos } = polygon;
  const [, topRight, bottomRight, bottomLeft] = points;
  topRight.x = bottomRight.x = width;
  bottomRight.y = bottomLeft.y = height;
  offset.x = (-width / 2) * (1 + anchorX);
  offset.y = (-height / 2) * (1 + anchorY);
  pos.x = x;
  pos.y = y;
  // `setAngle` works all corners out anew, so the setters for points and offset needn't do that, too.
  polygon.setAngle(rotation * DEGREE);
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

/** Finds which of the others the hitbox overlaps, as they were last calculated. */
export function overlapped(hitbox: KintarHitbox, others: readonly KintarHitbox[]): KintarHitbox[] {
  hitbox.calculate();
  return others.filter(other => hitbox.detect(other));
}
