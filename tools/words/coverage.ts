import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { sourceOf, tableFor } from './chinese.ts';
import { type Sentence, sentencesIn } from './sentences.ts';
import { modulePath, tableName, translate } from './tables.ts';

/** Languages that say the whole game. Of the others nobody expects more than they have. */
const whole = new Set(['zh_TW']);

/** The names of all English modules that say something. */
function spokenIn(root: string): string[] {
  const paths = readdirSync(join(root, 'src'), { recursive: true }) as string[];
  return paths
    .filter(path => path.endsWith('.ts'))
    .flatMap(path => tableName(root, join(root, 'src', path)) ?? [])
    .filter(name => englishOf(root, name).some(({ spoken }) => spoken));
}

/** The names of all tables that a language has, or should have. */
export function tablesOf(root: string, language: string): string[] {
  const paths = [language, sourceOf(language)].flatMap(
    folder => readdirSync(join(root, 'src/languages', folder), { recursive: true }) as string[],
  );
  const tables = paths
    .filter(path => path.endsWith('.json'))
    .map(path => path.replaceAll('\\', '/').replace('.json', ''));
  return [...new Set([...tables, ...(whole.has(sourceOf(language)) ? spokenIn(root) : [])])].sort();
}

/** What the English module of a table says, each sentence once, with all its places. */
export function englishOf(root: string, name: string): Sentence[] {
  const found = new Map<string, Sentence>();
  for (const sentence of sentencesIn(readFileSync(modulePath(root, name), 'utf8'))) {
    const first = found.get(sentence.text);
    found.set(sentence.text, first ? { ...first, place: [...first.place, ...sentence.place] } : sentence);
  }
  return [...found.values()];
}

/**
 * What a language that says the whole game leaves out, each sentence once. It may say one in some places only. The game
 * says such a sentence in English, so that whoever adds one can go on; a release waits for its translation.
 */
export function owedBy(root: string, language: string, name: string): string[] {
  // What is derived from a whole language lacks the same.
  if (!whole.has(language)) return [];
  const table = tableFor(root, language, name);
  const sentences = sentencesIn(readFileSync(modulePath(root, name), 'utf8'));
  const missing = sentences.filter(sentence => sentence.spoken && translate(table, sentence) === undefined);
  return [...new Set(missing.map(({ text }) => `${language}/${name}.json: ${JSON.stringify(text)} isn't translated`))];
}

/** All that a release waits for. */
export const owed = (root: string): string[] =>
  [...whole].flatMap(language => tablesOf(root, language).flatMap(name => owedBy(root, language, name)));
