import { cpSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** Pictures and sounds are fetched by name, one by one, so the build takes them along as they are. */
const media = {
  name: 'media',
  closeBundle() {
    for (const folder of ['images', 'sounds']) {
      cpSync(`www/${folder}`, `dist/${folder}`, { recursive: true });
    }
  },
};

/** Scripts are named, and pictures stamped, after their content: a browser may keep them for ever. */
const keeping: Plugin = {
  name: 'keeping',
  configurePreviewServer({ middlewares }) {
    middlewares.use(({ url = '' }, response, next) => {
      if (/^\/(assets\/|images\/.+\?\d{13}$)/.test(url)) {
        response.setHeader('Cache-Control', 'public, max-age=31536000, immutable');
      }
      next();
    });
  },
};

export default defineConfig({
  root: 'www',
  base: './',
  publicDir: false,
  build: { outDir: '../dist', emptyOutDir: true, target: 'es2022', chunkSizeWarningLimit: 2000 },
  server: { fs: { allow: ['..'] } },
  plugins: [media, keeping],
});
