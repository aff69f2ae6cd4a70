import type { Work } from '#assets/catalog';
import { record } from '../sound';
import { encodeMp3 } from './mp3';
import { placeholderSound } from './standin';

/** The file of a piece of music, an effect or a voice. */
export async function make({ key }: Work): Promise<Uint8Array[]> {
  return [await encodeMp3(record(key) ?? placeholderSound())];
}
