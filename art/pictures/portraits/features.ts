import { type Canvas, type Color, pixel, shining } from '#art/kit';

/** Where a head wears its face, and in which colors. */
export interface Features {
  x?: number;
  /** Height of the eyes. */
  y: number;
  /** Room between the eyes. */
  gap: number;
  rx?: number;
  ry?: number;
  skin: Color;
  iris?: Color;
  /** The ball behind the pupil; eyes of one dark piece have none. */
  ball?: Color;
  pupil?: number;
  /** Dark eyes that show their white when they look aside, for faces that are seen from afar. */
  whites?: boolean;
  /** Upright pupils, as those have who see in the dark. */
  slit?: boolean;
  cross?: number;
  brows?: { color: Color; thick?: number; rise?: number; inner?: number } | false;
  mouth?: { y: number; half?: number; deep?: Color } | false;
  blushIn?: number;
  sweat?: readonly [x: number, y: number];
  wet?: Color;
  /** The line round tears, where skin and tears are both light. */
  rill?: Color;
}

export interface Tints {
  line: Color;
  ball: Color;
  pupil: Color;
  wide: Color;
  skin: Color;
  iris: Color;
  teeth: Color;
  deep: Color;
  tongue: Color;
}

/** Letters that mean a part of the face, not a color of the palette. */
export function stamp(c: Canvas, x: number, y: number, rows: readonly string[], tints: Record<string, Color>): void {
  rows.forEach((row, j) => {
    [...row].forEach((letter, i) => {
      if (letter !== '.') c.set(Math.round(x) + i, Math.round(y) + j, tints[letter]);
    });
  });
}

/** The light in an eye, and on a tear. */
export const spark = shining(pixel('white'));
