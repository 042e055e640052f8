import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  // One file instead of a thousand: every test file starts half a second sooner.
  resolve: {
    alias: [
      {
        find: /^pixi\.js$/,
        replacement: fileURLToPath(new URL('node_modules/pixi.js/dist/pixi.mjs', import.meta.url)),
      },
    ],
  },
  test: {
    environment: 'node',
    pool: 'threads',
    include: ['{src,art,practice,tools}/**/*.test.ts'],
    setupFiles: ['src/engine/headless.ts'],
    // Takes the same drawing library as the engine.
    server: { deps: { inline: ['pixi-dragonbones-runtime'] } },
  },
});
