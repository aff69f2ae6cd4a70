import type { Lettering, Variant } from '#art/types';
import { layOut } from './atlas';
import { cryptOfTomorrow } from './crypt-of-tomorrow';
import { dotumche } from './dotumche';
import { korrimono } from './korrimono';
import type { Typeface } from './typeface';

const faces: Readonly<Record<string, Typeface>> = {
  fCryptOfTomorrow: cryptOfTomorrow,
  fDotumChe: dotumche,
  fKorrimono: korrimono,
};

const ascii = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));
const latin = [
  ...ascii,
  ...'ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝàáâãäçèéêëìíîïñòóôõöùúûüýßČčĎďĚěĞğİıŇňŘřŞşŠšŤťŮůŽž',
  ...'…–—·×÷±',
];

/** The bitmap font behind an asset key. */
export function letter(key: string, _variant: Variant): Lettering | undefined {
  const face = faces[key];
  return face && layOut(face, latin);
}
