import type { Script } from './charsets';
import type { Dots } from './dots';
import { readHan } from './han';
import type { Typeface } from './typeface';

/** The signs that Asian texts set as wide as their own letters, punctuation among them. */
const wide = /[\u2000-\u206f\u3000-\u30ff\u3400-\u4dbf\u4e00-\u9fff\uff00-\uffff]/;

/** Each letter as a brush has drawn it: fonts with the same brush share their pictures. */
const brushed = new Map<Typeface['brush'], Map<Dots, Dots>>();

function draw(dots: Dots, brush: Typeface['brush']): Dots {
  if (!brush) return dots;
  const drawn = brushed.get(brush) ?? new Map<Dots, Dots>();
  brushed.set(brush, drawn);
  const letter = drawn.get(dots) ?? brush(dots);
  drawn.set(dots, letter);
  return letter;
}

/**
 * A typeface with the letters of an Asian script. These need 16 dots to be read, however small the font: small ones are
 * drawn on a grid twice as fine, on which Latin letters look as before.
 */
export function bilingual(face: Typeface, script: Script): Typeface {
  const fine = face.size < 16 ? 2 : 1;
  // Both scripts share the middle of capitals.
  const top = Math.round(face.middle * fine) - 8;
  const room = Math.max(0, -top);
  return {
    ...face,
    size: face.size * fine,
    line: face.line * fine,
    shift: { x: face.shift?.x, y: (face.shift?.y ?? 0) - room / fine },
    letter(sign) {
      const latin = wide.test(sign) ? undefined : face.letter(sign);
      if (latin) return { dots: latin.dots.enlarged(fine), advance: latin.advance * fine, lower: room };
      const letter = readHan(sign, script);
      if (!letter) return undefined;
      const advance = letter.advance + (face.loose ?? 0) * fine;
      return { dots: draw(letter.dots, face.brush), advance, lower: top + room };
    },
  };
}
