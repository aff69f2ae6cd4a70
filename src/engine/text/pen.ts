import type { PlainPoint } from '#engine/core';

/** A number of a display code; what is missing or no number has the fallback. */
export function numeric(text: string | undefined, fallback = 0): number {
  const number = Number.parseFloat(text ?? '');
  return Number.isNaN(number) ? fallback : number;
}

/** Where the next glyph goes. Measuring and drawing move it alike, so that a text takes the room it measures. */
export class Pen implements PlainPoint {
  x = 0;
  y = 0;
  /** Widens glyphs, and all steps to the side. */
  stretch = 1;
  /** Room after glyphs and lines that a code has added to the text's own. */
  readonly subspacing = { x: 0, y: 0 };

  reset(): void {
    this.x = 0;
    this.y = 0;
    this.stretch = 1;
    this.subspacing.x = 0;
    this.subspacing.y = 0;
  }

  /** Steps past a glyph. */
  advance(width: number, spacing: number): void {
    this.x += (width + spacing + this.subspacing.x) * this.stretch;
  }

  /** Starts a new line. */
  feed(height: number, spacing: number): void {
    this.x = 0;
    this.y += height + spacing + this.subspacing.y;
  }

  /** Follows the display codes that change its way. */
  follow(name: string, value: string | undefined): void {
    if (name === 'shift') this.x += numeric(value) * this.stretch;
    else if (name === 'stretch') this.stretch = numeric(value, 1);
    else if (name === 'spacing') {
      const [x, y] = (value ?? '').split('/');
      this.subspacing.x = numeric(x);
      this.subspacing.y = numeric(y);
    }
  }
}
