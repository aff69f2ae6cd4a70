import type { Work } from '#assets/catalog';
import { letter } from '../fonts';
import { encodePng } from './png';

/** The atlas of a font and its metrics. */
export function make({ key, variant }: Work): Uint8Array[] {
  const { atlas, metrics } = letter(key, variant);
  return [encodePng([atlas]), new TextEncoder().encode(metrics)];
}
