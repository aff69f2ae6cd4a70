import { Dots } from './dots';
import type { Letter, Typeface } from './typeface';

/** Signs that look like another one. */
const alike: Readonly<Record<string, string>> = { ẞ: 'ß', '“': '"', '”': '"', '«': '"', '»': '"', '‘': "'", '’': "'" };
const lowered: Readonly<Record<string, string>> = { '„': '"', '‚': "'" };
const turned: Readonly<Record<string, string>> = { '¡': '!', '¿': '?' };

/** Adds the punctuation of other languages, made from that of English. */
export function punctuated(face: Typeface): Typeface {
  const baseline = face.letter('.')!.dots.last;
  return {
    ...face,
    letter(sign) {
      const source = alike[sign] ?? lowered[sign] ?? turned[sign];
      const base = face.letter(source ?? sign);
      if (!source) return base;
      if (!base || alike[sign]) return base;
      return lowered[sign] ? lower(base, baseline) : turn(base);
    },
  };
}

function lower({ dots, advance }: Letter, baseline: number): Letter {
  return { dots: new Dots(dots.width, dots.height).add(dots, 0, baseline + 1 - dots.last), advance };
}

/** Half a turn about its own middle. */
function turn({ dots, advance }: Letter): Letter {
  const [left, right] = dots.extent!;
  const result = new Dots(dots.width, dots.height);
  for (let y = dots.first; y <= dots.last; y++)
    for (let x = left; x <= right; x++) if (dots.get(left + right - x, dots.first + dots.last - y)) result.set(x, y);
  return { dots: result, advance };
}
