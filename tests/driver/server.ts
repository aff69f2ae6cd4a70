import { createServer, type ViteDevServer } from 'vite';
import type { TestProject } from 'vitest/node';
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
    plugins: [config.plugins, await serveBundle()],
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
