import { KintarMath, KintarPoint } from '#engine/core';
import { box } from '#framework';

/** The usual damage of a piece. */
export const baseDM = 7;

/** Further than any corner of the box is from its middle, for each pixel of its width. */
export const DIAGONAL = Math.SQRT2;

/** The middle of one of several columns, or rows, that share the box. */
export const gpx = (count: number, index: number): number =>
  box.x + KintarMath.spread_quantize(box.sx / 2, index, count);
export const gpy = (count: number, index: number): number =>
  box.y + KintarMath.spread_quantize(box.sy / 2, index, count);

/** The point at these parts of the box's width and height. */
export const inBox = (fx: number, fy: number): KintarPoint =>
  new KintarPoint(box.x1 + fx * box.sx, box.y1 + fy * box.sy);
