/*
 * Takes the real languages through the shared translator, with the areas and content modules
 * loaded so that their texts are registered. The tests look at what a change leaves behind,
 * whether words fit, how typed names become keys and replies, and where letters stand. One test
 * searches the loaded modules for sentences that a change would not reach. After each test the
 * language goes back to English.
 */
import '#areas';
import { afterEach, beforeAll, expect, test } from 'vitest';
import * as brumewick from '#content/brumewick';
import * as common from '#content/common';
import * as outlands from '#content/outlands';
import * as core from '#game/core';
import { SAVE } from '#game/save';
import { languageControls, systemsText } from '#game/texts';
import { misfits } from '#game/texts/misfits.fixture';
import { overflow } from '#game/texts/overflow.fixture';
import { translator } from '#game/translator';
import '.';

beforeAll(() => {
  SAVE.ready = true;
});
afterEach(() => translator.updateLanguage('default'));

/** Lists stay the same through all languages, and change what they say. */
const copy = (tree: object): object =>
  Array.isArray(tree)
    ? [...tree]
    : Object.fromEntries(Object.entries(tree).map(([key, it]) => [key, it && typeof it === 'object' ? copy(it) : it]));

/**
 * The trees are rewritten in place, so without copies the later state would be compared with
 * itself. A shallow copy does for the controls, since their setters replace whole values.
 */
const english = () => [
  ...translator.texts.map(([, tree]) => copy(tree)),
  { ...languageControls },
  translator.assets.map(([, { source }]) => source),
];

test('through all languages and back, nothing but English is left', async () => {
  const before = english();
  for (const code of translator.langs) expect(await translator.updateLanguage(code)).toBe(true);
  await translator.updateLanguage('default');
  expect(english()).toEqual(before);
});

// Those that have words of their own. All others say what English says. Asked at once: words that have come are no longer
// listed.
const talkative = Object.entries(translator.words).flatMap(([code, words]) =>
  'systems' in words || 'values' in words ? [code] : [],
);
test.for(talkative)('the menus of %s have room for their words', async code => {
  await translator.updateLanguage(code);
  expect([...(await overflow()), ...misfits(systemsText)]).toEqual([]);
});

// 'Tamsl' becomes 'tams' through the table of slips, which has a Chinese reply. 'Zmble' is only in
// the restrictions that wideControls adds, so it is taken without any reply.
test.for([
  ['zh_TW-alt', '奧瓦鐸', '不可以。', true],
  ['zh_CN-alt', '奥斯布克', '本人的全名。\n一个字都没少。\n核准！', false],
  ['zh_CN', '不行', '什么不行？', false],
  ['zh_TW', '葛布里', '啥？', false],
  ['zh_TW', 'Tamsl', '這個名字不正確？', false],
  ['ja_JP', 'Zmble', undefined, true],
] as const)('%s knows the name %s', async ([code, name, reply, isTaken]) => {
  await translator.updateLanguage(code);
  const key = languageControls.nameValueTranslator(name);
  expect(languageControls.nameChoiceCameos[key]).toBe(reply);
  expect(languageControls.nameChoiceRestrictions.includes(key)).toBe(isTaken);
});

/** Where something holds a sentence itself, which a change of language would not reach. */
function copies(holder: object, texts: ReadonlySet<unknown>, seen: Set<unknown>, path = ''): string[] {
  // The caller passes the text trees in as already seen, since they may hold their own sentences.
  // This also ends the search where objects refer to each other in a circle.
  if (seen.has(holder)) return [];
  seen.add(holder);
  // Descriptors are read so that no getter runs: it has no value here, and one that reads its text
  // when asked is no copy.
  const members = Object.entries(Object.getOwnPropertyDescriptors(holder)).map(([key, { value }]) => [key, value]);
  return [...members, ...(holder instanceof Map ? holder : [])].flatMap(([key, value]) => {
    if (texts.has(value)) return `${path}.${key}`;
    return typeof value === 'object' && value ? copies(value, texts, seen, `${path}.${key}`) : [];
  });
}

test('nobody keeps a sentence that was read before the language was chosen', () => {
  const texts = new Set<unknown>();
  const trees = new Set<unknown>();
  const read = (tree: object) => {
    trees.add(tree);
    // Only texts with a space are collected, as a single word could equal some key or id by
    // chance.
    for (const member of Object.values(tree))
      if (member && typeof member === 'object') read(member);
      else if (typeof member === 'string' && member.includes(' ')) texts.add(member);
  };
  for (const [, tree] of translator.texts) read(tree);
  expect(copies({ ...common, ...outlands, ...brumewick, ...core }, texts, trees)).toEqual([]);
});

// The index runs through the capitals and then the small letters. German has 30 capitals, so 51 is
// small letter 21, which is the sixth place in the third row of 8.
test.for([
  ['cs_CZ', 'Ch', 13, 197, 186],
  ['es_ES', 'Ñ', 14, 120, 214],
  ['de_DE', 'ß', 51, 394, 334],
  ['it_IT', 'à', 58, 230, 362],
  ['pt_BR', 'ú', 67, 408, 362],
  ['tr_TR', 'ı', 39, 230, 306],
] as const)('the letters of %s stand in rows', async ([code, letter, index, x, y]) => {
  await translator.updateLanguage(code);
  const { nameLetterMap, nameLetterPosition } = languageControls;
  expect(nameLetterMap.flat()[index]).toBe(letter);
  const place = nameLetterPosition(index);
  expect([place.x, place.y].map(Math.round)).toEqual([x, y]);
});
