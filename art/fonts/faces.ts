/*
 * Maps font keys to typefaces that have derived punctuation, and joins them with an Asian script
 * when the variant has one. Joined faces are kept, so asking again gives the same object.
 */
import type { Variant } from '#art/types';
import { bilingual } from './bilingual';
import { scriptOf } from './charsets';
import { comicSans } from './comic-sans';
import { cryptOfTomorrow } from './crypt-of-tomorrow';
import { diaryOfAn8BitMage } from './diary-of-an-8-bit-mage';
import { dotumche } from './dotumche';
import { instruments } from './instruments';
import { korrimono } from './korrimono';
import { korrisoft } from './korrisoft';
import { osbrick } from './osbrick';
import { punctuated } from './punctuation';
import type { Typeface } from './typeface';

const faces = {
  fComicSans: punctuated(comicSans),
  fCryptOfTomorrow: punctuated(cryptOfTomorrow),
  fDotumChe: punctuated(dotumche),
  fKorrimono: punctuated(korrimono),
  fKorrisoft: punctuated(korrisoft),
  fDiaryOfAn8BitMage: punctuated(diaryOfAn8BitMage),
  fMarsNeedsCunnilingus: punctuated(instruments),
  fOsbrick: punctuated(osbrick),
} satisfies Record<string, Typeface>;

export type FontKey = keyof typeof faces;

const bilingualFaces = new Map<string, Typeface>();

/** The letters of a font in one of its languages. */
export function faceOf(key: FontKey, variant: Variant): Typeface {
  const script = scriptOf(variant);
  if (!script) return faces[key];
  // The key holds the script, not the variant: variants of one script share a face.
  const name = `${key} ${script}`;
  // `bilingual` builds a new object on each call, while `fontOn` finds a font's letters by object
  // identity. Without this map, a face asked for later would be missing from an atlas already
  // kept.
  const face = bilingualFaces.get(name) ?? bilingual(faces[key], script);
  bilingualFaces.set(name, face);
  return face;
}

export const facesOf = (variant: Variant): Typeface[] =>
  (Object.keys(faces) as FontKey[]).map(key => faceOf(key, variant));
