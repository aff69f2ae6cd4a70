import { animation, type Canvas, type Look, still } from '#art/kit';
import type { Drawing } from '#art/types';

export type Draw = (look: Look) => Drawing;
export type Pictures = Readonly<Record<string, Draw>>;

/** Breathing: two frames, the second a pixel lower. */
export const breathing =
  (draw: (breath: number, look: Look) => Canvas, ticks = 10): Draw =>
  look =>
    animation([draw(0, look), draw(1, look)], ticks);

export const once =
  (draw: (look: Look) => Canvas): Draw =>
  look =>
    still(draw(look));

export const frames =
  (count: number, draw: (frame: number, look: Look) => Canvas, ticks = 6): Draw =>
  look =>
    animation(
      Array.from({ length: count }, (_, frame) => draw(frame, look)),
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
