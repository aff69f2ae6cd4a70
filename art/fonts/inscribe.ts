import type { Variant } from '#art/types';
import { Dots } from './dots';
import { type FontKey, faceOf } from './faces';

export interface InscriptionOptions {
  font?: FontKey;
  /** Whose letters to use; the plain ones know no Asian scripts. */
  variant?: Variant;
  /** Room between letters, in dots. */
  spacing?: number;
}

/** Texts that need no Asian letters, with which small fonts would have dots of half the size. */
const latin = /^[\0-\u024f\u2000-\u22ff]*$/;

/** Words as they appear on signs and buttons: one line, cut to its dots at the sides. */
export function inscribe(text: string, options: InscriptionOptions = {}): Dots {
  const { font = 'fKorrimono', variant = 'plain', spacing = 0 } = options;
  const face = faceOf(font, latin.test(text) ? 'plain' : variant);
  const letters = [...text].flatMap(sign => face.letter(sign) ?? []);
  const length = letters.reduce((sum, { dots }) => sum + dots.width + 2, 0);
  const line = new Dots(Math.max(1, length), Math.max(0, ...letters.map(({ dots, lower = 0 }) => dots.height + lower)));
  let pen = 0;
  let edge = -Infinity;
  for (const { dots, advance, lower = 0 } of letters) {
    const [first, last] = dots.extent ?? [0, 0];
    // However close they are set, letters don't touch.
    pen = Math.max(pen, edge + 2 - first);
    if (dots.extent) edge = pen + last;
    line.add(dots, pen, lower);
    pen += Math.round(advance) + spacing;
  }
  const [left, right] = line.extent ?? [0, 0];
  const [top, bottom] = line.extent ? [line.first, line.last] : [0, 0];
  return new Dots(right - left + 1, bottom - top + 1).add(line, -left, -top);
}
