import { type Clock, FRAME } from './clock';
import { bezier } from './curves';
import { DEGREE, ray } from './trigonometry';
import { type Tweened, tween } from './tween';

export interface PlainPoint {
  x: number;
  y: number;
}

/** One number for both axes, or a record. A missing axis counts as 0 unless something else is said. */
export type PointLike = number | Readonly<Partial<PlainPoint>>;

/** A direction in degrees and a length. */
export interface Ray {
  readonly angle: number;
  readonly extent: number;
}

const SQRT_HALF = Math.SQRT1_2;

const xOf = (point: PointLike, missing = 0) => (typeof point === 'number' ? point : (point.x ?? missing));
const yOf = (point: PointLike, missing = 0) => (typeof point === 'number' ? point : (point.y ?? missing));

/**
 * A point or vector that can be tweened. The arithmetic gives new points; only `set`, the tweens and assignments change
 * this one. Where an operation takes an x and a y, a missing y repeats the x, and one point can stand for both.
 */
export class KintarPoint implements PlainPoint, Tweened {
  // Without a number from the start, the browser would make a new object of every fraction that is ever stored here.
  x = 0;
  y = 0;
  task: (() => void) | null = null;

  constructor(x: PointLike = 0, y = yOf(x)) {
    this.x = xOf(x);
    this.y = y;
  }

  /** The point of an option whose missing axis has a default of its own. */
  static from(point: PointLike, missing = 0): KintarPoint {
    return new KintarPoint(xOf(point, missing), yOf(point, missing));
  }

  /** The direction from the origin. */
  get angle(): number {
    return this.angleFrom(0);
  }
  set angle(angle: number) {
    this.set(ray(angle, this.extent));
  }

  /** The distance from the origin. */
  get extent(): number {
    return this.extentOf(0);
  }
  set extent(extent: number) {
    this.set(ray(this.angle, extent));
  }

  abs(): KintarPoint {
    return new KintarPoint(Math.abs(this.x), Math.abs(this.y));
  }

  add(x: PointLike, y = yOf(x)): KintarPoint {
    return new KintarPoint(this.x + xOf(x), this.y + y);
  }

  subtract(x: PointLike, y = yOf(x)): KintarPoint {
    return new KintarPoint(this.x - xOf(x), this.y - y);
  }

  multiply(x: PointLike, y = yOf(x)): KintarPoint {
    return new KintarPoint(this.x * xOf(x), this.y * y);
  }

  divide(x: PointLike, y = yOf(x)): KintarPoint {
    return new KintarPoint(this.x / xOf(x), this.y / y);
  }

  /** The direction of this point as seen from the other: exact along the axes, else between -180 and 180. */
  angleFrom(x: PointLike, y = yOf(x)): number {
    const dx = this.x - xOf(x);
    const dy = this.y - y;
    if (dy === 0) return dx < 0 ? 180 : 0;
    if (dx === 0) return dy < 0 ? 270 : 90;
    return Math.atan2(dy, dx) / DEGREE;
  }

  /** The direction from this point towards the other, between 0 and 450. */
  angleTo(x: PointLike, y = yOf(x)): number {
    return this.angleFrom(x, y) + 180;
  }

  /** Rounds each axis up to a multiple of 1/`x` (and 1/`y`). `floor` and `round` take the same arguments. */
  ceil(x: PointLike = 1, y = yOf(x)): KintarPoint {
    return new KintarPoint(Math.ceil(this.x * xOf(x)) / xOf(x), Math.ceil(this.y * y) / y);
  }

  floor(x: PointLike = 1, y = yOf(x)): KintarPoint {
    return new KintarPoint(Math.floor(this.x * xOf(x)) / xOf(x), Math.floor(this.y * y) / y);
  }

  round(x: PointLike = 1, y = yOf(x)): KintarPoint {
    return new KintarPoint(Math.round(this.x * xOf(x)) / xOf(x), Math.round(this.y * y) / y);
  }

  /** Limits each axis; an axis missing from a bound is free on that side. The upper bound wins over the lower. */
  clamp(min: PointLike, max: PointLike): KintarPoint {
    return new KintarPoint(
      Math.min(Math.max(this.x, xOf(min, -Infinity)), xOf(max, Infinity)),
      Math.min(Math.max(this.y, yOf(min, -Infinity)), yOf(max, Infinity)),
    );
  }

  clone(): KintarPoint {
    return new KintarPoint(this.x, this.y);
  }

  /** The point `extent` away in the direction `angle`; the eight directions of the compass are exact. */
  endpoint(angle: number, extent?: number): KintarPoint;
  endpoint(ray: Partial<Ray>): KintarPoint;
  endpoint(angle: number | Partial<Ray>, extent?: number): KintarPoint {
    if (typeof angle !== 'number') return this.endpoint(angle.angle ?? 0, angle.extent ?? 0);
    extent ??= angle;
    if (extent === 0) return this.clone();
    const diagonal = extent * SQRT_HALF;
    switch (angle % 360) {
      case 0:
        return this.add(extent, 0);
      case 45:
      case -315:
        return this.add(diagonal, diagonal);
      case 90:
      case -270:
        return this.add(0, extent);
      case 135:
      case -225:
        return this.add(-diagonal, diagonal);
      case 180:
      case -180:
        return this.add(-extent, 0);
      case 225:
      case -135:
        return this.add(-diagonal, -diagonal);
      case 270:
      case -90:
        return this.add(0, -extent);
      case 315:
      case -45:
        return this.add(diagonal, -diagonal);
      default:
        return this.add(ray(angle, extent));
    }
  }

  /** The distance to the other point. */
  extentOf(x: PointLike, y = yOf(x)): number {
    const dx = this.x - xOf(x);
    const dy = this.y - y;
    if (dx === 0) return Math.abs(dy);
    if (dy === 0) return Math.abs(dx);
    return Math.sqrt(dx * dx + dy * dy);
  }

  /** Moves along the Bezier curve from here through the points; an axis missing from a point keeps its start. */
  modulate(clock: Clock, ms: number, ...points: PointLike[]): Promise<void> {
    const xs = [this.x, ...points.map(point => xOf(point, this.x))];
    const ys = [this.y, ...points.map(point => yOf(point, this.y))];
    return tween(this, clock, ms, progress => {
      this.x = bezier(progress, ...xs);
      this.y = bezier(progress, ...ys);
    });
  }

  set(x: PointLike, y = yOf(x)): this {
    this.x = xOf(x);
    this.y = y;
    return this;
  }

  /** This point turned about the origin by `angle`, its distance from there grown by `extent`. */
  shift(angle: number, extent = 0, origin: PointLike = 0): KintarPoint {
    if (angle % 360 === 0 && extent === 0) return this.clone();
    const center = new KintarPoint(origin);
    return center.endpoint(center.angleTo(this) + angle, center.extentOf(this) + extent);
  }

  /** Moves straight to each target in turn at `speed` units a game tick. */
  async step(clock: Clock, speed: number, ...targets: PointLike[]): Promise<void> {
    for (const target of targets) {
      const distance = this.extentOf(xOf(target, this.x), yOf(target, this.y));
      await this.modulate(clock, (distance / speed) * FRAME, target);
    }
  }

  /** A plain copy, to save or to compare. */
  value(): PlainPoint {
    return { x: this.x, y: this.y };
  }
}
