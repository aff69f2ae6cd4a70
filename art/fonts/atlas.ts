import type { Frame, Lettering } from '#art/types';
import type { Dots } from './dots';
import type { Letter, Typeface } from './typeface';

type Letters = ReadonlyMap<string, Letter>;

/** A letter's place on the atlas, with as much room above it as any font needs. */
interface Cell {
  left: number;
  top: number;
  above: number;
}

export interface Atlas {
  picture: Frame;
  letters: ReadonlyMap<Typeface, Letters>;
  cells: ReadonlyMap<Dots, Cell>;
}

/** Free dots between two letters, so that one that sways doesn't show the edge of its neighbor. */
const GAP = 1;

/** Lays all letters of some fonts on one picture, in rows. What they have in common is there once. */
export function layOut(faces: readonly Typeface[], signs: Iterable<string>): Atlas {
  const sorted = [...new Set(signs)].sort();
  const letters = new Map(
    faces.map(face => [
      face,
      new Map(
        sorted.flatMap(sign => {
          const letter = face.letter(sign);
          return letter ? [[sign, letter] as const] : [];
        }),
      ),
    ]),
  );
  const cells = new Map<Dots, Cell>();
  for (const face of letters.values())
    for (const { dots, lower = 0 } of face.values())
      cells.set(dots, { left: 0, top: 0, above: Math.max(lower, cells.get(dots)?.above ?? 0) });
  const area = [...cells].reduce(
    (sum, [{ width, height }, { above }]) => sum + (width + GAP) * (height + above + GAP),
    0,
  );
  const width = Math.max(128, 2 ** Math.ceil(Math.log2(area) / 2));
  let [left, top, row] = [0, 0, 0];
  for (const [dots, cell] of cells) {
    if (left + dots.width > width) [left, top, row] = [0, top + row, 0];
    Object.assign(cell, { left, top });
    left += dots.width + GAP;
    row = Math.max(row, dots.height + cell.above + GAP);
  }
  const height = top + row;
  const pixels = new Uint32Array(width * height);
  for (const [dots, { left, top, above }] of cells)
    for (let y = 0; y < dots.height; y++)
      for (let x = 0; x < dots.width; x++)
        if (dots.bits[y * dots.width + x]) pixels[(top + above + y) * width + left + x] = 0xffffffff;
  return { picture: { width, height, pixels: new Uint8ClampedArray(pixels.buffer) }, letters, cells };
}

/** One of the fonts on an atlas: the list tells where each letter is. */
export function fontOn({ picture, letters, cells }: Atlas, face: Typeface): Lettering {
  const { x = 0, y = 0 } = face.shift ?? {};
  const lines = [[face.size, x, y, face.line].join(';')];
  for (const [sign, { dots, advance, lower = 0 }] of letters.get(face)!) {
    const { left, top, above } = cells.get(dots)!;
    const height = dots.height + lower;
    lines.push([sign.charCodeAt(0), left, top + above - lower, dots.width, height, 0, 0, advance, height].join(';'));
  }
  return { atlas: picture, metrics: lines.join('\n') };
}
