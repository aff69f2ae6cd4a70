import { readdirSync } from 'node:fs';
import { extname } from 'node:path';
import type { Plugin } from 'vite';
import { build, contentsOf, pathOf, root, serve } from '../../tools/bundle/bundle.ts';

/**
 * What is bundled: the page, and the modules that journeys load into the running game, each under the address of its
 * source. The game's modules run in the order in which these import them.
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

/**
 * Has the clock stand still while the game fetches a module, as it does for all else that loads. Pages that count real
 * time have no such clock.
 */
const countImports = (contents: string | Uint8Array) =>
  typeof contents === 'string'
    ? contents.replaceAll(/\bimport\("[^"]+"\)/g, '(part => globalThis.gameClock?.counted(part) ?? part)($&)')
    : contents;

/** Serves the game in one piece. */
export async function serveBundle(): Promise<Plugin> {
  const output = await build(entries(), '/', {
    // One file for all modules of the game, so that they run in their order and none of them twice. Only translations
    // are fetched later.
    codeSplitting: { groups: [{ name: 'game', test: id => !/^tests|\?words=/.test(pathOf(id)) }] },
    entryFileNames: ({ facadeModuleId }) => pathOf(facadeModuleId ?? '').replace('.html', '.js'),
  });
  const files = new Map(output.map(file => [`/${file.fileName}`, countImports(contentsOf(file))]));
  files.set('/', files.get('/index.html')!);
  // An empty page, on which the driver fills the browser's store before it opens the game.
  files.set('/store', '<!doctype html><link rel="icon" href="data:,">');

  return {
    name: 'serve-bundle',
    configureServer({ middlewares }) {
      middlewares.use(serve(files));
      middlewares.use(({ url = '' }, response, next) => {
        // A source file that isn't in the bundle would load all modules that it imports a second time.
        if (/\.ts(\?|$)/.test(url)) response.writeHead(404).end();
        else next();
      });
    },
  };
}
