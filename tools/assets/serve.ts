import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Plugin, ViteDevServer } from 'vite';
import { indexId, indexModule, resolveId } from './index-module.ts';
import { Stock, type StockFile } from './stock.ts';

const route = '/files/';
const types: Readonly<Record<string, string>> = {
  png: 'image/png',
  mp3: 'audio/mpeg',
  json: 'application/json',
  csv: 'text/csv;charset=utf-8',
};

/** Makes each file when it is first asked for. */
export function serveFiles(): Plugin {
  let server: ViteDevServer;
  let stock: Promise<Stock> | undefined;
  const report = (error: unknown) => server.config.logger.error(String(error));

  /**
   * Opens the stock at the first call and after each change of the sources. After a failure, the next call tries again.
   */
  function current(): Promise<Stock> {
    const { root, resolve } = server.config;
    stock ??= Stock.open({ root, alias: resolve.alias, report }).catch(error => {
      stock = undefined;
      throw error;
    });
    return stock;
  }

  async function answer({ method, url = '' }: IncomingMessage, response: ServerResponse) {
    const [, id = '', hash, ending] = /^\/(.+)-([\w-]{8})\.(\w+)(?:\?|$)/.exec(decodeURI(url)) ?? [];
    const file = (await current()).files.get(id);
    if (!file || file.ending !== ending) {
      response.writeHead(404).end(`There is no file ${url}`);
      return;
    }
    // A HEAD request only asks whether a file exists, so the file isn't made for it.
    const contents = method === 'HEAD' ? undefined : await file.contents();
    // The hash stands for a state of the sources. A page from before a change gets the new file, but mustn't keep it.
    const keep = hash === file.hash ? 'max-age=31536000, immutable' : 'no-store';
    response.writeHead(200, { 'Content-Type': types[ending], 'Cache-Control': keep }).end(contents);
  }

  async function renew(path: string) {
    const known = stock;
    const old = await known;
    // When many sources are saved together, only the first of them has the stock opened anew.
    if (stock !== known || !old?.madeFrom(path)) return;
    stock = undefined;
    old.close();
    const index = server.environments.client.moduleGraph.getModuleById(indexId);
    if (index && (await current()).hash !== old.hash) await server.environments.client.reloadModule(index);
  }

  return {
    name: 'serve-asset-files',
    apply: 'serve',
    resolveId,
    async load(id) {
      if (id !== indexId) return undefined;
      const files = [...(await current()).files.values()];
      return indexModule(`'${route}'`, Object.fromEntries(files.map(file => [file.id, nameOf(file)])));
    },
    configureServer(created) {
      server = created;
      server.middlewares.use(route, (request, response) => {
        answer(request, response).catch(error => {
          report(error);
          response.writeHead(500).end(String(error));
        });
      });
      server.watcher.on('all', (_event, path) => void renew(path).catch(report));
    },
    async closeBundle() {
      (await stock)?.close();
    },
  };
}

const nameOf = ({ id, hash, ending }: StockFile) => `${encodeURI(id)}-${hash}.${ending}`;
