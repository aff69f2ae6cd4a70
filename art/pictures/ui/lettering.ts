import { Canvas, type Colour } from '#art/kit';
import type { Variant } from '#art/types';
import { type Dots, type InscriptionOptions, inscribe } from '../../fonts';

interface LetteringOptions extends InscriptionOptions {
  /** Pixels to a dot. */
  scale?: number;
}

/** Dots as a picture in one colour. */
export function paintDots(dots: Dots, colour: Colour, scale = 1): Canvas {
  const canvas = new Canvas(dots.width * scale, dots.height * scale);
  for (let y = 0; y < canvas.height; y++)
    for (let x = 0; x < canvas.width; x++)
      if (dots.get(Math.floor(x / scale), Math.floor(y / scale))) canvas.set(x, y, colour);
  return canvas;
}

/** Words in one colour, cut to their edges. */
export const lettering = (text: string, colour: Colour, { scale = 1, ...options }: LetteringOptions = {}): Canvas =>
  paintDots(inscribe(text, options), colour, scale);

/** A word in each language that has one of its own. */
export type Word = { plain: string } & { readonly [language: string]: string };

export const wordIn = (word: Word, variant: Variant): string =>
  word[variant] ?? word[variant.replace('-alt', '')] ?? word.plain;
