// Shows how far each language is, and what has lost its English sentence. `node tools/words.mjs tr_TR` also lists the
// tables of one. With a table's name, as in `node tools/words.mjs tr_TR outlands/finds`, it writes that table anew: all
// sentences in the order of the English file, and "" where a translation is still missing. What is wrong stands at the
// end, and makes it fail.
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { loadConfigFromFile, runnerImport } from 'vite';
import { root } from './packages.mjs';

const { config } = await loadConfigFromFile({ command: 'serve', mode: 'development' }, undefined, root);
const load = async path => (await runnerImport(`${root}${path}`, { resolve: config.resolve })).module;
const { faultsOf } = await load('tools/words/check.ts');
const { englishOf, owedBy, tablesOf } = await load('tools/words/coverage.ts');
const { sourceOf, tableFor } = await load('tools/words/chinese.ts');
const { modulePath, readTable, tablePath } = await load('tools/words/tables.ts');
const { signs } = await load('src/languages/signs.ts');

const [language, name] = process.argv.slice(2);
if (language && !(language in signs)) throw new Error(`There is no language "${language}"`);
if (name && !existsSync(modulePath(root, name))) throw new Error(`There is no English file "${name}"`);

/** The language whose table has to change: one that is derived from another has few tables of its own. */
const ownerOf = (code, table) => (existsSync(tablePath(root, code, table)) ? code : sourceOf(code));
// An empty table would hide the sentences that are derived from the other language.
if (name && ownerOf(language, name) !== language)
  throw new Error(`"${language}" follows from "${sourceOf(language)}": change ${name} there`);

const spoken = name => englishOf(root, name).filter(sentence => sentence.spoken);

if (name) {
  const path = tablePath(root, language, name);
  const old = readTable(path);
  const table = Object.fromEntries(spoken(name).map(({ text }) => [text, old[text] ?? '']));
  mkdirSync(dirname(path), { recursive: true });
  // Translations whose sentence is gone stay at the end, until somebody has moved or deleted them.
  writeFileSync(path, `${JSON.stringify({ ...table, ...old }, null, 2)}\n`);
}

const faults = [];
for (const code of language ? [language] : Object.keys(signs)) {
  let translated = 0;
  for (const table of name ? [name] : tablesOf(root, code)) {
    const entries = tableFor(root, code, table);
    const sentences = spoken(table);
    const done = sentences.filter(({ text }) => entries[text]).length;
    translated += done;
    if (language) console.log(`${code}/${table}: ${done} of ${sentences.length}`);
    faults.push(...faultsOf(root, code, table), ...owedBy(root, code, table));
  }
  if (!name) console.log(`${code}: ${translated} sentences`);
}
for (const fault of faults) console.log(fault);
if (faults.length > 0) {
  const [, code, table] = /^([^/]+)\/(.+)\.json/.exec(faults[0]) ?? [];
  if (table) console.log(`\nTo bring such a table up to date: node tools/words.mjs ${ownerOf(code, table)} ${table}`);
  process.exitCode = 1;
}
