import { KintarPoint, type PlainPoint, type PointLike } from '#engine/core';
import { KintarObject, type ObjectOptions } from './object';

/** The anchor of whoever stands on the ground: the middle of the lower edge. */
export const FEET: Readonly<PlainPoint> = Object.freeze({ x: 0, y: 1 });

export interface AnchoredOptions extends ObjectOptions {
  /** A missing axis is -1. */
  anchor?: PointLike;
}

/** An object with a size, of which one point sits at its position. */
export class KintarAnchoredObject extends KintarObject {
  /** On each axis -1 is the left or top edge, 0 the center, 1 the right or bottom edge. */
  anchor: KintarPoint;

  constructor(options: AnchoredOptions = {}) {
    super(options);
    this.anchor = KintarPoint.from(options.anchor ?? -1, -1);
  }

  /** The size of what the object shows. */
  compute(): KintarPoint {
    return new KintarPoint();
  }

  /** Moves the position and turns the anchor the other way, so that the object stays where it is. */
  cast(point: PointLike): void {
    const size = this.compute();
    const way = new KintarPoint(point).subtract(this.position);
    // An axis without extent has no anchor that would keep it in place.
    if (size.x !== 0) this.anchor.x += (2 * way.x) / size.x;
    if (size.y !== 0) this.anchor.y += (2 * way.y) / size.y;
    this.position.set(point);
  }
}
