import { readdirSync } from 'node:fs';
import { extname, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, type Plugin, type Rollup } from 'vite';
import { words } from '../../tools/words/plugin.ts';
import config from '../../vite.config.ts';

const root = fileURLToPath(new URL('../..', import.meta.url));

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.ts': 'text/javascript',
};

/**
 * The pages, and what journeys load into the running game: each by the address that its source has. Modules run in the
 * order in which these ask for them.
 */
const entries = () => [
  'index.html',
  'src/areas.ts',
  'src/game/boot/modding-interface.ts',
  'tests/driver/way.ts',
  ...readdirSync(`${root}tests/fixtures`)
    .filter(name => extname(name))
    .map(name => `tests/fixtures/${name}`),
];

/**
 * Puts the game together once for all journeys: a page that loads each of its thousand modules by itself takes ten times
 * as long. Pictures and sounds still come from the development server, which makes only those that are asked for.
 */
export async function serveBundle(): Promise<Plugin> {
  const index = 'virtual:asset-files';
  const { output } = (await build({
    ...config,
    root,
    configFile: false,
    base: '/',
    logLevel: 'error',
    plugins: [words({ marked: true })],
    build: {
      minify: false,
      modulePreload: false,
      write: false,
      rolldownOptions: {
        external: [index],
        input: entries(),
        output: {
          // All of the game is one piece, so that its modules run in their order and none of them twice. Only the words
          // of other languages are fetched later.
          codeSplitting: { groups: [{ name: 'game', test: id => !/^tests|\?words=/.test(relative(root, id)) }] },
          entryFileNames: ({ facadeModuleId }) => relative(root, facadeModuleId ?? '').replace('.html', '.js'),
          paths: { [index]: `/@id/__x00__${index}` },
        },
        preserveEntrySignatures: 'strict',
      },
    },
  })) as Rollup.RollupOutput;
  const files = new Map(output.map(file => [`/${file.fileName}`, 'code' in file ? file.code : file.source]));
  files.set('/', files.get('/index.html')!);
  // Where the driver fills the browser's store before it opens the game.
  files.set('/store', '<!doctype html><link rel="icon" href="data:,">');

  return {
    name: 'serve-bundle',
    configureServer({ middlewares }) {
      middlewares.use(({ url = '' }, response, next) => {
        const path = url.replace(/\?.*/, '');
        const contents = files.get(path);
        if (contents !== undefined) response.setHeader('Content-Type', types[extname(path) || '.html']).end(contents);
        // By itself it would bring all that it imports along once more.
        else if (path.endsWith('.ts')) response.writeHead(404).end();
        else next();
      });
    },
  };
}
