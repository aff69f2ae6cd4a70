/*
 * Makes a drawing out of nothing but a key, and a recording out of nothing at all. The key is cut
 * into words, the words set the size of the box, and each is written on a line of its own with the
 * small bitmap letters.
 */
import type { Drawing, Frame, Recording } from '#art/types';

/** Letters of 3 x 5 pixels: five rows of three bits, from the top. */
const letters: Readonly<Record<string, string>> = Object.fromEntries(
  (
    'A25755 B65656 C34443 D65556 E74647 F74644 G34553 H55755 I72227 J11152 K55655 L44447 M57755 N65555 O25552 ' +
    'P65644 Q25573 R65655 S34216 T72222 U55557 V55552 W55775 X55255 Y55222 Z71247 075557 126227 271747 371717 ' +
    '455711 574717 674757 771111 875757 975717'
  )
    .split(' ')
    .map(([letter, ...rows]) => [letter, rows.join('')]),
);

/** What a picture looks like until somebody draws it: a box with its key. */
export function placeholder(key: string): Drawing {
  // The small letters in front go first: "ibcBimmBody" becomes "Bimm" and "Body". A key of which
  // nothing is left is written whole.
  const words = key.replace(/^i[a-z]*/, '').match(/[A-Z]?[a-z_-]+|[A-Z\d]+/g) ?? [key];
  const width = Math.max(20, ...words.map(word => word.length * 4 + 3));
  const frame = blank(width, Math.max(20, words.length * 6 + 3));
  fill(frame, 0, 0, frame.width, frame.height, [237, 230, 211]);
  fill(frame, 1, 1, frame.width - 2, frame.height - 2, [42, 49, 71]);
  for (const [row, word] of words.entries()) write(frame, word, 2, 2 + row * 6);
  return { frames: [frame] };
}

/** What a sound is until somebody composes it: one soft, short tone. */
export function placeholderSound(): Recording {
  const rate = 44100;
  const length = rate / 10;
  // The second sine rises from 0 and falls back to it over the whole length, so the tone starts
  // and ends without a click.
  const tone = Float32Array.from({ length }, (_, i) => 0.1 * Math.sin(i / 16) * Math.sin((Math.PI * i) / length));
  return { rate, channels: [tone] };
}

const blank = (width: number, height: number): Frame => ({
  width,
  height,
  pixels: new Uint8ClampedArray(width * height * 4),
});

function fill(frame: Frame, left: number, top: number, width: number, height: number, colour: readonly number[]) {
  // Nothing is clipped here: a pixel beyond the right edge would land in the next row, and one
  // beyond the last row throws.
  for (let y = top; y < top + height; y++)
    for (let x = left; x < left + width; x++) frame.pixels.set([...colour, 255], (y * frame.width + x) * 4);
}

function write(frame: Frame, text: string, left: number, top: number) {
  for (const [place, letter] of [...text.toUpperCase()].entries())
    for (const [row, bits] of [...(letters[letter] ?? '')].entries())
      for (let column = 0; column < 3; column++)
        if (Number(bits) & (4 >> column)) fill(frame, left + place * 4 + column, top + row, 1, 1, [255, 255, 255]);
}
