import { cpSync, writeFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';
import { manifest, sound_manifest } from './src/shell/manifest.ts';
import { notices } from './tools/notices.ts';

/** Pictures and sounds are fetched by name, one by one, so the build takes them along as they are. */
const asTheyAre = {
  name: 'as-they-are',
  closeBundle() {
    for (const { src } of [...manifest, ...sound_manifest, { src: 'first-files.js' }]) {
      const [file] = src.split('?');
      // What copies a site to its host goes by the dates. But a sound has no stamp in its address, and
      // where its date is old browsers guess that they may keep it for days.
      const preserveTimestamps = src.startsWith('images/');
      cpSync(`www/${file}`, `dist/${file}`, { preserveTimestamps });
    }
    writeFileSync('dist/notices.txt', notices());
    // Without it GitHub Pages leaves out all files that begin with `_`, as most pictures do.
    writeFileSync('dist/.nojekyll', '');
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
  build: {
    outDir: '../dist',
    emptyOutDir: true,
    target: 'es2022',
    // Browsers too old for the game still show the page, which tells them so.
    cssTarget: 'safari10',
    chunkSizeWarningLimit: 2000,
    // Strict hosts refuse files that are written into others.
    assetsInlineLimit: 0,
  },
  // For `npm start` too. Editors that forward a container's port ask at this address, and
  // `localhost` may mean another.
  server: { host: '127.0.0.1', fs: { allow: ['..'] } },
  plugins: [asTheyAre, keeping],
});
