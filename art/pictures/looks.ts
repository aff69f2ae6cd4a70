import type { Look } from '#art/kit';
import type { Variant } from '#art/types';
import { recolored } from '#assets/catalog';

const twins: ReadonlySet<string> = new Set(recolored);

/** At first the game shows some pictures as a lamp would; the "colored" mode has a twin of each in full colours. */
export const lookOf = (key: string, variant: Variant): Look =>
  twins.has(key) && variant !== 'colored' ? 'lamp' : 'full';
