import { KintarPoint, type PointLike } from '#engine/core';
import { type AnchoredOptions, KintarAnchoredObject } from './anchored';

export interface SizedOptions extends AnchoredOptions {
  size?: PointLike;
}

/** An object whose size is set, instead of following from what it shows. */
export class KintarSizedObject extends KintarAnchoredObject {
  size: KintarPoint;

  constructor(options: SizedOptions = {}) {
    super(options);
    this.size = new KintarPoint(options.size);
  }

  override compute(): KintarPoint {
    return this.size.clone();
  }
}
