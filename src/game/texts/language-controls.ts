import { KintarMath } from '#engine/core';

/** What else differs between languages than words. Read at each use, like the texts. */
export const languageControls = {
  /** The letters of the naming grids, row by row; none switches the grids off. */
  nameLetterMap: ['ABCDEFG', 'HIJKLMN', 'OPQRSTU', 'VWXYZ', 'abcdefg', 'hijklmn', 'opqrstu', 'vwxyz'].map(row => [
    ...row,
  ]),
  /** Where a letter of the grid stands on the canvas, by its place among all letters. */
  nameLetterPosition(index: number): { x: number; y: number } {
    const place = index % 26;
    return {
      x: 312 + KintarMath.spread(192, place % 7, 7),
      y: (index < 26 ? 200 : 320) + KintarMath.spread(42, Math.floor(place / 7), 4),
    };
  },
  /** How long a name counts. */
  textLength: (text: string) => text.length,
};
