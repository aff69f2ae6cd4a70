import { Dots } from './dots';

/** Strokes grow to the right wherever they still leave a gap. */
export function embolden(letter: Dots): Dots {
  const heavy = new Dots(letter.width + 1, letter.height).add(letter);
  for (let y = 0; y < letter.height; y++)
    for (let x = 0; x < letter.width; x++) if (letter.get(x, y) && !letter.get(x + 2, y)) heavy.set(x + 1, y);
  return heavy;
}

/** The upper half of a letter stands a dot further to the right than the lower. */
export function slant(letter: Dots): Dots {
  const leaning = new Dots(letter.width + 1, letter.height);
  for (let y = 0; y < letter.height; y++)
    for (let x = 0; x < letter.width; x++) if (letter.get(x, y)) leaning.set(x + (y < letter.height * 0.58 ? 1 : 0), y);
  return leaning;
}
