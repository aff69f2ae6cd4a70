import { box, type Canvas, type Color, mix } from '#art/kit';
import type { Variant } from '#art/types';
import type { Words } from '#assets/catalog';
import { lettering, wordIn } from '../ui/lettering';

/** A word cut to a width: in small capitals if it is too long otherwise. */
export function written(word: Words, variant: Variant, color: Color, width = 100): Canvas {
  const text = wordIn(word, variant);
  const large = lettering(text, color, { variant });
  return large.width <= width ? large : lettering(text, color, { variant, font: 'fCryptOfTomorrow' });
}

interface BoardColors {
  wood?: readonly [light: Color, middle: Color, dark: Color];
  letters?: Color;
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
  }: BoardColors = {},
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
