import { animation, box, Canvas, type Colour, mix, type Ramp, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';

export type Pictures = Readonly<Record<string, (variant: Variant) => Drawing>>;

export type Size = readonly [width: number, height: number];

/** A thing that stands still, with a line round it. */
export const prop =
  ([width, height]: Size, draw: (c: Canvas, variant: Variant) => unknown, line: Colour | false = 'ink') =>
  (variant: Variant = 'plain'): Drawing =>
    still(finished(new Canvas(width, height), c => draw(c, variant), line));

/** A thing with several states, or one that moves: `frame` counts them from 0. */
export const moving =
  (
    [width, height]: Size,
    count: number,
    ticks: number,
    draw: (c: Canvas, frame: number, variant: Variant) => unknown,
    line: Colour | false = 'ink',
  ) =>
  (variant: Variant = 'plain'): Drawing =>
    animation(
      Array.from({ length: count }, (_, frame) =>
        finished(new Canvas(width, height), c => draw(c, frame, variant), line),
      ),
      ticks,
    );

function finished(canvas: Canvas, draw: (c: Canvas) => unknown, line: Colour | false): Canvas {
  draw(canvas);
  return line === false ? canvas : canvas.outline(line);
}

export interface Solid {
  x: number;
  y: number;
  width: number;
  height: number;
  /** How much of its upper side shows. */
  top?: number;
}

/** A body with edges, seen from the front and a little from above. */
export function solid(c: Canvas, { x, y, width, height, top = 3 }: Solid, [dark, middle, light]: Ramp): Canvas {
  c.fill(box(x, y, width, height), middle).fill(box(x + width - 2, y + top, 2, height - top), dark);
  c.fill(box(x, y + height - 1, width, 1), dark);
  if (top) c.fill(box(x, y, width, top), light).fill(box(x, y + top, width, 1), dark);
  return c.fill(box(x, y + top + 1, 1, height - top - 2), mix(middle, light, 0.6));
}

/** A straight leg or post with light on its left side. */
export const post = (
  c: Canvas,
  x: number,
  y: number,
  width: number,
  height: number,
  [dark, middle, light]: Ramp,
): Canvas =>
  c
    .fill(box(x, y, width, height), middle)
    .fill(box(x, y, 1, height), light)
    .fill(box(x + width - 1, y, 1, height), dark);
