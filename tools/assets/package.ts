import { posix } from 'node:path';
import type { Plugin, ResolvedConfig } from 'vite';
import { indexId, indexModule, resolveId } from './index-module.ts';
import { hashOf } from './keep.ts';
import { baseName } from './names.ts';
import { Stock, type StockFile } from './stock.ts';

/** Makes all files and packages them beside the program, each under a name that changes with its contents. */
export function packageFiles(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'package-asset-files',
    apply: 'build',
    resolveId,
    configResolved(resolved) {
      config = resolved;
    },
    async load(id) {
      if (id !== indexId) return undefined;
      const stock = await Stock.open({ root: config.root, alias: config.resolve.alias });
      const files = [...stock.files.values()];
      const contents = await makeAll(files);
      stock.close();
      const names: Record<string, string> = {};
      /** Names by contents: what is the same in several places is packaged once. */
      const packaged = new Map<string, string>();
      for (const [index, { id, ending }] of files.entries()) {
        const source = contents[index]!;
        const hash = `${hashOf(source)}.${ending}`;
        let name = packaged.get(hash);
        if (!name) {
          name = `${baseName(id)}-${hash}`;
          packaged.set(hash, name);
          this.emitFile({ type: 'asset', fileName: posix.join(config.build.assetsDir, name), source });
        }
        // The game takes the plain file where a look has none of its own.
        if (name !== names[id.replace(/^.*\//, '')]) names[id] = name;
      }
      return indexModule(`import.meta.url.replace(/[^/]*$/, '')`, names);
    },
  };
}

async function makeAll(files: readonly StockFile[]): Promise<Uint8Array[]> {
  let made = 0;
  const tell = () => process.stdout.write(`\rPictures and sounds: ${made} of ${files.length}`);
  const contents = files.map(async file => {
    const result = await file.contents();
    made++;
    if (process.stdout.isTTY) tell();
    return result;
  });
  try {
    return await Promise.all(contents);
  } finally {
    tell();
    process.stdout.write('\n');
  }
}
