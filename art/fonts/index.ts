import type { Lettering, Variant } from '#art/types';
import { layOut } from './atlas';
import { signsOf } from './charsets';
import { type FontKey, faceOf } from './faces';
import { greetingSigns } from './greeting';

export * from './dots';
export * from './inscribe';

/** The bitmap font behind an asset key. */
export const letter = (key: string, variant: Variant): Lettering =>
  layOut(faceOf(key as FontKey, variant), [...signsOf(variant), ...(key === 'fKorrimono' ? greetingSigns : [])]);
