import { expect, test } from 'vitest';
import { wideFormat } from './wide-format';

const sign = (count: number) => '字'.repeat(count);

test.for([
  { rule: 'fifteen signs fit behind the star', text: `* ${sign(16)}`, width: 32, rows: [`* ${sign(15)}`, '  字'] },
  {
    rule: 'twelve beside a portrait',
    text: `{#p/x}＊${sign(13)}`,
    width: 25,
    rows: [`{#p/x}＊${sign(12)}`, '\u3000字'],
  },
  { rule: 'eight in a bubble', text: sign(9), width: 11, rows: [sign(8), '字'] },
  {
    rule: 'a row ends at a blank where that helps',
    text: `＊${sign(9)}\u3000${sign(8)}`,
    width: 32,
    rows: [`＊${sign(9)}`, `\u3000${sign(8)}`],
  },
  {
    rule: 'a long run fills the row first',
    text: `* 字。 ${sign(20)}`,
    width: 32,
    rows: [`* 字。${sign(13)}`, `  ${sign(7)}`],
  },
  {
    rule: 'no row begins with a closing mark or ends with an opening one, and words stay whole',
    text: `* ${sign(15)}。${sign(13)}「Osbrick」！`,
    width: 32,
    rows: [`* ${sign(14)}`, `  字。${sign(13)}`, '  「Osbrick」！'],
  },
  {
    rule: 'letters alone are wrapped as in English',
    text: '* A lamp. Somebody trims it.',
    width: 18,
    rows: ['* A lamp. Somebody', '  trims it.'],
  },
])('$rule', ({ text, width, rows }) => {
  expect(wideFormat(text, width, true).split('\n')).toEqual(rows);
});

test('signs are typed at half the pace, and marks let the speaker breathe', () => {
  expect(wideFormat('＊我是Osbrick。好，走吧！')).toBe(
    '{#i/x2}＊我是{#i/x0.5}Osbrick{#i/x2}。{^5}好，{^3}走吧！{^5}{#i/x0.5}',
  );
  expect(wideFormat('“好。”——他说：')).toBe('{#i/x2}“好。”——{^6}他说：{^6}{#i/x0.5}');
});
