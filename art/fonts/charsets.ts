import type { Variant } from '#art/types';
import standardHanzi from './sheets/standard-hanzi.txt?raw';

const ascii = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));

/** What every version of every font has. */
const common = [
  ...ascii,
  ...'ÀÁÂÃÄÇÈÉÊËÌÍÎÏÑÒÓÔÕÖÙÚÛÜÝàáâãäçèéêëìíîïñòóôõöùúûüýßẞČčĎďĚěĞğİıŇňŘřŞşŠšŤťŮůŽž',
  ...'¡¿…–—“”„‘’‚«»°·×÷±',
  ...'←↑→↓↖↗↘↙∞♥♪★',
  // Menus draw their icons with these.
  ...'䷁䷂䷄䷅䷆䷇䷈䷉䷐䷑䷒䷓䷔䷕䷖䷗䷘䷙䷚',
];

type Range = readonly [first: number, last: number];

/** All characters that an encoding writes with two bytes: the usual signs of a script, and no others. */
function decoded(encoding: string, leads: readonly Range[], trails: readonly Range[]): string[] {
  const decoder = new TextDecoder(encoding);
  const signs = new Set<string>();
  const each = (ranges: readonly Range[], visit: (byte: number) => void) => {
    for (const [first, last] of ranges) for (let byte = first; byte <= last; byte++) visit(byte);
  };
  each(leads, lead => {
    each(trails, trail => {
      const sign = decoder.decode(Uint8Array.of(lead, trail));
      if (sign.length === 1 && sign !== '\ufffd') signs.add(sign);
    });
  });
  return [...signs];
}

const halfWidthKana = Array.from({ length: 63 }, (_, index) => String.fromCharCode(0xff61 + index));

const scripts = {
  ja: () => [
    ...halfWidthKana,
    ...decoded(
      'shift_jis',
      [
        [0x81, 0x9f],
        [0xe0, 0xea],
      ],
      [
        [0x40, 0x7e],
        [0x80, 0xfc],
      ],
    ),
  ],
  // The old encoding lacks signs that people use, in their names above all: the table of 2013 has them.
  'zh-Hans': () => [...decoded('gbk', [[0xa1, 0xf7]], [[0xa1, 0xfe]]), ...standardHanzi.replaceAll('\n', '')],
  'zh-Hant': () =>
    decoded(
      'big5',
      [[0xa1, 0xf9]],
      [
        [0x40, 0x7e],
        [0xa1, 0xfe],
      ],
    ),
};
export type Script = keyof typeof scripts;

/** The script beside Latin that a version of the game is written in. */
export function scriptOf(variant: Variant): Script | undefined {
  if (variant.startsWith('ja')) return 'ja';
  if (variant.startsWith('zh')) return variant.startsWith('zh_TW') ? 'zh-Hant' : 'zh-Hans';
  return undefined;
}

/** All signs that a version's texts may use. */
export function signsOf(variant: Variant): string[] {
  const script = scriptOf(variant);
  return script ? [...common, ...scripts[script]()] : common;
}

/**
 * All signs that a version's fonts have. Players of one Chinese script may have a name in the other, so both have both.
 */
export function drawnSigns(variant: Variant): string[] {
  const isChinese = scriptOf(variant)?.startsWith('zh');
  const names = isChinese ? [...scripts['zh-Hans'](), ...scripts['zh-Hant']()] : [];
  return [...new Set([...signsOf(variant), ...names])];
}
