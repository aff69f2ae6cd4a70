import { type Canvas, type Colour, pixel, shining } from '#art/kit';

/** Where a head wears its face, and in which colours. */
export interface Features {
  x?: number;
  /** Height of the eyes. */
  y: number;
  /** Room between the eyes. */
  gap: number;
  rx?: number;
  ry?: number;
  skin: Colour;
  iris?: Colour;
  /** The ball behind the pupil; eyes of one dark piece have none. */
  ball?: Colour;
  pupil?: number;
  /** Upright pupils, as those have who see in the dark. */
  slit?: boolean;
  cross?: number;
  brows?: { colour: Colour; thick?: number; rise?: number; inner?: number } | false;
  mouth?: { y: number; half?: number; deep?: Colour } | false;
  blushIn?: number;
  sweat?: readonly [x: number, y: number];
  wet?: Colour;
  /** The line round tears, where skin and tears are both light. */
  rill?: Colour;
}

export interface Tints {
  line: Colour;
  ball: Colour;
  pupil: Colour;
  wide: Colour;
  skin: Colour;
  iris: Colour;
  teeth: Colour;
  deep: Colour;
  tongue: Colour;
}

/** Letters that mean a part of the face, not a colour of the palette. */
export function stamp(c: Canvas, x: number, y: number, rows: readonly string[], tints: Record<string, Colour>): void {
  rows.forEach((row, j) => {
    [...row].forEach((letter, i) => {
      if (letter !== '.') c.set(Math.round(x) + i, Math.round(y) + j, tints[letter]);
    });
  });
}

/** The light in an eye, and on a tear. */
export const spark = shining(pixel('white'));
