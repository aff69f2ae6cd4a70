import type { Work } from '#assets/catalog';
import { draw } from '../pictures';
import { encodePng } from './png';
import { layOut } from './sheet';

/** A picture, or a sheet and the data that belongs to it. */
export function make({ key, kind, variant }: Work): Uint8Array[] {
  const drawing = draw(key, variant);
  if (kind === 'image') return [encodePng(drawing.frames)];
  const { picture, data } = layOut(drawing);
  return [encodePng([picture]), new TextEncoder().encode(JSON.stringify(data))];
}
