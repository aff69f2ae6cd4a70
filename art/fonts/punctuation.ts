/*
 * Wraps a typeface so that quotation marks, inverted marks and angles come from letters it already
 * has. Some are reused as they are, some moved or turned, and angles are drawn anew to fit the
 * font's measures. Other signs pass through unchanged.
 */
import { Dots } from './dots';
import type { Letter, Typeface } from './typeface';

/** Signs that look like another one. */
const alike: Readonly<Record<string, string>> = { ẞ: 'ß', '“': '"', '”': '"', '‘': "'", '’': "'" };
const lowered: Readonly<Record<string, string>> = { '„': '"', '‚': "'" };
const turned: Readonly<Record<string, string>> = { '¡': '!', '¿': '?' };
const angles: Readonly<Record<string, 1 | -1>> = { '«': 1, '»': -1 };

/** Adds the punctuation of other languages, made from that of English. */
export function punctuated(face: Typeface): Typeface {
  // Read once, when the face is wrapped: a font without a full stop fails here.
  const baseline = face.letter('.')!.dots.last;
  return {
    ...face,
    letter(sign) {
      if (angles[sign]) return angled(face, angles[sign]);
      const source = alike[sign] ?? lowered[sign] ?? turned[sign];
      const base = face.letter(source ?? sign);
      if (!source) return base;
      if (!base || alike[sign]) return base;
      return lowered[sign] ? lower(base, baseline) : turn(base);
    },
  };
}

/** Two small angles where the small letters stand, as wide as other quotation marks wherever these have the room. */
function angled(face: Typeface, way: 1 | -1): Letter {
  const quote = face.letter('"')!;
  const { first, last } = face.letter('x')!.dots;
  // If x fills rows 5 to 9, the difference is 4 and an arm is 2 dots; from a difference of 6 on it
  // is 3.
  const arm = last - first < 6 ? 2 : 3;
  const [left, right] = face.letter('.')!.dots.extent!;
  const pen = Math.min(right - left + 1, arm - 1);
  const width = 2 * arm + pen - 1;
  const advance = Math.max(quote.advance, width + 1);
  const dots = new Dots(Math.max(quote.dots.width, advance), quote.dots.height);
  const start = Math.floor((advance - width) / 2);
  const middle = Math.round((first + last) / 2);
  // With an arm of 2, y runs from -1 to 1. The column grows with the distance from the middle row,
  // so the tip points left, and `way` -1 mirrors it.
  for (let y = 1 - arm; y < arm; y++)
    for (const angle of [0, arm])
      for (let x = 0; x < pen; x++) {
        const column = angle + Math.abs(y) + x;
        dots.set(start + (way === 1 ? column : width - 1 - column), middle + y);
      }
  return { dots, advance };
}

function lower({ dots, advance }: Letter, baseline: number): Letter {
  // The lowest dot lands one row below the baseline: from row 5 with the baseline at 12, the mark
  // moves down 8 rows to 13.
  return { dots: new Dots(dots.width, dots.height).add(dots, 0, baseline + 1 - dots.last), advance };
}

/** Half a turn about its own middle. */
function turn({ dots, advance }: Letter): Letter {
  // Needs a letter with at least one dot. Opposite corners of its extent swap, so it keeps its
  // place in the cell.
  const [left, right] = dots.extent!;
  const result = new Dots(dots.width, dots.height);
  for (let y = dots.first; y <= dots.last; y++)
    for (let x = left; x <= right; x++) if (dots.get(left + right - x, dots.first + dots.last - y)) result.set(x, y);
  return { dots: result, advance };
}
