import { cp, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Plugin, ResolvedConfig } from 'vite';
import { greeting } from '../../src/assets/catalog/greeting.ts';
import { indexId, indexModule, resolveId } from './index-module.ts';
import { hashOf } from './keep.ts';
import { baseName } from './names.ts';
import { Stock, type StockFile } from './stock.ts';

/** Makes all files and packages them beside the program, each under a name that changes with its contents. */
export function packageFiles(): Plugin {
  let config: ResolvedConfig;
  /** By name. */
  const packaged = new Map<string, Uint8Array>();
  /** By key. */
  const names: Record<string, string> = {};
  return {
    name: 'package-asset-files',
    apply: 'build',
    resolveId,
    // Making the files takes most of the time, which is no news.
    config: () => ({ build: { rolldownOptions: { checks: { bundlerTimings: false } } } }),
    configResolved(resolved) {
      config = resolved;
    },
    async load(id) {
      if (id !== indexId) return undefined;
      const stock = await Stock.open({ root: config.root, alias: config.resolve.alias });
      const files = [...stock.files.values()];
      const contents = await makeAll(files, config);
      stock.close();
      /** What is the same in several places is packaged once. */
      const known = new Map<string, string>();
      for (const [index, { id, ending }] of files.entries()) {
        const hash = `${hashOf(contents[index])}.${ending}`;
        const name = known.get(hash) ?? `${baseName(id)}-${hash}`;
        known.set(hash, name);
        packaged.set(name, contents[index]);
        // The game takes the plain file where a look has none of its own.
        if (name !== names[id.replace(/^.*\//, '')]) names[id] = name;
      }
      return indexModule(`import.meta.url.replace(/[^/]*$/, '')`, names);
    },
    transformIndexHtml: () =>
      greeting
        .flatMap(key => [names[key], names[`${key}$info`] ?? []].flat())
        .map(name => ({
          tag: 'link',
          injectTo: 'head' as const,
          attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${config.build.assetsDir}/${name}` },
        })),
    // Handed to the bundler, the files would make a list of thousands of lines.
    async writeBundle({ dir = '' }) {
      const folder = join(dir, config.build.assetsDir);
      for (const [name, contents] of packaged) await writeFile(join(folder, name), contents);
      // Letters taken from others' fonts may only be passed on with their licences.
      await cp(join(config.root, 'art/fonts/licences'), join(dir, 'licences'), { recursive: true });
    },
  };
}

async function makeAll(files: readonly StockFile[], { logger, logLevel }: ResolvedConfig): Promise<Uint8Array[]> {
  let made = 0;
  const progress = () => `Pictures and sounds: ${made} of ${files.length}`;
  const live = process.stdout.isTTY && logLevel !== 'silent';
  const contents = await Promise.all(
    files.map(async file => {
      const result = await file.contents();
      made++;
      if (live) process.stdout.write(`\r${progress()}`);
      return result;
    }),
  );
  if (live) process.stdout.write('\r');
  logger.info(progress());
  return contents;
}
