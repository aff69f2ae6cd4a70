import type { Variant } from '#art/types';
import { recolored } from '#assets/catalog';

const twins: ReadonlySet<string> = new Set(recolored);

/** At first the game shows some figures by lamplight; the "colored" mode has a twin of each in full colors. */
export const lightOn = (key: string, variant: Variant): 'lamp' | 'day' =>
  twins.has(key) && variant !== 'colored' ? 'lamp' : 'day';
