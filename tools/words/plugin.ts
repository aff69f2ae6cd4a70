import { existsSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import { signs } from '../../src/languages/signs.ts';
import { pathFrom } from '../paths.ts';
import { borrow, english, isForeign } from './borrowed.ts';
import { pagesFor, sourceOf, tableFor } from './chinese.ts';
import { owed } from './coverage.ts';
import { exchange } from './sentences.ts';
import { modulePath, tableName } from './tables.ts';
import { marked, wording } from './wording.ts';

const list = 'virtual:words';
/** Whether an import is a module of texts: a neighbor, or one of the texts that all areas share. */
const isText = (module: string) => module.startsWith('.') || /^#content\/\w+\/text\//.test(module);
const query = /\?words=([\w-]+)$/;

/** The module of each text tree, and the name of its export. */
const trees = {
  systems: ['src/game/texts/system.ts', 'systemsText'],
  replies: ['src/game/texts/names.ts', 'nameReplies'],
  ...Object.fromEntries(
    ['common', 'outlands', 'brumewick', 'foundry', 'halcyra', 'citadel'].map(area => [
      area,
      [`src/content/${area}/text/index.ts`, `${area}Text`],
    ]),
  ),
};

/**
 * Lets the running game take over the texts of an area as soon as they are saved. If their keys have changed, the page
 * reloads, as for any other source.
 */
function rewordable(source: string, path: string) {
  const [key, [, name]] = Object.entries(trees).find(([, [module]]) => module === path) ?? ['', []];
  if (!source.includes(`${name} = liveText(`)) return undefined;
  const code = `${source}
    import { reword } from '#game/translator';
    import.meta.hot?.accept(saved => {
      if (saved && !reword('${key}', saved.${name})) import.meta.hot.invalidate();
    });`;
  return { code, map: null };
}

/**
 * Compiles the English texts once more for each language, with the sentences of its tables in them: a translation
 * exchanges what is said, and never when. Each text tree becomes a file of its own, which is fetched when the language
 * is chosen.
 * @param options.marked whether the made-up language is among them; by default only for developers
 */
export function words(options: { marked?: boolean } = {}): Plugin {
  let root = '';
  let withMarked = false;
  let serving = false;

  /**
   * Whether a language has a text tree of its own: without tables it stays English. Greetings don't count, since the
   * page has them already.
   */
  function hasWords(language: string, key: string): boolean {
    if (language === marked) return true;
    const folder = join(root, 'src/languages', sourceOf(language), key === 'replies' ? 'systems' : key);
    const tables = existsSync(folder) ? readdirSync(folder).filter(table => table !== 'greeting.json') : [];
    return tables.some(table => (table === 'names.json') === (key === 'replies'));
  }

  const fetchers = (language: string) =>
    Object.entries(trees)
      .filter(([key]) => hasWords(language, key))
      .map(([key, [module, name]]) => `${key}: () => import('/${module}?words=${language}').then(m => m.${name})`);

  return {
    name: 'words',
    enforce: 'pre',
    configResolved(config) {
      root = config.root;
      serving = config.command === 'serve';
      withMarked = options.marked ?? serving;
    },
    buildStart() {
      if (withMarked) return;
      const missing = owed(root);
      if (missing.length === 0) return;
      this.error(`A release waits for these translations:\n${missing.slice(0, 20).join('\n')}`);
    },
    async resolveId(source, importer, details) {
      if (source === list) return `\0${list}`;
      const [words] = query.exec(importer ?? '') ?? [];
      if (!words) return undefined;
      if (source.endsWith(english))
        return this.resolve(source.slice(0, -english.length), importer!.slice(0, -words.length), {
          ...details,
          skipSelf: true,
        });
      const found = await this.resolve(source, importer, { ...details, skipSelf: true });
      // An imported module of texts comes in the same language, any other module as it is.
      return found && tableName(root, found.id) ? { ...found, id: found.id + words } : found;
    },
    load(id) {
      if (id !== `\0${list}`) return undefined;
      const languages = [...Object.keys(signs), ...(withMarked ? [marked] : [])];
      const entries = languages.map(language => `${JSON.stringify(language)}: { ${fetchers(language).join(', ')} }`);
      return `export const words = { ${entries.join(',\n')} };`;
    },
    transform(source, id) {
      const [words = '', language] = query.exec(id) ?? [];
      if (!language) return serving ? rewordable(source, pathFrom(root, id)) : undefined;
      const module = normalizePath(id.slice(0, -words.length));
      const name = tableName(root, module);
      const pages = name && pagesFor(root, language, name);
      if (pages) return { code: `export const ${basename(module, '.ts')} = ${JSON.stringify(pages)};`, map: null };
      const table = name ? tableFor(root, language, name) : {};
      if (language === marked) return { code: exchange(source, wording(language, table)), map: null };
      const own = borrow(source, table, isText);
      // A module without a single translation keeps the English stars and quotes, too.
      return { code: isForeign(source, table) ? own : exchange(own, wording(language, table)), map: null };
    },
    // A table that is saved, or written for the first time, changes the texts that it belongs to.
    hotUpdate({ file, modules }) {
      const [, language, name] = /\/src\/languages\/([^/]+)\/(.+)\.json$/.exec(file) ?? [];
      if (!name) return undefined;
      const graph = this.environment.moduleGraph;
      const texts = [...(graph.getModulesByFile(normalizePath(modulePath(root, name))) ?? [])];
      const fetched = graph.getModuleById(`\0${list}`);
      return [
        ...modules,
        ...texts.filter(({ id }) => sourceOf(query.exec(id ?? '')?.[1] ?? '') === language),
        ...(fetched ? [fetched] : []),
      ];
    },
  };
}
