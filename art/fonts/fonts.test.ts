/*
 * Checks fonts by what they deliver: the metrics text and atlas pixels for each variant, the
 * character codes that greetings and menus rely on, and the dots `readHan` reads from an outline.
 * Nothing is compared with stored pictures.
 */
import { expect, test } from 'vitest';
import { letter } from '.';
import { greetingSigns } from './greeting';
import { readHan } from './han';

// One font for each way in which Asian letters are set beside Latin ones.
const [large, small] = ['fKorrimono', 'fDotumChe'];
const others = [
  'fComicSans',
  'fCryptOfTomorrow',
  'fDiaryOfAn8BitMage',
  'fKorrisoft',
  'fMarsNeedsCunnilingus',
  'fOsbrick',
];

test.each([
  ['plain', 'Az09 ?!…ßŽğİů¡¿„“', [large, small, ...others]],
  ['plain', '∞', ['fKorrimono', 'fKorrisoft', 'fMarsNeedsCunnilingus']],
  ['ja_JP', 'Az09 あァｱｶ漢見凜。「」！', [large, small]],
  ['zh_CN', 'Az09 说說吧喵玥珺，。“”……', [small]],
  ['zh_TW', 'Az09 說说吧喵玥，。「」……', [large]],
])(
  'the fonts of the version "%s" can write its texts',
  (variant, needed, fonts) => {
    for (const font of fonts) {
      const { atlas, metrics } = letter(font, variant);
      expect(Math.max(atlas.width, atlas.height), font).toBeLessThanOrEqual(4096);
      // The first line holds the font's own measures, so letters start at the second. Each entry
      // keeps the code and its left, top, width and height.
      const glyphs = new Map(
        metrics
          .split('\n')
          .slice(1)
          .map(line => line.split(';').map(Number) as [number, number, number, number, number])
          .map(([code, ...place]) => [code, place]),
      );
      const drawn = [...needed].filter(sign => {
        // A sign without metrics gets an empty box, so the loops find no dot and it drops out,
        // even if it is a space.
        const [left, top, width, height] = glyphs.get(sign.charCodeAt(0)) ?? [0, 0, 0, 0];
        if (left + width > atlas.width || top + height > atlas.height) return false;
        for (let y = top; y < top + height; y++)
          for (let x = left; x < left + width; x++) if (atlas.pixels[(y * atlas.width + x) * 4 + 3]) return true;
        // A space has no dots to find, so a box with some width is enough.
        return sign === ' ' && width > 0;
      });
      // The filter keeps the order, so a failure shows which signs are lacking.
      expect(drawn.join(''), font).toBe(needed);
    }
  },
  60_000,
);

test('the first font greets in all languages', () => {
  const { metrics } = letter('fKorrimono', 'plain');
  const codes = new Set(metrics.split('\n').map(line => Number.parseInt(line, 10)));
  expect([...greetingSigns].filter(sign => sign !== '\n' && !codes.has(sign.charCodeAt(0)))).toEqual([]);
});

test('menus find their icons, and the volume bar has eleven steps', () => {
  const codes = letter('fKorrisoft', 'plain')
    .metrics.split('\n')
    .map(line => Number.parseInt(line, 10));
  const icons = [...'䷁䷂䷄䷅䷆䷇䷈䷉←↗∞'].map(sign => sign.charCodeAt(0));
  // Eleven codes in a row, 0x4dd0 to 0x4dda.
  const volumes = Array.from({ length: 11 }, (_, index) => 0x4dd0 + index);
  expect(codes).toEqual(expect.arrayContaining([...icons, ...volumes]));
});

test.each(['見', '口'])('the strokes of %s stay one dot wide, wherever its outline lies on the grid', sign => {
  const { dots } = readHan(sign, 'ja')!;
  // Collects each dot that is the upper left corner of a filled 2 x 2 square. At the right and
  // lower edges `get` returns false, so a square never wraps into the next row.
  const blocks = Array.from(dots.bits.keys()).filter(index => {
    const [x, y] = [index % dots.width, Math.floor(index / dots.width)];
    return dots.get(x, y) && dots.get(x + 1, y) && dots.get(x, y + 1) && dots.get(x + 1, y + 1);
  });
  expect(blocks).toEqual([]);
});
