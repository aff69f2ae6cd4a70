import type { Plugin } from 'vite';
import { packageFiles } from './package.ts';
import { serveFiles } from './serve.ts';

/**
 * Gives the game its pictures and sounds, and the index that knows their addresses. The development server makes a
 * file when it is first asked for, the build makes them all.
 */
export const assetFiles = (): Plugin[] => [serveFiles(), packageFiles()];
