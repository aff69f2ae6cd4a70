import { ensurePackages, root } from './packages.mjs';

ensurePackages();
const { createServer } = await import('vite');
const server = await createServer({ root });
await server.listen();
server.printUrls();
