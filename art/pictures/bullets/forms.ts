import { type Canvas, type Color, pixel } from '#art/kit';
import { moving, prop } from '../forms';

type Size = readonly [width: number, height: number];

/** Dark rims keep bullets apart where they overlap; on the black of the box they don't show. */
const rimmed = (c: Canvas, rim: number): void => {
  for (let ring = 0; ring < rim; ring++) c.outline('ink');
};

/** What hurts is the pale part. Most bullets appear at half their size, so their rim is two pixels wide. */
export const bullet = (size: Size, draw: (c: Canvas) => unknown, rim = 2) =>
  prop(
    size,
    c => {
      draw(c);
      rimmed(c, rim);
    },
    false,
  );

export const flying = (
  size: Size,
  count: number,
  ticks: number,
  draw: (c: Canvas, frame: number) => unknown,
  rim = 2,
) =>
  moving(
    size,
    count,
    ticks,
    (c, frame) => {
      draw(c, frame);
      rimmed(c, rim);
    },
    false,
  );

/** Only the line round a drawing: how a bullet looks before it can hurt. */
export function contour(drawn: Canvas, color: Color = 'fog'): Canvas {
  const line = pixel(color);
  const hollow = drawn.blank();
  const open = (x: number, y: number) => !drawn.get(x, y);
  drawn.each((value, x, y) => {
    const edge = [1, 2].some(far => open(x - far, y) || open(x + far, y) || open(x, y - far) || open(x, y + far));
    if (edge) hollow.set(x, y, line);
    return value;
  });
  return hollow;
}
