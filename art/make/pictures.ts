import type { Work } from '#assets/catalog';
import { letter } from '../fonts';
import { draw } from '../pictures';
import { encodePng } from './png';
import { layOut } from './sheet';
import { placeholder } from './standin';

/** The files of a picture, a sheet with its data or a font with its metrics, in the order in which they are listed. */
export function make({ key, kind, variant }: Work): Uint8Array[] {
  const text = new TextEncoder();
  if (kind === 'font') {
    const { atlas, metrics } = letter(key, variant);
    return [encodePng([atlas]), text.encode(metrics)];
  }
  const drawing = draw(key, variant) ?? placeholder(key);
  if (kind === 'image') return [encodePng(drawing.frames)];
  const { picture, data } = layOut(drawing);
  return [encodePng([picture]), text.encode(JSON.stringify(data))];
}
