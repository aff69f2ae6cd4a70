import { ensurePackages, root } from './packages.mjs';
import { isRoom, nameRooms } from './room-names.mjs';

/** A room that somebody is still writing is no reason to stop. */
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
