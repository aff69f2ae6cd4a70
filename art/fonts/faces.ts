import type { Variant } from '#art/types';
import { comicSans } from './comic-sans';
import { cryptOfTomorrow } from './crypt-of-tomorrow';
import { diaryOfAn8BitMage } from './diary-of-an-8-bit-mage';
import { dotumche } from './dotumche';
import { korrimono } from './korrimono';
import { korrisoft } from './korrisoft';
import { marsNeedsCunnilingus } from './mars-needs-cunnilingus';
import { osbrick } from './osbrick';
import type { Typeface } from './typeface';

const faces = {
  fComicSans: comicSans,
  fCryptOfTomorrow: cryptOfTomorrow,
  fDotumChe: dotumche,
  fKorrimono: korrimono,
  fKorrisoft: korrisoft,
  fDiaryOfAn8BitMage: diaryOfAn8BitMage,
  fMarsNeedsCunnilingus: marsNeedsCunnilingus,
  fOsbrick: osbrick,
} satisfies Record<string, Typeface>;

export type FontKey = keyof typeof faces;

/** The letters of a font in one of its languages. */
export function faceOf(key: FontKey, _variant: Variant): Typeface {
  return faces[key];
}
