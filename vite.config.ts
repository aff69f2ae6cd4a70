import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  // A missing file answers 404, never the page.
  appType: 'mpa',
  base: './',
  resolve: {
    alias: [
      { find: /^#art\//, replacement: folder('./art/') },
      { find: /^#/, replacement: folder('./src/') },
    ],
  },
  server: { port: Number(process.env.PORT) || 5173, strictPort: Boolean(process.env.PORT) },
  build: { target: 'es2022', chunkSizeWarningLimit: 4000 },
});
