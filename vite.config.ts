import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { assetFiles } from './tools/assets/plugin.ts';
import { linkAreas } from './tools/link-areas.ts';
import { words } from './tools/words/plugin.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  // A missing file answers 404, never the page.
  appType: 'mpa',
  base: './',
  // Not among the packages, which several checkouts may share.
  cacheDir: '.cache/vite',
  resolve: {
    alias: [
      { find: /^#art\//, replacement: folder('./art/') },
      { find: /^#/, replacement: folder('./src/') },
    ],
  },
  plugins: [assetFiles(), linkAreas(), words()],
  server: {
    port: Number(process.env.PORT) || 5173,
    strictPort: Boolean(process.env.PORT),
    watch: { ignored: ['**/.cache/**'] },
  },
  // Found only while a page loads, these would make it load twice.
  optimizeDeps: {
    include: ['object-inspect', 'pixi.js', 'pixi.js/advanced-blend-modes', 'pixi.js/filters', 'pixi-filters', 'sat'],
  },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      output: {
        // Developers read the names of classes in the built game, too.
        minify: { mangle: { keepNames: { class: true, function: false } } },
        // What the first screen needs, and the rest of the program. Within each, the modules run in their fixed order.
        codeSplitting: {
          groups: [
            { name: 'game', tags: ['$initial'], priority: 1 },
            { name: 'areas', test: /[\\/]src[\\/][^?]*$/ },
          ],
        },
      },
    },
  },
});
