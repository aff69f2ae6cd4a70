import { readdirSync } from 'node:fs';
import { extname } from 'node:path';
import type { Plugin } from 'vite';
import { build, contentsOf, pathOf, root, serve } from '../../tools/bundle/bundle.ts';

/**
 * The pages, and what journeys load into the running game: each by the address that its source has. Modules run in the
 * order in which these ask for them.
 */
const entries = () => [
  'index.html',
  'src/areas.ts',
  'src/boot/modding-interface.ts',
  'tests/driver/way.ts',
  ...readdirSync(`${root}tests/fixtures`)
    .filter(name => extname(name))
    .map(name => `tests/fixtures/${name}`),
];

/** Serves the game in one piece. */
export async function serveBundle(): Promise<Plugin> {
  const output = await build(entries(), '/', {
    // So its modules run in their order and none of them twice. Only the words of other languages are fetched later.
    codeSplitting: { groups: [{ name: 'game', test: id => !/^tests|\?words=/.test(pathOf(id)) }] },
    entryFileNames: ({ facadeModuleId }) => pathOf(facadeModuleId ?? '').replace('.html', '.js'),
  });
  const files = new Map(output.map(file => [`/${file.fileName}`, contentsOf(file)]));
  files.set('/', files.get('/index.html')!);
  // Where the driver fills the browser's store before it opens the game.
  files.set('/store', '<!doctype html><link rel="icon" href="data:,">');

  return {
    name: 'serve-bundle',
    configureServer({ middlewares }) {
      middlewares.use(serve(files));
      middlewares.use(({ url = '' }, response, next) => {
        // By itself it would bring all that it imports along once more.
        if (/\.ts(\?|$)/.test(url)) response.writeHead(404).end();
        else next();
      });
    },
  };
}
