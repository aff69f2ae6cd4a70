/** Where a shape covers the canvas: one byte a pixel. */
export interface Mask {
  readonly width: number;
  readonly height: number;
  readonly bits: Uint8Array;
}

/** Lays itself on a mask; several in a list make one mass. */
export type Shape = (mask: Mask) => void;
export type Shapes = Shape | readonly Shape[];

/** Points as text, "x,y x,y" or with a third number, as in an SVG path; computed ones as lists of numbers. */
export type Points = string | readonly (readonly number[])[];

const read = new Map<string, number[][]>();

export function points(source: Points): readonly (readonly number[])[] {
  if (typeof source !== 'string') return source;
  let list = read.get(source);
  if (!list) {
    list = source.split(' ').map(point => point.split(',').map(Number));
    if (list.some(point => point.length !== list![0].length || point.some(Number.isNaN))) {
      throw new Error(`Not a list of points: "${source}"`);
    }
    read.set(source, list);
  }
  return list;
}

/** A smooth line through all points; every number of a point takes part, a radius too. */
export function curve(source: Points, steps: number, closed = false): number[][] {
  const list = points(source);
  const count = list.length;
  const at = (index: number) =>
    list[closed ? (index + count) % count : Math.max(0, Math.min(count - 1, index))] as readonly number[];
  const line: number[][] = [];
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      line.push(
        b.map((value, axis) => {
          const [before, next, after] = [a[axis], c[axis], d[axis]];
          const slope = next - before;
          const bend = 2 * before - 5 * value + 4 * next - after;
          return 0.5 * (2 * value + slope * t + bend * t * t + (3 * value - before - 3 * next + after) * t * t * t);
        }),
      );
    }
  }
  if (!closed) line.push([...list[count - 1]]);
  return line;
}

/** Everything within the given bounds whose middle passes the test. */
function cover(
  mask: Mask,
  bounds: { left: number; top: number; right: number; bottom: number },
  holds: (x: number, y: number) => boolean,
): void {
  const right = Math.min(mask.width, Math.ceil(bounds.right));
  const bottom = Math.min(mask.height, Math.ceil(bounds.bottom));
  for (let y = Math.max(0, Math.floor(bounds.top)); y < bottom; y++) {
    for (let x = Math.max(0, Math.floor(bounds.left)); x < right; x++) {
      if (holds(x + 0.5, y + 0.5)) mask.bits[y * mask.width + x] = 1;
    }
  }
}

export const ellipse =
  (x: number, y: number, rx: number, ry = rx): Shape =>
  mask =>
    cover(
      mask,
      { left: x - rx, top: y - ry, right: x + rx, bottom: y + ry },
      (px, py) => ((px - x) / rx) ** 2 + ((py - y) / ry) ** 2 <= 1,
    );

export const box =
  (x: number, y: number, width: number, height: number): Shape =>
  mask =>
    cover(
      mask,
      { left: x, top: y, right: x + width, bottom: y + height },
      (px, py) => px > x && px < x + width && py > y && py < y + height,
    );

/** Any region that a formula tells best. */
export const where =
  (holds: (x: number, y: number) => boolean): Shape =>
  mask =>
    cover(mask, { left: 0, top: 0, right: mask.width, bottom: mask.height }, holds);

export const polygon =
  (source: Points): Shape =>
  mask => {
    const corners = points(source);
    const ys = corners.map(corner => corner[1]);
    const bottom = Math.min(mask.height, Math.ceil(Math.max(...ys)));
    for (let row = Math.max(0, Math.floor(Math.min(...ys))); row < bottom; row++) {
      const y = row + 0.5;
      const crossings: number[] = [];
      for (let to = 0, from = corners.length - 1; to < corners.length; from = to++) {
        const [ax, ay] = corners[to] as [number, number];
        const [bx, by] = corners[from] as [number, number];
        if (ay > y !== by > y) crossings.push(((bx - ax) * (y - ay)) / (by - ay) + ax);
      }
      crossings.sort((a, b) => a - b);
      for (let pairOf = 0; pairOf + 1 < crossings.length; pairOf += 2) {
        const start = Math.max(0, Math.ceil(crossings[pairOf] - 0.5));
        const end = Math.min(mask.width, Math.ceil(crossings[pairOf + 1] - 0.5));
        if (start < end) mask.bits.fill(1, row * mask.width + start, row * mask.width + end);
      }
    }
  };

/** A closed curve: capes, manes, flames. */
export const blob =
  (source: Points): Shape =>
  mask =>
    polygon(curve(source, 16, true))(mask);

/** Turned on a lathe: half widths at some heights, "y,half y,half", curved between them. Coats, jars, trunks. */
export const lathe =
  (axis: number, profile: Points): Shape =>
  mask => {
    const side = curve(profile, 40);
    const top = side[0][0];
    const bottom = side.at(-1)![0];
    for (let y = Math.max(0, Math.ceil(top - 0.5)); y < mask.height && y + 0.5 <= bottom; y++) {
      const after = side.findIndex((point, index) => index > 0 && point[0] >= y + 0.5);
      const [a, b] = [side[after - 1], side[after]];
      const half = b[0] === a[0] ? b[1] : a[1] + ((b[1] - a[1]) * (y + 0.5 - a[0])) / (b[0] - a[0]);
      cover(mask, { left: axis - half, top: y, right: axis + half, bottom: y + 1 }, x => Math.abs(x - axis) <= half);
    }
  };

/** Samples closer than half a pixel, or thin ropes turn to dashes. */
function ropeLine(source: Points): number[][] {
  const list = points(source);
  const longest = Math.max(...list.slice(1).map((p, i) => Math.hypot(p[0] - list[i][0], p[1] - list[i][1])));
  return curve(list, Math.max(1, Math.ceil(longest * 3)));
}

/** A curve through points that each have their own radius, "x,y,radius": arms, horns, tails, petals. */
export const rope =
  (source: Points): Shape =>
  mask => {
    for (const [x, y, radius] of ropeLine(source) as [number, number, number][]) {
      cover(
        mask,
        { left: x - radius, top: y - radius, right: x + radius, bottom: y + radius },
        (px, py) => (px - x) ** 2 + (py - y) ** 2 <= radius * radius,
      );
    }
  };

/** Takes away what the given shapes cover. */
export const without =
  (...shapes: Shape[]): Shape =>
  mask => {
    const hole: Mask = { ...mask, bits: new Uint8Array(mask.bits.length) };
    for (const shape of shapes) shape(hole);
    hole.bits.forEach((covered, index) => {
      if (covered) mask.bits[index] = 0;
    });
  };

/** The shapes, and the same ones mirrored about an axis. */
export const pair =
  (axis: number, ...shapes: Shape[]): Shape =>
  mask => {
    const half: Mask = { ...mask, bits: new Uint8Array(mask.bits.length) };
    for (const shape of shapes) shape(half);
    for (let y = 0; y < mask.height; y++) {
      for (let x = 0; x < mask.width; x++) {
        if (!half.bits[y * mask.width + x]) continue;
        mask.bits[y * mask.width + x] = 1;
        const other = Math.round(2 * axis) - 1 - x;
        if (other >= 0 && other < mask.width) mask.bits[y * mask.width + other] = 1;
      }
    }
  };
