import { FRAME, FRAME_2 } from './clock';
import { bezier, linear, remap, remap_clamped } from './curves';
import { KintarPoint, type PlainPoint } from './point';
import { COS_ARRAY, cos, ray, SIN_ARRAY, sin } from './trigonometry';

export type WeightedTable<Value> = readonly (readonly [value: Value, weight: number])[];

/** Position, rotation in degrees and scale of a display object. */
export type Transform = readonly [position: KintarPoint, rotation: number, scale: KintarPoint];

/** What `transform` reads of a display object. */
export interface Transformed {
  readonly position: KintarPoint;
  readonly rotation: { readonly value: number };
  readonly scale: KintarPoint;
  readonly parallax: KintarPoint;
  readonly offsets: readonly (KintarPoint | undefined)[];
}

/** The place of item `index` of `count` that stand evenly from -`size` to `size`. */
function spread(size: number, index: number, count: number): number {
  const half = (count - 1) / 2;
  return count <= 1 ? 0 : ((index - half) / half) * size;
}

/** Like `spread`, with each item in the middle of a slot of its own; indexes past the last one start again. */
const spread_quantize = (size: number, index: number, count: number) => spread(size, (index % count) + 0.5, count + 1);

/** A sine wave between 0 and 1 with the period 1, in steps of whole degrees. */
const wave = (t: number) => sin(Math.round(((t + 0.5) * 2 - 1) * 180)) / 2 + 0.5;

/** Picks a value with a chance in proportion to its weight. The first entry owns the top of the range of `draw`. */
function weigh<Value>(table: WeightedTable<Value> | (() => WeightedTable<Value>), draw: number): Value {
  const entries = typeof table === 'function' ? table() : table;
  const total = entries.reduce((sum, [, weight]) => sum + weight, 0);
  let remaining = total;
  for (const [value, weight] of entries) {
    remaining -= weight;
    if (draw * total > remaining) return value;
  }
  // A draw of 0 lies below every range.
  return (entries.findLast(([, weight]) => weight > 0) ?? entries[entries.length - 1])[0];
}

/** Whether the way from a over b to c turns clockwise on the screen. */
const rotation = (a: PlainPoint, b: PlainPoint, c: PlainPoint) => (c.y - a.y) * (b.x - a.x) > (b.y - a.y) * (c.x - a.x);

/** Whether the line from a to b crosses the one from c to d; touching is no crossing. */
const intersection = (a: PlainPoint, b: PlainPoint, c: PlainPoint, d: PlainPoint) =>
  rotation(a, c, d) !== rotation(b, c, d) && rotation(a, b, c) !== rotation(a, b, d);

/** An object's place, rotation and scale in the space in which its parent's are given. */
function transform(
  [position, angle, scale]: Transform,
  object: Transformed,
  camera: PlainPoint = KintarMath.ORIGIN,
): Transform {
  let local = object.position;
  for (const offset of object.offsets) if (offset) local = local.add(offset);
  return [
    position.add(scale.multiply(local)).shift(angle, 0, position).add(object.parallax.multiply(camera)),
    angle + object.rotation.value,
    scale.multiply(object.scale),
  ];
}

/** Timing, angles in degrees (0 right, 90 down), curves and picks. */
export const KintarMath = {
  FRAME,
  FRAME_2,
  /** Shared: never change it. */
  ORIGIN: new KintarPoint(),
  COS_ARRAY,
  SIN_ARRAY,
  cos,
  sin,
  ray,
  bezier,
  linear,
  remap,
  remap_clamped,
  spread,
  spread_quantize,
  wave,
  weigh,
  rotation,
  intersection,
  transform,
};
