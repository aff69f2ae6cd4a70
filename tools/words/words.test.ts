/*
 * Holds both the translations themselves and the tools that apply them to their rules. The first
 * tests read the project's real tables under `root`, so editing a translation alone can make them
 * fail. The later ones take their tables from the test: `say` rewrites the fixture's source, runs
 * the result and returns what its scene says, while the last test only compares the source text
 * that `borrow` writes.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { transformWithOxc } from 'vite';
import { expect, test } from 'vitest';
import { simplifiedNames, traditionalNames } from '../../src/languages/chinese-names.ts';
import { signs } from '../../src/languages/signs.ts';
import { borrow } from './borrowed.ts';
import { faultsOf } from './check.ts';
import { tableFor } from './chinese.ts';
import { tablesOf } from './coverage.ts';
import type { scene } from './scene.fixture.ts';
import { code, exchange, sentencesIn } from './sentences.ts';
import type { Table } from './tables.ts';
import { marked, wording } from './wording.ts';

const root = fileURLToPath(new URL('../..', import.meta.url));

// An English sentence has changed? `node tools/words.mjs` tells what may have become of it.
test.each(Object.keys(signs))('the tables of %s fit the English texts', language => {
  expect(tablesOf(root, language).flatMap(name => faultsOf(root, language, name))).toEqual([]);
});

test.for([
  ['zh_CN-alt', simplifiedNames],
  ['zh_TW-alt', traditionalNames],
] as const)('who is named in signs as %s writes the cast is known', ([language, names]) => {
  // Both languages start from the zh_TW table. Names turn into signs first, and zh_CN-alt
  // simplifies those signs afterwards.
  const cast = tableFor(root, language, 'systems/cast');
  const people = ['OSBRICK', 'GRIBB', 'NERETH', 'TESSOP', 'SULLIMOOP', 'VEXALON', 'MORVENA', 'ORVALD', 'TAVRIN'];
  expect(people.map(name => cast[name]).filter(name => !names.has(String(name)))).toEqual([]);
});

/** All that a language says in its tables. */
const saidIn = (language: string): string[] =>
  tablesOf(root, language)
    .map(name => tableFor(root, language, name))
    .flatMap(table => Object.values(table).flatMap(text => Object.values(Object(text)).join('')));

// A word that the converter gets wrong belongs in the `simplified` list, which is split off before
// the rest is converted.
test('simplified Chinese sees where a word ends and the next one begins', () => {
  // Two mistakes of the converter: 著 in place of 着, and hands taken for a gamepad (手柄).
  expect(saidIn('zh_CN').filter(text => /著|[只双]手柄/.test(text))).toEqual([]);
});

test('where names are written in signs, nobody is left out', () => {
  // Codes go first, since they hold Latin letters that players never see. A match needs a capital
  // followed by small letters, so "XD" passes.
  const names = saidIn('zh_TW-alt').flatMap(text => text.replace(code, '').match(/[A-Z][a-z]+/g) ?? []);
  // Zorvane isn't a person, but an old word for keeping somebody.
  expect(names.filter(name => name !== 'Zorvane')).toEqual([]);
});

const english = readFileSync(fileURLToPath(new URL('scene.fixture.ts', import.meta.url)), 'utf8');

async function say(language: string, table: Table = {}) {
  const { code } = await transformWithOxc(exchange(english, wording(language, table)), 'scene.ts');
  // Encoding matters here: a bare `#`, as in `{#p/human}`, would end the data URL's content. The
  // import works only while the fixture imports nothing itself.
  const module = (await import(`data:text/javascript,${encodeURIComponent(code)}`)) as { scene: typeof scene };
  const { answer, job, window, wipe } = module.scene;
  return [job, answer('glad'), answer('sad'), window, wipe];
}

test('a translation exchanges sentences and punctuation, and leaves the logic alone', async () => {
  // The text is "${1} of ${2} lamps", so the table gets "${2}分の${1}": the holes swap places, and 1
  // of 3 becomes 3分の1.
  const lamps = sentencesIn(english).find(({ text }) => text.endsWith('lamps'))!.text;
  const table = {
    camera: 'カメラ',
    Yes: { wipe: 'はい。', '*': 'うん。' },
    [lamps]: lamps.replace(/(.+) of (.+) lamps/, '$2分の$1'),
  };
  // `window` has no translation and keeps its English words, but the frame around its holes still
  // takes Japanese marks. The stop in "A cloth." belongs to the sentence, so it stays.
  expect(await say('ja_JP', table)).toEqual([
    ...['カメラ', 'うん。', '3分の1'],
    ...['<32>{#p/basic}＊A window。\u3000A cloth.', '<32>{#p/human}＊(はい。)'],
  ]);
  expect(await say(marked)).toEqual([
    ...['cämërä', 'Yës', '1 öf 3 lämps'],
    ...['<32>{#p/basic}* Ä wïndöw. Ä clöth.', '<32>{#p/human}* (Yës)'],
  ]);
});

test('a question has the answers of its own language', () => {
  const source = `import { cellar } from './cellar';
import { ask, tell } from './lines';
const shout = (...lines) => tell(...lines);
const door = () => ask(tell('A door.'), 'Knock?');
export const scene = { door, cellar, lamp: { ask, more: ask(tell('A lamp.'), 'Touch it?') } };`;
  const isText = (module: string) => module.startsWith('./');
  const questions = borrow(source, { 'A door.': 'Una puerta.', 'Knock?': '¿Llamar?' }, isText);
  expect(questions).toContain("const door = () => ask(tell('A door.'), 'Knock?')");
  // "A lamp." has no entry in the table, so its question keeps English helpers, even where `ask`
  // is merely handed on.
  expect(questions).toContain("{ ask: ask$english, more: ask$english(tell$english('A lamp.'), 'Touch it?') }");
  expect(questions).toContain('import { ask as ask$english } from "./lines?english";');
  // `cellar` is only passed on, and has a table of its own.
  expect(questions).toContain('scene = { door, cellar, lamp');
  // `shout` only repeats others, so it is English when nothing in the module is translated.
  expect(questions).toContain('=> tell(...lines)');
  expect(borrow(source, {}, isText)).toContain('=> tell$english(...lines)');
});
