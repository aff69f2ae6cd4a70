import { afterEach, beforeAll, expect, test } from 'vitest';
import { outlandsText } from '#content/outlands';
import { stories } from '#content/outlands/text/stories.fixture';
import { pager } from '#framework';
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

const english = () => [
  ...translator.texts.map(([, tree]) => translator.cascadeClone(tree)),
  { ...languageControls },
  translator.assets.map(([, { source }]) => source),
];

test('through all languages and back, nothing but English is left', async () => {
  const before = english();
  for (const code of translator.langs) expect(await translator.updateLanguage(code)).toBe(true);
  await translator.updateLanguage('default');
  expect(english()).toEqual(before);
});

// Those that have words of their own. All others say what English says.
test.for(Object.entries(translator.words))('every line of %s fits its place', async ([code, words]) => {
  const [talks, speaksMenus] = ['outlands' in words, 'systems' in words || 'values' in words];
  await translator.updateLanguage(code);
  if (speaksMenus) expect([...(await overflow()), ...misfits(systemsText)]).toEqual([]);
  for (const [, state] of talks ? stories : []) {
    SAVE.state = state;
    pager.reset();
    expect(misfits(outlandsText)).toEqual([]);
  }
});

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
