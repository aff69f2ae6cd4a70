import { extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Connect, type Plugin, type Rollup, build as viteBuild } from 'vite';
import config from '../../vite.config.ts';
import { pathFrom } from '../paths.ts';
import { words } from '../words/plugin.ts';

export const root = fileURLToPath(new URL('../..', import.meta.url));
export const pathOf = (id: string) => pathFrom(root, id);

type Transform = (source: string, id: string) => unknown;

/** Vitest loads this module anew for each of its projects, so what they share is kept in `globalThis`. */
const shared = globalThis as { compiledWords?: Map<string, unknown> };

/** A good part of the work is in the words of other languages, which are the same in each bundle. */
function compiledOnce(plugin: Plugin): Plugin {
  const transform = plugin.transform as Transform;
  const known = (shared.compiledWords ??= new Map());
  return {
    ...plugin,
    transform(source, id) {
      if (!id.includes('?words=')) return undefined;
      if (!known.has(id)) known.set(id, transform(source, id));
      return known.get(id) as Rollup.TransformResult;
    },
  };
}

const index = 'virtual:asset-files';
/** Modules that aren't bundled but left to the development server, with the addresses that they have there. */
const outside = {
  [index]: `/@id/__x00__${index}`,
  vitest: '/@id/vitest',
  'vitest/browser': '/@id/vitest/browser',
};
export const isOutside = (address: string) => Object.values(outside).includes(address);

type Files = readonly (Rollup.OutputAsset | Rollup.OutputChunk)[];

/**
 * Puts the game together once for all pages that tests open: one that loads each of its thousand modules by itself takes
 * ten times as long. Pictures and sounds still come from the development server, which makes only those that are asked for.
 * @param input paths from the root
 */
export async function build(input: string[], base: string, output: Rollup.OutputOptions): Promise<Files> {
  const { output: files } = (await viteBuild({
    ...config,
    root,
    configFile: false,
    base,
    logLevel: 'error',
    plugins: [compiledOnce(words({ marked: true }))],
    build: {
      // Sounds are never inlined, since tests fetch them as files.
      assetsInlineLimit: path => (path.endsWith('.mp3') ? false : undefined),
      minify: false,
      modulePreload: false,
      write: false,
      rolldownOptions: {
        external: Object.keys(outside),
        input,
        output: { ...output, paths: outside },
        preserveEntrySignatures: 'strict',
      },
    },
  })) as Rollup.RollupOutput;
  return files;
}

export const contentsOf = (file: Files[number]) => ('code' in file ? file.code : file.source);

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mp3': 'audio/mpeg',
  '.ts': 'text/javascript',
};

/** Answers requests with the files of a bundle, by their addresses. */
export const serve =
  (files: ReadonlyMap<string, string | Uint8Array>): Connect.NextHandleFunction =>
  ({ url = '' }, response, next) => {
    const path = url.replace(/\?.*/, '');
    const contents = files.get(path);
    if (contents === undefined) next();
    else response.setHeader('Content-Type', types[extname(path) || '.html']).end(contents);
  };
