import { ensurePackages, root } from './packages.mjs';

ensurePackages();
const { createServer } = await import('vite');
// `npm start -- --host` lets the phones of the house in.
const server = await createServer({ root, server: { host: process.argv.includes('--host') || undefined } });
await server.listen();
server.printUrls();
