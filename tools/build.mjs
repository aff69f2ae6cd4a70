/*
 * Builds the game with Vite, imported only once `ensurePackages` has run.
 */
import { ensurePackages, root } from './packages.mjs';

ensurePackages();
const { build } = await import('vite');
await build({ root });
