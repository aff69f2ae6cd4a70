import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { sourceOf, tableFor } from './chinese.ts';
import { type Sentence, sentencesIn } from './sentences.ts';
import { modulePath, tableName, translate } from './tables.ts';

/** Languages in which a release must have every sentence. The others may leave out what they like. */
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
 * What a complete language still leaves out, be it in some places only, each sentence once. The game says these in
 * English, so that whoever adds a sentence can go on; a release waits for their translation.
 */
export function owedBy(root: string, language: string, name: string): string[] {
  // A derived language lacks the same sentences as its source, where they are listed already.
  if (!whole.has(language)) return [];
  const table = tableFor(root, language, name);
  const sentences = sentencesIn(readFileSync(modulePath(root, name), 'utf8'));
  const missing = sentences.filter(sentence => sentence.spoken && translate(table, sentence) === undefined);
  return [...new Set(missing.map(({ text }) => `${language}/${name}.json: ${JSON.stringify(text)} isn't translated`))];
}

/** All translations that a release still waits for. */
export const owed = (root: string): string[] =>
  [...whole].flatMap(language => tablesOf(root, language).flatMap(name => owedBy(root, language, name)));
