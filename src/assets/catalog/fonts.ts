/** Bitmap fonts. Their letters follow the language. */
export const fonts = [
  'fComicSans',
  'fCryptOfTomorrow',
  'fKorrimono',
  'fKorrisoft',
  'fDiaryOfAn8BitMage',
  'fDotumChe',
  'fMarsNeedsCunnilingus',
  'fOsbrick',
] as const;
