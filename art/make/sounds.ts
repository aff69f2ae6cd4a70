import type { AudioKey, Work } from '#assets/catalog';
import { record } from '../sound';
import { encodeMp3 } from './mp3';

/** The file of a piece of music, an effect or a voice. */
export async function make({ key }: Work): Promise<Uint8Array[]> {
  return [await encodeMp3(record(key as AudioKey))];
}
