// The tables of translated sentences: one for each English file, under the same name in the language's folder.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathFrom } from '../paths.ts';
import type { Sentence } from './sentences.ts';

/**
 * The translation of each English sentence. One that needs several has them by the names of their places, and "*" is
 * for all other places.
 */
export type Table = Record<string, string | Record<string, string>>;

const folders = [
  [/^src\/game\/texts\/(.+)\.ts$/, 'systems'],
  [/^src\/content\/([^/]+)\/text\/(.+)\.ts$/, ''],
] as const;

/** Modules without sentences: they test texts, format them, or put them together. */
const silent = /(\.(test|fixture)|texts\/(text-format|language-controls|letter-grid|register|index|system))\.ts$/;

/** The name under which languages have the table of an English module: "outlands/trivia/house". */
export function tableName(root: string, module: string): string | undefined {
  const path = pathFrom(root, module);
  if (silent.test(path)) return undefined;
  for (const [folder, area] of folders) {
    const [match, ...parts] = folder.exec(path) ?? [];
    if (match) return [area, ...parts].filter(Boolean).join('/');
  }
  return undefined;
}

/** The English module behind a table. */
export function modulePath(root: string, name: string): string {
  const [area, ...path] = name.split('/');
  const folder = area === 'systems' ? 'src/game/texts' : `src/content/${area}/text`;
  return join(root, folder, `${path.join('/')}.ts`);
}

export const tablePath = (root: string, language: string, name: string) =>
  join(root, 'src/languages', language, `${name}.json`);

const read = (path: string): unknown => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : {});

export function readTable(path: string): Table {
  const table = read(path);
  return Array.isArray(table) ? {} : (table as Table);
}

/** What a language brings that English doesn't have, such as the names of its translators: pages in place of a table. */
export function readPages(path: string): unknown[] | undefined {
  const pages = read(path);
  return Array.isArray(pages) ? pages : undefined;
}

/** How a table says a sentence, if it does. */
export function translate(table: Table, { text, place }: Pick<Sentence, 'text' | 'place'>): string | undefined {
  const entry = Object.hasOwn(table, text) ? table[text] : undefined;
  if (typeof entry !== 'object') return entry || undefined;
  const name = place.find(name => Object.hasOwn(entry, name));
  return entry[name ?? '*'] || undefined;
}
