import type { Dots } from './dots';

/** A letter in its cell, and how far it is from there to the next. */
export interface Letter {
  dots: Dots;
  advance: number;
  /** Empty rows above the dots. */
  lower?: number;
}

export interface Typeface {
  /** The font size at which a dot is one logical pixel. */
  size: number;
  /** From one line to the next. */
  line: number;
  /** How far its texts are moved, in logical pixels at any size. */
  shift?: { x?: number; y?: number };
  /** The height at which the middle of a capital lies, in dots from the top of its cell. */
  middle: number;
  letter(sign: string): Letter | undefined;
  /** What it does to letters of other scripts, so that they look at home in it. */
  brush?(dots: Dots): Dots;
  /** Room that texts in this font take away again between letters, in dots. */
  loose?: number;
}
