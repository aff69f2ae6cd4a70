import { Polygon, testPolygonPolygon, Vector } from 'sat';
import { KintarMath, type PlainPoint } from '#engine/core';
import type { KintarObject } from './object';
import { KintarSizedObject } from './sized';

/** Which hitboxes a search takes: all, none, or those that the function says. */
export type HitboxFilter = boolean | ((hitbox: KintarHitbox) => boolean);

const RADIANS = Math.PI / 180;
const thousandth = (value: number) => Math.round(value * 1000) / 1000;

// Filled by each computation in turn, to be compared with what the hitbox remembers.
const inputs = new Float64Array(9);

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

  /** Anchor, size, and the position, rotation and scale in the world that the last computation started from. */
  readonly memory = new Float64Array(9);

  /** Brings `polygon` and `region` up to date. A hitbox that stands still costs a walk up its parents. */
  calculate(): this {
    let { x, y } = this.position;
    let rotation = this.rotation.value;
    let { x: scaleX, y: scaleY } = this.scale;
    for (let { parent } = this as KintarObject; parent; parent = parent.parent) {
      const turn = parent.rotation.value;
      if (turn !== 0) {
        const cos = KintarMath.cos(turn);
        const sin = KintarMath.sin(turn);
        const unturned = x;
        x = x * cos - y * sin;
        y = unturned * sin + y * cos;
      }
      x += parent.position.x;
      y += parent.position.y;
      rotation += turn;
      scaleX *= parent.scale.x;
      scaleY *= parent.scale.y;
    }
    inputs[0] = this.anchor.x;
    inputs[1] = this.anchor.y;
    inputs[2] = this.size.x;
    inputs[3] = this.size.y;
    inputs[4] = x;
    inputs[5] = y;
    inputs[6] = rotation;
    inputs[7] = scaleX;
    inputs[8] = scaleY;
    for (let index = 0; index < inputs.length; index++) {
      if (inputs[index] === this.memory[index]) continue;
      this.memory.set(inputs);
      this.#reshape();
      break;
    }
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

  #reshape(): void {
    const [anchorX, anchorY, sizeX, sizeY, x, y, rotation, scaleX, scaleY] = this.memory;
    const width = sizeX * scaleX;
    const height = sizeY * scaleY;
    const { polygon, region } = this;
    const [, topRight, bottomRight, bottomLeft] = polygon.points;
    topRight.x = bottomRight.x = width;
    bottomRight.y = bottomLeft.y = height;
    polygon.pos.x = x;
    polygon.pos.y = y;
    polygon.offset.x = (-width / 2) * (1 + anchorX);
    polygon.offset.y = (-height / 2) * (1 + anchorY);
    // The last of the setters works everything out anew, so the others can be left out.
    polygon.setAngle(rotation * RADIANS);

    const [a, b, c, d] = polygon.calcPoints;
    const [min, max] = region;
    min.x = thousandth(x + Math.min(a.x, b.x, c.x, d.x));
    min.y = thousandth(y + Math.min(a.y, b.y, c.y, d.y));
    max.x = thousandth(x + Math.max(a.x, b.x, c.x, d.x));
    max.y = thousandth(y + Math.max(a.y, b.y, c.y, d.y));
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
