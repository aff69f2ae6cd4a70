import type { Lettering, Variant } from '#art/types';
import { layOut } from './atlas';
import { comicSans } from './comic-sans';
import { cryptOfTomorrow } from './crypt-of-tomorrow';
import { diaryOfAn8BitMage } from './diary-of-an-8-bit-mage';
import { dotumche } from './dotumche';
import { korrimono } from './korrimono';
import { korrisoft } from './korrisoft';
import { marsNeedsCunnilingus } from './mars-needs-cunnilingus';
import { osbrick } from './osbrick';
import type { Typeface } from './typeface';

const faces: Readonly<Record<string, Typeface>> = {
  fComicSans: comicSans,
  fCryptOfTomorrow: cryptOfTomorrow,
  fDotumChe: dotumche,
  fKorrimono: korrimono,
  fKorrisoft: korrisoft,
  fDiaryOfAn8BitMage: diaryOfAn8BitMage,
  fMarsNeedsCunnilingus: marsNeedsCunnilingus,
  fOsbrick: osbrick,
};

const ascii = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));
const latin = [
  ...ascii,
  ...'ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝàáâãäçèéêëìíîïñòóôõöùúûüýßČčĎďĚěĞğİıŇňŘřŞşŠšŤťŮůŽž',
  ...'…–—·×÷±',
  ...'←↑→↓↖↗↘↙∞♥♪★',
  // Menus draw their icons with these.
  ...'䷁䷂䷄䷅䷆䷇䷈䷉䷐䷑䷒䷓䷔䷕䷖䷗䷘䷙䷚',
];

/** The bitmap font behind an asset key. */
export function letter(key: string, _variant: Variant): Lettering | undefined {
  const face = faces[key];
  return face && layOut(face, latin);
}
