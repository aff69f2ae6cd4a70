import { box, type Canvas, type Colour, mix } from '#art/kit';
import type { Variant } from '#art/types';
import type { Words } from '#assets/catalog';
import { lettering, wordIn } from '../ui/lettering';

/** A word cut to a width: in small capitals if it is too long otherwise. */
export function written(word: Words, variant: Variant, colour: Colour, width = 100): Canvas {
  const text = wordIn(word, variant);
  const large = lettering(text, colour, { variant });
  return large.width <= width ? large : lettering(text, colour, { variant, font: 'fCryptOfTomorrow' });
}

interface BoardColours {
  wood?: readonly [light: Colour, middle: Colour, dark: Colour];
  letters?: Colour;
  rime?: boolean;
}

/** A board with a word on it, hung so that its middle is at the place. */
export function nameboard(
  c: Canvas,
  [middle, top]: readonly [number, number],
  word: Words,
  variant: Variant,
  {
    wood: [light, wood, dark] = ['clay', 'bark', mix('bark', 'ink', 0.5)],
    letters = 'honey',
    rime = false,
  }: BoardColours = {},
): void {
  const text = written(word, variant, letters);
  const width = text.width + 10;
  const height = text.height + 6;
  const x = Math.round(middle - width / 2);
  c.fill(box(x - 1, top - 1, width + 2, height + 2), 'ink').fill(box(x, top, width, height), wood);
  c.fill(box(x, top, width, 1), light).fill(box(x, top + height - 1, width, 1), dark);
  c.put(text, x + 5, top + 3);
  if (rime)
    c.fill(box(x - 1, top - 3, width + 2, 2), 'white').fill(box(x, top - 1, width, 1), mix('mist', 'lilac', 0.3));
}
