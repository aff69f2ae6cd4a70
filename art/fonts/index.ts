import type { Lettering, Variant } from '#art/types';
import { type Atlas, fontOn, layOut } from './atlas';
import { drawnSigns, scriptOf } from './charsets';
import { type FontKey, faceOf, facesOf } from './faces';
import { greetingSigns } from './greeting';

export * from './dots';
export * from './inscribe';

const atlases = new Map<string, Atlas>();

/** The bitmap font behind an asset key. Fonts that draw Asian letters in the same way share a picture. */
export function letter(key: string, variant: Variant): Lettering {
  const face = faceOf(key as FontKey, variant);
  if (!scriptOf(variant)) {
    const signs = [...drawnSigns(variant), ...(key === 'fKorrimono' ? greetingSigns : [])];
    return fontOn(layOut([face], signs), face);
  }
  const alike = facesOf(variant).filter(({ brush }) => brush === face.brush);
  const name = `${variant} ${face.brush?.name}`;
  const atlas = atlases.get(name) ?? layOut(alike, drawnSigns(variant));
  atlases.set(name, atlas);
  return fontOn(atlas, face);
}
