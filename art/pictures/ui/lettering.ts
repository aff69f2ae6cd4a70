import { Canvas, type Color } from '#art/kit';
import type { Variant } from '#art/types';
import type { Words } from '#assets/catalog';
import { type Dots, type InscriptionOptions, inscribe } from '../../fonts';

interface LetteringOptions extends InscriptionOptions {
  /** Pixels to a dot. */
  scale?: number;
}

/** Dots as a picture in one color. */
function paintDots(dots: Dots, color: Color, scale = 1): Canvas {
  const canvas = new Canvas(dots.width * scale, dots.height * scale);
  for (let y = 0; y < canvas.height; y++)
    for (let x = 0; x < canvas.width; x++)
      if (dots.get(Math.floor(x / scale), Math.floor(y / scale))) canvas.set(x, y, color);
  return canvas;
}

/** Words in one color, cut to their edges. */
export const lettering = (text: string, color: Color, { scale = 1, ...options }: LetteringOptions = {}): Canvas =>
  paintDots(inscribe(text, options), color, scale);

/** What a picture says in one of its looks. */
export function wordIn(words: Words, variant: Variant): string {
  const in_ = words as Readonly<Record<string, string | undefined>>;
  return in_[variant] ?? in_[variant.replace('-alt', '')] ?? words.plain;
}

/** The words of one of several signs in a picture. */
export const wordOn = (words: Words, sign: number): Words =>
  Object.fromEntries(Object.entries(words).map(([look, said]) => [look, said.split('/')[sign]])) as unknown as Words;
