import { ensurePackages, root } from './packages.mjs';
import { isRoom, nameRooms } from './room-names.mjs';

/** Brings the rooms' names up to date. A room file with a fault in it doesn't keep the server from starting. */
function updateNames() {
  try {
    nameRooms();
  } catch (error) {
    console.warn(error.message);
  }
}

ensurePackages();
updateNames();
const { createServer } = await import('vite');
// `npm start -- --host` lets the phones of the house in.
const server = await createServer({ root, server: { host: process.argv.includes('--host') || undefined } });
server.watcher.on('all', (_event, path) => isRoom(path) && updateNames());
await server.listen();
server.printUrls();
