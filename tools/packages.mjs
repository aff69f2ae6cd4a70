// Brings node_modules in line with the lock file, so that a fresh clone needs one command only.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const packagesIn = path => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {});

/** Compares versions, not times: every change of branch writes the lock file anew. */
export function ensurePackages() {
  const installed = packagesIn(`${root}node_modules/.package-lock.json`);
  const wanted = Object.entries(packagesIn(`${root}package-lock.json`));
  // The first one is the game itself, and those that are optional may be for another system.
  if (wanted.every(([path, { optional, version }]) => !path || optional || installed[path]?.version === version))
    return;
  console.log('Installing packages …');
  // Windows finds npm only through a shell.
  const { status } = spawnSync('npm ci --no-audit --no-fund', { cwd: root, shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs one of the installed tools and ends with its status when it fails. */
export function run(tool, ...args) {
  const { status } = spawnSync(process.execPath, [`${root}node_modules/${tool}`, ...args], {
    cwd: root,
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(status ?? 1);
}
