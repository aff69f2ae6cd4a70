import type { Canvas } from '#art/kit';
import type { Area } from './region';

/**
 * Repeats one stretch of a picture all over a part of it. In endless corridors the player is put back by its length,
 * and nobody may see that. Sizes that aren't given are those of the picture.
 */
export function loop(picture: Canvas, part: Partial<Area>, stretch: Partial<Area>): Canvas {
  const source = picture.copy();
  const { width, height } = picture;
  const whole: Area = { x: 0, y: 0, width, height };
  const [to, from] = [
    { ...whole, ...part },
    { ...whole, ...stretch },
  ];
  const wrapped = (at: number, start: number, length: number) => start + ((((at - start) % length) + length) % length);
  for (let y = to.y; y < to.y + to.height; y++)
    for (let x = to.x; x < to.x + to.width; x++)
      picture.set(x, y, source.get(wrapped(x, from.x, from.width), wrapped(y, from.y, from.height)));
  return picture;
}
