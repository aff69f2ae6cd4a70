import type { Lettering } from '#art/types';
import type { Letter, Typeface } from './typeface';

/** Lays all letters on one picture, in rows, and lists where each of them is. */
export function layOut(face: Typeface, signs: Iterable<string>): Lettering {
  const letters = [...new Set(signs)].sort().flatMap(sign => {
    const letter = face.letter(sign);
    return letter ? [{ sign, ...letter }] : [];
  });
  const area = letters.reduce((sum, { dots }) => sum + dots.width * dots.height, 0);
  const width = Math.max(128, 2 ** Math.ceil(Math.log2(area) / 2));
  const { x = 0, y = 0 } = face.shift ?? {};
  const lines = [[face.size, x, y, face.line].join(';')];
  const placed: { left: number; top: number; dots: Letter['dots'] }[] = [];
  let [left, top, row] = [0, 0, 0];
  for (const { sign, dots, advance } of letters) {
    if (left + dots.width > width) [left, top, row] = [0, top + row, 0];
    placed.push({ left, top, dots });
    lines.push([sign.charCodeAt(0), left, top, dots.width, dots.height, 0, 0, advance, dots.height].join(';'));
    left += dots.width;
    row = Math.max(row, dots.height);
  }
  const height = top + row;
  const pixels = new Uint32Array(width * height);
  for (const { left, top, dots } of placed)
    for (let y = 0; y < dots.height; y++)
      for (let x = 0; x < dots.width; x++)
        if (dots.bits[y * dots.width + x]) pixels[(top + y) * width + left + x] = 0xffffffff;
  return { atlas: { width, height, pixels: new Uint8ClampedArray(pixels.buffer) }, metrics: lines.join('\n') };
}
