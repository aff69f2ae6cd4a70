import { cp, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Plugin, ResolvedConfig } from 'vite';
import { indexId, indexModule, resolveId } from './index-module.ts';
import { pack, SMALL } from './pack.ts';
import { Stock, type StockFile } from './stock.ts';
import { toWebp } from './webp.mjs';

/** Makes all files and packages them beside the program, under names that change with their contents. */
export function packageFiles(): Plugin {
  let config: ResolvedConfig;
  /** What to write, by file name. */
  let packaged = new Map<string, Uint8Array>();
  /** Names of the files that the first screen shows. The page preloads them while it still waits for the game. */
  let greeting = new Set<string>();
  return {
    name: 'package-asset-files',
    apply: 'build',
    resolveId,
    // Making the files always takes most of the build, so the bundler needn't warn of it.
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
      await shrink(files, contents);
      const { names } = ({ packaged } = pack(files, contents));
      greeting = new Set(files.filter(file => file.pack === 'greeting').map(({ id }) => names[id].replace(/#.*/, '')));
      return indexModule(`import.meta.url.replace(/[^/]*$/, '')`, names);
    },
    transformIndexHtml: () =>
      [...greeting].map(name => ({
        tag: 'link',
        injectTo: 'head' as const,
        attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${config.build.assetsDir}/${name}` },
      })),
    // Written here and not by the bundler, which would list each of the thousands of files.
    async writeBundle({ dir = '' }) {
      const folder = join(dir, config.build.assetsDir);
      for (const [name, contents] of packaged) await writeFile(join(folder, name), contents);
      // Letters taken from others' fonts may only be passed on with their licenses.
      await cp(join(config.root, 'art/fonts/licenses'), join(dir, 'licenses'), { recursive: true });
    },
  };
}

/** Exchanges large pictures for files that are half as large. */
async function shrink(files: StockFile[], contents: Uint8Array[]): Promise<void> {
  for (const [index, file] of files.entries()) {
    if (file.ending !== 'png' || contents[index].length <= SMALL) continue;
    const smaller = await toWebp(contents[index]);
    if (!smaller) continue;
    files[index] = { ...file, ending: 'webp' };
    contents[index] = smaller;
  }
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
