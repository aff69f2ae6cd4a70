import { createServer, type Plugin, type ViteDevServer } from 'vite';
import type { TestProject } from 'vitest/node';
import { type MusicKey, type Timing, timetable } from '../../art/sound/music/timetable';
import config from '../../vite.config.ts';
import { serveBundle } from './bundle';

declare module 'vitest' {
  interface ProvidedContext {
    address: string;
  }
}

let server: ViteDevServer;

/** Serves the game for all journeys. */
export async function setup(project: TestProject) {
  server = await createServer({
    ...config,
    configFile: false,
    plugins: [config.plugins, await serveBundle(), servePacks()],
    // The libraries are in the bundle.
    optimizeDeps: { noDiscovery: true },
    // A file that is saved meanwhile must not load the page anew in the middle of a journey.
    server: { port: 0, strictPort: false, host: '127.0.0.1', hmr: false, watch: null },
    logLevel: 'error',
  });
  await server.listen();
  project.provide('address', server.resolvedUrls!.local[0]);
}

export const teardown = () => server.close();

/**
 * For music, journeys only get the length in seconds, from the timetable: nothing is heard, and composing a piece would
 * take longer than playing through its room.
 */
function lengthOf(path: string): Buffer | undefined {
  const [, key] = /^\/files\/(am\w+)-/.exec(path) ?? [];
  if (!key) return undefined;
  const { seconds, spare = 0 }: Timing = timetable[key as MusicKey];
  return Buffer.from(Float64Array.of(seconds + spare).buffer);
}

/** Sends many of the game's files in one answer. They can be kept, since a file that changes gets another name. */
function servePacks(): Plugin {
  const files = new Map<string, Buffer>();
  async function load(path: string): Promise<Buffer | undefined> {
    const known = files.get(path) ?? lengthOf(path);
    if (known) return known;
    const get = () => fetch(new URL(path, server.resolvedUrls!.local[0]));
    // Tries twice, since the server may close a connection at the moment in which it is used again.
    const response = await get().catch(get);
    if (!response.ok) return undefined;
    const file = Buffer.from(await response.arrayBuffer());
    files.set(path, file);
    return file;
  }
  return {
    name: 'serve-packs',
    configureServer({ middlewares }) {
      middlewares.use('/pack', async (request, response, next) => {
        try {
          const paths: string[] = JSON.parse(Buffer.concat(await request.toArray()).toString());
          const contents = await Promise.all(paths.map(load));
          response.setHeader('sizes', JSON.stringify(contents.map(file => file?.length ?? null)));
          response.end(Buffer.concat(contents.filter(file => file !== undefined)));
        } catch (error) {
          next(error);
        }
      });
    },
  };
}
