// Four Chinese packs from one translation: "zh_TW" is written by hand, "zh_CN" is the same in simplified signs, and the
// "-alt" packs write the names of people in signs, too.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Converter } from 'opencc-js/t2cn';
import { code } from './sentences.ts';
import { readPages, readTable, type Table, tablePath } from './tables.ts';

type Change = (text: string) => string;

const source = 'zh_TW';

const isDerived = (language: string): boolean => language.startsWith('zh_') && language !== source;

/** The language whose tables a language reads. */
export const sourceOf = (language: string): string => (isDerived(language) ? source : language);

const list = (root: string, name: string): Record<string, string> =>
  JSON.parse(readFileSync(join(root, 'src/languages/chinese', `${name}.json`), 'utf8'));

const oneOf = (words: readonly string[]) =>
  words
    .toSorted((a, b) => b.length - a.length)
    .map(word => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('|');

/** Changes traditional signs and wording to those of the mainland. The converter doesn't touch what the list has. */
function simplify(root: string): Change {
  const own = list(root, 'simplified');
  const convert = Converter({ from: 'tw', to: 'cn' });
  const quote: Change = text => text.replace(/[「」『』]/g, mark => '“”‘’'['「」『』'.indexOf(mark)]);
  const known = new RegExp(`(${oneOf(Object.keys(own))})`);
  return text =>
    text
      .split(known)
      .map((part, index) => (index % 2 ? own[part] : quote(convert(part))))
      .join('');
}

/** Names in signs: in capitals, in small letters, and stammered, "T-Tavrin". */
function rename(root: string): Change {
  const names = new Map(Object.entries(list(root, 'names')).map(([name, own]) => [name.toLowerCase(), own]));
  const known = new RegExp(`(?<![A-Za-z])((?:[A-Za-z]{1,2}-)*)(${oneOf([...names.keys()])})(?![A-Za-z])`, 'gi');
  return text =>
    text.replace(known, (_, stammer: string, name: string) => {
      const own = names.get(name.toLowerCase())!;
      return stammer.replace(/[A-Za-z]+/g, [...own][0]) + own;
    });
}

/** Changes only those parts of a text that players read, not its codes. */
const outsideCodes = (text: string, change: Change): string => {
  const codes = text.match(code) ?? [];
  return text.split(code).reduce((all, part, index) => all + change(part) + (codes[index] ?? ''), '');
};

const changes = new Map<string, Change>();

function changeFor(root: string, language: string): Change {
  let change = changes.get(language);
  if (!change) {
    const steps = [
      ...(language.endsWith('-alt') ? [rename(root)] : []),
      ...(language.startsWith('zh_CN') ? [simplify(root)] : []),
    ];
    change = text => steps.reduce((changed, step) => outsideCodes(changed, step), text);
    changes.set(language, change);
  }
  return change;
}

/** 晚安 also greets people in Taiwan, but on the mainland it only means good night. */
const greet = (language: string, english: string, said: string): string =>
  language.startsWith('zh_CN') && /evening/i.test(english) ? said.replaceAll('晚安', '晚上好') : said;

/** The table of a language: its own sentences first, and the rest as they follow from another's. */
export function tableFor(root: string, language: string, name: string): Table {
  const own = readTable(tablePath(root, language, name));
  if (!isDerived(language)) return own;
  const change = changeFor(root, language);
  const derived = Object.entries(readTable(tablePath(root, source, name))).map(([english, said]) => {
    const derive = (text: string) => change(greet(language, english, text));
    return [
      english,
      typeof said === 'string'
        ? derive(said)
        : Object.fromEntries(Object.entries(said).map(([place, text]) => [place, derive(text)])),
    ];
  });
  return { ...Object.fromEntries(derived), ...own };
}

/** Pages that a language has in place of the English ones, such as its translators' names, in its own signs. */
export function pagesFor(root: string, language: string, name: string): unknown[] | undefined {
  const pages = readPages(tablePath(root, sourceOf(language), name));
  if (!pages || !isDerived(language)) return pages;
  const change = changeFor(root, language);
  return JSON.parse(JSON.stringify(pages), (_, said) => (typeof said === 'string' ? change(said) : said));
}
