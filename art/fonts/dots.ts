/** A small picture in one color: a letter, or a piece of one. */
export class Dots {
  readonly bits: Uint8Array;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.bits = new Uint8Array(width * height);
  }

  /** From rows of "#" and ".", a space or a line feed between them. */
  static of(rows: string): Dots {
    const lines = rows.trim().split(/\s+/);
    const dots = new Dots(Math.max(...lines.map(line => line.length)), lines.length);
    for (const [y, line] of lines.entries())
      for (const [x, sign] of [...line].entries()) if (sign === '#') dots.set(x, y);
    return dots;
  }

  get(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height && this.bits[y * this.width + x] === 1;
  }

  set(x: number, y: number): void {
    if (x >= 0 && y >= 0 && x < this.width && y < this.height) this.bits[y * this.width + x] = 1;
  }

  /** Lays another picture on this one. */
  add(other: Dots, left = 0, top = 0): this {
    for (let y = 0; y < other.height; y++)
      for (let x = 0; x < other.width; x++) if (other.bits[y * other.width + x]) this.set(left + x, top + y);
    return this;
  }

  /** The first and the last column that has a dot, or nothing. */
  get extent(): [left: number, right: number] | undefined {
    const columns = Array.from({ length: this.width }, (_, x) => x).filter(x => {
      for (let y = 0; y < this.height; y++) if (this.get(x, y)) return true;
      return false;
    });
    return columns.length ? [columns[0], columns.at(-1)!] : undefined;
  }

  /** The first row that has a dot. */
  get first(): number {
    return Math.floor(this.bits.indexOf(1) / this.width);
  }

  /** The last row that has a dot. */
  get last(): number {
    return Math.floor(this.bits.lastIndexOf(1) / this.width);
  }

  /** A new picture whose dots are squares of so many dots. */
  enlarged(factor: number): Dots {
    if (factor === 1) return this;
    const large = new Dots(this.width * factor, this.height * factor);
    for (let y = 0; y < large.height; y++)
      for (let x = 0; x < large.width; x++)
        if (this.get(Math.floor(x / factor), Math.floor(y / factor))) large.set(x, y);
    return large;
  }
}
