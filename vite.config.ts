import { cpSync } from 'node:fs';
import { defineConfig } from 'vite';

/** Pictures and sounds are fetched by name, one by one, so the build takes them along as they are. */
const media = {
  name: 'media',
  closeBundle() {
    for (const folder of ['images', 'sounds']) {
      cpSync(`www/${folder}`, `dist/${folder}`, { recursive: true });
    }
  },
};

export default defineConfig({
  root: 'www',
  base: './',
  publicDir: false,
  build: { outDir: '../dist', emptyOutDir: true, target: 'es2022', chunkSizeWarningLimit: 2000 },
  server: { fs: { allow: ['..'] } },
  plugins: [media],
});
