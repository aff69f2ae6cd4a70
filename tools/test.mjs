// Types, lint and format, then every test. Arguments go to the test runner: `npm test -- save` runs what matches.
import { ensureChromium } from './chromium.mjs';
import { ensurePackages, run } from './packages.mjs';
import { nameRooms } from './room-names.mjs';

ensurePackages();
ensureChromium();
const filters = process.argv.slice(2);
if (!filters.length) {
  nameRooms();
  run('typescript/bin/tsc', '--noEmit');
  run('@biomejs/biome/bin/biome', 'check', '--error-on-warnings');
}
run('vitest/vitest.mjs', 'run', ...filters);
