import { animation, type Canvas, still } from '#art/kit';
import type { Drawing } from '#art/types';

export type Draw = () => Drawing;
export type Pictures = Readonly<Record<string, Draw>>;

/** Breathing: two frames, the second a pixel lower. */
export const breathing =
  (draw: (breath: number) => Canvas, ticks = 10): Draw =>
  () =>
    animation([draw(0), draw(1)], ticks);

export const once =
  (draw: () => Canvas): Draw =>
  () =>
    still(draw());

export const frames =
  (count: number, draw: (frame: number) => Canvas, ticks = 6): Draw =>
  () =>
    animation(
      Array.from({ length: count }, (_, frame) => draw(frame)),
      ticks,
    );

/** Struck: the figure leans back from its feet. */
export function leaning(figure: Canvas, back = 4): Canvas {
  const leant = figure.blank();
  for (let y = 0; y < figure.height; y++) {
    const aside = Math.round((back * (figure.height - y)) / figure.height);
    for (let x = 0; x < figure.width; x++) leant.set(x + aside, y, figure.get(x, y));
  }
  return leant;
}

/** Sinks all rows above the feet by some pixels: a breath, a crouch. */
export function pressed(figure: Canvas, by: number, feet = 6): Canvas {
  if (!by) return figure;
  const body = figure.crop(0, 0, figure.width, figure.height - feet - by);
  return figure
    .blank()
    .put(figure.crop(0, figure.height - feet, figure.width, feet), 0, figure.height - feet)
    .put(body, 0, by);
}
