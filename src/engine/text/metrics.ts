/** Where a glyph lies in its atlas, and how it is set. */
export interface Glyph {
  x: number;
  y: number;
  width: number;
  height: number;
  /** In pixels, whatever the size of the text. */
  offset_x: number;
  offset_y: number;
  /** How far it is to the next glyph, in the scale of the text. */
  advance: number;
}

/** What a font's metrics file says of its atlas. */
export interface FontMetrics {
  /** The font size at which glyphs are drawn as they are in the atlas. */
  size: number;
  /** How far all texts in this font are moved, in pixels. */
  shift_x: number;
  shift_y: number;
  /** The height of a line. */
  height: number;
  /** By UTF-16 code unit. */
  glyphs: ReadonlyMap<number, Glyph>;
}

/**
 * Reads a metrics file: lines of numbers between ";". The first has the font's own four, each other line a character
 * code and its glyph.
 */
export function fontTransformer(file: string): FontMetrics {
  const lines = file.split('\n').filter(line => line.trim() !== '');
  const [font = [1, 0, 0, 0], ...rows] = lines.map(line => line.split(';').map(Number));
  const [size, shift_x, shift_y, height] = font;
  const glyphs = new Map<number, Glyph>();
  for (const [code, x, y, width, height, offset_x, offset_y, advance] of rows)
    glyphs.set(code, { x, y, width, height, offset_x, offset_y, advance });
  return { size, shift_x, shift_y, height, glyphs };
}
