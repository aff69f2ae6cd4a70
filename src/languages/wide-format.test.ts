/*
 * Checks where wideFormat breaks rows and where it puts typing codes. The first table passes plain
 * as true, so it sees the wrapping by itself; the last test leaves width and plain at their
 * defaults, so nothing is wrapped and the codes show. The test between them goes through the
 * formatter of zh_TW in controls instead of calling wideFormat.
 */
import { expect, test } from 'vitest';
import { controls } from './controls';
import { wideFormat } from './wide-format';

const sign = (count: number) => '燈'.repeat(count);

// Above width 20 and in a shop a sign counts as 2 letters, elsewhere as 4/3. At width 32 the star
// and its blank take 2 and fifteen signs 30; at 11, eight signs take 10.67. Widths 25 and 9 are
// raised to 26 and 10 first, which lets in the twelfth and the fourth sign.
test.for([
  { rule: 'fifteen signs fit behind the star', text: `* ${sign(17)}`, width: 32, rows: [`* ${sign(15)}`, '  燈燈'] },
  {
    rule: 'twelve beside a portrait',
    text: `{#p/x}＊${sign(14)}`,
    width: 25,
    rows: [`{#p/x}＊${sign(12)}`, '\u3000燈燈'],
  },
  { rule: 'eight in a bubble', text: sign(10), width: 11, rows: [sign(8), '燈燈'] },
  { rule: 'eight in half a box', text: sign(10), width: 16, rows: [sign(8), '燈燈'] },
  { rule: 'four in the corner of a shop', text: `* ${sign(6)}`, width: 9, rows: [`* ${sign(4)}`, '  燈燈'] },
  {
    rule: 'a row ends at a blank where that helps',
    text: `＊${sign(9)}\u3000${sign(8)}`,
    width: 32,
    rows: [`＊${sign(9)}`, `\u3000${sign(8)}`],
  },
  {
    rule: 'a long run fills the row first',
    text: `* 燈。 ${sign(20)}`,
    width: 32,
    rows: [`* 燈。${sign(13)}`, `  ${sign(7)}`],
  },
  {
    rule: 'no row begins with a closing mark or ends with an opening one, and words stay whole',
    text: `* ${sign(15)}。${sign(13)}「Osbrick」！`,
    width: 32,
    rows: [`* ${sign(14)}`, `  燈。${sign(13)}`, '  「Osbrick」！'],
  },
  {
    rule: 'words in signs stay whole',
    text: '* 背包裡沒有東西，只有雨傘雨傘',
    width: 24,
    rows: ['* 背包裡沒有東西，只有', '  雨傘雨傘'],
  },
  {
    rule: 'so do names',
    text: '* 今天門口有人在等葛里布回來',
    width: 22,
    rows: ['* 今天門口有人在等', '  葛里布回來'],
  },
  {
    rule: 'in a word that is spelled by its sound, the tone stays with its syllable',
    text: `* ${sign(13)}ㄌㄧˇ的`,
    width: 32,
    rows: [`* ${sign(13)}`, '  ㄌㄧˇ的'],
  },
  {
    rule: 'a word is parted before a row is added',
    text: `* ${sign(9)}雨傘${sign(9)}`,
    width: 22,
    rows: [`* ${sign(9)}雨`, `  傘${sign(9)}`],
  },
  {
    rule: 'letters alone are wrapped as in English',
    text: '* A lamp. Somebody trims it.',
    width: 18,
    rows: ['* A lamp. Somebody', '  trims it.'],
  },
])('$rule', ({ text, width, rows }) => {
  expect(wideFormat(text, width, true, /葛里布/g).split('\n')).toEqual(rows);
});

// By the measure of wideFormat the first row of the number case fills 24 of 26, so 九 alone would
// still fit. It has to move down with the rest of its phrase.
test.for([
  ['a number stays with what it counts', ['* 糖是黑索金！糖漿其實是', '  九號血清！']],
  ['a stammer isn’t parted', ['* 這裡好暗！很正常！', '  我-我想是吧！']],
] as const)('in Chinese, %s', ([, [first, second]]) => {
  const { textFormat } = controls.zh_TW;
  expect(textFormat?.(`${first}${second.trim()}`, 25, true)).toBe(`${first}\n${second}`);
});

test('signs are typed at half the pace, and marks let the speaker breathe', () => {
  // The star and the full stop lie in the range of signs, so they are typed at the pace of signs
  // too.
  expect(wideFormat('＊我是Osbrick。好，走吧！')).toBe(
    '{#i/x2}＊我是{#i/x0.5}Osbrick{#i/x2}。{^5}好，{^3}走吧！{^5}{#i/x0.5}',
  );
  // A full stop before a closing quote gets no pause.
  expect(wideFormat('“好。”——他说：')).toBe('{#i/x2}“好。”——{^6}他说：{^6}{#i/x0.5}');
});
