// Finds the Chromium that tests and journeys drive, and installs one where there is none.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { root } from './packages.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];

/** The browser's path: CHROMIUM if set, else one on PATH, else Playwright's own; undefined when there is none. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of names) {
    const found = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
    // The `which` of Git for Windows answers with paths that only its own shell can open.
    if (found && existsSync(found)) return found;
  }
  const own = createRequire(import.meta.url)('playwright').chromium.executablePath();
  return existsSync(own) ? own : undefined;
}

const execute = (command, ...args) => spawnSync(command, args, { stdio: 'inherit' });

/** Installs Debian's package, or else the browser that Playwright brings. Ends the run where neither can be had. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  console.log('Installing Chromium for the tests …');
  const isRoot = process.getuid?.() === 0;
  if (isRoot) {
    execute('apt-get', 'update', '-qq');
    execute('apt-get', 'install', '-y', '-qq', 'chromium');
  }
  if (!findChromium()) {
    // Chromium needs libraries that a bare server lacks, and only root may install them.
    const libraries = isRoot ? ['--with-deps'] : [];
    execute(process.execPath, `${root}node_modules/playwright/cli.js`, 'install', ...libraries, 'chromium');
  }
  const installed = findChromium();
  if (installed) return installed;
  console.error('The tests need Chromium or Chrome: install it, or set CHROMIUM to its path.');
  process.exit(1);
}

/** Parts of the browser's own window that would be loaded for each page, though nobody ever sees them. */
const unseen = ['PreloadTopChromeWebUI', 'WebUIOmniboxAimPopup', 'WebUIOmniboxFullPopup', 'WebUIOmniboxPopup'];

/** A quiet browser that draws in software and may make sound without a click. */
export const chromiumFlags = [
  `--disable-features=${unseen}`,
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--autoplay-policy=no-user-gesture-required',
];
