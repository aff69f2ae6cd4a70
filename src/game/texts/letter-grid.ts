import { KintarMath } from '#engine/core';

export interface LetterGrid {
  /** The letters of the naming grids, row by row, capitals first; none switches the grids off. */
  nameLetterMap: string[][];
  /** Where a letter of the grid stands on the canvas, by its place among all letters. */
  nameLetterPosition(index: number): { x: number; y: number };
}

/** Lays an alphabet out in rows of so many letters: the capitals above, the small letters below them. */
export function letterGrid(columns: number, capitals: readonly string[], small: readonly string[]): LetterGrid {
  const rows = Math.ceil(capitals.length / columns);
  const cut = (letters: readonly string[]) =>
    Array.from({ length: rows }, (_, row) => letters.slice(row * columns, (row + 1) * columns));
  return {
    nameLetterMap: [...cut(capitals), ...cut(small)],
    nameLetterPosition(index) {
      const place = index % capitals.length;
      return {
        x: 312 + KintarMath.spread(192, place % columns, columns),
        y: (index < capitals.length ? 200 : 320) + KintarMath.spread(42, Math.floor(place / columns), rows),
      };
    },
  };
}
