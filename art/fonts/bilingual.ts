import type { Script } from './charsets';
import { Dots } from './dots';
import { readHan } from './han';
import type { Letter, Typeface } from './typeface';

/** The signs that Asian texts set as wide as their own letters, punctuation among them. */
const wide = /[\u2000-\u206f\u3000-\u30ff\u3400-\u4dbf\u4e00-\u9fff\uff00-\uffff]/;

/**
 * A typeface with the letters of an Asian script. These need 16 dots to be read, however small the font: small ones are
 * drawn on a grid twice as fine, on which Latin letters look as before.
 */
export function bilingual(face: Typeface, script: Script): Typeface {
  const fine = face.size < 16 ? 2 : 1;
  // Both scripts share the middle of capitals.
  const top = Math.round(face.middle * fine) - 8;
  const room = Math.max(0, -top);
  const place = ({ dots, advance }: Letter, lower: number): Letter => ({
    dots: new Dots(dots.width, dots.height + lower).add(dots, 0, lower),
    advance,
  });
  return {
    ...face,
    size: face.size * fine,
    line: face.line * fine,
    shift: { x: face.shift?.x, y: (face.shift?.y ?? 0) - room / fine },
    letter(sign) {
      const latin = wide.test(sign) ? undefined : face.letter(sign);
      if (latin) return place({ dots: latin.dots.enlarged(fine), advance: latin.advance * fine }, room);
      const letter = readHan(sign, script);
      if (!letter) return undefined;
      const { dots, advance } = place(letter, top + room);
      return { dots: face.brush?.(dots) ?? dots, advance: advance + (face.loose ?? 0) * fine };
    },
  };
}
