import { animation, box, Canvas, type Color, curve, mix, type Ramp, rope, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { stuff } from './materials';

export type Pictures = Readonly<Record<string, (variant: Variant) => Drawing>>;

export type Size = readonly [width: number, height: number];

/** A thing that stands still, with a line round it. */
export const prop =
  ([width, height]: Size, draw: (c: Canvas, variant: Variant) => unknown, line: Color | false = 'ink') =>
  (variant: Variant = 'plain'): Drawing =>
    still(finished(new Canvas(width, height), c => draw(c, variant), line));

/** A thing with several states, or one that moves: `frame` counts them from 0. */
export const moving =
  (
    [width, height]: Size,
    count: number,
    ticks: number,
    draw: (c: Canvas, frame: number, variant: Variant) => unknown,
    line: Color | false = 'ink',
  ) =>
  (variant: Variant = 'plain'): Drawing =>
    animation(
      Array.from({ length: count }, (_, frame) =>
        finished(new Canvas(width, height), c => draw(c, frame, variant), line),
      ),
      ticks,
    );

function finished(canvas: Canvas, draw: (c: Canvas) => unknown, line: Color | false): Canvas {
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

/** A rope along a line of points with radii; its strands lie aslant, round each other. */
export function hemp(c: Canvas, line: string, every = 4.6): Canvas {
  const way = curve(line, 20) as [x: number, y: number, radius: number][];
  const strands = (part: Canvas) => {
    let gone = 0;
    way.slice(1).forEach(([x, y, radius], index) => {
      const [dx, dy] = [x - way[index][0], y - way[index][1]];
      const length = Math.hypot(dx, dy);
      gone += length;
      if (gone < every) return;
      gone -= every;
      for (let across = -radius; across <= radius; across += 0.4) {
        const [px, py] = [x - ((dx + dy) * across) / length, y + ((dx - dy) * across) / length];
        if (part.get(Math.floor(px), Math.floor(py))) part.set(px, py, 'clay');
      }
    });
  };
  return c.part(stuff.sand, rope(line), { depth: 1, line: 'bark', detail: strands });
}

/** A thick rope that stands upright: strands laid aslant, one above the other. */
export function cable(
  c: Canvas,
  { x, top, bottom, half, thick }: { x: number; top: number; bottom: number; half: number; thick: number },
): Canvas {
  const [rise, end] = [half * 0.45, thick * 0.6];
  for (let y = bottom - thick; y >= top + thick; y -= thick * 1.7)
    c.part(
      stuff.sand,
      rope(
        `${x - half},${y + rise},${end} ${x - half / 2},${y + rise * 0.8},${thick} ${x + half / 2},${y - rise * 0.8},${thick} ${x + half},${y - rise},${end}`,
      ),
      { depth: 1, line: 'bark' },
    );
  return c;
}
