import type { Frame } from '#art/types';
import { letters } from './letters';
import { alpha, type Color, type ColorName, mix, pixel, shining, solid } from './palette';
import { curve, type Mask, type Points, type Shape, type Shapes } from './shapes';

/** Dark, middle and light tone of one material. */
export type Ramp = readonly [dark: Color, middle: Color, light: Color];

interface PartOptions {
  /** How far the shadow reaches in from the right, in pixels: 1 on arms, 2 or 3 on bodies, 4 to 8 on battle figures. */
  depth?: number;
  /** How far it reaches up from below; half the depth if not given. */
  drop?: number;
  /** Width of the lit edge at the upper left. */
  rim?: number;
  /** Separates the part from what lies behind it: its dark tone, another color, or none. */
  line?: Color | false;
  /** Shines by itself, so lamplight leaves its colors as they are. */
  glows?: boolean;
  /** Thin or pointed parts that must keep their single pixels. */
  raw?: boolean;
  /** Painted on the part before it is laid down: rings of a horn, folds of a coat. */
  detail?: (part: Canvas) => void;
}

interface RowOptions {
  line?: Color;
  glows?: boolean;
}

/** A picture while it is drawn. Everything that draws returns the canvas, so that calls follow one another. */
export class Canvas {
  readonly pixels: Uint32Array;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.pixels = new Uint32Array(width * height);
  }

  /** A finished picture to draw on, or to lay on another. */
  static of({ width, height, pixels }: Frame): Canvas {
    const canvas = new Canvas(width, height);
    canvas.pixels.set(new Uint32Array(pixels.buffer));
    return canvas;
  }

  /** A clear canvas like this one. */
  blank(width = this.width, height = this.height): Canvas {
    return new Canvas(width, height);
  }

  get(x: number, y: number): number {
    return x < 0 || y < 0 || x >= this.width || y >= this.height ? 0 : this.pixels[y * this.width + x];
  }

  set(x: number, y: number, color: Color): this {
    x = Math.floor(x);
    y = Math.floor(y);
    if (x >= 0 && y >= 0 && x < this.width && y < this.height) this.pixels[y * this.width + x] = pixel(color);
    return this;
  }

  /** Lays a color over a pixel, as thick as given: glass, glow and steam. */
  blend(x: number, y: number, color: Color, amount: number): this {
    const under = this.get(x, y);
    const part = alpha(under) / 255;
    const whole = amount + part * (1 - amount);
    if (whole <= 0) return this;
    const blended = mix(under, color, amount / whole);
    return this.set(x, y, ((blended & 0xffffff) | (Math.round(whole * 255) << 24)) >>> 0);
  }

  /** A flat color, without tones or lines. */
  fill(shapes: Shapes, color: Color): this {
    const value = pixel(color);
    const { bits } = this.cover(shapes);
    // Most shapes are small: the ends of what they cover are found much faster than by looking at each pixel.
    const last = bits.lastIndexOf(1);
    for (let index = Math.max(0, bits.indexOf(1)); index <= last; index++) if (bits[index]) this.pixels[index] = value;
    return this;
  }

  /** Pixels from rows of text, one letter each. */
  rows(x: number, y: number, rows: readonly string[], options: RowOptions = {}): this {
    const stamp = this.blank(Math.max(...rows.map(row => row.length)), rows.length);
    rows.forEach((row, j) => {
      [...row].forEach((letter, i) => {
        if (letter === '.' || letter === ' ') return;
        if (letter === '_') {
          this.set(x + i, y + j, 0);
          return;
        }
        const color = letters[letter];
        if (!color) throw new Error(`No color has the letter "${letter}" in "${row}"`);
        stamp.set(i, j, color);
      });
    });
    return this.put(options.glows ? stamp.shining() : stamp, x, y, options.line);
  }

  /** One mass in three tones, lit from the upper left, with a line where it lies on others. */
  part(ramp: Ramp, shapes: Shapes, options: PartOptions = {}): this {
    const [dark, middle, light] = ramp.map(pixel) as [number, number, number];
    const { depth = 2, rim = 1, drop = Math.max(1, Math.round(depth / 2)) } = options;
    const mask = this.cover(shapes);
    if (!options.raw) shaveNubs(mask);
    const part = this.blank();
    const { width, bits } = mask;
    const inside = (x: number, y: number) =>
      x >= 0 && y >= 0 && x < width && y < this.height && bits[y * width + x] === 1;
    for (let index = bits.indexOf(1); index >= 0; index = bits.indexOf(1, index + 1)) {
      const x = index % width;
      const y = (index - x) / width;
      if (depth && !inside(x + depth, y + drop)) part.pixels[index] = dark;
      else if (rim && !inside(x - rim, y - rim)) part.pixels[index] = light;
      else part.pixels[index] = middle;
    }
    options.detail?.(part);
    if (options.glows) part.shining();
    const line = options.line ?? ramp[0];
    return this.put(part, 0, 0, line === false ? undefined : line);
  }

  /** Lays another canvas on this one; a line parts the two where they meet. */
  put(other: Canvas, x = 0, y = 0, line?: Color): this {
    const edge = line === undefined ? 0 : pixel(line);
    const { width, height, pixels } = other;
    for (let j = -1; j <= height; j++) {
      // Most of a part's canvas is empty: only rows beside drawn ones can change anything.
      if (!other.drawsRow(j) && !(edge && (other.drawsRow(j - 1) || other.drawsRow(j + 1)))) continue;
      for (let i = -1; i <= width; i++) {
        const value = i >= 0 && j >= 0 && i < width && j < height ? pixels[j * width + i] : 0;
        if (value) this.set(x + i, y + j, value);
        else if (edge && this.get(x + i, y + j) && other.touches(i, j)) this.set(x + i, y + j, edge);
      }
    }
    return this;
  }

  /** Adds something to a finished figure: drawn by itself, outlined, then laid on top. */
  overlay(draw: (layer: Canvas) => unknown, line: Color = 'ink'): this {
    const layer = this.blank();
    draw(layer);
    return this.put(layer.outline(line));
  }

  /** The line round everything drawn so far. */
  outline(color: Color): this {
    const line = pixel(color);
    const edge: number[] = [];
    for (let y = 0; y < this.height; y++) {
      for (let x = 0; x < this.width; x++) {
        if (!this.get(x, y) && this.touches(x, y)) edge.push(y * this.width + x);
      }
    }
    for (const index of edge) this.pixels[index] = line;
    return this;
  }

  /** Recolors what has one color, where the test holds: stripes, quilting, knitting. */
  weave(from: Color, to: Color, holds: (x: number, y: number) => boolean = () => true): this {
    const [old, fresh] = [pixel(from), pixel(to)];
    this.pixels.forEach((value, index) => {
      if (solid(value) === old && holds(index % this.width, Math.floor(index / this.width))) this.pixels[index] = fresh;
    });
    return this;
  }

  /** Exchanges colors, all at once. */
  swap(colors: Partial<Record<ColorName, Color>>): this {
    const map = new Map(Object.entries(colors).map(([from, to]) => [pixel(from as ColorName), pixel(to)]));
    return this.each(value => map.get(solid(value)) ?? value);
  }

  /** Every drawn pixel through one function. */
  each(change: (value: number, x: number, y: number) => number): this {
    this.pixels.forEach((value, index) => {
      if (value) this.pixels[index] = change(value, index % this.width, Math.floor(index / this.width));
    });
    return this;
  }

  /** Everything drawn so far shines by itself: eyes, lamps, flames. */
  shining(): this {
    return this.each(shining);
  }

  /** Rings across a rope at equal distances: ridged horns, striped tails, stems. */
  rings(source: Points, every: number, color: Color): this {
    const line = curve(source, 60);
    const value = pixel(color);
    let way = every / 2;
    for (let index = 1; index < line.length; index++) {
      const [x, y, radius] = line[index] as [number, number, number];
      const [dx, dy] = [x - line[index - 1][0], y - line[index - 1][1]];
      const length = Math.hypot(dx, dy);
      way += length;
      if (way < every || !length) continue;
      way = 0;
      for (let side = -radius; side <= radius; side += 0.4) {
        const [px, py] = [Math.floor(x - (dy / length) * side), Math.floor(y + (dx / length) * side)];
        if (this.get(px, py)) this.set(px, py, value);
      }
    }
    return this;
  }

  copy(): Canvas {
    const copy = this.blank();
    copy.pixels.set(this.pixels);
    return copy;
  }

  /** A new canvas, seen in the mirror. */
  mirrored(): Canvas {
    return this.remapped(this.width, this.height, (x, y) => this.get(this.width - 1 - x, y));
  }

  /** A new canvas, standing on its head. */
  upended(): Canvas {
    return this.remapped(this.width, this.height, (x, y) => this.get(x, this.height - 1 - y));
  }

  /** A new canvas, a quarter turned to the right. */
  turned(): Canvas {
    return this.remapped(this.height, this.width, (x, y) => this.get(y, this.height - 1 - x));
  }

  crop(x: number, y: number, width: number, height: number): Canvas {
    return this.remapped(width, height, (i, j) => this.get(x + i, y + j));
  }

  /** A new canvas of another size; whole factors keep the pixels square. */
  scaled(width: number, height: number): Canvas {
    return this.remapped(width, height, (x, y) =>
      this.get(Math.floor(((x + 0.5) * this.width) / width), Math.floor(((y + 0.5) * this.height) / height)),
    );
  }

  frame(duration?: number): Frame {
    return {
      width: this.width,
      height: this.height,
      pixels: new Uint8ClampedArray(this.pixels.buffer.slice(0)),
      duration,
    };
  }

  private remapped(width: number, height: number, from: (x: number, y: number) => number): Canvas {
    const canvas = this.blank(width, height);
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) canvas.pixels[y * width + x] = from(x, y);
    }
    return canvas;
  }

  private cover(shapes: Shapes): Mask {
    const mask: Mask = { width: this.width, height: this.height, bits: new Uint8Array(this.pixels.length) };
    for (const shape of typeof shapes === 'function' ? [shapes as Shape] : shapes) shape(mask);
    return mask;
  }

  private drawsRow(y: number): boolean {
    if (y < 0 || y >= this.height) return false;
    for (let index = y * this.width; index < (y + 1) * this.width; index++) if (this.pixels[index]) return true;
    return false;
  }

  private touches(x: number, y: number): boolean {
    return (this.get(x - 1, y) || this.get(x + 1, y) || this.get(x, y - 1) || this.get(x, y + 1)) !== 0;
  }
}

/** Takes single pixels off flat edges, which round formulas leave behind. */
function shaveNubs({ width, height, bits }: Mask): void {
  const before = bits.slice();
  const at = (x: number, y: number) => x >= 0 && y >= 0 && x < width && y < height && before[y * width + x] === 1;
  const stands = (x: number, y: number, a: number, b: number) =>
    at(x + a, y + b) &&
    !at(x - a, y - b) &&
    !at(x + b, y + a) &&
    !at(x - b, y - a) &&
    at(x + a + b, y + b + a) &&
    at(x + a - b, y + b - a);
  for (let index = before.indexOf(1); index >= 0; index = before.indexOf(1, index + 1)) {
    const x = index % width;
    const y = (index - x) / width;
    if (stands(x, y, 1, 0) || stands(x, y, -1, 0) || stands(x, y, 0, 1) || stands(x, y, 0, -1)) bits[index] = 0;
  }
}
