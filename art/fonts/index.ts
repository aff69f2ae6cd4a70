import type { Lettering, Variant } from '#art/types';
import { layOut } from './atlas';
import { type FontKey, faceOf } from './faces';

export * from './dots';
export * from './inscribe';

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
export const letter = (key: string, variant: Variant): Lettering => layOut(faceOf(key as FontKey, variant), latin);
