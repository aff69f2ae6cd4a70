/**
 * The Bezier curve of the control values at `t`. They make the eases: (a, a, b) starts slowly, (a, b, b) ends slowly,
 * (a, a, b, b) does both, (a, b, a) goes there and back. These have closed forms; other curves are constructed.
 */
export function bezier(t: number, ...values: number[]): number {
  const [a, b, c, d] = values;
  switch (values.length) {
    case 0:
      return t;
    case 1:
      return a;
    case 2:
      return a === b ? a : t * (b - a) + a;
    case 3:
      if (a === b) return a === c ? a : t ** 2 * (c - a) + a;
      if (a === c) return (t * (t - 1) * 2 + 1) * (a - b) + b;
      if (b === c) return (1 - (1 - t) ** 2) * (b - a) + a;
      break;
    case 4:
      if (a === b) {
        if (b === c) return a === d ? a : t ** 3 * (d - a) + a;
        if (c === d) return t ** 2 * (3 - 2 * t) * (d - a) + a;
      } else if (b === c) {
        if (a === d) return (t * (t - 1) * 3 + 1) * (a - b) + b;
        if (b === d) return (1 - (1 - t) ** 3) * (b - a) + a;
      }
  }
  for (let level = values.length - 1; level > 0; level--)
    for (let index = 0; index < level; index++) values[index] = values[index] * (1 - t) + values[index + 1] * t;
  return values[0];
}

/** Straight lines through values that are spread evenly over 0 to 1. Outside, the end pieces go on. */
export function linear(t: number, ...values: number[]): number {
  const last = values.length - 1;
  if (last < 0) return t;
  if (last === 0) return values[0];
  if (t <= 0) return remap(t, values[0], values[1]);
  if (t >= 1) return remap(t, values[last - 1], values[last]);
  const place = t * last;
  const index = Math.floor(place);
  return remap(place - index, values[index], values[index + 1]);
}

/** Maps `from` … `to` onto `start` … `end`, and goes on outside. */
export const remap = (value: number, start: number, end: number, from = 0, to = 1) =>
  ((value - from) * (end - start)) / (to - from) + start;

export const remap_clamped = (value: number, start: number, end: number, from = 0, to = 1) =>
  Math.min(Math.max(remap(value, start, end, from, to), Math.min(start, end)), Math.max(start, end));
